/*
 * Draws whichever form the opener passes in, filled with the filter in use, and gives the result
 * to the inherited search.
 */
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../components/lists/listFilter';
import type {Report, ReportFilter} from './Report';

interface WithForm {
  filterForm: Report['FilterForm'];
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterReport': FilterProps<ReportFilter> & WithForm;
  }
}

/** The filter of any report; each report has its own form. */
export class FilterReport extends ListFilterScreen<ReportFilter, WithForm> {
  override render() {
    // Renamed with a capital because JSX takes a lowercase tag for a built-in element.
    const {filterForm: FilterForm, filterObject} = this.props;
    return <FilterForm filterObject={filterObject} onPassFilterData={this.search} />;
  }
}
