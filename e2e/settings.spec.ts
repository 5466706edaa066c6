/*
 * Walks through the settings: user name, both passwords, calendar, the bank's note and the profile
 * with its logout. Most checks go past the message on the screen and log in again, as that alone
 * shows what the bank now accepts. `openSetting` leads into a form, and `logOut` or
 * `leaveSettings` leads back to the login page, depending on whether the form is still open. Two
 * tests lose the bank's answer on purpose, so that a change holds without the app knowing it.
 */
import type {Page} from '@playwright/test';
import {demoNote} from '../bank/data/note';
import {DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {jalaliDay} from '../src/util/calendar';
import {convertNumbersToPersian} from '../src/util/digits';
import {expect, test} from './fixtures';
import {acceptFinger, logIn, passwordOf, typePassword, words, type Language} from './logIn';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const CUSTOMERS = {
  fa_ir: {sara: 'سارا محمدی', arash: 'آرش کریمی', cif: '۵۸۲۰۱۴۷'},
  en_us: {sara: 'Sara Mohammadi', arash: 'Arash Karimi', cif: '5820147'},
};
/** The calendar that isn't the usual one of the language, and this year in it. */
const OTHER_CALENDARS = {
  fa_ir: {
    title: 'فارسی',
    other: 'gregorian',
    year: convertNumbersToPersian(String(new Date().getFullYear())),
  },
  en_us: {title: 'English', other: 'jalali', year: String(jalaliDay(new Date()).year)},
} as const;
/**
 * It must differ from the customer's present password, since the tests tell old and new apart by
 * which one still logs in.
 */
const NEW_PASSWORD = 'Better#5678';

/**
 * These labels aren't translated, so the same names find the fields in both languages.
 */
const field = (page: Page, name: string) => page.getByLabel(`${name}_textInput`, {exact: true});

/** Opens an entry of the settings from the home screen of the "basic" theme. */
const openSetting = async (page: Page, language: Language, entry: keyof typeof en_us.settingMenus) => {
  const {drawer, general, settingMenus} = TEXTS[language];
  await button(page, general.more).click();
  await button(page, drawer.setting).click();
  await button(page, settingMenus[entry].title).click();
};

/**
 * Serves the login password and the second password alike, as both forms use the same labels. The
 * trial click waits until the button could be pressed but doesn't press it, so nothing is typed
 * into a form that is still closed. The new password is entered twice without a mistake, so a
 * refusal is about `current`.
 */
const changePassword = async (page: Page, current: string) => {
  // After a refusal the form opens again a moment later than its message.
  await page.getByLabel('main_button').click({trial: true});
  await field(page, 'current_password').fill(current);
  await field(page, 'new_password').fill(NEW_PASSWORD);
  await field(page, 'repeat_new_password').fill(NEW_PASSWORD);
  await page.getByLabel('main_button').click();
};

/** From the settings back to the login page. */
const leaveSettings = async (page: Page, language: Language) => {
  const {drawer, general} = TEXTS[language];
  // Waiting for the heading makes sure that the settings are in view. Otherwise the back button of
  // the screen being left could be pressed.
  await expect(page.getByRole('heading', {name: drawer.setting})).toBeVisible();
  await button(page, general.back).click();
  await button(page, general.more).click();
  await button(page, drawer.logout).click();
  await expect(button(page, words[language].login)).toBeVisible();
};

/** From a screen that was opened from the settings back to the login page. */
const logOut = async (page: Page, language: Language) => {
  // One step back from the form to the settings; the rest is the same as when the app has returned
  // there by itself.
  await button(page, TEXTS[language].general.back).click();
  await leaveSettings(page, language);
};

test('after a change of the user name without an answer, the login page says how to find out', async ({
  page,
  openAs,
  order,
}) => {
  // The locator is defined before the message exists and is looked up at each check. In this test
  // its name hides the imported `words`.
  const words = page.getByRole('alert').filter({hasText: en_us.exceptions.credentials.outcomeUnknown});
  await openAs('sara', 'en_us');
  await openSetting(page, 'en_us', 'changeUsername');
  await field(page, 'current_username').fill('sara');
  await field(page, 'new_username').fill('sara.new');
  await order({next: {call: 'account/changeUserName', outcome: 'answerLost'}});
  await page.getByLabel('main_button').click();
  await expect(words).toBeVisible();
  // The new name is accepted, so the bank had made the change although its answer was lost. The
  // password is still the old one.
  await typePassword(page, 'sara.new', passwordOf('sara'), 'en_us');
  await expect(button(page, en_us.general.more)).toBeVisible();
  // Once the login has settled the question, the warning has to go.
  await expect(words).toHaveCount(0);
});

for (const language of ['fa_ir', 'en_us'] as Language[]) {
  const {bankNote, drawer, exceptions, login} = TEXTS[language];
  const {sara, arash, cif} = CUSTOMERS[language];

  test(`in ${language} the profile tab leads out of the bank, and nothing of the customer stays`, async ({
    page,
    openAs,
  }) => {
    await openAs('sara', language, 'sepidar');
    await page.getByRole('tab').last().click();
    await expect(page.getByRole('heading', {name: sara})).toBeVisible();
    await expect(page.getByText(cif)).toBeVisible();
    await button(page, drawer.logout).click();
    await expect(button(page, words[language].login)).toBeVisible();
    // Looks at the text of the whole page, hidden parts included, so a screen that was merely
    // covered would be noticed as well.
    await expect(page.locator('body')).not.toContainText(new RegExp(`${sara}|${cif}`));

    await logIn(page, 'arash', language);
    await page.getByRole('tab').last().click();
    await expect(page.getByRole('heading', {name: arash})).toBeVisible();
    await expect(page.getByText(drawer.firstLoginMessage)).toBeVisible();
    // Repeated after another customer's login, because leftovers of the first one could come back
    // when the same screens are drawn again.
    await expect(page.locator('body')).not.toContainText(new RegExp(`${sara}|${cif}`));
  });

  test(`in ${language} dates follow the calendar, also after a restart`, async ({page, open, openAs}) => {
    // The year is worked out when the tests start, so the expectation moves along with time. It is
    // the Gregorian year in Persian digits for Persian, and the Jalali year in Latin digits for
    // English.
    const {title, other, year} = OTHER_CALENDARS[language];
    const date = page.getByText(year);
    await openAs('sara', language);
    await openSetting(page, language, 'calendar');
    // The other calendar's year must be absent at first, or finding it later would prove nothing.
    await expect(date).toHaveCount(0);
    await page.getByRole('radiogroup', {name: title}).getByRole('radio', {name: login[other]}).click();
    await expect(date).toBeVisible();
    // Opened anew without naming a language: the calendar now has to come from what the app has
    // kept.
    await open('narvan');
    await expect(date).toBeVisible();
  });

  test(`in ${language} the new password holds from the next login on`, async ({page, openAs}) => {
    await openAs('sara', language);
    await openSetting(page, language, 'changePassword');
    await changePassword(page, 'a guess');
    await expect(page.getByText(exceptions.login.invalid_old_password_error).first()).toBeVisible();
    await changePassword(page, passwordOf('sara'));
    // Two matches at first: the passing notice and the text above the form.
    await expect(page.getByText(login.changePasswordSuccess)).toHaveCount(2);
    await expect(field(page, 'new_password')).toHaveValue('');
    // The notice goes; above the empty form it still says so.
    await expect(page.getByText(login.changePasswordSuccess)).toHaveCount(1);
    // The success has taken the place of the usual hint. The first character typed afterwards
    // brings the hint back.
    await expect(page.getByText(login.enterChangePassInfo)).toHaveCount(0);
    await field(page, 'current_password').pressSequentially('x');
    await expect(page.getByText(login.enterChangePassInfo)).toBeVisible();

    await logOut(page, language);
    // The old password is tried first and must be refused; accepting the new one alone wouldn't
    // show that the old one is void.
    await typePassword(page, 'sara', passwordOf('sara'), language);
    await expect(page.getByText(exceptions.login.invalid_credential_error)).toBeVisible();
    await typePassword(page, 'sara', NEW_PASSWORD, language);
    await expect(page.getByRole('heading', {name: sara})).toBeVisible();
  });

  test(`in ${language} the bank’s note can be read in full`, async ({page, openAs, order}) => {
    // The note has to be with the bank before the customer logs in, as the home screen offers it
    // right away.
    await order({note: demoNote});
    await openAs('sara', language);
    await button(page, bankNote.buttons.readMore).click();
    await expect(page.getByText(demoNote[language])).toBeVisible();
  });
}

test('when no answer comes to a new password, it may hold already, and the finger brings the old one no more', async ({
  page,
  open,
  order,
  ask,
}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  // Turns on the login by finger, which depends on the password that is about to change.
  await acceptFinger(page);
  await openSetting(page, 'en_us', 'changePassword');
  await order({next: {call: 'account/changePassword', outcome: 'answerLost'}});
  await changePassword(page, passwordOf('sara'));
  await expect(page.getByText(en_us.exceptions.credentials.outcomeUnknown)).toBeVisible();
  const requests = await ask<string[]>('requests');
  // A single request shows that the app doesn't repeat a change whose outcome it can't know. A
  // repetition would send a current password that no longer holds.
  expect(requests.filter(request => request.endsWith('changePassword'))).toHaveLength(1);
  await leaveSettings(page, 'en_us');
  // `leaveSettings` has already waited for the login button, so the page is drawn and the finger
  // is really missing from it.
  await expect(button(page, en_us.biometricType.fingerPrint)).toHaveCount(0);
  await typePassword(page, 'sara', NEW_PASSWORD, 'en_us');
  await expect(page.getByRole('heading', {name: CUSTOMERS.en_us.sara})).toBeVisible();
});

test('the second password can be changed, and the finger still logs in', async ({page, open}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await acceptFinger(page);
  await openSetting(page, 'en_us', 'changeSecondPassword');
  // The login password isn't the second password, so it is refused as the current one here.
  await changePassword(page, passwordOf('sara'));
  await expect(page.getByText(en_us.exceptions.login.invalid_old_password_error).first()).toBeVisible();
  await changePassword(page, DEMO_SECOND_PASSWORD);
  await expect(page.getByText(en_us.login.changePasswordSuccess).first()).toBeVisible();

  await open('narvan');
  // The finger still works after the restart, since the login password that it stands for hasn't
  // changed.
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();
});

test('the user name can be changed', async ({page, openAs}) => {
  await openAs('sara', 'en_us');
  await openSetting(page, 'en_us', 'changeUsername');
  // Fills both fields on each call, so it can be used again straight after a refusal.
  const rename = async (current: string, next: string) => {
    await field(page, 'current_username').fill(current);
    await field(page, 'new_username').fill(next);
    await page.getByLabel('main_button').click();
  };
  // That name belongs to another customer, so the bank refuses it and the form stays usable.
  await rename('sara', 'arash');
  await expect(page.getByText(en_us.exceptions.signup.duplicate_entity_error).first()).toBeVisible();
  // The space at the end is deliberate. The login below uses the name without it, so it must be
  // dropped on the way.
  await rename('sara', 'sara.m ');
  await expect(page.getByText(en_us.login.changeUsernameSuccess)).toHaveCount(2);
  await logOut(page, 'en_us');
  await typePassword(page, 'sara.m', passwordOf('sara'), 'en_us');
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();
});
