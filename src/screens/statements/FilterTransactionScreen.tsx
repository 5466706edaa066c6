import {BaseScreen} from '../../core/BaseScreen';
import {FilterForm} from './FilterForm';
import type {StatementFilter} from './statementFilter';

interface FilterTransactionProps {
  /** The one in use. */
  filterFormData: StatementFilter;
  /** Of the statement. */
  currency?: string;
  onPassFilterData: (filter: StatementFilter) => void;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterTransactionScreen': FilterTransactionProps;
  }
}

/** Searches a statement: by time, amount, text and payment identifier. */
export class FilterTransactionScreen extends BaseScreen<FilterTransactionProps> {
  override render() {
    const {filterFormData, currency = ''} = this.props;
    return <FilterForm filter={filterFormData} currency={currency} onSearch={this.search} />;
  }

  private readonly search = (filter: StatementFilter) =>
    this.navigationPop(false, false, () => this.props.onPassFilterData(filter));
}
