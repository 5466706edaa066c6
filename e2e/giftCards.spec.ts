/*
 * Follows a gift card through its life in the browser: bought, shared, found again, given to
 * another number, and renewed once its activation code has expired. `design` fills in the form up
 * to the payment, and `readCode` reads the code that is in sight. The tests let answers of the
 * bank get lost, arrive late or arrive altered, and compare the codes before and after: an equal
 * code means that nothing was renewed, a different one that a new code has come.
 */
import {convertNumbersToEnglish} from '../src/util/digits';
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button, holdAnswers, leaveAndComeBack, payFromCard, sheetButton} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * The words by which each language's controls are found, so the Persian amount is written in
 * Persian digits.
 */
const IN_WORDS = {
  fa_ir: {texts: fa_ir, entry: 'کارت هدیه', greeting: 'تولدت مبارک', amount: '۵,۰۰۰,۰۰۰', note: 'برای رضا'},
  en_us: {texts: en_us, entry: 'Gift cards', greeting: 'Happy birthday', amount: '5,000,000', note: 'Reza'},
};

/** Fills in everything up to the payment, and looks at the design once more on the way. */
const design = async (page: Page, language: keyof typeof IN_WORDS) => {
  const {texts, entry, greeting, amount, note} = IN_WORDS[language];
  const {giftCard} = texts;
  await button(page, entry).click();
  await button(page, giftCard.newGiftCard).click();
  // This press comes before a picture is chosen, to see that the form refuses to go on and says
  // why.
  await button(page, giftCard.continue).click();
  await expect(page.getByRole('alert')).toContainText(giftCard.chooseImageError);
  await page.getByRole('radio').first().click();
  await button(page, giftCard.chooseText).click();
  await page.getByRole('dialog').getByRole('radio', {name: greeting}).click();
  await button(page, giftCard.continue).click();

  await button(page, giftCard.chooseAmount).click();
  await page.getByRole('dialog').getByRole('radio', {name: amount}).click();
  await page.getByRole('textbox', {name: giftCard.givenTitle}).fill(note);
  // The number is taken from the contacts, after the permission they ask for, and has to land in
  // the field by itself.
  await button(page, texts.topUp.getSimFromContact).click();
  await page.getByLabel('contacts_allow').click();
  await page.getByRole('button', {name: 'Ali Amini'}).click();
  await expect(page.getByRole('textbox', {name: giftCard.givenMobileNumber})).toHaveValue('09123456789');
  await button(page, texts.general.back).click();
  await button(page, giftCard.continue).click();
  // The way back to the picture and forth again must not lose the entries. The field holds the
  // amount in ASCII digits in both languages, although the Persian choice was labelled otherwise.
  await expect(page.getByRole('textbox', {name: giftCard.chooseAmount})).toHaveValue('5,000,000');
  await expect(page.getByRole('textbox', {name: giftCard.givenTitle})).toHaveValue(note);
  await expect(page.getByRole('textbox', {name: giftCard.givenMobileNumber})).toHaveValue('09123456789');
  await button(page, giftCard.confirm).click();
};

/** The activation code in sight, in ASCII digits. */
const readCode = async (page: Page, {giftCard}: typeof en_us) => {
  // Finds the label and steps up to the row that holds it together with the code. The label can
  // occur more than once in the page, so hidden ones are dropped and the last visible one is
  // taken.
  const row = page
    .getByText(giftCard.tokenNumber, {exact: true})
    .filter({visible: true})
    .last()
    .locator('..');
  // What remains of the row without its label is the code. With ASCII digits it can be compared
  // with codes from shared texts and from the bank's answers.
  return convertNumbersToEnglish((await row.innerText()).replace(giftCard.tokenNumber, '').trim());
};

/**
 * Asked for by name, because the app's own sheet is a dialog too and stays open behind it.
 */
const shareSheet = (page: Page, {share}: typeof en_us) => page.getByRole('dialog', {name: share.shareWith});

for (const language of ['fa_ir', 'en_us'] as const)
  test(`${language}: a gift card is bought once, shared as a picture, found again, and given to another number`, async ({
    page,
    openAs,
    ask,
  }) => {
    const {texts, entry, greeting, note} = IN_WORDS[language];
    const {giftCard, general, share, accountInfoScreen} = texts;
    await openAs('sara', language);
    await design(page, language);
    const sheet = page.getByRole('dialog');
    // Persian pays from a deposit and English from a card, so the two runs cover both ways.
    if (language === 'fa_ir') {
      await sheet.getByRole('tab', {name: accountInfoScreen.deposits}).click();
      await sheetButton(page).click();
      // A double click, to see that an impatient customer does not pay twice.
      await sheetButton(page).dblclick();
    } else await payFromCard(page, 'known', texts);
    await expect(page.getByRole('heading', {name: giftCard.successPurchase})).toBeVisible();
    // Matching an array also compares its length, so a second payment would fail here.
    expect(await ask('payments')).toMatchObject([{service: 'GIFT_CARD', amount: 5_000_000}]);

    const code = await readCode(page, texts);
    await button(page, giftCard.shareGiftCardToken).click();
    await button(page, share.image).click();
    const shared = shareSheet(page, texts);
    // At least 5000 characters must follow the prefix, so an empty or cut-off picture does not
    // pass.
    await expect(shared.locator('img')).toHaveAttribute('src', /^data:image\/jpeg;base64,.{5000}/);
    await expect(shared).toContainText(greeting);
    await expect(shared).toContainText('https://bank.example/gift-card?page=1');
    await shared.getByRole('button', {name: 'close'}).click();
    await page.getByLabel('modal_close_button').click();
    await button(page, general.close).click();

    await button(page, entry).click();
    await button(page, giftCard.myGifts).click();
    await expect(page.getByText(note)).toBeVisible();
    // Looks for four groups of four digits. `\p{Nd}` takes the digits of any script, and the
    // optional mark in front is the invisible one for left-to-right text.
    const pan = await page
      .getByText(/^\u200e?\p{Nd}{4}(\s+\p{Nd}{4}){3}$/u)
      .filter({visible: true})
      .first()
      .innerText();
    await button(page, general.search).click();
    // The groups are joined with hyphens, as in 1234-5678, so the search also has to cope with
    // separators in what is typed.
    await page.getByRole('textbox', {name: giftCard.panNumber}).fill(pan.replaceAll(/\s+/g, '-'));
    await button(page, general.search).click();
    const details = page.getByRole('button', {name: giftCard.giftCardDetails, exact: true});
    await expect(details).toHaveCount(1);
    await details.click();
    // The card from the list must show the code known since the purchase; looking at the details
    // may not renew it.
    expect(await readCode(page, texts)).toBe(code);
    await button(page, giftCard.updateTokenNumber).click();
    // Eleven digits, one short of a full number with its country code, so it must be refused.
    await page.getByRole('textbox', {name: giftCard.givenMobileNumber}).fill('98912730641');
    await button(page, giftCard.confirm).click();
    await expect(page.getByRole('alert')).toContainText(giftCard.mobileNumberInvalid);
    // The same number in full, with a plus sign, spaces and a hyphen, must be accepted. The list
    // shows it afterwards as 09127306418.
    await page.getByRole('textbox', {name: giftCard.givenMobileNumber}).fill('+98 912 730-6418');
    await button(page, giftCard.confirm).click();
    await expect(page.getByText(giftCard.UpdateInfoSuccess)).toBeVisible();
    // Polls, because the old code may still stand there when the message of success appears.
    await expect.poll(() => readCode(page, texts)).not.toBe(code);
    await button(page, general.back).click();
    await expect(page.getByText(language === 'fa_ir' ? '۰۹۱۲۷۳۰۶۴۱۸' : '09127306418')).toBeVisible();
  });

test('whoever never heard whether a card was issued finds it among those they have bought', async ({
  page,
  openAs,
  order,
  ask,
}) => {
  const {giftCard, general, exceptions, accountInfoScreen} = en_us;
  await openAs('sara', 'en_us');
  await design(page, 'en_us');
  await page.getByRole('dialog').getByRole('tab', {name: accountInfoScreen.deposits}).click();
  await sheetButton(page).click();
  // Ordered between the two presses, so that it strikes the issuing itself and no earlier call.
  // The purchase is carried out, but the app does not hear of it.
  await order({next: {call: 'issueNewCard', outcome: 'answerLost'}});
  await sheetButton(page).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(exceptions.outcomeUnknown);
  await alert.getByRole('button').click();
  await expect(page.getByText('Reza', {exact: true})).toBeVisible();
  // Exactly one payment: the purchase went through, and the app did not repeat it after the lost
  // answer.
  expect(await ask('payments')).toHaveLength(1);
  // The receipt closes to the home screen, not to the payment.
  await button(page, general.close).click();
  await expect(button(page, 'Gift cards')).toBeVisible();
  await expect(button(page, giftCard.confirm)).toHaveCount(0);
});

test('a card whose code didn’t come with the purchase is shared with a new one', async ({page, openAs}) => {
  const {giftCard, share, accountInfoScreen} = en_us;
  // Passes the bank's answer on without its code: a field set to undefined is left out when JSON
  // is written. The route has to stand before the purchase is made.
  await page.route(/issueNewCard/, async route => {
    const answer = await route.fetch();
    const issued = (await answer.json()) as object;
    await route.fulfill({response: answer, json: {...issued, token: undefined}});
  });
  await openAs('sara', 'en_us');
  await design(page, 'en_us');
  await page.getByRole('dialog').getByRole('tab', {name: accountInfoScreen.deposits}).click();
  await sheetButton(page).click();
  await sheetButton(page).click();
  await expect(page.getByRole('heading', {name: giftCard.successPurchase})).toBeVisible();
  await button(page, giftCard.shareGiftCardToken).click();
  await button(page, share.text).click();
  // The purchase brought no code, so the one read here came with the sharing. The shared text must
  // hold the same one.
  const code = await readCode(page, en_us);
  await expect(shareSheet(page, en_us)).toContainText(`${giftCard.tokenNumber}: ${code}`);
});

test('a code that has expired is renewed before the card is shared, and no way leads back to it', async ({
  page,
  openAs,
  order,
}) => {
  const {exceptions, giftCard, share, general} = en_us;
  // The page's clock is taken over before the app opens, because the returns near the end of this
  // test move it forward.
  await page.clock.install();
  await openAs('sara', 'en_us');
  await button(page, 'Gift cards').click();
  await button(page, giftCard.myGifts).click();
  // Issued 12 days ago; its code was good for seven.
  const details = page.getByRole('button', {name: giftCard.giftCardDetails, exact: true}).nth(2);
  await details.click();
  const expired = await readCode(page, en_us);
  // This renewal loses its answer, so the app cannot know which code is good now. It has to say so
  // and may not share the old one.
  await order({next: {call: 'regenerateToken', outcome: 'answerLost'}});
  await button(page, giftCard.shareGiftCardToken).click();
  const notice = page.getByText(exceptions.activationCode.outcomeUnknown);
  await expect(notice).toBeVisible();
  // Holds the second renewal until `letGo` is called, which leaves time to look at the progress
  // bar and to try another press.
  const letGo = await holdAnswers(page, '**/regenerateToken');
  await button(page, giftCard.shareGiftCardToken).click();
  // While one new code is on its way, no second one can be ordered: only one of them would be good.
  await expect(page.getByRole('progressbar')).toBeVisible();
  // `force` skips Playwright's wait for the element to be ready for a click; the press is meant to
  // come while the app is blocking it.
  await page.getByText(giftCard.updateTokenNumber).click({force: true});
  letGo();
  await expect(notice).toHaveCount(0);
  await button(page, share.text).click();
  const shared = shareSheet(page, en_us);
  await expect(shared).toContainText(`${giftCard.tokenNumber}: `);
  await expect(shared).not.toContainText(expired);
  await shared.getByRole('button', {name: 'close'}).click();
  await page.getByLabel('modal_close_button').click();

  // Remembered to tell the next renewal from the one just shared.
  const sent = await readCode(page, en_us);
  await button(page, giftCard.updateTokenNumber).click();
  await page.getByRole('textbox', {name: giftCard.givenMobileNumber}).fill('09127306418');
  await button(page, giftCard.confirm).click();
  await expect.poll(() => readCode(page, en_us)).not.toBe(sent);
  const renewed = await readCode(page, en_us);
  // The list can't be loaded again, so the app must have remembered the new code.
  await page.route('**/purchasedCardsReport', route => route.abort());
  await button(page, general.back).click();
  await details.click();
  expect(await readCode(page, en_us)).toBe(renewed);

  // On another phone the card gets one more code, and is then given to somebody whom the list's filter leaves out.
  const comeBack = () => leaveAndComeBack(page, () => page.clock.fastForward('10:00'));
  // Puts another code in place of the renewed one in the bank's list. Playwright tries the route
  // added last first, so this one takes over from the route that aborts.
  await page.route('**/purchasedCardsReport', async route => {
    const response = await route.fetch();
    await route.fulfill({response, body: (await response.text()).replace(renewed, '11112222')});
  });
  // The page's clock jumps ten minutes ahead during the absence. The other code can come into
  // sight only if the list has been loaded anew.
  await comeBack();
  await expect.poll(() => readCode(page, en_us)).toBe('11112222');
  // Takes precedence in its turn and leaves the list empty, so the open card must give way to the
  // message that there are none.
  await page.route('**/purchasedCardsReport', route => route.fulfill({json: {purchasedGiftCards: []}}));
  await comeBack();
  await expect(page.getByText(giftCard.noData)).toBeVisible();
});
