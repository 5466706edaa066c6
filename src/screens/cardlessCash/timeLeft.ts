import {bankNow} from '../../server/bankClock';
import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {Colors} from '../../theme/Colors';

/** The percentage of its time that an order has left; 0 once it can't be used any more. */
export const timeLeft = (
  {status, registrationDate, expirationDate}: CardlessCashReportItem,
  now = bankNow().getTime(),
): number => {
  const left = status === 'REGISTERED' ? expirationDate - now : 0;
  if (left <= 0) return 0;
  const share = (left * 100) / (expirationDate - registrationDate);
  // The order's dates may be wrong or missing: show the full time then.
  return share > 0 && share < 100 ? share : 100;
};

export const colorOfTime = (share: number): string => {
  if (share >= 70) return Colors.succeedTextColor;
  return share > 30 ? Colors.flashlight : Colors.failedTextColor;
};
