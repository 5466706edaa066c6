/*
 * Drives the customer's receipts through a browser against the test bank. The first test runs once
 * per language and goes from the list through the filter to one receipt, shares it, and then finds
 * the same receipt by its number. The others use English and change what the bank does: an ended
 * session, a refused detail call, or pages cut short. Orders to the bank have to be placed before
 * the click that causes the call, as they apply to the next one.
 */
import {expect, test} from './fixtures';
import {logInAgain} from './logIn';
import {button, shareAsText} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {fa_ir, en_us};
const WORDS = {
  fa_ir: {entry: 'رسیدها', service: 'پرداخت قبض'},
  en_us: {entry: 'Receipts', service: 'Bill payment'},
};

for (const language of ['fa_ir', 'en_us'] as const) {
  const {creditDossier, general, receipt} = TEXTS[language];
  const {entry, service} = WORDS[language];

  test(`${language}: the bank's receipt for a bill is found, read and shared`, async ({page, openAs}) => {
    await openAs('sara', language);
    await button(page, entry).click();
    await expect(page.getByText(receipt.total).first()).toBeVisible();
    await button(page, general.search).click();
    await button(page, receipt.reportServices).click();
    await page.getByRole('radio', {name: service}).click();
    await button(page, receipt.dateTo).click();
    await button(page, general.confirm).click();
    // Listening starts before the click. Begun afterwards, the wait could miss a request that had
    // already gone out.
    const search = page.waitForRequest('**/report/receipt/list');
    await button(page, general.search).click();
    const {toOperationDate} = (await search).postDataJSON() as {toOperationDate: string};
    // The picker is confirmed without changing the day. If the end date were sent as the start of
    // today, or as the moment of choosing, it would lie in the past here and today's later
    // receipts would be left out.
    expect(Date.parse(toOperationDate), 'today is listed to its end').toBeGreaterThan(Date.now());
    // A locator is looked up anew at each use, so the same `rows` serves for the full list here
    // and for the single match after the search by number.
    const rows = page.getByRole('button', {name: service}).filter({visible: true});
    await rows.first().click();
    await expect(page.getByText(receipt.statusLabel).filter({visible: true})).toBeVisible();
    await shareAsText(page, TEXTS[language], receipt.status.SUCCESSFUL);

    // Found by its number, too, copied from the shared text with the invisible mark before it.
    const line = page.getByText(receipt.referenceNumber).filter({visible: true}).first().locator('..');
    // `\p{Nd}` takes decimal digits of any script, so the Persian page works as well as the
    // English one. The first run of digits in the label's parent is the number; without a match
    // `reference` would be an empty string.
    const [reference = ''] = /\p{Nd}+/u.exec(await line.innerText()) ?? [];
    await button(page, general.close).click();
    await button(page, general.search).click();
    await button(page, creditDossier.filterModalResetForm).click();
    // U+200E is the left-to-right mark. The search must ignore it, or the one receipt wouldn't be
    // found.
    await page.getByRole('textbox', {name: receipt.referenceNumber}).fill(`\u200e${reference}`);
    await button(page, general.search).click();
    await expect(rows).toHaveCount(1);
  });
}

test('each page fills itself once the customer has logged in again', async ({page, openAs, order}) => {
  const {general, receipt} = en_us;
  await openAs('sara', 'en_us');
  const steps = [
    {call: 'report/receipt/list', open: WORDS.en_us.entry, filled: receipt.total},
    {call: 'report/receipt/details', open: WORDS.en_us.service, filled: receipt.statusLabel},
    {call: 'receiptable/services', open: general.search, filled: receipt.reportServices},
  ];
  // The steps build on each other: the second opens an entry of the list that the first has
  // filled, and the third needs the search button of that list.
  for (const {call, open: name, filled} of steps) {
    await order({next: {call, outcome: 'sessionExpired'}});
    await page.getByRole('button', {name}).filter({visible: true}).first().click();
    await logInAgain(page);
    await expect(page.getByText(filled).filter({visible: true}).first()).toBeVisible();
    // Open details would otherwise stay over the list when the next step looks for its search
    // button.
    if (call.endsWith('details')) await button(page, general.close).click();
  }
});

test('a receipt stays in view when the bank does not say whom it concerned', async ({
  page,
  openAs,
  order,
}) => {
  const {general, receipt, share} = en_us;
  await openAs('sara', 'en_us');
  await button(page, WORDS.en_us.entry).click();
  await order({next: {call: 'report/receipt/details', outcome: {key: 'general_error'}}});
  await page.getByRole('button', {name: WORDS.en_us.service}).first().click();
  await expect(button(page, general.tryAgain)).toBeVisible();
  // What the list already knew about the receipt stays readable while the details are missing, but
  // there is nothing to share until the second attempt succeeds.
  await expect(page.getByText(receipt.channelTitle)).toBeVisible();
  await expect(button(page, share.share)).toHaveCount(0);
  await button(page, general.tryAgain).click();
  await expect(page.getByText(receipt.statusLabel)).toBeVisible();
});

test('short pages follow each other until the screen is full', async ({page, openAs}) => {
  const asked: unknown[] = [];
  await page.route('**/report/receipt/list', async route => {
    const question = route.request().postDataJSON() as {offset: number};
    // The app's own offset is noted before the request is changed. The bank then gets a length of
    // 2, so the app has to count what it received, not what it asked for: 0, then 2, then 4.
    asked.push(question.offset);
    await route.continue({postData: JSON.stringify({...question, length: 2})});
  });
  await openAs('sara', 'en_us');
  await button(page, WORDS.en_us.entry).click();
  // Further pages may follow, depending on the screen, so just the first three offsets are
  // compared. Polling is needed as they arrive one after another.
  await expect.poll(() => asked.slice(0, 3)).toEqual([0, 2, 4]);
});
