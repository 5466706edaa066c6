/*
 * Shows a customer the receipts of payments from their own deposits: a configuration, the list of
 * services, a filtered list and the details of one receipt. Receipts aren't stored; they are
 * derived from the bank's payments on each request. `receiptsOf` decides which payments have one,
 * and both the list and the details start from it, so they agree on what exists. `SERVICES` then
 * supplies the number, title and kind of destination.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {ReceiptDestination, ReceiptSummary} from '../../src/server/services/receipts';
import {DAY} from '../days';
import {toAmount} from '../money';
import type {Payment} from '../Payments';
import {nothing, Refusal, route, type Call} from '../route';
import {namesOf} from '../transfers/parties';
import {spoken, words, type Words} from '../words';

/**
 * Told to the app by the configuration route and applied by `receiptsOf`, so the announced period
 * and the real one can't drift apart.
 */
const VALID_DAYS = 90;
/**
 * The id is not unique: several transfers below share 1006. Look a service up by its key in
 * `SERVICES`, not by its id.
 */
interface Service {
  id: number;
  title: Words;
  /** What kind of number its payments go to. */
  type: ReceiptDestination['type'];
}

/** The numbers by which the country's banks know them. */
const SERVICES: Readonly<Record<string, Service>> = {
  DEPOSIT_TO_DEPOSIT: {id: 48, title: words('انتقال وجه عادی', 'Normal transfer'), type: 'DEPOSIT'},
  CARD_TO_CARD: {id: 1006, title: words('کارت به کارت', 'Card to card'), type: 'CARD'},
  DEPOSIT_TO_CARD: {id: 1006, title: words('سپرده به کارت', 'Deposit to card'), type: 'CARD'},
  CARD_TO_DEPOSIT: {id: 1370, title: words('کارت به سپرده', 'Card to deposit'), type: 'DEPOSIT'},
  CARD_TO_IBAN: {id: 1369, title: words('کارت به شبا', 'Card to IBAN'), type: 'IBAN'},
  ACH: {id: 1006, title: words('انتقال پایا', 'ACH transfer'), type: 'IBAN'},
  RTGS: {id: 1006, title: words('انتقال ساتنا', 'RTGS transfer'), type: 'IBAN'},
  POL: {id: 1006, title: words('انتقال پل', 'Instant transfer'), type: 'IBAN'},
  BILL: {id: 1340, title: words('پرداخت قبض', 'Bill payment'), type: 'THIRDPARTY'},
  TOP_UP: {id: 1357, title: words('شارژ تلفن همراه', 'Top-up'), type: 'PAYMENT_SERVICE'},
  CREDIT_BILL: {id: 67, title: words('بدهی کارت اعتباری', 'Credit card debt'), type: 'CREDITFILE'},
  LOAN: {id: 1500, title: words('قسط تسهیلات', 'Loan instalment'), type: 'LOAN'},
};

const text = z.string();
/**
 * Stays text here and is parsed when the list is filtered.
 */
const moment = z.iso.datetime().optional();

const amountOf = ({units, from}: Payment): number => toAmount(units, from.currency);

/**
 * Keeps payments of the last 90 days that left a deposit of this very customer object and whose
 * service is in `SERVICES`. A payment by a service without an entry there, such as THIRD_PARTY,
 * has no receipt.
 */
const receiptsOf = (call: Call<unknown>): Payment[] => {
  const {customer} = call;
  const since = Date.now() - VALID_DAYS * DAY;
  return call.bank.payments.ever.filter(
    ({from, service, date}) => from.holder?.customer === customer && SERVICES[service] && date >= since,
  );
};

const describe = (payment: Payment, {request}: Call<unknown>): ReceiptSummary => {
  // The `!` relies on the payment having come through `receiptsOf`, which drops services without
  // an entry. The same holds for the other lookups below.
  const {id, title} = SERVICES[payment.service]!;
  const {currency} = payment.from;
  // The full amount counts as successful only when the payment is done; while it waits, or after
  // it has failed, the successful part is 0. A source of exactly 16 digits is taken for a card,
  // anything else for a deposit. A missing or zero fee gives no parameters at all.
  return {
    receiptId: payment.reference,
    operationDate: payment.date,
    serviceId: id,
    serviceTitle: spoken(title, request),
    totalAmount: amountOf(payment),
    totalSuccessfulAmount: payment.state === 'DONE' ? amountOf(payment) : 0,
    currency,
    source: payment.source,
    sourceType: /^\d{16}$/.test(payment.source) ? 'CARD' : 'DEPOSIT',
    channelTitle: spoken(words('همراه‌بانک', 'Mobile bank'), request),
    referenceNumber: payment.reference,
    operationDescription: spoken(payment.text.description, request),
    params: payment.fee
      ? [
          {name: 'COMMISSION_AMOUNT', value: String(toAmount(payment.fee, currency))},
          {name: 'COMMISSION_CURRENCY', value: currency},
        ]
      : [],
  };
};

/**
 * Called off and failed look alike to the customer. The `Record` type makes the compiler ask for
 * an entry when a new payment state appears.
 */
const STATUSES: Record<Payment['state'], ReceiptDestination['operationStatus']> = {
  DONE: 'SUCCESSFUL',
  WAITING: 'IN_PROGRESS',
  CALLED_OFF: 'FAILED',
  FAILED: 'FAILED',
};

export const receiptRoutes = [
  route(
    'customer',
    'get',
    'report/receipt/configuration',
    nothing,
    (): AnswerOf<'getReceiptConfiguration'> => ({
      receiptValidityPeriodInDays: VALID_DAYS,
    }),
  ),
  route(
    'customer',
    'post',
    'report/receipt/receiptable/services',
    z.looseObject({}),
    ({request}): AnswerOf<'getReceiptableServices'> => {
      // Keeps one service per number. With a repeated key a `Map` holds the first one's place but
      // the last one's value, so 1006 comes second in the list, under the title of POL. The twelve
      // entries become eight.
      const byId = new Map(Object.values(SERVICES).map(service => [service.id, service]));
      return {
        receiptableServices: [...byId.values()].map(({id, title}) => ({
          serviceId: id,
          serviceTitle: spoken(title, request),
        })),
      };
    },
  ),
  route(
    'customer',
    'post',
    'report/receipt/list',
    z.strictObject({
      serviceIds: z.tuple([z.int()]).optional(),
      referenceNumber: text.default(''),
      fromOperationDate: moment,
      toOperationDate: moment,
      length: z.int().positive().default(10),
      offset: z.int().nonnegative(),
      showDetails: z.literal(false),
    }),
    (call): AnswerOf<'getReceiptList'> => {
      const {serviceIds, referenceNumber, fromOperationDate, toOperationDate, length, offset} = call.fields;
      // Filtering by number can match several services: 1006 finds card to card, deposit to card,
      // ACH, RTGS and POL alike. An omitted filter lets everything through, and both ends of the
      // period are included.
      const found = receiptsOf(call).filter(
        ({service, reference, date}) =>
          (serviceIds?.includes(SERVICES[service]!.id) ?? true) &&
          reference.includes(referenceNumber) &&
          (!fromOperationDate || date >= Date.parse(fromOperationDate)) &&
          (!toOperationDate || date <= Date.parse(toOperationDate)),
      );
      // Of 25 receipts, offset 10 and length 10 give the 11th to the 20th, and 20 < 25 announces
      // more. At offset 20 the last five follow, and 30 < 25 is false.
      return {
        receiptDetails: found.slice(offset, offset + length).map(payment => describe(payment, call)),
        hasMoreItem: offset + length < found.length,
      };
    },
  ),
  route(
    'customer',
    'post',
    'report/receipt/details',
    z.strictObject({
      receiptId: text,
      operationDate: z.union([z.number(), text]),
      length: z.int().positive(),
      offset: z.int().nonnegative(),
    }),
    (call): AnswerOf<'getReceiptDetail'> => {
      // Searches the caller's valid receipts only, so another customer's receipt or one older than
      // 90 days is answered like one that doesn't exist.
      const payment = receiptsOf(call).find(({reference}) => reference === call.fields.receiptId);
      if (!payment) throw new Refusal('entity_not_found_error');
      const destination: ReceiptDestination = {
        destination: payment.destination,
        type: SERVICES[payment.service]!.type,
        currency: payment.from.currency,
        ownerName: payment.receiver && namesOf(payment.receiver, call).fullName,
        amount: amountOf(payment),
        factorId: payment.text.payId,
        operationStatus: STATUSES[payment.state],
      };
      // A payment has a single destination, so offset 0 returns it and any higher offset gives an
      // empty page.
      return {receiptDestinationDetails: [destination].slice(call.fields.offset), hasMoreItem: false};
    },
  ),
];
