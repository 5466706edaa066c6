import {i18n} from '../../../i18n/i18n';
import type {ChequeReceiver} from '../../../server/services/digitalCheques';
import {askForReceiver} from './askForReceiver';
import {PeopleField} from './PeopleField';

interface ReceiversFieldProps {
  sayadId: string;
  receivers: readonly ChequeReceiver[];
  onChange: (receivers: ChequeReceiver[]) => void;
}

/** To whom a cheque goes. */
export const ReceiversField = ({sayadId, receivers, onChange}: ReceiversFieldProps) => (
  <PeopleField
    title={i18n('payCheque.receivers')}
    addLabel={i18n('payCheque.addReceiver')}
    people={receivers}
    onChange={onChange}
    askForPerson={add => askForReceiver(sayadId, add)}
  />
);
