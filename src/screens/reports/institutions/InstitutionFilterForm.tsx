import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/rangeFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {Institution} from '../../../server/services/reports';
import {Icons} from '../../../theme/Icons';
import {asSent, text, listOf, record} from '../../../util/readers';
import {EntryPicker} from '../EntryPicker';
import {missingDay} from '../filterRules';
import type {ReportFilter} from '../Report';

const readInstitutions = listOf(record<Institution>({id: asSent(text), title: text}, {}));

const loadInstitutions = async () => {
  const {institutions} = (await Services.getInstitutionsList()).data;
  return (readInstitutions(institutions) ?? []).map(({id, title}) => ({id, name: title}));
};

export const InstitutionFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['institution', 'fromAmount', 'toAmount', 'fromDate', 'toDate', 'referenceId', 'paymentId'],
    inUse,
    check: ({institution, fromDate, toDate, fromAmount, toAmount}) => ({
      institution: institution ? undefined : i18n('transferReport.institutionMustSelect'),
      toAmount: amountRangeFault(fromAmount, toAmount),
      fromDate: missingDay(fromDate),
      toDate: dayRangeFault(fromDate, toDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterScreen filter={filter}>
      <EntryPicker
        {...filter.picker('institution')}
        title={i18n('transferReport.institutionList')}
        buttonIcon={Icons.institution}
        required
        loadEntries={loadInstitutions}
      />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst required />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <CustomTextInput
        {...filter.text('referenceId')}
        keyboardType="number-pad"
        placeholder={i18n('transferReport.referenceNumber')}
      />
      <CustomTextInput {...filter.text('paymentId')} placeholder={i18n('transferReport.paymentId')} />
    </FilterScreen>
  );
};
