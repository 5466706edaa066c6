/*
 * Turns a receipt and its payees into labelled lines for the screen, the picture and the shared
 * text. sourceLines describes the operation and destinationLines one payee; toReceipt joins them
 * and adds title, amount and status. Values may stay empty, and such lines don't appear in the
 * shared text, so the builders list what could be there without checking first. Where a line
 * belongs to certain places, its only field names them.
 */
import type {Receipt, ReceiptLine} from '../../components/receipt/receipt';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {IbanUtils} from '../../domain/accounts/IbanUtils';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {ReceiptDestination, ReceiptParameter, ReceiptSummary} from '../../server/services/receipts';
import {Constants} from '../../theme/Constants';
import {CustomerImages} from '../../theme/CustomerImages';
import {Images} from '../../theme/Images';
import {formatAmountWithCurrency} from '../../util/amounts';
import {maskPan} from '../../util/cards';
import {dayAndTimeOf} from '../../util/dateFormats';
import {format} from '../../util/masks';
import {replacePlaceholders} from '../../util/placeholders';
import {moment} from '../../util/readers';
import {summarizeText} from '../../util/texts';
import {isTransfer} from './serviceIcon';

const LONGEST = 30;

/**
 * Masks before grouping: 6037991122334455 becomes 6037-99**-****-4455.
 */
const dashedPan = (pan: string): string => format(maskPan(pan), '####-####-####-####');

/**
 * Cards are masked; the numbers of deposits, IBANs and paid services are shown in full.
 */
const numberOf = (type: string | undefined, number: string): string =>
  type === 'CARD' ? dashedPan(number) : number;

const logoOf = (type: string | undefined, number: string) => {
  if (type === 'CARD') return CardUtils.getBaseInfo(number)?.logo;
  if (type === 'IBAN') return IbanUtils.getBaseInfo(number)?.logo;
  return type === 'DEPOSIT' ? CustomerImages.textLessLogo : undefined;
};

/** The value of a parameter as a text; its key decides the format. */
const describeValue = (key: string, value: string, currency?: string): string => {
  switch (key) {
    case 'DATE':
    case 'EXPIRATION_DATE':
    case 'TRANSACTION_DATE':
      // A date that can't be read is shown as the bank sent it, so 1405/10/02 isn't lost.
      return moment(value) === undefined ? value : dayAndTimeOf(value);
    case 'PAN':
      // The mark in front keeps the groups of digits in their order within right-to-left text.
      return Constants.LTR_CHAR + dashedPan(value);
    case 'DEPOSIT_NUMBER':
      return Constants.LTR_CHAR + value;
    case 'APPROVE_DENY_ACTION':
      return textOfCode('kartabl.userActions', value);
    case 'SERVICE_NAME':
      return textOfCode('kartabl.serviceNames', value);
    case 'BILL_TYPE':
      return textOfCode('receipt.destinations.paramsValue', value);
    case 'AMOUNT':
    case 'COMMISSION_AMOUNT':
    case 'TAX':
      return formatAmountWithCurrency(value, currency);
    default:
      return value;
  }
};

const billLogos: Readonly<Record<string, number>> = Images.thirdParty;

/**
 * An unknown key gets the label for other parameters. A value of nothing but spaces becomes empty
 * before it is formatted, so the line counts as having no value.
 */
const lineFor = (key: string, value: string | undefined, currency?: string): ReceiptLine => ({
  label: textOfCode('receipt.params', key, i18n('receipt.params.OTHER')),
  value: value?.trim() && describeValue(key, value, currency),
  logo: key === 'BILL_TYPE' && value ? billLogos[value] : undefined,
});

/** Names the parameter that holds an amount's currency. Both are drawn as one line. */
const CURRENCY_OF: Readonly<Record<string, string>> = {
  AMOUNT: 'CURRENCY',
  COMMISSION_AMOUNT: 'COMMISSION_CURRENCY',
};
/**
 * True for the amounts and for the currencies that belong to them, since both the keys and the
 * values of the table are searched. TAX isn't among them.
 */
const isMoney = ({name = ''}: ReceiptParameter): boolean => Object.entries(CURRENCY_OF).flat().includes(name);

const parameterLines = ({params = [], currency}: ReceiptSummary): ReceiptLine[] => {
  // Flattens the groups, putting a group's parameters before the entry that holds them. Entries
  // without a name are dropped here, on which the name! below relies.
  const all = params.flatMap(({params: group = [], ...own}) => [...group, own]).filter(({name}) => name);
  const money = all.filter(isMoney);
  // Money comes last. An amount takes its currency from the next money parameter if that has the
  // matching name, and is in IRR otherwise. AMOUNT 1000, DATE, CURRENCY USD gives "1,000 USD",
  // because the date was filtered out before the neighbours are compared. A currency yields no
  // line of its own, and one standing before its amount isn't used.
  return [
    ...all.filter(parameter => !isMoney(parameter)).map(({name, value}) => lineFor(name!, value, currency)),
    ...money.flatMap(({name, value}, place) => {
      const currencyName = CURRENCY_OF[name!];
      const next = money[place + 1];
      return currencyName ? [lineFor(name!, value, next?.name === currencyName ? next.value : 'IRR')] : [];
    }),
  ];
};

/** A negative sum means that there is none. */
const sumIn = (currency: string, sum = -1): string | undefined =>
  sum >= 0 ? formatAmountWithCurrency(sum, currency) : undefined;

/**
 * A total of -1 gives no value, whereas 0 is formatted as a sum. The callers test the value to
 * choose between the two.
 */
const sumsOf = ({currency, totalAmount, totalSuccessfulAmount}: ReceiptSummary) => ({
  total: {label: i18n('receipt.total'), value: sumIn(currency, totalAmount)},
  successful: {label: i18n('receipt.totalSuccessfulAmount'), value: sumIn(currency, totalSuccessfulAmount)},
});

const sourceLines = (receipt: ReceiptSummary): ReceiptLine[] => {
  const {source, sourceType} = receipt;
  const {total, successful} = sumsOf(receipt);
  // The texts' keys are in lower case, so CARD is looked up as "card". Without a type the label is
  // just the word for "from".
  const type = sourceType?.toLowerCase() as 'card' | 'deposit' | 'iban' | undefined;
  return [
    {
      label: `${i18n('receipt.from')} ${type ? textOfCode('receipt', type) : ''}`,
      value: source && numberOf(sourceType, source),
      logo: source ? logoOf(sourceType, source) : undefined,
    },
    {label: i18n('receipt.performer'), value: receipt.sourceName},
    ...parameterLines(receipt),
    // Without a total it stands above the lines.
    ...(total.value ? [{...successful, only: ['screen', 'picture'] as const}] : []),
    {label: i18n('receipt.reasonTitle'), value: receipt.reasonTitle, only: ['screen', 'picture']},
    {label: i18n('receipt.channelTitle'), value: summarizeText(receipt.channelTitle ?? '', LONGEST)},
    {label: i18n('receipt.referenceNumber'), value: receipt.referenceNumber},
    {label: i18n('general.note'), value: receipt.operationDescription, only: ['screen']},
  ];
};

const statusText = ({operationStatus}: ReceiptDestination): string =>
  textOfCode('receipt.status', operationStatus, i18n('receipt.status.IN_PROGRESS'));

export const destinationLines = (receipt: ReceiptSummary, to: ReceiptDestination): ReceiptLine[] => {
  // A payee without a currency has been paid in that of the operation.
  const {currency = receipt.currency} = to;
  // Empty for paid services: they have no type of account.
  const kind = textOfCode('receipt.destinations.type', to.type, '');
  // For these two types the ownerName says what kind of payment it was, so the line gets another
  // label.
  const isNamedByKind = to.type === 'COMPOSITE_SERVICE_TYPE' || to.type === 'PAYMENT_SERVICE';
  // Parameters are labelled by their name, or by their type if they have none. An amount of 0 is
  // treated like a missing one and gets no value. The first line must stay the account, as
  // toReceipt puts the heading on the line at index 0.
  return [
    {
      label: kind ? `${i18n('receipt.to')} ${kind}` : i18n('receipt.destination'),
      value: numberOf(to.type, to.destination),
      logo: logoOf(to.type, to.destination),
    },
    ...(to.params ?? []).map(({receiptParameterName, type = 'OTHER', value}) =>
      lineFor(receiptParameterName ?? type, value, currency),
    ),
    {
      label: i18n(isNamedByKind ? 'receipt.paymentType' : 'receipt.destinationName'),
      value: summarizeText(to.ownerName ?? '', LONGEST),
    },
    {
      label: i18n('receipt.amount'),
      value: to.amount ? formatAmountWithCurrency(to.amount, currency) : undefined,
    },
    {label: i18n('receipt.issuer'), value: summarizeText(to.issuer ?? '', LONGEST)},
    {label: i18n('receipt.factorId'), value: to.factorId},
    {label: i18n('receipt.serialId'), value: to.serialId},
    {label: i18n('receipt.statusLabel'), value: statusText(to)},
  ];
};

/**
 * States that aren't listed become 'submitted', so an unknown one never passes for success or
 * failure.
 */
const STATUSES: Readonly<Record<string, Receipt['status']>> = {SUCCESSFUL: 'done', FAILED: 'failed'};

/**
 * The receipt to share with other apps: the operation and, if given, one payee's part of it. With several payees the
 * shared text leaves out the total.
 */
export const toReceipt = (receipt: ReceiptSummary, to?: ReceiptDestination, isOnlyOne = true): Receipt => {
  const title = replacePlaceholders(i18n('receipt.receipt'), receipt.serviceTitle);
  // Without a total, the sum that went well takes its place: -1 and 2000 give "Total of successful
  // payments: 2,000 Rial". If both are missing, there is no amount.
  const {total, successful} = sumsOf(receipt);
  const {label, value} = total.value ? total : successful;
  // With several payees, isOnlyOne is false: the outcome is empty and the total's line for the
  // text is left out, but the amount still holds the total. For transfers the first payee line
  // carries the heading that parts it from the source's lines.
  return {
    status: to ? (STATUSES[to.operationStatus] ?? 'submitted') : 'submitted',
    // Beside the total, one payee's outcome would pass for that of all.
    outcome: to && isOnlyOne ? statusText(to) : '',
    title,
    date: receipt.operationDate,
    amount: value && `${label}: ${value}`,
    lines: [
      isOnlyOne && {label: i18n('receipt.totalAmount'), value: total.value, only: ['text']},
      ...sourceLines(receipt),
      ...(to ? destinationLines(receipt, to) : []).map((line, index) =>
        index === 0 && isTransfer(receipt.serviceId) ? {...line, heading: i18n('receipt.destination')} : line,
      ),
    ],
    textHead: [title, `${i18n('receipt.date')}: ${dayAndTimeOf(receipt.operationDate)}`],
  };
};
