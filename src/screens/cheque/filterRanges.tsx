import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getCurrencyName, plainAmount} from '../../util/amounts';
import {Currencies} from '../../util/Currencies';

/** What is wrong with two days such as "2026-12-23", of which each may be missing. */
export const dayRangeFault = (from?: string, to?: string): string | undefined =>
  from && to && from > to ? i18n('cheque.dateRangeError') : undefined;

/** The same of two typed amounts. */
export const amountRangeFault = (from?: string, to?: string): string | undefined =>
  from && to && Number(plainAmount(from)) > Number(plainAmount(to))
    ? i18n('cheque.amountRangeError')
    : undefined;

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
