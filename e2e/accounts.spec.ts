/*
 * Drives the app in a browser to see how it lists, refreshes, renames, blocks, adds and sorts a
 * customer's cards and deposits. Tests usually start with `openCards`, bring one card into view
 * with `find`, and break, hold or change single requests to see what the customer is told. The
 * fixtures `ask`, `cause` and `order` act on the bank's side: they read its requests, end sessions
 * or lose an answer. A route must be set before the step that sends its request, and waiting for a
 * response must begin before the step that causes it.
 */
import type {Page} from '@playwright/test';
import {expiryIn, printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import type {AnswerOf} from '../src/server/Services';
import {separateNumberWithCommas} from '../src/util/amounts';
import type {ExportedApp} from './builtApp';
import {expect, test, type OpenAs} from './fixtures';
import {lift} from './lift';
import {logIn, logInAgain, typePassword, type Language} from './logIn';
import {
  button,
  centerOf,
  comesIntoView,
  holdAnswers,
  holdClock,
  latestCode,
  leaveAndComeBack,
  readNotDone,
  tapTwice,
  written,
} from './steps';
import {en_us, fa_ir} from './texts';
import {enterAmount, enterDestination} from './transferSteps';

const TEXTS = {en_us, fa_ir};
/**
 * For the tests that run in English only. Those that run in both languages take their texts from
 * `TEXTS[language]` instead.
 */
const {accountInfoScreen: texts, general} = en_us;

const ENTRIES = {
  fa_ir: {cards: 'کارت‌ها', deposits: 'سپرده‌ها'},
  en_us: {cards: 'Cards', deposits: 'Deposits'},
};
/** Sara's card for shopping, and a card that she has saved. */
const OWN_CARD = '9097   0110   4582   0141';
const SAVED_CARD = '6037   9971   2048   3566';

/** On the page in view, not on the one beside it. */
const said = (page: Page, text: string) => page.getByText(text).filter({visible: true});
/**
 * Unlike `said`, this also finds accounts that are in the document but out of sight. Where that
 * matters, a test adds `toBeInViewport`.
 */
const face = (page: Page, number: string) => page.getByRole('listitem').filter({hasText: number});

/** The amount as it stands on a card or deposit. */
const writtenAmount = (amount: number, language: Language): string =>
  written(separateNumberWithCommas(amount), language);

/** Year and month as they are printed on a card. */
const printed = (expires: Date) => {
  // The year comes first: the digits 0712 would give year 07 and month 12.
  const digits = printedExpiry(expires);
  return {year: digits.slice(0, 2), month: digits.slice(2)};
};

/**
 * Without a third argument it is Sara in `narvan`. The language is always English, so tests in
 * both languages open the app themselves.
 */
const openCards = async (
  page: Page,
  openAs: OpenAs,
  {app = 'narvan', user = 'sara'}: {app?: ExportedApp; user?: string} = {},
) => {
  await openAs(user, 'en_us', app);
  await button(page, ENTRIES.en_us.cards).click();
};

/** Brings an account into view as a customer with many of them does. */
const find = async (page: Page, typed: string, number: string) => {
  // `number` may be just a part of the card's number, such as 4413, because a name given as a
  // string also matches within a longer one.
  await button(page, general.search).click();
  const search = page.getByRole('search');
  await search.getByRole('textbox').fill(typed);
  await search.getByRole('button', {name: number}).click();
  // Waits until the search has closed, so that the caller doesn't find its results instead of the
  // accounts.
  await expect(search).toHaveCount(0);
};

for (const app of ['narvan', 'sepidar'] as const) {
  for (const language of ['fa_ir', 'en_us'] as const) {
    test(`${app} in ${language}: cards and deposits show what the bank says`, async ({page, open}) => {
      await open(app, language);
      // Waiting begins before the login: an answer that came while the login was still going on
      // would otherwise be missed.
      const answer = page.waitForResponse('**/deposit/list');
      await logIn(page, 'sara', language);
      const {depositList = []} = (await (await answer).json()) as AnswerOf<'depositList'>;
      const {cards, deposits} = ENTRIES[language];
      await button(page, cards).click();
      // The shopping card draws on the first deposit, so the same amount is expected on the card
      // here and on the deposit below.
      const {balance, nickname = ''} = depositList[0]!.deposit;
      await expect(face(page, 'کارت خرید')).toContainText(writtenAmount(balance.withdrawable, language));

      await page.getByRole('tab', {name: deposits}).click();
      await expect(face(page, nickname)).toContainText(writtenAmount(balance.withdrawable, language));
      for (const {deposit, currency, title = ''} of depositList.slice(1)) {
        const amount = writtenAmount(deposit.balance.withdrawable, language);
        // The start of the title and the amount pick out the deposit together. Several may still
        // be alike, so `first()` takes one of them, and what remains to be checked is the
        // currency.
        const shown = face(page, title.slice(0, 14)).filter({hasText: amount});
        await expect(shown.first()).toContainText(TEXTS[language].currency[currency as 'IRR' | 'EUR']);
      }
    });
  }
}

test('what can be had of the accounts is shown; the rest is said to be missing, and asked for again', async ({
  page,
  openAs,
}) => {
  // All three lists fail at first and are let through one after the other, so each step sees the
  // app with a different part missing.
  await page.route('**/card/list', route => route.abort());
  await page.route('**/card/favorite/v2/list', route => route.abort());
  await page.route('**/deposit/list', route => route.abort());
  await openCards(page, openAs);
  await expect(said(page, texts.errorCardList)).toBeVisible();
  // A list that couldn't be loaded must not pass for an empty one.
  await expect(said(page, texts.noCardForSlider)).toHaveCount(0);

  await page.unroute('**/card/list');
  // Holding the answer makes the moment of loading last: neither the old error nor the claim that
  // there are no cards may show during it.
  const letGo = await holdAnswers(page, '**/card/list');
  await button(page, general.tryAgain).click();
  await expect(said(page, texts.errorCardList)).toHaveCount(0);
  await expect(said(page, texts.noCardForSlider)).toHaveCount(0);
  letGo();
  await expect(face(page, OWN_CARD)).toBeVisible();
  // The customer's own cards have come and the saved ones haven't, hence the message about some
  // cards in place of the one about the whole list.
  await expect(said(page, texts.errorSomeCards)).toBeVisible();

  await page.unroute('**/card/favorite/v2/list');
  await button(page, general.tryAgain).click();
  await expect(face(page, SAVED_CARD)).toBeAttached();
  await expect(said(page, texts.errorDepositList)).toBeVisible();

  await page.unroute('**/deposit/list');
  await button(page, general.tryAgain).click();
  // The balance on a card comes with the deposits, so the currency appears only once their list
  // has been loaded.
  await expect(face(page, OWN_CARD)).toContainText(en_us.currency.IRR);
  await expect(said(page, texts.errorDepositList)).toHaveCount(0);

  await page.getByRole('tab', {name: ENTRIES.en_us.deposits}).click();
  // Trying again among the cards doesn't clear the error on the deposits' page. That one stays
  // until it is tried again there.
  await expect(said(page, texts.errorDepositList)).toBeVisible();
  await button(page, general.tryAgain).click();
  await expect(face(page, 'Euro deposit')).toBeAttached();
});

test('a balance that could not be refreshed says how old it is, until it is', async ({page, openAs}) => {
  // The clock is set before the app opens, because the notice below quotes the time at which the
  // balances were loaded: 09:30.
  await page.clock.install({time: new Date(2026, 4, 20, 9, 30)});
  // Only the refreshing of balances fails. The full list, `deposit/list`, isn't covered by this
  // pattern and still delivers the balances that then grow old.
  await page.route('**/deposit/list/lite', route => route.abort());
  await openCards(page, openAs);
  await expect(face(page, OWN_CARD)).toContainText(en_us.currency.IRR);
  const old = said(page, texts.oldBalances.replace('%TIME%', '09:30'));
  await expect(old).toBeVisible();
  for (const list of ['card', 'deposit']) await page.route(`**/${list}/list`, route => route.abort());
  // This means ten minutes, not ten o'clock. With the full lists failing as well nothing newer can
  // arrive, so the notice must go on saying 09:30.
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(said(page, texts.errorSomeCards)).toBeVisible();
  await expect(old).toBeVisible();

  // The full lists still fail. Fresh balances alone have to remove the notice, and the cards
  // loaded earlier must stay.
  await page.unroute('**/deposit/list/lite');
  await button(page, general.tryAgain).click();
  await expect(old).toHaveCount(0);
  await expect(face(page, OWN_CARD)).toBeVisible();
});

test('whoever comes back after a while finds fresh balances, or has to give the password first', async ({
  page,
  openAs,
  cause,
}) => {
  await page.clock.install();
  await openCards(page, openAs);
  await expect(face(page, OWN_CARD)).toContainText(en_us.currency.IRR);
  const beAway = () => leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  const balances = () => page.waitForResponse('**/deposit/list/lite');
  // `balances()` stands first so that it is already listening when the app comes back and asks for
  // them.
  await Promise.all([balances(), beAway()]);

  await cause('expireSessions');
  await beAway();
  const password = page.getByRole('textbox', {name: en_us.login.password});
  await password.fill('typed, but not sent');
  // What was typed into the password field but not sent must not outlast another absence.
  await beAway();
  await expect(password).toHaveValue('');
  await Promise.all([balances(), logInAgain(page)]);
  await expect(face(page, OWN_CARD)).toBeVisible();
});

test('a card that was replaced meanwhile gives way to the new one, without being looked for', async ({
  page,
  openAs,
}) => {
  await page.clock.install();
  await openCards(page, openAs);
  await expect(face(page, OWN_CARD)).toBeAttached();
  // Passes on the bank's real answer with one number exchanged: for the app, the old card has
  // vanished and an unknown one has come.
  await page.route('**/card/list', async route => {
    const response = await route.fetch();
    // The answer holds bare digits, so the spaces are taken out first: the constant becomes
    // 9097011045820141.
    const body = (await response.text()).replaceAll(OWN_CARD.replace(/\D/g, ''), '9097011045827777');
    await route.fulfill({response, body});
  });
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(face(page, '7777')).toBeAttached();
  await expect(face(page, OWN_CARD)).toHaveCount(0);
});

test('accounts that an ended session has kept away come after the next login', async ({
  page,
  openAs,
  cause,
}) => {
  // The pattern ends at `list`, so it catches `card/list` and `deposit/list`, but neither
  // `deposit/list/lite` nor the saved cards under `card/favorite/v2/list`.
  await page.route(/(card|deposit)\/list$/, route => route.abort());
  await openCards(page, openAs);
  await expect(said(page, texts.errorSomeCards)).toBeVisible();
  // Wait until the deposits, on the page beside this one, have failed to load, too.
  await expect(page.getByText(texts.errorDepositList)).toBeAttached();
  await page.unroute(/(card|deposit)\/list$/);
  // The network works again by now, so the ended session is the one thing that can make the next
  // attempt fail.
  await cause('expireSessions');
  await button(page, general.tryAgain).click();
  // Nobody presses "Try again" a second time: the login itself has to bring what the failed
  // attempt had asked for.
  await logInAgain(page);
  await expect(face(page, OWN_CARD)).toContainText(en_us.currency.IRR);
});

test('a card gets a name of its own, which the bank keeps', async ({page, open, openAs}) => {
  await openCards(page, openAs);
  // Typed in Persian digits, 0141 must still find the card whose number is written in Latin ones.
  await find(page, '۰۱۴۱', OWN_CARD);
  await page.route('**/card/nickname', route => route.abort());
  const rename = async () => {
    await button(page, texts.nickname).click();
    await page.getByRole('dialog').getByRole('textbox').fill('Holiday');
    await button(page, general.confirm).click();
  };
  // The request never gets to the bank, but the app merely sees that no answer came. So it may not
  // claim a failure, and says that the outcome is unknown.
  await rename();
  await expect(page.getByText(en_us.exceptions.doneOnce.outcomeUnknown)).toBeVisible();
  // The notice stays, but covers none of these buttons.
  await page.getByRole('tab', {name: ENTRIES.en_us.deposits}).click({trial: true});
  // `trial` waits until a click would reach the button, without clicking it.
  await button(page, en_us.share.share).click({trial: true});
  await expect(face(page, OWN_CARD)).toContainText('کارت خرید');

  await page.unroute('**/card/nickname');
  await rename();
  await expect(face(page, OWN_CARD)).toContainText('Sara Mohammadi - Holiday');

  // Opening the app afresh drops what the page held in memory.
  await open('narvan');
  await typePassword(page, 'sara', undefined, 'en_us');
  await button(page, ENTRIES.en_us.cards).click();
  await expect(face(page, OWN_CARD)).toContainText('Holiday');
});

test('after a lost answer the card is gone if it was blocked, and otherwise still in view', async ({
  page,
  openAs,
}) => {
  await openCards(page, openAs);
  await find(page, '0141', OWN_CARD);
  let isBlocked = false;
  // The app gets no answer in either round. Only with `isBlocked` set does `route.fetch` hand the
  // request on to the bank, so only then is the card really blocked.
  await page.route('**/card/easyRevoke', async route => {
    if (isBlocked) await route.fetch();
    await route.abort();
  });
  const block = async () => {
    await button(page, texts.revokeCard).click();
    // As the app can't know the outcome, it loads the cards again, and that list decides whether
    // the card stays. Waiting starts before "Yes" is pressed so as not to miss it.
    const list = page.waitForResponse('**/card/list');
    await button(page, general.yes).click();
    await expect(page.getByText(en_us.exceptions.outcomeUnknown)).toBeVisible();
    await list;
    await button(page, general.no).click();
    // The question hides the cards until it has gone.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await block();
  await expect(face(page, OWN_CARD)).toBeInViewport({ratio: 1});
  isBlocked = true;
  await block();
  await expect(face(page, OWN_CARD)).toHaveCount(0);
});

test('two quick taps on the button that blocks a card don’t answer the question, whose "Yes" comes in the same place', async ({
  page,
  openAs,
  ask,
}) => {
  await page.clock.install();
  await openCards(page, openAs);
  await find(page, '0141', OWN_CARD);
  await tapTwice(page, texts.revokeCard, {x: 95, y: 45});
  await expect(button(page, general.yes)).toBeVisible();
  // The open question shows that the first tap counted. The bank's list of requests shows that the
  // second one didn't answer it.
  expect(await ask('requests')).not.toContain('POST card/easyRevoke');
});

test('whoever goes on pressing "Yes" blocks one card only, though the next one comes under the finger', async ({
  page,
  openAs,
  ask,
}) => {
  await page.clock.install();
  await openCards(page, openAs);
  await button(page, texts.revokeCard).click();
  await expect(button(page, general.yes)).toBeEnabled();
  // Measured once, because a finger stays where it is: every later press goes to this point,
  // whatever lies under it by then.
  const yes = await centerOf(button(page, general.yes));
  await holdClock(page);
  await page.mouse.click(...yes);
  // Splitting at `%` gives the text before the placeholder, its name, and the text after it. The
  // last of these, at index 2, doesn't depend on the card's number.
  await comesIntoView(page, said(page, texts.revokeCardSuccess.split('%')[2]!));
  // Six presses, 650 ms apart, cover 3.9 seconds of the page's clock.
  for (let presses = 0; presses < 6; presses++) {
    await page.clock.runFor(650);
    await page.mouse.click(...yes);
  }
  // The presses did reach the next card, for its question is open, but none of them confirmed it.
  await expect(page.getByText(texts.revokeCardQuestion)).toBeVisible();
  const requests = await ask<string[]>('requests');
  expect(requests.filter(request => request === 'POST card/easyRevoke')).toHaveLength(1);
});

test('saved cards can be removed, own ones blocked; both are gone at once', async ({page, openAs, ask}) => {
  await openCards(page, openAs);
  await find(page, 'بابا', SAVED_CARD);
  await button(page, texts.removeSelectedCard).click();
  await button(page, general.yes).click();
  // The question hides the cards until it has gone.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(face(page, SAVED_CARD)).toHaveCount(0);

  await find(page, '0141', OWN_CARD);
  await button(page, texts.revokeCard).click();
  // Even a double click may send a single request. The exact list at the end of the test would
  // show a second one.
  await button(page, general.yes).dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(face(page, OWN_CARD)).toHaveCount(0);
  await button(page, general.search).click();
  const found = page.getByRole('search').getByRole('button');
  // Other cards must have been found first. Otherwise the count of zero below would also hold for
  // a search that has no results yet.
  await expect(found.filter({hasText: '9097'}).first()).toBeVisible();
  await expect(found.filter({hasText: OWN_CARD})).toHaveCount(0);
  const requests = await ask<string[]>('requests');
  expect(requests.filter(request => /remove|easyRevoke/.test(request))).toEqual([
    'POST card/favorite/v2/remove',
    'POST card/easyRevoke',
  ]);
});

// The holder's name is shown in the language of the app, so each language expects its own.
for (const [language, name] of [
  ['fa_ir', 'علی امینی'],
  ['en_us', 'Ali Amini'],
] as const)
  test(`${language}: a card is added by the camera`, async ({page, openAs}) => {
    const {accountInfoScreen, exceptions, general, messages, paymentScreen} = TEXTS[language];
    const {pan} = outsiders.ali.card;
    const scanner = page.getByRole('dialog', {name: paymentScreen.scanCard});
    const scan = async () => {
      await button(page, paymentScreen.scanCard).click();
      await expect(scanner).toContainText(messages.cardScannerInfo);
    };
    await openAs('sara', language);
    await button(page, ENTRIES[language].cards).click();
    await expect(page.getByRole('tab', {name: ENTRIES[language].deposits})).toBeVisible();
    await button(page, general.more).click();
    await button(page, accountInfoScreen.addCard).click();

    // The scanner is left once by Escape and once by a failure before it succeeds. It must open
    // again after both.
    await scan();
    await page.keyboard.press('Escape');
    await expect(scanner).toHaveCount(0);
    await scan();
    await button(page, 'card_scan_fail').click();
    await expect(page.getByText(exceptions.card_scanner_error)).toBeVisible();
    await expect(scanner).toHaveCount(0);
    await scan();
    // Typed in groups of four, as numbers stand on cards: 9097011047004413 would become 9097 0110
    // 4700 4413.
    await page.getByLabel('scanned_card_number').fill(pan.match(/.{4}/g)!.join(' '));
    await button(page, 'card_scan_complete').click();
    const addition = page.getByRole('dialog', {name: paymentScreen.addCard});
    await expect(addition).toContainText(name);
    await button(page, general.add).click();
    await expect(addition).toHaveCount(0);
    await expect(face(page, name)).toBeInViewport({ratio: 1});
  });

test("somebody else's card is added, and blocked by who knows its secrets", async ({
  page,
  openAs,
  ask,
  cause,
}) => {
  const pan = '9097011047004413';
  const addition = page.getByRole('dialog', {name: en_us.paymentScreen.addCard});
  // `before` runs when the holder's name has appeared but "Add" hasn't been pressed, so that the
  // session can end at just that moment.
  const add = async (before?: () => Promise<void>) => {
    await button(page, general.more).click();
    await button(page, texts.addCard).click();
    await addition.getByRole('textbox').fill(pan);
    await expect(addition).toContainText('Bamdad');
    await before?.();
    await button(page, general.add).click();
  };
  await openCards(page, openAs);
  await add(() => cause('expireSessions'));
  await logInAgain(page);
  // The login doesn't repeat the addition. The customer is told that it wasn't done, and has to
  // add the card once more.
  await readNotDone(page);
  await add();
  await find(page, 'Bamdad', '4413');
  await button(page, texts.revokeCard).click();
  const sheet = page.getByRole('dialog', {name: texts.revokeCard});
  await expect(sheet).toContainText(texts.revokeCardIsFinal);
  await button(page, general.confirm).click();
  await expect(sheet.getByRole('alert')).toContainText(en_us.validation.fillBlankInputs);

  const {year, month} = printed(expiryIn(2, 8));
  // `exact` keeps a label from also matching a field whose longer label contains it.
  const fill = (name: string, value: string) => sheet.getByRole('textbox', {name, exact: true}).fill(value);
  // A wrong password first. After the refusal only this field is filled again, so the sheet has to
  // keep the other entries.
  await fill(en_us.paymentScreen.pin, '99999');
  await fill(en_us.paymentScreen.cvv2, DEMO_CARDS.cvv2);
  await fill(en_us.paymentScreen.month, month);
  await fill(en_us.paymentScreen.year, year);
  await button(page, general.confirm).click();
  await expect(sheet.getByRole('alert')).toContainText(en_us.exceptions.cardProof.validation_error);
  await button(page, en_us.paymentScreen.getOtpBySms).click();
  await expect(sheet).toContainText(en_us.paymentScreen.secondPasswordOtpSent);
  // The code from the SMS takes the place of the second password.
  await fill(en_us.paymentScreen.pin, await latestCode(ask));
  await button(page, general.confirm).click();
  // An invisible left-to-right mark precedes the number. It keeps the groups of digits in order
  // within right-to-left text, and the text looked for has to contain it, too.
  await expect(
    page.getByText(texts.revokeCardSuccess.replace('%cardNumber%', `\u200E${pan.match(/.{4}/g)!.join(' ')}`)),
  ).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test('the second password of a card is changed by who knows the old one', async ({page, openAs, order}) => {
  await openCards(page, openAs);
  await find(page, '0141', OWN_CARD);
  await button(page, en_us.changeSecondPassword.title).click();
  const sheet = page.getByRole('dialog', {name: en_us.changeSecondPassword.title});
  const fill = (name: string, value: string) => sheet.getByRole('textbox', {name, exact: true}).fill(value);
  // Goes through both steps of the sheet: the old password, then the new one twice. An empty or
  // wrong old password is refused only after the second step, and the focus must then return to
  // its field.
  const change = async (oldPassword: string, newPassword = '24680') => {
    await fill(en_us.paymentScreen.staticPin, oldPassword);
    await page.getByLabel('main_button').click();
    await fill(en_us.changeSecondPassword.newPassword, newPassword);
    await fill(en_us.changeSecondPassword.retypeNewPassword, newPassword);
    await page.getByLabel('main_button').click();
  };
  await change('');
  await expect(sheet.getByRole('alert')).toContainText(en_us.validation.fillBlankInputs);
  await expect(sheet.getByRole('textbox', {name: en_us.paymentScreen.staticPin})).toBeFocused();
  // The app knows the expiry that is printed on the card.
  const fillPrinted = () => fill(en_us.paymentScreen.cvv2, DEMO_CARDS.cvv2);
  await fillPrinted();
  await change('11111');
  await expect(page.getByText(en_us.exceptions.cardProof.validation_error).first()).toBeVisible();
  await expect(sheet.getByRole('textbox', {name: en_us.paymentScreen.staticPin})).toBeFocused();
  await change(DEMO_CARDS.pin, '1357');
  await expect(page.getByText(en_us.changeSecondPassword.refusedPassword).first()).toBeVisible();
  // A refused new password leaves the sheet at its second step, while `change` begins at the
  // first.
  await button(page, general.back).click();
  await change(DEMO_CARDS.pin);
  await expect(page.getByText(en_us.changeSecondPassword.changeSecondPasswordSuccess)).toBeVisible();
  await expect(sheet).toHaveCount(0);

  await button(page, en_us.changeSecondPassword.title).click();
  await fillPrinted();
  // Applies to the next such call only. Without an answer the app can't tell which password is
  // valid now, so it has to say so and close the sheet.
  await order({next: {call: 'card/changeSecondPassword', outcome: 'answerLost'}});
  // The successful change above has made this the current password.
  await change('24680');
  await expect(page.getByText(en_us.exceptions.credentials.outcomeUnknown)).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test('the card that pays stays in view when others come before it while deposits are looked at', async ({
  page,
  openAs,
  open,
}) => {
  // Sums of sixteen digits are still exact here: the largest, 6037997122330039, lies below 2 to
  // the power of 53, which is about 9007 million million.
  const saved = Array.from({length: 30}, (_, index) => ({id: index, pan: String(6037997122330010 + index)}));
  await openCards(page, openAs);
  await expect(face(page, OWN_CARD)).toBeVisible();
  const order = JSON.stringify(saved.map(({pan}) => pan));
  // Storage belongs to the app's origin, so the app must have been open before this. The order
  // takes effect when it is opened again below, and puts the saved cards first.
  await page.evaluate(text => localStorage.setItem('sortedCards', text), order);
  await page.route('**/card/favorite/v2/list', route => route.fulfill({json: saved}));
  // The thirty cards are held back until `letGo`, which is called while the customer is looking at
  // the deposits.
  const letGo = await holdAnswers(page, '**/card/favorite/v2/list');
  await open('narvan');
  await typePassword(page, 'sara', undefined, 'en_us');
  await enterAmount(page, 100_000, 'en_us');
  await enterDestination(page, 'card', 'en_us');
  const inView = face(page, '9097   0110   4582   0174');
  await expect(inView).toBeInViewport({ratio: 1});

  const turnTo = (name: string) => page.getByRole('tab', {name}).filter({visible: true}).click();
  await turnTo(texts.deposits);
  const answer = page.waitForResponse('**/card/favorite/v2/list');
  letGo();
  await answer;
  await turnTo(texts.cards);
  // Thirty cards have come in before this one. A list that kept its scroll position instead of its
  // card would now show another.
  await expect(inView).toBeInViewport({ratio: 1});
});

test('the next customer finds no account of the one before', async ({page, openAs}) => {
  await openCards(page, openAs);
  await expect(face(page, OWN_CARD)).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, general.more).click();
  await button(page, en_us.drawer.logout).click();
  await logIn(page, 'arash', 'en_us');
  await button(page, ENTRIES.en_us.cards).click();
  // Waiting for this text makes sure that the new customer's cards have been loaded before the old
  // ones are looked for in vain.
  await expect(said(page, texts.noCardForSlider)).toBeVisible();
  await page.getByRole('tab', {name: ENTRIES.en_us.deposits}).click();
  // Looks through the text of the whole document, including what isn't visible, for her name and
  // parts of her numbers.
  await expect(page.locator('body')).not.toContainText(/Mohammadi|4582|5820147/);
});

for (const language of ['fa_ir', 'en_us'] as const) {
  test(`in ${language} the customer puts the deposits into an order of their own`, async ({page, openAs}) => {
    const {general, accountInfoScreen} = TEXTS[language];
    await openAs('sara', language);
    await button(page, ENTRIES[language].deposits).click();
    await button(page, general.sort).click();
    await button(page, general.understood).click();
    // The rows are recognised by the hyphen in their deposit numbers.
    const rows = page.getByRole('button', {name: /-/});
    await expect(rows).toHaveCount(5);
    // Keeps digits of both scripts and hyphens, so that a row is known by its numbers in either
    // language: "Savings 12-34" would become "12-34".
    const names = async () => (await rows.allTextContents()).map(text => text.replace(/[^\d۰-۹-]/g, ''));
    const [first, second, ...rest] = await names();

    // Measured before the row is lifted, because it moves afterwards. Sixty pixels above its top
    // edge lies the row before it.
    const row = (await rows.nth(1).boundingBox())!;
    await lift(page, rows.nth(1));
    // The pointer moves in five steps, as a finger would, so the list gets several moves to follow
    // instead of one jump.
    await page.mouse.move(row.x + 100, row.y - 60, {steps: 5});
    await page.mouse.up();
    await expect.poll(names).toEqual([second, first, ...rest]);

    await page.keyboard.press('Escape');
    await expect(page.getByText(accountInfoScreen.sortUnsavedChangeMessage)).toBeVisible();
    // The new order is kept only by this answer. Opening the sorting again shows whether it was.
    await button(page, general.yes).click();
    await button(page, general.sort).click();
    await expect.poll(names).toEqual([second, first, ...rest]);

    // Dragged to the edge of a list that is longer than the screen, a row scrolls the list.
    await page.setViewportSize({width: 390, height: 420});
    // Makes sure that the list really is longer than the screen. Otherwise the scrolling below
    // would prove nothing.
    await expect(rows.last()).not.toBeInViewport();
    await lift(page, rows.first());
    // The pointer then rests at 330 of 420 pixels, near the lower edge, and the list has to scroll
    // on by itself. Letting go before the last row appears would drop the row halfway.
    await page.mouse.move(row.x + 100, 330, {steps: 5});
    await expect(rows.last()).toBeInViewport({ratio: 0.9});
    await page.mouse.up();
    // The list began as second, first and the rest, so moving its top row to the end leaves first,
    // the rest, second.
    await expect.poll(names).toEqual([first, ...rest, second]);
  });
}
