import * as app from './constants/app';
import {ASYNC_STORAGE_KEYS} from './constants/asyncStorageKeys';
import * as bpms from './constants/bpms';
import {GLOBAL_STORE_KEYS} from './constants/globalStoreKeys';
import * as inputs from './constants/inputs';
import {KEY_STORE_ITEMS} from './constants/keyStoreItems';
import * as login from './constants/login';
import * as payments from './constants/payments';
import * as receipts from './constants/receipts';
import * as transfer from './constants/transfer';
import {OBSERVER_TOPICS} from './topics';

/** Agreed names: see docs/architecture.md. Many of the texts are also the server's: they must match exactly. */
export const AppConstants = {
  ...app,
  ...inputs,
  ...login,
  ...payments,
  ...transfer,
  ...bpms,
  ...receipts,
  GLOBAL_STORE_KEYS,
  ASYNC_STORAGE_KEYS,
  KEY_STORE_ITEMS,
  OBSERVER_TOPICS,
};
