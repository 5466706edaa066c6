import type {Page} from '@playwright/test';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {widgets} from '../bank/data/widgets';
import {filmCode} from './cameraPicture';
import {expect, test, type OpenAs} from './fixtures';
import {logInAgain, type Language} from './logIn';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const [parking] = widgets as [(typeof widgets)[0]];
const GET = {en_us: 'Get', fa_ir: 'افزودن'};
const SCAN = {en_us: 'Scan a code', fa_ir: 'اسکن کد'};

/** Must be escaped: put into a script as it is, it would end the string or the script. */
const CODE = `P-7 "شمال" \\ ' </script>\nline 2`;
const film = path.join(tmpdir(), `widgets-${process.pid}.y4m`);

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM as string,
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
  permissions: ['camera'],
});
test.beforeAll(() => filmCode(CODE, film));

const openStore = async (
  page: Page,
  app: 'narvan' | 'sepidar',
  {general, drawer, bottomTabs}: typeof en_us,
) => {
  if (app === 'sepidar') return page.getByRole('tab', {name: bottomTabs.zelvo, exact: true}).last().click();
  await button(page, general.more).click();
  await button(page, drawer.widgetStore).click();
};

/** While a screen moves in, it takes no touches. Then its title gets the focus. */
const arriveAt = (page: Page, title: string) =>
  expect(page.getByRole('heading', {name: title, exact: true, level: 1})).toBeFocused();

/** A customer who has logged in gets a widget from the store, and comes home. */
const getParking = async (page: Page, app: 'narvan' | 'sepidar', language: Language) => {
  const texts = TEXTS[language];
  await openStore(page, app, texts);
  if (app === 'narvan') await arriveAt(page, texts.drawer.widgetStore);
  const store = page.frameLocator(`iframe[title="${texts.drawer.widgetStore}"]`);
  await store.getByRole('button', {name: `${GET[language]}: ${parking.title[language]}`}).click();
  await expect(store.getByRole('button', {name: parking.title[language]})).toHaveCount(0);
  // The tab of the home screen leads back to the one that was there before.
  if (app === 'sepidar')
    await page.getByRole('tab', {name: texts.bottomTabs.home, exact: true}).last().click();
  else await button(page, texts.homeScreen.backToHomeScreen).click();
};

for (const [app, language] of [
  ['narvan', 'fa_ir'],
  ['sepidar', 'en_us'],
] as const) {
  test(`in ${language} a widget from the store of ${app} reads a code`, async ({page, openAs}) => {
    await openAs('sara', language, app);
    await getParking(page, app, language);
    await button(page, parking.title[language]).click();
    await arriveAt(page, parking.title[language]);
    const widget = page.frameLocator(`iframe[title="${parking.title[language]}"]`);
    await widget.getByRole('button', {name: SCAN[language]}).click();
    await expect(widget.getByRole('status')).toHaveText(CODE, {timeout: 30_000});
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

/** Opens a store whose page runs this script against the app. */
const openHostileStore = async (page: Page, openAs: OpenAs, script: string) => {
  await page.route('**/widgets/store', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<head></head><output></output><script>${script}</script>`,
    }),
  );
  await openAs('sara', 'en_us');
  await openStore(page, 'narvan', en_us);
  return page.frameLocator('iframe').getByRole('status');
};

test('a page can’t reach the app around it, nor keep the customer by asking for scans without end', async ({
  page,
  openAs,
}) => {
  const tried = await openHostileStore(
    page,
    openAs,
    `const tried = [() => parent.localStorage, () => parent.document, () => { top.location = 'about:blank'; }]
       .map(reach => { try { reach(); return 'reached'; } catch { return 'kept out'; } });
     document.querySelector('output').textContent = tried;
     setInterval(() => parent.postMessage('scan', '*'), 20);`,
  );
  await expect(tried).toHaveText('kept out,kept out,kept out');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(async () => {
    for (const name of [en_us.general.close, en_us.homeScreen.backToHomeScreen])
      await button(page, name)
        .click({timeout: 1000})
        .catch(() => undefined);
    await expect(button(page, 'Loans')).toBeVisible({timeout: 1000});
  }).toPass();
});

test('what a page has inside it opens no scanner', async ({page, openAs}) => {
  const asked = await openHostileStore(
    page,
    openAs,
    `addEventListener('message', ({data}) => { document.querySelector('output').textContent = data; });
     const inner = document.createElement('iframe');
     inner.srcdoc = '<script>top.postMessage("scan", "*"); parent.postMessage("asked", "*")</' + 'script>';
     document.body.append(inner);`,
  );
  await expect(asked).toHaveText('asked');
  await expect(button(page, en_us.homeScreen.backToHomeScreen)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the store of another company learns who the customer is when they open it', async ({
  page,
  openAs,
  ask,
}) => {
  const tokens = async () =>
    (await ask<string[]>('requests')).filter(request => request.includes('jwtTokenClientId')).length;
  await openAs('sara', 'en_us', 'sepidar');
  await page.getByRole('tab', {name: en_us.bottomTabs.dashboard, exact: true}).last().click();
  await expect(page.getByText(en_us.dashboard.moreTransaction)).toBeVisible();
  expect(await tokens()).toBe(0);
  await openStore(page, 'sepidar', en_us);
  await expect(page.frameLocator('iframe').getByText(parking.title.en_us)).toBeVisible();
  expect(await tokens()).toBe(1);
});

test('a store that nobody was let into is tried again', async ({page, openAs, order}) => {
  await openAs('sara', 'en_us');
  await order({next: {call: 'jwtTokenClientId', outcome: {key: 'permission_error'}}});
  await openStore(page, 'narvan', en_us);
  await expect(page.getByText(en_us.general.sectionUnavailable)).toBeVisible();
  await button(page, en_us.general.tryAgain).click();
  await expect(page.frameLocator('iframe').getByText(parking.title.en_us)).toBeVisible();
});

test('a widget that can’t be opened leads home; one whose session has ended comes after the password', async ({
  page,
  openAs,
  order,
}) => {
  const token = 'jwtTokenClientId';
  await openAs('sara', 'en_us');
  await getParking(page, 'narvan', 'en_us');

  await order({next: {call: token, outcome: {key: 'permission_error'}}});
  await button(page, parking.title.en_us).click();
  await expect(page.getByRole('alertdialog')).toContainText(en_us.general.sectionUnavailable);
  await button(page, en_us.general.close).click();

  await order({next: {call: token, outcome: 'sessionExpired'}});
  await button(page, parking.title.en_us).click();
  await logInAgain(page);
  await expect(page.frameLocator('iframe').getByText(parking.about.en_us)).toBeVisible();
});
