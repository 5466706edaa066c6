import {SessionManager} from '../../server/SessionManager';
import {OTP} from '../../store/constants/login';
import {getWorkingOtpConfig} from './generator';
import {migrateCif, readProfiles, type OtpProfile, type OtpType} from './profiles';

/** A family's phone may make the codes of one while another is logged in. */
const isOfCustomer = (profile: OtpProfile | undefined): boolean =>
  !profile?.cif || profile.cif === SessionManager.getLoginParams()?.cif;

const isOwner = async (otpType?: OtpType): Promise<boolean> => {
  await migrateCif();
  const profiles = await readProfiles();
  if (otpType) return isOfCustomer(profiles[otpType]);
  // Branches may know a customer by another number than the login does: it counts where there is no other.
  const {[OTP.TYPES.BRANCH]: ofBranch, ...others} = profiles;
  const known = Object.values(others);
  return known.length > 0 ? known.every(isOfCustomer) : isOfCustomer(ofBranch);
};

/**
 * Whoever has proven to the bank who they are needn't open the generator, too, when the codes are theirs: those of the
 * type or, without one, all.
 */
export const isOwnerLoggedIn = async (otpType?: OtpType): Promise<boolean> =>
  SessionManager.isLogin() &&
  !SessionManager.isTemporarySession() &&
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
