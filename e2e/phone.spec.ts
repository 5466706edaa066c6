/*
 * Plays a customer's days with the app on a simulated Android phone. Tests act through
 * `phone.press`, `phone.type` and `phone.happen`, wait with `phone.find`, and then read in
 * `phone.events`, `phone.shown` and `phone.kept` what the app has done. What is in `phone.kept`
 * outlives `phone.restart()`, which lets a test end the app halfway and see what it still knows.
 * On the bank's side, `order` sets how it behaves and `ask` tells what it has received, so an
 * order has to precede the step that it is to affect.
 */
import {runInNewContext} from 'node:vm';
import {DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {SAVINGS} from '../bank/data/customers/sara';
import {widgets} from '../bank/data/widgets';
import {passwordOf, words} from './logIn';
import {CACHE} from './phone/fileSystem';
import {expect, logIn, logInAnew, speakEnglish, test} from './phone/journey';
import {ownNotification, startedWith} from './phone/openedNotification';
import type {Phone} from './phone/Phone';
import {latestCode} from './steps';
import {en_us} from './texts';

const {
  accountInfoScreen,
  bpms,
  calculateIban,
  drawer,
  exceptions,
  general,
  homeScreen,
  login,
  messages,
  otp,
  paymentScreen,
  settingMenus,
  share,
  topUp,
  transfer,
  update,
} = en_us;

/** What to press, one after the other, and a text that shows only on the screen where that leads. */
type Way = [pressed: string[], shown: string];

/**
 * `walk` presses back only once after each way, so a sheet that opens on the way has to be closed
 * within it, by `general.close` or "modal_close_button".
 */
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
      // This build has no card scanner: the app says so.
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

/** Follows each way from a screen, and goes back to it. Only that screen may show the text `start`. */
const walk = async (phone: Phone, start: string, ways: Way[]): Promise<void> => {
  for (const [pressed, shown] of ways) {
    for (const name of pressed) await phone.press(name);
    await phone.find(shown);
    // Waiting for `start` shows that one press on back was enough, and keeps the next way from
    // pressing names on a screen that is still leaving.
    phone.pressBack();
    await phone.find(start);
  }
};

/** The largest file that the bank accepts, in bytes. */
const BANKS_LIMIT = 2_000_000;

/** `phone.events` reports so that the app has run a script in a web page. */
const RAN = 'Ran in the page: ';

test('the first day on an Android phone: another language, the login, every main screen', async ({phone}) => {
  await logIn(phone);
  await walk(phone, 'Digital signature', FROM_HOME);
  for (const name of [general.more, drawer.setting]) await phone.press(name);
  await walk(phone, settingMenus.calendar.description, FROM_SETTINGS);
  phone.pressBack();

  await phone.find('Digital signature');
  // On the home screen the first press on back must only bring up the question about leaving. The
  // second one leaves, which gives the last event, "Closed".
  phone.pressBack();
  await phone.find(messages.confirmExit);
  phone.pressBack();
  await phone.find(words.en_us.login);
  // Keeps what stands before the first colon: "Asked: android.permission.READ_PHONE_STATE" becomes
  // "Asked". The whole list is compared in order, so one permission question too many fails the
  // test.
  const kinds = phone.events.map(event => event.split(':')[0]);
  expect(kinds).toEqual(['Asked', 'Copied', 'Shared', 'Asked', 'Closed']);
});

test('a code that a widget’s page wants reaches that page, as it is, and no other', async ({phone}) => {
  const [widget] = widgets;
  // Holds what could end a string or a script too early if the app merely pasted it into one: both
  // kinds of quotes, a backslash, a closing script tag, a line break and U+2028, which older
  // JavaScript takes for the end of a line.
  const CODE = `"P-7" \\ ' شمال </script>\n\u2028`;
  await logIn(phone);
  for (const name of [general.more, drawer.widgetStore]) await phone.press(name);
  // Reads what the app currently tells the web view to load. It is called again after the failure,
  // because the first result doesn't follow later changes.
  const findStore = async () => {
    const {props} = await phone.findWhere(({kind}) => kind === 'RNCWebView', 'the store’s page');
    return props.newSource as {uri: string; body: string};
  };
  const refused = await findStore();
  await phone.happen('RNCWebView', 'topHttpError', {statusCode: 403});
  await phone.press(general.tryAgain);
  const {uri, body} = await findStore();
  // The second try must bring a new body instead of repeating the one that was refused.
  expect(body).not.toBe(refused.body);
  // Stands in for the customer's choice in the store's page: it posts the form that the app
  // prepared, with the widget's id at the end of the address. Afterwards the home screen offers
  // the widget by its title.
  await fetch(`${uri}/${widget!.clientId}`, {method: 'POST', body: new URLSearchParams(body)});
  await phone.press(homeScreen.backToHomeScreen);

  await phone.press(widget!.title.en_us);
  // The store's page may still be sliding out: find the widget's by its name.
  const widgetPage = await phone.findWhere(
    ({kind, props}) => kind === 'RNCWebView' && props.accessibilityLabel === widget!.title.en_us,
    'the widget’s page',
  );
  // The widget's server leads on to another one before a page comes. What fails after that is the page's own affair.
  const home = {url: 'https://www.parking.example/home?from=bank'};
  await phone.happen('RNCWebView', 'topLoadingStart', {url: 'https://login.example'});
  await phone.happen('RNCWebView', 'topLoadingStart', home);
  await phone.happen('RNCWebView', 'topLoadingFinish', home);
  await phone.happen('RNCWebView', 'topHttpError', {statusCode: 404});
  // Both pages ask for a scan with the same word, and only the address tells them apart.
  for (const url of ['https://advertising.example', 'https://www.parking.example'])
    await phone.tellOfPage('onMessage', {url, data: 'scan'});
  await phone.happen('ViewManagerAdapter_ExpoCamera', 'topBarcodeScanned', {data: CODE}, 2);

  const scripts = phone.events.filter(event => event.startsWith(RAN)).map(event => event.slice(RAN.length));
  // Runs all scripts that the app has put into the page as if the page had the given origin, and
  // collects the texts that arrive. The scripts are the same for both origins, so they must
  // themselves check where they run: one origin yields the code once, the other an empty list.
  const readAt = (origin: string): string[] => {
    const texts: string[] = [];
    const window = {ReactNativeWebView: {onMessage: (text: string) => texts.push(text)}};
    for (const script of scripts) runInNewContext(script, {window, location: {origin}});
    return texts;
  };
  expect(readAt('https://www.parking.example')).toEqual([CODE]);
  expect(readAt('https://advertising.example')).toEqual([]);

  // The app must refuse "tel:", which would open another app, even if the customer hasn't tapped anything.
  for (const url of ['tel:0912', 'https://pay.example'])
    await phone.tellOfPage('onShouldStartLoadWithRequest', {url, lockIdentifier: 1});
  // In the order of the loop: "tel:0912" is refused and gives "Led nowhere", while the https
  // address may load and gives "Led to another page".
  expect(phone.events.slice(-2)).toEqual(['Led nowhere', 'Led to another page']);
  // Must be off: Android opens such windows without asking the app.
  expect(widgetPage.props.setSupportMultipleWindows).toBe(false);

  // Each press on `general.tryAgain` works only if the app offers another try, first after a
  // broken connection and then after the end of the process that draws the page.
  await phone.happen('RNCWebView', 'topLoadingError', {code: -2, description: 'net::ERR_CONNECTION_RESET'});
  await phone.press(general.tryAgain);
  await phone.happen('RNCWebView', 'topRenderProcessGone', {didCrash: true});
  await phone.press(general.tryAgain);
  await phone.happen('RNCWebView', 'topLoadingFinish', {url: 'https://www.parking.example/'});
});

test('the map asks what it must, finds the customer without Google and the pins without a drawing', async ({
  phone,
}) => {
  phone.loseGoogle();
  // 19 characters repeated 200,000 times make 3,800,000. The app has to get over a stored branch
  // list of this size and still show its pins.
  phone.kept.storage.set('mapBranchList', 'too long to be read'.repeat(200_000));
  await speakEnglish(phone);
  await phone.press('Branch map');
  // Looks for the longitude of the branch that is pressed below, so the press can't come before
  // the pins are there.
  await phone.findWhere(
    ({kind, props}) => kind === 'MLRNGeoJSONSource' && String(props.data).includes('51.4098'),
    'the pins',
  );
  for (const event of ['topDidFailLoadingMap', 'topDidFinishLoadingStyle'])
    await phone.happen('MLRNAndroidTextureMapView', event, {});
  await expect.poll(() => phone.events.at(-1)).toBe('Showed on the map: 51.4 35.7');
  // The geometry is empty on purpose: the app has to find the branch by `index` alone, and then
  // shows 51.4098 35.7577.
  const pressed = {features: [{type: 'Feature', properties: {index: 0}, geometry: null}]};
  await phone.happen('MLRNGeoJSONSource', 'topPress', pressed);
  // The two invisible characters around the number isolate its direction within right-to-left
  // text. They belong to the name on the screen, but must not get into the "tel:" link expected
  // below.
  await phone.press('\u206602188784412\u2069');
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
  // Both starts below carry this same message and differ only in how it arrives. That it opens the
  // second time proves that the first wasn't ignored because of its content.
  const remoteMessage = {
    messageId: '1',
    notification: {title: 'Login', body: 'Confirm it'},
    data: {eventType: 'MODERN_AASERVER_REQUESTSIGN', content},
  };
  phone.restart(startedWith({'google.message_id': '1', body: JSON.stringify({remoteMessage})}));
  // The message would have opened long before the bank's menu shows.
  await phone.find('امضای دیجیتال');
  expect(phone.shown).not.toContain('Sara');
  phone.restart(ownNotification('1', {remoteMessage}));
  await phone.find('Sara');
});

test('whoever holds the phone for a while gets neither the next login nor the photographs of papers', async ({
  phone,
}) => {
  // An address left in the storage must not decide where the login goes. The restart lets the app
  // start with it, and `logIn` then has to reach the bank nevertheless.
  phone.kept.storage.set('serverUrl', 'https://thief.example/');
  phone.restart();
  await logIn(phone);
  const photograph = `${CACHE}ImagePicker/passport.jpg`;
  // Lies where a picked photograph would be left in the cache. Logging out has to remove it, and
  // the poll below allows for that taking a moment.
  phone.kept.files.set(photograph, '');
  for (const name of [general.more, drawer.logout]) await phone.press(name);
  await expect.poll(() => [...phone.kept.files.keys()]).not.toContain(photograph);
});

test('an IBAN is worked out and saved, and a screen reader names no frame around it', async ({phone}) => {
  await speakEnglish(phone);
  await phone.press('IBAN calculator');
  // The deposit number is split at its dashes, one part for each field. The index counts from 0
  // and the names of the fields from 1.
  for (const [index, part] of SAVINGS.split('-').entries())
    await phone.type(`${calculateIban.depositNumber} ${index + 1}`, part);
  for (const name of ['main_button', 'save_button']) await phone.press(name);
  await phone.type('iban_name_textInput', 'Salary');
  // The name is looked for only after the form has been left, so it must come from what was saved
  // and not from the text field.
  for (const name of ['main_button', 'back_button']) await phone.press(name);
  await phone.find('Salary');
});

test('a phone whose web view is switched off reaches the bank', async ({phone}) => {
  // Comes before the first wait for the app, whose start must get as far as the bank's menu
  // without a web view.
  phone.switchWebViewOff();
  await phone.find('امضای دیجیتال');
});

test('a payment is tried in a network that Android can’t name, and refused without one', async ({phone}) => {
  await logIn(phone);
  for (const name of [general.more, drawer.setting, settingMenus.changeUsername.title])
    await phone.press(name);
  await phone.type('current_username_textInput', 'sara');
  await phone.type('new_username_textInput', 'sara.m');
  phone.setNetwork('NONE');
  await phone.press('main_button');
  await phone.find(exceptions.noConnection);
  // An unknown kind of network must not count as none. Nothing is typed again, so the refused
  // attempt must also have left the form as it was.
  phone.setNetwork('UNKNOWN');
  await phone.press('main_button');
  await phone.find(login.changeUsernameSuccess);
});

test('whoever paid while the system ended the app is warned before they pay the same again', async ({
  phone,
  order,
}) => {
  // Goes the same way before and after the restart, so that the app meets the same payment twice.
  // The last press, on the button that pays, is left to the test.
  const topUpAli = async () => {
    // By then the home screen has moved in, and takes presses.
    await phone.find('My tasks: 2');
    for (const name of [
      'Top-up',
      topUp.getSimFromContact,
      'Ali',
      '20,000 Rial',
      topUp.purchase,
      general.confirm,
    ])
      await phone.press(name);
    await phone.press(paymentScreen.deposits);
    await expect.poll(() => phone.shown.join()).toContain('Savings deposit');
    await phone.press(paymentScreen.continue);
    await phone.type(paymentScreen.constraints.secondPassword, DEMO_SECOND_PASSWORD);
  };
  await logIn(phone);
  await topUpAli();
  // Holds the bank's answers back for a minute, which leaves time to end the app while the payment
  // is still open.
  await order({delay: 60_000});
  await phone.press(`${paymentScreen.pay} 22,000 Rial`);
  // The app must have noted the open payment before it is ended, or it would have nothing to warn
  // of after the restart.
  await expect.poll(() => [...phone.kept.secrets.keys()]).toContain('doubts');
  phone.restart();
  // Without this the new login would have to wait a minute for each answer, too.
  await order({delay: 0});
  await logInAnew(phone);
  await topUpAli();
  expect(phone.shown.join()).toContain(exceptions.seenIn.statement);
  // Read out once, though the keyboard has opened and closed since; and once more after each lost answer.
  const told = () => phone.events.filter(event => event.includes(exceptions.seenIn.statement)).length;
  // Round 1 expects one reading, from before any press here. Rounds 1 and 2 each lose the answer
  // to their press, so rounds 2 and 3 expect two and three readings. Round 3 lets the answer
  // through, and the receipt follows.
  for (let times = 1; times < 4; times++) {
    await expect.poll(told).toBe(times);
    if (times < 3) await order({next: {call: 'topup/deposit/pay', outcome: 'answerLost'}});
    await phone.press(`${paymentScreen.pay} 22,000 Rial`);
  }
  await phone.find(topUp.topUpReceiptScreen);
});

test('papers for the bank: a photograph as the bank takes it, a file by its name', async ({phone}) => {
  await logIn(phone);
  for (const name of [general.more, 'Application for a marriage loan', 'Picture of the certificate'])
    await phone.press(name);
  await phone.press(general.camera);
  await phone.find(bpms.allowStorage);
  await phone.press(general.cancel);
  // Gives one boolean for each picture that is kept: true if it is a JPEG by its name and no
  // larger than the bank accepts.
  const areTaken = () =>
    [...phone.kept.files]
      .filter(([uri]) => uri.includes('Image'))
      .map(([uri, {length}]) => uri.endsWith('.jpg') && length <= BANKS_LIMIT);
  // The second list has two entries because the picture of the first round is still kept. A wide
  // photograph that isn't made small enough would give false, and an additional copy left behind
  // would make the list too long.
  for (const [width, expected] of [
    [1200, [true]],
    [4000, [true, true]],
  ] as const) {
    phone.setPhotoWidth(width);
    for (const name of ['Picture of the certificate', general.gallery]) await phone.press(name);
    await phone.find('IMG_2026.jpg');
    await expect.poll(areTaken).toEqual(expected);
  }
  phone.pressBack();
  await phone.press(general.yes);

  await phone.press(`${bpms.inboxScreenTitle}: 2`);
  await phone.openKeyboard();
  // While the keyboard is open, the first press on a result must open it, not just close the keyboard.
  await phone.press('Upload a payslip');
  for (const name of ['Payslip', general.files]) await phone.press(name);
  await phone.find('payslip.pdf');

  await phone.press(general.confirm);
  await phone.happen('AndroidSwitch', 'topChange', {value: true});
  for (const name of [general.confirm, 'marriage-loan.txt']) await phone.press(name);
  await phone.find(bpms.downloadFileSuccessfully);
  // Each entry is a pair of address and content. The address shows the type under which the file
  // was saved, and the content shows that the right paper arrived.
  const saved = [...phone.kept.files].find(([uri]) => uri.includes('marriage-loan'));
  expect(saved?.[0]).toContain('text/plain');
  expect(saved?.[1]).toContain('Application for a marriage loan');
});

test('a sheet whose content scrolls is pulled down by it, though the phone keeps the finger', async ({
  phone,
}) => {
  await logIn(phone);
  for (const name of ['Cards', share.share]) await phone.press(name);
  await phone.find(transfer.iban);
  const scroll = (y: number, velocity: number) => ({
    contentOffset: {x: 0, y},
    contentSize: {width: 400, height: 1200},
    layoutMeasurement: {width: 400, height: 600},
    velocity: {x: 0, y: velocity},
  });
  // The app hears only where scrolling begins and ends, as the phone handles the finger itself.
  // Each pull ends at the top, 0, whatever its start.
  const pull = async (fromY: number, velocity: number) => {
    await phone.happen('RCTScrollView', 'topScrollBeginDrag', scroll(fromY, 0));
    await phone.happen('RCTScrollView', 'topScrollEndDrag', scroll(0, velocity));
  };
  // Two pulls that must not close the sheet: the first is fast but begins 300 down in the content,
  // the second begins at the top but is slow. Only the third, from the top and fast, may close it.
  await pull(300, 2);
  await pull(0, 0.1);
  expect(phone.shown).toContain(transfer.iban);
  await pull(0, 2);
  await expect.poll(() => phone.shown).not.toContain(transfer.iban);
});

test('a generator is activated by new links only, and locked when the customer leaves it', async ({
  phone,
  ask,
  order,
}) => {
  const {activationMethodScreen, authenticationScreen, mainScreen, types, verificationCodeEntryScreen} = otp;
  const PIN = '1357';
  const typePin = async () => {
    for (const digit of PIN) await phone.press(digit);
  };
  // Waits until the app asks for the link, because the latest code before that could still be an
  // earlier one.
  const pressNewLink = async () => {
    await phone.find(verificationCodeEntryScreen.clickOnLinkVerificationCode);
    phone.openLink(`com.kolva.mobilebank.narvan://activate?token=${await latestCode(ask)}`);
  };
  // The colon and the space tell a generator's codes from the bare name of its type, which is also
  // a button during the activation.
  const seeCodesOf = (type: keyof typeof types) =>
    expect.poll(() => phone.shown.join()).toContain(`${types[type]}: `);

  await order({ticketMethod: 'LINK'});
  // This link comes before anybody has asked for one, and must activate nothing, not even after
  // the restart.
  phone.openLink('com.kolva.mobilebank.narvan://activate?token=000000');
  phone.restart();
  await speakEnglish(phone);
  await phone.press(paymentScreen.otp);
  await typePin();
  await phone.find(authenticationScreen.loginConfig.enterRepeatPassword);
  // A new PIN is typed twice, to choose and to repeat it. From then on, once is enough to unlock.
  await typePin();
  for (const name of [general.continue, mainScreen.activateNewOtp]) await phone.press(name);
  await phone.press(activationMethodScreen.activateByUserAndPass);
  await phone.type('login_form_username_textInput', 'sara');
  await phone.type('login_form_password_textInput', passwordOf('sara'));
  for (const name of ['confirm_button', types.MODERN_FIRST_PASSWORD]) await phone.press(name);
  await pressNewLink();
  await seeCodesOf('MODERN_FIRST_PASSWORD');

  phone.leaveApp();
  phone.returnToApp();
  await phone.find(authenticationScreen.login.otpLoginPassword.replace('{0}', 'Narvan Key'));
  // Coming back must show the lock and no codes. The same PIN then brings them back, so locking
  // hasn't lost the generator.
  expect(phone.shown.join()).not.toContain(`${types.MODERN_FIRST_PASSWORD}: `);
  await typePin();
  await seeCodesOf('MODERN_FIRST_PASSWORD');

  // The phone reports the followed link to the new start, too.
  phone.restart();
  await phone.press(paymentScreen.otp);
  await typePin();
  for (const name of [mainScreen.activateNewOtp, activationMethodScreen.activateByQr])
    await phone.press(name);
  // The bank supplies what its QR code would contain, and the camera hands it to the app as one
  // text.
  const data = JSON.stringify(await ask('otpActivation/sara/BRANCH'));
  await phone.happen('ViewManagerAdapter_ExpoCamera', 'topBarcodeScanned', {data});
  await pressNewLink();
  await seeCodesOf('BRANCH');
  const requests = await ask<string[]>('requests');
  // One activation by password and one by QR code make two. If the early link or the one reported
  // again had been used, there would be more.
  expect(requests.filter(request => request.endsWith('otp/activate'))).toHaveLength(2);
});
