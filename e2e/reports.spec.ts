/*
 * Checks the reports on transfers and payments, from the menu entry through filter, list and
 * details to the shared text. One test makes a transfer itself and calls it off, and another looks
 * at standing orders. Four further reports share a single test body, which reads their differences
 * from the table `REPORTS`. The last test answers the list calls itself in place of the bank, to
 * control where pages begin and what changes between them.
 */
import type {Page} from '@playwright/test';
import type {PaymentReport} from '../bank/sandbox';
import {expect, test} from './fixtures';
import {button, shareAsText, sheetButton, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';
import {chooseSource, enterAmount, enterDestination} from './transferSteps';

const TEXTS = {fa_ir, en_us};
const ENTRY = {fa_ir: 'گزارش‌ها', en_us: 'Reports'};

/**
 * The English table gives the shape. The Persian one is passed under the same type, so a key that
 * it lacks shows up when types are checked.
 */
type Texts = typeof en_us;

for (const language of ['fa_ir', 'en_us'] as const) {
  const {exceptions, general, transfer, transferReport} = TEXTS[language];
  const {ACH, continuousDestination} = transfer.transferTypes;

  test(`${language}: a transfer to another bank is found, shared and called off once`, async ({
    page,
    openAs,
    order,
    ask,
  }) => {
    await openAs('sara', language);
    // The transfer is made through the app first, so that the report has one entry in a known
    // state that can still be called off.
    await enterAmount(page, 1_500_000, language);
    await enterDestination(page, 'iban', language);
    await chooseSource(page, 'deposit', language, 'depositToIbanAch');
    await page.getByRole('dialog').getByRole('radio').first().click();
    await sheetButton(page).click();
    await typeSecondPassword(page, TEXTS[language]);
    await sheetButton(page).click();
    await page.getByRole('button', {name: general.close, exact: true}).last().click();

    await button(page, ENTRY[language]).click();
    await button(page, ACH).click();
    await button(page, general.search).click();
    await button(page, transferReport.transferStatus).click();
    await page.getByRole('radio', {name: transferReport.achState.READY_FOR_PROCESS}).click();
    await button(page, general.search).click();
    // Hidden matches are left out, so the count of one below is about the rows that the customer
    // sees.
    const rows = page
      .getByRole('button', {name: transferReport.destinationIbanNumber})
      .filter({visible: true});
    await expect(rows).toHaveCount(1);
    await rows.click();
    await shareAsText(page, TEXTS[language], transferReport.achState.READY_FOR_PROCESS);

    // The bank has done it, and its answer gets lost.
    await order({next: {call: 'ach/cancel', outcome: 'answerLost'}});
    await button(page, transferReport.achCancel).click();
    // Two quick presses on the confirmation must lead to a single cancellation, which the count of
    // requests below proves.
    await button(page, general.yes).dblclick();
    // The list is still narrowed down to `READY_FOR_PROCESS`. Once called off, the transfer no
    // longer fits the filter, so an empty list shows that the app has asked the bank again.
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();
    await expect(page.getByText(exceptions.cancellation.outcomeUnknown)).toBeVisible();
    // Nobody is asked a second time.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The bank's own books are read here, since the app never got the answer: the order was
    // carried out even though the customer is told that the outcome is unknown.
    expect((await ask<PaymentReport[]>('payments')).map(({state}) => state)).toEqual(['CALLED_OFF']);
    const requests = await ask<string[]>('requests');
    // One request in spite of the double click and the lost answer: the app neither sends the
    // second press nor tries again by itself.
    expect(requests.filter(request => request.includes('ach/cancel'))).toHaveLength(1);
    // Nor is it offered again.
    await button(page, general.search).click();
    await button(page, transferReport.transferStatus).click();
    await page.getByRole('radio', {name: transferReport.achState.CANCELED}).click();
    await button(page, general.search).click();
    await rows.first().click();
    // Waiting for the share button first makes sure that the details are drawn. Without it, the
    // missing cancel button could merely mean that nothing is there yet.
    await expect(button(page, TEXTS[language].share.share)).toBeVisible();
    await expect(button(page, transferReport.achCancel)).toHaveCount(0);
  });

  test(`${language}: what standing orders have brought is narrowed down`, async ({page, openAs}) => {
    await openAs('sara', language);
    await button(page, ENTRY[language]).click();
    await button(page, continuousDestination).click();
    await expect(page.getByText(transferReport.docNumber).first()).toBeVisible();
    await button(page, general.search).click();
    // The lower bound of 900,000,000 exceeds the upper bound of 1,000, so the filter must refuse
    // it and stay open.
    await page.getByRole('textbox', {name: transferReport.fromAmount}).fill('900000000');
    await page.getByRole('textbox', {name: transferReport.toAmount}).fill('1000');
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.amountRangeError).first()).toBeVisible();
    // With the upper bound emptied the range is valid again, but the lower one is so high that no
    // entry reaches it. The empty list shows that one bound works alone.
    await page.getByRole('textbox', {name: transferReport.toAmount}).fill('');
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();

    // Each time that the customer's own order was carried out.
    await button(page, general.back).click();
    await button(page, transfer.transferTypes.continuous).click();
    await button(page, transferReport.continuousTransferDetails).click();
    await expect(page.getByText(transferReport.docNumber).filter({visible: true}).first()).toBeVisible();
    await button(page, general.search).click();
    await button(page, transferReport.transferStatus).click();
    // None of these executions was cancelled, so choosing this state must empty the list that had
    // entries a moment ago.
    await page.getByRole('radio', {name: transferReport.status.CANCELED}).click();
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();
  });
}

/** The last month or year. The pickers begin a month ago and today, so that confirming is enough. */
const choosePeriod = async (page: Page, {general, transferReport}: Texts, length: 'month' | 'year') => {
  await button(page, transferReport.fromDate).click();
  // The year is moved one step by keyboard before the picker is confirmed; for a month the
  // proposed date is taken as it is.
  if (length === 'year') await page.getByRole('spinbutton', {name: general.year}).press('ArrowDown');
  await button(page, general.confirm).click();
  await button(page, transferReport.toDate).click();
  await button(page, general.confirm).click();
};

/**
 * One row of the table that drives the shared test. Apart from `name`, which is a key of
 * `transfer.transferTypes`, the label fields are keys of `transferReport`, so that one row serves
 * both languages. The optional fields switch steps of the test on or off.
 */
interface FoundReport {
  /**
   * Picks the menu entry and also goes into the title of the test, so it has to be unique in the
   * table.
   */
  name: 'RTGS' | 'payments' | 'cardTransactions' | 'paymentByInstitutionId';
  customer: string;
  /** The filter opens before the list, as the bank requires one. */
  filtersFirst?: true;
  /** The message when the required filter is missing. */
  demand: 'registerDateRequired' | 'panOrDepositRequired' | 'panRequired' | 'institutionMustSelect';
  /**
   * Runs while the filter is open and has just been refused. It has to supply what `demand` asks
   * for and leave the filter open, because the test itself presses search afterwards.
   */
  fill: (page: Page, texts: Texts) => Promise<void>;
  /** A label that each entry has. */
  fact: 'destinationIbanNumber' | 'payment_billType' | 'cardNumber' | 'description';
  /** A label in the details of an entry. */
  detail?: 'sourceIbanNumber' | 'transferType';
  /** A label in the text that is shared. */
  shared?: 'sourceIbanNumber' | 'payment_billType' | 'sourceCard';
}

/**
 * A row without `detail` is checked in the list alone, and one without `shared` skips sharing.
 * `payments` has `shared` but no `detail`, so its text is shared without opening an entry first.
 */
const REPORTS: readonly FoundReport[] = [
  {
    name: 'RTGS',
    customer: 'bamdad',
    demand: 'registerDateRequired',
    // The bank is chosen in addition to the period that the message asks for, so this row also
    // covers the choice of a bank from a dialog.
    fill: async (page, texts) => {
      await choosePeriod(page, texts, 'year');
      await button(page, texts.transferReport.destinationBank).click();
      await page.getByRole('dialog').getByText(texts.banks.melli, {exact: true}).click();
    },
    fact: 'destinationIbanNumber',
    detail: 'sourceIbanNumber',
    shared: 'sourceIbanNumber',
  },
  {
    name: 'payments',
    customer: 'sara',
    filtersFirst: true,
    demand: 'panOrDepositRequired',
    fill: async (page, {transfer}) => {
      // The deposit is then picked by its number, which is written in Latin or Persian digits
      // depending on the language; the pattern takes both.
      await button(page, transfer.deposit).click();
      await page
        .getByRole('dialog')
        .getByText(/201-5820147-1|۲۰۱-۵۸۲۰۱۴۷-۱/)
        .click();
    },
    fact: 'payment_billType',
    shared: 'payment_billType',
  },
  {
    name: 'cardTransactions',
    customer: 'sara',
    filtersFirst: true,
    demand: 'panRequired',
    fill: async (page, texts) => {
      // The last four digits are enough to find the card in the dialog, again in either script.
      await button(page, texts.transferReport.sourceCard).click();
      await page
        .getByRole('dialog')
        .getByText(/0141|۰۱۴۱/)
        .click();
      await choosePeriod(page, texts, 'month');
    },
    fact: 'cardNumber',
    detail: 'transferType',
    shared: 'sourceCard',
  },
  {
    name: 'paymentByInstitutionId',
    customer: 'sara',
    filtersFirst: true,
    demand: 'institutionMustSelect',
    fill: async (page, texts) => {
      await button(page, texts.transferReport.institutionList).click();
      await page
        .getByRole('dialog')
        .getByText(/Electricity|برق/)
        .click();
      await choosePeriod(page, texts, 'year');
    },
    fact: 'description',
  },
];

// Two languages times four rows give eight tests, each with its own login.
for (const language of ['fa_ir', 'en_us'] as const)
  for (const {name, customer, filtersFirst, demand, fill, fact, detail, shared} of REPORTS)
    test(`${language}: ${name} are narrowed down, read and shared`, async ({page, openAs}) => {
      const texts = TEXTS[language];
      const {general, transfer, transferReport} = texts;
      // A label is repeated in each entry of a list, so the first visible one stands for them.
      // Without `first()` several matches would make the check fail.
      const inView = (text: string) => page.getByText(text).filter({visible: true}).first();
      await openAs(customer, language);
      await button(page, ENTRY[language]).click();
      await button(page, transfer.transferTypes[name]).click();
      // Where the list comes first, one press opens the filter and the next one sends it empty.
      // Where the filter is open from the start, the second press alone does that.
      if (!filtersFirst) await button(page, general.search).click();
      await button(page, general.search).click();
      // Both a notice and the field say it.
      const told = page.getByText(transferReport[demand]).filter({visible: true});
      // More than one match is needed, so a message at the field without the notice, or the other
      // way round, isn't enough.
      await expect.poll(() => told.count()).toBeGreaterThan(1);
      await fill(page, texts);
      await button(page, general.search).click();
      await expect(inView(transferReport[fact])).toBeVisible();
      if (detail) {
        // Pressing the label opens the entry around it, and `detail` names something to be read
        // there.
        await inView(transferReport[fact]).click();
        await expect(inView(transferReport[detail])).toBeVisible();
      }
      if (shared) await shareAsText(page, texts, transferReport[shared]);

      // Filtering again changes this list instead of opening another: the way back leads through each screen once.
      if (detail) await button(page, general.close).click();
      await button(page, general.search).click();
      // No entry has this number, so the list has to become empty. That makes the new filter's
      // effect visible before the way back is tested.
      await page.getByRole('textbox', {name: transferReport.referenceNumber}).fill('999999999');
      await button(page, general.search).click();
      await expect(inView(transferReport.emptyList)).toBeVisible();
      await button(page, general.back).click();
      // The filter lies between menu and list when it came first, so two steps lead back instead
      // of one. A second list left behind by the repeated search would use up a step, and the menu
      // wouldn't be reached.
      if (filtersFirst) await button(page, general.back).click();
      await expect(button(page, transfer.transferTypes.continuous)).toBeVisible();
    });

test('a report is read to its end though the bank leaves out how long it is, and holds a transfer once when another one arrives meanwhile', async ({
  page,
  openAs,
}) => {
  const {transfer, transferReport} = en_us;
  // Sixty-five transfers with the amounts 1,001 to 1,065. As amount and position go together, the
  // checks below can tell by the amount which entry was drawn.
  const entries = Array.from({length: 65}, (_, index) => ({
    referenceNumber: `${index + 1}`,
    destinationIbanNumber: 'IR120570000000000000000001',
    amount: 1001 + index,
    issueDate: Date.parse('2026-12-01T08:00:00Z'),
  }));
  // The bank isn't asked at all. The answer holds `listDetails` and no total, so the app can learn
  // that the end is reached just from what the pages contain.
  await page.route(/report\/transfer\/ach/, async route => {
    const {offset, length} = route.request().postDataJSON() as {offset: number; length: number};
    // A new transfer in front moves the others back by one. The entry of 1,030 had index 29 and
    // was on the page before; now it has index 30 and is sent again as the first of this page.
    if (offset === 30) entries.unshift({...entries[0]!, referenceNumber: 'new'});
    await route.fulfill({json: {listDetails: entries.slice(offset, offset + length)}});
  });
  // High enough to draw the whole list.
  await page.setViewportSize({width: 390, height: 20_000});
  await openAs('sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, transfer.transferTypes.ACH).click();
  // The last entry can be seen, so reading didn't stop early at a full page.
  await expect(page.getByText(/^1,065/)).toBeVisible();
  // This is the entry that was sent twice; it must be drawn once.
  await expect(page.getByText(/^1,030/)).toHaveCount(1);
  // The list held 66 transfers in the end, but the new one stands at index 0, before the pages
  // that were still to be read. So 65 are drawn: neither the repeated one nor the new one adds to
  // them.
  await expect(page.getByRole('button', {name: transferReport.destinationIbanNumber})).toHaveCount(65);
});
