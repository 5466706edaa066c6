import {showInfo} from '../../core/overlays/show';
import {NEW_CREDENTIALS} from '../../core/signIn/session';
import {endEarlierLogin} from '../../domain/biometrics/credentials';
import {isBiometricAvailable, isByFace} from '../../domain/biometrics/sensor';
import {i18n} from '../../i18n/i18n';

/**
 * Tells customers who logged in by fingerprint or face before an app update why they have to type their password now.
 */
export const explainEarlierLogin = async (): Promise<void> => {
  if (!(await endEarlierLogin()) || !(await isBiometricAvailable())) return;
  const text = i18n(`login.${isByFace() ? 'faceID' : 'fingerPrint'}Renewal`);
  showInfo('', text, {autoHide: false, about: NEW_CREDENTIALS});
};
