/*
 * Runs the iOS app on a `Phone` object instead of in a browser page: the tests press and find
 * things by their text, send native events and read what the phone has said or kept. The first two
 * get a phone from the fixture. The last builds its own, aimed at a small local server that
 * redirects whatever it is asked.
 */
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {passwordOf, words} from './logIn';
import {codeFor, expect, logIn, speakEnglish, test} from './phone/journey';
import {Phone} from './phone/Phone';
import {en_us, fa_ir} from './texts';

const {
  accountInfoScreen,
  drawer,
  exceptions,
  general,
  homeScreen,
  login,
  settingMenus,
  share,
  topUp,
  transfer,
} = en_us;

test.use({system: 'ios'});

test('the first day on an iPhone: the login, every main screen, and Touch ID for the next time', async ({
  phone,
}) => {
  const SARA = 'Sara Mohammadi';
  await logIn(phone);
  await phone.find(SARA);
  // Each press works on the screen that the one before it opened, so the order of the names in
  // these lists matters.
  for (const name of ['Deposits', accountInfoScreen.transactions, accountInfoScreen.debitTransaction])
    await phone.press(name);
  for (const name of [general.close, general.back]) await phone.press(name);
  for (const name of ['Cards', 'Copy Card', share.share, transfer.iban, 'modal_close_button', general.back])
    await phone.press(name);
  for (const name of ['Top-up', topUp.getSimFromContact, 'Ali', general.back]) await phone.press(name);

  for (const name of [general.more, drawer.widgetStore]) await phone.press(name);
  const {props} = await phone.findWhere(({kind}) => kind === 'RNCWebView', 'the store’s page');
  // Without it, the store wouldn't find the token in the form.
  const type = {name: 'Content-Type', value: 'application/x-www-form-urlencoded'};
  expect(props.newSource).toMatchObject({method: 'POST', headers: [type]});
  await phone.press(homeScreen.backToHomeScreen);

  for (const name of [general.more, drawer.setting, settingMenus.enableFingerPrint.title])
    await phone.press(name);
  await phone.find(login.deActive);
  // The switch is turned by sending its native change event with the new value. Activation then
  // asks for the password before the finger.
  await phone.happen('RCTSwitch', 'topChange', {value: true});
  await phone.type(login.password, passwordOf('sara'));
  await phone.press(login.activate);
  await phone.showFinger();
  await phone.find(login.active);
  // After the restart no password is typed: the finger alone must bring the customer's name back.
  phone.restart();
  await phone.showFinger();
  await phone.find(SARA);
  // Touch ID must work without the password itself being among the secrets kept on the phone.
  expect([...phone.kept.secrets.values()]).not.toContain(passwordOf('sara'));
});

test('whoever can’t see the screen hears that the password was wrong, once after each press', async ({
  phone,
}) => {
  // Reads all announcements since the start, so the second check expects two entries. Comparing
  // whole lists catches both a repeated announcement and one left out because its text hasn't
  // changed.
  const said = () => phone.events.filter(event => event.startsWith('Said: '));
  const refusal = `Said: ${general.error}\n${exceptions.login.invalid_credential_error}`;
  await speakEnglish(phone);
  await phone.press(words.en_us.login);
  await phone.type('login_form_username_textInput', 'sara');
  await phone.type('login_form_password_textInput', 'wrong');
  await phone.press('confirm_button');
  await expect.poll(said).toEqual([refusal]);
  await phone.openKeyboard();
  await phone.press('confirm_button');
  await expect.poll(said).toEqual([refusal, refusal]);
});

test('wherever a server redirects an iPhone, nothing of the customer goes there', async () => {
  const asked: (string | undefined)[] = [];
  const server = createServer(({url}, response) => {
    // Notes every path asked for. A client that followed the redirect would add /elsewhere here.
    asked.push(url);
    response.writeHead(302, {Location: '/elsewhere'}).end();
  }).listen(0, '127.0.0.1');
  // `listen` finishes later, and the port, chosen by the system because 0 was given, can't be read
  // before that.
  await expect.poll(() => server.listening).toBe(true);
  const {port} = server.address() as AddressInfo;
  const phone = new Phone(codeFor('ios'), () => `http://127.0.0.1:${port}/bank`, 'ios');
  // The offer to try again shows that the app has given up on the answer, so the paths can be
  // judged.
  await phone.find(fa_ir.general.tryAgain);
  phone.turnOff();
  server.close();
  // The set drops repeats, so the app may ask for /bank more than once, but no other path may
  // appear.
  expect([...new Set(asked)]).toEqual(['/bank']);
});
