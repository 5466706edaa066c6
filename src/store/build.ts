import configuration from 'build/configuration';
import {APP_TYPE} from './constants/app';

export const appIsMobileBank = (): boolean => configuration.APP_TYPE === APP_TYPE.MOBILE_BANK;
export const appIsOtp = (): boolean => configuration.APP_TYPE === APP_TYPE.OTP;
/** This theme has bottom tabs instead of the side drawer. */
export const appThemeIsPro = (): boolean => configuration.APP_THEME === 'pro';
