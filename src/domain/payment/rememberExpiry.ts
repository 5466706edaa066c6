import {CardUtils} from '../accounts/CardUtils';
import type {PaymentInfo} from './PaymentInfo';

/** After a payment: has the card's printed expiry at hand next time. */
export const rememberExpiry = (payment: PaymentInfo): void => {
  if (payment.paymentSource !== 'CARD' || !CardUtils.cvv2AndExpDateIsEnable()) return;
  const {pan, expireYear, expireMonth} = payment;
  if (expireYear && expireMonth) CardUtils.updateSavedCardExpireDate(pan, expireYear, expireMonth);
};
