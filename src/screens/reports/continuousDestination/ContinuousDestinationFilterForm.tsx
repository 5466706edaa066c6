/*
 * Lets the customer narrow the transfers received from standing orders by destination deposit,
 * dates, amounts and serial. useFilter keeps what is typed, applies rangeFaults and passes the
 * filter on to the list that opened the form.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {i18n} from '../../../i18n/i18n';
import {AmountRange, NumberField} from '../filterFields';
import {rangeFaults} from '../../../components/forms/fieldFaults';
import type {ReportFilter} from '../Report';

export const ContinuousDestinationFilterForm = ({
  filterObject: inUse,
  onPassFilterData,
}: FilterProps<ReportFilter>) => {
  // The names match what the toRequest of continuousDestination.tsx reads. There is no status
  // among them, as that report neither reads nor sends one.
  const filter = useFilter({
    names: ['depositNumber', 'fromDate', 'toDate', 'fromAmount', 'toAmount', 'serial'],
    inUse,
    check: rangeFaults,
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <DepositPicker
        {...filter.picker('depositNumber')}
        placeholder={i18n('transferReport.destinationDepositNumber')}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <AmountRange filter={filter} />
      <NumberField {...filter.text('serial')} placeholder={i18n('transferReport.serialNumber')} />
    </FilterFormScreen>
  );
};
