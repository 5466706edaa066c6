/*
 * Takes customers through signing up and replacing a forgotten password. `wizard` offers the forms
 * as steps, and the tests put them together: national code and card number, the terms, the code
 * from the SMS, the card's details, then user name and password. The steps hold no state between
 * them, so a test has to call them in the order in which the screens appear. Besides the plain
 * way, the tests cover refusals, lost answers, ended sessions, going back, and answers that come
 * too late.
 */
import type {Page} from '@playwright/test';
import {printedExpiry} from '../bank/cardExpiry';
import type {Customer} from '../bank/Customer';
import {DEMO_CARDS} from '../bank/data/customers/DemoCustomer';
import {parisa as createParisa} from '../bank/data/customers/parisa';
import {sara as createSara} from '../bank/data/customers/sara';
import {OWN_BANKS} from '../bank/data/ownBanks';
import {productsOf} from '../bank/data/products';
import {expect, test, type Ask} from './fixtures';
import {acceptFinger, confirm, logIn, typePassword, words, type Language} from './logIn';
import {latestCode, receiveSms} from './steps';
import {en_us, fa_ir} from './texts';

const narvan = productsOf(OWN_BANKS.narvan);
/**
 * The numbers typed into the forms come from the bank's own demo data and aren't copied here, so
 * the two can't drift apart.
 */
const parisa = () => createParisa(narvan);
const sara = () => createSara(narvan);

/**
 * The app's own text tables. `TEXTS` below spells out the words instead, so most checks don't
 * depend on the tables they would be testing.
 */
const tables = {en_us, fa_ir};

const TEXTS = {
  fa_ir: {
    signUp: 'ثبت‌نام',
    newPassword: 'بازیابی رمز عبور',
    mobileBank: /^ثبت‌نام در همراه‌بانک/,
    go: 'ادامه',
    confirm: 'تأیید',
    close: 'بستن',
    terms: 'نگهداری از رمزها',
    done: 'ثبت‌نام شما انجام شد',
    saved: 'رمز جدید شما ذخیره شد',
    fields: {
      nationalCode: 'کد ملی',
      pan: 'شماره کارت بانک نارون',
      ticket: 'کد امنیتی',
      card: ['رمز دوم', 'CVV2', 'ماه', 'سال'],
      login: ['نام کاربری', 'رمز عبور جدید', 'تکرار رمز عبور جدید'],
    },
  },
  en_us: {
    signUp: 'Sign up',
    newPassword: 'Forgot password',
    mobileBank: /^Sign up for mobile bank/,
    go: 'Continue',
    confirm: 'Confirm',
    close: 'Close',
    terms: 'Keeping passwords safe',
    done: 'You have successfully signed up',
    saved: 'Your password has been created',
    fields: {
      nationalCode: 'National code',
      pan: 'Your card number at Narvan',
      ticket: 'Security code',
      card: ['Second password', 'CVV2', 'Month', 'Year'],
      login: ['Username', 'New password', 'Confirm password'],
    },
  },
} as const;

/**
 * Strong enough for the bank's rule, unlike the short one that a test below has refused. It is
 * also searched for in the browser's storage, so it should be distinctive.
 */
const PASSWORD = 'Bahar+2026';

/** What a customer does in the wizard, one form after the other. */
const wizard = (page: Page, language: Language, ask: Ask) => {
  const texts = TEXTS[language];
  // `exact` counts for strings and is ignored for patterns. The patterns match just the beginning
  // of a name, for buttons whose name goes on with a description.
  const tap = (name: string | RegExp) => page.getByRole('button', {name, exact: true}).click();
  const fill = (name: string, text: string) => page.getByRole('textbox', {name, exact: true}).fill(text);
  // Names and values are paired by position. A name without a value is emptied, so nothing from an
  // earlier attempt stays in the field.
  const fillAll = async (names: readonly string[], values: readonly string[]) => {
    for (const [index, name] of names.entries()) await fill(name, values[index] ?? '');
  };
  return {
    texts,
    tap,
    fill,

    openLogin: () => tap(words[language].login),

    beginSignUp: async () => {
      await tap(words[language].login);
      await tap(texts.signUp);
      await tap(texts.mobileBank);
    },

    identify: async ({nationalCode, cards}: Customer) => {
      await fill(texts.fields.nationalCode, nationalCode);
      // A customer without cards gives an empty number, which a test uses to provoke the refusal.
      await fill(texts.fields.pan, cards[0]?.pan ?? '');
      await tap(texts.go);
    },

    acceptTerms: async () => {
      // The terms are shown in a frame of their own. Their text has to be there before they are
      // accepted, so a blank frame fails the test.
      await expect(page.frameLocator('iframe').getByText(texts.terms)).toBeVisible();
      await tap(texts.confirm);
    },

    /** Types the code from the last SMS, unless another is given. */
    typeTicket: async (ticket?: string) => {
      await expect(page.getByRole('textbox', {name: texts.fields.ticket})).toBeVisible();
      // `??` replaces just a missing argument. An empty string is kept, so `typeTicket('')` really
      // sends an empty code.
      await fill(texts.fields.ticket, ticket ?? (await latestCode(ask)));
      await tap(texts.confirm);
    },

    // The defaults fit the demo cards; a test passes another `cvv2` to have the card refused.
    typeCard: async ({cards}: Customer, cvv2 = DEMO_CARDS.cvv2) => {
      // The printed expiry has the year first, while the form asks for the month first. From
      // "0709", `slice(2)` gives "09" for the month and `slice(0, 2)` gives "07" for the year.
      const expiry = cards[0] ? printedExpiry(cards[0].expires) : '';
      await fillAll(texts.fields.card, [DEMO_CARDS.pin, cvv2, expiry.slice(2), expiry.slice(0, 2)]);
      await tap(texts.go);
    },

    // Without a user name that field is left alone, which keeps what the form already holds.
    // `repeated` follows `password` unless it is given, so an empty or weak password is repeated
    // alike and is refused for that reason, not for a mismatch.
    typeLogin: async (username: string | undefined, password = PASSWORD, repeated = password) => {
      const [name, ...passwords] = texts.fields.login;
      if (username !== undefined) await fill(name, username);
      await fillAll(passwords, [password, repeated]);
      await tap(texts.go);
    },

    // Hands back the promise of the check, so a call without `await` would check nothing in time.
    isTold: (message: string | RegExp) =>
      expect(page.getByRole('alert').filter({hasText: message})).toBeVisible(),
  };
};

for (const language of ['fa_ir', 'en_us'] as const) {
  test(`somebody with a card signs up and logs in, in ${language}`, async ({page, open, ask}) => {
    const customer = wizard(page, language, ask);
    await open('narvan', language);
    await customer.beginSignUp();
    await customer.identify(parisa());
    await customer.acceptTerms();
    await customer.typeTicket();
    await customer.typeCard(parisa());
    // With the space that a phone's keyboard adds to a word.
    await customer.fill(customer.texts.fields.login[0], 'parisa ');
    // Going back to the card and forward again must not lose the name typed so far.
    await page.goBack();
    await customer.typeCard(parisa());
    await expect(page.getByRole('textbox', {name: customer.texts.fields.login[0]})).toHaveValue('parisa ');
    // The name stays as typed, with its space, and the login below uses it without. So the space
    // must not become part of the user name.
    await customer.typeLogin(undefined);
    await expect(page.getByText(customer.texts.done, {exact: true})).toBeVisible();
    await page.getByRole('button', {name: customer.texts.close, exact: true}).last().click();
    await typePassword(page, 'parisa', PASSWORD, language);
    await expect(page.getByRole('switch')).toBeVisible();
    // Spreading `localStorage` copies its keys and values into a plain object, so the text holds
    // whatever the app has stored there.
    const stored = await page.evaluate(() => JSON.stringify({...localStorage}));
    for (const secret of [PASSWORD, DEMO_CARDS.pin, parisa().nationalCode])
      expect(stored).not.toContain(secret);
  });

  test(`a forgotten password is replaced, in ${language}`, async ({page, open, ask, order}) => {
    const customer = wizard(page, language, ask);
    // With an empty agreement the wizard skips the terms. That is why `typeTicket` comes straight
    // after `identify`.
    await order({agreement: ''});
    await open('narvan', language);
    await customer.openLogin();
    await customer.tap(customer.texts.newPassword);
    await customer.identify(sara());
    await customer.typeTicket();
    await customer.typeCard(sara());
    // The app fills in the existing user name, so `typeLogin` gets none and leaves it untouched.
    await expect(page.getByRole('textbox', {name: customer.texts.fields.login[0]})).toHaveValue('sara');
    await customer.typeLogin(undefined);
    await expect(page.getByText(customer.texts.saved)).toBeVisible();
    await typePassword(page, 'sara', PASSWORD, language);
    await expect(page.getByRole('switch')).toBeVisible();
  });
}

test('after a new password the finger no longer tries the old one', async ({page, open, ask, order}) => {
  const customer = wizard(page, 'en_us', ask);
  const finger = page.getByRole('button', {name: 'Fingerprint'});
  await order({agreement: ''});
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  // The finger has to be set up first, or its absence at the end would mean nothing.
  await acceptFinger(page);
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();

  await open('narvan');
  // Opening the app again asks for the finger at once. Cancelling leaves the login page, where the
  // fingerprint button shows that it is still set up.
  await page.getByLabel('sensor_cancel').click();
  await expect(finger).toBeVisible();
  await customer.openLogin();
  await customer.tap(customer.texts.newPassword);
  await customer.identify(sara());
  await customer.typeTicket();
  await customer.typeCard(sara());
  await customer.typeLogin(undefined);
  await expect(page.getByText(customer.texts.saved)).toBeVisible();
  // The customer is told why the finger is gone, since the password kept for it no longer fits.
  await expect(page.getByText(en_us.login.fingerPrintDisabled)).toBeVisible();
  await expect(finger).toHaveCount(0);
});

test('every refusal says what is wrong, and the customer goes on from there', async ({
  page,
  open,
  order,
  cause,
  ask,
}) => {
  const customer = wizard(page, 'en_us', ask);
  const newcomer = parisa();
  // Puts the page's time in the hands of the test. It has to happen before the app opens, so that
  // the countdown for a new code runs on this clock.
  await page.clock.install();
  await open('narvan', 'en_us');
  await customer.beginSignUp();

  // Nine digits, one short of a national code, so the number itself is faulty.
  await customer.identify({...newcomer, nationalCode: '008451279'});
  await customer.isTold('valid national code');
  await customer.identify({...newcomer, cards: []});
  await customer.isTold('valid card number');
  // Both numbers are well formed here, but they belong to two different customers. The refusal
  // therefore concerns the pair.
  await customer.identify({...newcomer, nationalCode: sara().nationalCode});
  await customer.isTold('The national code or card number is invalid');
  await customer.identify(newcomer);
  await customer.acceptTerms();

  await customer.typeTicket('');
  await customer.isTold('The security code is invalid');
  // The code typed next is the right one from the SMS, but its time has run out.
  await cause('expireTickets');
  await customer.typeTicket();
  await customer.isTold('entered security code is invalid');
  // A new code can't be asked for at once. Moving the clock on by 40 seconds ends the wait, and
  // sending again starts another.
  await expect(page.getByRole('button', {name: 'Send again'})).toBeDisabled();
  await page.clock.fastForward(40_000);
  await customer.tap('Send again');
  await expect(page.getByText('The security code has been sent again')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Send again'})).toBeDisabled();
  // The bank checks the code and uses it up, but the app doesn't learn of it. So the first attempt
  // looks like a failed service, and typing the same code again brings the hint that it may have
  // been used already.
  await order({next: {call: 'customers/validateTicket', outcome: 'answerLost'}});
  await customer.typeTicket();
  await customer.isTold('Service is not available');
  await customer.typeTicket();
  await customer.isTold('may have been used already');
  await page.clock.fastForward(40_000);
  await customer.tap('Send again');
  await expect(page.getByRole('button', {name: 'Send again'})).toBeDisabled();
  // The phone fills in the new code by itself, over the refused one.
  await receiveSms(page, ask);
  // The value must equal the newest code exactly; one appended to the refused code would fail
  // here.
  await expect(page.getByRole('textbox', {name: 'Security code'})).toHaveValue(await latestCode(ask));
  await customer.tap('Confirm');

  await customer.typeCard(newcomer, '000');
  await customer.isTold('card information is not valid');
  await customer.typeCard(newcomer);

  // Both password fields are empty, since the repetition takes the value of the password.
  await customer.typeLogin('parisa', '');
  await customer.isTold('fill in the blank fields');
  // This user name is taken as well, yet the customer hears of the mismatch first. The next
  // attempt repeats the password correctly, and then the name is refused.
  await customer.typeLogin('sara', PASSWORD, 'Bahar+2025');
  await customer.isTold('do not match');
  await customer.typeLogin('sara');
  await customer.isTold('username already exists');
  await customer.typeLogin('parisa', 'bahar');
  await customer.isTold('password is too weak');
  // Still the same form after four refusals: code and card don't have to be entered again.
  await customer.typeLogin('parisa');
  await expect(page.getByText('You have successfully signed up', {exact: true})).toBeVisible();
});

test('whoever has a login already gets a new password, and everything is asked once', async ({
  page,
  open,
  ask,
}) => {
  const customer = wizard(page, 'en_us', ask);
  await open('narvan', 'en_us');
  await customer.beginSignUp();
  await customer.identify(sara());
  const notice = page.getByRole('dialog', {name: 'You have already signed up'});
  // Two quick presses must start the reset once. The list of requests below would show a doubled
  // call.
  await notice.getByRole('button', {name: 'Forgot password'}).dblclick();
  await customer.acceptTerms();
  await customer.typeTicket();
  // This form appears after the code has been accepted, so the requests are complete when they are
  // read.
  await expect(page.getByRole('textbox', {name: 'Second password'})).toBeVisible();
  // The last five requests in their order. Had the reset identified the customer again, another
  // sign-in or channel request would stand among them.
  expect((await ask<string[]>('requests')).slice(-5)).toEqual([
    'POST login/signin',
    'GET customers/channelInfo',
    'GET account/agreement',
    'POST customers/generateTicket',
    'POST customers/validateTicket',
  ]);
});

test('another channel gives no new session, and the customer reads the success all the same', async ({
  page,
  open,
  ask,
}) => {
  const customer = wizard(page, 'en_us', ask);
  await open('narvan', 'en_us');
  // Both ways run one after the other on the same page, with no new login to the app in between.
  // The sign-up comes first, so the customer has a user name there when the password is replaced.
  for (const [mode, outcome] of [
    ['Sign up', 'You have successfully signed up'],
    ['Forgot password', 'Your password has been created'],
  ] as const) {
    await customer.openLogin();
    await customer.tap('Sign up');
    await customer.tap(/^Other channels of the bank/);
    await customer.tap('Internet bank');
    await customer.tap(mode);
    await customer.identify(parisa());
    await customer.acceptTerms();
    await customer.typeTicket();
    await customer.typeCard(parisa());
    // A new user name is needed just for the sign-up; for the reset the field keeps what the form
    // has put there.
    await customer.typeLogin(mode === 'Sign up' ? 'parisa.web' : undefined);
    await expect(page.getByText(outcome, {exact: true})).toBeVisible();
    // The message of the first round would otherwise cover the login button that the second round
    // begins with.
    if (mode === 'Sign up') await page.getByRole('button', {name: 'Close'}).last().click();
  }
});

test('the way back leads through the forms, and an ended session to the first of them', async ({
  page,
  open,
  cause,
  ask,
}) => {
  const customer = wizard(page, 'en_us', ask);
  const {nationalCode} = customer.texts.fields;
  await open('narvan', 'en_us');
  await customer.beginSignUp();
  await customer.identify(parisa());
  await customer.acceptTerms();
  await customer.typeTicket();
  await expect(page.getByRole('textbox', {name: 'Second password'})).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('textbox', {name: 'Security code'})).toBeVisible();
  // The code isn't typed again. Having been accepted once, it must still lead on and not count as
  // used up.
  await customer.tap('Confirm');
  await expect(page.getByRole('textbox', {name: 'Second password'})).toBeVisible();

  await cause('expireSessions');
  // The card form is the first to reach the bank after the sessions have ended, so this is where
  // the app notices and returns to the beginning.
  await customer.typeCard(parisa());
  await customer.isTold('Please enter your details again');
  await expect(page.getByRole('textbox', {name: nationalCode})).toHaveValue(parisa().nationalCode);
  // The details were kept in the first form, so continuing without typing is enough to reach the
  // terms a second time.
  await customer.tap('Continue');
  await customer.acceptTerms();
  await customer.tap('Cancel');
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
});

test('the terms can neither run anything nor load anything', async ({page, open, bank, order, ask}) => {
  const customer = wizard(page, 'en_us', ask);
  // The pictures, styles and links point to the test bank itself, so a load that gets through
  // appears in its list of requests. The script would change the very sentence that `acceptTerms`
  // waits for.
  await order({
    sendsPlainTexts: true,
    agreement: `<p id="terms">Keeping passwords safe</p>
      <script>document.getElementById('terms').textContent = 'changed'</script>
      <img src="${bank.address}/picture"><style>@import url(${bank.address}/style)</style>
      <meta http-equiv="refresh" content="0;url=${bank.address}/refresh">
      <a href="${bank.address}/link">More</a>`,
  });
  await open('narvan', 'en_us');
  await customer.beginSignUp();
  await customer.identify(parisa());
  // Follows the link by keyboard. The terms must still be in the frame afterwards for the next
  // step to pass.
  await page.frameLocator('iframe').getByText('More').press('Enter');
  await customer.acceptTerms();
  await customer.typeTicket();
  await expect(page.getByRole('textbox', {name: 'Second password'})).toBeVisible();
  const requests = await ask<string[]>('requests');
  // The list is read after two further steps, which leaves late loads time to turn up. The four
  // words are the paths used in the terms above.
  expect(requests.filter(request => /picture|style|refresh|link/.test(request))).toEqual([]);
});

test('whoever opens the login before the bank has answered finds the sign-up there too', async ({
  page,
  open,
  order,
}) => {
  // The bank answers two seconds late, so the login is opened while the app doesn't yet know what
  // the bank offers. The button has to appear later on the page that is already open.
  await order({delay: 2000});
  await open('narvan', 'en_us');
  await page.getByRole('button', {name: words.en_us.login}).click();
  await expect(page.getByRole('button', {name: 'Sign up'})).toBeVisible({timeout: 20_000});
});

test('what a form has asked for is void once somebody has gone back and logged in', async ({
  page,
  open,
  ask,
}) => {
  const customer = wizard(page, 'en_us', ask);
  await open('narvan', 'en_us');
  await customer.beginSignUp();
  // The empty function is just a first value. The promise runs its callback at once, so `letGo`
  // releases the held request from the next line on.
  let letGo = () => {};
  const isLate = new Promise<void>(resolve => (letGo = resolve));
  const answer = '**/login/signin';
  // Holds back one sign-in request, the one that the form is about to send. With `times: 1` the
  // second customer's login passes unhindered.
  await page.route(answer, route => isLate.then(() => route.continue()), {times: 1});
  await customer.identify(sara());
  await page.goBack();
  await logIn(page, 'arash', 'en_us');
  // Waiting begins before the request is released, so its answer can't slip by unnoticed.
  const isAnswered = page.waitForResponse(answer);
  letGo();
  await isAnswered;
  await expect(page.getByText('Arash Karimi').filter({visible: true}).first()).toBeVisible();
  // Moving to another tab shows that the session of the second customer is undisturbed and that no
  // dialog lies over it.
  await customer.tap('Cards');
  await expect(page.getByRole('tab', {name: 'Cards'})).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // This request would follow the sign-in if the form went on. Its absence shows that the late
  // answer is dropped, not merely hidden.
  expect(await ask<string[]>('requests')).not.toContain('GET customers/channelInfo');
});

for (const language of ['fa_ir', 'en_us'] as const)
  test(`a sign-up whose answer is lost leads to the login, which may work already, in ${language}`, async ({
    page,
    open,
    ask,
    order,
  }) => {
    const customer = wizard(page, language, ask);
    await order({agreement: ''});
    await open('narvan', language);
    await customer.beginSignUp();
    await customer.identify(parisa());
    await customer.typeTicket();
    await customer.typeCard(parisa());
    // Ordered just before the last form, whose call creates the login at the bank while the answer
    // gets lost.
    await order({next: {call: 'account/create', outcome: 'answerLost'}});
    await customer.typeLogin('parisa');
    await customer.isTold(tables[language].exceptions.signup.outcomeUnknown);
    // No step opens the login here, so the app has to lead there by itself. That the new password
    // works shows that the sign-up had gone through.
    await typePassword(page, 'parisa', PASSWORD, language);
    await expect(page.getByRole('switch')).toBeVisible();
    await confirm(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The warning about the unknown outcome must not outlast the login that has answered it.
    await expect(page.getByRole('alert')).toHaveCount(0);
  });
