/*
 * Puts one transfer from Sara to Parisa through double taps, lost answers, bank errors, ended
 * sessions and a reopened app, and checks that it is paid no more than once and that the customer
 * is told the truth about it. The hook below logs in, starts watching balances and fills in the
 * transfer up to the second password, so a test starts one press away from paying. It then
 * disturbs the call, either with a route in the browser or with an order to the test bank, and
 * that has to be set before the press. What the screen says is compared with `received`, which the
 * hook sets anew for each test.
 */
import type {Page} from '@playwright/test';
import {PARISAS_SAVINGS} from '../bank/data/customers/parisa';
import {SAVINGS} from '../bank/data/customers/sara';
import {pushMessages} from '../bank/data/pushMessages';
import {expect, test} from './fixtures';
import {logInAgain, typePassword, words} from './logIn';
import {
  holdAnswers,
  payButton,
  payWithoutAnswer,
  readNotDone,
  sheetButton,
  typeSecondPassword,
} from './steps';
import {en_us} from './texts';
import {
  chooseSource,
  enterAmount,
  enterDestination,
  mainButton,
  transferEntry,
  watchBalances,
} from './transferSteps';

const {exceptions, transfer} = en_us;
/**
 * Typed into the form and expected as the change in Parisa's balance. The alert in the test with
 * the bank's message spells it out as "1,500,001", so the two change together.
 */
const AMOUNT = 1_500_001;
const TRANSFER = 'transfers/depositToDeposit/doTransfer';

/** What Parisa has received since the test began. */
let received: () => Promise<number | undefined>;

/**
 * Stops short of paying: the second password is typed, but the sheet's button is left to the
 * caller. The test that reopens the app calls it again to build the very same transfer.
 */
const orderTransfer = async (page: Page) => {
  await enterAmount(page, AMOUNT, 'en_us');
  await enterDestination(page, 'deposit', 'en_us');
  await chooseSource(page, 'deposit', 'en_us');
  await typeSecondPassword(page);
};

// The watch has to begin before anything is paid, since `received` counts from there. When nothing
// has reached Parisa the lookup gives undefined and not 0, which is what the tests expect for "not
// paid".
test.beforeEach(async ({page, openAs, ask}) => {
  await openAs('sara', 'en_us');
  const changed = await watchBalances(ask);
  received = async () => (await changed())[PARISAS_SAVINGS];
  await orderTransfer(page);
});

test('impatient taps and the back button neither repeat a transfer nor hide how it ended', async ({page}) => {
  // Holding the answer keeps the transfer under way while the second tap, Escape and the back
  // button arrive. Without it the receipt might open first and the test would prove nothing.
  const letGo = await holdAnswers(page, `**/${TRANSFER}`);
  await sheetButton(page).dblclick();
  await page.keyboard.press('Escape');
  await page.goBack();
  letGo();
  await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
  // A second transfer would show here as 3,000,002.
  expect(await received()).toBe(AMOUNT);
});

test('whoever goes on pressing while the receipt opens is not asked to pay once more', async ({page}) => {
  // The place is measured while the button is still there. The later click goes to bare
  // coordinates and so hits whatever lies there by then, as a finger would; a click on the locator
  // would wait for the button instead.
  const {x, y, width, height} = (await mainButton(page).boundingBox())!;
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.mouse.click(x + width / 2, y + height / 2);
  await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

// With a lost answer the bank has already moved the money; with a lost request nothing reached it.
// The customer can't tell these apart, so both must read the same words, and only the balance
// before the second try differs.
for (const [lost, moved] of [
  ['answer', AMOUNT],
  ['request', undefined],
] as const)
  test(`when the ${lost} is lost, nobody says that the transfer failed, and trying again pays once`, async ({
    page,
    order,
  }) => {
    // `times: 1` aborts the first request only; otherwise the second try would be lost as well.
    if (lost === 'answer') await order({next: {call: TRANSFER, outcome: 'answerLost'}});
    else await page.route(`**/${TRANSFER}`, route => route.abort(), {times: 1});
    await sheetButton(page).click();
    await expect(page.getByRole('dialog')).toContainText(exceptions.outcomeUnknown);
    expect(await received()).toBe(moved);
    await payButton(page).click();
    await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
    // Both cases end at the same sum: after a lost answer the second try adds nothing, after a
    // lost request it makes the first payment.
    expect(await received()).toBe(AMOUNT);
  });

test('whoever changes something before trying again reads that it was made before, and where to see it', async ({
  page,
  order,
}) => {
  // The comment "Rent" is all that differs from the first attempt. That is enough for the sheet to
  // show the text about a duplicate instead of the receipt that an unchanged second try gets in
  // the test above.
  await payWithoutAnswer(page, order, TRANSFER);
  await page.getByRole('textbox', {name: en_us.paymentScreen.sourceComment}).fill('Rent');
  await payButton(page).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText(exceptions.DuplicateTransactionException);
  await expect(sheet).toContainText(`${exceptions.outcomeUnknown} ${exceptions.seenIn.statement}`);
  expect(await received()).toBe(AMOUNT);
});

test('a bank that has paid and then fails has refused nothing: whoever pays the same again is warned', async ({
  page,
  order,
}) => {
  // `isDone` together with status 500 means that the money moves although the answer is an error,
  // as the balance below confirms. An error status alone therefore must not be shown as a refusal.
  await order({next: {call: TRANSFER, outcome: {key: 'general_error', status: 500, isDone: true}}});
  await sheetButton(page).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText(exceptions.outcomeUnknown);
  expect(await received()).toBe(AMOUNT);
  // Closing the sheet with the outcome open brings up an alert, which has to be answered before
  // the main button can be pressed again.
  await sheet.getByRole('button', {name: 'modal_close_button'}).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await mainButton(page).click();
  await expect(sheet).toContainText('The same payment was confirmed on ');
});

test('whoever has closed the sheet after a lost answer is warned when they pay the same again', async ({
  page,
  order,
}) => {
  await payWithoutAnswer(page, order, TRANSFER);
  await page.getByRole('button', {name: 'modal_close_button'}).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await mainButton(page).click();
  await expect(page.getByRole('dialog')).toContainText('The same payment was confirmed on ');

  // Nor does the end of the session make them believe that nothing was paid, or that this one was.
  await typeSecondPassword(page);
  // Now two payments are in question: the earlier one, which was made, and this one, which the
  // ended session stopped. The alert must speak of both, and the general notice about the session
  // must not take its place.
  await order({next: {call: TRANSFER, outcome: 'sessionExpired'}});
  await payButton(page).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('The same payment was confirmed on ');
  await expect(alert).toContainText(en_us.messages.notDoneNow);
  await expect(page.getByText(exceptions.session_expire_error)).toHaveCount(0);
  await alert.getByRole('button').click();
  await logInAgain(page);
  await expect(mainButton(page)).toBeVisible();
  await expect(alert).toHaveCount(0);
});

test('whoever comes back after the system has ended the app during a transfer is warned before they repeat it', async ({
  page,
  open,
}) => {
  const letGo = await holdAnswers(page, `**/${TRANSFER}`);
  await sheetButton(page).click();
  // The progress bar shows that the payment has begun before the app is opened again. The answer
  // is let go only after that, too late for the screen that was waiting for it.
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await open('narvan');
  letGo();
  await typePassword(page, 'sara', undefined, 'en_us');
  await expect(page.getByRole('heading', {name: 'Sara'})).toBeVisible();
  await orderTransfer(page);
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('The same payment was confirmed on ');
  await expect(sheet).toContainText(exceptions.seenIn.statement);
});

test('a transfer without an answer is not forgotten when trying again meets the end of the session', async ({
  page,
  order,
  ask,
}) => {
  await payWithoutAnswer(page, order, TRANSFER);
  // The order counts for the next call, so it is given after the first payment and hits only the
  // second try. The alert must still call the outcome unknown, because the first try may have
  // paid.
  await order({next: {call: TRANSFER, outcome: 'sessionExpired'}});
  await payButton(page).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(exceptions.outcomeUnknown);
  await alert.getByRole('button').click();
  await logInAgain(page);
  // The balance on the screen must be the one the bank holds now, with the transfer already taken
  // off. It is written with commas, as 1234567 becomes "1,234,567".
  const {[SAVINGS]: left = 0} = await ask<Record<string, number>>('balances');
  await expect(page.getByText(left.toLocaleString('en')).filter({visible: true})).toBeVisible();
  expect(await received()).toBe(AMOUNT);
});

test.describe('a session that ends between the preview and the payment', () => {
  // Runs after the outer hook, so the transfer is ready to pay. It leaves the page at the login,
  // with nothing paid.
  test.beforeEach(async ({page, order}) => {
    await order({next: {call: TRANSFER, outcome: 'sessionExpired'}});
    await sheetButton(page).click();
    await expect(page.getByRole('textbox', {name: words.en_us.password})).toBeVisible();
  });

  test('pays nothing; after the password the customer is where they were', async ({page}) => {
    await logInAgain(page);
    await readNotDone(page);
    await expect(page.getByText(transfer.receiver).filter({visible: true})).toBeVisible();
    // Logging in must not send the stopped transfer by itself. It is paid only after the customer
    // opens the sheet again and types the second password anew.
    expect(await received()).toBeUndefined();
    await mainButton(page).click();
    await typeSecondPassword(page);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
    expect(await received()).toBe(AMOUNT);
  });

  test('is told before a message of the bank that was opened meanwhile', async ({page, cause}) => {
    await cause('push/newDevice');
    await page.getByLabel('notification_open').click();
    await logInAgain(page);
    // The message is already in the page but behind the alert, where a search by role passes over
    // it; hence `includeHidden`. The last check leaves that out, so it passes only once the
    // message can be reached.
    const message = page.getByRole('dialog', {name: pushMessages.newDevice.title.en_us, includeHidden: true});
    await expect(message).toBeAttached();
    await expect(page.getByRole('alertdialog')).toContainText('Transfer 1,500,001 Rial');
    await readNotDone(page);
    await expect(page.getByRole('dialog', {name: pushMessages.newDevice.title.en_us})).toBeVisible();
  });

  test('leaves nothing of the transfer to the next customer', async ({page}) => {
    // Here the notice is read before anyone logs in, so that it reaches Sara and not Bamdad, who
    // comes next.
    await page.getByRole('button', {name: words.en_us.cancel, exact: true}).click();
    await readNotDone(page);
    await typePassword(page, 'bamdad', undefined, 'en_us');
    await page.getByLabel('confirm_button').click();
    await expect(page.getByRole('heading', {name: 'Bamdad'})).toBeVisible();
    await transferEntry(page, 'en_us').click();
    await expect(page.getByRole('textbox', {name: transfer.amount})).toHaveValue('');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('Parisa')).toHaveCount(0);
    expect(await received()).toBeUndefined();
  });
});
