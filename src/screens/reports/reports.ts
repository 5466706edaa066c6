import {ComponentNames} from '../../domain/permissions/ComponentNames';
import {Icons} from '../../theme/Icons';
import {ach} from './ach/ach';
import {cardTransactions} from './cardTransactions/cardTransactions';
import {continuous} from './continuous/continuous';
import {continuousDestination} from './continuousDestination/continuousDestination';
import {institutionPayments} from './institutions/institutionPayments';
import {payments} from './payments/payments';
import type {Report} from './Report';
import {rtgs} from './rtgs/rtgs';

/** Listed among the reports in the menu, but with screens of its own. */
const digitalReceipts = {
  title: 'transferReport.receipt',
  icon: Icons.homeButtons.receipt,
  component: ComponentNames.digitalReceipt,
  ownScreen: 'kolva-mobileApp.ReceiptListScreen',
} as const;

/** In the order of the menu. */
export const reports: readonly (Report | typeof digitalReceipts)[] = [
  cardTransactions,
  payments,
  ach,
  continuous,
  continuousDestination,
  rtgs,
  digitalReceipts,
  institutionPayments,
];
