import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {acting} from '../../../server/acting';
import {requireResult} from '../../../server/errors';
import {errorRecordOf} from '../../../server/ServiceError';
import {Services} from '../../../server/Services';
import type {PaymentServiceReceiptInfo} from '../../../server/services/paymentServices';
import {asSent, listOf, moment, number, record, text, withDefault} from '../../../util/readers';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import type {PricedService} from './previewService';
import {titleOf} from './titles';

const readReceipt = record<Partial<PaymentServiceReceiptInfo>>(
  {},
  {
    title: text,
    amount: asSent(number),
    currency: text,
    payDate: moment,
    switchResponseRRN: text,
    outputParameters: listOf(
      record({title: withDefault(text, ''), foreignTitle: withDefault(text, ''), value: text}, {}),
    ),
  },
);

/** Gives nothing when the same was paid before: then the bank has taken no money. */
export const payService = async (
  {selectedPayment, confirmData, inputParameters}: PricedService,
  payment: PaymentInfo,
  contact: ReceiptContact | undefined,
): Promise<PaymentServiceReceiptInfo | undefined> => {
  const wanted = {
    paymentServiceId: selectedPayment.id,
    inputParameters,
    email: contact?.email || undefined,
    mobile: contact?.phone || undefined,
  };
  try {
    return await acting(async () => {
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
      const info = await requireResult(readReceipt(data));
      // The money has gone: a receipt is shown whatever the answer leaves out.
      const {amount, currency} = confirmData;
      return {title: titleOf(confirmData), amount, currency, ...info};
    });
  } catch (error) {
    if (errorRecordOf(error).key === 'duplicate_entity_error') return undefined;
    throw error;
  }
};
