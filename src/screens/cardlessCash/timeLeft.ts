import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {Colors} from '../../theme/Colors';

/** How much of its time an order still has, in hundredths; nothing once it can't be used any more. */
export const timeLeft = (
  {status, registrationDate, expirationDate}: CardlessCashReportItem,
  now = Date.now(),
): number => {
  const left = status === 'REGISTERED' ? expirationDate - now : 0;
  // The phone's clock may be slow.
  return left > 0 ? Math.min((left * 100) / (expirationDate - registrationDate), 100) : 0;
};

export const colorOfTime = (share: number): string => {
  if (share >= 70) return Colors.succeedTextColor;
  return share > 30 ? Colors.flashlight : Colors.failedTextColor;
};
