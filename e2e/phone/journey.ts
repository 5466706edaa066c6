import {readFileSync} from 'node:fs';
import path from 'node:path';
import {SERVER_URL} from '../../builds/narvan.json';
import {scriptIn} from '../../tools/exportApp';
import {expect, test as base} from '../fixtures';
import {passwordOf, words} from '../logIn';
import {en_us, fa_ir} from '../texts';
import {Phone} from './Phone';

export {expect};

/** A journey on a phone, which must find nothing missing there. */
export const test = base.extend<{phone: Phone}>({
  phone: async ({bank}, provide) => {
    const code = readFileSync(scriptIn(path.resolve(__dirname, '../../dist/android/android')), 'utf8');
    const phone = new Phone(code, address => address.replace(SERVER_URL, `${bank.address}/`));
    await provide(phone);
    phone.turnOff();
    expect(phone.faults).toEqual([]);
  },
});

const OFFER = en_us.otp.authenticationScreen.loginConfig.activateBiometricLoginWith.replace(
  '%BIOMETRIC_TYPE%',
  en_us.biometricType.fingerPrint,
);

/** The phone begins with Persian. */
export const speakEnglish = async (phone: Phone): Promise<void> => {
  for (const name of [fa_ir.general.settings, fa_ir.login.changeLanguage, 'English']) await phone.press(name);
};

/** From the login page to the home screen, on a phone that has offered the login by fingerprint before. */
export const logInAnew = async (phone: Phone): Promise<void> => {
  await phone.press(words.en_us.login);
  await phone.type('login_form_username_textInput', 'sara');
  await phone.type('login_form_password_textInput', passwordOf('sara'));
  await phone.press('confirm_button');
};

/** From the login page to the offer of the login by fingerprint. */
export const typePassword = async (phone: Phone): Promise<void> => {
  await logInAnew(phone);
  await phone.find(OFFER);
};

export const logIn = async (phone: Phone): Promise<void> => {
  await speakEnglish(phone);
  await typePassword(phone);
  await phone.press('confirm_button');
};
