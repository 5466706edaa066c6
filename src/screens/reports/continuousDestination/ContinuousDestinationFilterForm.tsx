import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/rangeFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {i18n} from '../../../i18n/i18n';
import type {ReportFilter} from '../Report';

export const ContinuousDestinationFilterForm = ({
  filterObject: inUse,
  onPassFilterData,
}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['depositNumber', 'fromDate', 'toDate', 'fromAmount', 'toAmount', 'serial'],
    inUse,
    check: ({fromAmount, toAmount, fromDate, toDate}) => ({
      toAmount: amountRangeFault(fromAmount, toAmount),
      toDate: dayRangeFault(fromDate, toDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterScreen filter={filter}>
      <DepositPicker
        {...filter.picker('depositNumber')}
        placeholder={i18n('transferReport.destinationDepositNumber')}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
      <CustomTextInput
        {...filter.text('serial')}
        keyboardType="number-pad"
        maxLength={19}
        placeholder={i18n('transferReport.serialNumber')}
      />
    </FilterScreen>
  );
};
