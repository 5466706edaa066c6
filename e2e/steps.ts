import type {Page} from '@playwright/test';
import {printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {expect} from './fixtures';
import {en_us} from './texts';

/** Of screens and sheets that lie above each other, the one in view has it. */
export const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();

/** At the foot of the sheet in front. */
export const sheetButton = (page: Page) => page.getByRole('dialog').getByRole('button').last();

/** Proves a payment from a deposit. */
export const typeSecondPassword = (page: Page, {paymentScreen} = en_us) =>
  page.getByRole('textbox', {name: paymentScreen.constraints.secondPassword}).fill(DEMO_SECOND_PASSWORD);

/** Pays from the card in front: Reza's, which the phone doesn't know yet, or one that it knows. */
export const payFromCard = async (page: Page, whose: 'new' | 'known', {paymentScreen} = en_us) => {
  const sheet = page.getByRole('dialog');
  const fill = (name: string, text: string) => sheet.getByRole('textbox', {name}).fill(text);
  const {pan, expires} = outsiders.reza.card;
  if (whose === 'new') {
    await sheet.getByRole('textbox').first().fill(pan);
    await expect(page.getByText('Reza Mohammadi')).toBeVisible();
    await sheetButton(page).click();
  }
  await sheet.getByRole('button', {name: paymentScreen.continue}).first().click();
  await fill(paymentScreen.pin, DEMO_CARDS.pin);
  await fill(paymentScreen.cvv2, DEMO_CARDS.cvv2);
  if (whose === 'new') {
    const expiry = printedExpiry(expires);
    await fill(paymentScreen.month, expiry.slice(2));
    await fill(paymentScreen.year, expiry.slice(0, 2));
  }
  await sheetButton(page).click();
};

/** Shares what is in view, and finds the text in what another app would get. */
export const shareAsText = async (page: Page, {share}: typeof en_us, text: string) => {
  await page.getByRole('button', {name: share.share}).filter({visible: true}).first().click();
  await button(page, share.text).click();
  const shared = page.getByRole('dialog', {name: share.shareWith});
  await expect(shared).toContainText(text);
  await shared.getByRole('button', {name: 'close'}).click();
  await page.getByLabel('modal_close_button').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};
