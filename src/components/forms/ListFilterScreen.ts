import {BaseScreen} from '../../core/BaseScreen';
import type {FilterProps} from '../lists/listFilter';

/** The base of every screen that narrows a list down: it hands the filter to the list, and goes. */
export abstract class ListFilterScreen<Filter, More = object> extends BaseScreen<FilterProps<Filter> & More> {
  protected readonly search = (filter: Filter): void =>
    this.navigationPop(false, false, () => this.props.onPassFilterData(filter));
}
