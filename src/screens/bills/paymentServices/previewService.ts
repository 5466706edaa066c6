import {demandFields, type Demanding} from '../../../domain/payment/demands';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {PaymentServiceItem, PaymentServicePreview} from '../../../server/services/paymentServices';
import {asSent, code, currency, number, record, text} from '../../../util/readers';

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
  Omit<PaymentServicePreview, Titles> & Partial<Pick<PaymentServicePreview, Titles>> & Demanding
>(
  {amount: asSent(number), currency, ...demandFields.needed},
  {title: text, foreignTitle: text, paymentServiceType: code(), ...demandFields.optional},
);

export const previewService = async (
  selectedPayment: PaymentServiceItem,
  inputParameters?: Record<string, string>,
): Promise<PricedService> => {
  const {id: paymentServiceId, title, foreignTitle} = selectedPayment;
  const {data} = await Services.getPaymentPreview({paymentServiceId, inputParameters});
  const preview = requireAnswer(readPreview(data));
  return {
    selectedPayment,
    confirmData: {title, foreignTitle, ...preview},
    inputParameters: inputParameters ?? {},
  };
};
