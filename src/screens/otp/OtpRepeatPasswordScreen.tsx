/*
 * Sets the generator's password once it has been typed twice alike. The first entry arrives as a
 * prop and the second comes from PinEntry; keep compares them, has the owner proved, stores the
 * password and moves on to the biometric offer.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {showError} from '../../core/overlays/show';
import {setPassword} from '../../domain/otp/password';
import {i18n} from '../../i18n/i18n';
import {beginProof} from '../../platform/presence';
import {OtpPage} from './lock/OtpPage';
import {PinEntry} from './lock/PinEntry';
import {offerBiometricUnlock} from './openScreens';
import {proveOwner} from './proveOwner';

interface RepeatPasswordProps {
  /** The new password as it was typed first. */
  password: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpRepeatPasswordScreen': RepeatPasswordProps;
  }
}

/** Asks for the generator's new password a second time. */
export class OtpRepeatPasswordScreen extends BaseScreen<RepeatPasswordProps> {
  override render() {
    return (
      <OtpPage onBack={() => this.onBackPress()}>
        <PinEntry
          label={i18n('otp.authenticationScreen.loginConfig.enterRepeatPassword')}
          length={this.props.password.length}
          onComplete={this.keep}
        />
      </OtpPage>
    );
  }

  /**
   * Resolves to false after a mismatch or a failed step, and to true once the password is stored
   * and the offer has been made.
   */
  private readonly keep = async (repeated: string): Promise<boolean> => {
    if (repeated !== this.props.password) {
      showError('', i18n('otp.authenticationScreen.loginConfig.passwordAndRepeatMismatch'));
      return false;
    }
    try {
      await proveOwner();
      // Begun only after the owner is proved. If setPassword throws, completeProof isn't reached
      // and the proof stays incomplete.
      const completeProof = beginProof('generator');
      await setPassword(repeated);
      completeProof();
    } catch {
      showError(i18n('general.error'), i18n('exceptions.general_unknown'));
      return false;
    }
    // Stands outside the try block because the password is already stored: a failure here must not
    // be reported as a failure to set it.
    await offerBiometricUnlock(this);
    return true;
  };
}
