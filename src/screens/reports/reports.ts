import {ach} from './ach/ach';
import {cardTransactions} from './cardTransactions/cardTransactions';
import {continuous} from './continuous/continuous';
import {continuousDestination} from './continuousDestination/continuousDestination';
import {institutionPayments} from './institutions/institutionPayments';
import {payments} from './payments/payments';
import type {Report} from './Report';
import {rtgs} from './rtgs/rtgs';

/** In the order of the menu. */
export const reports: readonly Report[] = [
  cardTransactions,
  payments,
  ach,
  continuous,
  continuousDestination,
  rtgs,
  institutionPayments,
];
