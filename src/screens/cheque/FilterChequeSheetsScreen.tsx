/*
 * Lets the customer narrow a list of cheque sheets by serial number, status, day range, amount
 * range and description. The screen hands the filter in use to the form, useFilter keeps what is
 * typed and chosen, and the inputs are tied to that one object by field name. A search goes back
 * through onPassFilterData, which the screen connects to its inherited search.
 */
import {AmountEnd} from '../../components/forms/AmountEnd';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {amountRangeFault, dayRangeFault} from '../../components/forms/fieldFaults';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../components/pickers/optionsOf';
import {i18n} from '../../i18n/i18n';
import type {ChequeSheetStatus} from '../../server/services/cheques';

/**
 * Fields whose value is text, even the amounts; status stands apart because it has its own type.
 */
type TypedField = 'fromDate' | 'toDate' | 'sheetSerialNumber' | 'fromAmount' | 'toAmount' | 'description';

/** Days as "2026-12-23", amounts as they were typed. */
export type ChequeSheetFilter = Partial<Record<TypedField, string>> & {status?: ChequeSheetStatus};

/**
 * Merged into the Screens interface of the store, so that the type checker knows the name of the
 * screen and the props it needs; it has no effect at run time.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterChequeSheetsScreen': FilterProps<ChequeSheetFilter>;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ChequeSheetFilter>) => {
  const filter = useFilter({
    names: ['sheetSerialNumber', 'status', 'fromDate', 'toDate', 'fromAmount', 'toAmount', 'description'],
    inUse,
    // Both ends of a range are compared, but a fault is put under the end field only: a wrong pair
    // of days marks toDate and leaves fromDate unmarked.
    check: ({fromDate, toDate, fromAmount, toAmount}) => ({
      toDate: dayRangeFault(fromDate, toDate, 'cheque.dateRangeError'),
      toAmount: amountRangeFault(fromAmount, toAmount, 'cheque.amountRangeError'),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <CustomTextInput
        {...filter.text('sheetSerialNumber')}
        keyboardType="number-pad"
        placeholder={i18n('cheque.serialNumber')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('cheque.status')}
        definitionValues={optionsOf('cheque.sheetStatus')}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('cheque.lastChangeDateFrom')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('cheque.lastChangeDateTo')} />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('accountInfoScreen.filterFromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('accountInfoScreen.filterToAmount')} />
      <CustomTextInput
        {...filter.text('description')}
        placeholder={i18n('accountInfoScreen.filterDescription')}
      />
    </FilterFormScreen>
  );
};

/** Which sheets of a cheque book are listed. */
export class FilterChequeSheetsScreen extends ListFilterScreen<ChequeSheetFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
