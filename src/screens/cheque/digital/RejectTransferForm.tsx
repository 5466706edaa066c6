import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm, type Draft} from '../../../core/Form';
import {isCompany} from '../../../domain/customer/isCompany';
import {onReturnToDecision} from '../../../domain/outdated';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeSigner} from '../../../server/services/digitalCheques';
import {askToDeny} from './askToDeny';
import {rejectionFailure} from './failures';
import {inquireCheque} from './inquireCheque';
import type {NumberedCheque} from './readCheque';
import {SayadIdView} from './SayadIdView';
import {showRequestConfirmed} from './showRequestConfirmed';
import {SignersField} from './SignersField';
import {useCurrentCheque} from './useCurrentCheque';

export interface WrittenRejection {
  description: string;
  signers: ChequeSigner[];
}

export interface RejectTransferProps {
  cheque: NumberedCheque;
  draft: Draft<WrittenRejection>;
  /** Returns to the screen where the customer started. */
  onDone: () => void;
}

interface RejectTransferFormProps extends RejectTransferProps {
  /** Called when it is unknown whether the cheque was refused: only looking it up again tells. */
  onUnheard: () => void;
}

export const RejectTransferForm = ({cheque: first, draft, onDone, onUnheard}: RejectTransferFormProps) => {
  const {sayadId} = first;
  const {cheque, isCurrent, error, load} = useCurrentCheque(first, async () => {
    const known = await inquireCheque('inquiryChequeTransfer', sayadId);
    return {...known.cheque, sayadId};
  });
  const form = useForm<WrittenRejection>({
    first: {description: '', signers: []},
    check: ({description, signers}) => ({
      description: description.trim()
        ? undefined
        : i18n('payCheque.screens.cancelTransfer.exceptions.invalidDescription'),
      signers:
        signers.length > 0 || !isCompany()
          ? undefined
          : i18n('payCheque.screens.transfer.exceptions.invalidSigners'),
    }),
    done: typed =>
      askToDeny(cheque, {
        act: () => Services.rejectCheque({sayadId, ...typed}),
        texts: rejectionFailure,
        done: ({data}) => {
          const label = i18n('payCheque.screens.cancelTransfer.rejectTransfer');
          showRequestConfirmed({sayadId, label, result: data.chequeTransferResult}, onDone);
        },
        unanswered: onUnheard,
        until: onReturnToDecision,
      }),
    draft,
  });
  const {values} = form.state;
  return (
    <FormScreen
      leadsOn
      form={form}
      button={i18n('payCheque.screens.cancelTransfer.title')}
      disable={!isCurrent}
    >
      <SayadIdView sayadId={sayadId} />
      <CustomTextInput
        {...form.field('description')}
        number
        required
        placeholder={i18n('payCheque.screens.cancelTransfer.description')}
      />
      {isCompany() && (
        <SignersField signers={values.signers} onChange={signers => form.set('signers', signers)} />
      )}
      {error !== undefined && (
        <ErrorMessage error={error} texts="exceptions.payCheque" onTrayAgainPress={load} />
      )}
    </FormScreen>
  );
};
