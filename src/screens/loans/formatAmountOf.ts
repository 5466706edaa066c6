import type {Amount} from '../../server/values';
import {formatAmountWithCurrency, separateNumberWithCommas} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';

/** Only the number if the bank doesn't name the currency; a dash if it doesn't name the amount. */
export const formatAmountOf = (amount: Amount | undefined, currency: string | undefined): string => {
  const digits = separateNumberWithCommas(amount);
  if (!digits) return '-';
  return currency ? formatAmountWithCurrency(amount, currency) : localizeNumbers(digits);
};
