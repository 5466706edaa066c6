import type {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {CustomerColors} from '../../../theme/CustomerColors';
import type {OtpQrContent} from './qrContent';

/** Opens the last step of every activation, which asks for the code that the bank has sent. */
export const openVerification = (
  screen: BaseScreen,
  qrContent: OtpQrContent,
  {selfActivation}: {selfActivation: boolean},
): void => {
  screen.navigateTo('kolva-mobileApp.OtpVerificationCodeEntryScreen', {
    title: i18n('otp.verificationCodeEntryScreen.title'),
    statusBar: {style: 'light', backgroundColor: CustomerColors.primary, drawBehind: false},
    passProps: {qrContent, selfActivation},
  });
};
