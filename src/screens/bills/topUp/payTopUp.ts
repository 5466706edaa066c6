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

export const payTopUp = async (
  {simNumber: phoneNumber, preview}: PricedTopUp,
  payment: PaymentInfo,
): Promise<TopUpReceiptInfo> => {
  const amount = String(preview.amount);
  if (payment.paymentSource === 'DEPOSIT') {
    const {paymentSource, depositNumber, constraints} = payment;
    return (await Services.topUpPayment({paymentSource, depositNumber, phoneNumber, amount, constraints}))
      .data;
  }
  const {pan: PAN, pin: PIN, cvv2: CVV2, expirationDate: expDate} = toCardSecrets(payment);
  return (await Services.topUpPayment({paymentSource: 'CARD', PAN, PIN, CVV2, expDate, phoneNumber, amount}))
    .data;
};
