import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {appIsOtp} from '../../store/build';
import {ERRORS} from '../../store/constants/app';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {inTurn} from '../../util/inTurn';
import {decodeJsonString, isString} from '../../util/texts';
import {PREDEFINED_TOPICS as topics} from './topics';

interface Token {
  token: string;
  /** True if the bank has got this token. */
  sent: boolean;
}

const {CURRENT_FIREBASE_TOKEN: CURRENT, OLD_FIREBASE_TOKEN: OLD} = KEY_STORE_ITEMS;
type Item = typeof CURRENT | typeof OLD;

const read = async (item: Item): Promise<Token | undefined> => {
  const stored = decodeJsonString(await KeyStoreUtils.get(item).catch(() => undefined));
  const {token, sent} = (stored ?? {}) as Partial<Token>;
  return isString(token) ? {token, sent: sent === true} : undefined;
};

const write = (item: Item, token: Token): Promise<void> => KeyStoreUtils.set(item, JSON.stringify(token));

const forget = async (): Promise<void> => {
  await KeyStoreUtils.remove(CURRENT);
  await KeyStoreUtils.remove(OLD);
};

/** The bank links the token to the customer of the session, so they must be fully logged in. */
const mayRegister = () => SessionManager.isLogin() && !SessionManager.isTemporarySession();

/**
 * Replaces the old token at the bank. Returns false if the bank doesn't know the old one: the new one must then be
 * registered for the customer.
 */
const replaceOld = async (newToken: string): Promise<boolean> => {
  const old = await read(OLD);
  if (!old) return false;
  try {
    await Services.refreshMobileBankToken({newToken, oldToken: old.token, topics});
  } catch (error) {
    if (errorRecordOf(error).key !== ERRORS.INVALID_PUSH_TOKEN_ERROR) throw error;
    await KeyStoreUtils.remove(OLD);
    return false;
  }
  return true;
};

const tellBank = async (): Promise<boolean> => {
  const current = await read(CURRENT);
  if (!current || appIsOtp()) return false;
  if (current.sent) return true;
  try {
    if (!(await replaceOld(current.token))) {
      if (!mayRegister()) return false;
      await Services.registerMobileBankToken({token: current.token, topics});
    }
    await write(CURRENT, {...current, sent: true});
    await KeyStoreUtils.remove(OLD);
    return true;
  } catch {
    // The token isn't marked as sent, so the next login tries again.
    return false;
  }
};

const takeToken = async (token: string): Promise<void> => {
  const current = await read(CURRENT);
  if (current?.token !== token) {
    if (current?.sent) await write(OLD, current);
    await write(CURRENT, {token, sent: false});
  }
  await tellBank();
};

const withdraw = async (): Promise<boolean> => {
  const current = await read(CURRENT);
  if (current?.sent && appIsOtp()) return false;
  await forget();
  if (current?.sent) await Services.unregisterMobileBankToken({token: current.token});
  return true;
};

/** One after the other, or the same token would be sent twice. */
const oneByOne = inTurn();

/**
 * Keeps the bank informed of the phone's push token, by which it sends messages to the customer. When the push service
 * changes the token, the old one is kept until the bank has replaced it.
 */
export const TokenManager = {
  setAndRegisterToken: (token: string): Promise<void> => oneByOne(() => takeToken(token)),
  /** Returns true if the bank knows the token. */
  registerToken: (): Promise<boolean> => oneByOne(tellBank),
  /** Stops messages for the previous customer. Returns true if the bank has been told. */
  unregisterToken: (): Promise<boolean> => oneByOne(() => withdraw().catch(() => false)),
};
