import {passwordOf, words} from './logIn';
import {expect, test, typePassword} from './phone/journey';
import type {Phone} from './phone/Phone';
import {REFUSALS} from './phone/Sensor';
import {en_us} from './texts';

const {biometricType, exceptions, general, login} = en_us;
const SARA = 'Sara Mohammadi';

const acceptFinger = async (phone: Phone): Promise<void> => {
  await typePassword(phone);
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  await phone.press('confirm_button');
  await phone.showFinger();
  await phone.find(SARA);
};

/** The app's own, behind the phone's question. */
const expectNoWindow = (phone: Phone): Promise<void> =>
  expect.poll(() => phone.shown).not.toContain(general.close);

test('the password opens to the owner’s finger, and to no finger that was added later', async ({phone}) => {
  await acceptFinger(phone);
  expect([...phone.kept.secrets.values()]).not.toContain(passwordOf('sara'));

  phone.restart();
  // Whoever cancels the phone's question has nothing more to close.
  await phone.showFinger(REFUSALS.cancelled);
  await expectNoWindow(phone);
  await phone.press(biometricType.fingerPrint);
  await phone.showFinger(REFUSALS.locked);
  await phone.find(exceptions.biometrics.fingerprint.DeviceLocked);
  phone.pressBack();
  await expectNoWindow(phone);
  await phone.press(biometricType.fingerPrint);
  await phone.showFinger();
  await phone.find(SARA);

  phone.addFinger();
  phone.restart();
  await phone.find(login.fingerPrintDisabledSecurityReasons);
  await phone.find(words.en_us.login);
  expect(phone.shown).not.toContain(biometricType.fingerPrint);
});

test('whoever logs in by finger since an earlier version goes on, and types nothing', async ({phone}) => {
  phone.kept.secrets.set('username', 'sara');
  phone.kept.secrets.set('password', passwordOf('sara'));
  phone.restart();
  await phone.showFinger();
  await phone.find('سارا محمدی');
  expect(phone.kept.secrets.has('password')).toBe(false);
  phone.restart();
  await phone.showFinger();
  await phone.find('سارا محمدی');
});

test('a face that a photograph can stand for logs nobody in', async ({phone}) => {
  await acceptFinger(phone);
  phone.keepOnlyWeakSensor();
  phone.restart();
  await phone.find(words.en_us.login);
  expect(phone.shown).not.toContain(biometricType.fingerPrint);
});
