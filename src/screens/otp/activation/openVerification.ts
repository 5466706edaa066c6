import type {BaseScreen} from '../../../core/BaseScreen';
import {showAlert} from '../../../core/overlays/show';
import {readProfiles, titleOf} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {CustomerColors} from '../../../theme/CustomerColors';
import type {OtpQrContent} from './qrContent';

/** Whether the activation would replace the codes of somebody else, such as a relative who uses the same phone. */
const isOfAnotherCustomer = async ({serviceChannelOtpType, cif}: OtpQrContent): Promise<boolean> => {
  const known = (await readProfiles().catch(() => undefined))?.[serviceChannelOtpType];
  return known?.cif !== undefined && known.cif !== cif;
};

/**
 * Opens the last step of every activation, which asks for the code that the bank has sent. Before it, whoever would
 * replace another customer's codes is asked.
 */
export const openVerification = async (
  screen: BaseScreen,
  qrContent: OtpQrContent,
  {selfActivation}: {selfActivation: boolean},
): Promise<void> => {
  const open = () => {
    screen.navigateTo('kolva-mobileApp.OtpVerificationCodeEntryScreen', {
      title: i18n('otp.verificationCodeEntryScreen.title'),
      statusBar: {style: 'light', backgroundColor: CustomerColors.primary, drawBehind: false},
      passProps: {qrContent, selfActivation},
    });
  };
  if (!(await isOfAnotherCustomer(qrContent))) return open();
  showAlert({
    title: titleOf(qrContent.serviceChannelOtpType, {otpTitle: qrContent.title}),
    message: i18n('otp.verificationCodeEntryScreen.ofAnotherCustomer'),
    buttons: [
      {text: i18n('general.continue'), style: 'warning', onPress: open},
      {text: i18n('general.cancel'), onPress: () => screen.navigationPopTo('kolva-mobileApp.OtpMainScreen')},
    ],
  });
};
