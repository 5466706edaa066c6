import {useRef} from 'react';
import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {useForm} from '../../../core/Form';
import {isCompany} from '../../../domain/customer/isCompany';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeReceiver, ChequeSigner} from '../../../server/services/digitalCheques';
import type {ChequeFormProps} from './ChequeFormProps';
import {ChequePreview} from './ChequePreview';
import {confirmRequest} from './confirmRequest';
import {transferFailure} from './failures';
import {isChosen} from './isChosen';
import {ReasonField} from './ReasonField';
import {ReceiversField} from './ReceiversField';
import {SayadIdView} from './SayadIdView';
import {SignersField} from './SignersField';

export const TransferForm = ({sayadId, reasons, onDone}: ChequeFormProps) => {
  const reason = useRef<CustomEnumSingleSelect>(null);
  const missing = i18n('payCheque.validations.pleaseFillRequiredFields');
  const form = useForm({
    first: {description: '', reason: '', receivers: [] as ChequeReceiver[], signers: [] as ChequeSigner[]},
    check: ({description, receivers, signers}) => ({
      description: description.trim() ? undefined : missing,
      reason: isChosen(reason.current) ? undefined : missing,
      receivers:
        receivers.length > 0 ? undefined : i18n('payCheque.screens.transfer.exceptions.invalidReceivers'),
      signers:
        signers.length > 0 || !isCompany()
          ? undefined
          : i18n('payCheque.screens.transfer.exceptions.invalidSigners'),
    }),
    done: ({description, receivers, signers}) => {
      const {value: reasonCode = '', titleValue} = reason.current?.getValue() ?? {};
      confirmRequest({
        title: i18n('payCheque.screens.transfer.transferChequeRequest'),
        label: i18n('payCheque.screens.transfer.confirmAndProceed'),
        sayadId,
        preview: (
          <ChequePreview
            cheque={{sayadId, description, reason: titleValue, receivers}}
            signers={[...signers].reverse()}
          />
        ),
        send: () => Services.transferChequeRequest({sayadId, description, reasonCode, receivers, signers}),
        texts: transferFailure,
        onDone,
      });
    },
  });
  return (
    <FormScreen form={form} button={i18n('payCheque.screens.transfer.continue')}>
      <SayadIdView sayadId={sayadId} />
      <CustomTextInput
        {...form.field('description')}
        number
        required
        placeholder={i18n('payCheque.screens.transfer.chequePurpose')}
      />
      <ReasonField ref={reason} reasons={reasons} />
      <ReceiversField
        sayadId={sayadId}
        receivers={form.state.values.receivers}
        onChange={receivers => form.set('receivers', receivers)}
      />
      {isCompany() && (
        <SignersField
          signers={form.state.values.signers}
          onChange={signers => form.set('signers', signers)}
        />
      )}
    </FormScreen>
  );
};
