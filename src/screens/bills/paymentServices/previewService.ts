import {demandFields} from '../../../domain/payment/demands';
import {orFail} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {PaymentServiceItem, PaymentServicePreview} from '../../../server/services/paymentServices';
import {asSent, code, number, record, text, withDefault} from '../../../util/readers';

/** A service with what the customer has typed, and what the organisation asks for it. */
export interface PricedService {
  selectedPayment: PaymentServiceItem;
  confirmData: PaymentServicePreview;
  /** By the ids of the service's inputs. */
  inputParameters: Record<string, string>;
}

type Titles = 'title' | 'foreignTitle';

/** Nobody pays without knowing how much. */
const readPreview = record<
  Omit<PaymentServicePreview, Titles> & Partial<Pick<PaymentServicePreview, Titles>>
>(
  {amount: asSent(number), currency: withDefault(text, '')},
  {title: text, foreignTitle: text, paymentServiceType: code(), ...demandFields},
);

export const previewService = async (
  selectedPayment: PaymentServiceItem,
  inputParameters?: Record<string, string>,
): Promise<PricedService> => {
  const {id: paymentServiceId, title, foreignTitle} = selectedPayment;
  const {data} = await Services.getPaymentPreview({paymentServiceId, inputParameters});
  const preview = orFail(readPreview(data));
  return {
    selectedPayment,
    confirmData: {title, foreignTitle, ...preview},
    inputParameters: inputParameters ?? {},
  };
};
