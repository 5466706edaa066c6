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

test('before login a card pays a traffic fine, and the same fine is not paid twice', async ({
  page,
  open,
  ask,
}) => {
  const {thirdPartyPayments, general, paymentScreen} = en_us;
  await speak(page, 'en_us');
  await open('narvan');

  const {pan, expires} = outsiders.reza.card;
  /** The phone knows the card after the first time. */
  const payFine = async (isFirst: boolean) => {
    await button(page, 'Payment services').click();
    await button(page, 'City and car').click();
    await button(page, 'Traffic fine').click();
    await page.getByRole('textbox', {name: 'Number of the fine'}).fill('4482');
    await button(page, general.confirm).click();
    await expect(page.getByText('900,000 Rial')).toBeVisible();
    await button(page, paymentScreen.pay).click();
    const sheet = page.getByRole('dialog');
    if (isFirst) {
      await sheet.getByRole('textbox').first().fill(pan);
      await expect(page.getByText('Reza Mohammadi')).toBeVisible();
      await confirmInSheet(page).click();
    }
    await sheet.getByRole('button', {name: paymentScreen.continue}).click();
    await sheet.getByRole('textbox', {name: paymentScreen.pin}).fill(DEMO_CARDS.pin);
    await sheet.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
    if (isFirst) {
      await sheet.getByRole('textbox', {name: paymentScreen.month}).fill(printedExpiry(expires).slice(2));
      await sheet.getByRole('textbox', {name: paymentScreen.year}).fill(printedExpiry(expires).slice(0, 2));
    }
    await confirmInSheet(page).click();
  };
  await payFine(true);
  await expect(page.getByRole('heading', {name: thirdPartyPayments.successPayment})).toBeVisible();
  await button(page, general.close).click();
  await payFine(false);
  await expect(page.getByRole('heading', {name: thirdPartyPayments.billAlreadyPaid})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 900_000, source: pan}]);
});

test('a deposit pays, and the receipt also goes where the customer wants it', async ({page, open, ask}) => {
  const {thirdPartyPayments, paymentScreen, billPaymentScreen} = fa_ir;
  await speak(page, 'fa_ir');
  await open('narvan');
  await logIn(page, 'sara', 'fa_ir');

  await button(page, 'خدمات پرداخت').click();
  await button(page, 'عضویت سالانه کتابخانه شهر').click();
  await page.getByRole('switch', {name: billPaymentScreen.sendReceiptText}).click();
  await page.getByRole('textbox', {name: billPaymentScreen.email}).fill('sara@example.com');
  await confirmInSheet(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('switch', {name: billPaymentScreen.sendReceiptText}).click();
  await button(page, paymentScreen.pay).click();

  const sheet = page.getByRole('dialog');
  await sheet.getByRole('tab', {name: fa_ir.accountInfoScreen.deposits}).click();
  await confirmInSheet(page).click();
  await sheet
    .getByRole('textbox', {name: paymentScreen.constraints.secondPassword})
    .fill(DEMO_SECOND_PASSWORD);
  await confirmInSheet(page).click();
  await expect(page.getByRole('heading', {name: thirdPartyPayments.successPayment})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 450_000}]);
  expect(await ask('messages')).toMatchObject([{to: 'sara@example.com'}]);
});
