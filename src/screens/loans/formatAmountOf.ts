import {formatAmountWithCurrency, separateNumberWithCommas} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';

/** Of a loan whose currency the bank doesn't tell, the number alone. */
export const formatAmountOf = (amount: number, currency: string | undefined): string =>
  currency ? formatAmountWithCurrency(amount, currency) : localizeNumbers(separateNumberWithCommas(amount));
