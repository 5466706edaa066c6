import {textOfCode} from '../../i18n/i18n';
import {storage} from '../../store/storage';
import type {OtpType} from '../../server/services/otp';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {OTP} from '../../store/constants/login';
import {KeyStoreUtils, type KeyStoreItem} from '../../store/KeyStoreUtils';
import {inTurn} from '../../util/inTurn';
import {mapOf, number, record, text} from '../../util/readers';
import {decodeJsonString} from '../../util/texts';

export type {OtpType};

export interface OtpConfig {
  /** How long one code is good for, in milliseconds. */
  otpGenerationPeriod: number;
  /** The length of a code. */
  otpLength: number;
}

/** One kind of one-time password that this device makes. The secret isn't in the profile, but in the secure store. */
export interface OtpProfile extends OtpConfig {
  otpTitle?: string;
  /** The customer's number at the bank. */
  cif?: string;
}

/** The profiles by type, in the order in which they were activated. */
export type OtpProfiles = Partial<Record<OtpType, OtpProfile>>;

const {ACTIVE_ITEMS} = ASYNC_STORAGE_KEYS.OTP;

const readProfile = record<OtpProfile>(
  {otpGenerationPeriod: number, otpLength: number},
  {otpTitle: text, cif: text},
);

export const readProfiles = async (): Promise<OtpProfiles> =>
  mapOf(readProfile)(decodeJsonString(await storage.getItem(ACTIVE_ITEMS))) ?? {};

/** True if there are profiles, also if they can't be read. */
export const hasProfiles = async (): Promise<boolean> => {
  try {
    return !['', '{}', 'null'].includes((await storage.getItem(ACTIVE_ITEMS)) ?? '');
  } catch {
    return true;
  }
};

const oneByOne = inTurn();

const changeProfiles = (change: (profiles: OtpProfiles) => OtpProfiles): Promise<OtpProfiles> =>
  oneByOne(async () => {
    const profiles = change(await readProfiles());
    await storage.setItem(ACTIVE_ITEMS, JSON.stringify(profiles));
    return profiles;
  });

const secretOf = (otpType: OtpType): KeyStoreItem => `${KEY_STORE_ITEMS.OTP_SECRET_KEY}_${otpType}`;

/** Rejects if it is missing. */
export const readSecret = (otpType: OtpType): Promise<string> => KeyStoreUtils.get(secretOf(otpType));

export const removeSecret = (otpType: OtpType): Promise<void> => KeyStoreUtils.remove(secretOf(otpType));

/** Rejects if the type isn't activated on this device. */
export const getOtpConfig = async (otpType: OtpType): Promise<OtpConfig> => {
  const profile = (await readProfiles())[otpType];
  if (!profile) throw new Error(`"${otpType}" isn't activated.`);
  return {otpGenerationPeriod: profile.otpGenerationPeriod, otpLength: profile.otpLength};
};

interface NewOtp extends OtpProfile {
  otpType: OtpType;
  /** Hexadecimal. */
  secretKey: string;
}

/** Adds a profile, or replaces the one of its type. The secret is stored first, so that no profile is without one. */
export const addNewOtp = async ({otpType, secretKey, ...profile}: NewOtp): Promise<void> => {
  await KeyStoreUtils.set(secretOf(otpType), secretKey);
  const {otpTitle, otpGenerationPeriod, otpLength, cif} = profile;
  await changeProfiles(profiles => ({
    ...profiles,
    [otpType]: {otpTitle, otpGenerationPeriod, otpLength, cif},
  }));
};

/** Removes the profile and the secret: this device can't make codes of the type any more. */
export const deactivateOtp = async (otpType: OtpType): Promise<void> => {
  await removeSecret(otpType);
  await changeProfiles(profiles => ({...profiles, [otpType]: undefined}));
};

const readLegacyCif = async (): Promise<string | undefined> => {
  const item = await KeyStoreUtils.get(KEY_STORE_ITEMS.ADDITIONAL_INFO).catch(() => undefined);
  return record<{cif?: string}>({}, {cif: text})(decodeJsonString(item))?.cif;
};

/** Earlier installations kept the customer's number in one place for all profiles of the bank's own channels. */
export const migrateCif = async (): Promise<void> => {
  const cif = await readLegacyCif();
  if (!cif) return;
  try {
    await changeProfiles(profiles =>
      Object.fromEntries(
        Object.entries(profiles).map(([otpType, profile]) => [
          otpType,
          otpType === OTP.TYPES.BRANCH ? profile : {...profile, cif: profile.cif ?? cif},
        ]),
      ),
    );
    await KeyStoreUtils.remove(KEY_STORE_ITEMS.ADDITIONAL_INFO);
  } catch {
    // The next call tries again.
  }
};

/**
 * The customer numbers of the profiles' owners, undefined where one isn't known. Branches may use another number for
 * the same customer, so the owner of the `BRANCH` profile counts only if there is no other profile.
 */
export const readOwners = async (): Promise<(string | undefined)[]> => {
  await migrateCif();
  const {[OTP.TYPES.BRANCH]: ofBranch, ...others} = await readProfiles();
  const profiles = Object.values(others);
  if (profiles.length === 0 && ofBranch) profiles.push(ofBranch);
  return profiles.map(({cif}) => cif);
};

/** The name of the type. For a type that the app doesn't know, the name that the bank sent at its activation. */
export const titleOf = (otpType: OtpType, {otpTitle}: Pick<OtpProfile, 'otpTitle'> = {}): string =>
  textOfCode('otp.types', otpType, otpTitle ?? otpType);
