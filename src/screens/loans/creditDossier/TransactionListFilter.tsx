/*
 * Lets the customer narrow a statement's transactions by day and by amount. The four fields share
 * one useFilter object, and a search passes them on as texts. The screen that lists the
 * transactions converts them when it loads: days become moments, and typed amounts become the
 * amounts that are sent.
 */
import {AmountEnd} from '../../../components/forms/AmountEnd';
import {rangeFaults} from '../../../components/forms/fieldFaults';
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {i18n} from '../../../i18n/i18n';

/** Days as "2026-12-23", amounts as they were typed. */
export type TransactionFilter = Partial<Record<'fromDate' | 'toDate' | 'fromAmount' | 'toAmount', string>>;

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransactionListFilter': FilterProps<TransactionFilter>;
  }
}

const FilterForm = ({filterObject, onPassFilterData}: FilterProps<TransactionFilter>) => {
  // One check covers both ranges, so rangeFaults is passed directly, without a function that maps
  // names as the statement filter has.
  const filter = useFilter({
    names: ['fromDate', 'toDate', 'fromAmount', 'toAmount'],
    inUse: filterObject,
    check: rangeFaults,
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <FilterDay filter={filter} name="fromDate" label={i18n('creditDossier.fromTransactionDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('creditDossier.toTransactionDate')} />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('creditDossier.fromTransactionAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('creditDossier.toTransactionAmount')} />
    </FilterFormScreen>
  );
};

/** The filter for a statement's transactions. */
export class TransactionListFilter extends ListFilterScreen<TransactionFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
