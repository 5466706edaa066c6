import type {ServerAnswer} from '../../server/ServerAnswer';
import {beforeLogin} from '../../server/currentLogin';
import {Services} from '../../server/Services';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Permissions} from '../../domain/permissions/Permissions';
import {readPermissions} from './readConfiguration';
import {keepStored, readStored} from './storedValues';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    permissions: string[];
    private_permissions: string[];
  }
}

const keepForNextStart = async (permissions: string): Promise<void> => {
  if ((await readStored(STORED.PERMISSIONS)) !== permissions)
    await keepStored(STORED.PERMISSIONS, permissions);
};

/** What the bank grants in the current session. */
export const askForPermissions = async (): Promise<ServerAnswer<string[]>> => {
  const answer = await beforeLogin(Services.getPermissions());
  return {...answer, data: readPermissions(answer.data) ?? []};
};

/** Adds the map's permission, which the bank doesn't list: the latest configuration says whether there is a map. */
export const withMap = (permissions: string[]): string[] =>
  GlobalStore.get(KEYS.MAP_PERMISSION) === true ? [...permissions, Permissions.MAP_PERMISSION] : permissions;

/** What everybody may do before login. */
export const getPermissions = async (): Promise<ServerAnswer<string[]>> => {
  const answer = await askForPermissions();
  const data = withMap(answer.data);
  GlobalStore.set({key: KEYS.PERMISSIONS, value: data});
  void keepForNextStart(JSON.stringify(data));
  return {...answer, data};
};
