/*
 * Asks for a card or a deposit and lets the customer narrow the payments made with it by type,
 * amounts, dates and reference number. useFilter holds the values, runs the check and passes the
 * filter to the report, whose toRequest in payments.tsx reads the same names.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CardPicker} from '../../../components/pickers/CardPicker';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import {AmountRange, NumberField} from '../filterFields';
import {rangeFaults} from '../../../components/forms/fieldFaults';
import type {ReportFilter} from '../Report';

export const PaymentsFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: [
      'cardPan',
      'depositNumber',
      'paymentType',
      'fromAmount',
      'toAmount',
      'fromDate',
      'toDate',
      'referenceId',
    ],
    inUse,
    // Comparing the two as booleans catches both wrong cases: with neither chosen false equals
    // false, with both chosen true equals true, and either gives the error. With only a deposit,
    // false differs from true and there is none. The error is placed at cardPan, whichever of the
    // two is missing or too many.
    check: ({cardPan, depositNumber, ...typed}) => ({
      ...rangeFaults(typed),
      // Exactly one of the two has to be chosen.
      cardPan:
        Boolean(cardPan) === Boolean(depositNumber) ? i18n('transferReport.panOrDepositRequired') : undefined,
    }),
    onSearch: onPassFilterData,
  });
  // referenceId keeps the limit of 19 characters that NumberField sets, unlike the field of that
  // name in InstitutionFilterForm.
  return (
    <FilterFormScreen filter={filter}>
      <CardPicker {...filter.picker('cardPan')} />
      <DepositPicker {...filter.picker('depositNumber')} />
      <CustomEnumSingleSelect
        {...filter.picker('paymentType')}
        title={i18n('transferReport.paymentType')}
        definitionValues={optionsOf('transferReport.paymentTypes')}
      />
      <AmountRange filter={filter} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <NumberField {...filter.text('referenceId')} placeholder={i18n('transferReport.referenceNumber')} />
    </FilterFormScreen>
  );
};
