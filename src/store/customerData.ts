import {ANSWER_KEYS, CUSTOMER_KEYS} from './constants/globalStoreKeys';
import {GlobalStore} from './GlobalStore';

const empty = (keys: Partial<typeof CUSTOMER_KEYS>): void =>
  void GlobalStore.multiSet(Object.values(keys).map(key => ({key, value: null})));

/** After a logout nothing of the customer is left in memory; configuration, language and build stay. */
export const clearUserDataFromGlobalStore = (): void => empty(CUSTOMER_KEYS);

/** Only for `outdateAnswers`, which also has everybody ask again. */
export const forgetAnswers = (): void => empty(ANSWER_KEYS);
