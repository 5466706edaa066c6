import {i18n} from '../../../i18n/i18n';
import type {ChequeSigner} from '../../../server/services/digitalCheques';
import {askForSigner} from './askForSigner';
import {PeopleField} from './PeopleField';

interface SignersFieldProps {
  signers: readonly ChequeSigner[];
  onChange: (signers: ChequeSigner[]) => void;
}

/** Who acts for the company that the customer is. */
export const SignersField = ({signers, onChange}: SignersFieldProps) => (
  <PeopleField
    title={i18n('payCheque.signers')}
    addLabel={i18n('payCheque.addSigner')}
    people={signers}
    onChange={onChange}
    askForPerson={askForSigner}
  />
);
