import {isOwnerHere} from '../../platform/presence';
import {isAwaitingPassword} from '../../server/afterPassword';
import {SessionManager} from '../../server/SessionManager';
import {getWorkingOtpConfig} from './generator';
import {readOwners, readProfiles, type OtpType} from './profiles';

/**
 * On a shared phone the generator may belong to another customer than the one logged in. A profile without an owner
 * counts as the customer's.
 */
const isCustomer = (owner: string | undefined): boolean =>
  !owner || owner === SessionManager.getLoginParams()?.cif;

const isOwner = async (otpType?: OtpType): Promise<boolean> => {
  const owners = await readOwners();
  return otpType
    ? isCustomer((await readProfiles())[otpType]?.cif)
    : owners.length > 0 && owners.every(isCustomer);
};

/**
 * True if the codes can be shown without the password of the generator: their owner is logged in, and hasn't left the
 * app since. Checks the profile of the type or, without one, all. Without any, anybody may have chosen the password. The
 * bank may have ended the session long ago: a code would let anybody in who holds the phone now.
 */
export const isOwnerLoggedIn = async (otpType?: OtpType): Promise<boolean> =>
  SessionManager.isLogin() &&
  !SessionManager.isTemporarySession() &&
  !isAwaitingPassword() &&
  (await isOwner(otpType).catch(() => false)) &&
  isOwnerHere();

/** True if this device can make codes of the type for the customer. Before login it doesn't matter whose they are. */
export const makesCodesForCustomer = async (otpType: OtpType): Promise<boolean> => {
  try {
    await getWorkingOtpConfig(otpType);
    return !SessionManager.isLogin() || (await isOwner(otpType));
  } catch {
    return false;
  }
};
