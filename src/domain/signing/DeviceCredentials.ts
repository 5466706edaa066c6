import {i18n} from '../../i18n/i18n';
import {biometrics} from '../../platform/biometrics';
import {SigningFailure} from './SigningFailure';

/** Ends when the owner of the phone has proved who they are, by the sensor or by what unlocks the phone. */
const checkDeviceCredentials = async (): Promise<void> => {
  try {
    await biometrics.getSensor();
  } catch {
    throw new SigningFailure('deviceCredentialFailed');
  }
  try {
    await biometrics.authenticate({
      message: i18n('homeScreen.fingerPrintLogin'),
      cancelLabel: i18n('general.cancel'),
      acceptsDeviceLock: true,
    });
  } catch {
    throw new SigningFailure('authenticationFailed');
  }
};

export const DeviceCredentials = {checkDeviceCredentials};
