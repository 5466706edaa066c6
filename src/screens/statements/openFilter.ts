import type {CurrentScreen} from '../../store/CurrentScreen';
import {i18n} from '../../i18n/i18n';
import type {StatementPages} from './statementPages';

/** The customer says which lines of the statement they look for. */
export const openFilter = (screen: CurrentScreen, pages: StatementPages, currency?: string) =>
  screen.navigateTo('kolva-mobileApp.FilterTransactionScreen', {
    title: i18n('general.search'),
    isModal: true,
    passProps: {filterFormData: pages.state.query, currency, onPassFilterData: filter => pages.ask(filter)},
  });
