import {toCardSecrets} from '../../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {errorRecordOf} from '../../../server/ServiceError';
import {Services} from '../../../server/Services';
import type {PaymentServiceReceiptInfo} from '../../../server/services/paymentServices';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import type {PricedService} from './previewService';

/** Gives nothing when the same was paid before: then the bank has taken no money. */
export const payService = async (
  {selectedPayment, inputParameters}: PricedService,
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
    return data;
  } catch (error) {
    if (errorRecordOf(error).key === 'duplicate_entity_error') return undefined;
    throw error;
  }
};
