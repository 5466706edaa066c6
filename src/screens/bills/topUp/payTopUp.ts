/*
 * Asks the bank for the price of a top-up and then pays it. previewTopUp comes first: its result,
 * a PricedTopUp, is what payTopUp needs together with the customer's payment details. Both check
 * the bank's answer with a reader, but the preview must state the applied amount, while the
 * receipt may lack any field.
 */
import {toCardSecrets} from '../../../domain/payment/cardPayment';
import {demandFields, type Demanding} from '../../../domain/payment/demands';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {sendPayment} from '../../../domain/payment/sendPayment';
import {requireAnswer, requireResult} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {TopUpPreview, TopUpReceiptInfo} from '../../../server/services/topUp';
import {asSent, code, moment, notZero, number, record, reference, text} from '../../../util/readers';
import type {TopUpReceiptInputs} from './topUpReceipt';

/** A charge for a number, and what the bank asks for it. */
export interface PricedTopUp {
  simNumber: string;
  preview: TopUpPreview;
}

/** What the customer has chosen from the operator's list. */
export type Charge = Pick<TopUpPreview, 'amount' | 'currency' | 'operator'>;

/**
 * The fields that preview and receipt have in common. They are optional in both, since the
 * customer's choice or the preview can fill them in.
 */
const charge = {
  amount: asSent(number),
  currency: text,
  operator: record<TopUpPreview['operator']>({title: text}, {id: code()}),
};
/** Nobody pays without knowing how much. */
const readPreview = record<Pick<TopUpPreview, 'appliedAmount'> & Partial<TopUpPreview> & Demanding>(
  {appliedAmount: asSent(number), ...demandFields.needed},
  {...charge, mobileNumber: text, ...demandFields.optional},
);
const readReceipt = record<Partial<TopUpReceiptInfo>>(
  {},
  {
    ...charge,
    amount: notZero(asSent(number)),
    appliedAmount: notZero(asSent(number)),
    payDate: notZero(moment),
    referenceNumber: reference,
  },
);

export const previewTopUp = async (simNumber: string, chosen: Charge): Promise<PricedTopUp> => {
  // Only the number and the amount are sent. The operator and currency chosen from the list serve
  // as a base, over which the bank's answer is laid.
  const {data} = await Services.topUpPreview({mobileNumber: simNumber, amount: chosen.amount});
  return {
    simNumber,
    preview: {mobileNumber: simNumber, ...chosen, ...requireAnswer(readPreview(data))},
  };
};

const toRequest = (payment: PaymentInfo) => {
  if (payment.paymentSource === 'DEPOSIT') {
    // Picks these three fields by name, so nothing else that the payment holds goes into the
    // request.
    const {paymentSource, depositNumber, constraints} = payment;
    return {paymentSource, depositNumber, constraints};
  }
  // The request names the card's fields differently: pan becomes PAN, expirationDate becomes
  // expDate.
  const {pan: PAN, pin: PIN, cvv2: CVV2, expirationDate: expDate} = toCardSecrets(payment);
  return {paymentSource: payment.paymentSource, PAN, PIN, CVV2, expDate};
};

export const payTopUp = async (order: PricedTopUp, payment: PaymentInfo): Promise<TopUpReceiptInputs> => {
  const {simNumber, preview} = order;
  const {amount, appliedAmount, currency, operator} = preview;
  // Sends the charge itself, as text, not the applied amount. With an amount of 100 and an applied
  // amount of 110, the request says '100'. It is built before sendPayment is called, so a failure
  // here means that nothing was sent.
  const request = {...toRequest(payment), phoneNumber: simNumber, amount: String(amount)};
  const {answer, source, date} = await sendPayment(payment, async () =>
    requireResult(readReceipt((await Services.topUpPayment(request)).data)),
  );
  return {
    // The money has gone: a receipt is shown whatever the answer leaves out.
    info: {amount, appliedAmount, currency, operator, payDate: date, ...answer},
    paymentSource: source,
    simNumber,
  };
};
