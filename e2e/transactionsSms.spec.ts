/*
 * Checks that the messages about transactions are activated just once, despite double taps or a
 * lost answer, and that a session which ends on the way in still leads to the offer. openFromHome
 * logs in and walks through the settings, and chooseDeposit has to follow before the main button
 * leads to the confirmation. The proof is the bank's own list of requests, because the screen
 * would not show a second activation.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {logIn, logInAgain, type Language} from './logIn';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const ACTIVATION = 'POST notification/mobileBank/activateMessagingSubscription';

const openSubscription = (page: Page, language: Language) =>
  button(page, TEXTS[language].settingMenus.TransactionsSmsActivation.title).click();

const openFromHome = async (page: Page, language: Language) => {
  const {drawer, general} = TEXTS[language];
  await logIn(page, 'sara', language);
  await button(page, general.more).click();
  await button(page, drawer.setting).click();
  await openSubscription(page, language);
};

/**
 * The deposit is found by 310 in either set of digits. The dialog must be gone before the caller
 * presses the button on the screen beneath.
 */
const chooseDeposit = async (page: Page, language: Language) => {
  await button(page, TEXTS[language].transfer.deposit).last().click();
  await page
    .getByRole('dialog')
    .getByRole('button', {name: /310|۳۱۰/})
    .first()
    .click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

for (const language of ['fa_ir', 'en_us'] as Language[]) {
  const {dashboard, general, settingMenus} = TEXTS[language];
  const texts = settingMenus.TransactionsSmsActivation;

  test(`in ${language} the paid messages are activated once, whatever is tapped`, async ({
    page,
    open,
    ask,
  }) => {
    await open('narvan', language);
    await openFromHome(page, language);
    // Without a deposit, this press only brings the request to choose one.
    await page.getByLabel('main_button').click();
    await expect(page.getByText(dashboard.chooseDeposit).first()).toBeVisible();
    await chooseDeposit(page, language);
    // Both this tap and the confirmation are doubled, and the four presses together may cause only
    // one activation request.
    await page.getByLabel('main_button').dblclick();
    await button(page, general.confirm).dblclick();
    await expect(page.getByText(texts.successMsg)).toBeVisible();
    await page.keyboard.press('Escape');
    await openSubscription(page, language);
    await expect(page.getByText(texts.alreadyActivated)).toBeVisible();
    // Once the subscription is active, no button is left to pay for it again.
    await expect(page.getByLabel('main_button')).toHaveCount(0);
    expect((await ask<string[]>('requests')).filter(request => request === ACTIVATION)).toHaveLength(1);
  });
}

test('a session that ends at the door is renewed by the password, and the offer is there', async ({
  page,
  open,
  order,
}) => {
  await open('narvan', 'en_us');
  // Only the call for the subscription's details is named, so the login inside openFromHome still
  // succeeds and the session ends when the subscription opens.
  await order({next: {call: 'getMessagingSubscriptionInfo', outcome: 'sessionExpired'}});
  await openFromHome(page, 'en_us');
  await logInAgain(page);
  await expect(
    page.getByText(en_us.settingMenus.TransactionsSmsActivation.commissionAmount, {exact: true}),
  ).toBeVisible();
});

test('an activation whose answer gets lost is not asked for again', async ({page, open, order, ask}) => {
  await open('narvan', 'en_us');
  await openFromHome(page, 'en_us');
  await chooseDeposit(page, 'en_us');
  await page.getByLabel('main_button').click();
  // The bank carries out the activation although the app hears nothing of it, which is why the
  // screen can say alreadyActivated when it is opened again.
  await order({next: {call: 'activateMessagingSubscription', outcome: 'answerLost'}});
  await button(page, en_us.general.confirm).click();
  await expect(page.getByText(en_us.exceptions.outcomeUnknown)).toBeVisible();
  await openSubscription(page, 'en_us');
  await expect(page.getByText(en_us.settingMenus.TransactionsSmsActivation.alreadyActivated)).toBeVisible();
  await expect(page.getByText(en_us.exceptions.outcomeUnknown)).toHaveCount(0);
  expect((await ask<string[]>('requests')).filter(request => request === ACTIVATION)).toHaveLength(1);
});
