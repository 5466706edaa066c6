/*
 * Answers the app's reports on transfers, card transactions, paid services, standing orders and
 * payments to institutions. Nothing is stored for them: a handler takes the bank's payments,
 * narrows them by the request's filters, cuts out a page and translates the entries into the shape
 * the app expects. Most start from `paidBy`, what left the caller's deposits; the card report and
 * the one on incoming standing orders search all payments, as they also show money received. The
 * payments are expected from new to old, and the order of pages, the numbering and the grouping
 * rest on that.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {
  AchReportItem,
  AchState,
  CardTransactionItem,
  PaymentReportItem,
  RtgsReportItem,
  RtgsStatus,
} from '../../src/server/services/reportItems';
import type {TransferReports} from '../../src/server/services/reports';
import {cardOf, depositOf} from '../Customer';
import {STANDING_ORDER} from '../data/history';
import {institutionOf, institutions} from '../data/institutions';
import {otherBanks} from '../data/otherBanks';
import {DAY, isWithinDays} from '../days';
import {isBetween} from '../isBetween';
import {matches} from '../matches';
import {toAmount} from '../money';
import type {Payment} from '../Payments';
import {billTypeOf} from '../purchases/billNumbers';
import {Refusal, route, type Call} from '../route';
import {nextCycle} from '../transfers/achCycles';
import {namesOf} from '../transfers/parties';
import {spoken} from '../words';

/**
 * For filters that may be left out. Where they are used with `includes`, a missing one is replaced
 * by the empty string, which every text contains, so it excludes nothing.
 */
const text = z.string().optional();
/** One end of a period, with its time of day. */
const moment = z.iso
  .datetime()
  .transform(sent => Date.parse(sent))
  .optional();
/**
 * Spread into the schemas of the paged routes. The two plain lists of banks and institutions take
 * only its length.
 */
const page = {length: z.int().positive(), offset: z.int().nonnegative().default(0)};

/**
 * Payments count in units of the currency they were paid from; the reports and their amount
 * filters work with the converted amount.
 */
const amountOf = ({units, from}: Payment): number => toAmount(units, from.currency);

/**
 * The total counts what was found before the cut: 45 entries at offset 30 and length 30 give 15
 * entries and a total of 45. The slice is a new array, so callers may reverse it without touching
 * what they passed in.
 */
const pageOf = <Item>(found: readonly Item[], {offset, length}: {offset: number; length: number}) => ({
  listDetails: found.slice(offset, offset + length),
  totalRecordCount: found.length,
});

/** What has left the caller's deposits, also by card. */
const paidBy = (call: Call<unknown>): Payment[] => {
  // Compares the customer object itself. Payments from accounts without a holder, such as the
  // bank's own, drop out.
  const {customer} = call;
  return call.bank.payments.ever.filter(({from}) => from.holder?.customer === customer);
};

/**
 * The empty string stands for a payment from an account that has no holder.
 */
const ibanOfDeposit = ({from}: Payment): string => from.holder?.deposit.iban ?? '';
/** Two digits of the three by which an IBAN names the bank: the first is always zero. */
const bankOf = (iban: string): string => iban.slice(5, 7);

/**
 * The part that ACH and RTGS entries have in common. The bank code is cut from the IBAN: after two
 * letters and two check digits, IR00017 continues with 017, of which 17 is kept.
 */
const toInterbank = (payment: Payment, {request}: Call<unknown>) => ({
  destinationIbanNumber: payment.destination,
  destinationBank: {code: bankOf(payment.destination)},
  sourceIbanNumber: ibanOfDeposit(payment),
  amount: amountOf(payment),
  currency: payment.from.currency,
  referenceNumber: payment.reference,
  factorNumber: payment.text.payId,
  description: spoken(payment.text.description, request),
});

/**
 * Typed as a `Record` over the payment states, so a new state doesn't compile until it has a
 * counterpart here.
 */
const ACH_STATES: Record<Payment['state'], AchState> = {
  WAITING: 'READY_FOR_PROCESS',
  DONE: 'TRANSFERRED',
  CALLED_OFF: 'CANCELED',
  FAILED: 'PROCESS_FAIL',
};

/**
 * Also used by the ACH route while filtering, so a filter sees the same state, issue date and
 * owner name that the answer shows. Only a waiting payment can be cancelled.
 */
const toAch = (payment: Payment, call: Call<unknown>): AchReportItem => ({
  ...toInterbank(payment, call),
  destinationIbanOwnerName: payment.receiver && namesOf(payment.receiver, call).fullName,
  issueDate: nextCycle(payment.date),
  state: ACH_STATES[payment.state],
  cancelable: payment.state === 'WAITING',
  changeable: false,
});

/** The central bank settles on the next day. */
const rtgsStatusOf = ({state, date}: Payment): RtgsStatus => {
  // Anything not done, whether waiting, called off or failed, gets this one status. For a finished
  // payment the age decides: more than 24 hours after its date it changes to the settled status,
  // without anything being stored.
  if (state !== 'DONE') return 'HAZF_SHODE';
  return date < Date.now() - DAY ? 'TASFIYEH_SHODE' : 'ERSAL_SHODE';
};

const toRtgs = (payment: Payment, call: Call<unknown>): RtgsReportItem => {
  // A payment without a known receiver leaves both names undefined.
  const names = payment.receiver && namesOf(payment.receiver, call);
  return {
    ...toInterbank(payment, call),
    firstName: names?.firstName,
    lastName: names?.lastName,
    date: payment.date,
    status: rtgsStatusOf(payment),
  };
};

/**
 * The payments that the report on paid services shows; transfers are left out.
 */
const PAID_SERVICES = ['BILL', 'THIRD_PARTY', 'TOP_UP'];

/**
 * Payments that don't record a channel count as made by phone. Filter and answer both use this, so
 * they agree.
 */
const channelOf = ({channel = 'PHONE'}: Payment) => channel;

/**
 * A bill is described by its type, read from the part of the destination before the slash; the
 * other services are described by their title. An entry therefore has either `billType` or
 * `paymentServiceName`, never both.
 */
const toPaidService = (payment: Payment, {request}: Call<unknown>): PaymentReportItem => ({
  ...(payment.service === 'BILL'
    ? {billType: billTypeOf(payment.destination.split('/')[0] ?? '')}
    : {paymentServiceName: spoken(payment.text.title, request)}),
  paymentAmount: amountOf(payment),
  paymentDate: payment.date,
  referenceNumber: payment.reference,
  paymentClient: channelOf(payment),
});

const typeOnCard = (
  {service, destination}: Payment,
  pan: string,
): CardTransactionItem['cardTransactionType'] => {
  // Must come first: a card-to-card transfer is a DEPOSIT when seen from the receiving card and a
  // TRANSFER when seen from the paying one. For the paying card, services starting with CARD_TO
  // are transfers, bills have their own type, and whatever remains is a purchase.
  if (destination === pan) return 'DEPOSIT';
  if (service === 'BILL') return 'BILL_PAYMENT';
  return service.startsWith('CARD_TO') ? 'TRANSFER' : 'PURCHASE';
};

/**
 * Tells a card number from deposit numbers, IBANs and other destinations by its 16 digits.
 */
const isPan = (number: string): boolean => /^\d{16}$/.test(number);

/**
 * Describes the payment from the side of the given card. The opponent is whichever end is another
 * card, so it stays undefined when the other end is a shop, a deposit or an IBAN.
 */
const toCardTransaction = (payment: Payment, pan: string): CardTransactionItem => {
  const {source, destination, reference} = payment;
  return {
    pan,
    opponentCardPan: [source, destination].find(number => number !== pan && isPan(number)),
    amount: amountOf(payment),
    transactionDate: payment.date,
    isSystemReturn: payment.state === 'FAILED',
    referenceNumber: reference,
    traceNumber: reference.slice(-6),
    cardTransactionType: typeOnCard(payment, pan),
  };
};

/** The standing orders by their serial numbers, each with what it has paid, the newest first. */
const standingOrders = (payments: readonly Payment[]): [string, Payment[]][] => {
  // Payments without a serial number belong to no standing order and are skipped. A `Map` keeps
  // the order in which keys were first set, so with payments from new to old the order that paid
  // most recently comes first, and each list begins with its latest payment.
  const orders = new Map<string, Payment[]>();
  for (const payment of payments)
    if (payment.serial) orders.set(payment.serial, [...(orders.get(payment.serial) ?? []), payment]);
  return [...orders];
};

/**
 * `setFullYear` returns milliseconds, not a `Date`. From 29 February it rolls over to 1 March of
 * the next year.
 */
const yearFromNow = (): number => new Date().setFullYear(new Date().getFullYear() + 1);

export const reportRoutes = [
  route(
    'customer',
    'post',
    'report/transfer/ach',
    z.strictObject({
      ...page,
      referenceId: text,
      sourceDepositNumber: text,
      ibanNumber: text,
      ibanOwnerName: text,
      fromRegisterDate: moment,
      toRegisterDate: moment,
      fromIssueDate: moment,
      toIssueDate: moment,
      fromTransactionAmount: text,
      toTransactionAmount: text,
      includeTransactionStatus: text,
    }),
    (call): TransferReports['report/transfer/ach'] => {
      const {fields} = call;
      // Each payment is translated before it is tested, because issue date, state and owner name
      // exist only in the translated entry. A missing owner name becomes empty, so it passes when
      // no name is asked for.
      const found = paidBy(call).filter(payment => {
        const {issueDate, state, destinationIbanOwnerName = ''} = toAch(payment, call);
        return (
          payment.service === 'ACH' &&
          payment.reference.includes(fields.referenceId ?? '') &&
          matches(payment.source, fields.sourceDepositNumber) &&
          matches(payment.destination, fields.ibanNumber) &&
          destinationIbanOwnerName.includes(fields.ibanOwnerName ?? '') &&
          isBetween(payment.date, fields.fromRegisterDate, fields.toRegisterDate) &&
          isBetween(Number(issueDate), fields.fromIssueDate, fields.toIssueDate) &&
          isBetween(amountOf(payment), fields.fromTransactionAmount, fields.toTransactionAmount) &&
          matches(state, fields.includeTransactionStatus)
        );
      });
      return pageOf(
        found.map(payment => toAch(payment, call)),
        fields,
      );
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/rtgs',
    z.strictObject({
      ...page,
      orderDirection: z.enum(['ASC', 'DESC']).default('DESC'),
      depositNumber: text,
      serial: text,
      fromDate: moment,
      toDate: moment,
      bank: z.strictObject({name: text, code: text}).optional(),
      status: text,
    }),
    (call): TransferReports['report/transfer/rtgs'] => {
      const {fields} = call;
      // The `serial` filter is compared with the payment's reference here, not with the serial
      // number of a standing order. The bank code has two digits, the form in which the bank list
      // below gives it out.
      const found = paidBy(call).filter(
        payment =>
          payment.service === 'RTGS' &&
          payment.reference.includes(fields.serial ?? '') &&
          matches(payment.source, fields.depositNumber) &&
          matches(bankOf(payment.destination), fields.bank?.code) &&
          isBetween(payment.date, fields.fromDate, fields.toDate) &&
          matches(rtgsStatusOf(payment), fields.status),
      );
      // Reverses before paging, so that ascending order starts with the oldest payment of all
      // rather than the oldest of the first page. `filter` has made a new array, so the bank's own
      // list keeps its order.
      if (fields.orderDirection === 'ASC') found.reverse();
      return pageOf(
        found.map(payment => toRtgs(payment, call)),
        fields,
      );
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/rtgs/bankList',
    z.strictObject({length: page.length}),
    ({request}): AnswerOf<'getRtgsBankList'> => ({
      bankDetails: otherBanks.map(({code, name}) => ({code: code.slice(1), name: spoken(name, request)})),
    }),
  ),
  route(
    'customer',
    'post',
    'report/transfer/card/payments',
    z.strictObject({
      ...page,
      depositNumber: text,
      cardPan: text,
      paymentClientTypes: text,
      fromPaymentDate: moment,
      toPaymentDate: moment,
      fromPaymentAmount: text,
      toPaymentAmount: text,
      referenceNumber: text,
    }),
    (call): TransferReports['report/transfer/card/payments'] => {
      const {fields} = call;
      // The card wins if both are sent. With neither there is nothing to report on, so the request
      // is refused instead of answered with all accounts mixed.
      const source = fields.cardPan ?? fields.depositNumber;
      if (!source) throw new Refusal('validation_error');
      const found = paidBy(call).filter(
        payment =>
          PAID_SERVICES.includes(payment.service) &&
          payment.source === source &&
          matches(channelOf(payment), fields.paymentClientTypes) &&
          isBetween(payment.date, fields.fromPaymentDate, fields.toPaymentDate) &&
          isBetween(amountOf(payment), fields.fromPaymentAmount, fields.toPaymentAmount) &&
          payment.reference.includes(fields.referenceNumber ?? ''),
      );
      // Cut while still new to old, reversed afterwards: of payments 5, 4, 3, 2, 1 the first page
      // of two holds 5 and 4 and shows them as 4, 5.
      const {listDetails, totalRecordCount} = pageOf(found, fields);
      // Pages go from new to old, but the entries within a page from old to new.
      return {
        listDetails: listDetails.map(payment => toPaidService(payment, call)).reverse(),
        totalRecordCount,
      };
    },
  ),
  route(
    'customer',
    'post',
    'card/detailTransactionList',
    z.strictObject({
      ...page,
      pan: z.string(),
      opponentCardPan: text,
      fromDate: z.number(),
      toDate: z.number(),
      fromAmount: text,
      toAmount: text,
      referenceNumber: text,
    }),
    (call): TransferReports['card/detailTransactionList'] => {
      const {fields, bank, customer} = call;
      // Looks the number up among the caller's own cards; everything below uses the number of the
      // card found, not the one sent.
      const {pan} = cardOf(customer, fields.pan);
      // Searches all payments rather than `paidBy`, because money that others sent to this card
      // belongs in the list too. The second round of filters follows the translation, since the
      // opponent's card is worked out only there.
      const found = bank.payments.ever
        .filter(({source, destination}) => source === pan || destination === pan)
        .filter(payment => isBetween(payment.date, fields.fromDate, fields.toDate))
        .map(payment => toCardTransaction(payment, pan))
        .filter(
          ({opponentCardPan, amount, referenceNumber = ''}) =>
            matches(opponentCardPan, fields.opponentCardPan) &&
            isBetween(Number(amount), fields.fromAmount, fields.toAmount) &&
            referenceNumber.includes(fields.referenceNumber ?? ''),
        );
      const {listDetails, totalRecordCount} = pageOf(found, fields);
      // As with paid services, the newest page comes first but is read from old to new.
      return {detailTransactionList: listDetails.reverse(), totalRecordCount};
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/continuous/transferList',
    z.strictObject({
      ...page,
      serial: text,
      sourceDepositNumber: text,
      status: text,
      startDate: text,
      endDate: text,
      minAmount: text,
      maxAmount: text,
    }),
    (call): TransferReports['report/transfer/continuous/transferList'] => {
      const {fields} = call;
      // One entry per standing order, derived from its payments. `flatMap` lets an unwanted order
      // vanish by returning an empty list.
      const found = standingOrders(paidBy(call)).flatMap(([serial, payments]) => {
        // A group is created together with its first payment, so it is never empty and both `!`
        // hold. With payments from new to old, the first element is the latest.
        const [latest, first] = [payments[0]!, payments.at(-1)!];
        // An order counts as active with an end one year from now, and the status and end date
        // filters are tested against just those values. The amount is that of the latest payment,
        // the start that of the first.
        const isWanted =
          serial.includes(fields.serial ?? '') &&
          matches(latest.source, fields.sourceDepositNumber) &&
          matches('ACTIVE', fields.status) &&
          isWithinDays(first.date, fields.startDate, undefined) &&
          isWithinDays(yearFromNow(), undefined, fields.endDate) &&
          isBetween(amountOf(latest), fields.minAmount, fields.maxAmount);
        if (!isWanted) return [];
        // The registration is set one day before the first payment.
        return {
          serial,
          sourceDepositNumber: latest.source,
          registerDate: first.date - DAY,
          startDate: first.date,
          endDate: yearFromNow(),
          status: 'ACTIVE' as const,
          transactionCount: payments.length,
        };
      });
      return pageOf(found, fields);
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/continuous/transferDetails',
    z.strictObject({...page, serial: z.string(), status: text}),
    (call): TransferReports['report/transfer/continuous/transferDetails'] => {
      const {fields} = call;
      // The serial number must match exactly here, whereas the list of orders also accepts a part
      // of it.
      const found = paidBy(call).filter(({serial}) => serial === fields.serial);
      // Numbers the executions by age: of three found, the newest gets 3 and the oldest 1. This
      // happens before filtering and paging, so an execution keeps its number on whatever page it
      // appears.
      const executions = found.map((payment, index) => ({
        sourceDepositNumber: payment.source,
        destinationDepositNumber: payment.destination,
        transactionDate: payment.date,
        transferredDate: payment.date,
        documentNumber: payment.reference,
        requestedAmount: amountOf(payment),
        transferredAmount: amountOf(payment),
        currency: payment.from.currency,
        status: 'FINISHED' as const,
        transactionCount: found.length - index,
      }));
      return pageOf(
        executions.filter(({status}) => matches(status, fields.status)),
        fields,
      );
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/continuous/destinationTransferList',
    z.strictObject({
      ...page,
      destinationDepositNumber: text,
      transactionDateFrom: text,
      transactionDateTo: text,
      minAmount: text,
      maxAmount: text,
      serial: text,
    }),
    (call): TransferReports['report/transfer/continuous/destinationTransferList'] => {
      const {fields, bank, customer} = call;
      // Without a deposit number this stays empty and the report covers all of the caller's
      // deposits. A number that is sent is looked up among the caller's own.
      const wanted =
        fields.destinationDepositNumber && depositOf(customer, fields.destinationDepositNumber).number;
      // Looks at the receiving side, so `paidBy` doesn't fit: the payer may be another customer. A
      // payment without a serial number is treated as having an empty one and passes when no
      // serial is asked for.
      const found = bank.payments.ever.filter(
        payment =>
          payment.service === STANDING_ORDER &&
          payment.to.holder?.customer === customer &&
          (!wanted || payment.destination === wanted) &&
          isWithinDays(payment.date, fields.transactionDateFrom, fields.transactionDateTo) &&
          isBetween(amountOf(payment), fields.minAmount, fields.maxAmount) &&
          (payment.serial ?? '').includes(fields.serial ?? ''),
      );
      // The payer's name is given only if the paying account has a holder; otherwise it stays
      // undefined.
      return pageOf(
        found.map(payment => ({
          destinationDeposit: payment.destination,
          sourceDeposit: payment.source,
          sourceDepositOwnerName: payment.from.holder && namesOf(payment.from.holder.customer, call).fullName,
          docNumber: payment.reference,
          requestedAmount: amountOf(payment),
          transferredAmount: amountOf(payment),
          currency: payment.from.currency,
          transactionDate: payment.date,
        })),
        fields,
      );
    },
  ),
  route(
    'customer',
    'post',
    'report/transfer/institution/list',
    z.strictObject({length: page.length}),
    ({request}): AnswerOf<'getInstitutionsList'> => ({
      institutions: institutions.map(({id, title}) => ({id, title: spoken(title, request)})),
    }),
  ),
  route(
    'customer',
    'post',
    'report/transfer/institution/statement',
    z.strictObject({
      ...page,
      institutionId: z.string(),
      fromAmount: text,
      toAmount: text,
      fromDate: moment,
      toDate: moment,
      referenceNumber: text,
      paymentId: text,
    }),
    (call): TransferReports['report/transfer/institution/statement'] => {
      const {fields, request} = call;
      // The institution is worked out from the payment by `institutionOf`, as payments don't name
      // it themselves. The payment id is the `payId` stored with the payment's text, the same
      // value the answer returns.
      const found = paidBy(call).filter(
        payment =>
          institutionOf(payment) === fields.institutionId &&
          isBetween(amountOf(payment), fields.fromAmount, fields.toAmount) &&
          isBetween(payment.date, fields.fromDate, fields.toDate) &&
          payment.reference.includes(fields.referenceNumber ?? '') &&
          matches(payment.text.payId, fields.paymentId),
      );
      return pageOf(
        found.map(payment => ({
          amount: amountOf(payment),
          currency: payment.from.currency,
          transactionDate: payment.date,
          referenceNumber: payment.reference,
          paymentId: payment.text.payId,
          description: spoken(payment.text.description, request),
        })),
        fields,
      );
    },
  ),
];
