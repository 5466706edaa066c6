import {CUSTOMER_KEYS} from './constants/globalStoreKeys';
import {GlobalStore} from './GlobalStore';

/** After a logout nothing of the customer is left in memory; configuration, language and build stay. */
export const clearUserDataFromGlobalStore = (): void => {
  GlobalStore.multiSet(Object.values(CUSTOMER_KEYS).map(key => ({key, value: null})));
};
