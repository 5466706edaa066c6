import type {MenuItem} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {MenuScreenId, NavigateOptions} from '../../store/screens';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../navigation/statusBar';

interface MenuTarget extends NavigateOptions {
  screenId: MenuScreenId;
}

/** Which lists of the account screen an entry shows, and which of them is open at first. */
const ACCOUNT_ENTRIES: Record<string, object> = {
  AccountInfoScreenCard: {renderCardManagement: true, renderDepositManagement: true, activeTab: 0},
  AccountInfoScreenDeposit: {renderCardManagement: true, renderDepositManagement: true, activeTab: 1},
  CardManagement: {renderCardManagement: true, renderDepositManagement: false, activeTab: 0},
  DepositManagement: {renderCardManagement: false, renderDepositManagement: true, activeTab: 1},
};

/** The name under which the permission to see an entry is looked up. */
export const getPermissionName = ({name, flowId, urlId}: MenuItem): string => {
  if (flowId) return 'BpmsScreen';
  return urlId ? 'WidgetWebViewScreen' : name;
};

/** A unique key of a menu entry. The name isn't enough: several processes of the bank may share one. */
export const keyOfEntry = ({name, flowId, urlId}: MenuItem): string => [name, flowId, urlId].join(' ');

/** What an entry is called in the customer's language, or else in another one. */
export const resolveMenuName = (title: MenuItem['title'] = ''): string =>
  typeof title === 'string'
    ? title
    : (title[GlobalStore.get(KEYS.CURRENT_LOCALE) ?? 'fa_ir'] ?? Object.values(title)[0] ?? '');

const getMenuTitle = ({name, title}: MenuItem): string =>
  name === 'BankNoteScreen' ? '' : resolveMenuName(title);

/** The screen that an entry opens, and how. */
export const getMenuTarget = (item: MenuItem): MenuTarget => {
  const {name, flowId, urlId, clientId} = item;
  const title = getMenuTitle(item);
  if (flowId)
    return {screenId: 'kolva-mobileApp.BpmsScreen', title, passProps: {menuItem: item, isTask: false}};
  if (urlId) {
    const passProps = {urlId, clientId, isTask: false};
    return {screenId: 'kolva-mobileApp.WidgetWebViewScreen', title, passProps};
  }
  if (!Object.hasOwn(ACCOUNT_ENTRIES, name)) return {screenId: `kolva-mobileApp.${name}`, title};
  return {
    screenId: 'kolva-mobileApp.AccountInfoScreen',
    title,
    passProps: ACCOUNT_ENTRIES[name],
    statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
  };
};
