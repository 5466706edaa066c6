import type {ServerAnswer} from '../../server/ServerAnswer';
import {Services} from '../../server/Services';
import type {ServerConfig} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Permissions} from '../permissions/Permissions';
import {getIntegrateConfigList} from './serverConfiguration';

/** What the customer who has just logged in may do, and the configuration that the bank has for them. */
export const configureForCustomer = async (): Promise<ServerAnswer<ServerConfig>> => {
  const {data: permissions} = await Services.getPermissions();
  const hasMap = GlobalStore.get(KEYS.MAP_PERMISSION) === true;
  const value = hasMap ? [...permissions, Permissions.MAP_PERMISSION] : permissions;
  GlobalStore.set({key: KEYS.PRIVATE_PERMISSIONS, value});
  return getIntegrateConfigList();
};
