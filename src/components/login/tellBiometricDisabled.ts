import {showError} from '../../core/overlays/show';
import {isByFace} from '../../domain/biometrics/sensor';
import {i18n} from '../../i18n/i18n';

/** Nobody logs in by fingerprint or face any longer, perhaps for a reason that has a text. */
export const tellBiometricDisabled = (reason = ''): void =>
  showError(
    '',
    `${reason} ${i18n(`login.${isByFace() ? 'faceID' : 'fingerPrint'}DisabledSecurityReasons`)}`.trim(),
  );
