/*
 * Asks which institution's payments to list, and from which day. The institution and the first day
 * have to be given before a search; amounts, last day, reference and payment id only narrow the
 * result. The picked institution is held in the filter as an id, which institutionPayments.tsx
 * looks up again when it builds the request.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {EntryPicker} from '../EntryPicker';
import {missingDay} from '../filterRules';
import {rangeFaults} from '../../../components/forms/fieldFaults';
import {AmountRange, NumberField} from '../filterFields';
import type {ReportFilter} from '../Report';

export const InstitutionFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['institution', 'fromAmount', 'toAmount', 'fromDate', 'toDate', 'referenceId', 'paymentId'],
    inUse,
    // institution is taken out first, so rangeFaults gets only the other fields. Later keys win
    // over the spread, so the entry for fromDate comes from missingDay alone. The required marks
    // on the fields below go with these two rules and should change with them.
    check: ({institution, ...typed}) => ({
      ...rangeFaults(typed),
      institution: missingFault(institution, 'transferReport.institutionMustSelect'),
      fromDate: missingDay(typed.fromDate),
    }),
    onSearch: onPassFilterData,
  });
  // NumberField spreads its props after its own maxLength of 19, so the explicit undefined on
  // referenceId lifts that limit. Leaving the prop out would bring the 19 back.
  return (
    <FilterFormScreen filter={filter}>
      <EntryPicker
        {...filter.picker('institution')}
        list="institutionList"
        title={i18n('transferReport.institutionList')}
        buttonIcon={Icons.institution}
        required
      />
      <AmountRange filter={filter} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst required />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <NumberField
        {...filter.text('referenceId')}
        maxLength={undefined}
        placeholder={i18n('transferReport.referenceNumber')}
      />
      <CustomTextInput {...filter.text('paymentId')} placeholder={i18n('transferReport.paymentId')} />
    </FilterFormScreen>
  );
};
