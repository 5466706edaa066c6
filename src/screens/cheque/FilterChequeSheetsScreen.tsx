import {FilterDay, FilterScreen, useFilter} from '../../components/forms/FilterScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../components/pickers/optionsOf';
import {i18n} from '../../i18n/i18n';
import type {ChequeSheetStatus} from '../../server/services/cheques';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getCurrencyName, plainAmount} from '../../util/amounts';
import {Currencies} from '../../util/Currencies';

type TypedField = 'fromDate' | 'toDate' | 'sheetSerialNumber' | 'fromAmount' | 'toAmount' | 'description';

/** Days as "2026-12-23", amounts as they were typed. */
export type ChequeSheetFilter = Partial<Record<TypedField, string>> & {status?: ChequeSheetStatus};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterChequeSheetsScreen': FilterProps<ChequeSheetFilter>;
  }
}

const numberOf = (amount: string): number => Number(plainAmount(amount));

const isReversed = <Value extends string | number>(from?: Value, to?: Value): boolean =>
  from !== undefined && to !== undefined && from > to;

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ChequeSheetFilter>) => {
  const filter = useFilter({
    names: ['sheetSerialNumber', 'status', 'fromDate', 'toDate', 'fromAmount', 'toAmount', 'description'],
    inUse,
    check: ({fromDate, toDate, fromAmount, toAmount}) => ({
      toDate: isReversed(fromDate, toDate) ? i18n('cheque.dateRangeError') : undefined,
      toAmount: isReversed(fromAmount && numberOf(fromAmount), toAmount && numberOf(toAmount))
        ? i18n('cheque.amountRangeError')
        : undefined,
    }),
    // The options are the bank's own codes.
    onSearch: chosen => onPassFilterData(chosen as ChequeSheetFilter),
  });
  const amountField = {
    type: 'amount',
    keyboardType: 'numeric',
    maxLength: 19,
    fractionDigit: Currencies[GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? ''],
    postfix: getCurrencyName(),
  } as const;
  return (
    <FilterScreen filter={filter}>
      <CustomTextInput
        {...filter.text('sheetSerialNumber')}
        keyboardType="number-pad"
        placeholder={i18n('cheque.serialNumber')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('cheque.status')}
        definitionValues={optionsOf('cheque.sheetStatus')}
        defaultValue={inUse.status}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('cheque.lastChangeDateFrom')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('cheque.lastChangeDateTo')} />
      <CustomTextInput
        {...filter.text('fromAmount')}
        {...amountField}
        placeholder={i18n('accountInfoScreen.filterFromAmount')}
      />
      <CustomTextInput
        {...filter.text('toAmount')}
        {...amountField}
        placeholder={i18n('accountInfoScreen.filterToAmount')}
      />
      <CustomTextInput
        {...filter.text('description')}
        placeholder={i18n('accountInfoScreen.filterDescription')}
      />
    </FilterScreen>
  );
};

/** Which sheets of a cheque book are listed. */
export class FilterChequeSheetsScreen extends ListFilterScreen<ChequeSheetFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
