import {i18n} from '../i18n/i18n';
import {afterPassword, isAwaitingPassword, waitsForPassword} from '../server/afterPassword';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {showAlert} from './overlays/show';

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** Names what the customer has confirmed, and the end of the session has kept from the bank. */
    notDone: string;
  }
}

/** While the password is asked for and after a logout it names nothing, because somebody else may hold the phone. */
const message = (): string => {
  const name = isAwaitingPassword() ? undefined : GlobalStore.get(KEYS.NOT_DONE);
  return [name, i18n('messages.confirmAgain')].filter(Boolean).join('\n');
};

/** Says that the session had ended before the bank could do what the customer has confirmed last. */
export const tellNotDone = (): void =>
  showAlert({
    title: i18n('messages.notDone'),
    message,
    mustBeRead: true,
    buttons: [{text: i18n('general.close')}],
  });

/**
 * Tells it once the password has been entered: whoever gives that or a finger may take it for the confirmation. `name`
 * says what was not done; it may be empty.
 */
export const rememberNotDone = (name: string): void => {
  // The same end may have prevented a payment, and a signature that was asked for above it.
  const others = waitsForPassword(tellNotDone) ? GlobalStore.get(KEYS.NOT_DONE) : undefined;
  GlobalStore.set({key: KEYS.NOT_DONE, value: [others, name].filter(Boolean).join('\n')});
  afterPassword(tellNotDone);
};
