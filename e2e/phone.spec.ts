import {readFileSync} from 'node:fs';
import path from 'node:path';
import {SERVER_URL} from '../builds/narvan.json';
import en from '../src/i18n/en_us';
import fa from '../src/i18n/fa_ir';
import {scriptIn} from '../tools/exportApp';
import {expect, test as base} from './fixtures';
import {passwordOf, words} from './logIn';
import {Phone} from './phone/Phone';

const test = base.extend<{phone: Phone}>({
  phone: async ({bank}, provide) => {
    const code = readFileSync(scriptIn(path.resolve(__dirname, '../dist/android/android')), 'utf8');
    const phone = new Phone(code, address => address.replace(SERVER_URL, `${bank.address}/`));
    await provide(phone);
    phone.turnOff();
    expect(phone.faults).toEqual([]);
  },
});

const {drawer, general, messages, settingMenus, share, transfer} = en;

/** From the home screen through every other one; each button has to be there when its turn comes. */
const WALK = [
  ...['Deposits', 'Copy Deposit', general.back],
  ...['Cards', 'Copy Card', share.share, transfer.iban, 'modal_close_button', general.back],
  ...[general.more, 'Messages from the bank', general.back],
  ...[general.more, drawer.setting],
  ...[
    settingMenus.changePassword,
    settingMenus.changeSecondPassword,
    settingMenus.enableFingerPrint,
    settingMenus.changeUsername,
    settingMenus.checkUpdate,
    settingMenus.calendar,
  ].flatMap(({title}) => [title, general.back]),
  general.back,
];

test('on Android: the first start, another language, the login, every main screen, and the way out', async ({
  phone,
}) => {
  for (const name of [fa.general.settings, fa.login.changeLanguage, 'English']) await phone.press(name);

  await phone.press(words.en_us.login);
  await phone.type('login_form_username_textInput', 'sara');
  await phone.type('login_form_password_textInput', passwordOf('sara'));
  await phone.press('confirm_button');
  await phone.find('Activation to login with Fingerprint');
  await phone.press('confirm_button');

  for (const name of WALK) await phone.press(name);

  await phone.find('Deposits');
  phone.pressBack();
  await phone.find(messages.confirmExit);
  phone.pressBack();
  await phone.find(words.en_us.login);
  expect(phone.events.map(event => event.split(':')[0])).toEqual([
    'Asked',
    'Copied',
    'Copied',
    'Shared',
    'Closed',
  ]);
});
