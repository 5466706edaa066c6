/*
 * Asks for the filter of a card's transactions: the card and both days are required, the rest is
 * optional. The values and their faults live in the filter object of useFilter, and the result
 * goes to the opener, which may have filled in the card beforehand.
 */
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {amountRangeFault, dayRangeFault, missingFault} from '../../../components/forms/fieldFaults';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CardPicker} from '../../../components/pickers/CardPicker';
import {i18n} from '../../../i18n/i18n';
import {missingDay, tooLongFault} from '../filterRules';
import {AmountRange, NumberField} from '../filterFields';
import type {ReportFilter} from '../Report';

export const CardTransactionsFilterForm = ({
  filterObject: inUse,
  onPassFilterData,
}: FilterProps<ReportFilter>) => {
  const filter = useFilter({
    names: ['cardPan', 'opponentCardPan', 'fromAmount', 'toAmount', 'fromDate', 'toDate', 'referenceId'],
    inUse,
    // For the last day the first fault found wins: missing, then before the first day, then too
    // long a period. With 2026-12-23 as the first day and 2026-12-20 as the last, the range is
    // reported and the length isn't looked at. Keep this order, so that the later checks come
    // after the simpler ones.
    check: ({cardPan, fromDate, toDate, fromAmount, toAmount}) => ({
      cardPan: missingFault(cardPan, 'transferReport.panRequired'),
      toAmount: amountRangeFault(fromAmount, toAmount),
      fromDate: missingDay(fromDate),
      toDate: missingDay(toDate) ?? dayRangeFault(fromDate, toDate) ?? tooLongFault(fromDate, toDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <CardPicker {...filter.picker('cardPan')} required placeholder={i18n('transferReport.sourceCard')} />
      <CardPicker
        {...filter.picker('opponentCardPan')}
        editable
        placeholder={i18n('transferReport.destinationCard')}
      />
      <AmountRange filter={filter} />
      <FilterDay filter={filter} name="fromDate" label={i18n('transferReport.fromDate')} isFirst required />
      <FilterDay filter={filter} name="toDate" label={i18n('transferReport.toDate')} required />
      <NumberField {...filter.text('referenceId')} placeholder={i18n('transferReport.referenceNumber')} />
    </FilterFormScreen>
  );
};
