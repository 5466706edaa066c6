/*
 * Offers two buttons, one leading to the login and one to the QR scanner, and keeps no state of
 * its own. OtpMainScreen opens it when both ways are available and the customer isn't logged in to
 * the bank; if just one is available, it goes straight there. The choice isn't recorded, so going
 * back and taking the other way needs no undoing.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {OptionButton} from './OptionButton';
import {OptionScreen} from './OptionScreen';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpActivationMethodScreen': undefined;
  }
}

/** Chooses how to activate a generator: by a login, or by a QR code from the bank. */
export class ActivationMethodScreen extends BaseScreen {
  override render() {
    return (
      <OptionScreen
        subTitle={i18n('otp.activationMethodScreen.title')}
        subTitleIcon={Icons.lock}
        help={i18n('otp.activationMethodScreen.selectMethod')}
      >
        <OptionButton
          icon={Icons.user}
          title={i18n('otp.activationMethodScreen.activateByUserAndPass')}
          onPress={() => this.navigateTo('kolva-mobileApp.OtpChannelAuthenticationScreen')}
        />
        <OptionButton
          icon={Icons.qrCode}
          title={i18n('otp.activationMethodScreen.activateByQr')}
          onPress={() =>
            this.navigateTo('kolva-mobileApp.OtpQrScannerScreen', {title: i18n('otp.qrScannerScreen.title')})
          }
        />
      </OptionScreen>
    );
  }
}
