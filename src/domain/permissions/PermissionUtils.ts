import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {ComponentName} from './ComponentNames';
import {ComponentPermissions} from './ComponentPermissions';
import {MenuPermissions} from './MenuPermissions';
import type {PermissionRow, PermissionTable} from './PermissionTable';

const getGranted = (): readonly string[] =>
  GlobalStore.get(SessionManager.isLogin() ? KEYS.PRIVATE_PERMISSIONS : KEYS.PERMISSIONS) ?? [];

const isAllowed = ({checkType, publicPermissions = [], privatePermissions = []}: PermissionRow): boolean => {
  const needed = SessionManager.isLogin() ? privatePermissions : publicPermissions;
  const granted = getGranted();
  const isGranted = (permission: string) => granted.includes(permission);
  return needed.length === 0 || (checkType === 'and' ? needed.every(isGranted) : needed.some(isGranted));
};

/** Menu names come from the server: one that the app doesn't know is never shown. */
const menuCanBeDisplayed = (menuName: string): boolean => {
  const table: PermissionTable = MenuPermissions;
  const row = Object.hasOwn(table, menuName) ? table[menuName] : undefined;
  return row !== undefined && isAllowed(row);
};

const componentCanBeDisplayed = (name: ComponentName): boolean => isAllowed(ComponentPermissions[name]);

/** True if the user has all of these permissions. The server may send permissions that `Permissions` doesn't list. */
const userHasPermissions = (permissions: readonly string[]): boolean => {
  const granted = getGranted();
  return permissions.every(permission => granted.includes(permission));
};

/** What the user may see and do, before login and after. */
export const PermissionUtils = {menuCanBeDisplayed, componentCanBeDisplayed, userHasPermissions};
