import {expect, test} from './fixtures';
import {logIn, speak} from './logIn';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {fa_ir, en_us};
const WORDS = {
  fa_ir: {entry: 'رسیدها', service: 'پرداخت قبض'},
  en_us: {entry: 'Receipts', service: 'Bill payment'},
};

for (const language of ['fa_ir', 'en_us'] as const) {
  const {general, receipt, share} = TEXTS[language];
  const {entry, service} = WORDS[language];

  test(`${language}: the bank's receipt for a bill is found, read and shared`, async ({page, open}) => {
    await speak(page, language);
    await open('narvan');
    await logIn(page, 'sara', language);
    await button(page, entry).click();
    await expect(page.getByText(receipt.total).first()).toBeVisible();
    await button(page, general.search).click();
    await button(page, receipt.reportServices).click();
    await page.getByRole('radio', {name: service}).click();
    await button(page, general.search).click();
    const rows = page.getByRole('button', {name: service}).filter({visible: true});
    await rows.first().click();
    await expect(page.getByText(receipt.statusLabel).filter({visible: true})).toBeVisible();
    await page.getByRole('button', {name: share.share}).filter({visible: true}).click();
    await expect(button(page, share.text)).toBeVisible();
  });
}
