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
  /** The bank knows it. */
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

/** The customer is the one of the session, so only somebody who is fully logged in can register a token. */
const mayRegister = () => SessionManager.isLogin() && !SessionManager.isTemporarySession();

/** Answers false when the bank doesn't know the replaced token, and so can't tell whose the new one is. */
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
    // What isn't marked as sent is sent again at the next login.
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

/** Two at once would send the same token twice. */
const oneByOne = inTurn();

/**
 * The push service finds this app by a token, the bank its customer by the token that it was told. This keeps the bank
 * informed; a token that it has known is kept until the bank has put the new one in its place.
 */
export const TokenManager = {
  setAndRegisterToken: (token: string): Promise<void> => oneByOne(() => takeToken(token)),
  /** Answers whether the bank knows the token. */
  registerToken: (): Promise<boolean> => oneByOne(tellBank),
  /** The phone gets nothing more for the customer before; answers whether the bank knows of it. */
  unregisterToken: (): Promise<boolean> => oneByOne(() => withdraw().catch(() => false)),
};
