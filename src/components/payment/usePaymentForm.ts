import {useState} from 'react';
import type {Asking} from '../../core/carryOut';
import {useForm, type Faults} from '../../core/Form';
import {showAlert} from '../../core/overlays/show';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {i18n} from '../../i18n/i18n';
import type {PaymentStepProps} from './props';

interface PaymentFormOptions<Answers> {
  first: Answers;
  check: (answers: Answers) => Faults<Answers>;
  toPayment: (answers: Answers) => PaymentInfo;
}

/** The form whose button pays, and what the customer has to read before they press it again. */
export const usePaymentForm = <Answers extends object>(
  {payment, sheet}: PaymentStepProps,
  {first, check, toPayment}: PaymentFormOptions<Answers>,
) => {
  const [warning, setWarning] = useState<string>();
  const asking: Asking = {
    showLoading: () => {
      setWarning(undefined);
      sheet.showLoading();
    },
    hideLoading: () => sheet.hideLoading(),
    tell: outcome => {
      // A notice would pass, and the payment could be made twice.
      if (!outcome.isUnknown) sheet.tell(outcome);
      else if (!sheet.isClosing()) setWarning(outcome.message);
      else
        showAlert({
          title: i18n('general.alert'),
          message: outcome.message,
          buttons: [{text: i18n('general.close'), style: 'warning'}],
        });
    },
  };
  const submit = (answers: Answers) => payment.onDoPayment(toPayment(answers));
  const form = useForm({first, check, submit, texts: payment.texts, sheet: asking});
  return {form, warning};
};
