/*
 * Presents `FilterForm` as a screen of its own and connects its result to the list's search.
 */
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../components/lists/listFilter';
import {FilterForm, type StatementCurrency} from './FilterForm';
import type {StatementFilter} from './statementFilter';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterTransactionScreen': FilterProps<StatementFilter> & StatementCurrency;
  }
}

/** Searches a statement: by time, amount, text and payment identifier. */
export class FilterTransactionScreen extends ListFilterScreen<StatementFilter, StatementCurrency> {
  override render() {
    // `onPassFilterData` stands after the spread so that the inherited `search` replaces the one
    // in the props.
    return <FilterForm {...this.props} onPassFilterData={this.search} />;
  }
}
