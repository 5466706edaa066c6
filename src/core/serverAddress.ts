import configuration from 'build/configuration';
import {SessionManager} from '../server/SessionManager';
import {storage} from '../platform/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

const THIS_MACHINE = ['localhost', '127.0.0.1'];

/**
 * A plain name of a host, perhaps with a port and a path. No parser is asked: the phone's takes a wide slash for a part of
 * the name, and the client that sends the passwords there may take it for its end.
 */
const ADDRESS = /^(https?):\/\/([a-z0-9.-]+)(:[0-9]{1,5})?((?:\/[\w.~-]+)*)\/*$/i;

const isOfBank = (hostname: string): boolean => `.${hostname}`.endsWith(`.${configuration.SERVER_DOMAIN}`);

/**
 * The form in which requests use an address. Passwords travel there, and anybody who has held the phone for a moment may
 * have entered it: it must be a safe one of the bank's own. A developer's build may also talk to any other, and to a
 * bank on the same machine.
 */
export const toServerAddress = (text: string, isDevelopment = __DEV__): string | undefined => {
  const [, scheme = '', name = '', port = '', path = ''] = ADDRESS.exec(text) ?? [];
  const protocol = scheme.toLowerCase();
  const hostname = name.toLowerCase();
  const isSafe =
    protocol === 'https'
      ? isDevelopment || isOfBank(hostname)
      : isDevelopment && THIS_MACHINE.includes(hostname);
  return isSafe ? `${protocol}://${hostname}${port}${path}/` : undefined;
};

/**
 * Puts the address in force, now and at the next start; an empty one stands for the build's own. Answers whether the
 * app now talks to another server, where it has no session yet.
 */
export const changeServer = async (address: string): Promise<boolean> => {
  if (address === '') await storage.removeItem(STORED.SERVER_URL);
  else await storage.setItem(STORED.SERVER_URL, address);
  const value = address || configuration.SERVER_URL;
  if (value === GlobalStore.get(KEYS.SERVER_URL)) return false;
  GlobalStore.set({key: KEYS.SERVER_URL, value});
  SessionManager.setSession('');
  return true;
};
