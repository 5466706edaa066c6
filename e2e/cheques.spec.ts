/*
 * Plays a customer on the cheque screens, from blocking a lost sheet to registering what is
 * written on one and ordering a new book. The tests open the app and go through openDeposits to
 * the same list, then work with the visible texts. Failures are prepared with the order fixture or
 * a Playwright route, which has to happen before the press that sends the request. No state is
 * shared between tests, but within a test later counts build on earlier steps.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {logIn, type Language} from './logIn';
import {button, sheetButton} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * The app must already be open in the same language, because each text and button name on the way
 * is looked up by it.
 */
const openDeposits = async (page: Page, language: Language) => {
  const {cheque} = {en_us, fa_ir}[language];
  await logIn(page, 'bamdad', language);
  await button(page, {en_us: 'Cheques', fa_ir: 'چک'}[language]).click();
  await page.getByText(cheque.chequeAndSheets).click();
};

test('a cheque that was lost is blocked, for a reason', async ({page, open, order}) => {
  const {cheque, exceptions, general} = fa_ir;
  await open('narvan', 'fa_ir');
  await openDeposits(page, 'fa_ir');
  await page.getByText(`${cheque.depositNumber}:`).click();
  // Playwright refuses to click a locator that matches several elements, so last() picks one of
  // them.
  await page.getByText('۷۷۵۳۰۰').last().click();
  await page.getByText('۷۷۵۳۰۰۰۱').click();
  await button(page, cheque.blockedSheet).click();
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toContainText('۷۷۵۳۰۰۰۱');
  await page.getByRole('radio', {name: cheque.blockReasons.LOSS}).click();
  await sheetButton(page).click();
  // The step to the parent element ties the number to this message. Elsewhere on the page the
  // number alone would prove nothing.
  await expect(page.getByText(cheque.blockChequeSuccess).locator('..')).toContainText('۷۷۵۳۰۰۰۱');
  // A locator is searched anew at each use, so this constant finds two elements now and three
  // after the second sheet is blocked.
  const blocked = page.getByText(cheque.sheetStatus.INTERBANK_BLOCK.trim(), {exact: true});
  // One beside the count, the other on the cheque.
  await expect(blocked).toHaveCount(2);
  await expect(blocked.first().locator('..')).toContainText('۱');

  // If the answer gets lost, the list shows what has happened.
  await order({next: {call: 'sheets/block', outcome: 'answerLost'}});
  // Fails one request for the list only. It is set before the block is confirmed, so that the
  // reloading fails, while the later press on "try again" gets through.
  await page.route(/sheets\/list/, route => route.abort(), {times: 1});
  await page.getByText('۷۷۵۳۰۰۰۹').click();
  await button(page, cheque.blockedSheet).click();
  // The reason chosen for the first sheet is still checked for the second, so no radio button is
  // pressed this time.
  await expect(page.getByRole('radio', {name: cheque.blockReasons.LOSS})).toBeChecked();
  await sheetButton(page).click();
  await expect(page.getByText(exceptions.chequeSheet.outcomeUnknown)).toBeVisible();
  // Wait for the button: when the sheet is closed earlier, the message is shown once more.
  await expect(button(page, general.confirm)).toBeVisible();
  await page.keyboard.press('Escape');
  // Far down the list, too, the customer sees that it is out of date.
  await expect(button(page, general.tryAgain)).toBeInViewport();
  await button(page, general.tryAgain).click();
  // One beside the count and one on each of two cheques makes three. With the count at ۲ this
  // proves that the block without an answer did take place.
  await expect(blocked).toHaveCount(3);
  await expect(blocked.first().locator('..')).toContainText('۲');
  await button(page, general.search).click();
});

// The zones lie on both sides of Iran, so a date worked out in the phone's own zone would slip in
// one of them. At 12:00 UTC on 1 March it is 15:30 in Tehran, but 01:00 on 2 March in Auckland. At
// 21:00 UTC it is already 2 March in Tehran, but still 1 March in Los Angeles.
for (const timezoneId of ['America/Los_Angeles', 'Pacific/Auckland'])
  test.describe(timezoneId, () => {
    test.use({timezoneId});

    test('the date of a cheque stays the same, however often it is registered', async ({page, open}) => {
      const {cheque, general} = en_us;
      await open('narvan', 'en_us');
      await openDeposits(page, 'en_us');
      await page.getByText(`${cheque.depositNumber}:`).click();
      // The waiting starts before the click that loads the list and is awaited only later. Started
      // after the click, it could miss the answer.
      const sheets = page
        .waitForResponse(/sheets\/list/)
        .then(
          async answer =>
            ((await answer.json()) as {sheetDetails: {serialNumber: string; registeredCheckDate: number}[]})
              .sheetDetails,
        );
      await page.getByRole('button', {name: 'Cheque book 774980'}).click();
      await page.getByText('77498011').click();
      // Confirms the form and gives back the issue date that was sent. It returns only once the
      // edit button shows again, so the next round can start at once.
      const register = async () => {
        const sent = page.waitForRequest(/registerAmount/);
        await button(page, general.confirm).click();
        await expect(button(page, cheque.editRegisteredDescription)).toBeVisible();
        return ((await sent).postDataJSON() as {issueDate: string}).issueDate;
      };
      // The bank's date has a time of day. What counts is the day in Iran.
      const known = new Date(
        (await sheets).find(({serialNumber}) => serialNumber === '77498011')!.registeredCheckDate,
      );
      await button(page, cheque.editRegisteredDescription).click();
      // The Swedish locale writes dates as 2024-03-01, the form in which the request carries them.
      expect(await register()).toBe(known.toLocaleDateString('sv', {timeZone: 'Asia/Tehran'}));
      await button(page, cheque.editRegisteredDescription).click();
      await page.getByRole('button', {name: cheque.issueDate}).last().click();
      // The picker is confirmed as it stands, without choosing another day. Its result must then
      // survive one more registration unchanged, so a shift by a day in each round would be
      // noticed.
      await page.getByRole('dialog').getByRole('button', {name: general.confirm}).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
      const chosen = await register();
      await button(page, cheque.editRegisteredDescription).click();
      expect(await register()).toBe(chosen);
    });
  });

test('what is written on a cheque is registered and taken back; a new book is ordered', async ({
  page,
  open,
  order,
}) => {
  const {cheque, general, accountInfoScreen, exceptions} = en_us;
  await open('narvan', 'en_us');
  await openDeposits(page, 'en_us');
  await page.getByText(`${cheque.depositNumber}:`).click();
  await page.getByRole('button', {name: 'Cheque book 774980'}).click();
  await page.getByText('77498011').click();
  await button(page, cheque.editRegisteredDescription).click();
  await page.getByRole('textbox', {name: cheque.amount}).fill('5000000');
  await button(page, general.confirm).click();
  await expect(page.getByText(cheque.registerChequeSuccess)).toBeVisible();
  await expect(page.getByText('Amount: 5,000,000 Rial')).toBeVisible();
  await button(page, cheque.editRegisteredDescription).click();
  // Confirming an emptied form is what takes the registration back, hence the different message of
  // success.
  await button(page, accountInfoScreen.filterModalResetForm).click();
  await button(page, general.confirm).click();
  await expect(page.getByText(cheque.removeChequeSuccess)).toBeVisible();
  await button(page, general.back).click();
  await expect(page.getByRole('button', {name: 'Cheque book 774980'})).toBeVisible();
  await button(page, general.back).click();

  // Leaves the form open with branch and deposit chosen, so that each caller can look at what is
  // offered and then confirm or cancel. It has to start where the button for a new book is shown.
  const fillIn = async () => {
    await button(page, cheque.newChequeRequest).click();
    await button(page, en_us.bpms.branch).click();
    await page.getByText('Vanak Square-104').click();
    await button(page, en_us.transfer.deposit.trim()).click();
    await page.getByText('0104-102-7004410-1').last().click();
  };
  const nothingOffered = {json: {availableCount: []}};
  // Only the first question for the available books gets the empty list. The next fillIn reaches
  // the bank again.
  await page.route(/availableCount/, route => route.fulfill(nothingOffered), {times: 1});
  await fillIn();
  await expect(page.getByText(cheque.noNewBookForDeposit)).toBeVisible();
  await expect(button(page, general.confirm)).toBeDisabled();
  await button(page, general.cancel).click();
  await order({next: {call: 'availableCount', outcome: {key: 'general_unknown'}}});
  await fillIn();
  await button(page, general.tryAgain).click();
  await page.getByRole('radio', {name: `25 ${cheque.sheet}`}).click();
  await order({next: {call: 'cheque/register', outcome: 'answerLost'}});
  await button(page, general.confirm).click();
  await expect(page.getByText(exceptions.outcomeUnknown)).toBeVisible();
  // The form must be closed: with it, the customer might order a second book.
  await expect(button(page, cheque.newChequeRequest)).toBeVisible();

  await fillIn();
  // The form before this one was sent with 25 sheets. That 10 is checked now shows that the old
  // choice isn't carried over.
  await expect(page.getByRole('radio', {name: `10 ${cheque.sheet}`})).toBeChecked();
  // The delay leaves time to press Escape while the order is still under way. The message of
  // success must come all the same.
  await order({delay: 1000});
  await button(page, general.confirm).click();
  await page.keyboard.press('Escape');
  await expect(page.getByText(cheque.registerNewChequeSuccess)).toBeVisible();
  await expect(page.getByText(cheque.chequeManagement, {exact: true}).last()).toBeVisible();
});
