import type {Ref} from 'react';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {i18n} from '../../../i18n/i18n';
import type {ChequeReason} from './inquireCheque';

interface ReasonFieldProps {
  ref: Ref<CustomEnumSingleSelect>;
  reasons: readonly ChequeReason[];
  /** The code of the reason that the field starts with. */
  defaultValue?: string;
}

/** What a cheque is for, in one of the banks' words: its value is the code of the reason. */
export const ReasonField = ({ref, reasons, defaultValue}: ReasonFieldProps) => (
  <CustomEnumSingleSelect
    ref={ref}
    required
    title={i18n('payCheque.reason')}
    defaultValue={defaultValue}
    definitionValues={reasons.map(({code, description}) => ({name: code, value: description}))}
  />
);
