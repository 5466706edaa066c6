/*
 * Checks when the owner's finger opens the stored password and the generator, and when the app has
 * to fall back on the password. Tests steer a `phone`: they press what is shown, answer the
 * question for the finger with `showFinger`, and look straight into `kept` and `events`. What is
 * kept outlives `restart`, so a test usually sets the phone up first, then restarts it and watches
 * what the app makes of what it finds. `logInWithFinger` chooses the language, types the password
 * and leaves the rest to `acceptFinger`.
 */
import {setTimeout as wait} from 'node:timers/promises';
import {passwordOf, words} from './logIn';
import {expect, logIn, speakEnglish, test, typePassword} from './phone/journey';
import type {Phone} from './phone/Phone';
import {REFUSALS} from './phone/Sensor';
import {en_us} from './texts';

const {
  billPaymentScreen,
  biometricType,
  drawer,
  exceptions,
  general,
  homeScreen,
  login,
  otp,
  paymentScreen,
  settingMenus,
  update,
} = en_us;
const SARA = 'Sara Mohammadi';

/**
 * Needs a login whose password is typed but not yet confirmed. It returns once the customer's name
 * is shown, so a caller can restart at once without cutting the login short.
 */
const acceptFinger = async (phone: Phone): Promise<void> => {
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  await phone.press('confirm_button');
  await phone.showFinger();
  await phone.find(SARA);
};

const logInWithFinger = async (phone: Phone): Promise<void> => {
  await speakEnglish(phone);
  await typePassword(phone);
  await acceptFinger(phone);
};

/** The password as earlier versions stored it: readable without a finger. */
const keepEarlierPassword = ({kept}: Phone): void => {
  // Written past the app, straight into the store, so the app first meets both entries at the next
  // restart.
  kept.secrets.set('username', 'sara');
  kept.secrets.set('password', passwordOf('sara'));
};

/** The app's own window for the finger must not lie behind the phone's question. */
const expectNoWindow = (phone: Phone): Promise<void> =>
  expect.poll(() => phone.shown).not.toContain(general.close);

test('the password opens to the owner’s finger, and to no finger that was added later', async ({phone}) => {
  await logInWithFinger(phone);
  // Looks through the values, not the keys, so the bare password is noticed under whatever name it
  // is stored.
  expect([...phone.kept.secrets.values()]).not.toContain(passwordOf('sara'));

  phone.restart();
  // After the phone's question is cancelled, no window of the app is left to close.
  await phone.showFinger(REFUSALS.cancelled);
  // Polled, because the window may take a moment to go. `shown` by itself is read at one instant.
  await expectNoWindow(phone);
  await phone.press(biometricType.fingerPrint);
  await phone.showFinger(REFUSALS.locked);
  await phone.find(exceptions.biometrics.fingerprint.DeviceLocked);
  // Back closes the message about the refusal. The button for the finger lies behind it, so the
  // next try waits until the window is gone.
  phone.pressBack();
  await expectNoWindow(phone);
  await phone.press(biometricType.fingerPrint);
  await phone.showFinger(REFUSALS.lockedForGood);
  await phone.find(exceptions.biometrics.fingerprint.FingerprintScannerNotAvailable);
  phone.pressBack();
  await expectNoWindow(phone);
  await phone.press(biometricType.fingerPrint);
  // The stored password has outlived three refusals: cancelled, locked and locked for good. The
  // right finger still opens it.
  await phone.showFinger();
  await phone.find(SARA);

  phone.addFinger();
  phone.restart();
  await phone.find(login.fingerPrintDisabledSecurityReasons);
  // The next line reads the screen once, without polling, so the login page has to be there first.
  await phone.find(words.en_us.login);
  expect(phone.shown).not.toContain(biometricType.fingerPrint);
});

test('whoever leaves the app while the bank answers is asked for the finger when they come back', async ({
  phone,
  order,
  cause,
}) => {
  const leaveAndReturn = async () => {
    phone.leaveApp();
    // The bank answers after 300 ms and the app stays away for 1500 ms, so the answer arrives
    // while nobody is looking. With a shorter absence the customer would be back before it.
    await wait(1500);
    phone.returnToApp();
    await phone.showFinger();
  };
  await order({delay: 300});
  await logInWithFinger(phone);

  phone.restart();
  await phone.find(words.en_us.login);
  await leaveAndReturn();
  await phone.find(SARA);

  // The finger takes the place of a new login here, and the tap on the deposits is carried on
  // afterwards: the list appears without a second tap.
  await cause('expireSessions');
  await phone.press('Deposits');
  await leaveAndReturn();
  await phone.find('Copy Deposit');
  phone.pressBack();

  for (const name of [general.more, drawer.setting, settingMenus.enableFingerPrint.title])
    await phone.press(name);
  await phone.find(login.active);
  await phone.happen('AndroidSwitch', 'topChange', {value: false});
  await phone.find(login.deActive);
  // Switching off took a single tap. Switching on again takes the password first and then the
  // finger, which is asked for on the return.
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  await phone.type(login.password, passwordOf('sara'));
  await phone.press(login.activate);
  await leaveAndReturn();
  await phone.find(login.active);
});

test('after an update no finger logs in whom an earlier version knew by it: they read why, and choose it anew', async ({
  phone,
}) => {
  await logIn(phone);
  await phone.find(SARA);
  keepEarlierPassword(phone);
  phone.restart();
  await phone.find(login.fingerPrintRenewal);
  expect(phone.kept.secrets.has('password')).toBe(false);
  expect(phone.shown).not.toContain(biometricType.fingerPrint);

  // The old password is gone by now, as was just checked, so the notice can't depend on finding
  // it. It has to stay until the finger is chosen anew.
  phone.restart();
  await phone.find(login.fingerPrintRenewal);
  await typePassword(phone);
  await acceptFinger(phone);
  await expect.poll(() => phone.shown).not.toContain(login.fingerPrintRenewal);
  phone.restart();
  await phone.showFinger();
  await phone.find(SARA);
});

test('a face that a photograph can stand for logs nobody in, and the finger does again as soon as it can', async ({
  phone,
}) => {
  await logInWithFinger(phone);
  // Now a readable password lies beside the one behind the finger. With the weak sensor the
  // readable one must go, while the other must stay, or the finger could not log in again below.
  keepEarlierPassword(phone);
  phone.setSensor('weak');
  phone.restart();
  await phone.find(words.en_us.login);
  await expect.poll(() => phone.kept.secrets.has('password')).toBe(false);
  expect(phone.shown).not.toContain(biometricType.fingerPrint);

  phone.setSensor('strong');
  phone.restart();
  await phone.showFinger();
  await phone.find(SARA);
});

test('the phone asks for no finger in front of the screen of a shortcut, or of an update that must be', async ({
  phone,
  order,
}) => {
  await logInWithFinger(phone);
  phone.restart(null, 'kolva-mobileApp.BillPaymentScreen');
  await phone.find(homeScreen.billPayment);
  await order({update: {forceUpdate: true, link: 'https://store.example/app', list: {}}});
  phone.restart();
  await phone.find(update.modalTitle);
  // Asked only once: when the login by finger was switched on.
  const isQuestion = (event: string) => event === `Asked: ${homeScreen.fingerPrintLogin}`;
  // The events reach back over both restarts, so a single question means that neither start asked.
  expect(phone.events.filter(isQuestion)).toHaveLength(1);
});

test('whoever comes back by a shortcut is asked for no finger in front of its screen', async ({
  phone,
  order,
}) => {
  await order({delay: 300});
  await logInWithFinger(phone);
  phone.restart();
  await phone.find(words.en_us.login);
  phone.leaveApp();
  await wait(1500);
  // Marks where the events stand before the return. What is cut off after this point belongs to
  // the return alone, and it has to be empty once the shortcut's screen is there.
  const before = phone.events.length;
  phone.returnToApp('kolva-mobileApp.BillPaymentScreen');
  await phone.find(billPaymentScreen.billId);
  expect(phone.events.slice(before)).toEqual([]);
});

test('the generator opens to the owner’s finger, and to a finger that was added later only with its password', async ({
  phone,
}) => {
  const PIN = '1234';
  const openGenerator = () => phone.press(paymentScreen.otp);
  const typePin = async () => {
    for (const digit of PIN) await phone.press(digit);
  };
  await speakEnglish(phone);
  phone.kept.secrets.set('otpLoginPassword', PIN);
  // Earlier versions switched it on without asking for the finger.
  phone.kept.storage.set('biometricLoginEnable', 'true');
  // The setting says that the finger is on, but no finger was ever asked for. The app treats it as
  // switched off and wants the PIN.
  await openGenerator();
  await phone.find(otp.authenticationScreen.login.fingerPrintDisabled);
  await typePin();

  await phone.press(otp.settingsScreen.title);
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  await phone.showFinger(REFUSALS.cancelled);
  await phone.find(exceptions.biometrics.fingerprint.UserCancel);
  // A cancelled question leaves the finger off, so the switch has to be turned a second time.
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  await phone.showFinger();
  await phone.find(otp.settingsScreen.settingChanges);

  phone.restart();
  await openGenerator();
  // The question has to outlast being covered: the finger shown afterwards still opens the
  // generator.
  await phone.coverQuestion();
  await phone.showFinger();
  await phone.find(otp.mainScreen.activateNewOtp);

  phone.addFinger();
  phone.restart();
  await openGenerator();
  await phone.find(otp.authenticationScreen.login.fingerPrintDisabled);
  await typePin();
  await phone.find(otp.mainScreen.activateNewOtp);
});
