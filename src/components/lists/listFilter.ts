import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import type {TopBarAction} from '../frame/screenView/TopBar';

/** What the filter screen of a list is given. */
export interface FilterProps<Filter> {
  /** The one in use. */
  filterObject: Filter;
  onPassFilterData: (filter: Filter) => void;
}

/** How a list opens its filter: `navigateTo('…ListFilter', filterOf(this.pages))`. */
export const filterOf = <Row, Filter extends object>(pages: Pages<Row, Filter>) => ({
  title: i18n('general.search'),
  isModal: true,
  passProps: {
    filterObject: pages.state.query,
    onPassFilterData: (filter: Partial<Filter>) => pages.search(filter),
  },
});

const isInUse = (filter: object): boolean => Object.values(filter).some(Boolean);

/** Tells whether a filter is in use. */
export const filterIcon = (filter: object): string => (isInUse(filter) ? Icons.filterUsed : Icons.filter);

/** An order hides nothing. */
const withoutOrder = (filter: object) => ({...filter, order: undefined, orderMethodItem: undefined});

/** What an empty list says: whoever has forgotten the filter would believe that a payment wasn't made. */
export const emptyTextUnder = (
  filter: object,
  emptyText: string,
  filteredText = `${emptyText}\n${i18n('general.filterInUse')}`,
): string => (isInUse(withoutOrder(filter)) ? filteredText : emptyText);

/** The button in the top bar. */
export const filterAction = (filter: object, onPress: () => unknown): TopBarAction => ({
  icon: filterIcon(filter),
  tooltip: i18n('general.search'),
  onPress,
});
