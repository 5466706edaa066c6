import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import type {OTP} from '../../store/constants/login';

export type OtpType = (typeof OTP.TYPES)[keyof typeof OTP.TYPES];

export interface OtpConfig {
  /** How long one code is good for, in milliseconds. */
  otpGenerationPeriod: number;
  /** The digits of a code. */
  otpLength: number;
}

type Profiles = Partial<Record<OtpType, OtpConfig>>;

/** Fails for a type that isn't activated on this device. */
export const getOtpConfig = async (otpType: OtpType): Promise<OtpConfig> => {
  const profiles = JSON.parse(
    (await storage.getItem(ASYNC_STORAGE_KEYS.OTP.ACTIVE_ITEMS)) ?? '{}',
  ) as Profiles | null;
  const profile = profiles?.[otpType];
  if (!profile) throw new Error(`"${otpType}" isn't activated.`);
  return {otpGenerationPeriod: profile.otpGenerationPeriod, otpLength: profile.otpLength};
};
