import {platformStorage} from '../storage';
import {showSensor} from './sensorPanel';
import {BiometricFailure, type Biometrics, type SensorType} from './types';

export {BiometricFailure} from './types';

/** The browser plays a phone with a fingerprint reader. Tests store "Face ID" or "none" here to change that. */
const KEY = 'biometricSensor';

let running: {stop(): void} | undefined;

const getSensor = async (): Promise<SensorType> => {
  const chosen = await platformStorage.getItem(KEY);
  if (chosen === 'none') throw new BiometricFailure('FingerprintScannerNotEnrolled', 'Fingerprint');
  return chosen === 'Face ID' ? chosen : 'Fingerprint';
};

const release = (): void => {
  running?.stop();
  running = undefined;
};

export const biometrics: Biometrics = {
  getSensor,

  authenticate: async prompt => {
    const sensor = await getSensor();
    release();
    return new Promise((resolve, reject) => {
      const fail = (name: BiometricFailure['name']) => reject(new BiometricFailure(name, sensor));
      running = showSensor(prompt, {
        onMatch: () => {
          resolve();
          release();
        },
        onOther: () => prompt.onFailedAttempt?.(new BiometricFailure('AuthenticationNotMatch', sensor)),
        onCancel: () => {
          fail('UserCancel');
          release();
        },
        onStop: () => fail('SystemCancel'),
      });
    });
  },

  release,
};
