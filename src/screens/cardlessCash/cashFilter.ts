/*
 * Checks the filter of the cash orders and turns it into the request to the bank. The form keeps
 * the values as text and uses filterFaults as its check; CardlessCashReport calls toRequest when
 * it loads the list. toRequest reports no faults itself, so it relies on the check before it.
 */
import {amountRangeFault, dayRangeFault} from '../../components/forms/fieldFaults';
import type {Faults} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {Services} from '../../server/Services';
import type {CardlessCashStatus} from '../../server/services/cardlessCash';
import {sentAmount} from '../../util/amounts';
import {DAY, dayAt} from '../../util/dates';
import {mobileFault} from './cashRequest';
import {bankNow} from '../../server/bankClock';

export const FILTER_FIELDS = [
  'title',
  'depositNumber',
  'status',
  'fromAmount',
  'toAmount',
  'fromDate',
  'toDate',
  'receiverMobileNumber',
] as const;

/** As it was typed and chosen; days as "2026-12-23". */
export type CashFilter = Partial<Record<(typeof FILTER_FIELDS)[number], string>>;

/**
 * An end without a start is a fault, because toRequest would put the start 30 days before now: on
 * 23 December, an end of 1 November would come before its start of 23 November.
 */
export const filterFaults = (filter: CashFilter): Faults<CashFilter> => {
  const {fromAmount, toAmount, fromDate, toDate, receiverMobileNumber} = filter;
  return {
    toAmount: amountRangeFault(fromAmount, toAmount, 'cardlessCash.invalidAmountPeriod'),
    fromDate: toDate && !fromDate ? i18n('cardlessCash.invalidDatePeriod') : undefined,
    toDate: dayRangeFault(fromDate, toDate, 'cardlessCash.invalidDatePeriod'),
    receiverMobileNumber: receiverMobileNumber && mobileFault(receiverMobileNumber),
  };
};

const MONTH = 30 * DAY;
/** The bank lists at most this many orders. */
const LENGTH = 50;

type ReportRequest = Parameters<typeof Services.getCardlessCashReport>[0];

/** Without dates, it asks for the orders of the last 30 days. */
export const toRequest = (filter: CashFilter, now = bankNow().getTime()): ReportRequest => {
  const {fromAmount, toAmount, fromDate, toDate, receiverMobileNumber} = filter;
  // An end day counts up to its last millisecond, so the same day as start and end covers all of
  // it. A mobile number without a leading zero goes out as it is.
  return {
    title: filter.title,
    depositNumber: filter.depositNumber,
    status: filter.status as CardlessCashStatus | undefined,
    fromAmount: sentAmount(fromAmount),
    toAmount: sentAmount(toAmount),
    fromDate: dayAt(fromDate)?.getTime() ?? now - MONTH,
    toDate: dayAt(toDate, '23:59:59.999')?.getTime() ?? now,
    receiverMobileNumber: receiverMobileNumber?.replace(/^0/, '98'),
    length: LENGTH,
  };
};
