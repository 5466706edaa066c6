/*
 * Checks that a customer who steps back from a payment to correct it still pays from the deposit
 * picked before. WAYS describes how to reach each kind of payment and how to fill it in, and the
 * loop turns each way and language into a test. Such a test runs goOn twice: after the first pass
 * it turns to the last deposit and closes the sheet, after the second it expects that deposit
 * without turning again. The payments reported by the bank then settle which deposit was the
 * source. A separate test takes the page's clock in hand to press twice in quick succession where
 * two sheets lie over each other.
 */
import type {Page} from '@playwright/test';
import {SALARY, SAVINGS} from '../bank/data/customers/sara';
import {demoBills} from '../bank/data/demoBills';
import {outsiders} from '../bank/data/outsiders';
import type {PaymentReport} from '../bank/sandbox';
import {expect, test} from './fixtures';
import {button, centerOf, holdClock, payButton, sheetButton, slideTo, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';

type Texts = typeof en_us;

const TEXTS = {fa_ir, en_us};
/** The order of Sara's deposits follows the direction of the language. */
const LAST_DEPOSIT = {fa_ir: SAVINGS, en_us: SALARY};

/**
 * Selects what the field holds before typing, so the second pass replaces the first value instead
 * of adding to it. The text goes in key by key, which lets the field react to each key as it does
 * for a customer.
 */
const type = async (page: Page, name: string, text: string) => {
  const field = page.getByRole('textbox', {name}).filter({visible: true}).first();
  await field.press('Control+a');
  await field.pressSequentially(text);
};

interface Way {
  /** In the menu, for each language in which it is tried. */
  entry: Partial<typeof LAST_DEPOSIT>;
  /** From the menu to the question or page that can be corrected. */
  begin?: (page: Page, texts: Texts) => Promise<void>;
  /** Types something, and goes on to the payment. */
  goOn: (page: Page, texts: Texts, isCorrection: boolean) => Promise<void>;
}

/**
 * The key becomes part of the test's title, and 'a gift card' is also compared by name in the
 * loop, so renaming that one changes whether a second password is typed.
 */
const WAYS: Record<string, Way> = {
  'the debt of a credit line': {
    entry: {fa_ir: 'اعتبار', en_us: 'Credit dossiers'},
    begin: (page, {creditDossier}) => button(page, creditDossier.pay).click(),
    // The first pass asks for 10,000,000 and the correction for 1,000,000, so the amount really
    // changes between the two passes.
    goOn: async (page, {creditDossier}, isCorrection) => {
      await type(page, creditDossier.amount, isCorrection ? '1000000' : '10000000');
      await sheetButton(page).click();
    },
  },
  'a loan': {
    entry: {en_us: 'Loans'},
    begin: (page, {loan}) => button(page, loan.pay).click(),
    goOn: async (page, {general}, isCorrection) => {
      await type(page, general.amount, isCorrection ? '1000000' : '10000000');
      await sheetButton(page).click();
    },
  },
  'a loan of another bank': {
    entry: {fa_ir: 'تسهیلات'},
    // The IBAN is filled in here, not in goOn, because the correction touches the amount alone and
    // has to find the receiver still in place.
    begin: async (page, {loan}) => {
      await button(page, loan.payLoanScreen).click();
      await page.getByRole('textbox').first().fill(outsiders.reza.iban);
    },
    goOn: async (page, {loan}, isCorrection) => {
      await type(page, loan.amount, isCorrection ? '2000000' : '20000000');
      await button(page, loan.pay).click();
    },
  },
  'a traffic fine': {
    entry: {en_us: 'Payment services'},
    // These labels are written out in English, which works because this way has an entry for en_us
    // alone.
    begin: async page => {
      await button(page, 'City and car').click();
      await button(page, 'Traffic fine').click();
    },
    // Confirming the number leads to a further page, and closing the payment sheet returns to that
    // page. The correction therefore goes back one step before the number can be typed again.
    goOn: async (page, {general, paymentScreen}, isCorrection) => {
      if (isCorrection) await button(page, general.back).click();
      await type(page, 'Number of the fine', isCorrection ? '4483' : '4482');
      await button(page, general.confirm).click();
      await button(page, paymentScreen.pay).click();
    },
  },
  'a top-up': {
    entry: {en_us: 'Top-up'},
    begin: page => page.getByRole('textbox').first().pressSequentially('09123456789'),
    goOn: async (page, {topUp, general}, isCorrection) => {
      await page.getByRole('button', {name: isCorrection ? '20,000 Rial' : '50,000 Rial'}).click();
      await button(page, topUp.purchase).click();
      await button(page, general.confirm).click();
    },
  },
  'a gift card': {
    entry: {en_us: 'Gift cards'},
    begin: async (page, {giftCard}) => {
      await button(page, giftCard.newGiftCard).click();
      await page.getByRole('radio').first().click();
      await button(page, giftCard.chooseText).click();
      await page.getByRole('dialog').getByRole('radio').first().click();
      await button(page, giftCard.continue).click();
      await type(page, giftCard.givenMobileNumber, '09123456789');
    },
    // The first pass takes the second amount in the list and the correction takes the first, so
    // the list must offer at least two.
    goOn: async (page, {giftCard}, isCorrection) => {
      await button(page, giftCard.chooseAmount).click();
      await page
        .getByRole('dialog')
        .getByRole('radio')
        .nth(isCorrection ? 0 : 1)
        .click();
      await button(page, giftCard.confirm).click();
    },
  },
  bills: {
    entry: {en_us: 'Pay bills'},
    // Here the correction adds a bill instead of changing one: the first pass enters the first
    // demo bill, the second pass opens the form again and enters the second. demoBills must
    // therefore hold at least two.
    goOn: async (page, {billPaymentScreen}, isCorrection) => {
      const [first, second] = demoBills;
      const {billId, payId} = isCorrection ? second : first;
      if (isCorrection) await button(page, billPaymentScreen.addNewBill).click();
      await type(page, billPaymentScreen.billId, billId);
      await type(page, billPaymentScreen.payId, payId);
      await button(page, billPaymentScreen.get).click();
      await button(page, billPaymentScreen.continueToNextLevel).click();
    },
  },
};

// A language that is absent from entry yields no test. Object.entries forgets the key type, so the
// cast restores it for the lookups in TEXTS and LAST_DEPOSIT.
for (const [name, {entry, begin, goOn}] of Object.entries(WAYS))
  for (const [language, title] of Object.entries(entry) as [keyof typeof TEXTS, string][])
    test(`${language}: after a correction, ${name} is paid from the deposit that was chosen before it`, async ({
      page,
      openAs,
      ask,
    }) => {
      const texts = TEXTS[language];
      // Some ways ask their question in a dialog too, so the last one is taken as the payment. The
      // locator is looked up afresh at each use and so serves both passes.
      const sheet = page.getByRole('dialog').last();
      await openAs('sara', language);
      await button(page, title).click();
      await begin?.(page, texts);
      await goOn(page, texts, false);

      const deposits = sheet.getByRole('tab', {name: texts.accountInfoScreen.deposits});
      const list = sheet.getByRole('list').filter({visible: true});
      const [first, last] = [list.getByRole('listitem').first(), list.getByRole('listitem').last()];
      // isVisible answers at once without waiting, so the list has to be in place before the next
      // line can tell whether there is a tab for deposits.
      await expect(first).toBeInViewport({ratio: 1});
      if (await deposits.isVisible()) await deposits.click();
      // Choosing the tab may bring another list, so this waits again before anything is slid.
      await expect(first).toBeInViewport({ratio: 1});
      // Turning to the last deposit is the choice that must survive. The sheet is then closed
      // without paying.
      await slideTo(page, last);
      await button(page, 'modal_close_button').click();

      await goOn(page, texts, true);
      // Nothing has been slid since the sheet opened again, so the last deposit can be in full
      // view only if the app remembered it.
      await expect(last).toBeInViewport({ratio: 1});
      await last.getByRole('button', {name: texts.paymentScreen.continue}).click();
      // Small gifts need none.
      if (name !== 'a gift card') await typeSecondPassword(page, texts);
      await payButton(page, texts).click();
      // Asks the bank, not the page, for the sources. It is polled because the payment may be
      // recorded a little after the press.
      const payers = async () => (await ask<PaymentReport[]>('payments')).map(({source}) => source);
      await expect.poll(payers).toContain(LAST_DEPOSIT[language]);
    });

// The close buttons of the payment and of the question are pressed at their own places, one right
// after the other. The amount that is still there at the end shows that the second press did not
// close the question.
test('the second of two taps that close a payment leaves the question below it open', async ({
  page,
  openAs,
}) => {
  const {creditDossier} = en_us;
  // Installed before the app opens, so that the timers of the app run on the clock that the test
  // moves later.
  await page.clock.install();
  await openAs('sara', 'en_us');
  await button(page, 'Credit dossiers').click();
  await button(page, creditDossier.pay).click();
  await type(page, creditDossier.amount, '10000000');
  // Measured while the question is the uppermost sheet, because the payment will soon cover it
  // with a close button of the same name.
  const below = await centerOf(button(page, 'modal_close_button'));
  await sheetButton(page).click();
  await expect(page.getByRole('dialog', {name: '10,000,000'}).getByRole('listitem').first()).toBeVisible();
  // Waits until it stands still.
  await button(page, 'modal_close_button').click({trial: true});
  const first = await centerOf(button(page, 'modal_close_button'));
  await holdClock(page);
  // Presses at bare coordinates. A click on a locator would first wait until the button is steady
  // and reachable, and so would miss the short moment this test is about.
  await page.mouse.click(...first);
  // Each look moves the page's time on by 30 ms and then counts the dialogs, hidden ones included.
  // The polling below thus stops within one such step of the moment when a single dialog is left.
  const sheets = async () => {
    await page.clock.runFor(30);
    return page.getByRole('dialog', {includeHidden: true}).count();
  };
  await expect.poll(sheets, {intervals: [20]}).toBe(1);
  await page.mouse.click(...below);
  // Gives a close that was wrongly set off a full second of page time to finish before the amount
  // is looked for.
  await page.clock.runFor(1000);
  await page.clock.resume();
  await expect(page.getByRole('textbox', {name: creditDossier.amount})).toHaveValue('10,000,000');
  // Once things have settled, the same button has to work again: an ordinary press closes the
  // question.
  await button(page, 'modal_close_button').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
