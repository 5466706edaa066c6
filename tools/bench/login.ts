import type {Browser, Page, Request} from '@playwright/test';
import {confirm, logIn, passwordOf, words} from '../../e2e/logIn';
import texts from '../../src/i18n/fa_ir';
import {median} from './measure';

const RUNS = 7;

/** Times the way from the next press to the first picture in which nothing lies over the home screen's menu button. */
const WATCH = `
  arrival = new Promise(resolve => {
    document.addEventListener('click', () => {
      const pressed = Date.now();
      requestAnimationFrame(function watch() {
        const button = document.querySelector('[aria-label="${texts.general.more}"]');
        const {x = 0, y = 0} = button?.getBoundingClientRect() ?? {};
        if (button?.contains(document.elementFromPoint(x + 20, y + 20))) resolve({pressed, usable: Date.now()});
        else requestAnimationFrame(watch);
      });
    }, {capture: true, once: true});
  });
  // The page isn't to wait for it yet.
  undefined;
`;

/** What the home screen itself asks the bank for holds nobody up. */
const AWAITED = /\/bank\/(login|customers\/permissions|config)\b/;

/** Milliseconds in which at least one of the requests was under way. */
const timeOfBank = (requests: readonly Request[], until: number): number => {
  const spans = requests
    .map(request => request.timing())
    .map(({startTime, responseEnd}) => ({from: startTime, to: Math.min(startTime + responseEnd, until)}))
    .sort((a, b) => a.from - b.from);
  let total = 0;
  let covered = 0;
  for (const {from, to} of spans) {
    total += Math.max(0, to - Math.max(from, covered));
    covered = Math.max(covered, to);
  }
  return total;
};

const measureLogin = async (page: Page): Promise<number> => {
  await page.getByRole('button', {name: words.fa_ir.login}).click();
  await page.getByLabel('login_form_username_textInput').fill('sara');
  await page.getByLabel('login_form_password_textInput').fill(passwordOf('sara'));
  const requests: Request[] = [];
  page.on('requestfinished', request => {
    if (AWAITED.test(request.url())) requests.push(request);
  });
  await page.evaluate(WATCH);
  await confirm(page);
  const {pressed, usable} = await page.evaluate<{pressed: number; usable: number}>('arrival');
  page.removeAllListeners('requestfinished');
  return usable - pressed - timeOfBank(requests, usable);
};

/**
 * Milliseconds that the app adds to the bank's own from the confirmed password to a usable home screen. The customer
 * is known on the phone, so that the login asks for nothing else.
 */
export const measureLogins = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true});
  const page = await context.newPage();
  await page.goto(address);
  await logIn(page);
  // By then the phone knows the customer.
  await page.getByRole('button', {name: texts.general.more}).click({trial: true});
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await page.goto(address);
    times.push(await measureLogin(page));
  }
  await context.close();
  return median(times);
};
