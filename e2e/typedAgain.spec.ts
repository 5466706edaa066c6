import type {Locator, Page} from '@playwright/test';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {expect, test, turnTo} from './fixtures';
import {confirm, passwordOf, speak, words} from './logIn';
import {enterAmount, mainButton} from './transferSteps';
import {en_us} from './texts';

const {paymentScreen, transfer, exceptions} = en_us;

/** As a customer does it: a press into the field, wherever the caret comes to stand, and then the keys. */
const typeInto = async (field: Locator, text: string) => {
  await field.click();
  await field.page().keyboard.type(text);
};

const payButton = (page: Page) => page.getByRole('dialog').getByRole('button').last();

test('who types another card over a copied one pays the one that was typed', async ({
  page,
  context,
  openAs,
}) => {
  const {negar, reza} = outsiders;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs('sara', 'en_us');
  await page.evaluate(text => navigator.clipboard.writeText(text), negar.card.pan);
  await enterAmount(page, 1_500_000, 'en_us');
  const card = page.getByRole('textbox', {name: transfer.destinationCard});
  await expect(card).toHaveValue(negar.card.pan.replace(/(.{4})(?!$)/g, '$1  '));

  await typeInto(card, reza.card.pan);
  await mainButton(page).click();
  await expect(page.getByRole('heading', {name: transfer.receiver})).toBeVisible();
  await expect(page.getByText(reza.card.pan.replace(/(.{4})(?!$)/g, '$1 ')).last()).toBeVisible();

  // It stays, too, for whoever goes back to change the amount.
  const amount = page.getByRole('textbox', {name: transfer.amount}).filter({visible: true});
  await page.keyboard.press('Escape');
  await expect(card).toBeVisible();
  await page.keyboard.press('Escape');
  await typeInto(amount, '0');
  await mainButton(page).click();
  await expect(card).toHaveValue(reza.card.pan.replace(/(.{4})(?!$)/g, '$1  '));
});

test('who has copied the wrong card copies the right one, and pays that', async ({page, context, openAs}) => {
  const {negar, reza} = outsiders;
  const copy = (pan: string) => page.evaluate(text => navigator.clipboard.writeText(text), pan);
  const receiver = page.getByRole('heading', {name: transfer.receiver});
  const card = page.getByRole('textbox', {name: transfer.destinationCard});
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs('sara', 'en_us');
  await copy(negar.card.pan);
  await enterAmount(page, 1_500_000, 'en_us');
  await expect(page.getByText('Negar Ahmadi').first()).toBeVisible();
  await mainButton(page).click();
  await expect(receiver).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(receiver).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(card).toHaveCount(0);
  await copy(reza.card.pan);
  await mainButton(page).click();
  await expect(card).toHaveValue(reza.card.pan.replace(/(.{4})(?!$)/g, '$1  '));
});

/** Nobody sees the slip behind the dots. The bank blocks whoever has sent five wrong ones. */
const pressAgain = async (press: () => Promise<void>, refusal: Locator) => {
  for (let time = 0; time < 5; time++) {
    await press();
    await expect(refusal.last()).toBeVisible();
  }
};

test('a mistyped login is typed again, however often it was sent before', async ({page, open}) => {
  await speak(page, 'en_us');
  await open('narvan');
  await page.getByRole('button', {name: words.en_us.login}).click();
  const password = page.getByLabel('login_form_password_textInput');
  await typeInto(page.getByLabel('login_form_username_textInput'), 'sara');
  await typeInto(password, `${passwordOf('sara')}x`);
  await pressAgain(() => confirm(page), page.getByText(exceptions.login.invalid_credential_error));
  await typeInto(password, passwordOf('sara'));
  await confirm(page);
  await expect(page.getByRole('switch')).toBeVisible();
});

test('so is a second password', async ({page, open, ask}) => {
  await open('gallery');
  await turnTo(page, `en/payment/sara/${passwordOf('sara')}`);
  await page.getByRole('button', {name: 'To deposit', exact: true}).click();
  const second = page.getByRole('textbox', {name: paymentScreen.constraints.secondPassword});
  await typeInto(second, 'wrong');
  await pressAgain(
    () => payButton(page).click(),
    page.getByRole('dialog').getByRole('alert').getByText(exceptions.second_password_error),
  );
  await typeInto(second, DEMO_SECOND_PASSWORD);
  await payButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask('payments')).toHaveLength(1);
});

test('month and year of a card are typed again', async ({page, open, ask}) => {
  await open('gallery');
  await turnTo(page, `en/payment/sara/${passwordOf('sara')}`);
  await page.getByRole('button', {name: 'From anywhere', exact: true}).click();
  await page.getByRole('button', {name: paymentScreen.continue}).first().click();
  const month = page.getByRole('textbox', {name: paymentScreen.month});
  const year = page.getByRole('textbox', {name: paymentScreen.year});
  await typeInto(page.getByRole('textbox', {name: paymentScreen.pin}), DEMO_CARDS.pin);
  await typeInto(page.getByRole('textbox', {name: paymentScreen.cvv2}), DEMO_CARDS.cvv2);
  const printed = [await month.inputValue(), await year.inputValue()] as const;

  await typeInto(month, '0101');
  await payButton(page).click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  expect(await ask('payments')).toEqual([]);
  // From the month, the cursor goes on to the year by itself.
  await typeInto(month, `${printed[0]}14${printed[1]}`);
  await expect(year).toHaveValue(printed[1]);
  await payButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask('payments')).toHaveLength(1);
});
