/*
 * Follows the cheques that a customer has paid in, from the choice of a deposit through the filter
 * and its order to an empty list. The same search text opens the filter and sends it, so presses
 * on it often come in pairs. Routes that empty an answer are removed again once they have served,
 * so that the steps after them get the bank's real data.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button} from './steps';
import {en_us} from './texts';

const {accountInfoScreen, cheque, creditDossier, exceptions, general} = en_us;

const serials = (page: Page) => page.getByText(`${cheque.sheetSerialNumber}: `).filter({visible: true});

test('cheques of others that were paid in are listed, narrowed down and put in order', async ({
  page,
  openAs,
  order,
}) => {
  await openAs('bamdad', 'en_us');
  await button(page, 'Cheques').click();
  await page.getByText(cheque.transferredCheques).click();
  // Ordered before the deposit is opened. The list of banks fails, but the cheques themselves must
  // still appear.
  await order({next: {call: 'getBankList', outcome: {key: 'general_unknown'}}});
  await page.getByText('0104-102-7004410-1').last().click();
  await expect(serials(page).first()).toHaveText(`${cheque.sheetSerialNumber}: 884512`);

  await button(page, general.search).click();
  await button(page, cheque.issueBank).click();
  await expect(page.getByText(exceptions.general_unknown)).toBeVisible();
  await page.keyboard.press('Escape');
  // From 600,000,000 to 200,000,000 nothing can match, so the filter is refused and stays open
  // until the two amounts are swapped.
  await page.getByRole('textbox', {name: accountInfoScreen.filterFromAmount}).fill('600000000');
  await page.getByRole('textbox', {name: accountInfoScreen.filterToAmount}).fill('200000000');
  await button(page, general.search).click();
  await expect(page.getByText(cheque.amountRangeError).first()).toBeVisible();
  await page.getByRole('textbox', {name: accountInfoScreen.filterFromAmount}).fill('200000000');
  await page.getByRole('textbox', {name: accountInfoScreen.filterToAmount}).fill('600000000');
  await page.getByRole('switch', {name: accountInfoScreen.filterAscending}).click();
  await button(page, cheque.status).click();
  await page.getByRole('radio', {name: cheque.transferredSheetStatus.CASH}).click();
  await button(page, general.search).click();
  // An array asks for exactly these two lines in this order, which tests the filter and the
  // ascending order together.
  await expect(serials(page)).toHaveText([/882868/, /883690/]);

  // An empty list says that a filter is in use, but an order hides nothing.
  await page.route('**/cheque/transferList*', route => route.fulfill({json: {sheets: []}}));
  // The first press opens the filter and the second sends it with the earlier choices still set,
  // now against the emptied answer.
  await button(page, general.search).click();
  await button(page, general.search).click();
  await expect(page.getByText(cheque.noDataForFilter, {exact: true})).toBeVisible();
  await button(page, general.search).click();
  await button(page, creditDossier.filterModalResetForm).click();
  // After the reset only the order is set, so the message must be the one for a deposit without
  // cheques.
  await page.getByRole('switch', {name: accountInfoScreen.filterAscending}).click();
  await button(page, general.search).click();
  await expect(page.getByText(cheque.noTransferredCheques, {exact: true})).toBeVisible();
  await page.unroute('**/cheque/transferList*');

  // The next list asks for the banks again.
  await button(page, general.back).click();
  await page.getByText('0104-102-7004410-1').last().click();
  await button(page, general.search).click();
  await button(page, cheque.issueBank).click();
  await page.getByRole('radio', {name: 'Saman'}).click();
  await button(page, general.search).click();
  await expect(serials(page)).toHaveText([/883416/, /882046/]);
  await button(page, general.search).click();
  // The filter keeps its choice when it is opened again, and the button's name shows it.
  await expect(button(page, `${cheque.issueBank}: Saman`)).toBeVisible();
});

test('whoever refreshes an empty answer sees the deposits that the bank has now', async ({page, openAs}) => {
  // Set before the app opens, so that even its first request for the deposits gets an empty list.
  await page.route(/deposit\/list$/, route => route.fulfill({json: {depositList: []}}));
  await openAs('bamdad', 'en_us');
  await button(page, 'Cheques').click();
  await page.getByText(cheque.transferredCheques).click();
  await expect(button(page, general.refresh)).toBeVisible();
  // Without this, the refresh would receive the same empty list again.
  await page.unroute(/deposit\/list$/);
  await button(page, general.refresh).click();
  await expect(page.getByText('0104-102-7004410-1')).toBeVisible();
});
