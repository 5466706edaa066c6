/*
 * Drives the IBAN calculator in a browser in both languages, without logging in. The expected
 * deposit number and IBAN come from the sandbox bank's own customer data, so the test compares the
 * app's answer with that source. One test walks through a refused number, a correct one, copying,
 * saving, a reload and deletion. Each step leans on the state the one before it has left.
 */
import type {Page} from '@playwright/test';
import {Customers} from '../bank/customers';
import {OWN_BANKS} from '../bank/data/ownBanks';
import {expect, test} from './fixtures';
import {button, sheetButton} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const ENTRIES = {fa_ir: 'محاسبه شبا', en_us: 'IBAN calculator'};
const {deposits} = new Customers(OWN_BANKS.narvan).find('sara')!;
const {number, iban} = deposits[0]!;

/**
 * The form has one box for each part between hyphens, so a number such as 1001-20-300400-1 fills
 * boxes 0 to 3. `fill` replaces what a box holds, which is why a second call needs no clearing.
 */
const calculate = async (page: Page, depositNumber: string) => {
  const form = page.getByLabel('calculate_iban_screen');
  for (const [index, part] of depositNumber.split('-').entries())
    await form.getByRole('textbox').nth(index).fill(part);
  await form.getByLabel('main_button').click();
};

for (const language of ['fa_ir', 'en_us'] as const) {
  const {calculateIban, contact, general} = TEXTS[language];

  test(`${language}: an IBAN is worked out before login, copied, saved and deleted`, async ({
    page,
    context,
    open,
  }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await open('narvan', language);
    await button(page, ENTRIES[language]).click();

    // Swaps the first four characters for 9999 and leaves the rest, hyphens included, as it is.
    await calculate(page, number.replace(/^..../, '9999'));
    await expect(page.getByText(calculateIban.exceptions.invalid_traditional_number_error)).toBeVisible();
    await calculate(page, number);
    await page.getByLabel('iban_info_form').getByRole('button', {name: general.copy}).click();
    // The clipboard is written asynchronously, so it is polled until it holds the IBAN.
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(iban);

    const saved = page.getByLabel('saved_iban_row_0');
    await page.getByLabel('save_button').click();
    await page.getByRole('textbox', {name: 'iban_name'}).fill('Salary');
    await sheetButton(page).click();
    await expect(saved).toContainText('Salary');
    await page.getByLabel('back_button').click();

    // What is saved already can't be saved again, not even after a new start.
    await page.reload();
    await button(page, ENTRIES[language]).click();
    await expect(saved).toContainText('Salary');
    await calculate(page, number);
    // Waits for the result before looking for the save button: a count of zero would also hold
    // while nothing has been drawn yet.
    await expect(page.getByLabel('back_button')).toBeVisible();
    await expect(page.getByLabel('save_button')).toHaveCount(0);
    await page.getByRole('button', {name: `${contact.delete} Salary`}).press('Enter');
    await expect(saved).toHaveCount(0);
  });
}
