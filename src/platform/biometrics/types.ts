export type SensorType = 'Fingerprint' | 'Touch ID' | 'Face ID';

/** Each name has a message for the customer in the texts under "exceptions.biometrics". */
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

/** Why the authentication failed. */
export class BiometricFailure extends Error {
  constructor(
    override readonly name: BiometricFailureName,
    /** Missing when the device has no sensor or it isn't known which one was used. */
    readonly type?: SensorType,
  ) {
    super(name);
  }
}

export interface BiometricPrompt {
  message: string;
  cancelLabel: string;
  /** The customer may also use the PIN or pattern that unlocks the device. */
  acceptsDeviceLock?: boolean;
  /** Called for each attempt that doesn't match. Phones don't report single attempts, only the browser does. */
  onFailedAttempt?(failure: BiometricFailure): void;
}

/** All methods reject with a `BiometricFailure`. */
export interface Biometrics {
  /** The sensor, if it can be used now. Weak ones, such as face recognition that accepts a photograph, are refused. */
  getSensor(): Promise<SensorType>;
  /** Resolves when the owner of the device was recognised. */
  authenticate: (prompt: BiometricPrompt) => Promise<void>;
  /** Stops an authentication that is running. */
  release: () => void;
}
