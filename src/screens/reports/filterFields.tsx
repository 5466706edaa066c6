import {AmountEnd} from '../../components/forms/AmountEnd';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';

interface AmountRangeProps {
  filter: {text: (name: 'fromAmount' | 'toAmount') => FormField};
}

/** The fields for the lowest and the highest amount. */
export const AmountRange = ({filter}: AmountRangeProps) => (
  <>
    <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
    <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
  </>
);

/** A field for a number given by the bank, such as a reference number. */
export const NumberField = (field: FormField & {placeholder: string; maxLength?: number}) => (
  <CustomTextInput keyboardType="number-pad" maxLength={19} {...field} />
);
