/*
 * Takes customers into the app by password, SMS code and fingerprint, and back in after the bank
 * has ended their session. `cause` changes the state of the bank at once, `order` shapes its
 * coming answers, and `ask` reads the requests and messages it has recorded. The app learns of an
 * ended session only from its next request, so tests end the session first and then press
 * something that asks the bank. The `workbench` build serves the cases that need a half-written
 * note or an open question on the screen, while `storedTexts` checks what is left in the browser.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {
  acceptFinger,
  confirm,
  endSession,
  logIn,
  logInAgain,
  passwordOf,
  typePassword,
  words,
  type Language,
} from './logIn';
import {holdAnswers, latestCode} from './steps';

const LANGUAGES: Language[] = ['fa_ir', 'en_us'];
const BUILDS = ['narvan', 'sepidar'] as const;

/** Everything that the page keeps for its next start. */
const storedTexts = (page: Page): Promise<string> =>
  page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}, document.cookie]));

// Two builds in two languages make four tests.
for (const build of BUILDS) {
  for (const language of LANGUAGES) {
    test(`a customer enters ${build} in ${language}, and nothing secret stays behind`, async ({
      page,
      openAs,
      ask,
    }) => {
      await openAs('sara', language, build);
      const requests = await ask<string[]>('requests');
      // Takes the three requests that start with the sign-in, so the order counts and earlier ones
      // don't. If there were no sign-in, `indexOf` would give -1 and the slice would hold one
      // request, which fails the comparison as well.
      expect(requests.slice(requests.indexOf('POST login/signin')).slice(0, 3)).toEqual([
        'POST login/signin',
        'GET customers/permissions',
        'GET config/mobileBank',
      ]);
      const stored = await storedTexts(page);
      // Shows that something has been stored at all; without it the two checks for absence would
      // also pass on an empty store.
      expect(stored).toContain(language);
      expect(stored).not.toContain(passwordOf('sara'));
      expect(stored).not.toContain('SANDBOXSESSION');
    });
  }
}

test('a code by SMS is the second proof; after a wrong or an old one there is another try', async ({
  page,
  open,
  ask,
  cause,
}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'navid', undefined, 'en_us');
  const field = page.getByRole('textbox', {name: 'Security code'});
  const submit = async (code: string) => {
    await field.fill(code);
    await confirm(page);
  };
  const refusal = page.getByRole('alert').filter({hasText: 'security code is invalid'});
  await expect(page.getByText('The security code has been sent to your phone number')).toBeVisible();
  const code = await latestCode(ask);
  // The wrong code has to differ from the real one for certain, so the real code decides which of
  // the two is sent: 000000 calls for 111111, anything else for 000000.
  await submit(code === '000000' ? '111111' : '000000');
  await expect(refusal).toHaveCount(1);
  // The field is emptied after a refusal, so the next code isn't added to the wrong one.
  await expect(field).toHaveValue('');

  // Now the code is the right one but too old. It must be treated like a wrong one: the field is
  // emptied, and the customer stays where they can ask for another.
  await cause('expireTickets');
  await submit(code);
  await expect(field).toHaveValue('');
  await page.getByRole('button', {name: 'Receive security code via SMS'}).click();
  // The second message has to be recorded before the latest code is read, or the old one would be
  // taken for the new.
  await expect.poll(() => ask('messages')).toHaveLength(2);
  const next = await latestCode(ask);
  await submit(next === '000000' ? '111111' : '000000');
  // Several refusals by now, but a single notice: they don't pile up.
  await expect(refusal).toHaveCount(1);
  await submit(next);
  await expect(page.getByRole('switch')).toBeVisible();
  // The notice must go with the success. The wait is kept to a second, so that one which merely
  // fades some time later doesn't pass.
  await expect(refusal).toHaveCount(0, {timeout: 1000});
  expect(await storedTexts(page)).not.toContain(code);
});

test('whose session ends while they wait for a code begins anew', async ({page, open, cause}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'navid', undefined, 'en_us');
  await page.getByRole('textbox', {name: 'Security code'}).fill('0');
  // Another code can be had at once after a wrong one.
  await confirm(page);
  // The customer still sees the field for the code; the end of the session shows only when they
  // ask for another one.
  await cause('expireSessions');
  await page.getByRole('button', {name: 'Receive security code via SMS'}).click();
  await expect(page.getByText('Please log in again')).toBeVisible();
  // Beginning anew means with empty fields: neither the name nor the password of the first attempt
  // may still stand there.
  for (const field of ['username', 'password'])
    await expect(page.getByLabel(`login_form_${field}_textInput`)).toHaveValue('');
  await typePassword(page, 'navid', undefined, 'en_us');
  await expect(page.getByRole('textbox', {name: 'Security code'})).toBeVisible();
});

test('after one login by password the finger is enough', async ({page, open}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await acceptFinger(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The login by fingerprint has to work without the password being kept in readable form in the
  // browser's stores.
  expect(await storedTexts(page)).not.toContain(passwordOf('sara'));

  await open('narvan');
  // The app asks for the finger by itself at the next start. A finger that doesn't match gives a
  // message and leaves room for another try.
  await page.getByLabel('sensor_no_match').click();
  await expect(page.getByText('The fingerprint does not match')).toBeVisible();
  // The customer stops waiting for the bank. They stay in the app, and the late answer doesn't log them in.
  const letGo = await holdAnswers(page, '**/login/signin');
  // Set up before the press, so that the request can't slip by. Only once it is on its way does
  // the escape key interrupt a login that is waiting for the bank.
  const isAsked = page.waitForRequest('**/login/signin');
  await page.getByLabel('sensor_match').click();
  await isAsked;
  const finger = page.getByRole('button', {name: 'Fingerprint'});
  await expect(async () => {
    // Press until it helps: while the fingerprint window fades out, it still takes the key.
    await page.keyboard.press('Escape');
    await expect(finger).toBeVisible({timeout: 3000});
  }).toPass();
  // The held answer arrives after the customer has given up. If it logged them in, the fingerprint
  // button needed next would be gone.
  letGo();
  await finger.click();
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();
});

test('a lost answer after the password sends nobody back to it', async ({page, open}) => {
  await open('narvan', 'en_us');
  // Waits for the start page, so that the failure set up next falls into the login and not into
  // the loading before it.
  await expect(page.getByRole('button', {name: 'Top-up'})).toBeVisible();
  // Fails a single time; later questions for the permissions get through. The password has been
  // accepted by then, so the app must get over the failure without asking for it again.
  await page.route('**/customers/permissions', route => route.abort(), {times: 1});
  await logIn(page, 'sara', 'en_us');
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi'})).toBeVisible();
});

test('the finger is offered no longer when somebody else has begun to log in, and has given up', async ({
  page,
  open,
}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await acceptFinger(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await open('narvan');
  // The window for the finger opens by itself at the start. Going back closes it and uncovers the
  // button that would open it again.
  await page.getByLabel('sensor_match').waitFor();
  await page.goBack();
  const finger = page.getByRole('button', {name: 'Fingerprint'});
  await expect(finger).toBeVisible();
  await typePassword(page, 'arash', undefined, 'en_us');
  // The switch shows that the bank has accepted the password of the second customer. Closing the
  // sheet here gives the login up halfway.
  await expect(page.getByRole('switch')).toBeVisible();
  await page.getByLabel('modal_close_button').click();
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
  // The stored fingerprint login belonged to the customer before. After somebody else's password
  // it may not be offered any more, even though that login was never finished.
  await expect(finger).toHaveCount(0);
});

test('where the menus are, no touch reaches the login, and the keyboard leads back to it', async ({
  page,
  open,
}) => {
  await open('sepidar', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await acceptFinger(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await open('sepidar');
  await page.getByLabel('sensor_match').waitFor();
  await page.goBack();
  const finger = page.getByRole('button', {name: 'Fingerprint'});
  await expect(finger).toBeInViewport();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, 1000);
  await expect(finger).not.toBeInViewport();
  // Focus alone has to bring the login back into view, as it would for somebody who moves through
  // the page by keyboard. The menu then leaves the view again.
  await finger.focus();
  await expect(page.getByRole('button', {name: 'Transfer'})).not.toBeInViewport();
});

/**
 * Each row becomes a test. Without `password` the customer's own is typed, because `typePassword`
 * puts it in for `undefined`; so the rows for the locked name and the missing certificate fail
 * despite a correct password.
 */
const REFUSALS: {name: string; username: string; password?: string; isLocked?: true; message: RegExp}[] = [
  {name: 'nothing typed', username: ' ', password: 'x', message: /fill in the blank fields/},
  {name: 'a wrong password', username: 'sara', password: 'wrong', message: /information is not correct/},
  {name: 'a locked name', username: 'sara', isLocked: true, message: /has been blocked.*branch/},
  {name: 'no certificate to sign with', username: 'mina', message: /no digital signature certificate/},
];

for (const {name, username, password, isLocked, message} of REFUSALS) {
  test(`${name}: the customer reads why there is no way in`, async ({page, open, cause}) => {
    // The name is locked before the app is opened, so the first attempt already meets the lock.
    if (isLocked) await cause(`lockOut/${username}`);
    await open('narvan', 'en_us');
    await typePassword(page, username, password, 'en_us');
    await expect(page.getByRole('alert')).toContainText(message);
    await expect(page.getByLabel('login_form_username_textInput')).toBeVisible();
  });
}

test.describe('when the bank has ended the session', () => {
  // Leaves each test with a note half written and the password sheet open above it. The session is
  // ended first; the question to the bank is what makes the app notice.
  test.beforeEach(async ({page, open, cause}) => {
    await open('workbench', 'en_us');
    await page.getByRole('button', {name: 'Login page'}).click();
    await logIn(page, 'sara', 'en_us');
    await page.getByLabel('Note').fill('half written');
    await cause('expireSessions');
    await page.getByRole('button', {name: 'Ask the bank'}).click();
    await expect(page.getByText('Please enter your Mobile Bank password to continue')).toBeVisible();
  });

  test('the customer logs in again and is back where they were', async ({page, ask}) => {
    const password = page.getByRole('textbox', {name: 'Password'});
    await password.fill('wrong');
    await page.getByRole('button', {name: 'Log in', exact: true}).click();
    await expect(page.getByRole('alert').first()).toContainText('information is not correct');
    await password.fill(passwordOf('sara'));
    await page.getByRole('button', {name: 'Log in', exact: true}).click();
    await expect(page.getByLabel('Note')).toHaveValue('half written');
    // What had failed isn't sent again by itself.
    const afterLogin = async () => (await ask<string[]>('requests')).join().split('POST login/signin').at(-1);
    // Joined with commas and cut at each sign-in, the last piece is what followed the successful
    // one: the wrong password caused a sign-in of its own, hence `at(-1)`. The piece must hold
    // just the two questions of a login; a repeated question of the customer would make it longer.
    await expect.poll(afterLogin).toBe(',GET customers/permissions,GET config/mobileBank');
    await page.getByRole('button', {name: 'Ask the bank'}).click();
    await expect(page.getByText('The bank has answered')).toBeVisible();
  });

  test('or cancels, and is out', async ({page, ask}) => {
    // Going back doesn't close the password sheet; only the password or the cancel button leads
    // out of it.
    await page.goBack();
    await expect(page.getByText('Please enter your Mobile Bank password to continue')).toBeVisible();
    const logouts = async () => (await ask<string[]>('requests')).filter(request => request === 'GET logout');
    const before = (await logouts()).length;
    // Pressed twice in quick succession, but the bank may get just one logout: `before` plus one.
    await page.getByRole('button', {name: 'Cancel'}).dblclick();
    await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
    await expect(page.getByLabel('Note')).toHaveCount(0);
    expect(await logouts()).toHaveLength(before + 1);
  });
});

test('the question that lay open when the session ended is gone, and no way leads past the password', async ({
  page,
  open,
  order,
  cause,
}) => {
  await open('workbench', 'en_us');
  await page.getByRole('button', {name: 'Login page'}).click();
  await logIn(page, 'sara', 'en_us');
  await cause('expireSessions');
  // Delays the answer by a second and a half. That leaves time to open the question before the app
  // learns that the session is over.
  await order({delay: 1500});
  await page.getByRole('button', {name: 'Ask the bank'}).click();
  await page.getByRole('button', {name: 'Alert', exact: true}).click();
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();

  const prompt = page.getByText('Please enter your Mobile Bank password to continue');
  await expect(prompt).toBeVisible();
  // The question has to be taken away, not just covered, since it would otherwise still take a
  // press.
  await expect(question).toHaveCount(0);
  await page.keyboard.press('Escape');
  await page.goBack();
  // Tries the remaining ways past the sheet after escape and back: a double press with no password
  // typed. It must end in a message, with the sheet still open.
  await page.getByRole('button', {name: 'Log in', exact: true}).dblclick();
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(prompt).toBeVisible();
  // Roles are looked up among what is exposed to assistive technology, so the screen behind the
  // sheet must not be reachable there either.
  await expect(page.getByRole('heading', {name: 'Screen 1'})).toHaveCount(0);
});

test('what opens after the end of the session waits for the password', async ({page, open, cause}) => {
  await open('workbench', 'en_us');
  await page.getByRole('button', {name: 'Login page'}).click();
  await logIn(page, 'sara', 'en_us');
  await cause('expireSessions');
  await page.getByRole('button', {name: 'Late question'}).click();
  const password = page.getByRole('textbox', {name: words.en_us.password});
  await password.fill(passwordOf('sara'));
  // The question is held back while the password is still missing, and shows up only after the
  // login.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.getByRole('button', {name: words.en_us.signIn, exact: true}).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
});

test('the password is asked for though the phone can load nothing more of the app', async ({
  page,
  openAs,
  cause,
}) => {
  const cards = page.getByRole('button', {name: 'Cards', exact: true});
  const login = page.getByRole('button', {name: 'Log in', exact: true});
  await openAs('sara', 'en_us');
  // Visits the cards once while scripts can still be loaded, so that the later press on the same
  // button doesn't depend on a new one.
  await cards.click();
  await page.getByRole('button', {name: 'Back', exact: true}).click();
  // From here on each request for a script fails. The password sheet has to be loaded already when
  // the session ends.
  await page.route('**/*.js', route => route.abort());
  await endSession(page, cause);
  await logInAgain(page);
  await expect(login).toHaveCount(0);
});

test('the login by fingerprint is switched on with the password, and off at once', async ({page, open}) => {
  await open('workbench', 'en_us');
  await page.getByRole('button', {name: 'Login page'}).click();
  await logIn(page, 'sara', 'en_us');
  await page.getByRole('button', {name: 'Fingerprint login'}).click();
  await page.getByRole('switch').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox', {name: 'Password'}).fill(passwordOf('sara'));
  // Switching it on takes the password and then the finger.
  await sheet.getByRole('button', {name: 'Activate'}).click();
  await page.getByLabel('sensor_match').click();
  await expect(page.getByText('Active', {exact: true})).toBeVisible();
  // Switching it off takes one press: no password and no finger are asked for.
  await page.getByRole('switch').click();
  await expect(page.getByText('Fingerprint disabled')).toBeVisible();
});

test('a page that the bank did not answer can be tried again', async ({page, open, order}) => {
  // Ordered before the app is opened, so that its first questions already get unusable answers.
  await order({trouble: 'nonsense'});
  await open('narvan', 'en_us');
  const again = page.getByRole('button', {name: 'Try again'});
  await expect(again).toBeVisible();
  await order({trouble: 'none'});
  await again.click();
  // The button must vanish, and the login that follows shows that the page works fully after the
  // second try.
  await expect(again).toHaveCount(0);
  await logIn(page, 'sara', 'en_us');
});

test('the language is changed before the login', async ({page, open}) => {
  // Opened without a language, the app starts in Persian, so the way to the settings is looked up
  // by Persian texts until English is chosen.
  await open('sepidar');
  await page.getByRole('button', {name: 'تنظیمات'}).click();
  await page.getByRole('button', {name: 'تغییر زبان'}).click();
  await page.getByRole('button', {name: 'English'}).click();
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
});

test('only a safe address of the bank’s own servers is taken', async ({page, open, ask}) => {
  await open('narvan', 'en_us');
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
  // Ten taps at the same spot near the upper left corner bring up the field for the server's
  // address.
  for (let tap = 0; tap < 10; tap++) await page.mouse.click(60, 50);
  const field = page.getByLabel('change_server_text_input_textInput');
  // Begins with https and is refused all the same, because the host isn't one of the bank's.
  await field.fill('https://thief.example/');
  await confirm(page);
  await expect(page.getByRole('alert')).toContainText('must start with https');
  await field.fill('https://test.narvan.example');
  await confirm(page);
  await expect(field).toHaveCount(0);
  // One session request comes from the opening of the app, the second from the change of address:
  // the app starts over with the new server.
  await expect
    .poll(
      async () => (await ask<string[]>('requests')).filter(request => request === 'GET login/session').length,
    )
    .toBe(2);
  // The address was typed without a slash at the end and is stored with one.
  expect(await storedTexts(page)).toContain('https://test.narvan.example/');
});

test.describe('in a wide window', () => {
  test.use({viewport: {width: 1200, height: 800}});

  test('the app has the size of a phone', async ({page, open}) => {
    await open('narvan');
    await expect(page.getByRole('button', {name: words.fa_ir.login})).toBeVisible();
    const place = await page.locator('#root').boundingBox();
    // The app is 412 wide and stands in the middle: (1200 - 412) / 2 = 394 is left on either side.
    // It takes up the full height of the window.
    expect(place).toEqual({x: 394, y: 0, width: 412, height: 800});
  });
});
