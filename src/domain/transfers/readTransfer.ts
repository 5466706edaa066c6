import type {TransferReason} from '../../server/services/transferInformation';
import type {TransferDestination, TransferPreview} from '../../server/services/transferPreviews';
import type {TransferResult} from '../../server/services/transfers';
import type {MoneySum} from '../../server/values';
import {
  asSent,
  currency,
  listOf,
  notZero,
  number,
  oneOf,
  type Reader,
  record,
  reference,
  text,
} from '../../util/readers';
import {demandFields, type Demanding} from '../payment/demands';

/** Without a currency, the bank's default one is meant. */
const sum = record<MoneySum>({amount: number, currency}, {});

export const readPreview = record<TransferPreview & Demanding>(
  {currency, ...demandFields.needed},
  {
    twoPhaseReferenceCode: asSent<string>(text),
    payIdStatus: oneOf('REQUIRED', 'OPTIONAL'),
    ...demandFields.optional,
    commissionInfo: sum,
    destination: record<TransferDestination>({}, {firstName: text, lastName: text, fullName: text}),
  },
);

export const readReasons = listOf(asSent<TransferReason>(record({description: text}, {})));

const feeTaken: Reader<MoneySum> = value => {
  const fee = sum(value);
  return fee?.amount === 0 ? undefined : fee;
};

/** The amount may be missing: the caller knows it from its request. */
type ToldResult = Pick<TransferResult, 'referenceNumber'> & Partial<TransferResult>;

/** Without a reference number, the bank hasn't confirmed the transfer. A zero confirms it, but isn't worth showing. */
const confirmation: Reader<string> = value => text(value) && (reference(value) ?? '');

export const readResult = record<ToldResult>(
  {referenceNumber: confirmation},
  {
    amount: notZero(asSent(number)),
    currency: text,
    commissionInfo: feeTaken,
    depositNumber: text,
    destination: record({}, {ibanNumber: text, fullName: text, payId: text}),
  },
);
