/*
 * Turns the filter typed by the customer into the time bounds of a request and finds what is wrong
 * with it. The two functions are independent: toPeriod doesn't check the order of the days, so
 * findFilterFaults has to do that.
 */
import {i18n} from '../../i18n/i18n';
import type {Faults} from '../../core/Form';
import {bankNow} from '../../server/bankClock';
import {dayAt} from '../../util/dates';
import {isPanNumberFormat} from '../../util/cards';
import {findNumberFault} from './receiverNumber';

/** Days as "2026-12-23". */
export type GiftCardFilter = Partial<
  Record<'pan' | 'mobileNumber' | 'title' | 'status' | 'fromDate' | 'toDate', string>
>;

/** Without dates in the filter, the list covers this many days before and after today. */
const USUAL_DAYS = 30;

/**
 * setDate carries over month ends: 30 days before 10 December gives 10 November. The time of day
 * stays that of bankNow.
 */
const daysFromNow = (days: number): number => {
  const date = bankNow();
  date.setDate(date.getDate() + days);
  return date.getTime();
};

export const toPeriod = ({fromDate, toDate}: GiftCardFilter) => ({
  issueDateFrom: dayAt(fromDate)?.getTime() ?? daysFromNow(-USUAL_DAYS),
  issueDateTo: dayAt(toDate, '23:59:59.999')?.getTime() ?? daysFromNow(USUAL_DAYS),
});

export const findFilterFaults = ({
  pan,
  mobileNumber,
  fromDate = '',
  toDate = '',
}: GiftCardFilter): Faults<GiftCardFilter> => {
  // Comparing the strings is enough, since year, month and day stand in that order with fixed
  // widths. Both empty passes; one alone fails the first test.
  const isPeriod = Boolean(fromDate) === Boolean(toDate) && fromDate <= toDate;
  // An empty pan or mobile number is no fault, as a filter may leave it out.
  return {
    pan: pan && !isPanNumberFormat(pan) ? i18n('giftCard.invalidPanLength') : undefined,
    mobileNumber: mobileNumber ? findNumberFault(mobileNumber) : undefined,
    fromDate: isPeriod ? undefined : i18n('giftCard.invalidDatePeriod'),
  };
};
