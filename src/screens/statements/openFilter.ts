/*
 * Leads from a statement to its filter screen, adding the currency to the props that `filterOf`
 * prepares from the pages.
 */
import {filterOf} from '../../components/lists/listFilter';
import type {CurrentScreen} from '../../store/CurrentScreen';
import type {StatementPages} from './statementPages';

/** Opens the filter of a statement. */
export const openFilter = (screen: CurrentScreen, pages: StatementPages, currency?: string) => {
  const filter = filterOf(pages);
  return screen.navigateTo('kolva-mobileApp.FilterTransactionScreen', {
    ...filter,
    passProps: {...filter.passProps, currency},
  });
};
