import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/rangeFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import type {ReportFilter} from '../Report';

export const ContinuousFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['depositNumber', 'serial', 'status', 'fromAmount', 'toAmount', 'fromDate', 'toDate'],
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
        placeholder={i18n('transferReport.sourceDepositNumber')}
      />
      <CustomTextInput
        {...filter.text('serial')}
        keyboardType="number-pad"
        maxLength={19}
        placeholder={i18n('transferReport.referenceNumber')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('transferReport.continuousStatus')}
        definitionValues={optionsOf('transferReport.continuousStatusList')}
      />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.startDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.endDate')} />
    </FilterScreen>
  );
};
