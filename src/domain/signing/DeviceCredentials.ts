import {i18n} from '../../i18n/i18n';
import {BiometricFailure, biometrics} from '../../platform/biometrics';
import type {BiometricFailureName} from '../../platform/biometrics/types';
import {ownerPrompt} from '../biometrics/sensor';
import {SigningFailure} from './SigningFailure';

/** The phone has no lock by which anybody could prove to be its owner. */
const WITHOUT_LOCK: readonly BiometricFailureName[] = [
  'FingerprintScannerNotEnrolled',
  'FingerprintScannerNotAvailable',
  'FingerprintScannerNotSupported',
  'PasscodeNotSet',
];

/** Ends when the owner of the phone has proved who they are, by the sensor or by what unlocks the phone. */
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
