import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';
import {Platform} from 'react-native';
import {inFront} from '../inFront';
import {inPhoneWindow} from '../presence';
import {BiometricFailure, type BiometricFailureName, type Biometrics, type SensorType} from './types';

export {BiometricFailure} from './types';

const FAILURES: Partial<Record<LocalAuthenticationError, BiometricFailureName>> = {
  not_enrolled: 'FingerprintScannerNotEnrolled',
  not_available: 'FingerprintScannerNotAvailable',
  lockout: 'DeviceLocked',
  passcode_not_set: 'PasscodeNotSet',
  user_cancel: 'UserCancel',
  user_fallback: 'UserFallback',
  system_cancel: 'SystemCancel',
  app_cancel: 'SystemCancel',
  authentication_failed: 'AuthenticationFailed',
};

/** Android doesn't tell which sensor it is going to use. If the phone has both, we call it the fingerprint reader. */
const findSensor = async (): Promise<SensorType | undefined> => {
  const types = await supportedAuthenticationTypesAsync();
  if (types.includes(AuthenticationType.FINGERPRINT))
    return Platform.OS === 'ios' ? 'Touch ID' : 'Fingerprint';
  return types.length > 0 ? 'Face ID' : undefined;
};

/** On an iPhone every sensor is strong, and one that is locked after failed attempts still counts as enrolled. */
const isEnrolled = async (): Promise<boolean> =>
  Platform.OS === 'ios'
    ? isEnrolledAsync()
    : (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG;

/**
 * Android 9 and 10 can't ask for "a strong sensor or the phone's PIN". Where there is a strong sensor we ask for that
 * alone; otherwise for "any sensor or the PIN".
 */
const asksForEither = Platform.OS !== 'android' || Platform.Version < 28 || Platform.Version > 29;

export const biometrics: Biometrics = {
  getSensor: async () => {
    const sensor = await findSensor();
    if (!sensor || !(await hasHardwareAsync())) throw new BiometricFailure('FingerprintScannerNotSupported');
    if (!(await isEnrolled())) throw new BiometricFailure('FingerprintScannerNotEnrolled', sensor);
    return sensor;
  },

  authenticate: async ({message, cancelLabel, acceptsDeviceLock = false}) => {
    await inFront();
    const mayTakePin = acceptsDeviceLock && (asksForEither || !(await isEnrolled()));
    const result = await inPhoneWindow(() =>
      authenticateAsync({
        promptMessage: message,
        cancelLabel,
        disableDeviceFallback: !mayTakePin,
        biometricsSecurityLevel: mayTakePin && !asksForEither ? 'weak' : 'strong',
        fallbackLabel: mayTakePin ? undefined : '',
      }),
    );
    if (result.success) return;
    throw new BiometricFailure(
      FAILURES[result.error] ?? 'FingerprintScannerUnknownError',
      await findSensor(),
    );
  },

  release: () => {
    if (Platform.OS === 'android') void cancelAuthenticate();
  },
};
