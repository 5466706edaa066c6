import type {SeenIn} from '../../i18n/keys';
import {ComponentNames} from '../permissions/ComponentNames';
import {PermissionUtils} from '../permissions/PermissionUtils';
import type {PaymentInfo} from './PaymentInfo';
import type {PaymentOptions, TransactionType} from './PaymentOptions';

/** What waits for a cycle of the bank is in no statement before that. */
const REPORTS: Partial<Record<TransactionType, 'achReport' | 'rtgsReport'>> = {
  depositToIbanAch: 'achReport',
  depositToIbanRtgs: 'rtgsReport',
};

/** The list that shows a payment from this kind of source as soon as the bank has taken it. */
export const listOfPayment = (
  {transactionType, seenIn}: PaymentOptions,
  source: PaymentInfo['paymentSource'],
): SeenIn => {
  if (seenIn) return seenIn;
  const report = transactionType && REPORTS[transactionType];
  // Not everybody who may transfer may also read the report.
  if (report) return PermissionUtils.componentCanBeDisplayed(ComponentNames[report]) ? report : 'receipts';
  return source === 'CARD' ? 'cardStatement' : 'statement';
};
