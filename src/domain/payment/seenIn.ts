import type {SeenIn} from '../../i18n/keys';
import type {PaymentInfo} from './PaymentInfo';
import type {PaymentOptions, TransactionType} from './PaymentOptions';

/** What waits for a cycle of the bank is in no statement before that. */
const REPORTS: Partial<Record<TransactionType, SeenIn>> = {
  depositToIbanAch: 'achReport',
  depositToIbanRtgs: 'rtgsReport',
};

/** The list that shows a payment from this kind of source as soon as the bank has taken it. */
export const listOfPayment = (
  {transactionType, seenIn}: PaymentOptions,
  source: PaymentInfo['paymentSource'],
): SeenIn =>
  seenIn ??
  (transactionType && REPORTS[transactionType]) ??
  (source === 'CARD' ? 'cardStatement' : 'statement');
