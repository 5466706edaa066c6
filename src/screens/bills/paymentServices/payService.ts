/*
 * Pays a priced service and returns the two parts of its receipt that only a payment can tell:
 * what was paid and from where. The request joins the priced service and the contact with the
 * details of a card or a deposit, and goes out inside sendPayment. The answer is read leniently,
 * then laid over what the preview already told.
 */
import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {sendPayment} from '../../../domain/payment/sendPayment';
import {requireResult} from '../../../server/errors';
import {errorRecordOf} from '../../../server/ServiceError';
import {Services} from '../../../server/Services';
import type {PaymentServiceReceiptInfo} from '../../../server/services/paymentServices';
import {
  asSent,
  listOf,
  moment,
  notZero,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import type {PricedService} from './previewService';
import type {ServiceReceiptInputs} from './serviceReceipt';
import {titleOf} from './titles';

/**
 * No field is in the required group, since a gap in the answer must not turn a payment that went
 * through into an error.
 */
const readReceipt = record<Partial<PaymentServiceReceiptInfo>>(
  {},
  {
    title: text,
    amount: notZero(asSent(number)),
    currency: text,
    payDate: notZero(moment),
    switchResponseRRN: reference,
    outputParameters: listOf(
      record({title: withDefault(text, ''), foreignTitle: withDefault(text, ''), value: text}, {}),
    ),
  },
);

/** Gives nothing if the same was paid before: then the bank has taken no money now. */
export const payService = async (
  service: PricedService,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): Promise<Pick<ServiceReceiptInputs, 'info' | 'paymentSource'>> => {
  const {selectedPayment, confirmData, inputParameters} = service;
  const {amount, currency} = confirmData;
  // An empty string becomes undefined: a contact with a phone and an empty email sends mobile
  // alone.
  const wanted = {
    paymentServiceId: selectedPayment.id,
    inputParameters,
    email: contact?.email || undefined,
    mobile: contact?.phone || undefined,
  };
  try {
    const {answer, source, date} = await sendPayment(payment, async () => {
      const {data} = await Services.paymentServicesPayment(
        payment.paymentSource === 'CARD'
          ? {...wanted, paymentSource: 'CARD', ...toCardSecrets(payment)}
          : {
              ...wanted,
              paymentSource: 'DEPOSIT',
              depositNumber: payment.depositNumber,
              constraints: payment.constraints,
            },
      );
      return requireResult(readReceipt(data));
    });
    // The order counts: answer comes last, so a payDate it holds replaces the date from
    // sendPayment.
    return {
      // The money has gone: a receipt is shown whatever the answer leaves out.
      info: {title: titleOf(confirmData), amount, currency, payDate: date, ...answer},
      paymentSource: source,
    };
  } catch (error) {
    // Other errors go on to the caller, so the empty result has one meaning, which serviceReceipt
    // reads from the missing info.
    if (errorRecordOf(error).key !== 'duplicate_entity_error') throw error;
    return {};
  }
};
