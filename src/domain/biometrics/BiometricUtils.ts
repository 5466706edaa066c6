import {biometrics} from '../../platform/biometrics';
import * as credentials from './credentials';
import * as sensor from './sensor';

/** The login by fingerprint or face. */
export const BiometricUtils = {
  ...sensor,
  ...credentials,
  releaseFingerprintScanner: biometrics.release,
};
