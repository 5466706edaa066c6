import {biometrics} from '../../platform/biometrics';
import {ownerStore} from '../../platform/ownerStore';
import {secureStore} from '../../platform/secureStore';
import {platformStorage} from '../../platform/storage';
import {GlobalStore} from '../../store/GlobalStore';
import {BiometricUtils} from './BiometricUtils';

jest.mock('../../platform/secureStore');

const SARA = {username: 'sara', password: 'secret'};
const recognise = jest.spyOn(biometrics, 'authenticate');
const read = () => BiometricUtils.getUsernameAndPassword(BiometricUtils.ownerPrompt());

beforeEach(async () => {
  recognise.mockResolvedValue();
  await platformStorage.clear();
  await BiometricUtils.disableFingerPrint();
  GlobalStore.reset();
});

test('another customer who logs in ends the login by fingerprint of the one before', async () => {
  await BiometricUtils.enableFingerPrint('sara', 'secret');
  await BiometricUtils.clearFingerprintIfUsernameChanged('Sara');
  expect(await read()).toEqual(SARA);
  await BiometricUtils.clearFingerprintIfUsernameChanged('reza');
  expect(await read()).toBeUndefined();
});

test('credentials that can’t be kept whole aren’t kept at all', async () => {
  const set = jest.spyOn(secureStore, 'set');
  set.mockImplementation((name, text) =>
    name === 'ownerUsername' ? Promise.reject(new Error('full')) : Promise.resolve(void text),
  );
  await expect(BiometricUtils.enableFingerPrint('sara', 'secret')).rejects.toThrow();
  set.mockRestore();
  expect(await secureStore.get('ownerPassword')).toBeNull();
});

test('the password of an earlier version goes at once; its customer is asked anew until they have decided', async () => {
  await secureStore.set('username', 'sara');
  await secureStore.set('password', 'secret');
  expect(await BiometricUtils.endEarlierLogin()).toBe(true);
  expect(await secureStore.get('password')).toBeNull();
  expect(await BiometricUtils.findBiometricUsername()).toBeUndefined();
  expect(await BiometricUtils.endEarlierLogin()).toBe(true);
  await BiometricUtils.enableFingerPrint('sara', 'secret');
  expect(await BiometricUtils.endEarlierLogin()).toBe(false);
  expect(await read()).toEqual(SARA);
});

test('credentials that another finger has made void are gone', async () => {
  await BiometricUtils.enableFingerPrint('sara', 'secret');
  await ownerStore.remove('ownerPassword');
  expect(await BiometricUtils.findBiometricUsername()).toBe('sara');
  expect(await read()).toBeUndefined();
  expect(await BiometricUtils.findBiometricUsername()).toBeUndefined();
});

test('tells the sensor, or why there is none', async () => {
  GlobalStore.set({key: 'biometricFeature', value: true});
  await platformStorage.setItem('biometricSensor', 'Face ID');
  expect(await BiometricUtils.isBiometricAvailable()).toBe(true);
  expect(GlobalStore.get('biometricsType')).toBe('Face ID');

  await platformStorage.setItem('biometricSensor', 'none');
  await expect(BiometricUtils.getBiometricInfo()).rejects.toMatchObject({
    name: 'FingerprintScannerNotEnrolled',
    type: 'Fingerprint',
  });
  expect(GlobalStore.get('biometricsType')).toBeUndefined();
  expect(GlobalStore.get('biometricsTypeError')).toBe('Fingerprint');
  expect(await BiometricUtils.isBiometricAvailable()).toBe(false);
});

describe('the sensor of the browser', () => {
  beforeAll(() => recognise.mockRestore());

  const touch = (label: string) => document.querySelector<HTMLElement>(`[aria-label="${label}"]`)?.click();
  /** Gives the outcome as a text, so that it can be awaited after the sensor was touched. */
  const start = async (onFailedAttempt?: () => void) => {
    const outcome = biometrics.authenticate({message: 'Touch', cancelLabel: 'Cancel', onFailedAttempt}).then(
      () => 'recognised',
      (failure: Error) => failure.name,
    );
    await new Promise(resolve => setTimeout(resolve));
    return {outcome};
  };

  afterEach(() => expect(document.querySelector('[role="dialog"]')).toBeNull());

  test.each([
    ['sensor_match', 'recognised'],
    ['sensor_cancel', 'UserCancel'],
  ])('ends at %s with %s, after an attempt that didn’t match', async (label, expected) => {
    const onFailedAttempt = jest.fn();
    const {outcome} = await start(onFailedAttempt);
    touch('sensor_no_match');
    expect(onFailedAttempt).toHaveBeenCalledWith(expect.objectContaining({name: 'AuthenticationNotMatch'}));
    touch(label);
    expect(await outcome).toBe(expected);
  });

  test('stops when it is released', async () => {
    const {outcome} = await start();
    BiometricUtils.releaseFingerprintScanner();
    expect(await outcome).toBe('SystemCancel');
  });
});
