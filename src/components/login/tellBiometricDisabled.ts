import {showError} from '../../core/overlays/show';
import {isByFace} from '../../domain/biometrics/sensor';
import {i18n} from '../../i18n/i18n';

/** Says that the login by fingerprint or face is switched off now. `reason` comes first in the text. */
export const tellBiometricDisabled = (reason = ''): void =>
  showError(
    '',
    `${reason} ${i18n(`login.${isByFace() ? 'faceID' : 'fingerPrint'}DisabledSecurityReasons`)}`.trim(),
  );
