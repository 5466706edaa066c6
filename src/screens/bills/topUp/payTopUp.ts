import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {Services} from '../../../server/Services';
import type {TopUpPreview, TopUpReceiptInfo} from '../../../server/services/topUp';

/** A charge for a number, and what the bank asks for it. */
export interface PricedTopUp {
  simNumber: string;
  preview: TopUpPreview;
}

export const previewTopUp = async (simNumber: string, charge: number): Promise<PricedTopUp> => {
  const {data} = await Services.topUpPreview({mobileNumber: simNumber, amount: charge});
  return {simNumber, preview: data};
};

const toRequest = (payment: PaymentInfo) => {
  if (payment.paymentSource === 'DEPOSIT') {
    const {paymentSource, depositNumber, constraints} = payment;
    return {paymentSource, depositNumber, constraints};
  }
  const {pan: PAN, pin: PIN, cvv2: CVV2, expirationDate: expDate} = toCardSecrets(payment);
  return {paymentSource: payment.paymentSource, PAN, PIN, CVV2, expDate};
};

export const payTopUp = async (
  {simNumber: phoneNumber, preview}: PricedTopUp,
  payment: PaymentInfo,
): Promise<TopUpReceiptInfo> => {
  const {amount, appliedAmount, currency, operator} = preview;
  const {data} = await Services.topUpPayment({...toRequest(payment), phoneNumber, amount: String(amount)});
  // The money has gone: a receipt is shown whatever the answer leaves out.
  return {amount, appliedAmount, currency, operator, ...data};
};
