/*
 * Follows the generator of one-time passwords from its activation to the use of its codes, both
 * inside the bank's app and as an app of its own. A test prepares the phone and the bank, opens
 * the app, chooses a PIN and activates by QR code, by user name or as a logged-in customer; the
 * last step types the code that the bank has sent by SMS. After that the tests leave, reload, move
 * the clock or change the customer, and check whether codes, lock or questions appear. The film
 * for the camera is shared by the tests of a worker, so whoever scans has to write it first.
 */
import type {Page} from '@playwright/test';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {DEMO_CARDS} from '../bank/data/customers/DemoCustomer';
import {earlierApp} from '../bank/data/earlierApp';
import type {PaymentReport} from '../bank/sandbox';
import {convertNumbersToEnglish} from '../src/util/digits';
import {filmCode} from './cameraPicture';
import {expect, test, type Ask} from './fixtures';
import {confirm, logInAgain, passwordOf, typePassword, words} from './logIn';
import {button, holdAnswers, latestCode, leaveAndComeBack, sheetButton} from './steps';
import {en_us, fa_ir} from './texts';
import {chooseSource, enterAmount, enterDestination, mainButton} from './transferSteps';

const TEXTS = {en_us, fa_ir};
/**
 * The process id keeps workers that run side by side from overwriting each other's film. Chromium
 * gets this path when it starts, so a new QR code has to be written to the same file.
 */
const film = path.join(tmpdir(), `otp-${process.pid}.y4m`);
const PIN = '1357';
const SARAS_NATIONAL_CODE = '0069514232';

// Chromium plays the film in place of a camera. The cast only satisfies the type: CHROMIUM has to
// be set in the environment.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM as string,
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
});

// The browser opens the film when it starts, so there has to be one.
test.beforeAll(() => filmCode('nothing yet', film));

const typeDigits = async (page: Page, digits: string) => {
  // Each click is awaited before the next, so the digits arrive in their order.
  for (const digit of digits) await button(page, digit).click();
};

/** Chooses the password of a generator that is new on this phone. */
const choosePin = async (page: Page, {otp}: typeof en_us) => {
  // Screens underneath may have a meter too, hence the filter. The maximum of the meter is the
  // length of the password, and waiting for it makes sure that the keypad is there before the
  // first digit.
  const dots = page.getByRole('meter').filter({visible: true});
  await expect(dots).toHaveAttribute('aria-valuemax', '4');
  await typeDigits(page, PIN);
  // Without this wait, the digits of the second entry could arrive while the first one is still
  // being handled.
  const repeat = page.getByRole('meter', {name: otp.authenticationScreen.loginConfig.enterRepeatPassword});
  await expect(repeat).toBeVisible();
  await typeDigits(page, PIN);
};

const newActivation = (page: Page, {otp}: typeof en_us) => button(page, otp.mainScreen.activateNewOtp);

/** The card that shows the codes of a type. */
const otpCard = (page: Page, title: string) => page.getByRole('button', {name: new RegExp(`${title}: `)});

const readCode = async (page: Page, title: string) => {
  // Takes what follows the last ': ', so a colon in the title does no harm. A label that ends in
  // ': ۱۲۳۴۵۶' gives '123456', whatever the language of the app.
  const label = await otpCard(page, title).getAttribute('aria-label');
  return convertNumbersToEnglish(label!.split(': ').at(-1)!);
};

/** The customer leaves the app for another one, or comes back. */
const setVisibility = (page: Page, visibility: DocumentVisibilityState) =>
  page.evaluate(state => {
    // The browser's own property can't be assigned, so one on the document itself hides it. It has
    // to be configurable, or the second call, for the return, would throw. The value is set before
    // the event, because listeners read it when the event arrives.
    Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

const logInToChannel = async (page: Page, username: string) => {
  await page.getByLabel('login_form_username_textInput').fill(username);
  await page.getByLabel('login_form_password_textInput').fill(passwordOf(username));
  await confirm(page);
};

/** Types the code from the SMS, as the last step of an activation. */
const typeCode = async (page: Page, ask: Ask, {otp}: typeof en_us) => {
  // A busy machine takes its time to read a QR code.
  await expect(page.getByText(otp.verificationCodeEntryScreen.enterVerificationCode)).toBeVisible({
    timeout: 30_000,
  });
  // The code is fetched only after the entry screen has appeared. Asked for earlier, the latest
  // SMS could still be one from a previous step.
  await typeDigits(page, await latestCode(ask));
};

/** Activates a generator with Sara's user name and password for the mobile bank. */
const activateByLogin = async (page: Page, ask: Ask, texts: typeof en_us) => {
  const {otp} = texts;
  await newActivation(page, texts).click();
  await button(page, otp.activationMethodScreen.activateByUserAndPass).click();
  await logInToChannel(page, 'sara');
  await button(page, otp.types.MODERN_FIRST_PASSWORD).click();
  await typeCode(page, ask, texts);
};

/**
 * Puts the names of the channel and of the generator into the question, to recognise it by its
 * full wording.
 */
const bankPasswordQuestion = en_us.login.bankPasswordInfo
  .replace('{0}', en_us.channels.mobile)
  .replace('{1}', en_us.otpNames.narvan);

const confirmSheet = (page: Page) =>
  page.getByRole('dialog').getByRole('button', {name: en_us.general.confirm}).click();

/**
 * Init scripts run before the page's own scripts, and again at every reload. So this has to be
 * called before the app is opened, and it holds for the whole test. Tests that skip it deal with
 * the sensor themselves.
 */
const withoutSensor = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('biometricSensor', 'none'));

for (const language of ['fa_ir', 'en_us'] as const) {
  const texts = TEXTS[language];
  const {otp, general, login, paymentScreen} = texts;
  const modern = otp.types.MODERN_FIRST_PASSWORD;
  const getCode = texts.modernFirstOtp.getFromOtpGenerator.replace('{0}', login.otp);

  test(`${language}: activated by a QR code, the generator opens the bank`, async ({
    page,
    context,
    open,
    ask,
    cause,
  }) => {
    await context.grantPermissions(['camera']);
    // The clock has to be installed before the app loads, so that the app's timers and dates
    // follow it. It runs on normally until the test moves it.
    await page.clock.install();
    await withoutSensor(page);
    await open('narvan', language);
    // The browser has started with the placeholder film, so the real code has to be in the file
    // before the scanner is opened further down.
    await filmCode(JSON.stringify(await ask('otpActivation/sara/MODERN_FIRST_PASSWORD')), film);
    await button(page, paymentScreen.otp).click();
    await choosePin(page, texts);
    await newActivation(page, texts).click();
    await button(page, otp.activationMethodScreen.activateByQr).click();
    await typeCode(page, ask, texts);
    // Read while the card is still on the screen, for the login below. There it is typed with a
    // space after the third digit: 123456 becomes '123 456', which the login has to accept.
    const code = await readCode(page, modern);

    await page.goBack();
    await button(page, words[language].login).click();
    await page.getByRole('checkbox', {name: login.otp}).click();
    // In groups of digits, as the generator shows it.
    await typePassword(page, 'sara', code.replace(/^.../, '$& '), language);
    await expect(page.getByRole('heading', {name: /Sara|سارا/})).toBeVisible();

    // The session has ended: whoever holds the phone now has to open the generator.
    await cause('expireSessions');
    // One pattern serves both languages. The filter and last() pick a single button if several
    // screens or menus have one.
    const topUp = page.getByRole('button', {name: /^(Top-up|خرید شارژ)$/}).filter({visible: true});
    // The click may fail: if the home screen has asked the bank by itself, the login covers it already.
    const tap = topUp.last().click({timeout: 3000});
    await tap.catch(() => undefined);
    await expect(page.getByText(login.otpModalInfo)).toBeVisible();
    await page.getByRole('button', {name: getCode}).click();
    // Asking for the code isn't enough: the field stays empty until the PIN has been entered.
    await expect(page.getByRole('textbox', {name: login.otp})).toHaveValue('');
    await page.getByRole('textbox', {name: paymentScreen.otpLoginPassword}).fill(PIN);
    await button(page, general.confirm).click();
    // The code of this minute has opened the bank before.
    await page.clock.fastForward('01:00');
    await expect(page.getByRole('textbox', {name: login.otp})).toHaveValue(/^\d{6}$/);
  });

  test(`${language}: activated by a customer who is logged in, its codes pay from a card`, async ({
    page,
    open,
    ask,
    order,
  }) => {
    // Triples the time limit, as this test activates twice and then makes a whole payment.
    test.slow();
    await withoutSensor(page);
    await open('narvan', language);
    await typePassword(page, 'sara', undefined, language);
    await button(page, paymentScreen.otp).click();
    await choosePin(page, texts);
    await newActivation(page, texts).click();
    await button(page, otp.types.CARD_SECOND_PASSWORD).click();
    const card = page.getByRole('switch', {name: /0174|۰۱۷۴/});
    // The card starts switched off, and going on without any card has to be refused with a message
    // before the real attempt begins.
    await expect(card).not.toBeChecked();
    await button(page, general.continue).click();
    await expect(page.getByRole('alertdialog')).toContainText(otp.otpActivationCardScreen.noCard);
    await button(page, general.back).click();
    // The order applies to the next call of this name, so it has to be given before the click.
    // Though the answer gets lost, the switch must end up on, and without an alert.
    await order({next: {call: 'card/changeCardSecondOtpStatus', outcome: 'answerLost'}});
    await card.click();
    await expect(card).toBeChecked();
    await expect(page.getByRole('alert')).toHaveCount(0);
    await button(page, general.continue).click();
    // Here a lost answer can't be passed over in silence: the customer is told, asks for another
    // SMS and types the new code. The message has to disappear as soon as the code is sent again.
    await order({next: {call: 'otp/activate', outcome: 'answerLost'}});
    await typeCode(page, ask, texts);
    const unanswered = page.getByText(otp.exceptions.activationUnanswered.selfActivation);
    await expect(unanswered).toBeVisible();
    await button(page, otp.verificationCodeEntryScreen.sendAgain).click();
    await expect(unanswered).toHaveCount(0, {timeout: 3000});
    await typeCode(page, ask, texts);
    await expect(otpCard(page, otp.types.CARD_SECOND_PASSWORD)).toBeVisible();
    await page.goBack();

    // Whoever opens the app next may be anybody, though the customer is still logged in.
    await leaveAndComeBack(page);
    await button(page, paymentScreen.otp).click();
    await expect(page.getByRole('meter').filter({visible: true})).toBeVisible();
    await page.goBack();

    await enterAmount(page, 1_500_001, language);
    await enterDestination(page, 'card', language);
    await chooseSource(page, 'card', language);
    const sheet = page.getByRole('dialog');
    const pin = sheet.getByRole('textbox', {name: paymentScreen.pin, exact: true});
    // For the card that was switched on, the generator is offered and the SMS isn't. The card
    // beside it below has to show the opposite.
    await expect(button(page, paymentScreen.getOtp)).toBeVisible();
    await expect(button(page, paymentScreen.getOtpBySms)).toHaveCount(0);
    // The card beside it isn't switched on: a few codes would block it.
    const cards = page.getByRole('listitem');
    await page.keyboard.press('Escape');
    // Positions count from the card's own top left corner: 10 is at the left end of the second
    // card, 320 further down is far to the right on the first. Waiting until the card is wholly in
    // view makes sure that the sheet opened next belongs to it.
    await cards.nth(1).click({position: {x: 10, y: 60}});
    await expect(cards.nth(1)).toBeInViewport({ratio: 1});
    await mainButton(page).click();
    await expect(button(page, paymentScreen.getOtpBySms)).toBeVisible();
    await expect(button(page, paymentScreen.getOtp)).toHaveCount(0);
    await page.keyboard.press('Escape');
    await cards.first().click({position: {x: 320, y: 60}});
    await expect(cards.first()).toBeInViewport({ratio: 1});
    await mainButton(page).click();

    await button(page, paymentScreen.getOtp).click();
    await sheet.getByRole('textbox', {name: paymentScreen.otpLoginPassword}).fill(PIN);
    await sheet.getByRole('button', {name: general.confirm, exact: true}).click();
    await expect(pin).toHaveValue(/\S{6}/);
    await leaveAndComeBack(page);
    // A code that was filled in doesn't survive leaving the app. It has to be fetched again, and
    // that takes the PIN once more.
    await expect(pin).toHaveValue('');
    await button(page, paymentScreen.getOtp).click();
    await sheet.getByRole('textbox', {name: paymentScreen.otpLoginPassword}).fill(PIN);
    await sheet.getByRole('button', {name: general.confirm, exact: true}).click();
    await expect(pin).toHaveValue(/\S{6}/);
    await sheet.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: texts.transfer.successTransfer})).toBeVisible();
    // Fetching the code twice must not have led to a second payment.
    expect(await ask<PaymentReport[]>('payments')).toHaveLength(1);
  });

  test(`${language}: an app of its own, from its first start to its first code`, async ({
    page,
    open,
    ask,
  }) => {
    await open('baran', language);
    await choosePin(page, texts);
    // This test keeps the sensor: the switch after the choice of the PIN turns it on, and the
    // match confirms it.
    await page.getByRole('switch').click();
    await button(page, general.continue).click();
    await page.getByLabel('sensor_match').click();
    await activateByLogin(page, ask, texts);
    await expect(otpCard(page, modern)).toBeVisible();
    await page.reload();
    // After the reload the sensor alone opens the generator; no digit of the PIN is typed.
    await page.getByLabel('sensor_match').click();
    await expect(otpCard(page, modern)).toBeVisible();
  });

  test(`${language}: the earlier app's one-time passwords go on`, async ({page, open, ask}) => {
    await withoutSensor(page);
    await page.addInitScript(data => {
      // The script runs again at the reload below. Once activeItems exists, the passwords have
      // been taken over, and putting the old data back would have the app find them a second time.
      if (localStorage.getItem('activeItems') === null) localStorage.setItem('earlierApp', data);
    }, JSON.stringify(earlierApp.data));
    await open('baran', language);
    await page.getByRole('textbox', {name: otp.migrationScreen.nationalCode}).fill(SARAS_NATIONAL_CODE);
    await page.getByRole('textbox').last().fill(earlierApp.pin);
    await button(page, general.continue).click();
    for (const type of ['CARD_FIRST_PASSWORD', 'CARD_SECOND_PASSWORD', 'MODERN_FIRST_PASSWORD'] as const)
      await expect(otpCard(page, otp.types[type])).toBeVisible();
    await page.reload();
    // The PIN of the earlier app stays valid after the move, so the customer has no new one to
    // choose.
    await typeDigits(page, earlierApp.pin);
    await expect(otpCard(page, modern)).toBeVisible();
    // Taking over the passwords includes this call to the bank, which nothing on the screen would
    // show.
    expect(await ask<string[]>('requests')).toContain('POST otp/removeOtpPin');
  });
}

test('a phone that two customers share asks before one replaces the codes of the other', async ({
  page,
  context,
  open,
  ask,
}) => {
  const {general, otp} = en_us;
  const {login} = otp.authenticationScreen;
  const question = page.getByRole('alertdialog', {
    name: otp.verificationCodeEntryScreen.ofAnotherCustomer,
  });
  const scan = async () => {
    await newActivation(page, en_us).click();
    await button(page, otp.activationMethodScreen.activateByQr).click();
    // A busy machine takes its time to read a QR code.
    await expect(question).toBeVisible({timeout: 30_000});
  };
  await context.grantPermissions(['camera']);
  await withoutSensor(page);
  await open('baran', 'en_us');
  await filmCode(JSON.stringify(await ask('otpActivation/arash/MODERN_FIRST_PASSWORD')), film);
  // Has to be read before Sara's activation, which sends an SMS of its own: after that, the latest
  // code would be hers and not the one that belongs to this QR code.
  const right = await latestCode(ask);
  await choosePin(page, en_us);
  await activateByLogin(page, ask, en_us);
  const code = otpCard(page, otp.types.MODERN_FIRST_PASSWORD);
  await expect(code).toBeVisible();
  await scan();
  await button(page, general.cancel).click();
  // Cancelling leaves the scanner as well, so the second scan starts from the list again, with the
  // codes of the first customer still in place.
  await expect(page.getByText(otp.qrScannerScreen.title)).toHaveCount(0);
  await scan();
  await button(page, general.continue).click();

  // One wrong digit doesn't cost the QR code.
  const dots = page.getByRole('meter').filter({visible: true});
  // The same locator now finds the meter of the SMS code, which has six digits where the PIN has
  // four.
  await expect(dots).toHaveAttribute('aria-valuemax', '6');
  // Raises the last digit by one and turns 9 into 0: 123456 becomes 123457, 123459 becomes 123450.
  // The result always has the right length and is always wrong.
  await typeDigits(
    page,
    right.replace(/.$/, last => String((Number(last) + 1) % 10)),
  );
  await expect(page.getByRole('alert')).toContainText('The security code is not correct');
  // After the refusal the entry is empty again, so the right code can be typed at once without
  // deleting anything.
  await expect(dots).toHaveAttribute('aria-valuenow', '0');
  await typeDigits(page, right);
  await expect(code).toBeVisible();

  // Whoever has forgotten the password begins anew, also after a return.
  await leaveAndComeBack(page);
  await button(page, login.activateAgain).click();
  await button(page, general.confirm).click();
  await choosePin(page, en_us);
  // Waits for the main screen of the generator first; on the way there, a count of zero codes
  // would prove nothing.
  await expect(button(page, otp.settingsScreen.title)).toBeVisible();
  await expect(code).toHaveCount(0);
});

test('two payments in a row cost no attempt, on a phone whose clock is an hour fast', async ({
  page,
  open,
  ask,
}) => {
  test.slow();
  const {otp, general, paymentScreen, transfer} = en_us;
  // The phone is 60 × 60 × 1000 milliseconds ahead of the machine that runs the test. Codes depend
  // on the time, so they are accepted only if this difference is made up for.
  await page.clock.install({time: Date.now() + 3_600_000});
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  await newActivation(page, en_us).click();
  await button(page, otp.types.CARD_SECOND_PASSWORD).click();
  await page.getByRole('switch', {name: /0174/}).click();
  await button(page, general.continue).click();
  await typeCode(page, ask, en_us);
  await expect(otpCard(page, otp.types.CARD_SECOND_PASSWORD)).toBeVisible();
  await page.goBack();

  const sheet = page.getByRole('dialog');
  // The amounts differ by one, which keeps the two payments apart. The second begins right after
  // the first, when the code of this minute has been used already.
  for (const amount of [1_500_001, 1_500_002]) {
    await enterAmount(page, amount, 'en_us');
    await enterDestination(page, 'card', 'en_us');
    await chooseSource(page, 'card', 'en_us');
    await button(page, paymentScreen.getOtp).click();
    // The next code may be most of a minute away.
    const pin = sheet.getByRole('textbox', {name: paymentScreen.pin, exact: true});
    // A minute and five seconds, enough for the next code to come. No PIN is typed here, unlike in
    // the payment above, because nobody has left the app since it was chosen.
    await expect(pin).toHaveValue(/^\d{6}$/, {timeout: 65_000});
    await sheet.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
    await sheetButton(page).click();
    await expect(page.getByRole('heading', {name: transfer.successTransfer})).toBeVisible();
    await button(page, general.close).click();
  }
  expect(await ask<PaymentReport[]>('payments')).toHaveLength(2);
});

test('a login to another channel leaves the login page its menus, however slow the bank was', async ({
  page,
  open,
}) => {
  await withoutSensor(page);
  await page.addInitScript(() => localStorage.setItem('internalOtpEnabled', 'true'));
  // Has to be in place before the app opens, to catch its first request for the permissions. The
  // answer is held back until letGo is called.
  const letGo = await holdAnswers(page, '**/customers/permissions');
  await open('narvan', 'en_us');
  await button(page, en_us.paymentScreen.otp).click();
  await choosePin(page, en_us);
  await newActivation(page, en_us).click();
  await button(page, en_us.otp.activationMethodScreen.activateByUserAndPass).click();
  await logInToChannel(page, 'sara');
  // The login to the other channel must have gone through before the held answer is released: that
  // late arrival is what the test is about.
  await expect(button(page, en_us.otp.types.MODERN_FIRST_PASSWORD)).toBeVisible();
  letGo();
  // How many screens lie above the login page isn't fixed here, so Escape is repeated until its
  // button appears.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(button(page, words.en_us.login)).toBeVisible({timeout: 1000});
  }).toPass();
  await expect(button(page, 'Top-up')).toBeVisible();
});

test('no code is to be seen without the password, whichever way somebody tries', async ({
  page,
  open,
  ask,
}) => {
  const {otp, settings} = {otp: en_us.otp, settings: en_us.otp.settingsScreen};
  const code = otpCard(page, otp.types.MODERN_FIRST_PASSWORD);
  // The name tells this lock from the meter on which a new password is chosen; both have the same
  // role.
  const lock = page.getByRole('meter', {name: 'Password to log in to Baran Key'});
  await page.clock.install();
  await withoutSensor(page);
  await open('baran', 'en_us');
  await choosePin(page, en_us);
  await activateByLogin(page, ask, en_us);
  await expect(code).toBeVisible();

  // The code has to vanish as soon as the app is hidden, and not only when it is shown again.
  await setVisibility(page, 'hidden');
  await expect(code).toHaveCount(0);
  await setVisibility(page, 'visible');
  await expect(lock).toBeVisible();
  await page.goBack();
  await page.keyboard.press('Escape');
  // Moves the date on by a day without running the timers. Neither this nor the two ways back
  // before it may open the lock.
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  // The digits of the PIN in reverse: the right length, so that the entry is checked, but the
  // wrong password.
  await typeDigits(page, '7531');
  await expect(page.getByText(otp.authenticationScreen.login.invalidPassword)).toBeVisible();
  await expect(code).toHaveCount(0);
  await typeDigits(page, PIN);
  await expect(code).toBeVisible();
  // A phone whose screen stays on lies on the table: five minutes without a touch.
  await page.clock.fastForward('04:00');
  // A touch starts the five minutes anew. Four minutes, a click and four more make eight since the
  // PIN, and the code is still there; one further minute makes five since the click, and the lock
  // appears.
  await code.click();
  await page.clock.fastForward('04:00');
  await expect(code).toBeVisible();
  await page.clock.fastForward('01:00');
  await expect(lock).toBeVisible();
  await typeDigits(page, PIN);
  await expect(code).toBeVisible();

  await button(page, settings.title).click();
  await button(page, settings.changeOtpLoginPassword.replace('{0}', 'Baran Key')).click();
  const fields = page.getByRole('dialog').getByRole('textbox');
  const [current, next, repeated] = [fields.first(), fields.nth(1), fields.last()];
  await current.fill(PIN);
  // Five digits are refused and the dialog stays open. The current password isn't filled in again
  // below, so the dialog has to keep it.
  await next.fill('12345');
  await repeated.fill('12345');
  await confirmSheet(page);
  await expect(page.getByText('Password must be 4 digits')).toBeVisible();
  await next.fill('2468');
  await repeated.fill('2468');
  await confirmSheet(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await expect(lock).toBeVisible();
  // The old PIN must fail after the reload: only then is it certain that the change was stored and
  // not just kept in memory.
  await typeDigits(page, PIN);
  await expect(page.getByText(otp.authenticationScreen.login.invalidPassword)).toBeVisible();
  const stored = await page.evaluate(() => localStorage.getItem('activeItems'));
  const profiles = JSON.parse(stored!) as Record<string, object>;
  // Exactly one profile with exactly these three fields: whatever else were stored in plain sight,
  // such as a secret of the generator, would fail here. Sorting makes the order of the fields
  // irrelevant.
  expect(Object.values(profiles).map(profile => Object.keys(profile).sort())).toEqual([
    ['cif', 'otpGenerationPeriod', 'otpLength'],
  ]);
  await typeDigits(page, '2468');
  await expect(code).toBeVisible();
});

test('whoever finds the app open gets no generator of their own without the bank’s password', async ({
  page,
  open,
  ask,
}) => {
  const {general, otp, paymentScreen} = en_us;
  const code = otpCard(page, otp.types.MODERN_FIRST_PASSWORD);
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await expect(button(page, paymentScreen.otp)).toBeVisible();
  await leaveAndComeBack(page);
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  // The customer is still logged in but has left the app since, so setting up a generator takes
  // the bank's password again. The same holds for the activation after the next return.
  await logInAgain(page);

  await expect(newActivation(page, en_us)).toBeVisible();
  await leaveAndComeBack(page);
  await newActivation(page, en_us).click();
  await button(page, otp.types.MODERN_FIRST_PASSWORD).click();
  await logInAgain(page);
  // The SMS comes to whoever holds the phone now.
  await leaveAndComeBack(page);
  await typeCode(page, ask, en_us);
  // Even the right SMS code doesn't lead straight to the codes: after a return the PIN comes
  // first.
  await expect(page.getByRole('meter', {name: 'Password to log in to Narvan Key'})).toBeVisible();
  await typeDigits(page, PIN);
  await expect(code).toBeVisible();

  await page.goBack();
  await leaveAndComeBack(page);
  await button(page, paymentScreen.otp).click();
  await button(page, otp.authenticationScreen.login.activateAgain).click();
  await button(page, general.confirm).click();
  await expect(page.getByText(bankPasswordQuestion)).toBeVisible();
  // While the question is open nothing has been deleted yet. Otherwise somebody without the bank's
  // password could destroy the owner's generator.
  expect(await page.evaluate(() => localStorage.getItem('activeItems'))).not.toBeNull();
  await logInAgain(page);
  await expect(page.getByRole('meter', {name: 'To log in to Narvan Key, choose a password'})).toBeVisible();
});

test('another customer who logs in finds no generator', async ({page, open, ask}) => {
  const {otp, paymentScreen} = en_us;
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  await newActivation(page, en_us).click();
  await button(page, otp.types.MODERN_FIRST_PASSWORD).click();
  await typeCode(page, ask, en_us);
  await expect(otpCard(page, otp.types.MODERN_FIRST_PASSWORD)).toBeVisible();
  // The reload ends the login but leaves the stored generator, so the next customer meets one that
  // was activated under somebody else's.
  await page.reload();
  await typePassword(page, 'arash', undefined, 'en_us');
  await expect(page.getByText(otp.removed)).toBeVisible();
  await button(page, paymentScreen.otp).click();
  await expect(page.getByRole('meter', {name: 'To log in to Narvan Key, choose a password'})).toBeVisible();
  // The message isn't enough: the stored codes have to be gone as well.
  expect(await page.evaluate(() => localStorage.getItem('activeItems'))).toBeNull();
});

test('a password chosen before the login opens nothing to whoever chose it', async ({page, open}) => {
  const {otp, paymentScreen} = en_us;
  const lock = page.getByRole('meter', {name: 'Password to log in to Narvan Key'});
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  await expect(newActivation(page, en_us)).toBeVisible();
  await page.goBack();
  await typePassword(page, 'sara', undefined, 'en_us');
  // She would activate her codes behind it.
  await button(page, paymentScreen.otp).click();
  // The PIN was chosen moments ago, but before the login, so it has to be typed again afterwards.
  // Even then an activation asks for the bank's password.
  await expect(lock).toBeVisible();
  await leaveAndComeBack(page);
  await typeDigits(page, PIN);
  await newActivation(page, en_us).click();
  await button(page, otp.types.MODERN_FIRST_PASSWORD).click();
  await expect(page.getByText(bankPasswordQuestion)).toBeVisible();
});

test('nobody else’s codes open to a customer who logs in first on this phone', async ({page, open, ask}) => {
  const {otp, paymentScreen} = en_us;
  const code = otpCard(page, otp.types.MODERN_FIRST_PASSWORD);
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  await activateByLogin(page, ask, en_us);
  await expect(code).toBeVisible();
  await page.reload();
  // Unlike in the test where the generator is removed, nobody was logged in to the bank when these
  // codes were activated. They stay, but behind the lock, and only the PIN opens them.
  await typePassword(page, 'arash', undefined, 'en_us');
  await button(page, paymentScreen.otp).click();
  await expect(page.getByRole('meter', {name: 'Password to log in to Narvan Key'})).toBeVisible();
  await typeDigits(page, PIN);
  await expect(code).toBeVisible();
});

test('what was asked about a code stays behind the lock, and goes with whoever leaves without the password', async ({
  page,
  open,
  ask,
}) => {
  const {general, otp, paymentScreen} = en_us;
  const code = otpCard(page, otp.types.MODERN_FIRST_PASSWORD);
  const answers = page.getByRole('dialog').getByRole('button');
  // Checks both halves of an absence: the code is gone while the app is hidden, and the lock
  // stands before everything after the return.
  const leaveAndReturn = async () => {
    await setVisibility(page, 'hidden');
    await expect(code).toHaveCount(0);
    await setVisibility(page, 'visible');
    await expect(page.getByRole('meter', {name: 'Password to log in to Narvan Key'})).toBeVisible();
  };
  await withoutSensor(page);
  await open('narvan', 'en_us');
  await button(page, paymentScreen.otp).click();
  await choosePin(page, en_us);
  await activateByLogin(page, ask, en_us);
  await button(page, general.more).click();
  await leaveAndReturn();
  await typeDigits(page, PIN);
  // The menu was opened before the app was left. Once the PIN is typed it is there again, so its
  // entry can be chosen without opening it anew.
  await button(page, otp.mainScreen.deactivate).click();
  await expect(answers.filter({hasText: general.yes})).toBeVisible();
  await leaveAndReturn();
  // This time no PIN is typed. Whoever goes back from the lock reaches the login page, and the
  // open question must not follow them there.
  await button(page, general.back).click();
  await expect(button(page, words.en_us.login)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
