import type {Page} from '@playwright/test';
import {printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {logIn, speak} from './logIn';
import {en_us, fa_ir} from './texts';

const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const confirmInSheet = (page: Page) => page.getByRole('dialog').getByRole('button').last();

test('somebody from the phone’s contacts gets one charge from a deposit, though an answer is lost', async ({
  page,
  open,
  order,
  ask,
}) => {
  const {topUp, paymentScreen, general, exceptions} = fa_ir;
  await speak(page, 'fa_ir');
  await open('narvan');
  await logIn(page, 'sara', 'fa_ir');
  await button(page, 'خرید شارژ').click();
  await button(page, topUp.getSimFromContact).click();
  await page.getByLabel('contacts_deny').click();
  await button(page, topUp.allowContactsAccess).click();
  await page.getByLabel('contacts_allow').click();
  await page.getByRole('textbox', {name: general.search}).fill('ali');
  await page.getByRole('button', {name: 'Ali Amini'}).click();

  await page.getByRole('button', {name: '۵۰,۰۰۰'}).click();
  await button(page, topUp.purchase).click();
  await expect(page.getByRole('dialog')).toContainText('۵۵,۰۰۰');
  await button(page, general.confirm).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('tab', {name: fa_ir.accountInfoScreen.deposits}).click();
  await confirmInSheet(page).click();
  await sheet
    .getByRole('textbox', {name: paymentScreen.constraints.secondPassword})
    .fill(DEMO_SECOND_PASSWORD);
  await order({next: {call: 'payments/topup/deposit/pay', outcome: 'answerLost'}});
  await confirmInSheet(page).click();
  await expect(sheet).toContainText(exceptions.outcomeUnknown);
  await confirmInSheet(page).click();
  await expect(page.getByRole('heading', {name: topUp.successStatusReceipt})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 55_000, destination: '+989123456789'}]);
});

test('before login a card pays for a number that is typed', async ({page, open, ask}) => {
  const {topUp, paymentScreen, general, exceptions} = en_us;
  await speak(page, 'en_us');
  await open('narvan');
  await button(page, 'Top-up').click();
  const number = page.getByRole('textbox', {name: topUp.simNumber});
  await number.fill('0712');
  await expect(page.getByRole('alert')).toContainText(exceptions.phoneNumberError);
  await number.fill('09351112233');
  await page.getByRole('button', {name: '20,000 Rial'}).click();
  // One digit less is nobody's number.
  await number.fill('0935111223');
  await expect(button(page, topUp.purchase)).toHaveCount(0);
  await number.fill('09351112233');
  await page.getByRole('button', {name: '20,000 Rial'}).click();
  await button(page, topUp.purchase).click();
  await button(page, general.confirm).click();

  const sheet = page.getByRole('dialog');
  const {pan, expires} = outsiders.reza.card;
  await sheet.getByRole('textbox').first().fill(pan);
  await expect(page.getByText('Reza Mohammadi')).toBeVisible();
  await confirmInSheet(page).click();
  await sheet.getByRole('button', {name: paymentScreen.continue}).click();
  await sheet.getByRole('textbox', {name: paymentScreen.pin}).fill(DEMO_CARDS.pin);
  await sheet.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
  await sheet.getByRole('textbox', {name: paymentScreen.month}).fill(printedExpiry(expires).slice(2));
  await sheet.getByRole('textbox', {name: paymentScreen.year}).fill(printedExpiry(expires).slice(0, 2));
  await confirmInSheet(page).click();
  await expect(page.getByRole('heading', {name: topUp.successStatusReceipt})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 22_000, source: pan, destination: '09351112233'}]);
});
