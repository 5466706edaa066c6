import {isOwnerLoggedIn} from '../../domain/otp/owner';
import {isCustomerHere} from '../../platform/presence';
import {afterPassword} from '../../server/afterPassword';
import {unknownError} from '../../server/errors';
import {askForPassword} from '../../server/expiredSession';
import {SessionManager} from '../../server/SessionManager';

/**
 * Call before anything that lets somebody make codes by the customer's login. Whoever finds the app open could choose a
 * password of their own, and the SMS of the activation comes to the same phone: so the bank's password is asked for,
 * unless the customer can be taken to be there. Never settles if they log out instead.
 */
export const proveOwner = async (): Promise<void> => {
  if (!SessionManager.isLogin() || isCustomerHere() || (await isOwnerLoggedIn())) return;
  askForPassword({isForGenerator: true});
  if (!(await new Promise<boolean>(afterPassword))) throw unknownError();
};
