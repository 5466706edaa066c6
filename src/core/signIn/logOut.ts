import {Services} from '../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {closeOverlays, EVERY_NOTICE, eventEmitter} from '../../store/eventEmitter';
import {GlobalStore} from '../../store/GlobalStore';
import {removeSharedFiles} from '../sharedFiles';

/**
 * Logs the customer out, on the phone and at the bank. Screens call `logoutAndResetToLoginScreen`, which also opens the
 * login page.
 */
export const logOut = ({tellsBank}: {tellsBank: boolean}): void => {
  clearUserDataFromGlobalStore();
  GlobalStore.set({key: KEYS.IS_TEMPORARY_SESSION, value: false});
  closeOverlays();
  // A notice about this customer's payment must not stay for the next customer.
  eventEmitter.emit('dismiss-notice', EVERY_NOTICE);
  removeSharedFiles().catch(() => undefined);
  // The customer is logged out here, whatever the bank answers.
  if (tellsBank) Services.logout().catch(() => undefined);
};
