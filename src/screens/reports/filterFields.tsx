import {AmountEnd} from '../../components/forms/AmountEnd';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';

interface AmountRangeProps {
  filter: {text: (name: 'fromAmount' | 'toAmount') => FormField};
}

/** How much it was, at least and at most. */
export const AmountRange = ({filter}: AmountRangeProps) => (
  <>
    <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
    <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
  </>
);

/** The number that the bank has given to something. */
export const NumberField = (field: FormField & {placeholder: string; maxLength?: number}) => (
  <CustomTextInput keyboardType="number-pad" maxLength={19} {...field} />
);
