import type {Asking} from '../../core/carryOut';
import {useForm, type Faults} from '../../core/Form';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {SigningFailure} from '../../domain/signing/SigningFailure';
import {outcomeUnknownError} from '../../server/errors';
import {ServiceError} from '../../server/ServiceError';
import type {PaymentStepProps} from './props';

interface PaymentFormOptions<Answers> {
  first: Answers;
  check: (answers: Answers) => Faults<Answers>;
  toPayment: (answers: Answers) => PaymentInfo;
}

/** The form whose button pays. */
export const usePaymentForm = <Answers extends object>(
  {payment, sheet, warn}: PaymentStepProps,
  {first, check, toPayment}: PaymentFormOptions<Answers>,
) => {
  const asking: Asking = {
    showLoading: () => sheet.showLoading(),
    hideLoading: () => sheet.hideLoading(),
    // A notice would pass, and the payment could be made twice: it stands in the sheet, whatever is refused after it.
    tell: ({message, isUnknown}) => (isUnknown ? warn(message) : sheet.tell({message, isUnknown})),
    setUnread: isUnread => sheet.setUnread(isUnread),
  };
  const submit = async (answers: Answers) => {
    try {
      await payment.onDoPayment(toPayment(answers));
    } catch (error) {
      const isToldWhy = error instanceof ServiceError || error instanceof SigningFailure;
      throw isToldWhy ? error : outcomeUnknownError();
    }
  };
  const done = () => warn(undefined);
  return useForm({first, check, submit, done, texts: payment.texts, sheet: asking});
};
