import {i18n} from '../../i18n/i18n';
import {BiometricFailure, biometrics} from '../../platform/biometrics';
import type {BiometricFailureName} from '../../platform/biometrics/types';
import {ownerPrompt} from '../biometrics/sensor';
import {SigningFailure} from './SigningFailure';

/** Errors which mean that the phone has no lock, so that nobody can prove to be its owner. */
const WITHOUT_LOCK: readonly BiometricFailureName[] = [
  'FingerprintScannerNotEnrolled',
  'FingerprintScannerNotAvailable',
  'FingerprintScannerNotSupported',
  'PasscodeNotSet',
];

/**
 * Asks the owner of the phone to prove who they are, by the sensor or the screen lock. Rejects with a
 * `SigningFailure`.
 */
const checkDeviceCredentials = async (): Promise<void> => {
  try {
    await biometrics.authenticate({
      ...ownerPrompt(),
      message: i18n('digitalSigning.proveOwner'),
      acceptsDeviceLock: true,
    });
  } catch (error) {
    const hasNoLock = error instanceof BiometricFailure && WITHOUT_LOCK.includes(error.name);
    throw new SigningFailure(hasNoLock ? 'deviceCredentialFailed' : 'authenticationFailed');
  }
};

export const DeviceCredentials = {checkDeviceCredentials};
