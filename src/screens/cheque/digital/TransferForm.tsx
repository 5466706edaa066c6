import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm, type Draft} from '../../../core/Form';
import {isCompany} from '../../../domain/customer/isCompany';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeReceiver, ChequeSigner} from '../../../server/services/digitalCheques';
import type {ChequeFormProps} from './ChequeFormProps';
import {ChequePreview} from './ChequePreview';
import {confirmRequest} from './confirmRequest';
import {transferFailure} from './failures';
import {describeReason} from './inquireCheque';
import {ReasonField} from './ReasonField';
import {ReceiversField} from './ReceiversField';
import {SayadIdView} from './SayadIdView';
import {SignersField} from './SignersField';

export interface WrittenTransfer {
  description: string;
  reasonCode: string;
  receivers: ChequeReceiver[];
  signers: ChequeSigner[];
}

export interface TransferFormProps extends ChequeFormProps {
  draft: Draft<WrittenTransfer>;
}

export const TransferForm = ({sayadId, reasons, draft, onDone}: TransferFormProps) => {
  const missing = i18n('payCheque.validations.pleaseFillRequiredFields');
  const form = useForm<WrittenTransfer>({
    first: {description: '', reasonCode: '', receivers: [], signers: []},
    check: ({description, reasonCode, receivers, signers}) => ({
      description: description.trim() ? undefined : missing,
      reasonCode: reasonCode ? undefined : missing,
      receivers:
        receivers.length > 0 ? undefined : i18n('payCheque.screens.transfer.exceptions.invalidReceivers'),
      signers:
        signers.length > 0 || !isCompany()
          ? undefined
          : i18n('payCheque.screens.transfer.exceptions.invalidSigners'),
    }),
    done: written => {
      const {description, reasonCode, receivers, signers} = written;
      const reason = describeReason(reasons, reasonCode);
      confirmRequest({
        title: i18n('payCheque.screens.transfer.transferChequeRequest'),
        label: i18n('payCheque.screens.transfer.confirmAndProceed'),
        sayadId,
        preview: (
          <ChequePreview
            cheque={{sayadId, description, reason, receivers: receivers.toReversed()}}
            signers={signers}
          />
        ),
        send: () => Services.transferChequeRequest({...written, sayadId}),
        texts: transferFailure,
        onDone,
      });
    },
    draft,
  });
  const {values} = form.state;
  return (
    <FormScreen leadsOn form={form} button={i18n('payCheque.screens.transfer.continue')}>
      <SayadIdView sayadId={sayadId} />
      <CustomTextInput
        {...form.field('description')}
        number
        required
        placeholder={i18n('payCheque.screens.transfer.chequePurpose')}
      />
      <ReasonField {...form.picker('reasonCode')} reasons={reasons} defaultValue={values.reasonCode} />
      <ReceiversField
        sayadId={sayadId}
        receivers={values.receivers}
        onChange={receivers => form.set('receivers', receivers)}
      />
      {isCompany() && (
        <SignersField signers={values.signers} onChange={signers => form.set('signers', signers)} />
      )}
    </FormScreen>
  );
};
