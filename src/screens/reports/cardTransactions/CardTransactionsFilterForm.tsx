import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/rangeFaults';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CardPicker} from '../../../components/pickers/CardPicker';
import {i18n} from '../../../i18n/i18n';
import {missingDay, tooLongFault} from '../filterRules';
import type {ReportFilter} from '../Report';

export const CardTransactionsFilterForm = ({
  filterObject: inUse,
  onPassFilterData,
}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['cardPan', 'opponentCardPan', 'fromAmount', 'toAmount', 'fromDate', 'toDate', 'referenceId'],
    inUse,
    check: ({cardPan, fromDate, toDate, fromAmount, toAmount}) => ({
      cardPan: cardPan ? undefined : i18n('transferReport.panRequired'),
      toAmount: amountRangeFault(fromAmount, toAmount),
      fromDate: missingDay(fromDate),
      toDate: missingDay(toDate) ?? dayRangeFault(fromDate, toDate) ?? tooLongFault(fromDate, toDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterScreen filter={filter}>
      <CardPicker {...filter.picker('cardPan')} required placeholder={i18n('transferReport.sourceCard')} />
      <CardPicker
        {...filter.picker('opponentCardPan')}
        editable
        placeholder={i18n('transferReport.destinationCard')}
      />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('transferReport.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('transferReport.toAmount')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst required />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} required />
      <CustomTextInput
        {...filter.text('referenceId')}
        keyboardType="number-pad"
        maxLength={19}
        placeholder={i18n('transferReport.referenceNumber')}
      />
    </FilterScreen>
  );
};
