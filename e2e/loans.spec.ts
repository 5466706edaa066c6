/*
 * Drives the loans of one customer through the browser, from the list to the receipt, and checks
 * what the bank has booked. The tests go through `openLoans`, then move the payment sheets on with
 * the helpers of `steps`; where money may flow, most end by reading the bank's own payments with
 * `ask`, because a success heading doesn't tell how often or from where it was paid. Trouble comes
 * from two sides: `page.route` changes, holds or aborts what reaches the page, and `order` makes
 * the bank lose an answer or end the session at a named call. Either has to be in place before the
 * press that sets the call off.
 */
import type {Page} from '@playwright/test';
import {SALARY, SAVINGS} from '../bank/data/customers/sara';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {logIn, logInAgain, words, type Language} from './logIn';
import {
  button,
  holdAnswers,
  holdClock,
  leaveAndComeBack,
  payButton,
  payFromCard,
  sheetButton,
  swipe,
  typeSecondPassword,
  written,
} from './steps';
import {en_us, fa_ir} from './texts';

const ENTRY = {fa_ir: 'تسهیلات', en_us: 'Loans'};
/**
 * Destinations that the bank's payments are compared with. Both loans are in the list: a press on
 * the `first()` pay button ends in a payment to MARRIAGE, one through the `button` helper in a
 * payment to CAR. Swapping the two ways of finding the button changes the loan that is paid.
 */
const MARRIAGE = '10430058201471';
const CAR = '10430058201472';

/**
 * Returns only when the list has come from the bank, so that a test can press its buttons at once.
 * The number of the loan may be written in Latin or in Persian digits, and either form counts.
 */
const openLoans = async (page: Page, language: Language) => {
  await logIn(page, 'sara', language);
  await button(page, ENTRY[language]).click();
  await expect(page.getByText(CAR).or(page.getByText('۱۰۴۳۰۰۵۸۲۰۱۴۷۲'))).toBeVisible();
};

// `Object.entries` widens the keys to plain strings, so the cast gives `language` its narrow type
// back. Both sets of texts are read through the type of the English one.
for (const [language, texts] of Object.entries({fa_ir, en_us}) as [Language, typeof en_us][]) {
  test(`${language}: an instalment is paid by card`, async ({page, open, ask}) => {
    const {loan, general} = texts;
    await open('narvan', language);
    await openLoans(page, language);
    await button(page, loan.detail).click();
    await button(page, loan.showInstalments).click();
    await page.getByRole('button', {name: 'modal_close_button'}).click();
    // Waits until the closed sheet has left the page, so that the press on the back button behind
    // it isn't made while a dialog is still there.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, general.back).click();
    await button(page, loan.pay).click();
    const amount = page.getByRole('textbox', {name: general.amount});
    await page.getByText(loan.totalPeriodDebtOnSettlement).click();
    // Choosing a debt fills in the amount by itself. Typing before that has happened would let the
    // late amount overwrite the typed digits.
    await expect(amount).not.toHaveValue('');
    await amount.click();
    // One zero too many, on purpose. The typed digits take the place of the amount filled in
    // before: the field must read 12,500,000 afterwards, not the old amount with digits added.
    await amount.pressSequentially('12500000');
    await sheetButton(page).click();
    // Whoever sees a digit too many there goes back to it.
    await button(page, 'modal_close_button').click();
    await expect(amount).toHaveValue('12,500,000');
    await amount.click();
    // Removes the last digit behind the grouping: 12,500,000 becomes 1,250,000, the amount that
    // the bank must have received in the end.
    await amount.press('Backspace');
    await sheetButton(page).click();
    await payFromCard(page, 'known', texts);
    await expect(page.getByRole('heading', {name: loan.paymentSuccess})).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // `toMatchObject` compares the length of an array, too, so a second payment, such as one of
    // the first amount, would fail here.
    expect(await ask('payments')).toMatchObject([{amount: 1_250_000, destination: CAR}]);
  });

  test(`${language}: a loan of another bank is paid for under its IBAN`, async ({page, open, ask}) => {
    const {loan, paymentScreen, transfer} = texts;
    const owner = {fa_ir: 'رضا محمدی', en_us: 'Reza Mohammadi'}[language];
    await open('narvan', language);
    await openLoans(page, language);
    await button(page, loan.payLoanScreen).click();
    // The IBAN goes into the first text field of the screen, found by its place; the amount is
    // found by its name.
    await page.getByRole('textbox').first().fill(outsiders.reza.iban);
    await page.getByRole('textbox', {name: loan.amount}).fill('2000000');
    await button(page, loan.pay).click();
    await page.getByRole('dialog').getByRole('button', {name: paymentScreen.continue}).first().click();
    // The name of the owner has to be on the sheet before the second password is typed, because it
    // is the customer's last chance to notice a wrong IBAN.
    await expect(page.getByRole('dialog')).toContainText(`${transfer.destinationName}: ${owner}`);
    await typeSecondPassword(page, texts);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: transfer.transferSubmitted})).toBeVisible();
    expect(await ask('payments')).toMatchObject([{amount: 2_000_000, destination: outsiders.reza.iban}]);
  });
}

test('a loan of another bank can be paid for though nobody knows whose IBAN it is', async ({page, open}) => {
  const {loan, paymentScreen, general, transfer} = en_us;
  // Lets the preview really reach the bank and changes only its answer: `destination` is spread
  // over last, so the empty object replaces the owner, and all other fields stay as the bank sent
  // them.
  await page.route('**/ach/preview', async route => {
    const response = await route.fetch();
    await route.fulfill({response, json: {...((await response.json()) as object), destination: {}}});
  });
  await open('narvan', 'en_us');
  await openLoans(page, 'en_us');
  await button(page, loan.payLoanScreen).click();
  await page.getByRole('textbox').first().fill(outsiders.reza.iban);
  await page.getByRole('textbox', {name: loan.amount}).fill('2000000');
  await button(page, loan.pay).click();
  await page.getByRole('dialog').getByRole('button', {name: paymentScreen.continue}).first().click();
  // With no owner to show, the app puts a warning in between. The password can be typed only after
  // the customer has acknowledged it.
  await expect(page.getByRole('alertdialog')).toContainText(transfer.continueIfYouAreSure);
  await button(page, general.understood).click();
  await typeSecondPassword(page);
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: transfer.transferSubmitted})).toBeVisible();
});

test('a press meant for a loan that has just left the list pays no other', async ({page, open, ask}) => {
  const {loan, general} = en_us;
  // Has to come before the app is opened, so that the timers of the page run on the clock that is
  // stopped further down.
  await page.clock.install();
  await open('narvan', 'en_us');
  await openLoans(page, 'en_us');
  const pay = page.getByRole('button', {name: loan.pay, exact: true}).filter({visible: true});
  // Remembers where the first pay button stands while the list is still complete. The late press
  // goes to this point, not to a button.
  const {x, y} = (await pay.first().boundingBox())!;
  await page.getByRole('button', {name: loan.detail, exact: true}).first().click();
  await expect(button(page, loan.showInstalments)).toBeVisible();
  // Counts the requests for the details of a loan that the bank has received; a press on a pay
  // button is recognised by one more of them.
  const countQuestions = async () =>
    (await ask<string[]>('requests')).filter(sent => /loan\/details/.test(sent)).length;
  // Taken after the detail page is drawn, so that questions sent on the way there belong to the
  // starting number.
  const before = await countQuestions();
  await page.route('**/loan/list', async route => {
    const response = await route.fetch();
    const {contracts} = (await response.json()) as {contracts: object[]};
    // Stops the page's clock before the shorter list is handed over. The time lies a second ahead,
    // since the clock can't be paused in the past. From then on no timer of the page runs until
    // `runFor`, and the press surely falls into the moment right after the change.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await route.fulfill({response, json: {contracts: contracts.slice(1)}});
  });
  await button(page, general.back).click();
  // One of two loans is left, so the new list is drawn before the press.
  await expect(pay).toHaveCount(1);
  // A bare mouse press doesn't wait for an element or aim at one. It hits whatever lies at the old
  // place of the vanished loan's button.
  await page.mouse.click(x + 5, y + 5);
  // Gives a wrongly accepted press a second of page time to send its question before the count is
  // compared.
  await page.clock.runFor(1000);
  expect(await countQuestions()).toBe(before);
  await page.clock.resume();
  await pay.click();
  // The counterpart: once time goes on, a deliberate press must work. With 3 questions at the
  // start, the stray press leaves 3 and this one makes 4.
  await expect.poll(countQuestions).toBe(before + 1);
});

test('a list that met the end of the session is there after the password', async ({page, open, order}) => {
  await open('narvan', 'en_us');
  // Ordered before the login but tied to `loan/list`, so the login itself gets through and the
  // first loading of the list meets the end of the session.
  await order({next: {call: 'loan/list', outcome: 'sessionExpired'}});
  await logIn(page, 'sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await logInAgain(page);
  // Nothing is pressed between the password and this check: the list has to load by itself after
  // the new login.
  await expect(page.getByText(CAR)).toBeVisible();
});

test('a debt that is paid elsewhere meanwhile is neither paid nor offered any more', async ({
  page,
  open,
  ask,
}) => {
  const {loan, general, exceptions} = en_us;
  const sheet = page.getByRole('dialog');
  const debt = page.getByRole('button', {name: loan.totalPayDebt});
  const amount = page.getByRole('textbox', {name: general.amount});
  // Picks the first loan and its whole debt, and waits for the amount that the app fills in. Used
  // twice, the second time after the debt has seemingly come back.
  const choose = async () => {
    await page.getByRole('button', {name: loan.pay, exact: true}).first().click();
    await debt.click();
    await expect(amount).not.toHaveValue('');
  };
  // From now on the bank's details say that nothing is due. The bank itself still holds the debt;
  // only the answer on its way to the page is changed.
  const payElsewhere = async () => {
    await page.route('**/loan/details', async route => {
      const response = await route.fetch();
      const details = (await response.json()) as object;
      await route.fulfill({response, json: {...details, maturedUnpaid: {totalAmount: 0, count: 0}}});
    });
  };
  await page.clock.install();
  await open('narvan', 'en_us');
  await openLoans(page, 'en_us');
  await choose();
  await payElsewhere();
  // Ten minutes pass while the app is in the background. On the return it asks for the details
  // again and gets the changed answer, which is why the route has to be in place before.
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(debt).toBeDisabled();
  // The amount came from the debt that is gone, so it must be emptied as well. Otherwise the next
  // press would go on with it.
  await expect(amount).toHaveValue('');
  await sheetButton(page).click();
  await expect(sheet).toContainText(loan.validation.required);

  // Nobody tells the app: whoever pays is told by the bank.
  await page.unroute('**/loan/details');
  await page.keyboard.press('Escape');
  await choose();
  await sheetButton(page).click();
  await sheet.getByText(en_us.paymentScreen.deposits, {exact: true}).click();
  await sheet.getByRole('button', {name: en_us.paymentScreen.continue}).first().click();
  await typeSecondPassword(page);
  // The details are asked for once more at the press on pay. If that question fails, the app must
  // stop with an error instead of paying on the strength of the old answer.
  await page.route('**/loan/details', route => route.abort());
  await payButton(page).click();
  await expect(sheet).toContainText(exceptions.general_unknown);
  await page.unroute('**/loan/details');
  await payElsewhere();
  // The same press again, without a new password: this time the question is answered, the debt is
  // zero, and the customer is told that it has changed.
  await payButton(page).click();
  await expect(sheet).toContainText(exceptions.debtChanged);
  await holdClock(page);
  // Two seconds of page time show that the message stays and isn't followed by a payment or a
  // receipt.
  await page.clock.runFor(2000);
  await expect(sheet).toContainText(exceptions.debtChanged);
  expect(await ask('payments')).toEqual([]);
});

test('the deposit from which the bank collects by itself is changed, and the new one pays at once', async ({
  page,
  open,
  ask,
}) => {
  const {loan, transfer, general} = fa_ir;
  await open('narvan', 'fa_ir');
  await openLoans(page, 'fa_ir');
  await page.getByRole('button', {name: loan.setting, exact: true}).first().click();
  await expect(page.getByRole('heading', {name: loan.setAutomaticPaymentDepositNumber})).toBeVisible();
  await button(page, transfer.deposit).click();
  // Deposits are listed by number, written the way the Persian app shows it, hence the detour
  // through `written`.
  await page
    .getByRole('dialog')
    .getByRole('button', {name: written(SAVINGS, 'fa_ir')})
    .click();
  await button(page, general.confirm).click();
  await expect(page.getByText(loan.setAutomaticPaymentDepositNumberSuccess)).toBeVisible();
  await page.goBack();
  await page.getByRole('button', {name: loan.pay, exact: true}).first().click();
  await page.getByText(loan.totalPayDebt).click();
  // With the switch on, no deposit is chosen in the sheet: the next step is already the second
  // password.
  await page.getByRole('switch', {name: loan.payWithAutoDeposit}).click();
  await sheetButton(page).click();
  await typeSecondPassword(page, fa_ir);
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: loan.paymentSuccess})).toBeVisible();
  // The source proves that the change has reached the payment without a reload: SAVINGS was picked
  // only a few steps before.
  expect(await ask('payments')).toMatchObject([{source: SAVINGS, destination: MARRIAGE}]);
});

test.describe('an instalment by card', () => {
  const {loan, general, paymentScreen, exceptions} = en_us;
  // Cards and deposits each bring a continue button of their own, so `first()` means the first
  // entry of the list that is showing.
  const goOn = (page: Page) =>
    page.getByRole('dialog').getByRole('button', {name: paymentScreen.continue}).first();

  // Leaves each test at the sheet where card or deposit is chosen, with 1,250,000 entered for the
  // car loan and nothing paid yet.
  test.beforeEach(async ({page, open}) => {
    await open('narvan', 'en_us');
    await openLoans(page, 'en_us');
    await button(page, loan.pay).click();
    await page.getByRole('textbox', {name: general.amount}).fill('1250000');
    await sheetButton(page).click();
  });

  test('is paid once by whoever goes back after a lost answer, and on again', async ({page, order, ask}) => {
    // The bank books the payment, but the page never hears of it. That makes the second attempt
    // dangerous: the customer can't know that the first has worked.
    await order({next: {call: 'loan/card/pay', outcome: 'answerLost'}});
    await payFromCard(page, 'known');
    await expect(page.getByRole('dialog')).toContainText(exceptions.outcomeUnknown);
    await expect(payButton(page)).toBeEnabled();
    await page.getByRole('dialog').getByRole('button', {name: general.back}).click();
    await payFromCard(page, 'known');
    await expect(page.getByRole('heading', {name: loan.paymentSuccess})).toBeVisible();
    // Two attempts and two presses on pay, but one booking.
    expect(await ask('payments')).toHaveLength(1);
  });

  test('is paid once by whoever looks at a card after a lost answer, and pays from the deposit again', async ({
    page,
    order,
    ask,
  }) => {
    const sheet = page.getByRole('dialog');
    await order({next: {call: 'loan/deposit/pay', outcome: 'answerLost'}});
    await sheet.getByText(paymentScreen.deposits, {exact: true}).click();
    await goOn(page).click();
    await typeSecondPassword(page);
    await sheetButton(page).click();
    await expect(sheet).toContainText(exceptions.outcomeUnknown);
    await expect(payButton(page)).toBeEnabled();
    await sheet.getByRole('button', {name: general.back}).click();
    await sheet.getByText(paymentScreen.cards, {exact: true}).click();
    await goOn(page).click();
    // While the outcome of the deposit payment is open, the way by card is barred: the sheet says
    // that it may be paid already and shows no card fields. A second means of payment could
    // otherwise pay the same instalment twice.
    await expect(sheet).toContainText(exceptions.perhapsPaid);
    await expect(page.getByRole('textbox', {name: paymentScreen.cvv2})).toHaveCount(0);
    // Back at the deposits the customer may repeat the payment; the bank still ends up with a
    // single one.
    await sheet.getByText(paymentScreen.deposits, {exact: true}).click();
    await goOn(page).click();
    await typeSecondPassword(page);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: loan.paymentSuccess})).toBeVisible();
    expect(await ask('payments')).toHaveLength(1);
  });

  test('is told as paid to whoever logs out instead of reading the receipt', async ({page, order}) => {
    // The list has been loaded in `beforeEach`, so the order waits for the next loading, which
    // comes after the payment. The password is then asked for over the receipt.
    await order({next: {call: 'loan/list', outcome: 'sessionExpired'}});
    await payFromCard(page, 'known');
    await button(page, words.en_us.cancel).click();
    await expect(page.getByRole('alertdialog')).toContainText(paymentScreen.paidBeforeLogout);
  });

  test('asks for nothing more once the customer has turned to the deposits', async ({page}) => {
    // Holds back the card's preview, so that the customer can change to the deposits while it is
    // still under way.
    const letGo = await holdAnswers(page, '**/loan/card/preview');
    await goOn(page).click();
    await page.getByRole('dialog').getByText(paymentScreen.deposits, {exact: true}).click();
    // The wait has to start before `letGo`, or the answer could arrive unseen and the test would
    // hang.
    const answer = page.waitForResponse('**/loan/card/preview');
    letGo();
    await answer;
    await goOn(page).click();
    await expect(page.getByRole('textbox', {name: paymentScreen.constraints.secondPassword})).toBeVisible();
    // The late answer for the card must not open the card's fields in the middle of the payment
    // from a deposit.
    await expect(page.getByRole('textbox', {name: paymentScreen.cvv2})).toHaveCount(0);
  });

  test('isn’t paid from a deposit that the customer has swiped away', async ({page, ask}) => {
    const sheet = page.getByRole('dialog');
    await expect(sheet).toContainText(CAR);
    await sheet.getByText(paymentScreen.deposits, {exact: true}).click();
    const letGo = await holdAnswers(page, '**/loan/deposit/preview');
    await goOn(page).click();
    const {x, y, width} = (await sheet.getByRole('list').filter({visible: true}).boundingBox())!;
    // Swipes to the left over half the list's width: in a list 400 wide from 320 to 120, 40 below
    // its upper edge. That brings the second deposit forward while the preview of the first is
    // held.
    await swipe(page, x + width * 0.8, x + width * 0.3, y + 40);
    await expect(goOn(page)).toBeVisible();
    const answer = page.waitForResponse('**/loan/deposit/preview');
    letGo();
    await answer;
    // Index 1 is the second deposit, the one now in front. The late preview of the first must not
    // have taken over the sheet.
    await sheet.getByRole('button', {name: paymentScreen.continue}).nth(1).click();
    await typeSecondPassword(page);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: loan.paymentSuccess})).toBeVisible();
    // SALARY is the second deposit; the first as source would mean that the deposit swiped away
    // has been charged.
    expect(await ask('payments')).toMatchObject([{source: SALARY, destination: CAR}]);
  });
});
