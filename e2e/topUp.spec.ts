/*
 * Buys phone charge through the browser: once after a login, for a number from the contacts and
 * from a deposit, and once without a login, for a typed number and by card. Both purchases end by
 * asking the bank for its payments, since a receipt does not tell how many were booked. The other
 * two tests stop before paying: one follows what the number field refuses and mends, the other
 * holds back the preview's answer until the customer has left the screen.
 */
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {
  button,
  holdAnswers,
  payFromCard,
  payButton,
  payWithoutAnswer,
  sheetButton,
  typeSecondPassword,
} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * The price is the charge plus a tenth: 50,000 costs 55,000 here, and the 20,000 of the card test
 * costs 22,000.
 */
const IN_WORDS = {
  fa_ir: {texts: fa_ir, entry: 'خرید شارژ', charge: '۵۰,۰۰۰', price: '۵۵,۰۰۰'},
  en_us: {texts: en_us, entry: 'Top-up', charge: '50,000', price: '55,000'},
};

for (const language of ['fa_ir', 'en_us'] as const)
  test(`${language}: somebody from the phone’s contacts gets one charge from a deposit, though an answer is lost`, async ({
    page,
    openAs,
    order,
    ask,
  }) => {
    const {texts, entry, charge, price} = IN_WORDS[language];
    const {topUp, general, accountInfoScreen} = texts;
    await openAs('sara', language);
    await button(page, entry).click();
    await button(page, topUp.getSimFromContact).click();
    // Access is refused first, so the screen has to offer a second way to the question before the
    // contacts can be searched.
    await page.getByLabel('contacts_deny').click();
    await button(page, topUp.allowContactsAccess).click();
    await page.getByLabel('contacts_allow').click();
    await page.getByRole('textbox', {name: general.search}).fill('ali');
    await page.getByRole('button', {name: 'Ali Amini'}).click();

    await page.getByRole('button', {name: charge}).click();
    await button(page, topUp.purchase).click();
    await expect(page.getByRole('dialog')).toContainText(price);
    await button(page, general.confirm).click();
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('tab', {name: accountInfoScreen.deposits}).click();
    await sheetButton(page).click();
    await typeSecondPassword(page, texts);
    await payWithoutAnswer(page, order, 'payments/topup/deposit/pay', texts);
    // The first attempt got no answer, so the customer presses again; the bank must still hold a
    // single payment afterwards.
    await payButton(page, texts).click();
    await expect(page.getByRole('heading', {name: topUp.successStatusReceipt})).toBeVisible();
    await expect(page.getByText(price).filter({visible: true}).first()).toBeVisible();
    // On an array, toMatchObject compares the length too, so a second payment would fail here;
    // fields that are not named are ignored.
    expect(await ask('payments')).toMatchObject([{amount: 55_000, destination: '+989123456789'}]);
  });

test('before login a card pays for a number that is typed, also when the session has ended meanwhile', async ({
  page,
  open,
  order,
  ask,
}) => {
  const {topUp, general, exceptions} = en_us;
  await open('narvan', 'en_us');
  await button(page, 'Top-up').click();
  const number = page.getByRole('textbox', {name: topUp.simNumber});
  await number.fill('0712');
  await expect(page.getByRole('alert')).toContainText(exceptions.phoneNumberError);
  await number.fill('09351112233');
  await page.getByRole('button', {name: '20,000 Rial'}).click();
  // With an incomplete number, nothing can be bought.
  await number.fill('0935111223');
  await expect(button(page, topUp.purchase)).toHaveCount(0);
  // Brackets, spaces and hyphens may be typed; the destination that the bank reports below is the
  // bare 09351112233.
  await number.fill('(0935) 111-2233');
  await page.getByRole('button', {name: '20,000 Rial'}).click();
  await button(page, topUp.purchase).click();
  await button(page, general.confirm).click();
  // The order names the pay call and is given before the payment starts, so that this call is the
  // one to find the session ended.
  await order({next: {call: 'payments/topup/card/pay', outcome: 'sessionExpired'}});
  await payFromCard(page, 'new');
  await expect(page.getByRole('heading', {name: topUp.successStatusReceipt})).toBeVisible();
  expect(await ask('payments')).toMatchObject([
    {amount: 22_000, source: outsiders.reza.card.pan, destination: '09351112233'},
  ]);
});

test('a number without its zero gets it when the field is left, and a wrong first digit is told', async ({
  page,
  open,
}) => {
  const {topUp, exceptions} = en_us;
  await open('narvan', 'en_us');
  await button(page, 'Top-up').click();
  const number = page.getByRole('textbox', {name: topUp.simNumber});
  // Typed key by key, unlike fill, which sets the whole value at once. The extra 9 in front is
  // reported but left for the customer to remove.
  await number.pressSequentially('99351112233');
  await expect(page.getByRole('alert')).toContainText(exceptions.phoneNumberError);
  await expect(number).toHaveValue('99351112233');
  await number.press('Home');
  await number.press('Delete');
  await expect(number).toHaveValue('9351112233');
  await expect(page.getByText(topUp.enterPhoneNumber.trim())).toBeVisible();
  // The missing zero comes only now: with the focus still in the field, the value stayed
  // 9351112233.
  await number.blur();
  await expect(number).toHaveValue('09351112233');
  await expect(page.getByRole('button', {name: '20,000 Rial'})).toBeVisible();
});

test('nobody who has gone back meanwhile is asked to buy', async ({page, open}) => {
  const {topUp} = en_us;
  await open('narvan', 'en_us');
  await button(page, 'Top-up').click();
  await page.getByRole('textbox', {name: topUp.simNumber}).fill('09351112233');
  await page.getByRole('button', {name: '20,000 Rial'}).click();
  // Has to be in place before the purchase is pressed, or the preview could be answered too early.
  const answer = await holdAnswers(page, '**/topup/preview*');
  const asked = page.waitForRequest('**/topup/preview*');
  await button(page, topUp.purchase).click();
  await asked;
  // Like the wait for the request, this one is created before its cause, because Playwright does
  // not report what has already happened.
  const late = page.waitForResponse('**/topup/preview*');
  await page.goBack();
  // The answer comes while the screen is still sliding out.
  answer();
  await late;
  await expect(page.getByRole('textbox', {name: topUp.simNumber})).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
