import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {plainAmount} from '../../util/amounts';

/** What is wrong with a field that must not be empty. Trim the value first if blanks don't count. */
export const missingFault = (
  value: string | undefined,
  text: TextKey = 'validation.fillBlankInputs',
): string | undefined => (value ? undefined : i18n(text));

/** What is wrong with two days such as "2026-12-23", of which each may be missing. */
export const dayRangeFault = (
  from: string | undefined,
  to: string | undefined,
  text: TextKey = 'transferReport.registerDateRangeError',
): string | undefined => (from && to && from > to ? i18n(text) : undefined);

const wholePart = (typed: string): number => Math.trunc(Number(plainAmount(typed)));

/** The same of two typed amounts, whose fractions don't count. */
export const amountRangeFault = (
  from: string | undefined,
  to: string | undefined,
  text: TextKey = 'transferReport.amountRangeError',
): string | undefined => (from && to && wholePart(from) > wholePart(to) ? i18n(text) : undefined);

/** Both, for a filter whose fields have these names. */
export const rangeFaults = ({
  fromAmount,
  toAmount,
  fromDate,
  toDate,
}: Partial<Record<'fromAmount' | 'toAmount' | 'fromDate' | 'toDate', string>>) => ({
  toAmount: amountRangeFault(fromAmount, toAmount),
  toDate: dayRangeFault(fromDate, toDate),
});
