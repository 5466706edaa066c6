/*
 * Pays a traffic fine and a university fee in a browser, as a customer would, and then asks the
 * bank what it has booked. A test looks up or fills in what is to be paid, goes through the
 * payment sheet with a card or a deposit, and reads the heading that follows. Comparing the page
 * with `ask('payments')` matters because a page can report success while the bank has booked
 * twice. An `order` must come before the press on the pay button that it is meant for.
 */
import type {Page} from '@playwright/test';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {
  button,
  leaveAndComeBack,
  payButton,
  payFromCard,
  payWithoutAnswer,
  sheetButton,
  typeSecondPassword,
} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * Needs a screen with the button "Payment services". Closing a receipt leads back to one, so a
 * test can look up the same fine again.
 */
const lookUpFine = async (page: Page) => {
  await button(page, 'Payment services').click();
  await button(page, 'City and car').click();
  await button(page, 'Traffic fine').click();
  await page.getByRole('textbox', {name: 'Number of the fine'}).fill('4482');
  await button(page, en_us.general.confirm).click();
};

/** Up to the button that pays from a deposit. */
const fillInPayment = async (page: Page) => {
  // Stops short of paying, so that a test can still choose whether the bank's answer arrives.
  await button(page, en_us.paymentScreen.pay).click();
  await page.getByRole('dialog').getByRole('tab', {name: en_us.accountInfoScreen.deposits}).click();
  await sheetButton(page).click();
  await typeSecondPassword(page);
};

test('before login a card pays a traffic fine, and the same fine is not paid twice', async ({
  page,
  open,
  ask,
}) => {
  const {thirdPartyPayments, general, paymentScreen} = en_us;
  await open('narvan', 'en_us');

  // Both rounds pay the same fine and differ only in the card, so the refusal must come from the
  // fine itself.
  const payFine = async (card: 'new' | 'known') => {
    await lookUpFine(page);
    await expect(page.getByText('900,000 Rial')).toBeVisible();
    await button(page, paymentScreen.pay).click();
    await payFromCard(page, card);
  };
  await payFine('new');
  await expect(page.getByRole('heading', {name: thirdPartyPayments.successPayment})).toBeVisible();
  await button(page, general.close).click();
  await payFine('known');
  await expect(page.getByRole('heading', {name: thirdPartyPayments.billAlreadyPaid})).toBeVisible();
  // `toMatchObject` also compares the length of an array: a second booking would fail here.
  expect(await ask('payments')).toMatchObject([{amount: 900_000, source: outsiders.reza.card.pan}]);
});

test('who may have paid a fine is warned again, though the bank has said since that it was paid before', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {thirdPartyPayments, general} = en_us;
  await openAs('sara', 'en_us');
  await lookUpFine(page);
  await fillInPayment(page);
  await payWithoutAnswer(page, order, 'payments/');
  // An attempt without an answer came before, so this error must lead to `paidByLastAttempt`, not
  // to `billAlreadyPaid` as in the test above.
  await order({next: {call: 'payments/', outcome: {key: 'duplicate_entity_error'}}});
  await payButton(page).click();
  await expect(page.getByRole('heading', {name: thirdPartyPayments.paidByLastAttempt})).toBeVisible();
  await button(page, general.close).click();
  await lookUpFine(page);
  await fillInPayment(page);
  await expect(page.getByRole('dialog')).toContainText('The same payment was confirmed on ');
  expect(await ask('payments')).toHaveLength(1);
});

test('a fine that has risen meanwhile is read before it is paid; the same order sent again is paid once', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {general, thirdPartyPayments} = en_us;
  // Works only after `page.clock.install()`, as it moves the page's clock on by ten minutes.
  const comeBack = () => leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await page.clock.install();
  await openAs('sara', 'en_us');
  // Keeps the bank's real answer and replaces only the amount, so the page first sees 500,000 and,
  // once the route is gone, the true 900,000.
  await page.route('**/getPaymentPreview', async route => {
    const response = await route.fetch();
    await route.fulfill({response, json: {...((await response.json()) as object), amount: 500_000}});
  });
  await lookUpFine(page);
  await expect(page.getByText('500,000 Rial')).toBeVisible();
  await page.unrouteAll();
  await comeBack();
  await expect(page.getByText('900,000 Rial')).toBeVisible();

  await fillInPayment(page);
  await payWithoutAnswer(page, order, 'payments/');
  // The customer gives up without knowing the outcome. After coming back they send the same order
  // again, and the bank must still hold one payment.
  await page.getByRole('button', {name: 'modal_close_button'}).click();
  await page.getByRole('alertdialog').getByRole('button', {name: general.close}).click();
  await comeBack();
  await fillInPayment(page);
  await payButton(page).click();
  await expect(page.getByRole('heading', {name: thirdPartyPayments.successPayment})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 900_000}]);
});

test('a deposit pays what a form says, and the receipt also goes where the customer wants it', async ({
  page,
  openAs,
  ask,
}) => {
  const {thirdPartyPayments, general, paymentScreen, billPaymentScreen} = fa_ir;
  await openAs('sara', 'fa_ir');

  await button(page, 'خدمات پرداخت').click();
  await button(page, 'شهریه دانشگاه').click();
  // The amount is typed in Persian digits and must reach the bank as the number 450_000.
  for (const [name, value] of [
    ['شماره دانشجویی', '9812345'],
    ['نیم‌سال', '4051'],
    ['مبلغ', '۴۵۰۰۰۰'],
  ] as const)
    await page.getByRole('textbox', {name}).fill(value);
  await button(page, general.confirm).click();
  // Both clicks run in one task of the page, so nothing else can happen between them. The fields
  // for the receipt must be there afterwards all the same.
  await page
    .getByRole('switch', {name: billPaymentScreen.sendReceiptText})
    .evaluate((input: HTMLElement) => [input.click(), input.click()]);
  await page.getByRole('textbox', {name: billPaymentScreen.email}).fill('sara@example.com');
  await page.getByRole('textbox', {name: billPaymentScreen.phone}).fill('09123456789');
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A locator searches anew at each use, so this one also finds the switch after the way back and
  // forth.
  const sendsReceipt = page.getByRole('switch', {name: billPaymentScreen.sendReceiptText});
  await sendsReceipt.click();
  await button(page, general.back).click();
  await button(page, general.confirm).click();
  await expect(sendsReceipt).toBeChecked();
  // Another payment may be meant for somebody else.
  await expect(page.getByText('sara@example.com').filter({visible: true})).toBeVisible();
  await button(page, paymentScreen.pay).click();

  const sheet = page.getByRole('dialog');
  await sheet.getByRole('tab', {name: fa_ir.accountInfoScreen.deposits}).click();
  await sheetButton(page).click();
  await typeSecondPassword(page, fa_ir);
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: thirdPartyPayments.successPayment})).toBeVisible();
  expect(await ask('payments')).toMatchObject([{amount: 450_000}]);
  expect(await ask('messages')).toMatchObject([{to: '09123456789'}, {to: 'sara@example.com'}]);
});
