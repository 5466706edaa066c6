/*
 * Drives the app in a browser through choosing where money goes: to a card, a deposit or an IBAN.
 * Each test passes through openDestinations, which enters the same amount and stops at the card
 * field, so later steps can count on that screen. From there goOn and back move between screens.
 * Failing calls, late answers and expired sessions are arranged with order, holdAnswers or a page
 * route before the press that meets them. Where the screen is not enough, ask reads what was paid.
 */
import type {Page} from '@playwright/test';
import {printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {ibanOf} from '../bank/numbers';
import {expect, test} from './fixtures';
import {lift} from './lift';
import {logIn, logInAgain, typePassword, type Language} from './logIn';
import {holdAnswers, leaveAndComeBack, written} from './steps';
import {en_us, fa_ir} from './texts';
import {mainButton} from './transferSteps';

const TEXTS = {en_us, fa_ir};
const ENTRY = {fa_ir: 'انتقال وجه', en_us: 'Transfer'};
const NAMES = {
  fa_ir: {reza: 'رضا محمدی', negar: 'نگار احمدی', parisa: 'پریسا نوری', sara: 'سارا محمدی'},
  en_us: {reza: 'Reza Mohammadi', negar: 'Negar Ahmadi', parisa: 'Parisa Nouri', sara: 'Sara Mohammadi'},
};
const {reza, negar} = outsiders;
const {transfer, general, exceptions} = en_us;

/**
 * Leaves out matches that are in the document but hidden. Several visible ones can remain, so some
 * callers add first() or last(): an assertion on one element fails when more than one matches.
 */
const inView = (page: Page, text: string) => page.getByText(text).filter({visible: true});
/**
 * The count is awaited, not read once, so the press comes when a single button is left. With two
 * matches Playwright would refuse the click.
 */
const goOn = async (page: Page) => {
  const button = mainButton(page);
  // While one page replaces another, both have this button.
  await expect(button).toHaveCount(1);
  await button.click();
};
const back = (page: Page) => page.keyboard.press('Escape');

/**
 * Has to start where the transfer entry is shown, and ends with the card field visible. The amount
 * typed as 1500000 is found later as 1,500,000 in its field and as 1_500_000 in the payment.
 */
const openDestinations = async (page: Page, language: Language) => {
  await page.getByRole('button', {name: ENTRY[language], exact: true}).first().click();
  await page.getByRole('textbox', {name: TEXTS[language].transfer.amount}).fill('1500000');
  await goOn(page);
  await expect(page.getByRole('textbox', {name: TEXTS[language].transfer.destinationCard})).toBeVisible();
};

for (const language of ['fa_ir', 'en_us'] as const) {
  test(`${language}: money finds its way to a card, a deposit and an IBAN, typed, scanned, pasted or chosen`, async ({
    page,
    context,
    openAs,
  }) => {
    test.slow();
    const texts = TEXTS[language].transfer;
    const names = NAMES[language];
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await openAs('sara', language);
    // The number is copied with a word in front of it, so it has to be found inside the text.
    // Nothing is typed before the first goOn: the copied card alone must bring up its owner.
    await page.evaluate(text => navigator.clipboard.writeText(text), `Negar: ${negar.card.pan}`);
    // Checks the receiver screen, then leaves it and waits until its heading is gone. Callers are
    // back at the destinations afterwards, and the next check can't be met by the old heading.
    const isReceiver = async (name: string, number: string) => {
      await expect(page.getByRole('heading', {name: texts.receiver})).toBeVisible();
      await expect(inView(page, name).last()).toBeVisible();
      await expect(inView(page, written(number, language)).last()).toBeVisible();
      await back(page);
      await expect(page.getByRole('heading', {name: texts.receiver})).toHaveCount(0);
    };
    const tab = (title: string) => page.getByRole('tab', {name: title.trim()}).click();

    await openDestinations(page, language);
    const card = page.getByRole('textbox', {name: texts.destinationCard});
    await expect(inView(page, names.negar)).toBeVisible();
    await goOn(page);
    await isReceiver(names.negar, negar.card.pan.match(/.{4}/g)!.join(' '));
    await page.getByRole('button', {name: TEXTS[language].paymentScreen.scanCard}).click();
    await page.getByLabel('scanned_card_number').fill(reza.card.pan);
    await page.getByLabel('card_scan_complete').click();
    await expect(inView(page, names.reza).first()).toBeVisible();

    await tab(texts.deposit);
    // The four boxes are named by their place, in the digits of the language. The index starts at
    // 0, hence the 1 added: box 1 gets 0104 and box 4 gets 1.
    for (const [index, part] of ['0104', '310', '9100369', '1'].entries())
      await page
        .getByRole('textbox', {name: `${texts.destinationDeposit} ${written(String(index + 1), language)}`})
        .fill(part);
    await expect(inView(page, names.parisa).first()).toBeVisible();
    await goOn(page);
    await isReceiver(names.parisa, '0104-310-9100369-1');
    await page.getByRole('button', {name: written('0104-310-5820147-2', language)}).click();
    await isReceiver(names.sara, '0104-310-5820147-2');

    await tab(texts.iban);
    await page.getByRole('button', {name: written(reza.iban, language)}).click();
    await isReceiver(names.reza, reza.iban);
    const unknown = ibanOf('012', '77');
    await page
      .getByRole('textbox', {name: texts.destinationIban})
      .fill(`${unknown.slice(0, 4)} ${unknown.slice(4)}`);
    await expect(inView(page, texts.ownerNameInquiryError)).toBeVisible();
    await goOn(page);
    const sheet = page.getByRole('dialog', {name: texts.ibanFullName});
    // The sheet asks for one name after the other, each with its own confirm. The exact match
    // rules out longer labels that contain this one.
    await sheet.getByRole('textbox', {name: texts.ibanFirstName, exact: true}).fill('Mina');
    await sheet.getByRole('button', {name: TEXTS[language].general.confirm}).click();
    await sheet.getByRole('textbox', {name: texts.ibanLastName}).fill('Karimi');
    await sheet.getByRole('button', {name: TEXTS[language].general.confirm}).click();
    await isReceiver('Mina Karimi', unknown);

    // Nothing that was typed is lost, and no copied number takes its place.
    await tab(texts.card);
    // Puts two blanks after each four digits except at the end, which the lookahead rules out. The
    // scanned card is expected here, though the clipboard still holds the other number.
    await expect(card).toHaveValue(reza.card.pan.replace(/(.{4})(?!$)/g, '$1  '));
  });
}

test('a contact whose account was changed elsewhere is paid to the new one', async ({page, openAs}) => {
  const iban = (number: string) => page.getByRole('button', {name: number});
  await page.clock.install();
  await openAs('sara', 'en_us');
  await openDestinations(page, 'en_us');
  await page.getByRole('tab', {name: transfer.iban.trim()}).click();
  await expect(iban(reza.iban)).toBeVisible();

  const changed = ibanOf('012', '77');
  // The real answer is fetched and only the IBAN in its text is exchanged. The bank keeps the old
  // number, on which the second half of the test relies.
  await page.route('**/contact/list', async route => {
    const response = await route.fetch();
    await route.fulfill({response, body: (await response.text()).replaceAll(reza.iban, changed)});
  });
  await leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  await expect(iban(changed)).toBeVisible();
  await expect(iban(reza.iban)).toHaveCount(0);
  // What the device keeps of the lists is no newer.
  await page.unroute('**/contact/list');
  // With the route gone, the bank answers with the old IBAN again. If the list kept on the device
  // won after the reload, the changed one would still be shown.
  await page.reload();
  await typePassword(page, 'sara', undefined, 'en_us');
  await openDestinations(page, 'en_us');
  await page.getByRole('tab', {name: transfer.iban.trim()}).click();
  await expect(iban(reza.iban)).toBeVisible();
  await expect(iban(changed)).toHaveCount(0);
});

test('a card that does not exist is refused; an answer that comes too late opens nothing', async ({
  page,
  openAs,
  order,
}) => {
  await openAs('sara', 'en_us');
  await openDestinations(page, 'en_us');
  const card = page.getByRole('textbox', {name: transfer.destinationCard});
  await card.fill('6037991234567890');
  await expect(inView(page, general.inquiryError)).toBeVisible();
  await goOn(page);
  await expect(page.getByText(exceptions.invalid_card_error)).toBeVisible();

  await page.getByRole('button', {name: general.search}).filter({visible: true}).click();
  await page.getByRole('search').getByRole('textbox').fill('6037 99');
  await order({next: {call: 'customers/information', outcome: {key: 'general_availability'}}});
  await page.getByRole('button', {name: '6037'}).click();
  await expect(page.getByRole('search')).toHaveCount(0);

  const answer = await holdAnswers(page, '**/customers/information');
  await page.getByRole('button', {name: '6037'}).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await back(page);
  const amount = page.getByRole('textbox', {name: transfer.amount});
  await expect(amount).toHaveValue('1,500,000');
  // The wait has to begin before the answer is let go, or the response could pass unnoticed and
  // the wait would time out.
  const late = page.waitForResponse('**/customers/information');
  answer();
  await late;
  await goOn(page);
  await expect(card).toBeVisible();
  await expect(page.getByRole('heading', {name: transfer.receiver})).toHaveCount(0);
});

test('without the contact book there are still the own accounts, and another try brings the contacts', async ({
  page,
  openAs,
  order,
}) => {
  await openAs('sara', 'en_us');
  await order({next: {call: 'contact/list', outcome: {key: 'general_availability'}}});
  await openDestinations(page, 'en_us');
  // Matches names with two groups of four digits and blanks between them, such as 6037 9912. Two
  // such rows are there without the contacts, and the retry adds a third.
  const rows = page.getByRole('button', {name: /\d{4}\s+\d{4}/}).filter({visible: true});
  await expect(rows).toHaveCount(2);
  // The list is incomplete, so it can't be sorted: that would store the order of a part only.
  await expect(page.getByRole('button', {name: general.sort})).toHaveCount(0);
  await page.getByRole('button', {name: general.tryAgain}).filter({visible: true}).click();
  await expect(rows).toHaveCount(3);
  await expect(page.getByRole('button', {name: general.tryAgain})).toHaveCount(0);
});

test('contacts that met the end of the session come after the password', async ({page, openAs, order}) => {
  await openAs('sara', 'en_us');
  await order({next: {call: 'contact/list', outcome: 'sessionExpired'}});
  await openDestinations(page, 'en_us');
  await logInAgain(page);
  await expect(page.getByRole('button', {name: '6037'})).toBeVisible();
});

test('own deposits that did not come at home come where the money goes', async ({page, open, order}) => {
  await open('narvan', 'en_us');
  // Ordered between opening the app and logging in, so that the login already meets the failure.
  // With openAs there would be no such moment.
  await order({next: {call: 'deposit/list', outcome: {key: 'general_availability'}}});
  await logIn(page, 'sara', 'en_us');
  await openDestinations(page, 'en_us');
  await page.getByRole('tab', {name: transfer.deposit}).click();
  await expect(page.getByRole('button', {name: '0104-310-5820147-2'})).toBeVisible();
});

test('a payment does not begin for somebody who adds a card or has gone back meanwhile', async ({
  page,
  openAs,
}) => {
  await openAs('sara', 'en_us');
  await openDestinations(page, 'en_us');
  await page.getByRole('button', {name: '6037'}).click();
  await expect(page.getByRole('heading', {name: transfer.receiver})).toBeVisible();

  // goOn asks for the preview, which is held while the customer turns to adding a card. Its answer
  // must not start a payment there: one press of back has to leave no dialog at all.
  const letGo = await holdAnswers(page, '**/preview');
  await goOn(page);
  await page.getByRole('button', {name: general.add}).click();
  const unwanted = page.waitForResponse('**/preview');
  letGo();
  await unwanted;
  await back(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const answer = await holdAnswers(page, '**/preview');
  // The request is awaited before going back, so that the answer belongs to a call that has really
  // been sent.
  const asked = page.waitForRequest('**/preview');
  await goOn(page);
  await asked;
  const late = page.waitForResponse('**/preview');
  await back(page);
  // The answer comes while the screen is still sliding out.
  answer();
  await late;
  await expect(page.getByRole('heading', {name: transfer.receiver})).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('before login a card is added on the way, and the money comes from it', async ({page, open, ask}) => {
  const {pan, expires} = outsiders.ali.card;
  await open('narvan', 'en_us');
  await openDestinations(page, 'en_us');
  await page.getByRole('textbox', {name: transfer.destinationCard}).fill(negar.card.pan);
  await goOn(page);
  await expect(page.getByText(en_us.accountInfoScreen.noCardForSlider)).toBeVisible();
  const button = mainButton(page);
  await expect(button).toBeDisabled();

  await page.getByRole('button', {name: general.add}).click();
  await page.getByRole('textbox', {name: en_us.accountInfoScreen.panNumber}).fill(pan);
  await expect(page.getByText('Ali Amini')).toBeVisible();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button').last().click();
  await expect(sheet).toHaveCount(0);
  await button.click();

  const {paymentScreen: texts} = en_us;
  // The year comes first: 0507 would give 05 for the year and 07 for the month. The labels serve
  // as keys, so the loop fills each box by its name.
  const expiry = printedExpiry(expires);
  const typed = {
    [texts.pin]: DEMO_CARDS.pin,
    [texts.cvv2]: DEMO_CARDS.cvv2,
    [texts.month]: expiry.slice(2),
    [texts.year]: expiry.slice(0, 2),
  };
  for (const [name, value] of Object.entries(typed)) await sheet.getByRole('textbox', {name}).fill(value);
  await sheet.getByRole('button').last().click();
  await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
  // An array in toMatchObject must have the same length, so this also proves that there was
  // exactly one payment.
  expect(await ask('payments')).toMatchObject([
    {source: pan, destination: negar.card.pan, amount: 1_500_000},
  ]);
});

test('destinations keep the order that the customer gives them', async ({page, openAs}) => {
  test.slow();
  const openDeposits = async () => {
    await openDestinations(page, 'en_us');
    await page.getByRole('tab', {name: transfer.deposit}).click();
  };
  const rows = page.getByRole('button', {name: /\d-\d/}).filter({visible: true});
  // A number such as 0104-310-5820147-2 has 18 characters, hyphens included, which is what the
  // pattern takes out of a row. A row without one yields undefined.
  const numbers = async () => (await rows.allTextContents()).map(text => /[\d-]{18}/.exec(text)?.[0]);
  await openAs('sara', 'en_us');
  await openDeposits();
  await expect(rows).toHaveCount(4);
  const [first, second, ...rest] = await numbers();

  await page.getByRole('button', {name: general.sort}).filter({visible: true}).click();
  await page.getByRole('button', {name: general.understood}).click();
  // Measured before the row is lifted. The pointer then moves in small steps to 60 pixels above
  // the top of the second row, which has to make that row the first.
  const row = (await rows.nth(1).boundingBox())!;
  await lift(page, rows.nth(1));
  await page.mouse.move(row.x + 100, row.y - 60, {steps: 5});
  await page.mouse.up();
  await expect.poll(numbers).toEqual([second, first, ...rest]);
  await page.getByRole('button', {name: general.saveChanges}).click();
  await expect(page.getByRole('tab', {name: transfer.deposit})).toBeVisible();
  await expect.poll(numbers).toEqual([second, first, ...rest]);

  await page.reload();
  await typePassword(page, 'sara', undefined, 'en_us');
  await expect(page.getByRole('heading', {name: NAMES.en_us.sara})).toBeVisible();
  await openDeposits();
  await expect.poll(numbers).toEqual([second, first, ...rest]);
});
