/*
 * Tries the input controls one by one on the pages of a gallery, which opens before each test;
 * `show` then turns to the page wanted. Tests that need the bank answer its calls with
 * `page.route`, so they decide what arrives and when it fails. Several pages have a status element
 * with the value the form has received, and the tests compare it with what the control displays.
 * The date and choice tests run once per language.
 */
import type {Page} from '@playwright/test';
import {expect, test, turnTo} from './fixtures';
import {en_us as en, fa_ir as fa} from './texts';

interface BranchRequest {
  length: number;
  offset: number;
  searchText?: string;
}

/**
 * The codes run from 1000 to 1056, so a search for 1056 finds exactly one branch.
 */
const BRANCHES = Array.from({length: 57}, (_, index) => ({
  name: `Branch ${index}`,
  code: String(1000 + index),
}));

const show = async (page: Page, name: string, language: 'en' | 'fa' = 'en') => {
  await turnTo(page, `${language}/${name}`);
};

test.beforeEach(({open}) => open('gallery'));

test('a list goes on at its end, and says what is missing and what there is not', async ({page}) => {
  // The route handler reads this flag at each request, so the test can cut the connection and
  // restore it without a new route.
  let isAway = true;
  await page.route('**/branch/list', route => {
    const {offset, length, searchText = ''} = route.request().postDataJSON() as BranchRequest;
    if (isAway) return route.abort();
    const found = BRANCHES.filter(({code}) => code.includes(searchText));
    return route.fulfill({
      json: {branches: found.slice(offset, offset + length), totalRecordCount: found.length},
    });
  });
  await show(page, 'branches');
  const again = page.getByRole('button', {name: en.general.tryAgain});
  await expect(again).toBeVisible();
  isAway = false;
  await again.click();
  // The wheel scrolls whatever lies under the mouse, so the pointer has to be over the list first.
  await page.getByText('Branch 0 1000').hover();
  // Now the first items are there and the next ones fail: the list has to offer the retry at its
  // end too.
  isAway = true;
  await page.mouse.wheel(0, 2000);
  await expect(again).toBeVisible();
  isAway = false;
  await again.click();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText('Branch 19 1019')).toBeVisible();
  // No code contains an x, so the bank answers with an empty list and a total of 0. That is a
  // different message from the one for a failed call.
  await page.getByRole('textbox', {name: en.general.search}).fill('x');
  await expect(page.getByText(en.messages.noItemToShow)).toBeVisible();
  await page.getByRole('button', {name: en.general.erase}).click();
  await expect(page.getByText('Branch 0 1000')).toBeVisible();
});

test('a branch is found among all that the bank lists page by page', async ({page}) => {
  const requests: BranchRequest[] = [];
  await page.route('**/branch/list', route => {
    const request = route.request().postDataJSON() as BranchRequest;
    requests.push(request);
    const {offset, length, searchText = ''} = request;
    // The filter sees each branch as a word and its code, so a search text with both finds a
    // branch only if the letters, digits and spaces match exactly.
    const found = BRANCHES.filter(({code}) => `کیش ${code}`.includes(searchText));
    return route.fulfill({
      json: {branches: found.slice(offset, offset + length), totalRecordCount: found.length},
    });
  });
  await show(page, 'pickers');
  const field = page.getByRole('button', {name: en.bpms.branch, exact: true}).first();
  const sheet = page.getByRole('dialog');
  // The second click of a double click must not open a second sheet.
  await field.dblclick();
  await expect(sheet).toHaveCount(1);
  await sheet.getByText('Branch 0-1000').hover();
  await page.mouse.wheel(0, 2000);
  // Compares the whole list of requests, so an extra one fails as well. Offset 10 plus length 50
  // reaches past the 57 branches: the second answer brings the remaining 47 and the list is
  // complete.
  await expect
    .poll(() => requests)
    .toEqual([
      {offset: 0, length: 10},
      {offset: 10, length: 50},
    ]);

  await sheet.getByRole('button', {name: en.general.search}).click();
  // Typed with Arabic forms of two letters, Persian digits and a space at the end. The request
  // below must carry the Persian letters, Latin digits and no trailing space.
  await sheet.getByRole('textbox').pressSequentially('كيش ۱۰۵۶ ');
  await sheet.getByRole('button', {name: 'Branch 56-1056'}).click();
  // Skips the two requests made by scrolling. Just one may follow, although the text was typed key
  // by key.
  expect(requests.slice(2)).toEqual([{offset: 0, length: 50, searchText: 'کیش 1056'}]);
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('button', {name: `${en.bpms.branch}: Branch 56`})).toBeVisible();
});

test('a card is chosen with its balance of the moment, or typed', async ({page}) => {
  await page.route('**/deposit/list/lite', route => {
    const deposit = {depositNumber: '1001-20-300400-1', balance: {withdrawable: 555_000, total: 555_000}};
    return route.fulfill({json: {depositList: [{deposit}]}});
  });
  await show(page, 'accountPickers');
  const field = page.getByRole('button', {name: en.transfer.card, exact: true}).first();
  const sheet = page.getByRole('dialog');
  await field.dblclick();
  await expect(sheet).toHaveCount(1);
  // The balance comes from the routed answer, so a button with 555,000 exists once that answer has
  // been joined to the card.
  await sheet.getByRole('button', {name: '555,000'}).click();
  await expect(sheet).toHaveCount(0);
  await page.getByRole('button', {name: `${en.transfer.card}: 9097 0100 0000 1013`}).click();
  // The card already chosen can't be chosen again, so its button is disabled when the sheet opens
  // a second time.
  await expect(sheet.getByRole('button', {name: '555,000'})).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);

  const typed = page.getByRole('textbox', {name: en.transferReport.destinationCard});
  await typed.click();
  await typed.pressSequentially('۶۰۳۷');
  // Persian digits turn into Latin ones while typing, both in the box and in the value that the
  // form receives.
  await expect(typed).toHaveValue('6037');
  await expect(page.getByRole('status').last()).toHaveText('6037');
});

test('the generator opens by fingerprint; the back button closes only the question for it', async ({
  page,
}) => {
  await show(page, 'generatedCodes');
  const code = page.getByLabel(en.paymentScreen.constraints.otpCounter, {exact: true});
  await page.getByRole('button', {name: 'Get One-time password via OTP generator'}).click();
  const question = page.getByRole('dialog', {name: en.homeScreen.fingerPrintLogin});
  await expect(question.first()).toBeVisible();
  // Escape stands for the back button. If it closed more than the question, the button pressed
  // next would no longer be on the page.
  await page.keyboard.press('Escape');
  await expect(question).toHaveCount(0);

  await page.getByRole('button', {name: en.biometricType.fingerPrint}).click();
  // A finger that doesn't match leaves the question open with a message, so the matching one can
  // follow without asking again.
  await page.getByLabel('sensor_no_match').click();
  await expect(question.getByText(en.exceptions.biometrics.fingerprint.AuthenticationNotMatch)).toBeVisible();
  await page.getByLabel('sensor_match').click();
  // The code isn't known beforehand, so its form is checked: exactly six digits.
  await expect(code).toHaveValue(/^\d{6}$/);
});

for (const [language, texts] of Object.entries({en, fa}))
  test(`a date is turned to, and never leaves its month (${language})`, async ({page}) => {
    await show(page, 'dates', language as 'en' | 'fa');
    const {calendarMonths, general, bpms} = texts;
    // Indexes 5 and 6 are the sixth and seventh months of the Jalali calendar. The sixth has 31
    // days and the seventh 30, which makes the 31st the day to test with.
    const [shahrivar, mehr] = calendarMonths.jalali.slice(5) as [string, string];
    const field = (text: string) => page.getByRole('button', {name: `${bpms.calendar}: ${text}`});
    const sheet = page.getByRole('dialog');
    const wheel = (label: string) => sheet.getByRole('spinbutton', {name: label});
    const press = (name: string) => sheet.getByRole('button', {name}).click();

    await field(`31/${shahrivar}/1403`).dblclick();
    await expect(sheet).toHaveCount(1);
    // Moves the year and then cancels. When the sheet opens again below, it must show 1403, so the
    // change was dropped.
    await wheel(general.year).press('ArrowDown');
    await press(general.cancel);
    await expect(sheet).toHaveCount(0);

    await field(`31/${shahrivar}/1403`).click();
    await expect(wheel(general.year)).toHaveAttribute('aria-valuetext', '1403');
    await wheel(general.month).getByText(mehr).click();
    // Day 31 doesn't exist in the month just chosen, so the day wheel has to fall back to 30.
    await expect(wheel(general.days)).toHaveAttribute('aria-valuetext', '30');
    await wheel(general.year).hover();
    // A scroll of 44 pixels moves the wheel by one row, from 1403 to 1404.
    await page.mouse.wheel(0, 44);
    await expect(wheel(general.year)).toHaveAttribute('aria-valuetext', '1404');
    await press(general.confirm);
    await expect(field(`30/${mehr}/1404`)).toBeVisible();

    // The picker of an empty field begins with today. Confirming tells the form that date.
    await page.getByRole('button', {name: general.month}).first().click();
    await press(general.confirm);
    const now = new Date();
    // `getMonth` counts from 0, hence the 1 added; padding turns 3 into 03. The status shows
    // Gregorian dates even where the picker shows Jalali ones: 30 Mehr 1404 is 2025-10-22.
    const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()]
      .map(part => String(part).padStart(2, '0'))
      .join('-');
    await expect(page.getByRole('status')).toHaveText(`2025-10-22 2024-03-05 ${today}`);
  });

for (const [language, texts] of Object.entries({en, fa}))
  test(`one of a few options is chosen, and an amount (${language})`, async ({page}) => {
    await show(page, 'fixedChoices', language as 'en' | 'fa');
    const {general, loan, giftCard, currency, bpms} = texts;
    const sheet = page.getByRole('dialog');
    const confirm = page.getByRole('button', {name: general.confirm});
    // Confirming the empty form brings up the message that must vanish below as soon as an option
    // is chosen, without another confirmation.
    await confirm.click();
    await expect(page.getByText(bpms.exceptions.required)).toBeVisible();

    await page.getByRole('button', {name: loan.status}).first().dblclick();
    await expect(sheet).toHaveCount(1);
    await sheet.getByRole('button', {name: general.search}).click();
    await sheet.getByRole('textbox').fill(loan.loanStatus.ACTIVE);
    // Waits until the search has narrowed the options to one. With several left, the click below
    // would fail for matching more than one element.
    await expect(sheet.getByRole('radio')).toHaveCount(1);
    await sheet.getByRole('radio').click();
    await expect(page.getByText(bpms.exceptions.required)).toHaveCount(0);

    const amount = page.getByRole('textbox', {name: giftCard.chooseAmount}).first();
    await amount.fill('1234567');
    await expect(amount).toHaveValue('1,234,567');
    await page.getByRole('button', {name: giftCard.chooseAmount}).first().click();
    // Takes the second amount on offer, which replaces the one typed before.
    await sheet.getByRole('radio', {name: currency.IRR}).nth(1).click();
    await expect(amount).toHaveValue('1,000,000');
    await confirm.click();
    // The separators belong to the display: the form receives 1000000 as a number.
    await expect(page.getByRole('status')).toHaveText('["ACTIVE",1000000]');
  });

test('a picture is chosen, also on the second page', async ({page}) => {
  await show(page, 'pictures');
  // An exact name keeps '2' from matching any longer name that contains it.
  const picture = (name: string) => page.getByRole('radio', {name, exact: true});
  for (const [name, chosen] of [
    ['2', 'sky'],
    ['5', 'rain'],
  ] as const) {
    await picture(name).click();
    await expect(page.getByRole('status')).toHaveText(`data:image/png;base64, ${chosen} colour of ${chosen}`);
    // The locator must match a single element, so this also fails if the earlier picture stays
    // checked beside the new one.
    await expect(page.getByRole('radio', {checked: true})).toHaveAccessibleName(name);
  }
});
