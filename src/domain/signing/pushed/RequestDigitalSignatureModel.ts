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
  /** By this the bank knows the operation again. */
  transactionId?: string;
  /** Further lines for the customer. */
  additionalData: readonly (Detail & {key: string})[];
  date?: string;
  /** False when the app can show nothing of the operation, or not all: nobody may sign that. */
  isReadable: boolean;
}

const isGiven = (value: unknown): boolean => value !== null && value !== undefined;

const detailOf = (typeName: unknown, content: unknown): Detail | undefined => {
  const value = text(content);
  return value === undefined ? undefined : {type: DetailType.convert(text(typeName)), value};
};

/** Takes the operation as the bank describes it in its push message. Anything may be missing. */
const create = (content: Record<string, unknown>): RequestDigitalSignatureModel => {
  const {sourceType, sourceValue, destinationType, destinationValue, destinationName, date} = content;
  const lines = (Array.isArray(content.additionalData) ? content.additionalData : [])
    .filter(isRecord)
    .filter(({key, value}) => isGiven(key) && isGiven(value));
  const type = ServiceType.convert(text(content.serviceType));
  const amount = text(content.amount) ?? '0';
  const shown = [
    ...[content.amount, sourceValue, destinationValue, date].filter(isGiven).map(textOrEmpty),
    ...[destinationName, ...lines.flatMap(({key, value}) => [key, value])].filter(isGiven).map(localizedText),
  ];
  const saysSomething = (part: string | undefined) => Boolean(part?.trim()) && Number(part) !== 0;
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
      value: localizedText(line.value) ?? '-',
      type: DetailType.convert(text(line.type)),
    })),
    date: text(date),
    isReadable:
      (type !== undefined || shown.some(saysSomething)) &&
      number(amount) !== undefined &&
      !shown.includes(undefined),
  };
};

export const RequestDigitalSignatureModel = {create};
