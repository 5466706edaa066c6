import {expect, type Page} from '@playwright/test';
import {DrawerMenus, HomeMenus} from '../../bank/data/configuration';
import {DEMO_CARDS} from '../../bank/data/customers/DemoCustomer';
import {outsiders} from '../../bank/data/outsiders';
import {sheetButton} from '../../e2e/steps';
import {en_us} from '../../e2e/texts';
import {mainButton} from '../../e2e/transferSteps';
import {lengthenStatements} from './scrolling';
import type {Visit} from './Visit';

const {accountInfoScreen, drawer, general, paymentScreen, share, transfer} = en_us;
const SHEET = '[role=dialog]';
const ACCOUNT = '[role=listitem] [dir=auto]';

/** An entry's name may begin with the number of tasks that wait there. */
const find = (page: Page, name: string) =>
  page
    .getByRole('button', {name: new RegExp(`^\\d* *${name}$`)})
    .filter({visible: true})
    .last();

/** Goes back until the button can be pressed: some screens first close a help text, or ask before they close. */
const leave = (page: Page, opener: string) =>
  expect(async () => {
    await page.keyboard.press('Escape');
    await find(page, opener).click({trial: true, timeout: 3000});
  }).toPass({timeout: 30_000});

const openSheet = async (visit: Visit, name: string, button: string) => {
  await visit.open(name, find(visit.page, button), SHEET);
  await leave(visit.page, button);
};

/** For some screens, the selector of what counts as their first picture, and what else to open there. */
const SCREENS: Record<string, {shows?: string; more?: (visit: Visit) => Promise<void>}> = {
  Deposits: {
    shows: ACCOUNT,
    more: async visit => {
      await visit.open('A long statement', find(visit.page, accountInfoScreen.transactions));
      await leave(visit.page, accountInfoScreen.transactions);
    },
  },
  Cards: {
    shows: ACCOUNT,
    more: async visit => {
      await openSheet(visit, 'Nickname', accountInfoScreen.nickname);
      await openSheet(visit, 'Sharing an account', share.share);
    },
  },
  // A form of 60 fields.
  'Yearly questionnaire': {
    shows: 'textarea, input',
    more: visit =>
      visit.open('All of its fields empty', find(visit.page, general.confirm), '[aria-invalid=true]'),
  },
};

/** Left out: the signing component's screens belong to the phone, and the browser only plays them. */
const PLAYED = 'DigitalSigningEnrollment';

const openMenu = async (visit: Visit, menu: typeof HomeMenus, drawerButton?: string) => {
  const {page} = visit;
  for (const {name, title} of menu) {
    const {shows, more} = SCREENS[title.en_us] ?? {};
    if (name === PLAYED) continue;
    if (drawerButton) await find(page, drawerButton).click();
    await visit.open(title.en_us, find(page, title.en_us), shows);
    await more?.(visit);
    await leave(page, drawerButton ?? title.en_us);
  }
};

/** From the home screen to the receipt, and back. */
const transferMoney = async (visit: Visit) => {
  const {page} = visit;
  await find(page, 'Transfer').click();
  await page.getByRole('textbox', {name: transfer.amount}).fill('1500001');
  await visit.open('Transfer, to whom', mainButton(page), 'input');
  const number = page.getByRole('textbox', {name: transfer.destinationCard});
  await number.fill(outsiders.reza.card.pan.slice(0, -1));
  await visit.measure('Transfer, a digit', () => number.press(outsiders.reza.card.pan.slice(-1)));
  await visit.open('Sorting all contacts', find(page, general.sort));
  await leave(page, general.sort);
  await visit.open('Transfer, from where', mainButton(page), ACCOUNT);
  await visit.open('Transfer, payment', mainButton(page), SHEET);
  await page.getByRole('textbox', {name: paymentScreen.pin}).fill(DEMO_CARDS.pin);
  await page.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
  await visit.open('Transfer, receipt', sheetButton(page));
  await openSheet(visit, 'Sharing a receipt', share.share);
  await page.getByRole('button', {name: general.close, exact: true}).last().click();
};

/** Everything that the menus of the home screen lead to. */
export const seeEverything = async (visit: Visit): Promise<void> => {
  const {page} = visit;
  // Make every field of the longest form required, so that the form has to complain about each.
  await page.route('**/processStartTaskParameters*', async route => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"required":false', '"required":true');
    await route.fulfill({response, body});
  });
  await lengthenStatements(page, 1000);
  await transferMoney(visit);
  await openMenu(visit, HomeMenus);
  await openMenu(visit, DrawerMenus, general.more);
  await find(page, general.more).click();
  await visit.open('Settings', find(page, drawer.setting));
  await leave(page, general.more);
};
