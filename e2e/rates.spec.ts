/*
 * Opens the app in Persian and in English and reaches the deposit rates through one button, with
 * no login step before it.
 */
import {expect, test} from './fixtures';

for (const [language, entry, text] of [
  ['fa_ir', 'نرخ سود', 'بلندمدت یک‌ساله'],
  ['en_us', 'Deposit rates', 'Long-term, one year'],
] as const)
  test(`${language}: anybody can read what the bank pays for a deposit`, async ({page, open}) => {
    await open('narvan', language);
    await page.getByRole('button', {name: entry, exact: true}).click();
    await expect(page.getByText(text)).toBeVisible();
  });
