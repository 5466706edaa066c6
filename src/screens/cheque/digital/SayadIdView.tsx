import {ReadOnlyField} from '../../../components/inputs/formField/ReadOnlyField';
import {i18n} from '../../../i18n/i18n';

/** Which cheque a form is about. */
export const SayadIdView = ({sayadId}: {sayadId: string}) => (
  <ReadOnlyField label={i18n('payCheque.screens.transfer.sayadId')} value={sayadId} />
);
