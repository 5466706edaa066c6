import type {Page} from '@playwright/test';
import {expect, test, turnTo} from './fixtures';
import {typePassword} from './logIn';
import {en_us as en, fa_ir as fa} from './texts';

const link = 'https://mobile.narvan.example/packages/narvan.apk';
const list = {global: ['Everybody sees this'], aPermissionOfOthers: ['Others see this']};

const show = async (page: Page, language: string) => {
  await turnTo(page, `${language}/updates`);
};

for (const [language, texts] of Object.entries({en, fa})) {
  test.describe(`in ${language}`, () => {
    const sheet = (page: Page) => page.getByRole('dialog', {name: texts.update.modalTitle});
    const press = (page: Page, name: string) => sheet(page).getByRole('button', {name, exact: true}).click();
    const messageOf = (text: string) => text.replace('{0}', texts.general.application);

    test('a compulsory update leaves two ways: to install it, or to leave', async ({page, open, order}) => {
      await order({update: {forceUpdate: true, link, list}});
      await open('gallery');
      await show(page, language);
      await expect(sheet(page)).toContainText(messageOf(texts.update.forceUpdateMessage));
      await expect(sheet(page)).toContainText('Everybody sees this');
      await expect(sheet(page)).not.toContainText('Others see this');

      await page.mouse.click(5, 5);
      const download = page.waitForEvent('download');
      await press(page, texts.update.update);
      await expect(sheet(page).getByRole('progressbar')).toBeVisible();
      expect((await download).suggestedFilename()).toBe('update.apk');

      await press(page, texts.general.closeApplication);
      await expect(page).toHaveURL(/closed/);
    });

    test('an optional update can wait; a foreign package is refused', async ({page, open, order}) => {
      await order({update: {forceUpdate: false, link, list}, packageSigner: 'somebody'});
      await open('gallery');
      await show(page, language);
      await expect(sheet(page)).toContainText(messageOf(texts.update.normalUpdateMessage));
      await press(page, texts.update.update);
      await expect(page.getByText(texts.update.notGenuine)).toBeVisible();

      await press(page, texts.update.notNow);
      await expect(sheet(page)).toBeHidden();
    });
  });
}

test('a download can be given up', async ({page, open, order}) => {
  await order({update: {forceUpdate: false, link}});
  await open('gallery');
  await show(page, 'en');
  await expect(page.getByRole('dialog')).toBeVisible();
  await order({trouble: 'silence'});
  await page.getByRole('button', {name: en.update.update, exact: true}).click();
  await page.getByRole('button', {name: en.general.cancel}).click();
  await expect(page.getByRole('button', {name: en.update.notNow})).toBeVisible();
  await expect(page.getByText(en.update.failed)).toBeHidden();
});

for (const [name, address] of Object.entries({
  'that is not encrypted': link.replace('https', 'http'),
  'under which there is nothing': 'https://mobile.narvan.example/nothing.apk',
}))
  test(`a link ${name} fails, and says so`, async ({page, open, order}) => {
    await order({update: {forceUpdate: true, link: address}});
    await open('gallery');
    await show(page, 'en');
    await page.getByRole('button', {name: en.update.update, exact: true}).click();
    await expect(page.getByText(en.update.failed)).toBeVisible();
    await expect(page.getByRole('button', {name: en.update.update, exact: true})).toBeVisible();
  });

test.describe('the bank begins to demand an update', () => {
  const demand = {forceUpdate: true, link, list};
  const prompt = (page: Page) => page.getByRole('dialog', {name: en.update.modalTitle});

  test('before the second step of a login', async ({page, open, order}) => {
    await open('narvan', 'en_us');
    await typePassword(page, 'navid', undefined, 'en_us');
    await expect(page.getByRole('textbox', {name: 'Security code'})).toBeVisible();
    await order({update: demand});
    await page.getByLabel('modal_close_button').click();
    await expect(prompt(page)).toContainText('Everybody sees this');
  });

  test('with the answer to anything: one prompt takes the place of what was open', async ({page, open}) => {
    await open('narvan', 'en_us');
    await page.route('**/login/signin', route => route.fulfill({json: {update: demand}}));
    await typePassword(page, 'sara', undefined, 'en_us');
    await expect(prompt(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(1);
  });
});
