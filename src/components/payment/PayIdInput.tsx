import {i18n} from '../../i18n/i18n';
import {CustomTextInput} from '../inputs/CustomTextInput';
import type {FormField} from '../../core/Form';

/** The number by which the receiver knows what a payment is for. */
export const PayIdInput = (field: FormField) => (
  <CustomTextInput
    {...field}
    keyboardType="number-pad"
    number
    maxLength={20}
    placeholder={i18n('paymentScreen.payId')}
  />
);
