import {expect, test} from './fixtures';
import {speak} from './logIn';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const WORDS = {
  fa_ir: {list: 'شعبه‌ها', search: 'ونک', branch: 'میدان ونک', address: /ملاصدرا/},
  en_us: {list: 'Branches', search: 'vanak', branch: 'Vanak Square', address: /Mollasadra/},
};

for (const language of ['fa_ir', 'en_us'] as const) {
  const {branch, exceptions, general} = TEXTS[language];
  const words = WORDS[language];

  test(`${language}: a branch is searched in the list, also after the bank was out of reach`, async ({
    page,
    open,
    order,
  }) => {
    await speak(page, language);
    await open('narvan');
    await button(page, words.list).click();
    await expect(page.getByText(words.branch)).toBeVisible();

    await button(page, general.search).click();
    const search = page.getByRole('search').getByRole('textbox');
    await search.fill('nowhere');
    await expect(page.getByText(branch.emptyBranchList)).toBeVisible();
    await order({next: {call: 'branch/list', outcome: {key: 'general_error'}}});
    await search.fill(words.search);
    await expect(page.getByText(exceptions.general_error)).toBeVisible();
    await button(page, general.tryAgain).click();
    await page.getByText(words.branch).click();
    await expect(page.getByText(words.address)).toBeVisible();
    await button(page, general.close).click();
    await expect(page.getByText(words.branch)).toBeVisible();
  });
}
