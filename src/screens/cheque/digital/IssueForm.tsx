import {FormScreen} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {CustomDatePicker} from '../../../components/pickers/CustomDatePicker';
import {useForm, type Draft} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeReceiver} from '../../../server/services/digitalCheques';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {payableAmount} from '../../../util/payableAmount';
import {ChequePreview} from './ChequePreview';
import {confirmRequest} from './confirmRequest';
import type {ChequeFormProps} from './ChequeFormProps';
import {describeReason} from './inquireCheque';
import {ReasonField} from './ReasonField';
import {ReceiversField} from './ReceiversField';
import {SayadIdView} from './SayadIdView';

interface WrittenCheque {
  amount: string;
  dueDate: string;
  description: string;
  reasonCode: string;
  receivers: ChequeReceiver[];
}

export interface IssueFormProps extends ChequeFormProps {
  draft: Draft<WrittenCheque>;
  /** Called when it is unknown whether the cheque was issued. */
  onUnheard: () => void;
}

export const IssueForm = ({sayadId, reasons, draft, onDone, onUnheard}: IssueFormProps) => {
  const currency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
  const missing = i18n('payCheque.validations.pleaseFillRequiredFields');
  const form = useForm<WrittenCheque>({
    first: {amount: '', dueDate: '', description: '', reasonCode: '', receivers: []},
    check: ({amount, dueDate, description, reasonCode, receivers}) => ({
      amount: payableAmount(amount, currency) ? undefined : missing,
      dueDate: dueDate ? undefined : missing,
      description: description.trim() ? undefined : missing,
      reasonCode: reasonCode ? undefined : missing,
      receivers: receivers.length > 0 ? undefined : i18n('payCheque.validations.pleaseAddOneReceiver'),
    }),
    done: ({amount: typed, ...written}) => {
      const cheque = {...written, sayadId, amount: payableAmount(typed, currency) ?? ''};
      const reason = describeReason(reasons, cheque.reasonCode);
      confirmRequest({
        title: i18n('payCheque.screens.register.title'),
        label: i18n('payCheque.screens.register.confirmAndProceed'),
        sayadId,
        preview: (
          <ChequePreview cheque={{...cheque, currency, reason, receivers: cheque.receivers.toReversed()}} />
        ),
        send: () => Services.issueChequeRequest(cheque),
        texts: 'exceptions.payCheque',
        onDone,
        unanswered: onUnheard,
      });
    },
    draft,
  });
  const {values} = form.state;
  return (
    <FormScreen leadsOn form={form} button={i18n('general.continue')}>
      <SayadIdView sayadId={sayadId} />
      <AmountField
        {...form.field('amount')}
        isWhole
        required
        currency={currency}
        placeholder={i18n('payCheque.chequeAmount')}
      />
      <CustomDatePicker
        {...form.picker('dueDate')}
        value={values.dueDate}
        required
        placeholder={i18n('payCheque.chequeDate')}
      />
      <CustomTextInput
        {...form.field('description')}
        number
        required
        placeholder={i18n('cheque.description')}
      />
      <ReasonField {...form.picker('reasonCode')} reasons={reasons} defaultValue={values.reasonCode} />
      <ReceiversField
        sayadId={sayadId}
        receivers={values.receivers}
        onChange={receivers => form.set('receivers', receivers)}
      />
    </FormScreen>
  );
};
