import {i18n} from '../../i18n/i18n';
import {plainAmount} from '../../util/amounts';

/** What is wrong with two days such as "2026-12-23", of which each may be missing. */
export const dayRangeFault = (from?: string, to?: string): string | undefined =>
  from && to && from > to ? i18n('cheque.dateRangeError') : undefined;

/** The same of two typed amounts. */
export const amountRangeFault = (from?: string, to?: string): string | undefined =>
  from && to && Number(plainAmount(from)) > Number(plainAmount(to))
    ? i18n('cheque.amountRangeError')
    : undefined;
