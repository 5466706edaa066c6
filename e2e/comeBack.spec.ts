/*
 * Checks what a customer still sees after leaving the app for ten minutes and coming back without
 * a network. The test first brings the dashboard into a known state, cuts the line, and compares;
 * then it restores the line with a changed balance and waits for that to show. The second half
 * does the same with a half-finished transfer. The routes stay in force until they are removed, so
 * each half has to lift the block itself.
 */
import type {Page} from '@playwright/test';
import {SALARY} from '../bank/data/customers/sara';
import {expect, test} from './fixtures';
import {button, leaveAndComeBack} from './steps';
import {en_us} from './texts';
import {chooseSource, enterAmount, enterDestination} from './transferSteps';

const {accountInfoScreen, bottomTabs, dashboard, paymentScreen} = en_us;

/** Ten minutes later the phone is picked up, and has no network for some seconds. Nobody is told of it. */
const comeBackWithoutLine = async (page: Page) => {
  // Set before the app is left, so that the requests sent on return fail already.
  await page.route('**/bank/**', route => route.abort());
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  // Here the timeout is the success: no alert may appear within four seconds. Asking for the word
  // "Timeout" keeps any other error from passing as silence.
  const notice = page.getByRole('alert').first().waitFor({timeout: 4000});
  await expect(notice).rejects.toThrow('Timeout');
};

test('whoever comes back before the phone has found its network loses nothing, and soon sees what is new', async ({
  page,
  openAs,
}) => {
  const openTab = (name: string) => page.getByRole('tab', {name, exact: true}).last().click();
  const expenses = page.getByRole('tab', {name: dashboard.expenses});
  const month = page.getByRole('radio').nth(-2);
  // Takes the part of the text before its placeholder, so the value filled in there need not be
  // known.
  const old = page.getByText(accountInfoScreen.oldBalances.split(' %')[0]!).filter({visible: true});
  // The clock has to be installed before the app opens, or its timers wouldn't follow the later
  // jump of ten minutes.
  await page.clock.install();
  await openAs('sara', 'en_us', 'sepidar');
  await openTab(bottomTabs.dashboard);
  await expect(button(page, dashboard.moreTransaction)).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await month.click();
  await expenses.click();
  await expect(page.getByText(dashboard.totalExpense)).toBeVisible();

  await comeBackWithoutLine(page);
  await expect(old).toBeVisible();
  await expect(page.getByRole('button', {name: SALARY})).toBeVisible();
  await expect(page.getByText(dashboard.totalExpense)).toBeVisible();
  await expect(button(page, dashboard.moreTransaction)).toBeVisible();

  await page.unroute('**/bank/**');
  await page.route('**/deposit/list/lite', async route => {
    const response = await route.fetch();
    // Puts a recognisable balance into the bank's real answer. When 7,654,321 shows, the app has
    // fetched the list anew without being asked by a press.
    const body = (await response.text()).replace(/"withdrawable":[\d.]+/g, '"withdrawable":7654321');
    await route.fulfill({response, body});
  });
  await expect(page.getByText('7,654,321')).toBeVisible();
  await expect(old).toHaveCount(0);
  await expect(month).toBeChecked();
  await expect(expenses).toHaveAttribute('aria-selected', 'true');

  await openTab(bottomTabs.home);
  await enterAmount(page, 1_500_000, 'en_us');
  await enterDestination(page, 'deposit', 'en_us');
  await chooseSource(page, 'deposit', 'en_us');
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('textbox', {name: paymentScreen.constraints.secondPassword})).toBeVisible();
  await comeBackWithoutLine(page);
  await expect(sheet).toBeVisible();
  // Listening starts before the line is restored, so the answer can't slip by. Only after it does
  // the second look at the sheet prove that new data leaves it open.
  const contacts = page.waitForResponse('**/contact/list');
  await page.unroute('**/bank/**');
  await contacts;
  await expect(sheet).toBeVisible();
});
