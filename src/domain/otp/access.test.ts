import {passwordAsked, passwordGiven} from '../../server/afterPassword';
import {GlobalStore} from '../../store/GlobalStore';
import {isOwnerLoggedIn} from './owner';
import {readPassword} from './password';
import {addNewOtp, deactivateOtp, readSecret} from './profiles';

jest.mock('../../platform/secureStore');

const activate = (otpType: 'MODERN_FIRST_PASSWORD' | 'CARD_SECOND_PASSWORD', cif: string) =>
  addNewOtp({otpType, cif, secretKey: '00', otpLength: 6, otpGenerationPeriod: 60_000});

test('codes without the password that guards them stay closed, and nobody may choose a new one', async () => {
  expect(await readPassword()).toBeUndefined();
  await activate('MODERN_FIRST_PASSWORD', '1');
  await expect(readPassword()).rejects.toThrow();
});

test('a login opens its own codes, but not those of others on the phone, nor before its second step, nor while its password is asked for', async () => {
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
  expect([await isOwnerLoggedIn(), await isOwnerLoggedIn('MODERN_FIRST_PASSWORD')]).toEqual([false, true]);
});

test('a type that is deactivated leaves no secret on the phone', async () => {
  await activate('CARD_SECOND_PASSWORD', '1');
  expect(await readSecret('CARD_SECOND_PASSWORD')).toBe('00');
  await deactivateOtp('CARD_SECOND_PASSWORD');
  await expect(readSecret('CARD_SECOND_PASSWORD')).rejects.toThrow();
});
