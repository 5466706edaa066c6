/*
 * Orders cash that is fetched without a card, for oneself or somebody else, and follows the order
 * through receipt, report and cancellation. `askForCash` fills in the form and stops at the
 * question, `orderIt` answers it with a double press; between the two a test can order a lost
 * answer or look for a warning. Results are compared with what the sandbox bank reports or with
 * the balance shown on the deposit.
 */
import type {Page} from '@playwright/test';
import {SALARY} from '../bank/data/customers/sara';
import type {PaymentReport} from '../bank/sandbox';
import {convertNumbersToEnglish, convertNumbersToPersian} from '../src/util/digits';
import {expect, test} from './fixtures';
import {words, type Language} from './logIn';
import {button, readNotDone} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * `write` puts digits the way the screen shows them in that language; English text stays as it is.
 */
const IN_WORDS = {
  fa_ir: {texts: fa_ir, entry: 'برداشت بدون کارت', write: convertNumbersToPersian},
  en_us: {texts: en_us, entry: 'Cardless cash', write: (text: string) => text},
};
const AMOUNT = 1_230_000;

/**
 * Finds the deposit by its number as the dialog writes it, so the dialog has to be open.
 */
const ownDeposit = (page: Page, language: Language) =>
  page.getByRole('dialog').getByRole('button', {name: IN_WORDS[language].write(SALARY)});

/** Fills in the form, up to the question whether everything is right. */
const askForCash = async (page: Page, language: Language) => {
  const {texts} = IN_WORDS[language];
  const {cardlessCash, general, transfer} = texts;
  await page.getByRole('textbox', {name: cardlessCash.title}).fill('taxi');
  await page.getByRole('textbox', {name: general.amount}).fill(String(AMOUNT));
  await button(page, transfer.deposit).click();
  await ownDeposit(page, language).click();
  await button(page, cardlessCash.confirmRegister).click();
};

/**
 * The double press stands for an impatient customer and must still place one order. The balance
 * and the bank's list of payments would show a second one.
 */
const orderIt = (page: Page, {general} = en_us) =>
  page.getByRole('dialog').getByRole('button', {name: general.confirm}).dblclick();

for (const language of ['fa_ir', 'en_us'] as const) {
  const {texts, entry, write} = IN_WORDS[language];
  const {cardlessCash, general, share, topUp, transfer} = texts;

  test.describe(language, () => {
    test.beforeEach(async ({page, openAs}) => {
      await openAs('sara', language);
      await button(page, entry).click();
    });

    test('somebody from the phone’s contacts gets the code for cash', async ({page, ask}) => {
      await page.getByRole('tab', {name: cardlessCash.other}).click();
      await button(page, topUp.getSimFromContact).click();
      await page.getByLabel('contacts_allow').click();
      await page.getByRole('button', {name: 'Ali Amini'}).click();
      await askForCash(page, language);
      await orderIt(page, texts);
      await expect(page.getByRole('heading', {name: cardlessCash.registerSuccess})).toBeVisible();

      const messages = await ask<{to: string; text: string}[]>('messages');
      // One message, to the chosen contact's number: the double press must not send a second.
      expect(messages.map(({to}) => to)).toEqual(['09123456789']);
      // The code is taken from the message, so the receipt is compared with what the receiver
      // really got.
      const code = write(/\d{6}/.exec(messages[0]!.text)![0]);
      await expect(page.getByText(code, {exact: true})).toBeVisible();

      const shared = page.getByRole('dialog', {name: share.shareWith});
      await button(page, share.share).click();
      await button(page, share.image).click();
      // At least 5,000 characters of data: an empty or broken picture would be much shorter.
      await expect(shared.locator('img')).toHaveAttribute('src', /^data:image\/jpeg;base64,.{5000}/);
      await shared.getByRole('button', {name: 'close'}).click();
      await button(page, share.text).click();
      // The invisible left-to-right mark belongs to the shared text; without it in the expected
      // string this wouldn't match.
      await expect(shared).toContainText(`${cardlessCash.passCode}: \u200e${code}`);
      await expect(shared).toContainText(write('09123456789'));
    });

    test('cash for oneself is cancelled, its money comes back, and orders are found', async ({page}) => {
      await button(page, transfer.deposit).click();
      const told = convertNumbersToEnglish(await ownDeposit(page, language).innerText());
      // Takes the first number with thousands separators, so a deposit number without commas is
      // passed over: "1,230,000" becomes 1230000. A balance below 1,000 has no comma and would not
      // be found.
      const before = Number(/\d{1,3}(,\d{3})+/.exec(told)![0].replaceAll(',', ''));
      // Opens the choice of deposits just to read the balance, then waits until it has closed, as
      // later steps look for buttons in a dialog.
      const seeAvailable = async (amount: number) => {
        await button(page, transfer.deposit).click();
        await expect(ownDeposit(page, language)).toContainText(write(amount.toLocaleString('en')));
        await page.keyboard.press('Escape');
        await expect(page.getByRole('dialog')).toHaveCount(0);
      };
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await askForCash(page, language);
      await orderIt(page, texts);
      await expect(page.getByRole('heading', {name: cardlessCash.registerSuccess})).toBeVisible();
      await button(page, general.close).click();

      await button(page, entry).click();
      // The money is set aside as soon as the order is placed, not when the cash is fetched.
      await seeAvailable(before - AMOUNT);
      await button(page, cardlessCash.requests).click();
      // The first order in the report has to be the one just placed: the balance at the end is
      // right only if its amount comes back.
      await page.getByRole('button', {name: cardlessCash.cancelRequest}).first().click();
      await expect(page.getByText(cardlessCash.cancelRequestSuccessMessage)).toBeVisible();
      // Counts orders by the label of their reference, which each shows once. Hidden ones are left
      // out, because a screen underneath can remain in the page.
      const orders = page.getByText(cardlessCash.referenceId).filter({visible: true});
      await expect(orders).toHaveCount(6);

      await button(page, general.search).click();
      await button(page, cardlessCash.status).click();
      await page.getByRole('radio', {name: cardlessCash.statusList.SUCCESSFUL}).click();
      await button(page, general.search).click();
      await expect(orders).toHaveCount(1);
      // One more was collected over a month ago: it needs an earlier start date.
      await button(page, general.search).click();
      await button(page, cardlessCash.fromDate).click();
      // One step down on the year moves the start date a whole year back, far enough for the older
      // order.
      await page.getByRole('spinbutton', {name: general.year}).press('ArrowDown');
      await page.getByRole('dialog').getByRole('button', {name: general.confirm}).click();
      await button(page, general.search).click();
      await expect(orders).toHaveCount(2);

      await page.keyboard.press('Escape');
      // Back to the balance read at the start, so the cancelled order has cost nothing.
      await seeAvailable(before);
    });
  });
}

test('when the answer is lost, the way back doesn’t lead to the form, and another order takes the notice away', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {cardlessCash, exceptions} = en_us;
  const notice = page.getByText(exceptions.ownCash.outcomeUnknown);
  await openAs('sara', 'en_us');
  await button(page, IN_WORDS.en_us.entry).click();
  await askForCash(page, 'en_us');
  await order({next: {call: 'registerCardlessCash', outcome: 'answerLost'}});
  await orderIt(page);
  await expect(notice).toBeVisible();
  // The order turns up once in the report, although its answer never came.
  await expect(page.getByText('taxi').filter({visible: true})).toHaveCount(1);
  await expect(page.getByText(cardlessCash.requestsReport).filter({visible: true})).toBeVisible();
  // The bank has one order waiting. This is why the notice speaks of an unknown outcome and not of
  // a failure.
  expect(await ask<PaymentReport[]>('payments')).toMatchObject([{amount: AMOUNT, state: 'WAITING'}]);

  // Leaves the report. The entry in the next step can be pressed only if this leads past the
  // filled form, from which the same order could be sent again.
  await page.keyboard.press('Escape');
  await button(page, IN_WORDS.en_us.entry).click();
  await expect(page.getByRole('textbox', {name: cardlessCash.title})).toHaveValue('');
  await askForCash(page, 'en_us');
  // The same amount is ordered a second time, so the question now reminds the customer of the
  // first order.
  await expect(page.getByRole('dialog')).toContainText('The same payment was confirmed on ');
  await orderIt(page);
  await expect(page.getByRole('heading', {name: cardlessCash.registerSuccess})).toBeVisible();
  await expect(notice).toHaveCount(0);
  await button(page, en_us.general.close).click();
  await button(page, IN_WORDS.en_us.entry).click();
  await button(page, cardlessCash.requests).click();

  // If the answer to a cancellation gets lost, that order isn't offered again. The next one can be cancelled at once.
  const cancel = page.getByRole('button', {name: cardlessCash.cancelRequest});
  await expect(cancel.first()).toBeVisible();
  // `count()` doesn't wait, unlike `expect`. Without the line before, it could count zero while
  // the report is still loading.
  const offered = await cancel.count();
  await order({next: {call: 'cancelCardlessCash', outcome: 'answerLost'}});
  await cancel.first().click();
  await expect(cancel).toHaveCount(offered - 1);
  // The locator is looked up anew, so `first()` is now the next order and not the one whose answer
  // got lost.
  await cancel.first().click();
  await expect(page.getByText(cardlessCash.cancelRequestSuccessMessage)).toBeVisible();
});

test('what one customer has to know of an order isn’t told the next', async ({
  page,
  openAs,
  order,
  cause,
}) => {
  const {exceptions, general} = en_us;
  await openAs('sara', 'en_us');
  await button(page, IN_WORDS.en_us.entry).click();
  await askForCash(page, 'en_us');
  await order({next: {call: 'registerCardlessCash', outcome: 'answerLost'}});
  await orderIt(page);
  await expect(page.getByText(exceptions.ownCash.outcomeUnknown)).toBeVisible();
  const cancel = page.getByRole('button', {name: en_us.cardlessCash.cancelRequest}).first();
  await expect(cancel).toBeVisible();
  // The sessions end while the report is open, so the cancellation is the call that finds out.
  await cause('expireSessions');
  await cancel.click();
  // Declining to give the password ends the customer's visit: the login button is back.
  await button(page, general.cancel).click();
  await readNotDone(page);
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
  // The notice belonged to the customer who has left, so it must be gone before anybody else logs
  // in.
  await expect(page.getByText(exceptions.ownCash.outcomeUnknown)).toHaveCount(0);
});
