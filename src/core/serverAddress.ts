import configuration from 'build/configuration';
import {forgetRefusal} from '../server/refusedProofs';
import {SessionManager} from '../server/SessionManager';
import {storage} from '../store/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';

const THIS_MACHINE = ['localhost', '127.0.0.1'];

/**
 * A host name, perhaps with a port and a path. Don't parse it with `URL`: on phones that accepts a full-width slash as
 * part of the host name, but the HTTP client may end the name there and send the passwords to another host.
 */
const ADDRESS = /^(https?):\/\/([a-z0-9.-]+)(:[0-9]{1,5})?((?:\/[\w.~-]+)*)\/*$/i;

const isOfBank = (hostname: string): boolean => `.${hostname}`.endsWith(`.${configuration.SERVER_DOMAIN}`);

/**
 * Returns the address in the form that requests use, or undefined if it isn't allowed. Passwords are sent there, and
 * anybody who held the phone for a moment may have entered it: only HTTPS addresses of the bank's own domain are
 * allowed. A development build also allows any other HTTPS address, and HTTP on the same machine.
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
 * Uses the address from now on, also after a restart; an empty one restores the build's own. Returns true if the
 * server has changed: there is no session then.
 */
export const changeServer = async (address: string): Promise<boolean> => {
  if (address === '') await storage.removeItem(STORED.SERVER_URL);
  else await storage.setItem(STORED.SERVER_URL, address);
  const value = address || configuration.SERVER_URL;
  if (value === GlobalStore.get(KEYS.SERVER_URL)) return false;
  GlobalStore.set({key: KEYS.SERVER_URL, value});
  SessionManager.setSession('');
  forgetRefusal();
  return true;
};
