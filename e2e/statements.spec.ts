/*
 * Reads account and card statements as a customer would, in Persian and in English: paging,
 * filters, notes, sharing, the document to download, and a card's statement before login.
 * `openAccount` leads from the start page to the movements, and `lines` finds the rows drawn
 * there, which are the buttons that can be expanded. Because the app writes digits and separators
 * as its language does, `plain` brings the text to one form before it is compared with the bank's
 * data. Texts read early in a test are often compared again later, so the order of the steps
 * matters.
 */
import type {Download, Page} from '@playwright/test';
import {expiryIn, printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS} from '../bank/data/customers/DemoCustomer';
import {SALARY, TRAVEL} from '../bank/data/customers/sara';
import type {Statement, StatementEntry} from '../src/server/services/statements';
import {convertNumbersToEnglish} from '../src/util/digits';
import {expect, test} from './fixtures';
import {logIn, type Language} from './logIn';
import {button, written} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const LANGUAGES = ['fa_ir', 'en_us'] as const;
const WORDS = {
  fa_ir: {
    deposits: 'سپرده‌ها',
    cards: 'کارت‌ها',
    savedCards: 'کارت‌های ذخیره‌شده',
    rent: 'اجاره',
    opened: 'افتتاح سپرده',
    purchase: 'خرید کالا',
    note: 'هدیه تولد مادر',
  },
  en_us: {
    deposits: 'Deposits',
    cards: 'Cards',
    savedCards: 'Saved cards',
    rent: 'rent',
    opened: 'Deposit opened',
    purchase: 'Purchase',
    note: 'A present for my mother',
  },
};
/** Sara's card for shopping. */
const CARD = '9097011045820141';

/** The lines of the statement, as far as they are drawn. */
const lines = (page: Page) => page.locator('[role=button][aria-expanded]');
/** With ASCII digits, without commas and direction marks. */
const plain = (text: string) => convertNumbersToEnglish(text).replace(/[\u200e\u200f,]/g, '');

/**
 * Finds the account through the search and not by its place in the list. The number is typed in
 * ASCII digits in both languages.
 */
const openAccount = async (page: Page, kind: 'deposits' | 'cards', number: string, language: Language) => {
  const {general, accountInfoScreen} = TEXTS[language];
  await button(page, WORDS[language][kind]).click();
  await button(page, general.search).click();
  const search = page.getByRole('search');
  await search.getByRole('textbox').fill(number);
  // A result is recognised by the digits in its name: two ASCII digits with anything between them,
  // or one Persian digit, which `\d` doesn't match in JavaScript. Buttons without digits are
  // passed over.
  await search
    .getByRole('button', {name: /\d.*\d|[۰-۹]/})
    .first()
    .click();
  await expect(search).toHaveCount(0);
  await button(page, accountInfoScreen.transactions).click();
};

/**
 * Picks the text out of the raw bytes: `(Salary) Tj` gives `Salary`. Latin-1 maps each byte to one
 * character, so nothing is lost in decoding. This works as long as the text stands uncompressed in
 * the document, with at most one such piece on a line.
 */
const textOfPdf = async (download: Download): Promise<string[]> => {
  const pieces: Buffer[] = [];
  for await (const piece of await download.createReadStream()) pieces.push(piece as Buffer);
  return [
    ...Buffer.concat(pieces)
      .toString('latin1')
      .matchAll(/\((.*)\) Tj/g),
  ].map(([, line]) => line!);
};

for (const language of LANGUAGES) {
  const {
    accountInfoScreen,
    bpms,
    currency,
    exceptions,
    general,
    messages,
    paymentScreen,
    share,
    transferReport,
  } = TEXTS[language];
  const words = WORDS[language];

  test(`${language}: four years of movements are read page by page`, async ({page, openAs}) => {
    const sent: StatementEntry[] = [];
    let requests = 0;
    page.on('response', async response => {
      // The ending keeps out longer addresses such as that of the note. The listener is added
      // before the app opens, so that the first page of movements is counted as well.
      if (!response.url().endsWith('deposit/transactions')) return;
      requests++;
      sent.push(...((await response.json()) as Statement).billStatements!);
    });
    await openAs('sara', language);
    await openAccount(page, 'deposits', TRAVEL, language);
    const oldest = lines(page).filter({hasText: words.opened});
    // Scrolling to the last line makes the list fetch more, so this is repeated until the opening
    // of the deposit, its oldest movement, is in view. The short timeout keeps each round brief.
    await expect(async () => {
      await lines(page).last().scrollIntoViewIfNeeded();
      await expect(oldest).toBeVisible({timeout: 500});
    }).toPass();
    // A page has 20 movements: 45 of them take 3 requests, and 40 take exactly 2. One more request
    // after the last full page would fail here.
    expect(requests).toBe(Math.ceil(sent.length / 20));
    const shown = (await lines(page).allTextContents()).map(plain);
    expect(shown).toHaveLength(sent.length);
    sent.forEach(({amount, transactionDescription}, index) => {
      expect(shown[index]).toContain(transactionDescription);
      // The sign is left out of the comparison, and `plain` has removed the commas: an amount of
      // -1250 is found in a line that shows 1,250.
      expect(shown[index]).toContain(`${Math.abs(Number(amount))} ${currency.EUR}`);
    });
  });

  test(`${language}: the statement is narrowed down by kind, text, amount and time`, async ({
    page,
    openAs,
  }) => {
    await openAs('sara', language);
    await openAccount(page, 'deposits', SALARY, language);
    await expect(lines(page)).toHaveCount(20);
    const newest = await lines(page).first().textContent();
    const purchases = lines(page).filter({hasText: words.purchase});
    await page.getByRole('tab', {name: accountInfoScreen.creditTransaction}).click();
    await expect(purchases).toHaveCount(0);
    // A full page again shows that the list was filled with other movements, and not merely
    // emptied of purchases.
    await expect(lines(page)).toHaveCount(20);
    await page.getByRole('tab', {name: accountInfoScreen.debitTransaction}).click();
    await expect(purchases.first()).toBeVisible();

    const openFilter = () => button(page, accountInfoScreen.listFilter).click();
    const find = () => button(page, general.search).click();
    const field = (name: string) => page.getByRole('textbox', {name});
    const rents = lines(page).filter({hasText: written('180,000,000', language)});
    await openFilter();
    await field(accountInfoScreen.filterDescription).fill(words.rent);
    await field(accountInfoScreen.filterFromAmount).fill('180000000');
    // The upper limit is below the lower one, so the form has to refuse it. It stays open with its
    // entries, and correcting this one field is enough.
    await field(accountInfoScreen.filterToAmount).fill('1000');
    await find();
    await expect(page.getByText(transferReport.amountRangeError).first()).toBeVisible();
    // Both limits are now the same amount, so the rents are found only if the range includes its
    // ends.
    await field(accountInfoScreen.filterToAmount).fill('180000000');
    await find();
    await expect(rents).toHaveCount(20);
    // Twenty rents among twenty lines: nothing else has got through the filter.
    await expect(lines(page)).toHaveCount(20);

    await openFilter();
    await expect(field(accountInfoScreen.filterDescription)).toHaveValue(words.rent);
    await page.getByRole('switch', {name: accountInfoScreen.filterThisMonth}).click();
    await find();
    await expect(rents.first()).toBeVisible();
    // The list from before would also satisfy the line above. Only the falling number of lines
    // shows that the new filter has taken effect.
    await expect.poll(() => lines(page).count()).toBeLessThan(3);

    await openFilter();
    await button(page, accountInfoScreen.filterModalResetForm).click();
    // The pickers begin a month ago and today, so that confirming is enough.
    for (const day of [bpms.fromCalendar, bpms.toCalendar]) {
      // Its icon does the same, and is no second stop for keyboard and screen reader.
      await expect(page.getByRole('button', {name: day})).toHaveCount(1);
      await button(page, day).click();
      await page.getByRole('dialog').getByRole('button', {name: general.confirm}).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
    await find();
    // The tab for debits is still chosen, and resetting the form doesn't change that. The newest
    // movement may be a credit, so the test goes back to all movements before it compares.
    await page.getByRole('tab', {name: accountInfoScreen.allTransactions}).click();
    await expect(lines(page).first()).toHaveText(newest!);
  });

  test(`${language}: a line gets a note, is shared, and stands in the document`, async ({
    page,
    openAs,
    order,
  }) => {
    // Some banks send texts without quotes, and "OK" in place of an empty answer.
    await order({sendsPlainTexts: language === 'fa_ir'});
    await openAs('sara', language);
    await openAccount(page, 'deposits', SALARY, language);
    const line = lines(page).nth(1);
    // Kept to find the same line again after the statement has been closed and reopened, which the
    // note has to outlast.
    const summary = await line.textContent();
    await line.click();
    await button(page, general.note).click();
    await page.getByRole('textbox', {name: general.note}).fill(words.note);
    await page.getByRole('dialog').getByRole('button', {name: general.confirm}).click();
    await expect(page.getByText(accountInfoScreen.noteSubmitSuccess)).toBeVisible();
    await button(page, general.close).click();
    await button(page, accountInfoScreen.transactions).click();
    await lines(page).filter({hasText: summary!}).first().click();
    await expect(page.getByText(words.note)).toBeVisible();

    const shared = page.getByRole('dialog', {name: share.shareWith});
    await button(page, share.share).click();
    await button(page, share.image).click();
    // Asks for at least 5000 characters of Base64, about 3.7 kilobytes, so that an empty or tiny
    // picture doesn't pass.
    await expect(shared.locator('img')).toHaveAttribute('src', /^data:image\/jpeg;base64,.{5000}/);
    await shared.getByRole('button', {name: 'close'}).click();
    await button(page, share.text).click();
    await expect(shared).toContainText(share.shareFromTransactions);
    expect(plain(await shared.innerText())).toContain(SALARY);
    await shared.getByRole('button', {name: 'close'}).click();
    await page.getByLabel('modal_close_button').click();

    // The document follows the tab that is chosen here, which is why salaries but no purchases are
    // expected in it below.
    await page.getByRole('tab', {name: accountInfoScreen.creditTransaction}).click();
    await expect(lines(page).filter({hasText: words.purchase})).toHaveCount(0);
    // Waiting for a document can be cancelled.
    await page.route('**/transactions/pdf', () => undefined);
    await button(page, general.download).click();
    await button(page, general.confirm).click();
    await expect(page.getByText(messages.generatingPdf)).toBeVisible();
    await button(page, general.cancel).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Without this the second attempt would wait forever as well.
    await page.unroute('**/transactions/pdf');

    await button(page, general.download).click();
    await expect(page.getByText(messages.pdfGeneratingForLast30Days)).toBeVisible();
    const download = page.waitForEvent('download');
    await button(page, general.confirm).click();
    // The first piece of text is the title, the second is skipped, and the rest are the movements.
    // They are searched for the same English words in both languages.
    const [title, , ...movements] = await textOfPdf(await download);
    expect(title).toContain(SALARY);
    expect(movements.join('\n')).toContain('Salary');
    expect(movements.join('\n')).not.toContain('Purchase');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test(`${language}: a card has its statement, before login for who knows its secrets`, async ({
    page,
    open,
  }) => {
    await open('narvan', language);
    await button(page, words.savedCards).click();
    await button(page, general.add).click();
    const {add} = general;
    const addition = page.getByRole('dialog', {name: paymentScreen.addCard});
    await addition.getByRole('textbox').fill(CARD);
    await addition.getByRole('button', {name: add}).click();
    await expect(addition).toHaveCount(0);
    const sheet = page.getByRole('dialog', {name: accountInfoScreen.cardInfo});
    // The year comes first: from 2806 the form gets 28 as the year and 06 as the month.
    const expiry = printedExpiry(expiryIn(3, 5));
    const secrets = {
      [paymentScreen.pin]: DEMO_CARDS.pin,
      [paymentScreen.cvv2]: DEMO_CARDS.cvv2,
      [paymentScreen.month]: expiry.slice(2),
      [paymentScreen.year]: expiry.slice(0, 2),
    };
    // The later key wins in the spread, so the given PIN replaces the right one while the other
    // secrets stay as they are. That allows one wrong attempt and one right one with the same
    // steps.
    const prove = async (pin: string) => {
      await button(page, accountInfoScreen.transactions).click();
      for (const [name, value] of Object.entries({...secrets, [paymentScreen.pin]: pin}))
        await sheet.getByRole('textbox', {name, exact: true}).fill(value);
      await sheet.getByRole('button', {name: general.confirm}).click();
    };
    await prove('000000');
    // In the list and in a notice.
    await expect(page.getByText(exceptions.cardProof.authentication_error)).toHaveCount(2);
    await button(page, general.close).click();
    await prove(DEMO_CARDS.pin);
    // Before login there are ten movements and no filter; after it the same card shows twenty. The
    // newest line must be the same in both.
    await expect(lines(page)).toHaveCount(10);
    await expect(button(page, accountInfoScreen.listFilter)).toHaveCount(0);
    const newest = await lines(page).first().textContent();
    await button(page, general.close).click();
    await button(page, general.back).click();

    await logIn(page, 'sara', language);
    await openAccount(page, 'cards', CARD, language);
    await expect(lines(page)).toHaveCount(20);
    await expect(lines(page).first()).toHaveText(newest!);
    await lines(page).first().click();
    await button(page, share.share).click();
    await button(page, share.text).click();
    const shared = page.getByRole('dialog', {name: share.shareWith});
    await expect(shared).toContainText(share.shareFromTransactions);
    // Of the card number 9097011045820141 the first six and the last four digits are shared, and
    // the six between them become asterisks.
    expect(plain(await shared.innerText())).toContain('909701******0141');
  });
}

test('a note is in the list though the answer to it was lost', async ({page, openAs, order}) => {
  const {accountInfoScreen, exceptions, general} = en_us;
  await openAs('sara', 'en_us');
  await openAccount(page, 'deposits', SALARY, 'en_us');
  await lines(page).first().click();
  await button(page, general.note).click();
  await page.getByRole('textbox', {name: general.note}).fill('Bread');
  // Ordered just before confirming, and for this call alone, so that the requests which opened the
  // statement are answered as usual.
  await order({next: {call: 'deposit/transactions/note', outcome: 'answerLost'}});
  await page.getByRole('dialog').getByRole('button', {name: general.confirm}).click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.doneOnce.outcomeUnknown);
  await page.getByLabel('modal_close_button').click();
  // The bank did store the note, so the list must show it. The notice of success must not appear,
  // because the app never learned the outcome from the answer.
  await expect(page.getByText('Note: Bread')).toBeVisible();
  await expect(page.getByText(accountInfoScreen.noteSubmitSuccess)).toHaveCount(0);
});
