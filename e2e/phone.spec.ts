import {readFileSync} from 'node:fs';
import path from 'node:path';
import {runInNewContext} from 'node:vm';
import {widgets} from '../bank/data/widgets';
import {SERVER_URL} from '../builds/narvan.json';
import {scriptIn} from '../tools/exportApp';
import {expect, test as base} from './fixtures';
import {passwordOf, words} from './logIn';
import {CACHE} from './phone/fileSystem';
import {ownNotification, startedWith} from './phone/openedNotification';
import {Phone} from './phone/Phone';
import {en_us, fa_ir} from './texts';

const test = base.extend<{phone: Phone}>({
  phone: async ({bank}, provide) => {
    const code = readFileSync(scriptIn(path.resolve(__dirname, '../dist/android/android')), 'utf8');
    const phone = new Phone(code, address => address.replace(SERVER_URL, `${bank.address}/`));
    await provide(phone);
    phone.turnOff();
    expect(phone.faults).toEqual([]);
  },
});

const {
  accountInfoScreen,
  drawer,
  exceptions,
  general,
  homeScreen,
  login,
  messages,
  paymentScreen,
  settingMenus,
  share,
  topUp,
  transfer,
  update,
} = en_us;

/** What is pressed, one after the other, and what then shows there alone. */
type Way = [pressed: string[], shown: string];

const FROM_HOME: Way[] = [
  [
    ['Deposits', accountInfoScreen.transactions, accountInfoScreen.debitTransaction, general.close],
    'Copy Deposit',
  ],
  [
    [
      'Cards',
      'Copy Card',
      ...[share.share, transfer.iban, 'modal_close_button'],
      // This build has no scanner.
      ...[general.more, accountInfoScreen.addCard, paymentScreen.scanCard, 'modal_close_button'],
    ],
    exceptions.card_scanner_error,
  ],
  [[general.more, 'Messages from the bank'], exceptions.entity_not_found_error],
  [['Top-up', topUp.getSimFromContact, 'Ali'], '20,000 Rial'],
];

const FROM_SETTINGS: Way[] = [
  [[settingMenus.changePassword.title], 'new_password'],
  [[settingMenus.changeSecondPassword.title], 'new_password'],
  [[settingMenus.changeUsername.title], 'new_username'],
  [[settingMenus.enableFingerPrint.title], login.deActive],
  [[settingMenus.checkUpdate.title], update.usingLastVersion],
  [[settingMenus.calendar.title], login.jalali],
];

/** Each way and back, from a screen that alone shows `start`. */
const walk = async (phone: Phone, start: string, ways: Way[]): Promise<void> => {
  for (const [pressed, shown] of ways) {
    for (const name of pressed) await phone.press(name);
    await phone.find(shown);
    phone.pressBack();
    await phone.find(start);
  }
};

/** So begins the report of a script. */
const RAN = 'Ran in the page: ';

/** In English, which the phone doesn't begin with. */
const logIn = async (phone: Phone): Promise<void> => {
  for (const name of [fa_ir.general.settings, fa_ir.login.changeLanguage, 'English']) await phone.press(name);

  await phone.press(words.en_us.login);
  await phone.type('login_form_username_textInput', 'sara');
  await phone.type('login_form_password_textInput', passwordOf('sara'));
  await phone.press('confirm_button');
  await phone.find('Activation to login with Fingerprint');
  await phone.press('confirm_button');
};

test('the first day on an Android phone: another language, the login, every main screen', async ({phone}) => {
  await logIn(phone);
  await walk(phone, 'Digital signature', FROM_HOME);
  for (const name of [general.more, drawer.setting]) await phone.press(name);
  await walk(phone, settingMenus.calendar.description, FROM_SETTINGS);
  phone.pressBack();

  await phone.find('Digital signature');
  phone.pressBack();
  await phone.find(messages.confirmExit);
  phone.pressBack();
  await phone.find(words.en_us.login);
  const kinds = phone.events.map(event => event.split(':')[0]);
  expect(kinds).toEqual(['Asked', 'Copied', 'Shared', 'Asked', 'Closed']);
});

test('a code that a widget’s page wants reaches that page, as it is, and no other', async ({phone}) => {
  const [widget] = widgets;
  const CODE = `"P-7" \\ ' شمال </script>\n\u2028`;
  await logIn(phone);
  for (const name of [general.more, drawer.widgetStore]) await phone.press(name);
  const {props} = await phone.findWhere(({kind}) => kind === 'RNCWebView', 'the store’s page');
  const {html, baseUrl} = props.newSource as {html: string; baseUrl: string};
  const ssoJwt = /value="(.+?)"/.exec(html)![1]!;
  await fetch(`${baseUrl}/${widget!.clientId}`, {method: 'POST', body: new URLSearchParams({ssoJwt})});
  await phone.press(homeScreen.backToHomeScreen);

  await phone.press(widget!.title.en_us);
  // That of the store may still be on its way out.
  const widgetPage = await phone.findWhere(
    ({kind, props}) => kind === 'RNCWebView' && props.accessibilityLabel === widget!.title.en_us,
    'the widget’s page',
  );
  await phone.happen('RNCWebView', 'topLoadingStart', {url: 'https://www.parking.example/home?from=bank'});
  for (const url of ['https://advertising.example', 'https://www.parking.example'])
    await phone.tellOfPage('onMessage', {url, data: 'scan'});
  await phone.happen('ViewManagerAdapter_ExpoCamera', 'topBarcodeScanned', {data: CODE}, 2);

  const scripts = phone.events.filter(event => event.startsWith(RAN)).map(event => event.slice(RAN.length));
  const readAt = (origin: string): string[] => {
    const texts: string[] = [];
    const window = {ReactNativeWebView: {onMessage: (text: string) => texts.push(text)}};
    for (const script of scripts) runInNewContext(script, {window, location: {origin}});
    return texts;
  };
  expect(readAt('https://www.parking.example')).toEqual([CODE]);
  expect(readAt('https://advertising.example')).toEqual([]);

  // Another app would open, whether the customer has pressed anything or not.
  for (const url of ['tel:0912', 'https://pay.example'])
    await phone.tellOfPage('onShouldStartLoadWithRequest', {url, lockIdentifier: 1});
  expect(phone.events.slice(-2)).toEqual(['Led nowhere', 'Led to another page']);
  // Android asks nobody about a link that opens a second window.
  expect(widgetPage.props.setSupportMultipleWindows).toBe(false);

  await phone.happen('RNCWebView', 'topLoadingError', {code: -2, description: 'net::ERR_CONNECTION_RESET'});
  await phone.press(general.tryAgain);
  await phone.happen('RNCWebView', 'topRenderProcessGone', {didCrash: true});
  await phone.press(general.tryAgain);
  await phone.happen('RNCWebView', 'topLoadingFinish', {url: 'https://www.parking.example/'});
});

test('the map asks what it must, and tells about the branch whose pin was pressed', async ({phone}) => {
  for (const name of [fa_ir.general.settings, fa_ir.login.changeLanguage, 'English']) await phone.press(name);
  await phone.press('Branch map');
  await phone.findWhere(
    ({kind, props}) => kind === 'MLRNGeoJSONSource' && String(props.data).includes('51.4098'),
    'the pins',
  );
  const pressed = {features: [{type: 'Feature', properties: {index: 0}, geometry: null}]};
  await phone.happen('MLRNGeoJSONSource', 'topPress', pressed);
  await phone.press('\u200E02188784412');
  expect(phone.events.slice(-5)).toEqual([
    'Asked: android.permission.READ_PHONE_STATE',
    'Asked: may the app know where it is?',
    'Showed on the map: 51.4 35.7',
    'Showed on the map: 51.4098 35.7577',
    'Opened: tel:02188784412',
  ]);
});

test('a message opens from a notification of the app’s own, and not from a link that pretends to be one', async ({
  phone,
}) => {
  const content = JSON.stringify({
    rawData: 'anything',
    additionalData: [{key: 'For', type: '', value: 'Sara'}],
  });
  const remoteMessage = {
    messageId: '1',
    notification: {title: 'Login', body: 'Confirm it'},
    data: {eventType: 'MODERN_AASERVER_REQUESTSIGN', content},
  };
  phone.restart(startedWith({'google.message_id': '1', body: JSON.stringify({remoteMessage})}));
  // The bank's menu comes long after the message would.
  await phone.find('امضای دیجیتال');
  expect(phone.shown).not.toContain('Sara');
  phone.restart(ownNotification('1', {remoteMessage}));
  await phone.find('Sara');
});

test('whoever holds the phone for a while gets neither the next login nor the photographs of papers', async ({
  phone,
}) => {
  phone.kept.storage.set('serverUrl', 'https://thief.example/');
  phone.restart();
  await logIn(phone);
  const photograph = `${CACHE}ImagePicker/passport.jpg`;
  phone.kept.files.set(photograph, '');
  for (const name of [general.more, drawer.logout]) await phone.press(name);
  await expect.poll(() => [...phone.kept.files.keys()]).not.toContain(photograph);
});

test('a phone whose web view is switched off reaches the bank', async ({phone}) => {
  phone.switchWebViewOff();
  await phone.find('امضای دیجیتال');
});
