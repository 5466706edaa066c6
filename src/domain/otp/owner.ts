import {isAwaitingPassword} from '../../server/afterPassword';
import {SessionManager} from '../../server/SessionManager';
import {getWorkingOtpConfig} from './generator';
import {readOwners, readProfiles, type OtpType} from './profiles';

/** A family's phone may make the codes of one while another is logged in. A profile without an owner is anybody's. */
const isCustomer = (owner: string | undefined): boolean =>
  !owner || owner === SessionManager.getLoginParams()?.cif;

const isOwner = async (otpType?: OtpType): Promise<boolean> => {
  const owners = await readOwners();
  return otpType ? isCustomer((await readProfiles())[otpType]?.cif) : owners.every(isCustomer);
};

/**
 * Whoever has proven to the bank who they are needn't open the generator, too, when the codes are theirs: those of the
 * type or, without one, all. Once the session has ended, anybody may hold the phone: a code would let them in.
 */
export const isOwnerLoggedIn = async (otpType?: OtpType): Promise<boolean> =>
  SessionManager.isLogin() &&
  !SessionManager.isTemporarySession() &&
  !isAwaitingPassword() &&
  (await isOwner(otpType).catch(() => false));

/** Whether this device makes the customer's codes of the type. Before a login they may be anybody's. */
export const makesCodesForCustomer = async (otpType: OtpType): Promise<boolean> => {
  try {
    await getWorkingOtpConfig(otpType);
    return !SessionManager.isLogin() || (await isOwner(otpType));
  } catch {
    return false;
  }
};
