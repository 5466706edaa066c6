import type {Amount} from '../../server/values';
import {formatAmountWithCurrency, writeAmount} from '../../util/amounts';

/** Only the number if the bank doesn't name the currency; a dash if it doesn't name the amount. */
export const formatAmountOf = (amount: Amount | undefined, currency: string | undefined): string => {
  if (currency) return formatAmountWithCurrency(amount, currency);
  return writeAmount(amount) || '-';
};
