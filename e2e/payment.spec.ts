/*
 * Drives the payment sheet of the gallery with cards, deposits, an IBAN and one-time passwords,
 * through success, refusal, lost answers and an ended session. A test opens a payment with
 * `openSheet`, fills in the fields by their labels and presses the sheet's last button, whose
 * meaning changes from step to step. A sheet that closes stands for a finished payment; one that
 * stays shows what is wrong or unknown. What really moved is read from the bank with
 * `ask('payments')`, not from the screen.
 */
import type {Page} from '@playwright/test';
import {printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {sara} from '../bank/data/customers/sara';
import {outsiders} from '../bank/data/outsiders';
import {OWN_BANKS} from '../bank/data/ownBanks';
import {productsOf} from '../bank/data/products';
import type {ExportedApp} from './builtApp';
import {expect, test, turnTo} from './fixtures';
import {logInAgain, passwordOf} from './logIn';
import {holdAnswers, latestCode, readNotDone, tapOn, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * The keys become part of the gallery's address and of the test names, so they are the short codes
 * that `openSheet` takes.
 */
const LANGUAGES = {en: en_us, fa: fa_ir};
/**
 * Tests outside the language loop look for English texts, which fits the default language of
 * `openSheet`.
 */
const {paymentScreen: texts, exceptions} = en_us;

/** The last button of the sheet. */
const mainButton = (page: Page) => page.getByRole('dialog').getByRole('button').last();
/**
 * Playwright matches a name given as a string anywhere in the label and ignores case, so a text
 * that is part of another label would find both fields.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name});

/** Begins one of the payments of the gallery. */
const openSheet = async (
  page: Page,
  open: (app: ExportedApp) => Promise<void>,
  payment: string,
  {user = 'sara', language = 'en'} = {},
) => {
  // The user and password travel in the address. Defaults replace only undefined, so an empty
  // `user` stays empty, which the test before login relies on.
  await open('gallery');
  await turnTo(page, `${language}/payment/${user}/${passwordOf(user)}`);
  await page.getByRole('button', {name: payment, exact: true}).click();
};

/** The payments that the bank reports, as far as these tests read them. */
type Moved = {source: string; amount: number}[];

/**
 * Used as a route pattern, as the `call` of an order and as a part to look for in the bank's list
 * of requests.
 */
const TRANSFER = 'transfers/depositToDeposit/doTransfer';

for (const [language, {paymentScreen}] of Object.entries(LANGUAGES))
  test(`in ${language} a card pays with a second password that comes by SMS`, async ({page, open, ask}) => {
    await openSheet(page, open, 'From anywhere', {language});
    const goOn = page.getByRole('button', {name: paymentScreen.continue}).first();
    await expect(goOn).toBeEnabled();
    // Pressed by keyboard to check that the focus moves on to the heading of the next step and
    // isn't lost with the button.
    await goOn.press('Enter');
    await expect(page.getByRole('dialog').getByRole('heading')).toBeFocused();
    await page.getByRole('button', {name: paymentScreen.getOtpBySms}).click();
    await expect(page.getByText(paymentScreen.secondPasswordOtpSent)).toBeVisible();
    await field(page, paymentScreen.pin).fill(await latestCode(ask));
    // The code alone isn't enough: the button stays disabled until the CVV2 is there too.
    await expect(mainButton(page)).toBeDisabled();
    await field(page, paymentScreen.cvv2).fill(DEMO_CARDS.cvv2);

    const month = field(page, paymentScreen.month);
    // The month is already filled in. It is kept so that the right value can be put back after the
    // trial with 13.
    const printed = await month.inputValue();
    await month.fill('13');
    // An impossible month doesn't disable the button. The press leads the focus to the faulty
    // field, and the bank must have no payment.
    await mainButton(page).click();
    await expect(month).toBeFocused();
    expect(await ask('payments')).toEqual([]);

    await month.fill(printed);
    await mainButton(page).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // `toMatchObject` compares the length of an array but ignores further properties of its items,
    // so this demands exactly one payment, of this amount.
    expect(await ask<Moved>('payments')).toMatchObject([{amount: 1_250_000}]);
  });

test('a refusal is told though the notice of the SMS still shows', async ({page, open}) => {
  await openSheet(page, open, 'From anywhere');
  await page.getByRole('button', {name: texts.continue}).first().click();
  await field(page, texts.cvv2).fill(DEMO_CARDS.cvv2);
  await page.getByRole('button', {name: texts.getOtpBySms}).click();
  await expect(page.getByText(texts.secondPasswordOtpSent)).toBeVisible();
  await field(page, texts.pin).fill('000000');
  await mainButton(page).click();
  const refusal = page.getByRole('dialog').getByRole('alert');
  await expect(refusal).toContainText(exceptions.cardProof.authentication_error);
  // The refusal must take the notice away without going along with it, so it is looked for once
  // more afterwards.
  await expect(page.getByText(texts.secondPasswordOtpSent)).toHaveCount(0);
  await expect(refusal).toBeVisible();
});

test('own cards that did not come are said to be missing, and can be asked for again', async ({
  page,
  open,
}) => {
  // Set before the sheet opens, so that the first request for the cards already fails. It is
  // lifted before trying again, or the second request would fail too.
  await page.route('**/card/list', route => route.abort());
  await openSheet(page, open, 'From anywhere');
  const missing = page.getByText(en_us.accountInfoScreen.errorSomeCards);
  await expect(missing).toBeVisible();
  await page.unroute('**/card/list');
  await page.getByRole('button', {name: en_us.general.tryAgain}).click();
  await expect(missing).toHaveCount(0);
  await expect(page.getByRole('listitem').filter({hasText: '9097'}).first()).toBeVisible();
});

test('a payment is sent once, and stays in sight until it has ended', async ({page, open, ask}) => {
  await openSheet(page, open, 'To deposit');
  await field(page, texts.constraints.secondPassword).fill(DEMO_SECOND_PASSWORD);
  // While the answer is held, neither Escape nor the back button may close the sheet. Only the
  // answer ends it.
  const letGo = await holdAnswers(page, `**/${TRANSFER}`);
  await mainButton(page).dblclick();
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(page.getByRole('dialog').getByRole('progressbar')).toBeVisible();
  letGo();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toHaveLength(1);
  const requests = await ask<string[]>('requests');
  // One payment alone could also mean that the bank turned down a second request. Counting the
  // requests shows that the second tap sent none.
  expect(requests.filter(request => request.includes(TRANSFER))).toHaveLength(1);
});

test('a refusal is told in the sheet, where everything typed can be corrected', async ({page, open, ask}) => {
  await openSheet(page, open, 'With payment id');
  // The wrong password doesn't come to light at once: the first press stops at the missing payment
  // id, and only the second is refused for the password. After that the id must still be there, so
  // that only the password is typed again.
  await field(page, texts.constraints.secondPassword).fill('wrong');
  await mainButton(page).click();
  await expect(page.getByText(texts.validations.payIdRequired).first()).toBeVisible();
  await field(page, texts.payId).fill('1234');
  await mainButton(page).click();
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText(exceptions.second_password_error);
  await expect(field(page, texts.payId)).toHaveValue('1234');
  await field(page, texts.constraints.secondPassword).fill(DEMO_SECOND_PASSWORD);
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toMatchObject([{amount: 2_000_000}]);
});

test('without an answer nobody says that the payment failed', async ({page, open, ask, order}) => {
  await openSheet(page, open, 'To deposit');
  await field(page, texts.constraints.secondPassword).fill(DEMO_SECOND_PASSWORD);
  // The bank makes the payment and only its answer is lost. One payment is on its list while the
  // sheet calls the outcome unknown.
  await order({next: {call: TRANSFER, outcome: 'answerLost'}});
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.outcomeUnknown);
  expect(await ask<Moved>('payments')).toHaveLength(1);
});

test('a payment that met the end of the session is not made after the next login', async ({
  page,
  open,
  ask,
  order,
}) => {
  await openSheet(page, open, 'To deposit');
  await field(page, texts.constraints.secondPassword).fill(DEMO_SECOND_PASSWORD);
  await order({next: {call: TRANSFER, outcome: 'sessionExpired'}});
  await mainButton(page).click();
  // The login leads back to the gallery's list of payments, and the stopped payment must not be
  // sent along the way.
  await logInAgain(page);
  await readNotDone(page);
  await expect(page.getByRole('button', {name: 'From anywhere'})).toBeVisible();
  expect(await ask('payments')).toEqual([]);
});

test('a reason is chosen for money that goes to another bank', async ({page, open, ask}) => {
  await openSheet(page, open, 'To IBAN');
  await expect(mainButton(page)).toBeDisabled();
  // Counting starts at 0, so this is the third reason. The first press of the main button then
  // leads on to the password, and the second pays.
  await page.getByRole('radio').nth(2).click();
  await mainButton(page).click();
  await field(page, texts.constraints.secondPassword).fill(DEMO_SECOND_PASSWORD);
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toMatchObject([{amount: 3_000_000}]);
});

test("after a wrong answer to the bank's number there is another number", async ({page, open, ask}) => {
  await openSheet(page, open, 'By token', {user: 'bamdad'});
  await page.getByRole('radio', {name: texts.constraints.otpChallenge}).click();
  const number = page.getByRole('dialog').getByRole('status');
  // `textContent` reads once and doesn't wait for a change, so the number is read before the wrong
  // answer is sent.
  const first = await number.textContent();
  const answer = field(page, texts.constraints.otpChallenge);
  await answer.fill('0');
  await mainButton(page).click();
  await expect(page.getByText(exceptions.otp_authentication_error)).toBeVisible();
  // Waits until digits stand there before the second reading, so that an empty or half-changed
  // status isn't taken for the new number.
  await expect(number).toHaveText(/^\d+$/);
  const second = await number.textContent();
  expect(second).not.toBe(first);
  // The right answer belongs to one number, so the bank is asked for the answer to the second; an
  // answer to the first would not do.
  await answer.fill(await ask<string>(`otpToken/bamdad/${second}`));
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toHaveLength(1);
});

test('what the bank demands of the chosen deposit is asked for', async ({page, open, ask}) => {
  await openSheet(page, open, 'After a preview', {user: 'bamdad'});
  await page.getByRole('dialog').getByRole('button', {name: texts.continue}).first().click();
  // The counter password answers no number on the screen, so the bank is asked for it by user
  // alone, unlike in the test above.
  await field(page, texts.constraints.otpCounter).fill(await ask<string>('otpToken/bamdad'));
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toMatchObject([{amount: 5_000_000}]);
});

test('a password typed for one deposit and quick taps on the next pay nothing', async ({page, open, ask}) => {
  // The clock has to be in place before the page loads, so that the page's timers run on it from
  // the start.
  await page.clock.install();
  await openSheet(page, open, 'After a preview');
  const sources = page.getByRole('dialog').getByRole('button', {name: texts.continue});
  const password = field(page, texts.constraints.secondPassword);
  await sources.first().click();
  await typeSecondPassword(page);
  await page.getByRole('dialog').getByRole('button', {name: en_us.general.back}).click();
  // Turns to the deposit.
  await sources.last().click({trial: true});
  await tapOn(page, sources.last(), password);
  // The password was typed for the first deposit. It must not be carried over to the last one,
  // where a further quick tap could otherwise pay with it.
  await expect(password).toHaveValue('');
  expect(await ask('payments')).toEqual([]);
  await typeSecondPassword(page);
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await ask<Moved>('payments')).toHaveLength(1);
});

test('each card has its own expiry, and none the CVV2 of another', async ({page, open}) => {
  await openSheet(page, open, 'From anywhere');
  const sheet = page.getByRole('dialog');
  // Takes the expiries of Sara's first two cards from the bank's own data. The places below count
  // the buttons of the list from 0, and the empty string stands for both fields being blank.
  const [shopping, credit] = sara(productsOf(OWN_BANKS.narvan)).cards.map(({expires}) =>
    printedExpiry(expires),
  );
  // Of somebody else's card the phone doesn't know it.
  for (const [place, expiry] of [
    [0, shopping],
    [2, credit],
    [3, ''],
  ] as const) {
    await sheet.getByRole('button', {name: texts.continue}).nth(place).click();
    // Every round fills in the CVV2 and goes back, so from the second round on this shows that the
    // value of the card before is gone.
    await expect(field(page, texts.cvv2)).toHaveValue('');
    await field(page, texts.cvv2).fill(DEMO_CARDS.cvv2);
    const [year, month] = [field(page, texts.year), field(page, texts.month)];
    // The year comes first, as in a printed expiry: "05" and "11" are compared as "0511".
    expect((await year.inputValue()) + (await month.inputValue())).toBe(expiry);
    await sheet.getByRole('button', {name: en_us.general.back}).click();
  }
});

test('before login a card is added first, and pays', async ({page, open, ask}) => {
  const {pan, expires} = outsiders.ali.card;
  await openSheet(page, open, 'From anywhere', {user: ''});
  await field(page, en_us.accountInfoScreen.panNumber).fill(pan);
  await expect(page.getByText('Ali Amini')).toBeVisible();
  await mainButton(page).click();
  // No `first()` is needed here: Playwright would fail on a second match, so the added card is the
  // only one to choose.
  await page.getByRole('button', {name: texts.continue}).click();
  await field(page, texts.pin).fill(DEMO_CARDS.pin);
  await field(page, texts.cvv2).fill(DEMO_CARDS.cvv2);
  const expiry = printedExpiry(expires);
  // The expiry is typed by hand, as the phone doesn't know it for this card. The first two
  // characters are the year and the rest is the month.
  await field(page, texts.month).fill(expiry.slice(2));
  await field(page, texts.year).fill(expiry.slice(0, 2));
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The source shows that the money came from the card just added.
  expect(await ask<Moved>('payments')).toMatchObject([{source: pan}]);
});
