/*
 * Tests the home screen and what surrounds it: greeting, entries, drawer, leaving by the back
 * button, keyboard focus, news from the bank, a change of customers, and favourites arranged by
 * finger or keyboard. The tests open the app as a sample customer, act on it, and check the screen
 * as well as, through `ask`, the requests that reached the bank. What the bank is to answer is set
 * with `order` or a page route, which must happen before the step that makes the app ask.
 */
import type {Page} from '@playwright/test';
import {demoNote} from '../bank/data/note';
import {expect, test} from './fixtures';
import {confirm, logIn, logInAgain, typePassword, words, type Language} from './logIn';
import {button, holdAnswers, tapTwice} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};

/**
 * The favourite is an entry under the customer's own label. The number of tasks is text, as it
 * appears in the digits of each language.
 */
const SARA = {
  fa_ir: {name: 'سارا محمدی', favourite: 'حساب‌های من', tasks: '۲'},
  en_us: {name: 'Sara Mohammadi', favourite: 'My money', tasks: '2'},
};

const ENTRIES = {
  fa_ir: {
    transfer: 'انتقال وجه',
    loans: 'تسهیلات',
    approvals: 'کارتابل',
    cards: 'کارت‌ها',
    branches: 'شعبه‌ها',
  },
  en_us: {transfer: 'Transfer', loans: 'Loans', approvals: 'Approvals', cards: 'Cards', branches: 'Branches'},
};

// The loop runs while the tests are being collected, so both languages get tests of their own with
// the words bound here.
for (const language of ['fa_ir', 'en_us'] as Language[]) {
  const {bpms, drawer, general} = TEXTS[language];
  const {transfer, loans, approvals, branches} = ENTRIES[language];
  const {name, favourite, tasks} = SARA[language];

  test(`in ${language} the home screen greets the customer; the drawer has the rest`, async ({
    page,
    openAs,
    ask,
  }) => {
    await openAs('sara', language);
    await expect(page.getByRole('heading', {name})).toBeFocused();
    await expect(button(page, `${bpms.inboxScreenTitle}: ${tasks}`)).toBeVisible();
    for (const entry of [transfer, loans]) await expect(button(page, entry)).toBeVisible();
    // Its name includes the number of requests that wait for her.
    await expect(page.getByRole('button', {name: new RegExp(approvals)})).toBeVisible();

    // The second click of the pair must neither close the drawer again nor press something in it.
    await button(page, general.more).dblclick();
    await expect(page.getByText(drawer.lastLogin)).toBeVisible();
    // A ratio of 1 asks for the whole button, so a drawer that has slid in halfway does not pass.
    await expect(button(page, branches)).toBeInViewport({ratio: 1});
    await page.keyboard.press('Escape');
    await expect(button(page, branches)).toBeHidden();

    const requests = await ask<string[]>('requests');
    // `indexOf` gives -1 for a request that was not made. That is greater than no index, so the
    // check fails when the deposits are not asked for at all, as well as when they are asked for
    // too early.
    expect(requests.indexOf('POST deposit/list')).toBeGreaterThan(requests.indexOf('POST login/signin'));
  });

  test(`in ${language} the favourites come first`, async ({page, openAs}) => {
    await openAs('sara', language, 'sepidar');
    for (const entry of [favourite, transfer, loans]) await expect(button(page, entry)).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(4);
  });
}

for (const app of ['narvan', 'sepidar'] as const) {
  test(`${app}: approvals that wait are counted at their entry`, async ({page, openAs}) => {
    await openAs('bamdad', 'en_us', app);
    await expect(page.getByRole('button', {name: /Approvals/})).toHaveText(/17/);
  });

  test(`${app}: two presses of the back button leave the app`, async ({page, openAs}) => {
    await openAs('sara', 'en_us', app);
    await expect(button(page, 'Loans')).toBeVisible();
    // Escape plays the back button. The first press brings up a question and leaves the app open;
    // the second one closes it.
    await page.keyboard.press('Escape');
    await expect(page.getByText(en_us.messages.confirmExit)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('The app is closed.')).toBeVisible();
  });
}

test('the keyboard comes back to where it was, although a loader has stood there since', async ({
  page,
  openAs,
}) => {
  const limits = en_us.transfer.transfersInfo.title;
  await openAs('sara', 'en_us');
  // Pressed with Enter, so the focus is on this button when the next screen opens and has a place
  // to come back to. The way leads two levels deep, and each Escape must restore the focus of the
  // level above.
  await button(page, 'Transfer').press('Enter');
  await expect(page.getByRole('heading', {name: 'Transfer', exact: true})).toBeFocused();
  await button(page, limits).press('Enter');
  await expect(page.getByRole('dialog', {name: limits})).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, limits)).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Transfer')).toBeFocused();
});

test('two quick taps open the menu, and don’t log out by the button that comes under the finger', async ({
  page,
  openAs,
}) => {
  const {drawer, general} = en_us;
  await page.clock.install();
  await openAs('sara', 'en_us');
  // Fires the timers of the next two seconds, so that what the opening screen has scheduled is
  // over before the taps.
  await page.clock.runFor(2000);
  // Both taps hit the same spot, where another control lies once the first has opened the menu.
  // The logout button is still there afterwards only if the second tap did not press it.
  await tapTwice(page, general.more, {x: 25, y: 25});
  await expect(button(page, drawer.logout)).toBeVisible();
});

test('what the bank has to tell is announced once', async ({page, open, openAs, order, ask}) => {
  const notesAsked = async () =>
    (await ask<string[]>('requests')).filter(request => request === 'GET customers/note').length;
  await order({note: demoNote});
  await openAs('sara', 'en_us');
  const alert = page.getByRole('alertdialog');
  // Compares the beginning of the note alone; the test after this one looks for its full text
  // behind the button to read more.
  await expect(alert).toContainText(demoNote.en_us.slice(0, 100));
  await alert.getByRole('button', {name: en_us.bankNote.buttons.close}).last().click();
  await expect(alert).toHaveCount(0);

  await open('narvan');
  await typePassword(page, 'sara', undefined, 'en_us');
  // Waits until the note has been asked for a second time. Without that, the missing alert below
  // could just mean that the answer had not come yet.
  await expect.poll(notesAsked).toBe(2);
  await expect(page.getByRole('heading', {name: SARA.en_us.name})).toBeVisible();
  await expect(alert).toHaveCount(0);
});

test('the bank’s news comes once the customer has read of an update', async ({page, open, order}) => {
  // Both messages are ordered before the app opens, so that they compete for the same moment.
  await order({note: demoNote, update: {forceUpdate: false, list: {global: ['New look']}}});
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await expect(page.getByRole('switch')).toBeVisible();
  await confirm(page);
  await expect(page.getByText('New look')).toBeVisible();
  // The update has to be dismissed first; the button of the note comes into reach after that.
  await button(page, en_us.update.ok).click();
  await button(page, en_us.bankNote.buttons.readMore).click();
  await expect(page.getByText(demoNote.en_us)).toBeVisible();
  await expect(page.getByText('New look')).toHaveCount(0);
});

test('the next customer finds nothing of the one before', async ({page, openAs}) => {
  await openAs('sara', 'en_us');
  await expect(page.getByRole('heading', {name: SARA.en_us.name})).toBeVisible();
  await button(page, en_us.general.more).click();
  // Makes sure that this number is in the page at all, since its absence after the logout would
  // prove nothing otherwise.
  await expect(page.getByText('5820147')).toBeVisible();
  await button(page, en_us.drawer.logout).click();
  await expect(button(page, words.en_us.login)).toBeVisible();
  // Searches the text of the whole page, including what is hidden, so a screen left over beneath
  // the login would be noticed.
  await expect(page.locator('body')).not.toContainText(/Mohammadi|5820147/);

  await logIn(page, 'arash', 'en_us');
  await expect(page.getByRole('heading', {name: 'Arash Karimi'})).toBeVisible();
  await expect(button(page, en_us.bpms.inboxScreenTitle)).toBeVisible();
  await button(page, en_us.general.more).click();
  await expect(page.getByText(en_us.drawer.firstLoginMessage)).toBeVisible();
  await expect(page.locator('body')).not.toContainText(/Mohammadi|5820147/);
});

test.describe('favourites', () => {
  /** Holds a finger on the button until it is lifted, and draws it to another place. */
  const drag = async (page: Page, name: string, to: {x: number; y: number}) => {
    // Speaks to the browser through its DevTools protocol, because Playwright's touchscreen can
    // tap but not hold or move a finger. This ties the helper to Chromium.
    const touch = await page.context().newCDPSession(page);
    const move = (type: 'touchStart' | 'touchMove', x: number, y: number) =>
      touch.send('Input.dispatchTouchEvent', {type, touchPoints: [{x, y}]});
    const {x, y, width} = (await button(page, name).boundingBox())!;
    const from = {x: x + width / 2, y: y + 60};
    await move('touchStart', from.x, from.y);
    // The finger may move only when the entry has grown and stopped growing.
    let last = width;
    // True when two readings in a row agree and are wider than at the start. From a width of 80,
    // readings of 84, 88 and 88 give false, false and true. `last` is kept outside, so it survives
    // from one poll to the next.
    const isLifted = async () => {
      const before = last;
      last = (await button(page, name).boundingBox())!.width;
      return last > width && last === before;
    };
    await expect.poll(isLifted).toBe(true);
    // Moves in five even steps, so that the app sees the finger on its way and not just at the
    // end: from 100 to 200 it passes 120, 140, 160 and 180.
    for (let step = 1; step <= 5; step++)
      await move('touchMove', from.x + ((to.x - from.x) * step) / 5, from.y + ((to.y - from.y) * step) / 5);
    // Lifting the finger is the drop. The list of points is empty because no finger is left on the
    // screen.
    await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
  };

  test('an entry becomes one by dragging, and ceases to be', async ({page, openAs, ask}) => {
    await openAs('sara', 'en_us', 'sepidar');
    // The place lies among the favourites, so letting go there opens the sheet that asks for a
    // name.
    await drag(page, 'Loans', {x: 200, y: 170});
    const sheet = page.getByRole('dialog', {name: en_us.favorite.addToFavorite});
    const confirmation = sheet.getByLabel('main_button');
    // An empty name must be refused with a message, and the sheet must stay open for another try.
    await sheet.getByRole('textbox').fill('');
    await confirmation.click();
    await expect(sheet.getByRole('alert')).toContainText(en_us.favorite.errorFavoriteTitle);
    await sheet.getByRole('textbox').fill('House');
    // The double click may save once only; the requests are counted below.
    await confirmation.dblclick();
    await expect(button(page, 'House')).toBeVisible();
    await expect(button(page, 'Loans')).toHaveCount(0);
    const requests = await ask<string[]>('requests');
    expect(requests.filter(request => request === 'POST favorite/save')).toHaveLength(1);

    // Here the entry is dropped on the bin. The app asks first, and after a yes the entry is back
    // in the menu under its own name.
    await drag(page, 'House', {x: 195, y: 45});
    await expect(page.getByRole('alertdialog')).toContainText('House');
    await page.getByRole('button', {name: en_us.general.yes}).click();
    await expect(button(page, 'Loans')).toBeVisible();
    await expect(button(page, 'House')).toHaveCount(0);
  });

  test('the one on the bin is the one that goes, also while a new order is being saved', async ({
    page,
    openAs,
  }) => {
    await openAs('sara', 'en_us', 'sepidar');
    // The answer to the saving is held back, so the second drag happens while the new order is
    // still on its way to being confirmed.
    const letGo = await holdAnswers(page, '**/favorite/save');
    const placeOf = async (name: string) => (await button(page, name).boundingBox())!.x;
    // The left edges before the drag, the favourite's first. Afterwards the two are read in the
    // opposite order, so equality means that they have changed places.
    const places = [await placeOf(SARA.en_us.favourite), await placeOf('Transfer')];
    await drag(page, SARA.en_us.favourite, {x: 145, y: 150});
    // A finger would miss them while they still slide.
    await expect
      .poll(async () => [await placeOf('Transfer'), await placeOf(SARA.en_us.favourite)])
      .toEqual(places);
    await drag(page, 'Transfer', {x: 195, y: 45});
    // The question must name the entry under the finger, not the one that stood there before the
    // exchange.
    await expect(page.getByRole('alertdialog')).toContainText('Transfer');
    letGo();
  });

  test('a keyboard does what dragging does', async ({page, openAs}) => {
    await openAs('sara', 'en_us', 'sepidar');
    const choose = async (entry: string, action: string) => {
      // Shift+F10 is the keyboard's way to a context menu, which offers the actions that dragging
      // has.
      await button(page, entry).press('Shift+F10');
      await button(page, action).press('Enter');
    };
    await choose('Transfer', en_us.general.moveEarlier);
    // The focus has to travel with the entry, or the keyboard would lose it after one step.
    await expect(button(page, 'Transfer')).toBeFocused();
    await expect.poll(async () => (await button(page, 'Transfer').boundingBox())!.x).toBeLessThan(100);

    await choose('Transfer', en_us.favorite.removeFromFavorite);
    // `press`, unlike `click`, does not wait for a button to be enabled, so the wait has to be
    // written out.
    await expect(button(page, en_us.general.yes)).toBeEnabled();
    await button(page, en_us.general.yes).press('Enter');
    // The height tells where an entry is: below 200 it stands among the favourites, above that in
    // the menu. It is polled because entries need time to get to their place.
    await expect.poll(async () => (await button(page, 'Transfer').boundingBox())!.y).toBeGreaterThan(200);

    await choose('Loans', en_us.favorite.addToFavorite);
    const confirmation = page.getByRole('dialog').getByLabel('main_button');
    await expect(confirmation).toBeEnabled();
    await confirmation.press('Enter');
    await expect.poll(async () => (await button(page, 'Loans').boundingBox())!.y).toBeLessThan(200);
  });

  test('that are late or can’t be loaded don’t hold up the menu, and are asked for again', async ({
    page,
    openAs,
    ask,
  }) => {
    // The promise runs its function at once, so `fail` is the real one before the route is set up.
    // Until it is called the request stays open, which plays the late answer; calling it aborts
    // the request, which plays the failed one.
    let fail = () => {};
    const failure = new Promise<void>(resolve => (fail = resolve));
    await page.route('**/favorite/list', route => failure.then(() => route.abort()));
    await openAs('sara', 'en_us', 'sepidar');
    await expect(button(page, 'Loans')).toBeVisible();
    fail();
    const again = button(page, en_us.general.tryAgain);
    await expect(again).toBeVisible();
    // Favourites that failed to load are not the same as having none, so the text for an empty
    // list may not appear.
    await expect(page.getByText(en_us.favorite.emptyFavoriteListText)).toHaveCount(0);
    await expect(button(page, 'Loans')).toBeVisible();
    // Nor can one be added by the keyboard: it would replace all those that the bank keeps.
    await expect(button(page, 'Loans')).not.toHaveAttribute('aria-keyshortcuts');
    // From here the requests reach the bank again, and trying again must bring the favourites.
    await page.unroute('**/favorite/list');
    await again.click();
    await expect(button(page, SARA.en_us.favourite)).toBeVisible();
    await button(page, 'Loans').click();
    await expect(page.getByRole('heading', {name: 'Loans'})).toBeVisible();
    // Nothing may have been saved on the way, as the app did not know the list it would have
    // overwritten.
    expect(await ask<string[]>('requests')).not.toContain('POST favorite/save');
  });

  test('come after the password, when the session has ended before them', async ({page, open, order}) => {
    await open('sepidar', 'en_us');
    await typePassword(page, 'sara', undefined, 'en_us');
    // Waits for the step after the password, so that the order is in place before `confirm` lets
    // the app go on to the favourites.
    await expect(page.getByRole('switch')).toBeVisible();
    await order({next: {call: 'favorite/list', outcome: 'sessionExpired'}});
    await confirm(page);
    await logInAgain(page);
    await expect(button(page, SARA.en_us.favourite)).toBeVisible();
  });

  test('whose screens this version lacks stay at the bank', async ({page, openAs, ask}) => {
    // Renames the screen both in the favourites and in the configuration, so the app meets an
    // entry that it cannot open. The `$` makes the pattern match at the end of the address only.
    await page.route(/(favorite\/list|config\/mobileBank)$/, async route => {
      const response = await route.fetch();
      const body = (await response.text()).replaceAll('"AccountInfoScreenDeposit"', '"NewerScreen"');
      await route.fulfill({response, body});
    });
    await openAs('sara', 'en_us', 'sepidar');
    await expect(button(page, 'Transfer')).toBeVisible();
    // The request must have been made and the progress bar gone first; otherwise the favourite
    // might be missing simply because it had not come yet.
    await expect.poll(() => ask<string[]>('requests')).toContain('POST favorite/list');
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(button(page, SARA.en_us.favourite)).toHaveCount(0);
    // A save would send the list without the unknown entry and so lose it at the bank.
    expect(await ask<string[]>('requests')).not.toContain('POST favorite/save');
  });
});
