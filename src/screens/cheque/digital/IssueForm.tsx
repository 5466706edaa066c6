import {useRef} from 'react';
import {FormScreen} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {CustomDatePicker} from '../../../components/pickers/CustomDatePicker';
import type {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {useForm} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeReceiver} from '../../../server/services/digitalCheques';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {payableAmount} from '../../../util/payableAmount';
import {ChequePreview} from './ChequePreview';
import {confirmRequest} from './confirmRequest';
import type {ChequeFormProps} from './ChequeFormProps';
import {isChosen} from './isChosen';
import {ReasonField} from './ReasonField';
import {ReceiversField} from './ReceiversField';
import {SayadIdView} from './SayadIdView';

export const IssueForm = ({sayadId, reasons, onDone}: ChequeFormProps) => {
  const date = useRef<CustomDatePicker>(null);
  const reason = useRef<CustomEnumSingleSelect>(null);
  const currency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
  const missing = i18n('payCheque.validations.pleaseFillRequiredFields');
  const form = useForm({
    first: {amount: '', dueDate: '', description: '', reason: '', receivers: [] as ChequeReceiver[]},
    check: ({amount, description, receivers}) => ({
      amount: payableAmount(amount, currency) ? undefined : missing,
      dueDate: isChosen(date.current) ? undefined : missing,
      description: description.trim() ? undefined : missing,
      reason: isChosen(reason.current) ? undefined : missing,
      receivers: receivers.length > 0 ? undefined : i18n('payCheque.validations.pleaseAddOneReceiver'),
    }),
    done: typed => {
      const dueDate = date.current?.getValue().value ?? '';
      const {value: reasonCode = '', titleValue} = reason.current?.getValue() ?? {};
      const {description, receivers} = typed;
      const amount = payableAmount(typed.amount, currency) ?? '';
      const shown = {sayadId, amount, currency, dueDate, description, reason: titleValue, receivers};
      confirmRequest({
        title: i18n('payCheque.screens.register.title'),
        label: i18n('payCheque.screens.register.confirmAndProceed'),
        sayadId,
        preview: <ChequePreview cheque={shown} />,
        send: () =>
          Services.issueChequeRequest({sayadId, amount, dueDate, description, reasonCode, receivers}),
        texts: 'exceptions.payCheque',
        onDone,
      });
    },
  });
  return (
    <FormScreen form={form} button={i18n('general.continue')}>
      <SayadIdView sayadId={sayadId} />
      <AmountField
        {...form.field('amount')}
        isWhole
        required
        currency={currency}
        placeholder={i18n('payCheque.chequeAmount')}
      />
      <CustomDatePicker ref={date} required placeholder={i18n('payCheque.chequeDate')} />
      <CustomTextInput
        {...form.field('description')}
        number
        required
        placeholder={i18n('cheque.description')}
      />
      <ReasonField ref={reason} reasons={reasons} />
      <ReceiversField
        sayadId={sayadId}
        receivers={form.state.values.receivers}
        onChange={receivers => form.set('receivers', receivers)}
      />
    </FormScreen>
  );
};
