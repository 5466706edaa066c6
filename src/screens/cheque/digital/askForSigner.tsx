/*
 * Opens a bottom sheet with one field for the id of a signer and hands the signer to `onAdd`. No
 * `submit` is given, so nothing is sent from here: the values that pass `check` go to `done`,
 * which closes the sheet first and then adds them.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormSheet} from '../../../components/forms/FormScreen';
import {useForm, type Draft} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {ChequeSigner} from '../../../server/services/digitalCheques';
import {AgentField} from './AgentField';

interface SignerFormProps {
  modal: OpenModal;
  draft: Draft<ChequeSigner>;
  onAdd: (signer: ChequeSigner) => void;
}

const SignerForm = ({modal, draft, onAdd}: SignerFormProps) => {
  const form = useForm<ChequeSigner>({
    first: {signerId: ''},
    check: ({signerId}) => ({
      signerId: missingFault(signerId, 'payCheque.validations.pleaseFillRequiredFields'),
    }),
    done: signer => {
      // A sheet that is already on its way out adds nobody.
      if (modal.isClosing()) return;
      modal.close();
      onAdd(signer);
    },
    sheet: modal,
    draft,
  });
  return (
    <FormSheet leadsOn form={form} button={i18n('general.add')}>
      <AgentField {...form.field('signerId')} />
    </FormSheet>
  );
};

/** Asks who acts for the company that the customer is. */
export const askForSigner = (onAdd: (signer: ChequeSigner) => void): void => {
  // Lives outside `innerView`, so the form gets the same draft however often the view is built.
  const draft = {};
  showModal({
    title: i18n('payCheque.addSigner'),
    bottomSheet: true,
    comesBack: true,
    innerView: modal => <SignerForm {...{modal, draft, onAdd}} />,
  });
};
