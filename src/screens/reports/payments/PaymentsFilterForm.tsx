import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/rangeFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CardPicker} from '../../../components/pickers/CardPicker';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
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
    check: ({cardPan, depositNumber, ...typed}) => ({
      // One of the two, not both.
      cardPan:
        Boolean(cardPan) === Boolean(depositNumber) ? i18n('transferReport.panOrDepositRequired') : undefined,
      toAmount: amountRangeFault(typed.fromAmount, typed.toAmount),
      toDate: dayRangeFault(typed.fromDate, typed.toDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterScreen filter={filter}>
      <CardPicker {...filter.picker('cardPan')} />
      <DepositPicker {...filter.picker('depositNumber')} />
      <CustomEnumSingleSelect
        {...filter.picker('paymentType')}
        title={i18n('transferReport.paymentType')}
        definitionValues={optionsOf('transferReport.paymentTypes')}
      />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} />
      <CustomTextInput
        {...filter.text('referenceId')}
        keyboardType="number-pad"
        maxLength={19}
        placeholder={i18n('transferReport.referenceNumber')}
      />
    </FilterScreen>
  );
};
