import {expect, type Page} from '@playwright/test';
import {demoCustomers} from '../bank/customers';

/** The texts that the journeys of the login look for, in both languages. */
export const words = {
  fa_ir: {login: 'ورود به حساب کاربری', signIn: 'ورود', cancel: 'انصراف', password: 'رمز عبور'},
  en_us: {login: 'Log in to your account', signIn: 'Log in', cancel: 'Cancel', password: 'Password'},
} as const;

export type Language = keyof typeof words;

export const passwordOf = (username: string): string =>
  demoCustomers.find(customer => customer.username === username)?.password ?? '';

/** The next page that opens is in the language. */
export const speak = async (page: Page, language: Language): Promise<void> => {
  await page.addInitScript(locale => {
    if (localStorage.getItem('currentLocale') !== null) return;
    localStorage.setItem('currentLocale', locale);
    localStorage.setItem('isRtl', String(locale === 'fa_ir'));
  }, language);
};

export const confirm = (page: Page): Promise<void> => page.getByLabel('confirm_button').click();

/** Types name and password into the sheet of the login page, and confirms them. */
export const typePassword = async (
  page: Page,
  username: string,
  password = passwordOf(username),
  language: Language = 'fa_ir',
): Promise<void> => {
  const form = page.getByRole('dialog', {name: words[language].login});
  if (!(await form.isVisible())) await page.getByRole('button', {name: words[language].login}).click();
  await form.getByLabel('login_form_username_textInput').fill(username);
  await form.getByLabel('login_form_password_textInput').fill(password);
  await confirm(page);
};

/** Logs in from the login page, and declines the login by fingerprint that a first login offers. */
export const logIn = async (page: Page, username = 'sara', language: Language = 'fa_ir'): Promise<void> => {
  await typePassword(page, username, undefined, language);
  await expect(page.getByRole('switch')).toBeVisible();
  await confirm(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Only the login page has this button. Other entries are on the home screen, too.
  await expect(page.getByRole('button', {name: words[language].login})).toHaveCount(0);
};

/** Takes the offer to log in by fingerprint from now on, as the owner of the phone. */
export const acceptFinger = async (page: Page): Promise<void> => {
  await page.getByRole('switch').click();
  await confirm(page);
  await page.getByLabel('sensor_match').click();
};

/** Ends the session of a customer who is at home. They are asked for the password as soon as the app asks the bank. */
export const endSession = async (
  page: Page,
  cause: (what: 'expireSessions') => Promise<void>,
): Promise<void> => {
  await cause('expireSessions');
  // The click may fail: if the home screen has asked the bank by itself, the password sheet covers it already.
  await page
    .getByRole('button', {name: 'Cards', exact: true})
    .click({timeout: 3000})
    .catch(() => undefined);
  await expect(page.getByRole('textbox', {name: words.en_us.password})).toBeVisible();
};

/** Sara's session has ended, and the app asks for her password alone. */
export const logInAgain = async (page: Page, language: Language = 'en_us'): Promise<void> => {
  await page.getByRole('textbox', {name: words[language].password}).fill(passwordOf('sara'));
  await page.getByRole('button', {name: words[language].signIn, exact: true}).click();
};
