/*
 * Sends money in each way of the WAYS table, in both languages, and judges the result by the
 * bank's balances as well as by the receipt. The steps run in a fixed order: amount, destination,
 * source, and then pay, which answers what the payment sheet asks for. watchBalances has to be
 * called before the money moves, since it compares with the balances of that moment. The remaining
 * tests cover signing with the sensor, a saved transfer whose answers come late or get lost, and
 * which deposit or card stays in front when the app comes back.
 */
import type {Page} from '@playwright/test';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {MINAS_SAVINGS} from '../bank/data/customers/mina';
import {PARISAS_SAVINGS} from '../bank/data/customers/parisa';
import {SALARY, SAVINGS} from '../bank/data/customers/sara';
import {outsiders} from '../bank/data/outsiders';
import type {PaymentReport} from '../bank/sandbox';
import {getCertificate, markCertificateAsUsed, MINA} from './certificate';
import {expect, test, type Ask} from './fixtures';
import type {AnswerOf} from '../src/server/Services';
import type {OwnDeposit} from '../src/server/services/deposits';
import {confirm, typePassword, type Language} from './logIn';
import {holdAnswers, button, leaveAndComeBack, sheetButton, slideTo, typeTicket, written} from './steps';
import {en_us, fa_ir} from './texts';
import {
  chooseSource,
  enterAmount,
  enterDestination,
  mainButton,
  transferEntry,
  watchBalances,
} from './transferSteps';

const TEXTS = {en_us, fa_ir};

/**
 * One row of the table: a transfer and what it must cost.
 */
interface Way {
  from: 'card' | 'deposit';
  to: 'card' | 'deposit' | 'iban';
  /**
   * Set just in the rows that go from a deposit to an iban. Its presence also decides which
   * heading the receipt must have, and that the sheet begins with a choice to be made.
   */
  rail?: 'depositToIbanAch' | 'depositToIbanRtgs' | 'depositToIbanPol';
  /** Who sends it, if not Sara. */
  username?: 'bamdad';
  /**
   * What the receiver gets. The fee comes on top and is paid by the source; a row without one
   * counts as 0.
   */
  amount: number;
  fee?: number;
}

/** From this amount on, the bank wants a code by SMS too. It is good for this kind of transfer, amount and receiver only. */
const TICKET_FROM = 100_000_000;

/** All that money can go by, and what the bank takes for it. */
const WAYS: Way[] = [
  {from: 'card', to: 'card', amount: 1_500_001, fee: 7_200},
  {from: 'card', to: 'deposit', amount: 1_500_001},
  {from: 'card', to: 'iban', amount: 1_500_001, fee: 9_600},
  {from: 'deposit', to: 'card', amount: 100_000_000, fee: 7_200},
  {from: 'deposit', to: 'deposit', amount: 100_000_001, fee: 5_000},
  {from: 'deposit', to: 'iban', rail: 'depositToIbanAch', amount: 100_000_001, fee: 10_000},
  {from: 'deposit', to: 'iban', rail: 'depositToIbanPol', amount: 100_000_001, fee: 20_000},
  {
    from: 'deposit',
    to: 'iban',
    rail: 'depositToIbanRtgs',
    username: 'bamdad',
    amount: 1_000_005_001,
    fee: 200_001,
  },
];

/** Answers what the bank demands of the customer, and pays. From a deposit, the button names the fee. */
const pay = async (page: Page, ask: Ask, way: Way, language: Language) => {
  const {from, rail, username, amount, fee = 0} = way;
  const {paymentScreen} = TEXTS[language];
  const sheet = page.getByRole('dialog');
  const fill = (name: string, answer: string) => sheet.getByRole('textbox', {name}).fill(answer);
  // With a rail, the sheet first asks for one of several options. The same sheet button that
  // confirms it here pays at the end.
  if (rail) {
    await sheet.getByRole('radio').first().click();
    await sheetButton(page).click();
  }
  if (from === 'card') {
    await fill(paymentScreen.pin, DEMO_CARDS.pin);
    await fill(paymentScreen.cvv2, DEMO_CARDS.cvv2);
  } else if (username) {
    // This sender answers with a code from the bank's otpToken instead of the second password, and
    // types no ticket even though the amount is above TICKET_FROM.
    await fill(paymentScreen.constraints.otpCounter, await ask<string>(`otpToken/${username}`));
  } else {
    await fill(paymentScreen.constraints.secondPassword, DEMO_SECOND_PASSWORD);
    // The limit itself is included: 100,000,000 needs the ticket, 1,500,001 does not.
    if (amount >= TICKET_FROM) await typeTicket(page, ask, TEXTS[language]);
  }
  // Also a wait: the button is not pressed before it names the fee, for instance 5_000 formatted
  // as '+ 5,000' and then put into the language's writing.
  if (from === 'deposit')
    await expect(sheetButton(page)).toContainText(written(`+ ${fee.toLocaleString('en')}`, language));
  await sheetButton(page).click();
};

for (const language of ['fa_ir', 'en_us'] as const)
  for (const way of WAYS) {
    const {from, to, rail, username, amount, fee = 0} = way;

    test(`${language}: from a ${from} to a ${to} ${rail ?? ''}`, async ({page, openAs, ask, cause}) => {
      const texts = TEXTS[language];
      await openAs(username ?? 'sara', language);
      const changed = await watchBalances(ask);

      await enterAmount(page, amount, language);
      await enterDestination(page, to, language);
      await chooseSource(page, from, language, rail);
      await pay(page, ask, way, language);

      // The rail decides, not the destination: a card that pays to an iban has no rail and gets
      // the plain success heading.
      const outcome = rail ? texts.transfer.transferSubmitted : texts.transfer.successTransfer;
      await expect(page.getByRole('heading', {name: outcome})).toBeVisible();
      const payments = await ask<PaymentReport[]>('payments');
      expect(payments).toHaveLength(1);
      // The length was checked just before, so the first payment exists here.
      const {reference} = payments[0]!;
      await expect(page.getByText(written(reference, language)).filter({visible: true})).toBeVisible();
      // The bank's ACH cycle runs before the balances are read, so that money waiting for it is
      // counted too.
      await cause('achCycle');
      // Takes the receiver's change and the fees out by name and leaves the other changed accounts
      // in source. Accounts without a change are missing from the answer, hence the default of 0
      // for the fees.
      const {
        [to === 'deposit' ? PARISAS_SAVINGS : 'clearing']: received,
        fees = 0,
        ...source
      } = await changed();
      // For 1,500,001 from card to card with a fee of 7,200 this is [1500001, 7200, -1507201]. Any
      // further account that had changed would make the list longer and fail the test.
      expect([received, fees, ...Object.values(source)]).toEqual([amount, fee, -amount - fee]);

      // Closing the receipt has to lead back to the home screen, where the next transfer can
      // start.
      await page.getByRole('button', {name: texts.general.close, exact: true}).last().click();
      await expect(transferEntry(page, language)).toBeVisible();
    });
  }

test('a transfer is signed by the owner of the phone alone; so is the instalment of a loan elsewhere', async ({
  page,
  open,
  ask,
}) => {
  const {transfer, digitalSigning, general, loan, paymentScreen} = fa_ir;
  await open('narvan', 'fa_ir');
  await getCertificate(page, MINA, 'fa_ir');
  await expect(page.getByRole('button', {name: digitalSigning.buttons.nextStep})).toBeVisible();
  await markCertificateAsUsed(page);
  await open('narvan');
  await typePassword(page, 'mina');
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('switch')).toBeVisible();
  await confirm(page);
  // The steps that follow press buttons on the screen beneath, so the dialog has to be gone first.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const changed = await watchBalances(ask);
  await enterAmount(page, 1_500_001, 'fa_ir');
  await enterDestination(page, 'deposit', 'fa_ir');
  await chooseSource(page, 'deposit', 'fa_ir');
  // pay is not used here, because no password is filled in: the sensor's match is what signs.
  await sheetButton(page).click();
  await page.getByLabel('sensor_cancel').click();
  await expect(page.getByText(digitalSigning.errors.authenticationFailed)).toBeVisible();
  // A cancelled signature moves nothing, and since unchanged accounts are left out, the answer is
  // an empty object. The sheet stays open for a second try.
  expect(await changed()).toEqual({});
  await sheetButton(page).click();
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
  // toEqual allows no other account to have changed: the source loses 1,500,001 plus the fee of
  // 5,000, which makes 1,505,001.
  expect(await changed()).toEqual({[MINAS_SAVINGS]: -1_505_001, [PARISAS_SAVINGS]: 1_500_001, fees: 5_000});

  await button(page, general.close).click();
  await button(page, 'تسهیلات').click();
  await button(page, loan.payLoanScreen).click();
  await page.getByRole('textbox').first().fill(outsiders.reza.iban);
  await page.getByRole('textbox', {name: loan.amount}).fill('2000000');
  await button(page, loan.pay).click();
  await page.getByRole('dialog').getByRole('button', {name: paymentScreen.continue}).first().click();
  // Until the bank has answered, the last button of the sheet is one of the deposits'.
  await expect(page.getByText(paymentScreen.withdrawFromDeposit)).toBeVisible();
  await sheetButton(page).click();
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('heading', {name: transfer.transferSubmitted})).toBeVisible();
});

test('a saved transfer is repeated by its name, another amount and the second password', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {exceptions, general, paymentScreen, transfer} = en_us;
  // Taken once for the whole test, so the sums at the end cover both transfers.
  const changed = await watchBalances(ask);
  await openAs('sara', 'en_us');
  // as const keeps 'deposit' as a literal type, which pay and the steps require.
  const way = {from: 'deposit', to: 'deposit', amount: 1_500_001, fee: 5_000} as const;
  await enterAmount(page, way.amount, 'en_us');
  await enterDestination(page, way.to, 'en_us');
  await chooseSource(page, way.from, 'en_us');
  await pay(page, ask, way, 'en_us');
  await button(page, transfer.favouriteTransfer).click();
  await page.getByRole('textbox', {name: transfer.enterFavouriteTransferName}).fill('Rent');
  // After a lost answer the customer saves again, and has one favourite, not two.
  await order({next: {call: 'transfers/favorite/save', outcome: 'answerLost'}});
  const save = page.getByRole('button', {name: general.save});
  await save.click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.doneOnce.outcomeUnknown);
  await save.click();
  await expect(button(page, transfer.removeFavouriteTransfer)).toBeVisible();
  await page.getByRole('button', {name: general.close, exact: true}).last().click();

  await transferEntry(page, 'en_us').click();
  await page.getByRole('button', {name: 'Rent'}).click();
  // A locator is looked up anew at each use, so this one also serves after the dialog has been
  // closed and opened again.
  const amount = page.getByRole('dialog').getByRole('textbox', {name: transfer.amount});
  await expect(amount).toHaveValue('1,500,001');
  // Whoever turns to the bin while the bank is still thinking is asked about that, and not to pay.
  const answer = await holdAnswers(page, '**/preview');
  await sheetButton(page).click();
  await button(page, transfer.removeFavouriteTransfer).click();
  const answered = page.waitForResponse('**/preview');
  answer();
  await answered;
  // This press succeeds only if the question about removal is still there after the late answer.
  await button(page, general.no).click();
  // Whoever changes the amount while the bank is still thinking about the old one pays the new one.
  const letGo = await holdAnswers(page, '**/preview');
  await sheetButton(page).click();
  await amount.fill('2000003');
  // Released after the new amount is typed, so the answer belongs to the old one. The sheet button
  // then has to be pressed again for 2,000,003.
  letGo();
  await sheetButton(page).click();
  // Whoever goes back to the amount once more finds the note as it was.
  const note = page.getByRole('textbox', {name: paymentScreen.sourceComment});
  await note.pressSequentially('May');
  await page.getByLabel('modal_close_button').last().click();
  await expect(note).toHaveCount(0);
  await amount.fill('2000004');
  await sheetButton(page).click();
  await expect(note).toHaveValue('May');
  // way still says 1,500,001, but pay uses the amount just to decide about the ticket; the amount
  // on the sheet is 2,000,004. With the first transfer that makes 3,500,005, and two fees of
  // 5,000.
  await pay(page, ask, way, 'en_us');
  await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
  expect(await changed()).toMatchObject({[PARISAS_SAVINGS]: 3_500_005, fees: 10_000});
});

test('the deposit that was chosen to pay stays the one when the app comes back, unless it was closed meanwhile', async ({
  page,
  openAs,
}) => {
  const {accountInfoScreen} = en_us;
  // Installed before the app starts, so that the app runs on this clock and fastForward can let
  // its time pass.
  await page.clock.install();
  await openAs('sara', 'en_us');
  await enterAmount(page, 1_500_000, 'en_us');
  await enterDestination(page, 'deposit', 'en_us');
  await page.getByRole('tab', {name: accountInfoScreen.deposits}).filter({visible: true}).click();
  const inFront = (number: string) => page.getByText(number).filter({visible: true});
  // A ratio of 1 means wholly in view; a neighbour that shows only its edge does not count.
  await expect(inFront(SAVINGS)).toBeInViewport({ratio: 1});
  await slideTo(page, inFront(SALARY));

  // Lets ten minutes pass while the app is away, then waits for the list of deposits that the
  // return asks for. The wait is created before leaving, or a quick answer could be missed.
  const comeBack = async () => {
    const answer = page.waitForResponse('**/deposit/list');
    await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
    await answer;
  };
  await comeBack();
  await expect(inFront(SALARY)).toBeInViewport({ratio: 1});

  await page.route('**/deposit/list', async route => {
    const response = await route.fetch();
    const {depositList, ...rest} = (await response.json()) as {depositList: OwnDeposit[]};
    // Passes on the bank's real answer without the chosen deposit, as if it had been closed in the
    // meantime.
    const open = depositList.filter(({deposit}) => deposit.depositNumber !== SALARY);
    await route.fulfill({response, json: {...rest, depositList: open}});
  });
  await comeBack();
  await expect(inFront(SALARY)).toHaveCount(0);
  // With the chosen deposit gone, the one that was in front at the start is back.
  await expect(inFront(SAVINGS)).toBeInViewport({ratio: 1});
});

test('a card that was added comes to the front once: after a return, the card chosen since still pays', async ({
  page,
  openAs,
}) => {
  const {general, paymentScreen} = en_us;
  await page.clock.install();
  await openAs('sara', 'en_us');
  await enterAmount(page, 1_500_000, 'en_us');
  await enterDestination(page, 'card', 'en_us');
  await button(page, general.add).click();
  const addition = page.getByRole('dialog', {name: paymentScreen.addCard});
  await addition.getByRole('textbox').fill(outsiders.ali.card.pan);
  // Waits until the owner's name is shown before the card is added.
  await expect(addition).toContainText('Ali Amini');
  await button(page, general.add).click();
  const cards = page.getByRole('list').filter({visible: true});
  const added = cards.getByRole('listitem').filter({hasText: 'Ali Amini'});
  await expect(added).toBeInViewport({ratio: 1});

  const {x, y} = (await cards.boundingBox())!;
  // The edge of the one before leads to the first of all.
  await page.mouse.click(x + 5, y + 40);
  await expect(added).not.toBeInViewport();
  await page.route('**/card/list', async route => {
    const response = await route.fetch();
    const list = (await response.json()) as AnswerOf<'getAllCards'>;
    // The new nickname makes the fresh list recognisable on the screen, so the test goes on only
    // when the cards have really been redrawn after the return.
    for (const {card} of list.cards ?? []) card.nickname = 'Renamed';
    await route.fulfill({response, json: list});
  });
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(cards.getByText('Renamed').first()).toBeInViewport();
  await mainButton(page).click();
  // The number on the sheet tells which card pays: the one chosen by the click at the edge, not
  // the added one brought to the front again.
  await expect(page.getByRole('dialog')).toContainText('9097 0110 4582 0174');
});
