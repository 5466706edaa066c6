/*
 * Plays customers of a bank who issue, accept, pass on and refuse digital cheques, mostly by
 * looking a cheque up with inquire and then deciding about it. The screen tells what the customer
 * sees, while chequeOf tells what the bank has recorded, so a lost answer or a tap too many can't
 * pass for a decision. Calls that fail and amounts that change are arranged before the step that
 * meets them. Where time matters, the clock is installed before the login, so that ten minutes can
 * pass at once. Some screens are opened from a gallery instead of the menu.
 */
import type {Page} from '@playwright/test';
import type {ChequeReport} from '../bank/sandbox';
import {expect, test, turnTo, type Ask} from './fixtures';
import {confirm, logInAgain, passwordOf, typePassword, type Language} from './logIn';
import {
  button,
  holdAnswers,
  latestCode,
  leaveAndComeBack,
  readNotDone,
  sheetButton,
  tapOn,
  written,
} from './steps';
import {en_us, fa_ir} from './texts';

/** The last but one sheet of Sara's cheque book: nothing has been written on it. */
const SAYAD_ID = '5120440058201009';
/** Sara has yet to accept it. */
const ISSUED_BY_NAVID = '5120440091001001';
/**
 * A company's number: it is entered with the legal option, unlike the person's number below, and
 * accepting a cheque for it takes the national code of an agent.
 */
const BAMDAD = '14008234518';
const NAVID = '0012345679';

/**
 * Reads the cheque from the bank and not from the screen, so a test can tell what was really
 * decided. The result is undefined when no cheque has that number.
 */
const chequeOf = async (ask: Ask, id = SAYAD_ID): Promise<ChequeReport | undefined> =>
  (await ask<ChequeReport[]>('digitalCheques')).find(({sayadId}) => sayadId === id);

const field = (page: Page, name: string) => page.getByRole('textbox', {name}).filter({visible: true});

/** Looks a cheque up, beginning in the cheque menu. */
const inquire = async (
  page: Page,
  language: Language,
  entry: 'register' | 'approveOrDeny' | 'transfer',
  id = SAYAD_ID,
) => {
  const {general, payCheque} = {en_us, fa_ir}[language];
  await page.getByRole('button', {name: payCheque.mainMenuItems[entry].description}).click();
  await field(page, payCheque.screens.transfer.sayadId).fill(id);
  await button(page, general.continue).click();
};

/** Presses what denies a cheque, and confirms it. */
const deny = async (page: Page, title: string, {general, payCheque} = en_us) => {
  await button(page, title).click();
  await expect(page.getByRole('dialog').last()).toContainText(payCheque.screens.approveOrDeny.denyQuestion);
  await button(page, general.yes).click();
};

const openCheques = (page: Page, language: Language) =>
  button(page, {en_us: 'Cheques', fa_ir: 'چک'}[language]).click();

const chooseReason = async (page: Page, language: Language) => {
  const {payCheque} = {en_us, fa_ir}[language];
  await button(page, payCheque.reason).click();
  await page.getByRole('radio', {name: {en_us: 'Rent', fa_ir: 'اجاره'}[language]}).click();
};

for (const language of ['fa_ir', 'en_us'] as const)
  test(`in ${language} a cheque is issued, accepted, passed on and refused, by three customers`, async ({
    page,
    open,
    openAs,
    ask,
  }) => {
    test.slow();
    const texts = {en_us, fa_ir}[language];
    const {general, payCheque} = texts;
    const {ticket} = texts.paymentScreen.constraints;
    const {approveOrDeny, cancelTransfer, transfer} = payCheque.screens;
    const addReceiver = async (nationalId: string, isLegal = false) => {
      await button(page, payCheque.addReceiver).click();
      if (isLegal) await page.getByRole('radio', {name: payCheque.legal}).click();
      await page.getByRole('dialog').getByRole('textbox').fill(nationalId);
      await sheetButton(page).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    };
    const statusIs = (result: string) => page.getByText(`${transfer.transferStatus}: ${result}`);
    // Ends in the cheque menu, which is where inquire starts; without that check the next lookup
    // could begin too early.
    const closeAndBack = async () => {
      await button(page, general.closeAndBack).click();
      await expect(page.getByText(payCheque.mainMenuItems.register.description)).toBeVisible();
    };

    await openAs('sara', language);
    await openCheques(page, language);
    await inquire(page, language, 'register');
    await field(page, payCheque.chequeAmount).fill('125000000');
    await field(page, texts.cheque.description).fill('Tools');
    await button(page, general.continue).click();
    // In the notice, at the date and at the reason.
    await expect(page.getByText(payCheque.validations.pleaseFillRequiredFields)).toHaveCount(3);
    await button(page, payCheque.chequeDate).click();
    await button(page, general.confirm).click();
    await chooseReason(page, language);
    await addReceiver(BAMDAD, true);
    // Whoever goes back to look at the number again loses nothing.
    await button(page, general.back).click();
    await expect(field(page, payCheque.screens.transfer.sayadId)).toBeVisible();
    await button(page, general.continue).click();
    await expect(field(page, payCheque.chequeAmount)).toHaveValue('125,000,000');
    await button(page, general.continue).click();
    await sheetButton(page).dblclick();
    await expect(statusIs(transfer.results.REGISTERED_AND_WAITING)).toBeVisible();
    // While the receiver has yet to accept, nobody holds the cheque. An empty array matches only
    // an empty one here.
    expect(await chequeOf(ask)).toMatchObject({
      status: 'ISSUING_IS_WAITED',
      amount: 125_000_000,
      holders: [],
    });
    await closeAndBack();

    // The bank keeps its state from one customer to the next, so the company finds the cheque that
    // has just been issued. Its first attempt to accept is stopped by the form, for want of the
    // agent's national code.
    await openAs('bamdad', language);
    await openCheques(page, language);
    await inquire(page, language, 'approveOrDeny');
    await button(page, approveOrDeny.approveCheque).click();
    await expect(
      page.getByText(payCheque.validations.acceptorAgentNationalCodeIsRequired).first(),
    ).toBeVisible();
    await field(page, payCheque.acceptorAgentNationalCode).fill(NAVID);
    await button(page, approveOrDeny.approveCheque).click();
    await expect(statusIs(transfer.results.CONFIRMED_BY_ALL)).toBeVisible();
    expect(await chequeOf(ask)).toMatchObject({status: 'ISSUED', holders: ['Bamdad Computing Co.']});
    await closeAndBack();

    await inquire(page, language, 'transfer');
    await button(page, transfer.title).click();
    await field(page, transfer.chequePurpose).fill('Tools');
    await chooseReason(page, language);
    await addReceiver(NAVID);
    await button(page, payCheque.addSigner).click();
    await page.getByRole('dialog').getByRole('textbox').fill(NAVID);
    await sheetButton(page).click();
    // Going back to the number and on again must not cost the purpose that was typed. The way
    // leads past the cheque itself, so the transfer form has to be opened anew.
    await button(page, general.back).click();
    await button(page, general.continue).click();
    await button(page, transfer.title).click();
    await expect(field(page, transfer.chequePurpose)).toHaveValue('Tools');
    await button(page, transfer.continue).click();
    await sheetButton(page).click();
    await expect(statusIs(transfer.results.REGISTERED_AND_WAITING)).toBeVisible();
    expect(await chequeOf(ask)).toMatchObject({
      status: 'TRANSFERING_IS_WAITED',
      receivers: ['Navid Rostami'],
    });
    // The back key leads to the same screen as the button.
    await page.keyboard.press('Escape');
    await expect(page.getByText(payCheque.mainMenuItems.register.description)).toBeVisible();

    // This login goes further than the password: a code is asked for, and then a screen with a
    // switch is confirmed. That is why the steps are taken one by one instead of through openAs.
    // The code is read after its field has appeared, so that it is the one for this login.
    await open('narvan');
    await typePassword(page, 'navid', undefined, language);
    await expect(field(page, ticket)).toBeVisible();
    await field(page, ticket).fill(await latestCode(ask));
    await confirm(page);
    await expect(page.getByRole('switch')).toBeVisible();
    await confirm(page);
    await openCheques(page, language);
    await inquire(page, language, 'transfer');
    await button(page, cancelTransfer.title).click();
    await field(page, cancelTransfer.description).fill('No');
    // The second press of the double click must not answer the question that the first one opens.
    // The bank is asked before yes is pressed, and the transfer still has to be waiting.
    await button(page, cancelTransfer.title).dblclick();
    await expect(page.getByRole('dialog')).toContainText(written('125,000,000', language));
    expect(await chequeOf(ask)).toMatchObject({status: 'TRANSFERING_IS_WAITED'});
    await button(page, general.yes).click();
    await expect(statusIs(transfer.results.CANCELED)).toBeVisible();
    // Refusing undoes the transfer and not the cheque: it is issued as before, and the company
    // holds it again.
    expect(await chequeOf(ask)).toMatchObject({status: 'ISSUED', holders: ['Bamdad Computing Co.']});
    await closeAndBack();
  });

test('a sheet of the customer’s own book is issued once, though the answer gets lost', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {cheque, exceptions, payCheque} = en_us;
  // The last eight digits are the serial number of the sheet, 77530010, by which it is found in
  // the list below.
  const sayadId = '5120440077530010';
  await openAs('bamdad', 'en_us');
  await openCheques(page, 'en_us');
  await page.getByText(cheque.chequeAndSheets).click();
  await page.getByText(`${cheque.depositNumber}:`).click();
  await page.getByRole('button', {name: 'Cheque book 775300'}).click();
  const sheet = page.getByText(`${cheque.sheetSerialNumber}: 77530010`);
  await sheet.click();
  await button(page, cheque.registerCheque).click();
  await expect(field(page, payCheque.screens.transfer.sayadId)).toHaveValue(sayadId);

  // While the bank fails, the form for a new cheque must not open: this one may have been issued already.
  await order({next: {call: 'inquiryChequeByIssuer', outcome: {key: 'general_unknown'}}});
  // The failure was ordered for one call, so this press meets it and the next one gets through.
  await button(page, en_us.general.continue).click();
  await expect(page.getByText(exceptions.general_unknown)).toBeVisible();
  await button(page, en_us.general.continue).dblclick();
  await field(page, payCheque.chequeAmount).fill('9000000');
  await field(page, cheque.description).first().fill('Chairs');
  await button(page, payCheque.chequeDate).click();
  await button(page, en_us.general.confirm).click();
  await chooseReason(page, 'en_us');
  const name = page.getByRole('dialog').getByRole('textbox', {name: payCheque.receiverName});
  // The first receiver is answered for without a name, so the dialog asks for one and it has to be
  // typed. For the second nothing is typed, and the bank's record further down still has the name.
  for (const nationalId of [NAVID, '0069514232']) {
    await button(page, payCheque.addReceiver).click();
    await page.getByRole('dialog').getByRole('textbox').fill(nationalId);
    if (nationalId === NAVID) {
      const nameless = {json: {inquiryResult: 'INQUIRY_SUCCESS'}};
      await page.route(/inquiryChequeReceiversName/, route => route.fulfill(nameless), {times: 2});
      await sheetButton(page).click();
      await name.fill('Navid');
    }
    await sheetButton(page).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  // Removed with the keyboard, the first receiver must not reach the cheque: the comparison below
  // expects a list of exactly one name and would fail with two.
  await button(page, `${en_us.contact.delete} Navid`).press('Enter');
  await button(page, en_us.general.continue).click();
  // The cheque is registered although its answer never arrives, as the bank's own list shows next.
  // Confirming once more brings the duplicate error, so the uncertain outcome can't lead to a
  // second cheque.
  await order({next: {call: 'issueCheque', outcome: 'answerLost'}});
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.payCheque.outcomeUnknown);
  expect(await chequeOf(ask, sayadId)).toMatchObject({amount: 9_000_000, receivers: ['Sara Mohammadi']});
  await button(page, payCheque.screens.register.confirmAndProceed).click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.payCheque.duplicate_entity_error);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, en_us.general.back).click();

  // Looked up again, the cheque shows what the bank has registered.
  await button(page, en_us.general.continue).click();
  await expect(page.getByText('9,000,000 Rial')).toBeVisible();
  // The wait begins before the press, because the list is asked for again on the way back. The
  // sheet can be visible before that answer is there, so the answer is awaited separately.
  const refreshed = page.waitForResponse(/sheets\/list/);
  await button(page, en_us.general.closeAndBack).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(sheet).toBeVisible();
  await refreshed;
});

test('a cheque of which only the number is known is decided about with the words that were typed', async ({
  page,
  open,
  ask,
}) => {
  const {approveOrDeny, transfer} = en_us.payCheque.screens;
  await open('gallery');
  await turnTo(page, `en/unreached/sara/${passwordOf('sara')}`);
  await button(page, 'Cheque decision').click();
  await expect(page.getByText(ISSUED_BY_NAVID)).toBeVisible();
  await field(page, approveOrDeny.description).fill('Misspelt');
  await button(page, transfer.continue).click();
  // Listening starts before the denial, which sends the request. The body is then searched for the
  // typed words, since a description that stayed in the field would not show on the screen.
  const sent = page.waitForRequest(/acceptOrReject/);
  await deny(page, approveOrDeny.denyCheque);
  expect((await sent).postData()).toContain('Misspelt');
  await expect(page.getByRole('dialog')).toContainText(en_us.payCheque.requestSuccess);
  expect(await chequeOf(ask, ISSUED_BY_NAVID)).not.toMatchObject({status: 'ISSUING_IS_WAITED'});
});

test('a company has a customer number; the preview of a cheque names who has it', async ({page, open}) => {
  const {holders, screens} = en_us.payCheque;
  await open('gallery');
  await turnTo(page, 'en/cheques');
  const number = field(page, screens.transfer.legalCustomerCif);
  // The number belongs to companies, so it can't be typed until the legal type is chosen.
  await expect(number).not.toBeEditable();
  await page.getByRole('radio', {name: screens.transfer.legalPersonalityType}).click();
  await expect(page.getByRole('status')).toHaveText('LEGAL');
  await number.fill('104');
  await expect(page.getByText(holders)).toBeVisible();
});

test('the way of a cheque, of which the bank tells nothing yet, can be left again', async ({page, open}) => {
  await open('gallery');
  await turnTo(page, `fa/unreached/sara/${passwordOf('sara')}`);
  await button(page, 'Cheque status').click();
  await expect(page.getByRole('heading', {name: 'Cheque status'})).toBeVisible();
  await button(page, fa_ir.general.back).click();
  await expect(button(page, 'Cheque status')).toBeVisible();
});

test('a cheque that its issuer has replaced meanwhile is seen before it can be accepted', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {approveCheque, denyCheque, denyQuestion} = en_us.payCheque.screens.approveOrDeny;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await openCheques(page, 'en_us');
  await inquire(page, 'en_us', 'approveOrDeny', ISSUED_BY_NAVID);
  await expect(button(page, approveCheque)).toBeVisible();
  // The inquiry still goes to the bank, and the amount in its answer is exchanged on the way back.
  // The first lookup is over by then, so the two answers differ as if the cheque had been
  // replaced.
  await page.route('**/inquiryChequeByHolder', async route => {
    const response = await route.fetch();
    const {data} = (await response.json()) as {data: object};
    await route.fulfill({response, json: {data: {...data, amount: 7_000_000}}});
  });
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(page.getByRole('dialog')).toContainText('7,000,000');

  // The question names the amount, too: it doesn't wait for whoever leaves.
  const question = page.getByText(denyQuestion);
  await button(page, denyCheque).click();
  await expect(question).toBeVisible();
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(question).toHaveCount(0);

  // Nor is a refusal that has come meanwhile lost with it.
  await button(page, denyCheque).click();
  await order({next: {call: 'acceptOrReject', outcome: {key: 'invalid_cheque_status_error'}}});
  const letGo = await holdAnswers(page, '**/acceptOrRejectCheque');
  await button(page, en_us.general.yes).click();
  // The refusal is let in while the app is away, before the ten minutes pass. Listening starts
  // ahead of letGo, so the response can't slip by. On return the alert must be there although the
  // question is gone.
  await leaveAndComeBack(page, async () => {
    const refused = page.waitForResponse(/acceptOrReject/);
    letGo();
    await refused;
    await page.clock.fastForward('10:00');
  });
  await expect(page.getByRole('alert')).toContainText(en_us.exceptions.payCheque.invalid_cheque_status_error);
  await expect(question).toHaveCount(0);
  await button(page, approveCheque).click();
  // Nothing on the screen is awaited after the press, so the bank is polled until the acceptance
  // has arrived.
  await expect.poll(() => chequeOf(ask, ISSUED_BY_NAVID)).toMatchObject({status: 'ISSUED'});
});

test('who comes back to the rejection of a cheque is asked about it as it is now', async ({
  page,
  openAs,
  ask,
}) => {
  const {cancelTransfer} = en_us.payCheque.screens;
  // The cheque is found by its state instead of its number: a transfer that waits for this
  // customer. The test depends on the bank having one at the start, as the exclamation mark
  // asserts.
  const {sayadId} = (await ask<ChequeReport[]>('digitalCheques')).find(
    ({status, receivers}) => status === 'TRANSFERING_IS_WAITED' && receivers.includes('Sara Mohammadi'),
  )!;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await openCheques(page, 'en_us');
  await inquire(page, 'en_us', 'transfer', sayadId);
  await button(page, cancelTransfer.title).click();
  await field(page, cancelTransfer.description).fill('No');
  await page.route('**/inquiryChequeTransfer', async route => {
    const response = await route.fetch();
    const {data} = (await response.json()) as {data: object};
    await route.fulfill({response, json: {data: {...data, amount: 7_000_000}}});
  });
  const letGo = await holdAnswers(page, '**/inquiryChequeTransfer');
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  // The description is filled in already, so what keeps the button disabled is the fresh inquiry,
  // whose answer is being held. The click after letGo waits until the button can be used, and the
  // question then names the new amount.
  await expect(button(page, cancelTransfer.title)).toBeDisabled();
  letGo();
  await button(page, cancelTransfer.title).click();
  await expect(page.getByRole('dialog')).toContainText('7,000,000');
});

test('whoever presses on at the number of a cheque decides nothing, whatever their rhythm', async ({
  page,
  openAs,
  ask,
}) => {
  const {payCheque, general} = en_us;
  const {approveCheque, denyCheque} = payCheque.screens.approveOrDeny;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await openCheques(page, 'en_us');
  await inquire(page, 'en_us', 'approveOrDeny', ISSUED_BY_NAVID);
  await expect(button(page, denyCheque)).toBeVisible();
  // Each list is one rhythm of taps. They begin on continue, and approve belongs to the screen
  // that follows, so a tap too many could be taken for a decision.
  for (const pauses of [
    [400, 700],
    [250, 900],
    [490, 600, 600],
  ]) {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await tapOn(page, button(page, general.continue), button(page, approveCheque), {pauses});
    // The button for denying is there as long as the cheque is undecided. The text is printed if
    // it has gone, which would mean that a tap had decided something.
    await expect(button(page, denyCheque), 'There is nothing left to decide').toBeEnabled();
  }
  expect(await chequeOf(ask, ISSUED_BY_NAVID)).toMatchObject({status: 'ISSUING_IS_WAITED'});
  await deny(page, denyCheque);
  await expect(page.getByRole('dialog')).toContainText(payCheque.requestSuccess);
});

test('a decision counts once; a session that ends before it leaves the cheque as it was', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {exceptions, payCheque} = en_us;
  const {approveCheque, denyCheque} = payCheque.screens.approveOrDeny;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await openCheques(page, 'en_us');
  await inquire(page, 'en_us', 'approveOrDeny', ISSUED_BY_NAVID);
  // The session ends at the decision itself. After the login the customer reads that it was not
  // done and stands at the number again, which is still filled in, and the bank has to show the
  // cheque undecided.
  await order({next: {call: 'acceptOrReject', outcome: 'sessionExpired'}});
  await deny(page, denyCheque);
  await logInAgain(page);
  await readNotDone(page);
  await expect(field(page, payCheque.screens.transfer.sayadId)).toHaveValue(ISSUED_BY_NAVID);
  expect(await chequeOf(ask, ISSUED_BY_NAVID)).toMatchObject({status: 'ISSUING_IS_WAITED'});

  // Whoever taps on accepts nothing before they have seen the cheque.
  await tapOn(page, button(page, en_us.general.continue), button(page, approveCheque));
  expect(await chequeOf(ask, ISSUED_BY_NAVID)).toMatchObject({status: 'ISSUING_IS_WAITED'});
  // The acceptance reaches the bank and its answer is lost. The customer is told that the outcome
  // is unknown, next to the status from a new lookup, and the bank's record confirms it.
  await order({next: {call: 'acceptOrReject', outcome: 'answerLost'}});
  await button(page, approveCheque).click();
  await expect(page.getByText(exceptions.payCheque.outcomeUnknown)).toBeVisible();
  // The cheque has been looked up again: there is nothing left to decide.
  await expect(page.getByRole('dialog')).toContainText(payCheque.chequeStatus.ISSUED);
  await expect(button(page, en_us.general.closeAndBack)).toBeVisible();
  await expect(page.getByRole('button', {name: denyCheque})).toHaveCount(0);
  expect(await chequeOf(ask, ISSUED_BY_NAVID)).toMatchObject({status: 'ISSUED', holders: ['Sara Mohammadi']});
});
