import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FormField} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';

/** The national code of somebody who acts for a company. */
export const AgentField = (field: FormField) => (
  <CustomTextInput
    {...field}
    isComplete={field.value.length === 10}
    icon={Icons.identity}
    iconColor={CustomerColors.primary}
    required
    keyboardType="number-pad"
    maxLength={24}
    placeholder={i18n('payCheque.acceptorAgentNationalCode')}
  />
);
