import configuration from 'build/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

/** The bank allows the app to fill fields for codes from the generator on this device. */
export const isInternalOtpEnabled = (): boolean => GlobalStore.get(KEYS.INTERNAL_OTP_ENABLED) === true;

/** The build lets customers activate one-time passwords by themselves, and choose the cards that have them. */
export const isSelfActivationFeatureEnabled = (): boolean =>
  configuration.OTP_SELF_ACTIVATION_FEATURE === 'true';
