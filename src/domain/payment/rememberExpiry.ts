import {CardUtils} from '../accounts/CardUtils';
import type {PaymentInfo} from './PaymentInfo';

/** Call after a payment: stores the card's expiry, so that the customer needn't type it next time. */
export const rememberExpiry = (payment: PaymentInfo): void => {
  if (payment.paymentSource !== 'CARD' || !CardUtils.cvv2AndExpDateIsEnable()) return;
  const {pan, expireYear, expireMonth} = payment;
  if (expireYear && expireMonth) CardUtils.updateSavedCardExpireDate(pan, expireYear, expireMonth);
};
