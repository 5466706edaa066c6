/*
 * Runs the app against a bank whose settings or permissions differ from the usual ones. Each test
 * gives its order to the bank first and opens the app afterwards, so that the app starts under the
 * changed conditions. From there it acts as a customer would, and checks what is offered, refused
 * or paid. Labels come from the app's own text tables, so a changed wording needs no change here
 * unless the label is written out.
 */
import {transferReasons} from '../bank/data/transferReasons';
import {outsiders} from '../bank/data/outsiders';
import {Permissions} from '../src/domain/permissions/Permissions';
import {expect, test} from './fixtures';
import {button, sheetButton, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';
import {enterAmount, mainButton} from './transferSteps';

/** What other banks write in their configuration, and grant their customers. */

test('a loan elsewhere is paid for one of the bank’s reasons where the configuration names none', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {loan, paymentScreen, transfer, general} = en_us;
  // The third reason of the bank's own list, by its English title, which is the name of the radio
  // button further down.
  const reason = transferReasons[2]!.title.en_us;
  await order({settings: {loan: null, showAchReasons: 1}});
  await openAs('sara', 'en_us');
  await button(page, 'Loans').click();
  await button(page, loan.payLoanScreen).click();
  await page.getByRole('textbox').first().fill(outsiders.reza.iban);
  await page.getByRole('textbox', {name: loan.amount}).fill('2000000');
  await button(page, loan.pay).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText(outsiders.reza.iban);
  await sheet.getByRole('button', {name: paymentScreen.continue}).first().click();
  await sheet.getByRole('radio', {name: reason}).click();
  await button(page, general.continue).click();
  await typeSecondPassword(page);
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: transfer.transferSubmitted})).toBeVisible();
  // With an array, toMatchObject demands the same length, so exactly one payment may have arrived;
  // its other fields are free.
  expect(await ask('payments')).toMatchObject([{amount: 2_000_000, destination: outsiders.reza.iban}]);
});

test('whoever may pay only from deposits is offered no cards', async ({page, openAs, order}) => {
  const {topUp, general, accountInfoScreen, paymentScreen} = en_us;
  await order({withheld: [Permissions.TOPUP_MOBILE]});
  await openAs('sara', 'en_us');
  await button(page, 'Top-up').click();
  await page.getByRole('textbox').fill('09123456789');
  await page.getByRole('button', {name: '50,000'}).click();
  await button(page, topUp.purchase).click();
  await button(page, general.confirm).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', {name: paymentScreen.continue}).first().click();
  // This field has to be awaited first: before the sheet has got this far, a count of zero tabs
  // would prove nothing.
  await expect(sheet.getByRole('textbox', {name: paymentScreen.constraints.secondPassword})).toBeVisible();
  await expect(sheet.getByRole('tab', {name: accountInfoScreen.cards})).toHaveCount(0);
});

// Object.entries types its keys as plain strings, so the cast restores the two languages that open
// and openAs are given.
for (const [language, {transfer}] of Object.entries({fa_ir, en_us}) as ['fa_ir' | 'en_us', typeof en_us][]) {
  test(`${language}: an amount that no way can carry is refused at once, with the limits`, async ({
    page,
    openAs,
    order,
  }) => {
    const {CARD_TO_CARD_TRANSFER, CARD_TO_DEPOSIT_TRANSFER, CARD_TO_IBAN_TRANSFER} = Permissions;
    const {DEPOSIT_TO_CARD_TRANSFER, DEPOSIT_TO_DEPOSIT_TRANSFER, RTGS_TRANSFER} = Permissions;
    await order({
      withheld: [
        CARD_TO_CARD_TRANSFER,
        CARD_TO_DEPOSIT_TRANSFER,
        CARD_TO_IBAN_TRANSFER,
        DEPOSIT_TO_CARD_TRANSFER,
        DEPOSIT_TO_DEPOSIT_TRANSFER,
        RTGS_TRANSFER,
      ],
    });
    await openAs('sara', language);
    // Three billion lies above the limit of two billion that the message has to name, in Persian
    // digits for Persian.
    await enterAmount(page, 3_000_000_000, language);
    await expect(page.getByText(transfer.validation.impossibleAmount).first()).toContainText(
      language === 'fa_ir' ? '۲,۰۰۰,۰۰۰,۰۰۰' : '2,000,000,000',
    );
    // The limit itself is still allowed: exactly 2,000,000,000 leads on to the destination, where
    // the remaining way asks for an IBAN.
    await page.getByRole('textbox', {name: transfer.amount}).fill('2000000000');
    await mainButton(page).click();
    await expect(page.getByRole('textbox', {name: transfer.destinationIban})).toBeVisible();
  });

  test(`${language}: where only own cards pay, a transfer before login begins with the login`, async ({
    page,
    open,
    order,
  }) => {
    await order({settings: {showOnlyUserCardsInSource: 'true'}});
    // Opened without a login, unlike the test above, because the question is what a stranger gets
    // to see.
    await open('narvan', language);
    await button(page, language === 'fa_ir' ? 'انتقال وجه' : 'Transfer').click();
    await expect(page.getByText(transfer.loginNeeded)).toBeVisible();
  });
}
