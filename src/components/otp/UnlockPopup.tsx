import {showError} from '../../core/overlays/show';
import {isByFace} from '../../domain/biometrics/sensor';
import {recogniseOwner} from '../../domain/otp/biometricUnlock';
import {i18n} from '../../i18n/i18n';
import {FingerprintPopup} from './FingerprintPopup';

interface UnlockPopupProps {
  visible: boolean;
  onUnlocked: () => void;
  /** Called when the sensor no longer opens the generator, only the password. */
  onDisabled: () => void;
  onClose: () => void;
}

/** Asks for the finger (or face) that opens the generator of one-time passwords. */
export const UnlockPopup = ({visible, onUnlocked, onDisabled, onClose}: UnlockPopupProps) => {
  const finish = (isOwner: boolean) => {
    onClose();
    if (isOwner) return onUnlocked();
    onDisabled();
    showError('', i18n(`otp.authenticationScreen.login.${isByFace() ? 'faceID' : 'fingerPrint'}Disabled`));
  };
  return (
    <FingerprintPopup
      visible={visible}
      authenticate={recogniseOwner}
      onAuthenticateSuccess={finish}
      onAttemptFailure={onClose}
      handlePopupDismissed={onClose}
    />
  );
};
