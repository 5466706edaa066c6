import {recogniseOwner} from '../../domain/otp/biometricUnlock';
import {tellBiometricDisabled} from '../login/tellBiometricDisabled';
import {FingerprintPopup} from './FingerprintPopup';

interface UnlockPopupProps {
  visible: boolean;
  onUnlocked: () => void;
  /** From now on only the password opens the generator. */
  onDisabled: () => void;
  onClose: () => void;
}

/** Asks for the finger (or face) that opens the generator of one-time passwords. */
export const UnlockPopup = ({visible, onUnlocked, onDisabled, onClose}: UnlockPopupProps) => {
  const finish = (isOwner: boolean) => {
    onClose();
    if (isOwner) return onUnlocked();
    onDisabled();
    tellBiometricDisabled();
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
