import type {ImageRequireSource} from 'react-native';

declare const require: (picture: string) => ImageRequireSource;

/** The pictures of the bank that this build is made for. The bundler turns "build/customer" into that bank's folder. */
export const CustomerImages = {
  textLessLogo: require('build/customer/text-less-logo.png'),
  logoSmall: require('build/customer/logo-small.png'),
  logoLarge: require('build/customer/main-logo.png'),
  logoSplash: require('build/customer/splash-logo.png'),
  homeHeaderBackground: require('build/customer/home-background.png'),
  otpLoginHeader: require('build/customer/otp-login-header.png'),
  otpMainHeader: require('build/customer/otp-main-header.png'),
  otpHomeBackground: require('build/customer/otp-home-background.png'),
} as const;
