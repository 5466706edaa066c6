import type {Locator, Page} from '@playwright/test';
import type {Sms} from '../bank/Bank';
import {printedExpiry} from '../bank/cardExpiry';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {convertNumbersToPersian} from '../src/util/digits';
import {expect, type Ask, type Order} from './fixtures';
import {en_us} from './texts';

/**
 * The button in view. Covered screens and sheets may have one of the same name. A field that opens a picker says its
 * value and what is wrong with it behind its name: "From date: 1/March/2026".
 */
export const button = (page: Page, name: string) => {
  const escaped = name.trim().replace(/[$()*+.?[\\\]^{|}]/g, '\\$&');
  return page
    .getByRole('button', {name, exact: true})
    .or(page.getByRole('button', {name: new RegExp(`^${escaped}[:.] `)}))
    .filter({visible: true})
    .last();
};

/** From here on the page's clock stands still between the steps. Install it first. */
export const holdClock = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

/** Lets the clock that is held run until the button, or whatever else, has just come into view. */
export const comesIntoView = (page: Page, awaited: Locator) => {
  const comes = async () => {
    await page.clock.runFor(30);
    return awaited.isVisible();
  };
  return expect.poll(comes, {intervals: [20]}).toBe(true);
};

export const centerOf = async (button: Locator) => {
  const {x, y, width, height} = (await button.boundingBox())!;
  return [x + width / 2, y + height / 2] as const;
};

/** Presses the edge of the next card or deposit, again if that was while the list came in: such a press doesn't count. */
export const slideTo = (page: Page, next: Locator) =>
  expect(async () => {
    const {x, y, width} = (await page.getByRole('list').filter({visible: true}).last().boundingBox())!;
    await page.mouse.click(x + width - 5, y + 40);
    await expect(next).toBeInViewport({ratio: 1, timeout: 2000});
  }).toPass();

/**
 * Taps twice in the same place of a button; what the first tap opens has just come in at the second. Install the page's
 * clock first.
 */
export const tapTwice = async (page: Page, name: string, place: {x: number; y: number}) => {
  const {x, y} = (await button(page, name).boundingBox())!;
  await holdClock(page);
  for (let taps = 0; taps < 2; taps++) {
    await page.mouse.click(x + place.x, y + place.y);
    await page.clock.runFor(400);
  }
  await page.clock.resume();
};

/**
 * Presses a button, and taps on in the same place, or in another, once what follows has come into view: after each of the
 * pauses, in milliseconds. Install the page's clock first.
 */
export const tapOn = async (
  page: Page,
  first: Locator,
  next: Locator,
  {place = first, pauses = [100, 200, 200, 300]} = {},
) => {
  const pressed = await centerOf(first);
  const [x, y] = await centerOf(place);
  await holdClock(page);
  await page.mouse.click(...pressed);
  await comesIntoView(page, next);
  for (const pause of pauses) {
    await page.clock.runFor(pause);
    // Two buttons leave a gap between them in the middle.
    await page.mouse.click(x - 20, y);
  }
  await page.clock.resume();
};

/** The customer leaves the app for another one, and comes back. */
export const leaveAndComeBack = async (page: Page, away?: () => unknown) => {
  for (const visibility of ['hidden', 'visible']) {
    await page.evaluate(state => {
      Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
    if (visibility === 'hidden') await away?.();
  }
};

/** The app writes digits as its language does. */
export const written = (text: string, language: string): string =>
  language.startsWith('fa') ? convertNumbersToPersian(text) : text;

/** The code in the SMS that the bank has sent last. */
export const latestCode = async (ask: Ask): Promise<string> =>
  /\d+$/.exec((await ask<Sms[]>('messages')).at(-1)?.text ?? '')?.[0] ?? '';

/** The phone passes the bank's last SMS on to the app. */
export const receiveSms = async (page: Page, ask: Ask): Promise<void> => {
  const text = (await ask<Sms[]>('messages')).at(-1)?.text;
  await page.evaluate(detail => void window.dispatchEvent(new CustomEvent('sms', {detail})), text);
};

/** Has a code sent by SMS, and types it. */
export const typeTicket = async (page: Page, ask: Ask, {modernFirstOtp, paymentScreen} = en_us) => {
  const sheet = page.getByRole('dialog');
  const countMessages = async () => (await ask<Sms[]>('messages')).length;
  const before = await countMessages();
  await sheet.getByRole('button', {name: modernFirstOtp.getTicketBySms}).click();
  await expect.poll(countMessages).toBeGreaterThan(before);
  await sheet.getByRole('textbox', {name: paymentScreen.constraints.ticket}).fill(await latestCode(ask));
};

/** A mouse doesn't scroll a list: a finger drawn from one place to another does. */
export const swipe = async (page: Page, from: number, to: number, y: number) => {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', {type, touchPoints: x === undefined ? [] : [{x, y}]});
  await send('touchStart', from);
  for (let step = 1; step <= 10; step++) await send('touchMove', from + ((to - from) * step) / 10);
  await send('touchEnd');
};

/** Holds up the answers to requests to this address until the function that it returns is called. */
export const holdAnswers = async (page: Page, address: string): Promise<() => void> => {
  let letGo = () => {};
  const held = new Promise<void>(resolve => (letGo = resolve));
  await page.route(address, async route => {
    await held;
    await route.fallback();
  });
  return letGo;
};

/** The last button of the sheet, whatever it says. */
export const sheetButton = (page: Page) => page.getByRole('dialog').getByRole('button').last();

/** The button that pays. After a lost answer it is covered for two seconds: `sheetButton` would find another. */
export const payButton = (page: Page, {paymentScreen} = en_us) =>
  page
    .getByRole('dialog')
    .getByRole('button', {name: new RegExp(`^(${paymentScreen.pay}|${paymentScreen.transfer}) `)});

/** Presses the button that pays, and the bank's answer gets lost: the sheet says that it may have been paid. */
export const payWithoutAnswer = async (page: Page, order: Order, call: string, {exceptions} = en_us) => {
  await order({next: {call, outcome: 'answerLost'}});
  await sheetButton(page).click();
  await expect(page.getByRole('dialog')).toContainText(exceptions.outcomeUnknown);
};

/** The customer reads that the end of the session came before what they have confirmed. */
export const readNotDone = async (page: Page, {messages, general} = en_us) => {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(messages.notDone);
  await alert.getByRole('button', {name: general.close}).click();
  await expect(alert).toHaveCount(0);
};

/** Proves a payment from a deposit. */
export const typeSecondPassword = (page: Page, {paymentScreen} = en_us) =>
  page.getByRole('textbox', {name: paymentScreen.constraints.secondPassword}).fill(DEMO_SECOND_PASSWORD);

/** Pays from the card in front: Reza's, which the phone doesn't know yet, or one that it knows. */
export const payFromCard = async (page: Page, whose: 'new' | 'known', {paymentScreen} = en_us) => {
  const sheet = page.getByRole('dialog');
  const fill = (name: string, text: string) => sheet.getByRole('textbox', {name}).fill(text);
  const {pan, expires} = outsiders.reza.card;
  if (whose === 'new') {
    await sheet.getByRole('textbox').first().fill(pan);
    await expect(page.getByText('Reza Mohammadi')).toBeVisible();
    await sheetButton(page).click();
  }
  await sheet.getByRole('listitem').getByRole('button', {name: paymentScreen.continue}).first().click();
  await fill(paymentScreen.pin, DEMO_CARDS.pin);
  await fill(paymentScreen.cvv2, DEMO_CARDS.cvv2);
  if (whose === 'new') {
    const expiry = printedExpiry(expires);
    await fill(paymentScreen.month, expiry.slice(2));
    await fill(paymentScreen.year, expiry.slice(0, 2));
  }
  await sheetButton(page).click();
};

/** Shares what is in view, and finds the text in what another app would get. */
export const shareAsText = async (page: Page, {share}: typeof en_us, text: string) => {
  await page.getByRole('button', {name: share.share}).filter({visible: true}).first().click();
  await button(page, share.text).click();
  const shared = page.getByRole('dialog', {name: share.shareWith});
  await expect(shared).toContainText(text);
  await shared.getByRole('button', {name: 'close'}).click();
  await page.getByLabel('modal_close_button').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};
