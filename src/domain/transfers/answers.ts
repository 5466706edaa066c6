import type {TransferReason} from '../../server/services/transferInformation';
import type {TransferDestination, TransferPreview} from '../../server/services/transferPreviews';
import type {TransferResult} from '../../server/services/transfers';
import type {MoneySum} from '../../server/values';
import {asSent, currency, listOf, number, oneOf, record, text} from '../../util/readers';
import {demandFields, type Demanding} from '../payment/demands';

/** One without a currency is in the bank's own. */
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

/** Whoever asked for the transfer knows its amount, too. */
type ToldResult = Pick<TransferResult, 'referenceNumber'> & Partial<TransferResult>;

/** Without its reference the bank hasn't said that the transfer was made. */
export const readResult = record<ToldResult>(
  {referenceNumber: text},
  {
    amount: asSent(number),
    currency: text,
    commissionInfo: sum,
    depositNumber: text,
    destination: record({}, {ibanNumber: text, fullName: text, payId: text}),
  },
);
