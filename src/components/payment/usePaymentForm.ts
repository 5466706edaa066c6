import {useEffect} from 'react';
import type {ActionPlace} from '../../core/tellOutcome';
import {useForm, type Faults, type FormOptions} from '../../core/Form';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {keepTyped, typedBefore, type PaymentDetails} from './paymentDraft';
import type {PaymentStepProps} from './props';

interface PaymentFormOptions<Answers extends object> extends Pick<FormOptions<Answers, void>, 'refusals'> {
  first: Answers;
  check: (answers: Answers) => Faults<Answers>;
  toPayment: (answers: Answers) => PaymentInfo;
}

/** The form whose button pays: what was typed goes to `PaymentModal.pay`. */
export const usePaymentForm = <Answers extends Partial<PaymentDetails>>(
  {payment, pay, sheet}: PaymentStepProps,
  {first, check, toPayment, refusals}: PaymentFormOptions<Answers>,
) => {
  const place: ActionPlace = {
    showLoading: () => sheet.showLoading(),
    hideLoading: () => sheet.hideLoading(),
    // That it may have been paid stands above the button already, and stays there whatever is refused next.
    tell: ({message, isUnknown}) => (isUnknown ? undefined : sheet.tell({message, isUnknown})),
    setUnread: isUnread => sheet.setUnread(isUnread),
  };
  const submit = (answers: Answers) => pay(toPayment(answers));
  const {texts, paymentDraft} = payment;
  const form = useForm<Answers, void>({
    first: {...first, ...typedBefore(payment, paymentDraft)},
    check,
    submit,
    texts,
    refusals,
    sheet: place,
  });
  useEffect(() => keepTyped(payment, paymentDraft, form.state.values));
  return form;
};
