import configuration from 'build/configuration';
import {APP_TYPE} from './constants/app';

/** What kind of app this build is. */
export const appIsMobileBank = (): boolean => configuration.APP_TYPE === APP_TYPE.MOBILE_BANK;
export const appIsOtp = (): boolean => configuration.APP_TYPE === APP_TYPE.OTP;
/** Bottom tabs in place of the side drawer. */
export const appThemeIsPro = (): boolean => configuration.APP_THEME === 'pro';
