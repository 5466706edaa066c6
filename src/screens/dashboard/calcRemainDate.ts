import {countDays} from '../../i18n/countDays';
import {i18n} from '../../i18n/i18n';
import {bankNow} from '../../server/bankClock';
import {DAY, resolveBankDay, startOfDay} from '../../util/dates';

/**
 * How far away a day at the bank is, in words. It counts from the bank's own today: wherever the customer is, "today" is
 * the last day to pay.
 */
export const calcRemainDate = (payDate: string | number | undefined, now = bankNow()): string => {
  const [due, today] = [resolveBankDay(payDate), resolveBankDay(now.getTime())];
  // Rounded, because a day on which the clocks change has 23 or 25 hours.
  const days = Math.round((startOfDay(due).getTime() - startOfDay(today).getTime()) / DAY);
  if (Number.isNaN(days)) return '-';
  if (days === 0) return i18n('dashboard.today');
  if (days === 1) return i18n('dashboard.tomorrow');
  const count = countDays(Math.abs(days));
  return days < 0 ? `${count} ${i18n('dashboard.ago')}` : count;
};
