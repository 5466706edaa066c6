/*
 * Checks that a message pushed to the phone opens when it should, opens once, and waits when
 * something else comes first; also that the bank holds one current token for the customer. `cause`
 * makes the bank send a message, and a tap on `notification` opens it. From there on the tests
 * count dialogs, since a message that comes back or lies under another one shows up as one too
 * many. The last but one test asks the bank for its tokens instead and compares them with those
 * seen before.
 */
import type {Page} from '@playwright/test';
import {pushMessages} from '../bank/data/pushMessages';
import {expect, test} from './fixtures';
import {confirm, endSession, logIn, passwordOf, typePassword, words} from './logIn';
import {button} from './steps';
import {en_us} from './texts';

interface PushToken {
  cif: string;
  topics: string[];
}

const SARA = '5820147';
const ARASH = '9100032';

const notification = (page: Page) => page.getByLabel('notification_open');

/** The customer leaves the app for another one, or comes back. */
const setVisibility = (page: Page, visibility: DocumentVisibilityState) =>
  page.evaluate(state => {
    // The browser's own property can't be assigned, so one on the document itself hides it. It has
    // to be configurable, or the second call, which sets another value, would throw. The event
    // doesn't fire by itself and is sent by hand.
    Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

for (const language of ['fa_ir', 'en_us'] as const) {
  const title = pushMessages.newDevice.title[language];
  const phoneNumber = language === 'fa_ir' ? '۰۲۱۸۱۲۱۰' : '02181210';

  /** Closes the message. After that, neither the login page nor a new start may open it again. */
  const readOnce = async (page: Page) => {
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await expect(page.getByRole('dialog', {name: title}).getByText(phoneNumber)).toBeVisible();
    await page.getByLabel('modal_close_button').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.reload();
    await page.getByRole('button', {name: words[language].login}).click();
    await expect(page.getByRole('dialog', {name: words[language].login})).toBeVisible();
    // The login is a dialog too, so exactly one means that the message has not come back behind
    // it.
    await expect(page.getByRole('dialog')).toHaveCount(1);
  };

  test(`a message opens once, with the app in front, behind or closed, in ${language}`, async ({
    page,
    open,
    cause,
  }) => {
    const send = () => cause('push/newDevice', {}, language);
    await open('narvan', language);
    const loginButton = page.getByRole('button', {name: words[language].login});

    await expect(loginButton).toBeVisible();
    await send();
    await notification(page).click();
    await readOnce(page);

    // Tapped while the app is hidden, the message has to be open when the app is in front again.
    await setVisibility(page, 'hidden');
    await send();
    await notification(page).click();
    await setVisibility(page, 'visible');
    await expect(page.getByRole('dialog', {name: title})).toBeVisible();
    // This time the message was not closed before the reload. It still counts as opened and stays
    // away.
    await page.reload();
    await expect(loginButton).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);

    // Leaves the app altogether, so the message arrives with no page of it open.
    await page.goto('about:blank');
    await send();
    await open('narvan');
    await notification(page).click();
    await readOnce(page);
  });
}

test('a message that is read while the login ends stays open', async ({page, open, order, cause}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'sara', undefined, 'en_us');
  await expect(page.getByRole('switch')).toBeVisible();
  // A second of delay leaves time to open the message before the bank's answer ends the login.
  await order({delay: 1000});
  await confirm(page);
  await cause('push/newDevice');
  await notification(page).click();
  const message = page.getByRole('dialog', {name: pushMessages.newDevice.title.en_us});
  await expect(message).toBeVisible();
  // The open dialog hides the page behind it from roles, hence `includeHidden` and a check for
  // presence, not visibility. Once the name is there the login is over, and the message is checked
  // a second time.
  await expect(page.getByRole('heading', {name: 'Sara Mohammadi', includeHidden: true})).toBeAttached();
  await expect(message).toBeVisible();
});

test('a signing request that can’t be shown can’t be signed, one without an operation is just read, and an unknown kind of message opens nothing', async ({
  page,
  open,
  cause,
}) => {
  const send = (title: string, eventType: string, data = {}) =>
    cause('push', {notification: {title, body: '<b>Plain</b> text'}, data: {eventType, ...data}});
  const {digitalSignatureConfirm, general} = en_us;
  await open('narvan', 'en_us');
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
  await send('Unknown', 'MODERN_AASERVER_NEWS');
  await notification(page).click();
  // "much" is no amount, so the request can't be shown as an operation. The customer reads that,
  // and no button to sign is offered.
  await send('Odd', 'MODERN_AASERVER_REQUESTSIGN', {content: '{"amount":"much","rawData":"x"}'});
  await notification(page).click();
  await expect(page.getByText(digitalSignatureConfirm.unreadable)).toBeVisible();
  await expect(button(page, general.confirm)).toHaveCount(0);
  await button(page, general.close).click();
  await send('Request', 'MODERN_AASERVER_REQUESTSIGN');
  await notification(page).click();
  // The body is shown as plain text: its tags appear as characters and are not turned into bold
  // type.
  await expect(page.getByRole('dialog', {name: 'Request'}).getByText('<b>Plain</b> text')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
});

test('the bank knows the token of whoever uses the phone, also when it changes', async ({
  page,
  open,
  openAs,
  cause,
  ask,
}) => {
  const tokens = () => ask<Record<string, PushToken>>('pushTokens').then(Object.entries<PushToken>);
  const seen = new Set<string>();
  /** The only token that the bank knows is a new one, and leads to the customer. */
  const expectNewToken = (cif: string) =>
    expect(async () => {
      // While the bank knows no token, the default leaves `owner` undefined. The comparison then
      // fails and `toPass` tries again.
      const [[token, owner] = ['', undefined], ...others] = await tokens();
      expect(owner).toEqual({cif, topics: ['general', 'general_mobileBank', 'general_mobileBank_android']});
      expect(others).toEqual([]);
      expect(seen).not.toContain(token);
      // Comes last, after the checks. Added earlier, a token would count as already seen when a
      // failed try is repeated.
      seen.add(token);
    }).toPass();

  await openAs('sara', 'en_us');
  await expectNewToken(SARA);
  await cause('replacePushTokens');
  await expectNewToken(SARA);

  // Also while nobody is logged in.
  await open('narvan');
  await expect(page.getByRole('button', {name: words.en_us.login})).toBeVisible();
  await cause('replacePushTokens');
  await expectNewToken(SARA);

  // The phone changes hands: Arash must get a new token, and Sara's must be gone, since no others
  // are allowed.
  await logIn(page, 'arash', 'en_us');
  await expectNewToken(ARASH);
  // Spreading copies the entries of both stores into plain objects, so one text can be searched
  // for every token seen so far.
  const stored = await page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}]));
  for (const token of seen) expect(stored).not.toContain(token);
});

test('a message waits while the customer is asked for the password', async ({page, openAs, cause}) => {
  const message = page.getByRole('dialog', {name: pushMessages.newDevice.title.en_us});
  const password = page.getByRole('textbox', {name: words.en_us.password});
  await openAs('sara', 'en_us');
  await endSession(page, cause);
  await cause('push/newDevice');
  await notification(page).click();
  // The tap has been taken, yet no message is open: it is held back until the password has been
  // accepted.
  await expect(notification(page)).toHaveCount(0);
  await expect(message).toHaveCount(0);
  await password.fill(passwordOf('sara'));
  await page.getByRole('button', {name: words.en_us.signIn, exact: true}).click();
  await expect(message).toBeVisible();
});
