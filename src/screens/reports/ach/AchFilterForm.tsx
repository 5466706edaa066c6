/*
 * Asks for the filter of the interbank transfers. One filter object from useFilter holds the
 * fields, checks them and hands the result to the opener, and each input below is tied to it by
 * its field name. The names are those of ReportFilter, shared with other reports; the report's
 * toRequest later turns them into what the bank expects.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/fieldFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {IbanInput} from '../../../components/inputs/IbanInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import {AmountRange, NumberField} from '../filterFields';
import type {ReportFilter} from '../Report';

export const AchFilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReportFilter>) => {
  // Each name that is used by an input or by the check below is listed here. The two pairs of days
  // differ: the register dates have names of their own, while fromDate and toDate stand for the
  // issue date.
  const filter = useFilter({
    names: [
      'referenceId',
      'depositNumber',
      'status',
      'ibanNumber',
      'ibanOwnerName',
      'fromAmount',
      'toAmount',
      'fromRegisterDate',
      'toRegisterDate',
      'fromDate',
      'toDate',
    ],
    inUse,
    // A fault is filed under the field that shall show it, and a range's fault goes to its upper
    // end. The IBAN is typed without its country letters, so exactly 24 digits pass: "IR" and 24
    // digits, or 23 digits, are refused. An empty IBAN passes, since the field is optional. The
    // issue dates bring their own text, which tells their fault from that of the register dates.
    check: ({ibanNumber, ...typed}) => ({
      ibanNumber:
        ibanNumber && !/^\d{24}$/.test(ibanNumber) ? i18n('transferReport.ibanIsNotValid') : undefined,
      toAmount: amountRangeFault(typed.fromAmount, typed.toAmount),
      toRegisterDate: dayRangeFault(typed.fromRegisterDate, typed.toRegisterDate),
      toDate: dayRangeFault(typed.fromDate, typed.toDate, 'transferReport.issueDateRangeError'),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <NumberField
        {...filter.text('referenceId')}
        maxLength={20}
        placeholder={i18n('transferReport.referenceNumber')}
      />
      <DepositPicker
        {...filter.picker('depositNumber')}
        placeholder={i18n('transferReport.sourceDepositNumber')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('transferReport.transferStatus')}
        definitionValues={optionsOf('transferReport.achState')}
      />
      <IbanInput {...filter.text('ibanNumber')} placeholder={i18n('transferReport.destinationIbanNumber')} />
      <CustomTextInput
        {...filter.text('ibanOwnerName')}
        placeholder={i18n('transferReport.achDestinationNameFamily')}
      />
      <AmountRange filter={filter} />
      <FilterDay
        filter={filter}
        name="fromRegisterDate"
        label={i18n('transferReport.fromRegisterDate')}
        isFirst
      />
      <FilterDay filter={filter} name="toRegisterDate" label={i18n('transferReport.toRegisterDate')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromIssueDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toIssueDate')} />
    </FilterFormScreen>
  );
};
