import type {ServerAnswer} from '../../server/ServerAnswer';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {askOnceMore} from '../askOnceMore';
import {askForPermissions, withMap} from './permissions';
import {getIntegrateConfigList} from './serverConfiguration';

const configure = async (): Promise<ServerAnswer> => {
  const {data: granted} = await askForPermissions();
  const grant = () => GlobalStore.set({key: KEYS.PRIVATE_PERMISSIONS, value: withMap(granted)});
  // What the bank has withdrawn goes also if the configuration is late or doesn't come.
  grant();
  const configuration = await getIntegrateConfigList();
  // Now it is known whether there is a map.
  grant();
  return configuration;
};

/** What the customer who has just logged in may do, and the configuration that the bank has for them. */
export const configureForCustomer = (): Promise<ServerAnswer> => askOnceMore(configure);
