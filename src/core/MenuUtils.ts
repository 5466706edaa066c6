import {Navigation} from '../platform/navigation';
import type {MenuItem} from '../server/services/configuration';
import {SessionManager} from '../server/SessionManager';
import type {CurrentScreen} from '../store/CurrentScreen';
import {popInitialQuickActionMenu, setQuickActionMenus} from './menus/launcherShortcuts';
import {getMenuTarget, getPermissionName, resolveMenuName} from './menus/menuTarget';
import {PermissionUtils} from '../domain/permissions/PermissionUtils';

/** An entry without a title would be a button without a name. */
const canBeOpened = (item: MenuItem): boolean =>
  resolveMenuName(item.title) !== '' &&
  PermissionUtils.menuCanBeDisplayed(getPermissionName(item)) &&
  Navigation.isRegistered(getMenuTarget(item).screenId);

/** Those entries of a menu that the customer may use and this build can open. */
const resolvePermittedMenuList = (items: readonly MenuItem[]): MenuItem[] =>
  items
    .filter(canBeOpened)
    .map(item =>
      item.name === 'DigitalSigningEnrollment' && SessionManager.isLogin()
        ? {...item, icon: 'digitalSignature'}
        : item,
    );

const onMenuItemPress = (screen: CurrentScreen, item: MenuItem): void => {
  const {screenId, ...options} = getMenuTarget(item);
  screen.navigateToMenuScreen(screenId, options);
};

/** The menus that the server defines: what of them is shown, and what they open. */
export const MenuUtils = {
  resolvePermittedMenuList,
  onMenuItemPress,
  setQuickActionMenus,
  popInitialQuickActionMenu,
};
