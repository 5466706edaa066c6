/*
 * Builds one line from the action, the amount and the commission, leaving out what isn't there.
 */
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {formatAmountWithCurrency} from '../../util/amounts';

type Cost = Pick<PaymentOptions, 'isTransfer' | 'amount' | 'currency' | 'commissionInfo'>;

/** What a press does, and what it costs. */
export const getMainButtonTitle = ({isTransfer, amount, currency, commissionInfo}: Cost): string => {
  const title = i18n(isTransfer ? 'paymentScreen.transfer' : 'paymentScreen.pay');
  // The space belongs to the cost, so a missing or zero amount leaves no gap.
  const cost = amount ? ` ${formatAmountWithCurrency(amount, currency)}` : '';
  // A commission of 5 on 500 is added after a plus sign; at 0 or below, the text ends with the
  // 500.
  if (!commissionInfo || commissionInfo.amount <= 0) return title + cost;
  const commission = formatAmountWithCurrency(commissionInfo.amount, commissionInfo.currency);
  return `${title}${cost} + ${commission} ${i18n('transfer.commission')}`;
};
