import {filterOf} from '../../components/lists/listFilter';
import type {CurrentScreen} from '../../store/CurrentScreen';
import type {StatementPages} from './statementPages';

/** The customer says which lines of the statement they look for. */
export const openFilter = (screen: CurrentScreen, pages: StatementPages, currency?: string) => {
  const filter = filterOf(pages);
  return screen.navigateTo('kolva-mobileApp.FilterTransactionScreen', {
    ...filter,
    passProps: {...filter.passProps, currency},
  });
};
