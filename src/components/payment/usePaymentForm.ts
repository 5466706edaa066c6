import type {Asking} from '../../core/carryOut';
import {useForm, type Faults} from '../../core/Form';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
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
    // A notice would pass, and the payment could be made twice.
    tell: outcome => (outcome.isUnknown ? warn(outcome.message) : sheet.tell(outcome)),
  };
  const submit = (answers: Answers) => payment.onDoPayment(toPayment(answers));
  const done = () => warn(undefined);
  return useForm({first, check, submit, done, texts: payment.texts, sheet: asking});
};
