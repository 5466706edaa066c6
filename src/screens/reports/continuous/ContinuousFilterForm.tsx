/*
 * Lets the customer narrow the list of standing orders by source deposit, reference number, state,
 * amounts and dates. useFilter starts from the filter in use, applies rangeFaults as the check and
 * hands the result to onPassFilterData; the fields below only connect to it by name. No field is
 * marked as required here.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import {AmountRange, NumberField} from '../filterFields';
import {rangeFaults} from '../../../components/forms/fieldFaults';
import type {ReportFilter} from '../Report';

export const ContinuousFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  // The toRequest of continuous.tsx reads these same names, so a renamed field has to be changed
  // in both places. AmountRange connects fromAmount and toAmount itself.
  const filter = useFilter({
    names: ['depositNumber', 'serial', 'status', 'fromAmount', 'toAmount', 'fromDate', 'toDate'],
    inUse,
    check: rangeFaults,
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <DepositPicker
        {...filter.picker('depositNumber')}
        placeholder={i18n('transferReport.sourceDepositNumber')}
      />
      <NumberField {...filter.text('serial')} placeholder={i18n('transferReport.referenceNumber')} />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('transferReport.continuousStatus')}
        definitionValues={optionsOf('transferReport.continuousStatusList')}
      />
      <AmountRange filter={filter} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.startDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.endDate')} />
    </FilterFormScreen>
  );
};
