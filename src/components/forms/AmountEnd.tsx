import type {FormField} from '../../core/Form';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getCurrencyName} from '../../util/amounts';
import {Currencies} from '../../util/Currencies';
import {CustomTextInput} from '../inputs/CustomTextInput';

/** One end of a range of amounts. */
export const AmountEnd = (field: FormField & {placeholder: string}) => (
  <CustomTextInput
    {...field}
    type="amount"
    keyboardType="numeric"
    maxLength={19}
    fractionDigit={Currencies[GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '']}
    postfix={getCurrencyName()}
  />
);
