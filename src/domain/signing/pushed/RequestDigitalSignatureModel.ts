import {exactAmount} from '../../../server/exactAmount';
import {convertNumbersToEnglish} from '../../../util/digits';
import {isRecord, number, text, textOrEmpty} from '../../../util/readers';
import {DetailType} from './DetailType';
import {localizedText} from './localizedText';
import {ServiceType} from './ServiceType';

interface Detail {
  type?: DetailType;
  value: string;
}

/** An operation that waits for the customer's signature. */
export interface RequestDigitalSignatureModel {
  source?: Detail;
  /** With the name of its owner. */
  destination?: Partial<Detail> & {name?: string};
  type?: ServiceType;
  /** In the bank's own currency; "0" when there is none. */
  amount: string;
  /** What is signed. */
  rawData?: string;
  /** The bank's id of the operation. */
  transactionId?: string;
  /** More lines to show to the customer. */
  additionalData: readonly (Detail & {key: string})[];
  date?: string;
  /** False if the app can't show the operation completely: the customer must not be able to sign it then. */
  isReadable: boolean;
}

/** "12,5" stays as it is, since nobody can tell what it means. */
const amountOf = (content: unknown): string => {
  const amount = text(content) ?? '0';
  try {
    return String(exactAmount(amount));
  } catch {
    return amount;
  }
};

const isGiven = (value: unknown): boolean => value !== null && value !== undefined;

/** True if the value, or anything inside it, contains text. */
const saysAnything = (value: unknown): boolean =>
  typeof value === 'object' && value !== null
    ? Object.values(value).some(saysAnything)
    : isGiven(value) && textOrEmpty(value)?.trim() !== '';

const isLine = (entry: unknown): entry is Record<string, unknown> => isRecord(entry) && isGiven(entry.key);

/** The additional lines that can be shown. `hasMore` is true if the bank has sent others that can't. */
const linesOf = (additionalData: unknown) => {
  if (!Array.isArray(additionalData)) return {lines: [], hasMore: saysAnything(additionalData)};
  const others = additionalData.filter(entry => !isLine(entry));
  return {
    lines: additionalData.filter(isLine),
    // Ignore the type of a line, which is never shown.
    hasMore: others.some(entry => saysAnything(isRecord(entry) ? {...entry, type: undefined} : entry)),
  };
};

const detailOf = (typeName: unknown, content: unknown): Detail | undefined => {
  const value = text(content);
  return value === undefined ? undefined : {type: DetailType.convert(text(typeName)), value};
};

/** Reads the operation from the bank's push message, in which everything may be missing. */
const create = (content: Record<string, unknown>): RequestDigitalSignatureModel => {
  const {sourceType, sourceValue, destinationType, destinationValue, destinationName, date} = content;
  const {lines, hasMore} = linesOf(content.additionalData);
  const type = ServiceType.convert(text(content.serviceType));
  const amount = amountOf(content.amount);
  const shown = [
    ...[content.amount, sourceValue, destinationValue, date].filter(isGiven).map(textOrEmpty),
    ...[destinationName, ...lines.flatMap(({key, value}) => [key, value])].filter(isGiven).map(localizedText),
  ];
  const saysSomething = (part = '') => part.trim() !== '' && Number(convertNumbersToEnglish(part)) !== 0;
  return {
    source: detailOf(sourceType, sourceValue),
    destination: isGiven(destinationName)
      ? {...detailOf(destinationType, destinationValue), name: localizedText(destinationName)}
      : detailOf(destinationType, destinationValue),
    type,
    amount,
    rawData: text(content.rawData),
    transactionId: text(content.transactionId),
    additionalData: lines.map(line => ({
      key: localizedText(line.key) ?? '-',
      value: isGiven(line.value) ? (localizedText(line.value) ?? '-') : '',
      type: DetailType.convert(text(line.type)),
    })),
    date: text(date),
    isReadable:
      (type !== undefined || shown.some(saysSomething)) &&
      number(amount) !== undefined &&
      !shown.includes(undefined) &&
      !hasMore,
  };
};

export const RequestDigitalSignatureModel = {create};
