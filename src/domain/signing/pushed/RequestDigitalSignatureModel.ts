import {text} from '../../../util/readers';
import {DetailType} from './DetailType';
import {inCurrentLanguage, type LocalizedText} from './localizedText';
import {ServiceType} from './ServiceType';

/** How the bank describes an operation that it pushes to the phone. Anything may be missing. */
interface SigningRequestContent {
  sourceType?: string | null;
  sourceValue?: string | null;
  destinationType?: string | null;
  destinationValue?: string | null;
  destinationName?: LocalizedText | null;
  serviceType?: string;
  amount?: string | number | null;
  rawData?: string;
  transactionId?: string;
  additionalData?: unknown;
  date?: string;
}

interface AdditionalContent {
  key: LocalizedText;
  value: LocalizedText;
  type: string;
}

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
}

const isGiven = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

const detailOf = (typeName: unknown, content: unknown): Detail | undefined => {
  const [type, value] = [text(typeName), text(content)];
  return type !== undefined && value !== undefined ? {type: DetailType.convert(type), value} : undefined;
};

const isAdditional = (entry: Partial<AdditionalContent> | null): entry is AdditionalContent =>
  isGiven(entry?.key) && isGiven(entry.value) && typeof entry.type === 'string';

const create = (content: SigningRequestContent): RequestDigitalSignatureModel => {
  const {destinationName, additionalData} = content;
  const destination = detailOf(content.destinationType, content.destinationValue);
  const entries = Array.isArray(additionalData) ? (additionalData as Partial<AdditionalContent>[]) : [];
  return {
    source: detailOf(content.sourceType, content.sourceValue),
    destination: isGiven(destinationName)
      ? {...destination, name: inCurrentLanguage(destinationName)}
      : destination,
    type: ServiceType.convert(text(content.serviceType)),
    amount: text(content.amount) ?? '0',
    rawData: text(content.rawData),
    transactionId: text(content.transactionId),
    additionalData: entries.filter(isAdditional).map(({key, value, type}) => ({
      key: inCurrentLanguage(key),
      value: inCurrentLanguage(value),
      type: DetailType.convert(type),
    })),
    date: text(content.date),
  };
};

export const RequestDigitalSignatureModel = {create};
