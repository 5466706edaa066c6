/*
 * Follows requests that several people of one company must decide on, from the list through
 * approval, execution, cancellation or denial. `openAs` logs a person in, `ask` reads what the
 * sandbox bank has recorded and `order` sets how it answers a coming call. The tests therefore
 * check two sides: what the screen tells the person, and whether the bank has paid. Most flows run
 * in both languages, while the rarer cases at the end run in English.
 */
import type {Page} from '@playwright/test';
import {CURRENT} from '../bank/data/customers/bamdad';
import {DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {PARISAS_SAVINGS} from '../bank/data/customers/parisa';
import {outsiders} from '../bank/data/outsiders';
import type {PaymentReport} from '../bank/sandbox';
import type {KartablServiceName} from '../src/server/services/kartablServices';
import {replacePlaceholders} from '../src/util/placeholders';
import {expect, test} from './fixtures';
import {logIn, speak, type Language} from './logIn';
import {button, leaveAndComeBack, typeTicket, written} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
/**
 * The entry is the button that leads to the list; the other two are texts by which a test finds
 * its request there.
 */
const WORDS = {
  en_us: {entry: 'Approvals', transfer: 'Deposit for the design', cards: 'All lunch cards'},
  fa_ir: {entry: 'کارتابل', transfer: 'پیش‌پرداخت طراحی', cards: 'شارژ کارت‌های ناهار'},
};

type Label = keyof typeof en_us.kartabl.serviceDetailLabels;

/** For each kind of request, a fact that its page shows, and the button to press first if the fact is behind one. */
const KINDS: Record<KartablServiceName, [fact: string, behind?: Label]> = {
  NORMAL_TRANSFER: [PARISAS_SAVINGS],
  BATCH_TRANSFER: [PARISAS_SAVINGS, 'destinationDetail'],
  AUTO_TRANSFER: ['2,400,000,000', 'achTransferDateDetail'],
  INSTANT_INTERBANK_TRANSFER: [outsiders.reza.iban],
  ACH_NORMAL_TRANSFER: [outsiders.ali.iban],
  ACH_BATCH_TRANSFER: [outsiders.negar.iban, 'destinationDetail'],
  ACH_AUTO_TRANSFER: ['120,000,000', 'achTransferDateDetail'],
  RTGS_TRANSFER: [outsiders.ali.iban],
  INAUGURATE_DEPOSIT: ['500,000,000'],
  INSTITUTIONAL_TRANSFER: ['1190028841'],
  PAY_LOAN: ['10430070044101'],
  CREDIT_CARD_PAY_BILL: ['7004410001'],
  EXCHANGE_AUTHORIZE: ['900,000,000'],
  EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION: ['900,000,000'],
  DEPOSIT_BILL_PAYMENT: ['917463950424'],
  DEPOSIT_BATCH_BILL_PAYMENT: ['223344550130', 'billPaymentIds'],
  RECHARGE_CORPORATE_MEMBER: ['118'],
  RECHARGE_CORPORATE_GROUP: ['30,000,000'],
  ADD_CORPORATE_GROUP_SCHEDULE_JOB: ['118', 'members'],
  ISSUE_SAYAD_CHEQUE: ['0069514232', 'receivers'],
};

for (const language of ['fa_ir', 'en_us'] as const satisfies readonly Language[]) {
  const {kartabl, general, paymentScreen} = TEXTS[language];
  const words = WORDS[language];
  // Expected numbers are kept in Latin digits and pass through here, to be looked for as the page
  // writes them in that language.
  const shown = (text: string) => written(text, language);

  test(`${language}: two people approve what a company wants to pay, and the money moves once`, async ({
    page,
    openAs,
    ask,
    order,
  }) => {
    // Triples the time limit, since three people log in one after the other.
    test.slow();
    // Ends once the destination label is visible, so that whatever follows acts on the opened
    // request and not on the list.
    const openRequest = async (username: string) => {
      await openAs(username, language);
      await page.getByRole('button', {name: words.entry}).click();
      await page.getByText(words.transfer).click();
      await expect(page.getByText(kartabl.serviceDetailLabels.destinationDeposit)).toBeVisible();
    };
    // Counts payments to this one destination, so that payments elsewhere don't disturb the check.
    const paid = async () =>
      (await ask<PaymentReport[]>('payments')).filter(({destination}) => destination === PARISAS_SAVINGS);

    await openRequest('sara');
    // The second click must not open a second sheet: the note's locator below would then match two
    // boxes and fail.
    await button(page, kartabl.actionItems.approve).dblclick();
    const sheet = page.getByRole('dialog');
    const note = sheet.getByRole('textbox', {name: kartabl.placeholders.note});
    await note.fill('Agreed');
    await sheet.getByRole('button', {name: general.cancel}).click();
    await button(page, kartabl.actionItems.approve).click();
    // Cancelling the sheet keeps the note, so it needn't be written again.
    await expect(note).toHaveValue('Agreed');
    await sheet
      .getByRole('textbox', {name: paymentScreen.constraints.secondPassword})
      .fill(DEMO_SECOND_PASSWORD);
    // Sara proves herself with the second password and a ticket; Bamdad, further down, with a
    // one-time code.
    await typeTicket(page, ask, TEXTS[language]);
    await sheet.getByRole('button', {name: kartabl.modals.titles.approve}).click();
    await expect(
      page.getByText(replacePlaceholders(kartabl.actionSuccessMessages.approve, shown('7304'))),
    ).toBeVisible();
    // One approval isn't enough: no money may move before the second person has agreed.
    expect(await paid()).toHaveLength(0);

    await openRequest('bamdad');
    await button(page, kartabl.actionItems.approve).click();
    const code = await ask<string>('otpToken/bamdad');
    await sheet.getByRole('textbox', {name: paymentScreen.constraints.otpCounter}).fill(code);
    // The order has to be in place before the button is pressed. The bank still carries out the
    // approval, as the payment at the end shows, but its answer doesn't arrive.
    await order({next: {call: 'kartabl/approve/do', outcome: 'answerLost'}});
    await sheet.getByRole('button', {name: kartabl.modals.titles.approve}).dblclick();
    // After a lost answer the sheet closes, so that nobody confirms twice. The list shows what has happened.
    await expect(page.getByText(TEXTS[language].exceptions.approval.outcomeUnknown)).toBeVisible();
    await expect(sheet).toHaveCount(0);
    await expect(page.getByText(words.transfer)).toHaveCount(0);
    await expect(page.getByText(kartabl.kartablListSubTitle)).toBeVisible();

    // A third person looks among the successful requests, so the result comes from the bank and
    // not from the state of the screen that approved.
    await openAs('arash', language);
    await page.getByRole('button', {name: words.entry}).click();
    await button(page, kartabl.actionables).click();
    await button(page, kartabl.status.SUCCESSFUL).click();
    await page.getByText(words.transfer).click();
    await expect(page.getByText(kartabl.referenceId)).toBeVisible();
    // Matching an array also compares its length, so a second payment caused by the double click
    // or the lost answer would fail here.
    expect(await paid()).toMatchObject([{source: CURRENT, amount: 120_000_000}]);
  });

  test(`${language}: a request of every kind opens and says what it is about`, async ({page, openAs}) => {
    test.slow();
    // High enough to draw the whole list.
    await page.setViewportSize({width: 390, height: 3000});
    await openAs('bamdad', language);
    await page.getByRole('button', {name: words.entry}).click();
    // The view that opens first isn't enough for this test; this one, with the filter for all,
    // lists requests whatever their state.
    await page.getByRole('button', {name: kartabl.actionables}).click();
    await button(page, kartabl.all).click();
    // `KINDS` is a record over all service names, so a new kind without a fact doesn't compile and
    // can't be left out of this loop.
    for (const [kind, [fact, behind]] of Object.entries(KINDS))
      await test.step(kind, async () => {
        const name = kartabl.serviceNames[kind as KartablServiceName];
        // Matches a whole text made of one word without spaces, a hyphen and the name, such as
        // 7304 followed by the name. The anchors keep a name from matching a longer one that
        // contains it. Several requests may be of one kind, so the first is taken.
        await page
          .getByText(new RegExp(`^\\S+ - ${name}$`))
          .first()
          .click();
        await expect(page.getByText(name, {exact: true}).last()).toBeVisible();
        // Some facts, such as the members of a group, lie in a sheet behind a button. It has to be
        // closed again with Escape before the page's own close button is pressed.
        if (behind) await button(page, kartabl.serviceDetailLabels[behind]).click();
        await expect(page.getByText(shown(fact)).last()).toBeVisible();
        // Looked for once the fact is visible, because an empty page would pass too. Catches
        // labels without a text and values that were missing when a text was put together.
        await expect(page.getByText(/\[missing|undefined|NaN/)).toHaveCount(0);
        if (behind) await page.keyboard.press('Escape');
        await expect(page.getByRole('dialog')).toHaveCount(0);
        await button(page, general.close).click();
        // Waits until the page has gone, so the next round searches the list and not the request
        // just read.
        await expect(page.getByText(kartabl.lastChange)).toHaveCount(0);
      });
  });

  test(`${language}: what all have approved is executed once`, async ({page, openAs, ask}) => {
    await openAs('bamdad', language);
    await page.getByRole('button', {name: words.entry}).click();
    await page.getByRole('button', {name: kartabl.actionables}).click();
    // Executing is a step of its own: this request has its approvals already and waits under this
    // filter.
    await button(page, kartabl.status.APPROVED).click();
    await page.getByText(words.cards).click();
    await button(page, kartabl.actionItems.execute).click();
    const sheet = page.getByRole('dialog');
    await sheet
      .getByRole('textbox', {name: paymentScreen.constraints.otpCounter})
      .fill(await ask<string>('otpToken/bamdad'));
    // Both clicks land on the same button, yet the bank may record just one payment of 30,000,000.
    await sheet.getByRole('button', {name: kartabl.modals.titles.execute}).dblclick();
    await expect(
      page.getByText(replacePlaceholders(kartabl.actionSuccessMessages.execute, shown('7287'))),
    ).toBeVisible();
    // Once executed, the request leaves the filter for approved ones, which then has nothing to
    // show.
    await expect(page.getByText(kartabl.emptyMessage)).toBeVisible();
    expect(await ask<PaymentReport[]>('payments')).toMatchObject([{source: CURRENT, amount: 30_000_000}]);
  });

  test(`${language}: what is cancelled is paid by nobody`, async ({page, openAs, ask}) => {
    await openAs('arash', language);
    await page.getByRole('button', {name: words.entry}).click();
    await page.getByText(words.transfer).click();
    await button(page, kartabl.actionItems.cancel).click();
    // Unlike approving, cancelling asks for neither a password nor a code.
    await page.getByRole('dialog').getByRole('button', {name: kartabl.modals.titles.cancel}).dblclick();
    await expect(
      page.getByText(replacePlaceholders(kartabl.actionSuccessMessages.cancel, shown('7304'))),
    ).toBeVisible();

    // Another person must find nothing left to approve, and the bank must have recorded no payment
    // at all.
    await openAs('sara', language);
    await page.getByRole('button', {name: words.entry}).click();
    await expect(page.getByText(kartabl.emptyMessage)).toBeVisible();
    expect(await ask('payments')).toEqual([]);
  });
}

test('what one of them denies is paid by nobody', async ({page, openAs, ask}) => {
  const {kartabl} = en_us;
  await openAs('bamdad', 'en_us');
  await page.getByRole('button', {name: WORDS.en_us.entry}).click();
  await page.getByText(WORDS.en_us.transfer).click();
  await button(page, kartabl.actionItems.deny).click();
  const sheet = page.getByRole('dialog');
  // Denying is confirmed with a one-time code, just as Bamdad's approval is.
  await sheet
    .getByRole('textbox', {name: en_us.paymentScreen.constraints.otpCounter})
    .fill(await ask<string>('otpToken/bamdad'));
  await sheet.getByRole('button', {name: kartabl.modals.titles.deny}).click();
  await expect(page.getByText(replacePlaceholders(kartabl.actionSuccessMessages.deny, '7304'))).toBeVisible();
  await page.getByRole('button', {name: kartabl.actionables}).click();
  // A denied request is looked up among all requests, where its page still opens and states the
  // outcome.
  await button(page, kartabl.all).click();
  await page.getByText(WORDS.en_us.transfer).click();
  await expect(page.getByText(kartabl.status.DENIED, {exact: true}).last()).toBeVisible();
  expect(await ask('payments')).toEqual([]);
});

test('an approval without its proofs isn’t sent: the bank would count it as a wrong password', async ({
  page,
  openAs,
  ask,
}) => {
  const {kartabl, paymentScreen} = en_us;
  await openAs('sara', 'en_us');
  await page.getByRole('button', {name: WORDS.en_us.entry}).click();
  await page.getByText(WORDS.en_us.transfer).click();
  await button(page, kartabl.actionItems.approve).click();
  const sheet = page.getByRole('dialog');
  // Pressed with every box still empty, so the sheet itself has to refuse.
  await sheet.getByRole('button', {name: kartabl.modals.titles.approve}).click();
  await expect(sheet).toContainText(paymentScreen.validations.secondPasswordRequired);
  // Asked after the message has appeared, when the press has been dealt with. The bank's log names
  // each call by method and path, and the approval must be missing from it.
  expect(await ask('requests')).not.toContain('POST kartabl/approve/do');
});

test('whoever comes too late for a request reads so, and is back at the list', async ({
  page,
  openAs,
  order,
}) => {
  const {exceptions, kartabl} = en_us;
  await openAs('arash', 'en_us');
  await page.getByRole('button', {name: WORDS.en_us.entry}).click();
  await page.getByText(WORDS.en_us.transfer).click();
  await button(page, kartabl.actionItems.cancel).click();
  // Ordered while the sheet is already open, as if somebody else had decided in the meantime. The
  // bank refuses the next cancellation with this key, and the app has to show the text that
  // belongs to it.
  await order({next: {call: 'kartabl/cancel', outcome: {key: 'kartabl_not_approvable_for_user_error'}}});
  await page.getByRole('dialog').getByRole('button', {name: kartabl.modals.titles.cancel}).click();
  await expect(page.getByText(exceptions.kartabl_not_approvable_for_user_error)).toBeVisible();
  await expect(page.getByText(kartabl.kartablListSubTitle)).toBeVisible();
  // Back at the list, the button of the request's page must be gone, so the refused action can't
  // be repeated from there.
  await expect(button(page, kartabl.actionItems.cancel)).toHaveCount(0);
});

test('a request that was decided elsewhere is no longer offered to whoever comes back to it', async ({
  page,
  openAs,
  browser,
}) => {
  const {actionItems, emptyMessage, modals, status} = en_us.kartabl;
  const openRequest = async (phone: Page) => {
    await phone.getByRole('button', {name: WORDS.en_us.entry}).click();
    await phone.getByText(WORDS.en_us.transfer).click();
  };
  // Installed before the app opens, so that its timers run on the clock that is moved forward
  // later.
  await page.clock.install();
  await openAs('bamdad', 'en_us');
  await openRequest(page);
  await expect(button(page, actionItems.approve)).toBeVisible();

  // A page made by the browser has a context of its own. Arash's login therefore doesn't replace
  // Bamdad's, and his page runs on the real clock.
  const elsewhere = await browser.newPage();
  await speak(elsewhere, 'en_us');
  await elsewhere.goto(page.url());
  await logIn(elsewhere, 'arash', 'en_us');
  await openRequest(elsewhere);
  await button(elsewhere, actionItems.cancel).click();
  await elsewhere.getByRole('dialog').getByRole('button', {name: modals.titles.cancel}).click();
  // The empty list shows that the cancellation has gone through. Without this wait, closing the
  // page could cut it off.
  await expect(elsewhere.getByText(emptyMessage)).toBeVisible();
  await elsewhere.close();

  // Ten minutes pass while the app is in the background, so what it shows on return is out of date
  // and has to be fetched again.
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(button(page, actionItems.approve)).toHaveCount(0);
  // Screens underneath may stay in the document, so only visible text counts here and in the next
  // check.
  await expect(page.getByText(status.WAITING_OR_CREATED).filter({visible: true})).toHaveCount(0);
  await expect(page.getByText(WORDS.en_us.transfer).filter({visible: true})).toBeVisible();
});

test('however many dates a transfer has, all of them can be read', async ({page, openAs}) => {
  const {serviceNames, serviceDetailLabels} = en_us.kartabl;
  await openAs('bamdad', 'en_us');
  await page.getByRole('button', {name: WORDS.en_us.entry}).click();
  await page.getByText(`- ${serviceNames.AUTO_TRANSFER}`).click();
  await button(page, serviceDetailLabels.achTransferDateDetail).click();
  const dates = page.getByRole('dialog').getByText(serviceDetailLabels.date, {exact: true});
  await expect(dates.first()).toBeInViewport();
  // Puts the pointer over the sheet, so that the wheel scrolls the dates and not the page behind
  // them.
  await dates.first().hover();
  await page.mouse.wheel(0, 5000);
  // The label stands once beside each date, so twelve labels mean twelve dates. The last one in
  // view proves that scrolling reaches the end of the sheet.
  await expect(dates).toHaveCount(12);
  await expect(dates.last()).toBeInViewport();
});
