import type {Amount} from '../../server/values';
import {formatAmountWithCurrency, separateNumberWithCommas} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';

/** Of a loan whose currency the bank doesn't tell, the number alone; a dash when it doesn't tell the amount. */
export const formatAmountOf = (amount: Amount | undefined, currency: string | undefined): string => {
  const digits = separateNumberWithCommas(amount);
  if (!digits) return '-';
  return currency ? formatAmountWithCurrency(amount, currency) : localizeNumbers(digits);
};
