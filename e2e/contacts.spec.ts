/*
 * Goes through the life of contacts: adding, changing, paying and removing them, in both languages
 * where direction matters. The helpers at the top find controls by their accessible names and
 * swipe rows aside. Later tests repeat saves whose request was aborted, whose answer was lost or
 * whose session had ended, and check that the outcome is there once and that typed text is kept.
 * Contacts made early in a test are used further down, so the order of its steps matters.
 */
import type {Locator, Page} from '@playwright/test';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {logInAgain, type Language} from './logIn';
import {readNotDone, sheetButton, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';
import {chooseSource, enterAmount, mainButton} from './transferSteps';

const TEXTS = {en_us, fa_ir};
const ENTRIES = {
  fa_ir: {contacts: 'دفترچه مخاطبان', transfer: 'انتقال وجه'},
  en_us: {contacts: 'Contact book', transfer: 'Transfer'},
};
const {negar} = outsiders;

/**
 * Playwright ignores "exact" for a regular expression. A string must match the whole name, while a
 * pattern such as /Zahra/ may match any part of it.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const field = (page: Page, name: string) => page.getByRole('textbox', {name});

/**
 * Starts from a screen that shows the button for more, which is why the tests walk back before
 * calling it again.
 */
const openContacts = async (page: Page, language: Language) => {
  await button(page, TEXTS[language].general.more).click();
  await button(page, ENTRIES[language].contacts).click();
};

/** Pushes a row aside, as a finger would, and presses what lies behind it. */
const pressBehind = async (page: Page, row: Locator, action: Locator, language: Language) => {
  // Hovering scrolls the row into view and puts the pointer on its middle. The box is measured
  // afterwards, since scrolling would make earlier coordinates wrong.
  await row.hover();
  const {x, y, width, height} = (await row.boundingBox())!;
  await page.mouse.down();
  // Rows are pushed to the right in Persian and to the left in English. A row 390 wide at x = 0
  // has its middle at 195, so the pointer ends at 345 or at 45. The five steps send moves in
  // between, as a drag would, instead of one jump.
  await page.mouse.move(x + width / 2 + (language === 'fa_ir' ? 150 : -150), y + height / 2, {steps: 5});
  await page.mouse.up();
  await action.click();
};

// Makes one test per language. The language is part of the title because Playwright doesn't accept
// two tests with the same title in a file.
for (const language of ['fa_ir', 'en_us'] as const) {
  const {contact, general, paymentScreen, transfer} = TEXTS[language];

  test(`${language}: somebody comes into the contact book, is changed, can be paid, and leaves it`, async ({
    page,
    openAs,
  }) => {
    // Triples the time limit, as this test passes through many screens.
    test.slow();
    await openAs('sara', language);
    await openContacts(page, language);
    await expect(button(page, /Ali Amini/)).toBeVisible();

    await button(page, general.add).click();
    await field(page, contact.name).fill('Zahra');
    await button(page, general.confirm).click();
    await expect(page.getByText(contact.enterBankingInformation).first()).toBeVisible();
    await button(page, contact.additionalInformation).click();
    await field(page, contact.phone).fill('+98 912 123-4567');
    // The field rewrites a pasted number into the national form: +98 becomes 0, and spaces and the
    // hyphen go.
    await expect(field(page, contact.phone)).toHaveValue('09121234567');
    const sheet = page.getByRole('dialog', {name: contact.addBankInformation});
    // Enters a card number through the scanner instead of the keyboard. It waits until the
    // scanner's dialog is gone, so that the next press reaches the sheet beneath.
    const scanCard = async (number: string) => {
      await sheet.getByRole('button', {name: paymentScreen.scanCard}).click();
      await page.getByLabel('scanned_card_number').fill(number);
      await page.getByLabel('card_scan_complete').click();
      await expect(page.getByRole('dialog', {name: paymentScreen.scanCard})).toHaveCount(0);
    };
    // Adds a card or an IBAN to the contact whose editor is open. Each kind is first tried with
    // its last digit cut off, which must be refused, and then completed in the same sheet. The
    // sheet closes only when the number is accepted.
    const addInfo = async (kind: 'CARD' | 'IBAN', number: string) => {
      await button(page, contact.addBankInformation).click();
      await sheet.getByRole('radio', {name: contact.contactInfoType[kind]}).click();
      await sheet.getByRole('textbox', {name: contact.cardInfo.title}).fill(`Her ${kind}`);
      const name = kind === 'CARD' ? contact.cardInfo.cardNumber : contact.cardInfo.ibanNumber;
      await sheet.getByRole('textbox', {name}).fill(number.slice(0, -1));
      await sheet.getByRole('button', {name: general.confirm}).click();
      await expect(sheet.getByText(contact.invalidValue).first()).toBeVisible();
      if (kind === 'CARD') await scanCard(number);
      else await sheet.getByRole('textbox', {name}).fill(number);
      await sheet.getByRole('button', {name: general.confirm}).click();
      await expect(sheet).toHaveCount(0);
    };
    await addInfo('CARD', negar.card.pan);
    // Cuts off the two letters of the country, with which an IBAN begins; the field gets the rest.
    await addInfo('IBAN', negar.iban.slice(2));
    await button(page, general.confirm).click();

    await button(page, general.search).click();
    // Small letters and the beginning of the name are enough to find Zahra, while Ali Amini drops
    // out of the list.
    await page.getByRole('search').getByRole('textbox').fill('zah');
    await expect(button(page, /Ali Amini/)).toHaveCount(0);
    await button(page, /Zahra/).click();
    await button(page, contact.screenTitles.edit).click();
    await button(page, contact.additionalInformation).click();
    await field(page, contact.familyName).fill('Karimi');
    await button(page, general.confirm).click();
    await expect(page.getByRole('heading', {name: 'Zahra Karimi'})).toBeVisible();

    // Wait until the editor, which has the same text, has slid out.
    await expect(page.getByText('Her IBAN')).toHaveCount(1);
    await pressBehind(page, page.getByText('Her IBAN'), button(page, `${contact.delete} Her IBAN`), language);
    await page.getByRole('dialog').getByRole('button', {name: general.remove}).click();
    await expect(page.getByText('Her IBAN')).toHaveCount(0);
    // Removing one entry must leave the other one of the same contact alone. The card is needed
    // below, for the transfer.
    await expect(page.getByText('Her CARD')).toBeVisible();

    await button(page, general.back).click();
    await expect(button(page, /Zahra Karimi/)).toBeVisible();
    await button(page, general.back).click();
    await button(page, ENTRIES[language].transfer).first().click();
    await field(page, transfer.amount).fill('1500000');
    await mainButton(page).click();
    // The card was added before the family name was. That it is offered under the full name shows
    // that the change has reached the transfer too.
    await expect(button(page, /Zahra Karimi - Her CARD/)).toBeVisible();
    await button(page, general.back).click();
    await button(page, general.back).click();

    await openContacts(page, language);
    await button(page, /Zahra Karimi/).click();
    await button(page, contact.deleteContact).click();
    await page.getByRole('dialog').getByRole('button', {name: general.remove}).click();
    await expect(button(page, /Ali Amini/)).toBeVisible();
    await expect(button(page, /Zahra/)).toHaveCount(0);
  });
}

test('an account leaves the contact book once, and stays while the bank is out of reach', async ({
  page,
  openAs,
  order,
}) => {
  const {contact, exceptions, general} = en_us;
  const [card, iban] = [page.getByText('کارت بابا'), page.getByText('شبای بابا')];
  const remove = page.getByRole('dialog').getByRole('button', {name: general.remove});
  await openAs('sara', 'en_us');
  await openContacts(page, 'en_us');
  await button(page, /رضا محمدی/).click();

  // Focusing the button behind a row moves the row aside, until the focus leaves it.
  await button(page, `${contact.delete} شبای بابا`).focus();
  // A negative x means that the text has moved beyond the left edge of the page. The position is
  // polled because the row needs a moment to move.
  const start = async () => (await iban.boundingBox())!.x;
  await expect.poll(start).toBeLessThan(0);
  await button(page, general.back).focus();
  await expect.poll(start).toBeGreaterThan(0);

  // Fails every attempt to save until the route is removed. Meanwhile the dialog stays open with
  // its message, and the card must stay in the contact.
  await page.route('**/contact/save', route => route.abort());
  await pressBehind(page, card, button(page, `${contact.delete} کارت بابا`), 'en_us');
  await remove.click();
  await expect(page.getByRole('dialog').getByText(exceptions.doneOnce.outcomeUnknown)).toBeVisible();
  await expect(card).toBeAttached();

  await page.unroute('**/contact/save');
  // Two quick presses may remove only the one card. The contact is then opened again, to see that
  // the IBAN is still there and the card hasn't come back.
  await remove.dblclick();
  await expect(card).toHaveCount(0);
  await button(page, general.back).click();
  await button(page, /رضا محمدی/).click();
  await expect(iban).toBeVisible();
  await expect(card).toHaveCount(0);

  // What was saved without an answer shows, though the customer doesn't try again.
  await button(page, contact.screenTitles.edit).click();
  await field(page, contact.name).fill('Reza');
  await order({next: {call: 'contact/save', outcome: 'answerLost'}});
  await button(page, general.confirm).click();
  await expect(page.getByText(exceptions.doneOnce.outcomeUnknown)).toBeVisible();
  await page.keyboard.press('Escape');
  // Only the first name was filled in, so the family name stays as it was.
  await expect(page.getByRole('heading', {name: 'Reza محمدی'})).toBeVisible();
});

test('whoever was paid joins the contact book once, and leaves it, also when answers are lost', async ({
  page,
  openAs,
  order,
}) => {
  test.slow();
  const {exceptions, general, transfer} = en_us;
  // An order holds for the next call only. It is therefore given anew before each first press, and
  // the second press gets its answer.
  const lose = () => order({next: {call: 'contact/save', outcome: 'answerLost'}});
  const dialog = page.getByRole('dialog');
  await openAs('sara', 'en_us');
  await enterAmount(page, 1_500_000, 'en_us');
  await field(page, transfer.destinationCard).fill(negar.card.pan);
  await mainButton(page).click();
  await chooseSource(page, 'deposit', 'en_us');
  await typeSecondPassword(page);
  await sheetButton(page).click();

  await button(page, transfer.addToContacts).click();
  await lose();
  await dialog.getByRole('button', {name: general.save}).click();
  await expect(dialog).toContainText(exceptions.doneOnce.outcomeUnknown);
  // The same button is pressed again after the unknown outcome. This repetition must end in one
  // entry, though the first request may have been carried out.
  await dialog.getByRole('button', {name: general.save}).click();
  await expect(dialog).toHaveCount(0);

  await button(page, transfer.removeFromContacts).click();
  await lose();
  await dialog.getByRole('button', {name: general.yes}).click();
  await expect(dialog).toContainText(exceptions.doneOnce.outcomeUnknown);
  await dialog.getByRole('button', {name: general.yes}).click();
  await expect(dialog).toHaveCount(0);
  await expect(button(page, transfer.addToContacts)).toBeVisible();

  await button(page, general.close).last().click();
  await openContacts(page, 'en_us');
  // Negar can still be opened, so only her entry was taken away and not the contact. Had the
  // repeated saving added the entry twice, one removal would have left a copy to be found here.
  await button(page, /Negar/).click();
  await expect(page.getByText(/6104/)).toHaveCount(0);
});

test('what the end of the session has kept from the contact book is there again, to be confirmed', async ({
  page,
  openAs,
  cause,
}) => {
  const {contact, general} = en_us;
  const sheet = page.getByRole('dialog', {name: contact.addBankInformation});
  const title = sheet.getByRole('textbox', {name: contact.cardInfo.title});
  await openAs('sara', 'en_us');
  await openContacts(page, 'en_us');
  await button(page, /Ali Amini/).click();
  await button(page, contact.addBankInformation).click();
  await sheet.getByRole('radio', {name: contact.contactInfoType.IBAN}).click();
  await title.fill('His rent');
  await sheet.getByRole('textbox', {name: contact.cardInfo.ibanNumber}).fill(negar.iban.slice(2));
  // The sessions end when the form is complete but not yet confirmed, so it is the confirmation
  // that the bank turns down.
  await cause('expireSessions');
  await sheet.getByRole('button', {name: general.confirm}).click();
  await logInAgain(page);
  await readNotDone(page);
  await expect(title).toHaveValue('His rent');
  // After the new login the sheet is back with its text, but nothing has been saved by itself. The
  // customer has to confirm once more.
  await sheet.getByRole('button', {name: general.confirm}).click();
  await expect(sheet).toHaveCount(0);
  await expect(page.getByText('His rent')).toBeVisible();

  await button(page, contact.screenTitles.edit).click();
  await field(page, contact.name).fill('Alireza');
  // The same again for the editor of a contact, which is a screen and not a sheet. Here the test
  // ends with the text restored.
  await cause('expireSessions');
  await button(page, general.confirm).click();
  await logInAgain(page);
  await readNotDone(page);
  await expect(field(page, contact.name)).toHaveValue('Alireza');
});
