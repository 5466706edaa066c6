import {chromium, type Browser, type Page} from '@playwright/test';
import configuration from '../../builds/narvan.json';
import {logIn, passwordOf, speak, words} from '../../e2e/logIn';
import {en_us, fa_ir} from '../../e2e/texts';
import {exportApp} from '../exportApp';
import {startWebHost} from '../webHost';
import {startFullBank} from './fullBank';
import {seeEverything} from './journeys';
import {median} from './median';
import {measureScrolling} from './scrolling';
import {measureStart, type Start} from './start';
import {Visit, type Opening} from './Visit';

const STARTS = 11;
/** Each has a browser of their own, where nothing was opened before. */
const CUSTOMERS = 5;

/** The limits for whatever is opened. With the time in which a screen comes into sight, it is there after 250 ms. */
const LIMITS = {firstPicture: 200, longestBlock: 100, elements: 1600};

const UNITS: Record<keyof typeof LIMITS, string> = {
  firstPicture: 'ms to the first picture',
  longestBlock: 'ms without an answer',
  elements: 'elements',
};

/** It has a limit of its own: the app works on several answers of the bank, one after the other. */
const FROM_PASSWORD = 'Home, from the password';
const LOGIN_LIMIT = 600;

const broken: string[] = [];

/** Prints a measurement, and adds it to `broken` when it exceeds its limit. */
const report = (what: string, ...measures: {text: string; value: number; limit: number}[]) => {
  console.log(`${what.padEnd(36)} ${measures.map(({text}) => text).join(', ')}`);
  for (const {text, value, limit} of measures)
    if (value > limit) broken.push(`${what}: ${text}; the limit is ${limit}`);
};

const launch = () => chromium.launch({executablePath: process.env.CHROMIUM as string});

/** Runs the action with the address of the app, and a bank behind it. */
const withHost = async <Result>(
  app: string,
  action: (address: string) => Promise<Result>,
): Promise<Result> => {
  const bank = await startFullBank();
  const host = await startWebHost({app, bankAddress: bank.address});
  try {
    return await action(host.address);
  } finally {
    await Promise.all([bank.close(), host.close()]);
  }
};

/** The app beside an empty page of the same framework, in turns. */
const compareStarts = async (browser: Browser, app: string, empty: string) => {
  const pairs: {ours: Start; theirs: Start}[] = [];
  for (let run = 0; run < STARTS; run++)
    pairs.push({
      theirs: await measureStart(browser, empty, {first: 'Empty', usable: 'Empty'}),
      ours: await measureStart(browser, app, {
        first: configuration.APP_VERSION_NAME,
        usable: fa_ir.login.signInToAccount,
      }),
    });
  // Each is compared with its neighbour: the machine has changed its pace by the next pair.
  const compare = (what: string, unit: string, of: (start: Start) => number, limit: number) => {
    const value = median(pairs.map(({ours, theirs}) => of(ours) / of(theirs)));
    const figure = `${Math.round(median(pairs.map(({ours}) => of(ours))))} ${unit}`;
    report(what, {text: `${value.toFixed(2)} times an empty page (${figure})`, value, limit});
  };
  // An app that is a quarter slower than when this was written breaks them.
  compare('Work until the app’s first picture', 'ms', start => start.firstPicture, 3);
  compare('Work until the login page is usable', 'ms', start => start.usable, 6.7);
  compare('Transferred until then', 'kB', start => start.bytes / 1000, 5.7);
};

const openHome = async (browser: Browser, address: string): Promise<Page> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true});
  const page = await context.newPage();
  await speak(page, 'en_us');
  await page.goto(address);
  await logIn(page, 'sara', 'en_us');
  // When the home screen is ready, the phone has stored who the customer is.
  await page.getByRole('button', {name: en_us.general.more}).click({trial: true});
  return page;
};

/** All that a customer opens, each cold and then again. */
const visit = (app: string): Promise<[string, Opening][]> =>
  withHost(app, async address => {
    const browser = await launch();
    const page = await openHome(browser, address);
    // This second login doesn't offer the login by fingerprint any more.
    await page.goto(address);
    await page.getByRole('button', {name: words.en_us.login}).click();
    await page.getByLabel('login_form_username_textInput').fill('sara');
    await page.getByLabel('login_form_password_textInput').fill(passwordOf('sara'));
    const openings = await Visit.record(page, async visit => {
      await visit.open(
        FROM_PASSWORD,
        page.getByLabel('confirm_button'),
        `[aria-label="${en_us.general.more}"]`,
      );
      await seeEverything(visit);
      await seeEverything(visit);
    });
    await browser.close();
    return openings;
  });

/** The median of all customers for the first opening of each thing, and for the next. */
const reportOpenings = (visits: readonly [string, Opening][][]) => {
  const names = new Set(visits.flat().map(([name]) => name));
  for (const name of names) {
    const openings = visits.map(visit =>
      visit.filter(([opened]) => opened === name).map(([, opening]) => opening),
    );
    for (const [place, how] of ['cold', 'again'].entries()) {
      const same = openings.flatMap(each => each[place] ?? []);
      if (same.length === 0) continue;
      const measures = (['firstPicture', 'longestBlock', 'elements'] as const).map(part => {
        const value = median(same.map(opening => opening[part]));
        const limit = name === FROM_PASSWORD && part === 'firstPicture' ? LOGIN_LIMIT : LIMITS[part];
        return {
          text: `${Math.round(value)} ${UNITS[part]}`,
          value,
          limit,
        };
      });
      report(`${name}, ${how}`, ...measures);
    }
  }
};

const main = async () => {
  const app = await exportApp({build: 'narvan', platform: 'web'});
  const empty = await exportApp({build: 'narvan', platform: 'web', entry: 'tools/bench/empty/index.tsx'});
  const browser = await launch();
  await withHost(app, appAddress =>
    withHost(empty, emptyAddress => compareStarts(browser, appAddress, emptyAddress)),
  );

  console.log('\nOn a phone, from the tap:');
  reportOpenings(await Promise.all(Array.from({length: CUSTOMERS}, () => visit(app))));
  const frame = await withHost(app, async address => measureScrolling(await openHome(browser, address)));
  report('Scrolling a long statement', {
    text: `${Math.round(frame)} ${UNITS.longestBlock}`,
    value: frame,
    limit: LIMITS.longestBlock,
  });

  await browser.close();
  if (broken.length > 0) throw new Error(`Too slow:\n${broken.join('\n')}`);
};

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
