export type SensorType = 'Fingerprint' | 'Touch ID' | 'Face ID';

/** Each name has its text in the tables, under "exceptions.biometrics". */
export type BiometricFailureName =
  | 'FingerprintScannerNotEnrolled'
  | 'FingerprintScannerNotAvailable'
  | 'FingerprintScannerNotSupported'
  | 'FingerprintScannerUnknownError'
  | 'DeviceLocked'
  | 'AuthenticationNotMatch'
  | 'PasscodeNotSet'
  | 'SystemCancel'
  | 'UserFallback'
  | 'UserCancel'
  | 'AuthenticationFailed';

/** Why nobody was recognised. */
export class BiometricFailure extends Error {
  constructor(
    override readonly name: BiometricFailureName,
    /** Missing when the device has no sensor. */
    readonly type?: SensorType,
  ) {
    super(name);
  }
}

export interface BiometricPrompt {
  message: string;
  cancelLabel: string;
  /** The PIN or pattern that unlocks the device will do as well. */
  acceptsDeviceLock?: boolean;
  /** Told of each attempt that doesn't match, where the phone doesn't keep them to itself. */
  onFailedAttempt?(failure: BiometricFailure): void;
}

/** Everything here that fails, fails with a `BiometricFailure`. */
export interface Biometrics {
  /** The sensor, when it can be used now. One that a photograph opens can't. */
  getSensor(): Promise<SensorType>;
  /** Ends when the owner of the device was recognised. */
  authenticate: (prompt: BiometricPrompt) => Promise<void>;
  /** Stops an authentication that is running. */
  release: () => void;
}
