import configuration from '../builds/narvan.json';
import texts from '../src/i18n/en_us';
import {expect, test} from './fixtures';
import {speak, words} from './logIn';

for (const build of ['narvan', 'sepidar', 'baran'] as const) {
  test(`${build} begins with its splash screen`, async ({page, open}) => {
    await open(build);
    await expect(page.getByLabel('splash_screen')).toBeVisible();
    await expect(page.getByText(configuration.APP_VERSION_NAME)).toBeVisible();
  });
}

test('session, configuration and permissions are asked for one after the other', async ({
  page,
  open,
  ask,
}) => {
  await open('narvan');
  await expect.poll(() => ask<string[]>('requests')).toHaveLength(3);
  expect(await ask('requests')).toEqual([
    'GET login/session',
    'GET config/mobileBank',
    'GET customers/permissions',
  ]);
  await expect(page.getByRole('button', {name: words.fa_ir.login})).toBeVisible();
});

test.describe('the app stays usable, and says what is wrong', () => {
  const login = words.en_us.login;

  test.beforeEach(({page}) => speak(page, 'en_us'));

  test('when the bank is away', async ({page, open, bank}) => {
    await bank.close();
    await open('narvan');
    await expect(page.getByText(texts.exceptions.general_unknown).first()).toBeVisible();
    await expect(page.getByRole('button', {name: texts.general.tryAgain})).toBeVisible();
    await expect(page.getByRole('button', {name: login})).toBeEnabled();
  });

  test('when the phone is offline', async ({page, open, context}) => {
    await open('narvan');
    await expect(page.getByRole('button', {name: login})).toBeVisible();
    await context.setOffline(true);
    await page.getByRole('button', {name: login}).click();
    await page.getByLabel('login_form_username_textInput').fill('sara');
    await page.getByLabel('login_form_password_textInput').fill('whatever');
    await page.getByLabel('confirm_button').click();
    await expect(page.getByRole('alert')).toContainText(texts.exceptions.noConnection);
  });

  test('when the bank is slow', async ({page, open, order}) => {
    await order({delay: 1500});
    await open('narvan');
    await expect(page.getByRole('button', {name: login})).toBeEnabled();
    await expect(page.getByText('Digital signature')).toBeVisible();
  });

  test('when it demands an update', async ({page, open, order, ask}) => {
    await order({update: {forceUpdate: true, link: 'https://store.example/app', list: {}}});
    await open('narvan');
    const prompt = page.getByRole('dialog', {name: texts.update.modalTitle});
    await expect(prompt.getByRole('button', {name: texts.update.update, exact: true})).toBeVisible();
    expect(await ask('requests')).toEqual(['GET login/session']);
  });
});
