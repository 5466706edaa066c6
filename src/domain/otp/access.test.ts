/*
 * Checks who may see the codes without the generator's password, and that password and secrets are
 * removed together with what depends on them. The tests go through the real profile and password
 * functions, on top of a mocked secure store. Nothing here empties the stores between tests, so
 * the first one has to run before another activates a profile.
 */
import {beginProof} from '../../platform/presence';
import {passwordAsked, passwordGiven} from '../../server/afterPassword';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {isOwnerLoggedIn} from './owner';
import {getPasswordLen, readPassword, setPassword, setPasswordLenInGlobalStore} from './password';
import {addNewOtp, deactivateOtp, readSecret} from './profiles';
import {resetAllOtpConfigs} from './resetAllOtpConfigs';

jest.mock('../../platform/secureStore');

const activate = (otpType: 'MODERN_FIRST_PASSWORD' | 'CARD_SECOND_PASSWORD', cif: string) =>
  addNewOtp({otpType, cif, secretKey: '00', otpLength: 6, otpGenerationPeriod: 60_000});

test('codes without the password that guards them stay closed, and nobody may choose a new one', async () => {
  expect(await readPassword()).toBeUndefined();
  // A stored profile is what turns the missing password from undefined, meaning it may be chosen,
  // into a rejection.
  await activate('MODERN_FIRST_PASSWORD', '1');
  await expect(readPassword()).rejects.toThrow();
});

test('a login opens its own codes, but not those of others on the phone, nor before its second step, nor while its password is asked for', async () => {
  // Completes the proof at once, as recogniseOwner does after the sensor; isOwnerLoggedIn also
  // asks whether the owner is still here.
  beginProof('generator')();
  GlobalStore.set({key: 'loginParams', value: {cif: '1'}});
  await activate('MODERN_FIRST_PASSWORD', '1');
  expect(await isOwnerLoggedIn()).toBe(true);
  GlobalStore.set({key: 'isTemporarySession', value: true});
  expect(await isOwnerLoggedIn()).toBe(false);
  GlobalStore.set({key: 'isTemporarySession', value: false});
  passwordAsked();
  expect(await isOwnerLoggedIn()).toBe(false);
  passwordGiven();
  await activate('CARD_SECOND_PASSWORD', '2');
  // Without a type all owners must be the customer, and "2" isn't "1". With a type only that
  // profile's owner counts.
  expect([await isOwnerLoggedIn(), await isOwnerLoggedIn('MODERN_FIRST_PASSWORD')]).toEqual([false, true]);
});

test('whoever comes back to the app has to open the codes, though the customer is still logged in', async () => {
  GlobalStore.set({key: 'loginParams', value: {cif: '1'}});
  beginProof('generator')();
  expect(await isOwnerLoggedIn('MODERN_FIRST_PASSWORD')).toBe(true);
  for (const visibility of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', {value: visibility, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }
  expect(await isOwnerLoggedIn('MODERN_FIRST_PASSWORD')).toBe(false);
});

test('a type that is deactivated leaves no secret on the phone', async () => {
  await activate('CARD_SECOND_PASSWORD', '1');
  expect(await readSecret('CARD_SECOND_PASSWORD')).toBe('00');
  await deactivateOtp('CARD_SECOND_PASSWORD');
  await expect(readSecret('CARD_SECOND_PASSWORD')).rejects.toThrow();
});

test('while a password can not be removed, it can still be typed', async () => {
  await setPassword('1357');
  setPasswordLenInGlobalStore(4);
  const remove = jest.spyOn(KeyStoreUtils, 'remove').mockRejectedValue(new Error('Locked'));
  await expect(resetAllOtpConfigs()).rejects.toThrow();
  // Both must survive the failed reset, because a typed password is compared with the stored
  // length first.
  expect([await readPassword(), getPasswordLen()]).toEqual(['1357', 4]);
  remove.mockRestore();
  await resetAllOtpConfigs();
  // Undefined also shows that no profiles are left: with one, readPassword would reject.
  expect([await readPassword(), getPasswordLen()]).toEqual([undefined, undefined]);
});
