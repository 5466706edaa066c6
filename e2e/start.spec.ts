/*
 * Drives the app through its start: splash screen, opening requests, a bank that is away, slow or
 * sends wrong data, and shortcuts that arrive meanwhile. The tests reach the app through the
 * fixtures, which open it, give orders to the test bank and ask which requests that has seen;
 * Playwright routes hold up, drop or rewrite single answers. The order of steps matters: routes
 * and waiters are set up before the reload, click or release that they belong to, or the event
 * could slip by. What is in localStorage outlasts a reload, so the tests plant shortcuts there and
 * read what the app has kept.
 */
import type {Page} from '@playwright/test';
import configuration from '../builds/narvan.json';
import type {AppConfig} from '../src/server/services/configuration';
import {expect, test} from './fixtures';
import {acceptFinger, confirm, typePassword, words} from './logIn';
import {holdAnswers} from './steps';
import {en_us as texts} from './texts';

// The version comes from narvan's configuration for each of the three builds, so this holds as
// long as they show the same version name.
for (const build of ['narvan', 'sepidar', 'baran'] as const) {
  test(`${build} begins with its splash screen`, async ({page, open}) => {
    // The splash screen stays for one second: stop the clock.
    await page.clock.install({time: '2026-03-21T09:00'});
    // The clock can only be paused at a later time than the one it was installed with, and both
    // steps come before the app is opened, so that its timers start on the stopped clock.
    await page.clock.pauseAt('2026-03-21T10:00');
    await open(build);
    await expect(page.getByLabel('splash_screen')).toBeVisible();
    await expect(page.getByText(configuration.APP_VERSION_NAME)).toBeVisible();
    // The accessibility check at the end of the test needs a running clock.
    await page.clock.resume();
  });
}

test('session, configuration and permissions are asked for one after the other', async ({
  page,
  open,
  ask,
}) => {
  await open('narvan');
  // The requests come in over time, so their number is polled first. The comparison after it is
  // strict about the order, too.
  await expect.poll(() => ask<string[]>('requests')).toHaveLength(3);
  expect(await ask('requests')).toEqual([
    'GET login/session',
    'GET config/mobileBank',
    'GET customers/permissions',
  ]);
  await expect(page.getByRole('button', {name: words.fa_ir.login})).toBeVisible();
});

/**
 * Used in two forms: as JSON text in localStorage, which the app finds when it starts, and as the
 * detail of an event while the app is running.
 */
const BILLS = {title: 'Bills', userInfo: {url: 'kolva-mobileApp.BillPaymentScreen'}};

/** The bank holds up what the app needs before it follows the shortcut, until the function that this gives is called. */
const startByShortcut = async (page: Page): Promise<() => void> => {
  await page.evaluate(text => localStorage.setItem('launchedShortcut', text), JSON.stringify(BILLS));
  // The route has to stand before the reload, or the new page could have its configuration before
  // anything holds it up.
  const letGo = await holdAnswers(page, '**/config/mobileBank');
  await page.reload();
  return letGo;
};

/**
 * The stored shortcut is gone once the app has dealt with it, whether or not it opened the screen.
 * The callers therefore check separately which screen is in view.
 */
const expectShortcutFollowed = (page: Page) =>
  expect.poll(() => page.evaluate(() => localStorage.getItem('launchedShortcut'))).toBeNull();

test.describe('the app stays usable, and says what is wrong', () => {
  const login = words.en_us.login;

  test('when the bank is away', async ({page, open, bank}) => {
    await bank.close();
    await open('narvan', 'en_us');
    await expect(page.getByText(texts.exceptions.general_unknown).first()).toBeVisible();
    await expect(page.getByRole('button', {name: texts.general.tryAgain})).toBeVisible();
    await expect(page.getByRole('button', {name: login})).toBeEnabled();
  });

  test('when the phone is offline', async ({page, open, context}) => {
    await open('narvan', 'en_us');
    await expect(page.getByRole('button', {name: login})).toBeVisible();
    // The connection is cut after the page has loaded, because loading needs it. The password can
    // be anything, as the login request doesn't get out.
    await context.setOffline(true);
    await page.getByRole('button', {name: login}).click();
    await page.getByLabel('login_form_username_textInput').fill('sara');
    await page.getByLabel('login_form_password_textInput').fill('whatever');
    await page.getByLabel('confirm_button').click();
    await expect(page.getByRole('alert')).toContainText(texts.exceptions.noConnection);
  });

  test('when the bank is slow', async ({page, open, order}) => {
    await order({delay: 1500});
    await open('narvan', 'en_us');
    await expect(page.getByRole('button', {name: login})).toBeEnabled();
    await expect(page.getByText('Digital signature')).toBeVisible();
  });

  test('when an answer to the start is lost: the login waits for none', async ({page, openAs}) => {
    // The handler neither answers nor passes the request on, so it stays pending. With `times: 1`
    // a second request for the configuration would get through.
    await page.route('**/config/mobileBank', () => undefined, {times: 1});
    await openAs('sara', 'en_us');
    await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();
  });

  test('when a later start finds no bank: the page asks again until it knows what a card payment needs', async ({
    page,
    open,
  }) => {
    await open('narvan', 'en_us');
    await expect(page.getByRole('button', {name: 'Top-up'})).toBeVisible();
    // The permissions are the last of the three opening requests. Once they are kept, the first
    // start is through, and the reload tests a later start and not an interrupted first one.
    await expect.poll(() => page.evaluate(() => localStorage.getItem('permissions'))).not.toBeNull();
    await page.route('**/bank/**', route => route.abort());
    const isRefused = page.waitForEvent('requestfailed');
    await page.reload();
    await isRefused;
    await page.getByRole('button', {name: 'Top-up'}).click();
    // The waiter is created while the bank is still cut off. Nothing is pressed after that, so the
    // answer can only come from an attempt that the page makes by itself.
    const configuration = page.waitForResponse('**/config/mobileBank');
    await page.unroute('**/bank/**');
    expect((await configuration).ok()).toBe(true);

    // Opening the login connects at once, without waiting for the next attempt.
    await page.route('**/bank/**', route => route.abort());
    const isRefusedAgain = page.waitForEvent('requestfailed');
    await page.reload();
    await isRefusedAgain;
    await page.unroute('**/bank/**');
    await page.getByRole('button', {name: login}).click();
    // The time limit is part of the check: the button has to turn up within four seconds of the
    // click.
    await expect(page.getByRole('button', {name: texts.login.forgetPassword})).toBeVisible({timeout: 4000});
  });

  test('when a slow bank sees somebody leave the login page and come back: it is asked once', async ({
    page,
    open,
    ask,
  }) => {
    await open('narvan', 'en_us');
    const topUp = page.getByRole('button', {name: 'Top-up'});
    await expect(topUp).toBeVisible();
    const countSessions = async () =>
      (await ask<string[]>('requests')).filter(request => request === 'GET login/session').length;
    // The bank's list still has the requests of the first opening, so the test compares with the
    // count before the reload. If that was 1, it must end at 2; asking again at both returns would
    // make it 4.
    const before = await countSessions();
    const letGo = await holdAnswers(page, '**/config/mobileBank');
    await page.reload();
    for (let time = 0; time < 2; time++) {
      await topUp.click();
      await expect(page.getByRole('heading', {name: 'Top-up'})).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('button', {name: login})).toBeVisible();
    }
    // The permissions are asked for after the configuration that is held up. Their answer shows
    // that the start has run to its end, and only then does the count mean something.
    const permissions = page.waitForResponse('**/customers/permissions');
    letGo();
    await permissions;
    expect(await countSessions()).toBe(before + 1);
  });

  test('when the screen of a launcher shortcut comes too late: whoever has gone elsewhere stays there', async ({
    page,
    open,
  }) => {
    await open('narvan', 'en_us');
    const topUp = page.getByRole('button', {name: 'Top-up'});
    await expect(topUp).toBeVisible();
    let letGo = await startByShortcut(page);
    await topUp.click();
    await expect(page.getByRole('heading', {name: 'Top-up'})).toBeVisible();
    letGo();
    await expectShortcutFollowed(page);
    // Looked at again after the shortcut has left the storage: before that, staying on this page
    // would prove nothing.
    await expect(page.getByRole('heading', {name: 'Top-up'})).toBeVisible();

    // This time the customer goes elsewhere by logging in. The route of the first round is still
    // registered, but its promise is resolved, so it lets requests through at once.
    letGo = await startByShortcut(page);
    await typePassword(page, 'sara', undefined, 'en_us');
    letGo();
    await confirm(page);
    const more = page.getByRole('button', {name: texts.general.more, exact: true});
    await expect(more).toBeVisible();
    // While the app is running the shortcut comes as an event, and its screen opens directly. The
    // detail is passed as an argument because the function runs in the browser and can't see
    // `BILLS`.
    await page.evaluate(
      detail => window.dispatchEvent(new CustomEvent('quickActionShortcut', {detail})),
      BILLS,
    );
    await expect(page.getByRole('heading', {name: texts.homeScreen.billPayment})).toBeVisible();
    await page.keyboard.press('Escape');
    await more.click();
    await page.getByRole('button', {name: texts.drawer.logout}).click();
    await expectShortcutFollowed(page);
    await expect(page.getByRole('button', {name: login})).toBeVisible();
  });

  test('when a launcher shortcut meets the login by fingerprint: the customer gets what they chose last', async ({
    page,
    open,
  }) => {
    await open('narvan', 'en_us');
    await typePassword(page, 'sara', undefined, 'en_us');
    await acceptFinger(page);
    const home = page.getByRole('heading', {name: 'Sara Mohammadi'});
    await expect(home).toBeVisible();
    const finger = page.getByLabel('sensor_match');

    // With a shortcut waiting, the app offers the fingerprint button but doesn't ask for the
    // finger by itself, neither before nor after the shortcut is followed.
    let letGo = await startByShortcut(page);
    const button = page.getByRole('button', {name: texts.biometricType.fingerPrint});
    await expect(button).toBeVisible();
    await expect(finger).toHaveCount(0);
    letGo();
    await expect(page.getByRole('heading', {name: texts.homeScreen.billPayment})).toBeVisible();
    await expect(finger).toHaveCount(0);

    letGo = await startByShortcut(page);
    // Login and configuration are held up separately. This way the shortcut is surely dealt with
    // before the login is answered, and the login, which was chosen later, must still lead to the
    // home screen.
    const letIn = await holdAnswers(page, '**/login/signin');
    await button.click();
    await finger.click();
    letGo();
    await expectShortcutFollowed(page);
    letIn();
    await expect(home).toBeVisible();
  });

  test('when it demands an update', async ({page, open, order, ask}) => {
    await order({update: {forceUpdate: true, link: 'https://store.example/app', list: {}}});
    await open('narvan', 'en_us');
    const prompt = page.getByRole('dialog', {name: texts.update.modalTitle});
    await expect(prompt.getByRole('button', {name: texts.update.update, exact: true})).toBeVisible();
    // The start ends at the session: configuration and permissions haven't been asked for when the
    // prompt is in view.
    expect(await ask('requests')).toEqual(['GET login/session']);
  });
});

test.describe('no wrong entry of the bank stops the start', () => {
  const entry = (name: string, title: unknown, icon: unknown = 'branch') => ({name, title, icon});
  // Only the last entry has both a name and an English title, and `expectLoginPage` looks for that
  // title. Its icon stays null, since a default value replaces undefined but not null. The icon
  // 'constructor' is a name that a plain object inherits, so a careless lookup would find
  // something there.
  const menus = [
    null,
    'menu',
    entry('SignUp', null),
    entry('BranchMap', {fa_ir: ['map']}, 'constructor'),
    {title: {en_us: 'Nameless'}},
    entry('DigitalSigningEnrollment', {en_us: 'Signature', fa_ir: null}, null),
  ];
  const wording = {
    'login.forgetPassword': {text: 'x'},
    'general.help': null,
    calendarMonths: 'months',
    'login.login': 'Come in',
  };

  const expectLoginPage = async (page: Page) => {
    // Without `exact` this would also match "Digital signature", as Playwright otherwise looks for
    // a part of the text and ignores case.
    await expect(page.getByText('Signature', {exact: true})).toBeVisible();
    await expect(page.getByRole('button', {name: words.en_us.login})).toBeEnabled();
    expect(await page.evaluate(() => localStorage.getItem('lastCrash'))).toBeNull();
  };

  test('that the device has kept', async ({page, open, bank}) => {
    const kept = {
      loginMenuList: JSON.stringify(menus),
      en_us_languageChangeList: JSON.stringify(wording),
      permissions: JSON.stringify([null, 'digitalSignature', {}]),
      en_us_currentCalendarType: '7',
      depositPattern: 'null',
    };
    // The script runs before those of the page, so the values are there when the app first reads
    // its storage. The bank is closed, so no answer can replace them.
    await page.addInitScript(values => Object.assign(localStorage, values), kept);
    await bank.close();
    await open('narvan', 'en_us');
    await expectLoginPage(page);
  });

  test('that arrives', async ({page, open}) => {
    // Fetches the bank's real answer and swaps its body, keeping status and headers. The parameter
    // type `never` lets callers declare whatever answer type they expect. The star at the end also
    // matches an address with a query.
    const change = (path: string, toChanged: (answer: never) => unknown) =>
      page.route(`**/bank/${path}*`, async route => {
        const response = await route.fetch();
        await route.fulfill({response, json: toChanged((await response.json()) as never)});
      });
    // 'no' is a string that isn't empty, so a mere truth check would take it for a demand to
    // update.
    await change('login/session', () => ({update: {forceUpdate: 'no', link: 1, list: {global: [null]}}}));
    await change('config/mobileBank', ({mobileBank}: {mobileBank: AppConfig}) => ({
      mobileBank: {
        ...mobileBank,
        menuList: {LoginMenus: menus, DrawerMenus: null, HomeMenus: {}},
        user: {...mobileBank.user, languages: {available: [null, {locale: 'xx'}, {title: 'x'}], change: [1]}},
        signUpAvailableChannels: [null, {name: 'MOBILE_SERVICES_GPRS', title: {}}],
        otpSmsPatterns: [null],
        currency: {code: {}},
        transactionGroups: null,
      },
    }));
    await change('customers/permissions', () => [null, 1, {}]);
    await change('customers/resources', () => ({file: {hash: 'x', content: wording}}));
    await open('narvan', 'en_us');
    await expectLoginPage(page);
    // Once the hash is stored, the changed wording has arrived and been dealt with. The reload
    // then starts with whatever the app has kept of these answers.
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('en_us_languageChangeListHashCode')))
      .toBe('x');
    await page.reload();
    await expectLoginPage(page);
    await page.getByRole('button', {name: texts.drawer.setting}).click();
    await page.getByRole('button', {name: texts.login.changeLanguage}).click();
    // None of the languages sent is usable, yet the choice must still offer Persian.
    await expect(page.getByRole('button', {name: 'فارسی'})).toBeVisible();
  });
});
