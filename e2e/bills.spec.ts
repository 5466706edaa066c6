/*
 * Drives the bill payment screen in a browser: bills are looked up, gathered in a list and paid
 * together, from a deposit or a card. `inquire` looks a bill up by its two ids, `chooseDeposit`
 * goes from the list to the last button before paying, and the tests press that button themselves.
 * `order` sets how the bank answers a coming call, so it has to run before the step that makes
 * this call. `ask('payments')` tells what the bank has booked, whatever the screen shows.
 */
import type {Page} from '@playwright/test';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {demoBills} from '../bank/data/demoBills';
import {outsiders} from '../bank/data/outsiders';
import {billNumbers} from '../bank/purchases/billNumbers';
import {filmCode} from './cameraPicture';
import {expect, test} from './fixtures';
import {logInAgain, type Language} from './logIn';
import {button, payFromCard, payButton, sheetButton, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';

const ENTRY = {fa_ir: 'پرداخت قبض', en_us: 'Pay bills'};
const TEXTS = {fa_ir, en_us};
const PAYMENT = 'payments/bill/deposit/pay';
const [electricity, water, gas] = demoBills;
/**
 * Has to carry the same bill id as the bill saved as "Home" in the first test, where the favourite
 * fills in that id. The payment id is new, and 910,000 is the amount expected at the end.
 */
const NEXT_MONTH = billNumbers(7_310_045, 21, '2', 910_000);

/**
 * The process id keeps workers that run at the same time from writing over each other's film.
 */
const film = path.join(tmpdir(), `bill-${process.pid}.y4m`);
// These `launchOptions` replace configured ones as a whole, so the browser's path has to be named
// here as well. If CHROMIUM isn't set, Playwright takes its own browser. Reading the clipboard
// needs a permission too, or the copied message would never reach the form.
test.use({
  permissions: ['camera', 'clipboard-read', 'clipboard-write'],
  launchOptions: {
    executablePath: process.env.CHROMIUM as string,
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
});
// The barcode is both ids in one row of 26 digits, each filled up to 13 with zeros in front. The
// film must be there before a test opens the camera.
test.beforeAll(() =>
  filmCode(water.billId.padStart(13, '0') + water.payId.padStart(13, '0'), film, 'Code128'),
);

type Bill = Pick<typeof electricity, 'billId' | 'payId'>;

/**
 * `fill` replaces what a field holds, so this also works on a form that has already been filled
 * from the clipboard.
 */
const inquire = async (page: Page, {billId, payId}: Bill, {billPaymentScreen: texts} = en_us) => {
  await page.getByRole('textbox', {name: texts.billId}).fill(billId);
  await page.getByRole('textbox', {name: texts.payId}).fill(payId);
  await button(page, texts.get).click();
};

/** From the list to the button that pays from the first deposit. */
const chooseDeposit = async (page: Page, texts = en_us) => {
  // Stops short of paying, so that a caller can first order an outcome or press the last button
  // twice.
  await button(page, texts.billPaymentScreen.continueToNextLevel).click();
  await sheetButton(page).click();
  await typeSecondPassword(page, texts);
};

/**
 * Waits for the form, because callers go on to read or fill its fields at once.
 */
const openBills = async (page: Page, language: Language) => {
  await button(page, ENTRY[language]).click();
  await expect(button(page, TEXTS[language].billPaymentScreen.get)).toBeVisible();
};

for (const language of ['fa_ir', 'en_us'] as const)
  test(`${language}: bills from a form, a barcode and a message; two are paid together, one of them again next month`, async ({
    page,
    openAs,
    ask,
  }) => {
    const texts = TEXTS[language];
    const {billPaymentScreen, bill, exceptions, general, share} = texts;
    await openAs('sara', language);
    // The last digit of the payment id is wrong.
    const message = {
      fa_ir: `قبض گاز\nشناسه قبض: ${gas.billId}\nشناسه پرداخت: ${Number(gas.payId) + 1}`,
      en_us: `Gas. Bill id ${gas.billId}, Payment id ${Number(gas.payId) + 1}.`,
    };
    // Must be copied before the form opens: the next steps expect the gas bill's ids in it without
    // typing. The two messages differ in layout as well as language, one with line breaks and one
    // in a single line.
    await page.evaluate(text => navigator.clipboard.writeText(text), message[language]);

    await openBills(page, language);
    await expect(page.getByRole('textbox', {name: billPaymentScreen.billId})).toHaveValue(gas.billId);
    await button(page, billPaymentScreen.get).click();
    // The refused gas bill stays out of the list, which is why its amount is missing from the
    // payments at the end.
    await expect(page.getByText(exceptions.IllegalPayIdException)).toBeVisible();
    await inquire(page, electricity, texts);
    // Either kind of digits will do, as the test runs in both languages.
    await expect(page.getByText(/820,000|۸۲۰,۰۰۰/)).toBeVisible();
    // The film shows the water bill, so 345,000 can come from nowhere but the camera.
    await button(page, billPaymentScreen.barcode).click();
    await expect(page.getByText(/345,000|۳۴۵,۰۰۰/)).toBeVisible();

    await button(page, general.back).click();
    await expect(page.getByRole('alertdialog')).toContainText(texts.bpms.leaveConfirmation);
    // Staying must keep both bills: the payment that follows is for the list as it was.
    await button(page, general.no).click();
    await chooseDeposit(page, texts);
    await sheetButton(page).click();
    await expect(page.getByText(billPaymentScreen.totalBills)).toBeVisible();
    await button(page, share.share).click();
    await button(page, share.text).click();
    const shared = page.getByRole('dialog', {name: share.shareWith});
    await expect(shared).toContainText(bill.types.ELECTRICITY);
    await shared.getByRole('button', {name: 'close'}).click();
    await page.getByRole('button', {name: 'modal_close_button'}).click();

    await button(page, bill.favorites.addToFavorites).click();
    await page.getByRole('textbox', {name: bill.favorites.addTitleForBill}).fill('Home');
    await sheetButton(page).click();
    await expect(page.getByText(/Home/)).toBeVisible();
    await button(page, general.close).click();

    await openBills(page, language);
    await button(page, bill.favorites.favoriteListTitle).click();
    await page.getByText('Home').click();
    await expect(page.getByRole('textbox', {name: billPaymentScreen.billId})).toHaveValue(NEXT_MONTH.billId);
    // The favourite knows the bill id, but a payment id belongs to one bill, so it is typed.
    await page.getByRole('textbox', {name: billPaymentScreen.payId}).fill(NEXT_MONTH.payId);
    await button(page, billPaymentScreen.get).click();
    await button(page, billPaymentScreen.continueToNextLevel).click();
    // Otherwise the same way as in `chooseDeposit`. Pressing the tab makes sure that a deposit
    // pays, whichever tab the sheet opens with.
    await page.getByRole('tab', {name: texts.accountInfoScreen.deposits}).click();
    await sheetButton(page).click();
    await typeSecondPassword(page, texts);
    await sheetButton(page).click();
    await expect(page.getByText(/Home/)).toBeVisible();
    const payments = await ask<{amount: number}[]>('payments');
    // `sort()` without a comparison sorts numbers as text. That is fine while all amounts have six
    // digits; 1,000,000 would come before 345,000.
    expect(payments.map(({amount}) => amount).sort()).toEqual([345_000, 820_000, 910_000]);
  });

test('before login a card pays several bills at once, also when the session has ended meanwhile', async ({
  page,
  open,
  order,
  ask,
}) => {
  const {billPaymentScreen} = en_us;
  await open('narvan', 'en_us');
  await openBills(page, 'en_us');
  await button(page, billPaymentScreen.barcode).click();
  // A busy machine takes its time to read a barcode.
  await expect(page.getByText('345,000 Rial')).toBeVisible({timeout: 30_000});
  await inquire(page, electricity);
  await expect(page.getByText('820,000 Rial')).toBeVisible();
  // A bill that was found leaves an empty form behind, ready for the next one.
  await expect(page.getByRole('textbox', {name: billPaymentScreen.billId})).toHaveValue('');
  await button(page, billPaymentScreen.continueToNextLevel).click();

  // Nobody has logged in here, so an expired session must not stop the payment or ask for a
  // password: the next steps go straight to the receipt.
  await order({next: {call: 'payments/bill/card/pay', outcome: 'sessionExpired'}});
  await payFromCard(page, 'new');
  await expect(page.getByText(billPaymentScreen.totalBills)).toBeVisible();
  const {pan: source} = outsiders.reza.card;
  // `toMatchObject` also compares the length of a list: a third payment would fail here, as would
  // one from another card.
  expect(await ask('payments')).toMatchObject([{source}, {source}]);
});

test('a lost answer and impatient taps pay nothing twice, nor a bill that has left the list', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {billPaymentScreen, contact, exceptions, paymentSource, thirdPartyPayments} = en_us;
  await openAs('sara', 'en_us');
  await openBills(page, 'en_us');
  await inquire(page, electricity);
  await button(page, billPaymentScreen.addNewBill).click();
  await inquire(page, water);
  await button(page, billPaymentScreen.addNewBill).click();
  // Set after the first two bills, so that just the third answer is slow enough to type during the
  // wait.
  await order({delay: 1000});
  await inquire(page, gas);
  // Typing the next bill while the bank still looks this one up keeps the form open.
  await page.getByRole('textbox', {name: billPaymentScreen.billId}).fill(water.billId);
  // This is 105,000 more than electricity and water together (820,000 + 345,000 = 1,165,000), so
  // it can't show before the third bill has come.
  await expect(page.getByText('1,270,000 Rial')).toBeVisible();
  await expect(button(page, billPaymentScreen.addNewBill)).toHaveCount(0);
  await order({delay: 0});
  // The button's name ends with the bill id, which picks one bill out of three.
  await button(page, `${contact.delete} ${water.billId}`).press('Enter');
  await expect(page.getByText('345,000 Rial')).toHaveCount(0);
  await chooseDeposit(page);
  await order({next: {call: PAYMENT, outcome: 'answerLost'}});
  // The payment is carried out although its answer gets lost. The customer is told that the
  // outcome is unknown, and tries again with another double press.
  await sheetButton(page).dblclick();
  await expect(page.getByRole('dialog')).toContainText(exceptions.outcomeUnknown);
  await payButton(page).dblclick();
  // The bank doesn't say who has paid them.
  await expect(page.getByText(thirdPartyPayments.paidByLastAttempt)).toHaveCount(2);
  await expect(page.getByText(paymentSource.DEPOSIT)).toHaveCount(0);
  // Four presses, two payments: electricity and gas once each. The water bill had been removed
  // before paying.
  expect(await ask('payments')).toHaveLength(2);
});

test('a bill of which the bank says nothing is asked for again: by the customer, or after the password', async ({
  page,
  openAs,
  order,
}) => {
  const {contact, general} = en_us;
  // A function, because the press is needed twice. `amount` below can be a plain constant: a
  // locator looks at the page anew in each expectation.
  const remove = () => button(page, `${contact.delete} ${electricity.billId}`).press('Enter');
  const amount = page.getByText('820,000 Rial');
  await openAs('sara', 'en_us');
  await openBills(page, 'en_us');
  await inquire(page, electricity);
  await expect(amount).toBeVisible();
  // Removing the bill leads to a new call for its constraints, so the outcome is ordered first.
  // With the answer lost, the amount stays away until the customer asks again.
  await order({next: {call: 'payments/bill/constraints', outcome: 'answerLost'}});
  await remove();
  await expect(amount).toHaveCount(0);
  await button(page, general.tryAgain).press('Enter');
  await expect(amount).toBeVisible();
  await order({next: {call: 'payments/bill/constraints', outcome: 'sessionExpired'}});
  await remove();
  // Nobody presses "try again" this time: after the password the inquiry must be repeated by
  // itself.
  await logInAgain(page);
  await expect(amount).toBeVisible();
});
