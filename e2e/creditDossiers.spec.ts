/*
 * Covers the debt of a credit line, from the question for the amount to the payment, and the
 * statements of its card. The tests reach awkward moments by having the bank delay or lose an
 * answer through order, or by changing answers on their way to the page with route. What counts is
 * then read from the bank's list of payments or from the amounts on the page: a debt isn't paid
 * twice, and what is shown agrees with the bank. Where data has to be loaded again, the page is
 * left for ten minutes of its own clock, which must be installed before the app opens.
 */
import {SALARY} from '../bank/data/customers/sara';
import {expect, test} from './fixtures';
import type {Language} from './logIn';
import {
  button,
  leaveAndComeBack,
  payButton,
  payWithoutAnswer,
  sheetButton,
  typeSecondPassword,
} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * The bank reports this number as the destination when the debt is paid.
 */
const DOSSIER = '5820147001';
const ENTRY = {fa_ir: 'اعتبار', en_us: 'Credit dossiers'};
const NOTHING = {fa_ir: '۰ ریال', en_us: '0 Rial'};

// The answer to the first payment gets lost, so the customer can't know that it went through and
// presses again. The second press must find the debt changed and leave the bank with a single
// payment.
for (const [language, texts] of Object.entries({fa_ir, en_us}) as [Language, typeof en_us][])
  test(`${language}: the whole debt of a credit line is paid from its own deposit, once, though an answer is lost`, async ({
    page,
    openAs,
    order,
    ask,
  }) => {
    const {creditDossier, exceptions} = texts;
    const sheet = page.getByRole('dialog');
    await openAs('sara', language);
    await button(page, ENTRY[language]).click();
    await button(page, creditDossier.pay).click();
    await page.getByRole('tab', {name: creditDossier.totalPayDebitAmount}).click();
    await page.getByRole('checkbox', {name: creditDossier.payWithAutoDeposit}).click();
    await sheetButton(page).click();
    await typeSecondPassword(page, texts);
    await payWithoutAnswer(page, order, 'card/credit/payBill/do', texts);
    await payButton(page, texts).click();
    // Both messages have to stand there: the debt is no longer what it was, and the outcome of the
    // first attempt isn't known.
    await expect(sheet).toContainText(exceptions.debtChanged);
    await expect(sheet).toContainText(exceptions.outcomeUnknown);
    expect(await ask('payments')).toMatchObject([{source: SALARY, destination: DOSSIER}]);
    await page.getByRole('button', {name: 'modal_close_button'}).click();
    await button(page, texts.general.close).click();
    await expect(page.getByText(NOTHING[language], {exact: true})).toBeVisible();
  });

test('after a payment without an answer the debt is shown as the bank has it', async ({
  page,
  openAs,
  order,
}) => {
  const {creditDossier, paymentScreen} = en_us;
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  // Goes from the label up to its parent, which holds the amount as well.
  const debt = page.getByText(creditDossier.debitAmount, {exact: true}).locator('..');
  // The label can be there before the amount is, and innerText wouldn't wait for the number.
  await expect(debt).toContainText('Rial');
  // Drops all but the digits, so that '12,345 Rial' becomes 12345.
  const before = Number((await debt.innerText()).replace(/\D/g, ''));
  await button(page, creditDossier.pay).click();
  const amount = page.getByRole('textbox', {name: creditDossier.amount});
  // First asks for 100,000, closes the payment, and adds a 0 to make it 1,000,000. That is the sum
  // by which the debt must have fallen at the end, so the correction has to count, not the first
  // amount.
  await amount.pressSequentially('100000');
  await sheetButton(page).click();
  await button(page, 'modal_close_button').click();
  await amount.click();
  await amount.press('0');
  await sheetButton(page).click();
  await page
    .getByRole('dialog')
    .getByRole('listitem')
    .getByRole('button', {name: paymentScreen.continue})
    .first()
    .click();
  await typeSecondPassword(page);
  await payWithoutAnswer(page, order, 'card/credit/payBill/do');
  await page.getByRole('button', {name: 'modal_close_button'}).click();
  // Nothing invites to pay it once more.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The answer never told of success, so this figure can't come from it. The page has to show the
  // debt as it stands at the bank after the payment.
  await expect(debt).toContainText(`${(before - 1_000_000).toLocaleString('en')} Rial`);
});

test('who pays the whole debt reads what the bank takes, not what was owed before', async ({
  page,
  openAs,
  ask,
}) => {
  const {creditDossier} = en_us;
  await page.clock.install();
  // Tells the app of a debt that is 1,000 higher than the bank's own. The figure shown at the end
  // thereby reveals whether it was taken from the payment or from this earlier answer.
  await page.route('**/card/credit/debit*', async route => {
    const response = await route.fetch();
    const {amount, ...debt} = (await response.json()) as {amount: number};
    await route.fulfill({response, json: {...debt, amount: amount + 1000}});
  });
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, creditDossier.pay).click();
  await page.getByRole('textbox', {name: creditDossier.amount}).fill('1000000');
  await page.getByRole('tab', {name: creditDossier.totalPayDebitAmount}).click();
  await page.getByRole('checkbox', {name: creditDossier.payWithAutoDeposit}).click();
  // From here on the bank's true answer would come through, but the page still holds the higher
  // amount.
  await page.unrouteAll();
  // The choice stays, also when the debt can't be asked for after a return.
  await page.route('**/card/credit/debit*', route => route.abort());
  // Set up before the return, and awaited after it, so that the question for the debt has surely
  // failed before the way is opened again.
  const failed = page.waitForEvent('requestfailed', sent => sent.url().includes('card/credit/debit'));
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await failed;
  await page.unrouteAll();
  await sheetButton(page).click();
  await typeSecondPassword(page);
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: creditDossier.paymentSuccess})).toBeVisible();
  // Without a payment the amount falls back to 0, so the search below fails on a plain text
  // instead of on undefined.
  const [{amount} = {amount: 0}] = await ask<{amount: number}[]>('payments');
  await expect(page.getByText(`${amount.toLocaleString('en')} Rial`, {exact: true}).first()).toBeVisible();
});

test('who wants to pay a whole debt that has been paid meanwhile reads that nothing is owed', async ({
  page,
  openAs,
}) => {
  const {creditDossier} = en_us;
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, creditDossier.pay).click();
  await page.getByRole('tab', {name: creditDossier.totalPayDebitAmount}).click();
  // The answer changes only after the whole debt has been chosen, so the page still shows the old
  // one. The press has to ask the bank again to learn that nothing is owed.
  await page.route('**/card/credit/debit*', route => route.fulfill({json: {amount: 0, currency: 'IRR'}}));
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toContainText(`${creditDossier.debitAmount}: ${NOTHING.en_us}`);
});

test('a whole debt that is paid elsewhere before the last press isn’t paid again', async ({
  page,
  openAs,
  ask,
}) => {
  const {creditDossier, exceptions, paymentScreen} = en_us;
  const sheet = page.getByRole('dialog');
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, creditDossier.pay).click();
  await page.getByRole('tab', {name: creditDossier.totalPayDebitAmount}).click();
  await sheetButton(page).click();
  await sheet.getByRole('listitem').getByRole('button', {name: paymentScreen.continue}).first().click();
  await typeSecondPassword(page);
  // The debt vanishes after the password is typed, at the last possible moment. The app must ask
  // once more when the button is pressed, and the bank must end up with no payment at all.
  await page.route('**/card/credit/debit*', route => route.fulfill({json: {amount: 0, currency: 'IRR'}}));
  await payButton(page).click();
  await expect(sheet).toContainText(exceptions.debtChanged);
  expect(await ask('payments')).toEqual([]);
});

test('whoever has left the question for the amount is not asked to pay', async ({page, openAs, order}) => {
  const {creditDossier} = en_us;
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, creditDossier.pay).click();
  await page.getByRole('textbox', {name: creditDossier.amount}).fill('1000000');
  await page.getByRole('checkbox', {name: creditDossier.payWithAutoDeposit}).click();
  // The delay leaves time to close the question while the preview is still on its way.
  await order({delay: 1500});
  const answer = page.waitForResponse('**/payBill/preview');
  await sheetButton(page).click();
  await page.keyboard.press('Escape');
  // The late answer has to arrive before the page is looked at, as it is what could wrongly open
  // the payment.
  await answer;
  // If a payment sheet had opened, it would lie over this button, so reaching the bills shows that
  // none did.
  await button(page, creditDossier.bill).click();
  await expect(page.getByText(creditDossier.creditBills)).toBeVisible();
});

test('a statement tells what the card has paid for, and what of it was cash', async ({page, openAs}) => {
  const {creditDossier, general} = en_us;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, creditDossier.bill).click();
  await expect(page.getByText(creditDossier.BillCycleStatus.OPEN, {exact: true})).toBeVisible();
  await button(page, general.search).click();
  await page.goBack();
  await page.getByText(creditDossier.BillCycleStatus.CLOSE, {exact: true}).first().click();
  await expect(page.getByText(creditDossier.fee, {exact: true}).first()).toBeVisible();
  await button(page, creditDossier.totalBill).click();
  // Changes the amount wherever it occurs in the answer. Working on the raw text spares the test
  // from knowing how deep in the structure it stands.
  await page.route('**/card/credit/billList', async route => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/"preDebitAmount":\d+/g, '"preDebitAmount":7654321');
    await route.fulfill({response, body});
  });
  // Coming back after ten minutes makes the app ask for the bills again, and so the changed amount
  // can appear while the sheet is open.
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  // In the sheet, and in the summary below it.
  await expect(page.getByText('7,654,321 Rial')).toHaveCount(2);
  await sheetButton(page).click();
  await button(page, general.search).click();
  // The lower limit is set so high that no transaction reaches it, which brings up the message for
  // an empty result.
  await page.getByRole('textbox', {name: creditDossier.fromTransactionAmount}).fill('900000000');
  await button(page, general.search).click();
  await expect(page.getByText(creditDossier.emptyCreditDossierBillTransactionListMessage)).toBeVisible();
});
