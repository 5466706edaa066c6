/*
 * Lets the customer narrow down the list of large transfers. The form starts from the filter in
 * use, and useFilter ties the fields to it by name, checks them and hands the result to
 * onPassFilterData. The two days are required, the other fields are not.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {dayRangeFault} from '../../../components/forms/fieldFaults';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {missingDay} from '../filterRules';
import {EntryPicker} from '../EntryPicker';
import {NumberField} from '../filterFields';
import type {ReportFilter} from '../Report';

export const RtgsFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  // The names are the keys that toRequest of the rtgs report takes apart, so the two must change
  // together.
  const filter = useFilter({
    names: ['depositNumber', 'serial', 'status', 'bank', 'fromDate', 'toDate'],
    inUse,
    // The range is looked at only if missingDay has no fault for the end, because ?? stops at the
    // first fault. One field thus shows one message.
    check: ({fromDate, toDate}) => ({
      fromDate: missingDay(fromDate),
      toDate: missingDay(toDate) ?? dayRangeFault(fromDate, toDate),
    }),
    onSearch: onPassFilterData,
  });
  // The bank is picked from rtgsBankList, the same list in which toBank later looks the choice up.
  return (
    <FilterFormScreen filter={filter}>
      <DepositPicker {...filter.picker('depositNumber')} />
      <NumberField {...filter.text('serial')} placeholder={i18n('transferReport.referenceNumber')} />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('transferReport.transferStatus')}
        definitionValues={optionsOf('transferReport.rtgsStatus')}
      />
      <EntryPicker
        {...filter.picker('bank')}
        list="rtgsBankList"
        title={i18n('transferReport.destinationBank')}
        buttonIcon={Icons.bank}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst required />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} required />
    </FilterFormScreen>
  );
};
