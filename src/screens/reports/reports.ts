import {ach} from './ach/ach';
import {continuous} from './continuous/continuous';
import {continuousDestination} from './continuousDestination/continuousDestination';
import {payments} from './payments/payments';
import type {Report} from './Report';
import {rtgs} from './rtgs/rtgs';

/** In the order of the menu. */
export const reports: readonly Report[] = [payments, ach, continuous, continuousDestination, rtgs];
