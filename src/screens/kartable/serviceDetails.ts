/*
 * Turns the detail of a request, which arrives as a JSON string whose shape depends on the
 * service, into labelled facts and lists for display. describeService parses and cleans the
 * string, picks the describer for the service name and filters what comes back. The describers may
 * therefore return missing values freely and leave it to that last step to drop them. They build
 * facts and lists in one go, so an exception in either loses both; the helpers that they share
 * guard against wrong types for this reason.
 */
import type en_us from '../../i18n/en_us/kartabl';
import {i18n, textOfCode} from '../../i18n/i18n';
import {cleaned} from '../../server/cleaned';
import type {KartablDetail} from '../../server/services/kartabl';
import type {KartablServiceName, KartablServices} from '../../server/services/kartablServices';
import type {ServerDate} from '../../server/values';
import {formatAmountWithCurrency} from '../../util/amounts';
import {dateOf, Formats, toLocaleDate} from '../../util/dateFormats';
import {isDayAlone, resolveBankDay} from '../../util/dates';
import {parseJson} from '../../util/parseJson';
import {text} from '../../util/readers';
import {inOrder} from './inOrder';

/**
 * The union of the label names in the English texts, so a label without a text fails to compile.
 */
type Label = {[Name in keyof typeof en_us.serviceDetailLabels]: Name}[keyof typeof en_us.serviceDetailLabels];

/** A fact about the operation; one that the bank leaves out isn't shown. */
export interface Fact {
  label: Label;
  /**
   * Passed on as the bank sent it or already formatted; describeService lets no object through.
   */
  value: unknown;
}

/** What a press on a button shows: one block of facts for each entry. */
export interface DetailList {
  label: Label;
  /** The total of all entries. */
  total?: string;
  entries: readonly (readonly Fact[])[];
}

interface ServiceDetails {
  facts: readonly Fact[];
  lists?: readonly DetailList[];
}

/**
 * The fields of the request itself that describers need beside the parsed detail.
 */
type Request = Pick<KartablDetail, 'amount' | 'currency'>;
type Facts = Partial<Record<Label, unknown>>;

/**
 * The order of the keys is the order on the screen, so moving a line in a describer moves the
 * fact. Missing values are kept here and dropped later by onlyGiven.
 */
const toFacts = (facts: Facts): Fact[] =>
  (Object.keys(facts) as Label[]).map(label => ({label, value: facts[label]}));

/**
 * Zero and false count as given, which a plain truth test would lose: a loanNumber of 0 is shown.
 */
const isGiven = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/**
 * Gives undefined for an amount that can't be read as text, so that the fact is left out instead
 * of showing a currency alone.
 */
const amountIn = (amount: unknown, currency?: string): string | undefined => {
  const known = text(amount);
  return known && formatAmountWithCurrency(known, currency);
};

/** In a list, every entry shows an amount: "-" if the bank has sent none. */
const everyAmount = (amount: unknown, currency?: string): string => amountIn(amount, currency) ?? '-';

/** A due date, for example, is the same day on a phone anywhere. */
const dayText = (day: ServerDate | undefined): string | undefined =>
  isGiven(day) ? toLocaleDate(resolveBankDay(day), Formats.simpleDate) || undefined : undefined;

/**
 * Accepts both the boolean and the text "true". A missing answer reads as no, so such a fact is
 * shown even if the bank was silent.
 */
const yesOrNo = (answer: unknown): string => i18n(String(answer) === 'true' ? 'general.yes' : 'general.no');

/** An empty list if the bank has sent something else. */
const entriesOf = <Entry>(list: readonly Entry[] | undefined): readonly Entry[] =>
  Array.isArray(list) ? (list as readonly Entry[]) : [];

/**
 * Returns an array of one list or of none, so that describers can spread several together and an
 * empty list gets no button.
 */
const detailList = <Entry>(
  label: Label,
  list: readonly Entry[] | undefined,
  toEntry: (entry: Entry) => Facts,
  total?: string,
): DetailList[] => {
  const entries = entriesOf(list).map(entry => toFacts(toEntry(entry)));
  return entries.length > 0 ? [{label, total, entries}] : [];
};

const TRANSACTION_DATE = 'TRANSACTION_DATE';
type Occurrence = NonNullable<KartablServices['AUTO_TRANSFER']['destinations']>[number];

/**
 * The value of the first param with that name, or undefined if there is none or params is no
 * array.
 */
const dateOfOccurrence = ({params}: Occurrence): string | undefined =>
  entriesOf(params).find(({receiptParameterName}) => receiptParameterName === TRANSACTION_DATE)?.value;

const describeExchange = (detail: KartablServices['EXCHANGE_AUTHORIZE']): ServiceDetails => ({
  facts: toFacts({
    exchangeName: detail.activeExchange?.name,
    brokerName: detail.activeBroker?.name,
    ibanNumber: detail.iban,
    maxWithdrawalAmount: amountIn(detail.maxWithdrawalAmount),
  }),
});

/** What a request of each kind asks for, in the order in which it is read. */
const DESCRIPTIONS: {
  /**
   * Each service name must have a describer that takes its own type of detail; a new name without
   * one fails to compile.
   */
  [Name in KartablServiceName]: (detail: KartablServices[Name], request: Request) => ServiceDetails;
} = {
  NORMAL_TRANSFER: detail => ({
    facts: toFacts({
      destinationDeposit: detail.destinationDeposit,
      ownerName: detail.destinations?.[0]?.ownerName,
      sourceComment: detail.sourceComment,
      destinationComment: detail.destinationComment,
      additionalDocumentDesc: detail.additionalDocumentDesc,
      payId: detail.payId,
    }),
  }),
  // Each entry is formatted in its own currency, not in that of the request. The description is
  // searched among the params by its type.
  BATCH_TRANSFER: detail => ({
    facts: toFacts({
      sourceDescription: detail.sourceDescription,
      additionalDocumentDesc: detail.additionalDocumentDesc,
    }),
    lists: detailList('destinationDetail', detail.destinations, ({amount, currency, params, ...entry}) => ({
      amount: everyAmount(amount, currency),
      depositNumber: entry.destination,
      ownerName: entry.ownerName,
      description: entriesOf(params).find(({type}) => type === 'DESCRIPTION')?.value,
    })),
  }),
  // The amount of the request is the total of the list, while the amount among the facts is the
  // balance. entriesOf has to come before inOrder, which copies its items by spreading and would
  // throw on null. For the number of a date, text() makes an empty factorNumber undefined, so that
  // factorId takes its place.
  AUTO_TRANSFER: (detail, {amount: total, currency}) => ({
    facts: toFacts({
      amount: amountIn(detail.balance, currency),
      ownerName: detail.destinations?.[0]?.ownerName,
      destinationDepositNumber: detail.destinationDepositNumber,
    }),
    lists: detailList(
      'achTransferDateDetail',
      inOrder(entriesOf(detail.destinations), dateOfOccurrence),
      occurrence => ({
        date: dayText(dateOfOccurrence(occurrence)),
        amount: everyAmount(occurrence.amount, occurrence.currency),
        factorNumber: text(occurrence.factorNumber) ?? occurrence.factorId,
      }),
      amountIn(total, currency),
    ),
  }),
  ACH_NORMAL_TRANSFER: ({transaction, reason, ...detail}) => ({
    facts: toFacts({
      ibanNumber: transaction?.ibanNumber,
      reason: reason?.title,
      ownerName: transaction?.ownerName,
      factorNumber: transaction?.factorNumber,
      transferDescription: detail.transferDescription,
      additionalDocumentDesc: detail.additionalDocumentDesc,
    }),
  }),
  ACH_BATCH_TRANSFER: ({reason, transactions, ...detail}, {currency}) => ({
    facts: toFacts({
      reason: reason?.title,
      transferDescription: detail.transferDescription,
      additionalDocumentDesc: detail.additionalDocumentDesc,
    }),
    lists: detailList('destinationDetail', transactions, transaction => ({
      iban: transaction.ibanNumber,
      ownerName: transaction.ownerName,
      amount: amountIn(transaction.amount, currency),
      factorNumber: transaction.factorNumber,
      description: transaction.description,
    })),
  }),
  // The periods carry no amount of their own, so every entry repeats that of the one transaction.
  // They keep the order in which the bank sent them.
  ACH_AUTO_TRANSFER: ({transaction, reason, periods, ...detail}, {amount: total, currency}) => ({
    facts: toFacts({
      ibanNumber: transaction?.ibanNumber,
      reason: reason?.title,
      ownerName: transaction?.ownerName,
      confirmExpireDate: dayText(detail.confirmExpireDate),
      transferDescription: detail.transferDescription,
      additionalDocumentDesc: detail.additionalDocumentDesc,
    }),
    lists: detailList(
      'achTransferDateDetail',
      periods,
      ({issueDate, factorNumber}) => ({
        date: dayText(issueDate),
        amount: everyAmount(transaction?.amount, currency),
        factorNumber,
      }),
      amountIn(total, currency),
    ),
  }),
  // Either part of the name may be missing without leaving a stray space; if both are, the empty
  // result is dropped as not given.
  RTGS_TRANSFER: ({receiver, reason, ...detail}) => ({
    facts: toFacts({
      receiver: [text(receiver?.name), text(receiver?.family)].filter(Boolean).join(' '),
      destinationIbanNumber: detail.destinationIbanNumber,
      reason: reason?.title,
      description: detail.description,
      factorNumber: detail.factorNumber,
      additionalDocumentDesc: detail.additionalDocumentDesc,
    }),
  }),
  INSTANT_INTERBANK_TRANSFER: ({reason, ...detail}) => ({
    facts: toFacts({
      ibanNumber: detail.destinationIBAN,
      reason: reason?.title,
      ownerName: detail.destinationIbanOwnerName,
      factorNumber: detail.payId,
      transferDescription: detail.sourceDescription,
    }),
  }),
  // The code is looked up only if there is one, since a lookup of nothing could yield a text for a
  // fact that doesn't exist.
  INAUGURATE_DEPOSIT: ({depositGroup, ...detail}) => ({
    facts: toFacts({
      depositType: detail.depositType,
      withdrawableAmount: amountIn(detail.withdrawableAmount, detail.currency),
      withdrawableDeposit: detail.withdrawableDeposit,
      depositGroup: depositGroup && textOfCode('depositGroupTypes', depositGroup),
    }),
  }),
  INSTITUTIONAL_TRANSFER: ({institu, paymentId, payerName, description}) => ({
    facts: toFacts({institutionTitle: institu?.title, paymentId, payerName, description}),
  }),
  PAY_LOAN: ({loanInfo, loanNumber, applyAmount, customDepositNumber, additionalDocumentDesc}) => ({
    facts: toFacts({
      loan_ownerName: loanInfo?.name,
      loanNumber,
      applyAmount: amountIn(applyAmount),
      customDepositNumber,
      additionalDocumentDesc,
    }),
  }),
  // Both answers go through yesOrNo, so these two facts appear in any case.
  CREDIT_CARD_PAY_BILL: ({dossierNumber, payFullSettlement, payFromAutomaticDeposit}) => ({
    facts: toFacts({
      dossierNumber,
      payFullSettlement: yesOrNo(payFullSettlement),
      payFromAutomaticDeposit: yesOrNo(payFromAutomaticDeposit),
    }),
  }),
  EXCHANGE_AUTHORIZE: describeExchange,
  EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION: describeExchange,
  DEPOSIT_BILL_PAYMENT: ({billInfo, billPaymentId}) => ({
    facts: toFacts({
      payment_billType: billInfo?.title,
      billId: billPaymentId?.billId,
      payId: billPaymentId?.payId,
    }),
  }),
  // Has no facts of its own, only the bills behind the button.
  DEPOSIT_BATCH_BILL_PAYMENT: ({billPaymentIds}) => ({
    facts: [],
    lists: detailList('billPaymentIds', billPaymentIds, ({billId}) => ({billId})),
  }),
  RECHARGE_CORPORATE_MEMBER: ({memberId, member}) => ({
    facts: toFacts({memberId, corvana_memberTitle: member?.memberTitle, corvana_group: member?.groupName}),
  }),
  RECHARGE_CORPORATE_GROUP: ({amountDto, group, groupId}) => ({
    facts: toFacts({
      amount: amountIn(amountDto?.amount, amountDto?.currency),
      corvana_groupName: group?.groupName,
      groupId,
    }),
  }),
  // Only members whose id is in memberIds are listed. The comparison is strict: an id of 2 doesn't
  // match "2". Without memberIds nobody matches, and the button for members disappears. A date
  // sent as a day alone, such as 2026-12-22, gets no hour, because any hour shown would be
  // invented.
  ADD_CORPORATE_GROUP_SCHEDULE_JOB: ({amountDto, group, members, memberIds, ...detail}) => ({
    facts: toFacts({
      scheduleId: detail.scheduleId,
      corvana_groupName: group?.groupName,
      operationType:
        detail.operationType && textOfCode('kartabl.corporateOperationTypes', detail.operationType),
      amount: amountIn(amountDto?.amount, amountDto?.currency),
    }),
    lists: [
      ...detailList(
        'members',
        entriesOf(members).filter(({memberId}) => entriesOf(memberIds).includes(memberId)),
        ({memberTitle, memberId}) => ({corvana_memberTitle: memberTitle, corvana_memberId: memberId}),
      ),
      ...detailList('schedules', detail.dates, date => ({
        date: dateOf(date, Formats.simpleDate),
        hour: isDayAlone(date) ? undefined : dateOf(date, Formats.simpleTime),
      })),
    ],
  }),
  // The type of person is put in lower case to match the text keys; String() keeps a value that is
  // no text from throwing.
  ISSUE_SAYAD_CHEQUE: ({receivers, dueDate, ...detail}) => ({
    facts: toFacts({
      description: detail.description,
      destinationIban: detail.destinationIban,
      dueDate: dayText(dueDate),
      sayadId: detail.sayadId,
      serialNumber: detail.serialNumber,
      seriesNumber: detail.seriesNumber,
    }),
    lists: detailList('receivers', receivers, ({name, nationalId, personalityType}) => ({
      name,
      nationalId,
      personalityType: personalityType && textOfCode('payCheque', String(personalityType).toLowerCase()),
    })),
  }),
};

/**
 * Objects are dropped because a describer passes many values on unchecked, and a {} where a number
 * belongs can't be shown.
 */
const onlyGiven = (facts: readonly Fact[]): Fact[] =>
  facts.filter(({value}) => isGiven(value) && typeof value !== 'object');

/** Nothing for a kind that this app doesn't know, or when the bank's own words can't be read. */
export const describeService = (detail: KartablDetail): ServiceDetails => {
  // Undefined for a service name without a describer, which leads to the empty result below.
  const describe = detail.serviceName && DESCRIPTIONS[detail.serviceName];
  try {
    // JSON can be valid and still hold nothing, as "null" does; the describer then gets an empty
    // object.
    const service = cleaned(parseJson(detail.serviceDetail)) as object | undefined;
    const {facts, lists = []} = describe?.(service ?? {}, detail) ?? {facts: []};
    // Facts are filtered inside each entry, but the entry itself stays. An occurrence without a
    // date still has its block, with "-" for an unknown amount.
    return {
      facts: onlyGiven(facts),
      lists: lists.map(list => ({...list, entries: list.entries.map(onlyGiven)})),
    };
  } catch {
    // Reached when the parsing or the describer throws; the caller gets the same shape as for an
    // unknown service.
    return {facts: [], lists: []};
  }
};
