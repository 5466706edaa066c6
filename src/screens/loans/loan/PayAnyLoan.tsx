import {useRef, useState} from 'react';
import {FormScreen} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {takeAnswer} from '../../../components/inputs/formField/takeAnswer';
import {CustomLoanPicker} from '../../../components/pickers/CustomLoanPicker';
import {useForm} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {payableAmount} from '../../../util/payableAmount';
import {textWithBank} from '../../../util/textWithBank';
import {amountFault} from '../amountFault';
import {toDestination, type LoanReceiptInfo} from './loanPayment';
import {openLoanPayment} from './openLoanPayment';

/** The picker offers the customer's own payable loans and those of their contacts. */
const OFFERED = {PAID_LOAN: ['true'], CONTACT_LOAN: ['true']};

export const PayAnyLoan = ({onPaid}: {onPaid: (receipt: LoanReceiptInfo) => void}) => {
  const loan = useRef<CustomLoanPicker>(null);
  const defaultCurrency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
  /** Currency of the picked loan, if the bank names it. */
  const [currency = defaultCurrency, setCurrency] = useState<string>();
  const [paymentDraft] = useState({});
  const form = useForm({
    // The picker holds the loan's number and checks it. `loan` is here only for the error.
    first: {loan: '', amount: ''},
    check: ({amount}) => {
      const hasLoan = loan.current && takeAnswer(loan.current, true) !== 'invalid';
      return {
        loan: hasLoan ? undefined : i18n('loan.validation.required'),
        // It may be impossible in the currency of a loan that was picked later.
        amount: payableAmount(amount, currency) ? undefined : amountFault(amount),
      };
    },
    done: ({amount}) => {
      const order = {
        destination: toDestination(loan.current?.getValue().value ?? ''),
        amount: payableAmount(amount, currency) ?? '',
        currency,
      };
      openLoanPayment(order, {onPaid, paymentDraft});
    },
  });
  return (
    <FormScreen leadsOn form={form} help={textWithBank('loan.payScreenMessage')} button={i18n('loan.pay')}>
      <CustomLoanPicker
        ref={picker => {
          loan.current = picker;
          if (picker) picker.onChange = form.recheck;
          form.marks('loan').ref(picker);
        }}
        id="loan"
        required
        definitionValues={OFFERED}
        hasIbanContacts
        onPicked={picked => setCurrency(picked && 'currency' in picked ? picked.currency : undefined)}
      />
      <AmountField {...form.field('amount')} currency={currency} placeholder={i18n('loan.amount')} required />
    </FormScreen>
  );
};
