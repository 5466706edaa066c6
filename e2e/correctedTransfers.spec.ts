/*
 * Follows a transfer through its pages for amount, destination and source to the payment sheet,
 * then goes back to correct something and checks what was kept. onTheWay bundles the locators and
 * steps for one page and language, and the tests string these together in the order of the app's
 * pages. Its steps back wait until the page that was left is gone, so that the next step doesn't
 * act on it. Deposit, way and owner's name should outlast a new amount, while the note should not
 * pass to another receiver. One test also compares the request sent and the payment recorded with
 * what was typed.
 */
import type {Page} from '@playwright/test';
import {DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {SALARY, SAVINGS} from '../bank/data/customers/sara';
import {outsiders} from '../bank/data/outsiders';
import {ibanOf} from '../bank/numbers';
import type {PaymentReport} from '../bank/sandbox';
import {expect, test} from './fixtures';
import type {Language} from './logIn';
import {button, sheetButton, slideTo} from './steps';
import {en_us, fa_ir} from './texts';
import {mainButton, transferEntry} from './transferSteps';

const TEXTS = {en_us, fa_ir};
/** The order of Sara's deposits follows the direction of the language. */
const LAST_DEPOSIT = {fa_ir: SAVINGS, en_us: SALARY};
/** The bank doesn't know whose it is. */
const STRANGE_IBAN = ibanOf('017', '1');

/** What a customer does on the way of a transfer, in their language. */
const onTheWay = (page: Page, language: Language) => {
  const {transfer, paymentScreen, general} = TEXTS[language];
  const sheet = page.getByRole('dialog');
  const field = (name: string) => page.getByRole('textbox', {name}).filter({visible: true}).first();
  // This heading belongs to the page that follows the destination, so its presence or absence
  // tells on which side of that step the customer is.
  const receiver = page.getByRole('heading', {name: transfer.receiver});
  // Lists that are hidden don't count, so the items are those of the tab on show, be it deposits
  // or cards.
  const sources = page.getByRole('list').filter({visible: true}).getByRole('listitem');
  const type = async (name: string, text: string) => {
    await field(name).press('Control+a');
    await field(name).pressSequentially(text);
  };
  const goOn = async () => {
    // While one page replaces another, both have this button.
    await expect(mainButton(page)).toHaveCount(1);
    await mainButton(page).click();
  };
  return {
    field,
    type,
    receiver,
    sheet,
    goOn,
    sources,
    // The parameter is a key of the texts, not a label, so the same call finds the radio button in
    // both languages.
    rail: (name: 'depositToIbanAch' | 'depositToIbanPol' | 'depositToIbanRtgs') =>
      page.getByRole('radio', {name: transfer[name]}),
    enterAmount: async (amount: string) => {
      await type(transfer.amount, amount);
      await goOn();
    },
    // The first two characters of an IBAN are the letters of the country. They are cut off here
    // and the rest is typed.
    enterIban: async (iban: string) => {
      await page.getByRole('tab', {name: transfer.iban.trim()}).click();
      await type(transfer.destinationIban, iban.slice(2));
      await goOn();
    },
    // The list has to stand fully in view before it is slid. Callers that count the sources
    // afterwards rely on this wait, too.
    turnToLast: async () => {
      await expect(sources.first()).toBeInViewport({ratio: 1});
      await slideTo(page, sources.last());
    },
    // Takes the first choice in the sheet, whatever it is, and returns once the field for the note
    // can be seen, so callers can type there at once.
    openPayment: async () => {
      await mainButton(page).click();
      await sheet.getByRole('radio').first().click();
      await sheetButton(page).click();
      await expect(field(paymentScreen.sourceComment)).toBeVisible();
    },
    // Works from the page with the sources, once any sheet over it is closed. It waits until the
    // heading is gone, because the pages overlap for a while.
    backToDestination: async () => {
      await button(page, general.back).click();
      await expect(receiver).toHaveCount(0);
    },
    // The wait looks for the IBAN field, so it tells something only if that field was on show
    // before. The tests here call it after a transfer to an IBAN.
    backToAmount: async () => {
      await button(page, general.back).click();
      await expect(field(transfer.destinationIban)).toHaveCount(0);
    },
  };
};

for (const language of ['fa_ir', 'en_us'] as const)
  test(`${language}: whoever corrects the amount finds the owner, the deposit, the way and the note as they were`, async ({
    page,
    openAs,
    ask,
  }) => {
    // Triples the time allowed, since the whole way is walked more than once.
    test.slow();
    const {transfer, paymentScreen} = TEXTS[language];
    const way = onTheWay(page, language);
    await openAs('sara', language);
    await transferEntry(page, language).click();
    await way.enterAmount('1500000');
    await way.enterIban(STRANGE_IBAN);
    // The bank can't name the owner of this IBAN, so the customer types the name, which makes it
    // one more thing that could get lost.
    await way.type(transfer.ibanFirstName, 'Kaveh');
    await way.type(transfer.ibanLastName, 'Ahangar');
    await sheetButton(page).click();
    await way.turnToLast();
    await way.rail('depositToIbanPol').click();
    await way.openPayment();
    await way.type(paymentScreen.sourceComment, 'Rent');
    // An unfinished password is left behind on purpose. The empty field after the correction then
    // shows that it was dropped, while the note was kept.
    await way.type(paymentScreen.constraints.secondPassword, '12');

    // The sheet must be gone before the step back, which is taken on the page beneath it.
    await page.keyboard.press('Escape');
    await expect(way.sheet).toHaveCount(0);
    await way.backToDestination();
    await way.backToAmount();
    await way.enterAmount('2500001');
    // Passes the destination without typing anything, so the IBAN from the first time has to be
    // there still.
    await way.goOn();
    await expect(way.field(transfer.ibanFirstName)).toHaveValue('Kaveh');
    await expect(way.field(transfer.ibanLastName)).toHaveValue('Ahangar');
    await sheetButton(page).click();
    await expect(way.sources.last()).toBeInViewport({ratio: 1});
    await expect(way.rail('depositToIbanPol')).toBeChecked();
    await way.openPayment();
    await expect(way.field(paymentScreen.sourceComment)).toHaveValue('Rent');
    await expect(way.field(paymentScreen.constraints.secondPassword)).toHaveValue('');
    await way.type(paymentScreen.constraints.secondPassword, DEMO_SECOND_PASSWORD);
    // Starts listening before the press, as the request might otherwise be gone before anybody
    // waits for it.
    const sent = page.waitForRequest('**/doTransfer');
    await sheetButton(page).click();
    expect((await sent).postDataJSON()).toMatchObject({fullName: 'Kaveh Ahangar', sourceComment: 'Rent'});
    await expect(page.getByRole('heading', {name: transfer.transferSubmitted})).toBeVisible();
    // The list has a single entry, so this also fails if a second payment was made. The amount is
    // the corrected 2,500,001, not the 1,500,000 typed first.
    expect(await ask<PaymentReport[]>('payments')).toMatchObject([
      {source: LAST_DEPOSIT[language], destination: STRANGE_IBAN, amount: 2_500_001, service: 'POL'},
    ]);

    // The next transfer begins anew.
    await button(page, TEXTS[language].general.close).click();
    await transferEntry(page, language).click();
    await way.enterAmount('2500002');
    await way.enterIban(STRANGE_IBAN);
    // The same IBAN is entered again, yet the name typed for it must not come back: it belonged to
    // the transfer that is finished.
    await expect(way.field(transfer.ibanFirstName)).toHaveValue('');
  });

// The amount goes from 1,500,000 to 1,500,000,000 and back. At the high amount the chosen way
// isn't offered and another is checked, but the customer's own choice must be remembered for when
// it fits again.
test('a way that cannot carry the corrected amount gives way to the usual one, and comes back', async ({
  page,
  openAs,
}) => {
  test.slow();
  const way = onTheWay(page, 'en_us');
  await openAs('sara', 'en_us');
  await transferEntry(page, 'en_us').click();
  await way.enterAmount('1500000');
  await way.enterIban(outsiders.reza.iban);
  await way.turnToLast();
  await way.rail('depositToIbanPol').click();

  // Goes back two pages and forward again. Only the amount is typed, the IBAN is passed as it
  // stands, and the last deposit must still be in view each time.
  const correctAmount = async (amount: string) => {
    await way.backToDestination();
    await way.backToAmount();
    await way.enterAmount(amount);
    await way.goOn();
    await expect(way.sources.last()).toBeInViewport({ratio: 1});
  };
  await correctAmount('1500000000');
  await expect(way.rail('depositToIbanPol')).toHaveCount(0);
  await expect(way.rail('depositToIbanAch')).toBeChecked();
  await correctAmount('1500000');
  await expect(way.rail('depositToIbanPol')).toBeChecked();
});

test('whoever corrects the receiver pays from the same deposit or card, in the same way; the note is for one receiver', async ({
  page,
  openAs,
}) => {
  test.slow();
  const way = onTheWay(page, 'en_us');
  const {accountInfoScreen, paymentScreen, transfer} = en_us;
  const tab = (name: string) => page.getByRole('tab', {name}).filter({visible: true});
  await openAs('sara', 'en_us');
  await transferEntry(page, 'en_us').click();
  await way.enterAmount('1500000');
  await way.enterIban(outsiders.reza.iban);
  await way.turnToLast();
  // count doesn't wait for anything, but turnToLast has just seen the list. The number is compared
  // below, when one deposit drops out and returns.
  const countOfDeposits = await way.sources.count();
  await way.rail('depositToIbanPol').click();
  await way.openPayment();
  await way.type(paymentScreen.sourceComment, 'Rent');
  await page.keyboard.press('Escape');
  await expect(way.sheet).toHaveCount(0);

  await way.backToDestination();
  await way.enterIban(outsiders.ali.iban);
  await expect(way.sources.last()).toBeInViewport({ratio: 1});
  await expect(way.rail('depositToIbanPol')).toBeChecked();
  await way.openPayment();
  // The same deposit and way serve the new receiver, but 'Rent' was written for the one before.
  await expect(way.field(paymentScreen.sourceComment)).toHaveValue('');
  await page.keyboard.press('Escape');
  await expect(way.sheet).toHaveCount(0);

  // The deposit itself, entered by mistake, can't pay, and pays again once that is corrected.
  await way.backToDestination();
  await tab(transfer.deposit.trim()).click();
  // The form has a box for each part of the number, so the number is split at its hyphens and the
  // parts are filled in by position.
  for (const [index, part] of LAST_DEPOSIT.en_us.split('-').entries())
    await page.getByRole('textbox', {name: transfer.destinationDeposit}).nth(index).fill(part);
  await way.goOn();
  await expect(way.receiver.filter({visible: true})).toBeVisible();
  // The deposit that is now the destination is missing among the sources, hence one fewer.
  await expect(way.sources).toHaveCount(countOfDeposits - 1);
  await way.backToDestination();
  await way.enterIban(outsiders.ali.iban);
  await expect(way.sources.last()).toBeInViewport({ratio: 1});
  await expect(way.sources).toHaveCount(countOfDeposits);

  // The usual way to a card is from a card.
  await way.backToDestination();
  await tab(transfer.card.trim()).click();
  await way.type(transfer.destinationCard, outsiders.ali.card.pan);
  await way.goOn();
  // A card as receiver would bring up the cards, but the customer has paid from a deposit so far,
  // and that choice goes first.
  await expect(tab(accountInfoScreen.deposits)).toHaveAttribute('aria-selected', 'true');
  await expect(way.sources.last()).toBeInViewport({ratio: 1});

  // Now the other way round: a card is chosen as the source, and it must stay so when the receiver
  // becomes an IBAN again.
  await tab(accountInfoScreen.cards).click();
  await way.turnToLast();
  await way.backToDestination();
  await way.enterIban(outsiders.ali.iban);
  await expect(tab(accountInfoScreen.cards)).toHaveAttribute('aria-selected', 'true');
  await expect(way.sources.last()).toBeInViewport({ratio: 1});
});
