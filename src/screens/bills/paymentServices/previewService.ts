import {Services} from '../../../server/Services';
import type {PaymentServiceItem, PaymentServicePreview} from '../../../server/services/paymentServices';

/** A service with what the customer has typed, and what the organisation asks for it. */
export interface PricedService {
  selectedPayment: PaymentServiceItem;
  confirmData: PaymentServicePreview;
  /** By the ids of the service's inputs. */
  inputParameters: Record<string, string>;
}

export const previewService = async (
  selectedPayment: PaymentServiceItem,
  inputParameters?: Record<string, string>,
): Promise<PricedService> => {
  const {data} = await Services.getPaymentPreview({paymentServiceId: selectedPayment.id, inputParameters});
  return {selectedPayment, confirmData: data, inputParameters: inputParameters ?? {}};
};
