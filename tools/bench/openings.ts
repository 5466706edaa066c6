import type {Browser} from '@playwright/test';
import {logIn, speak} from '../../e2e/logIn';
import {en_us} from '../../e2e/texts';
import {measureOpening, type Opening} from './work';

const RUNS = 5;

interface Thing {
  name: string;
  /** What opens it. */
  button: string;
  /** What makes its first picture. */
  shows: string;
  /** What is opened while it stands there. */
  above?: Thing[];
  /** Nothing has opened that could be closed. */
  isInPlace?: boolean;
}

const SHEET = '[role=dialog]';
const ACCOUNT = '[role=listitem]';
const {accountInfoScreen, general, share} = en_us;

const FROM_HOME: Thing[] = [
  {name: 'An empty sheet', button: 'Empty sheet', shows: SHEET},
  {
    name: 'Deposits',
    button: 'Deposits',
    shows: ACCOUNT,
    above: [{name: 'Sorting', button: general.sort, shows: `[aria-label="${general.help}"]`}],
  },
  {
    name: 'Cards',
    button: 'Cards',
    shows: ACCOUNT,
    above: [
      {name: 'Nickname', button: accountInfoScreen.nickname, shows: SHEET},
      {name: 'Sharing', button: share.share, shows: SHEET},
    ],
  },
  {
    name: 'A form of 60 fields',
    button: 'Yearly questionnaire',
    shows: 'textarea, input',
    above: [
      {name: 'All of them empty', button: general.confirm, shows: '[aria-invalid=true]', isInPlace: true},
    ],
  },
];

/** Whatever else the machine does only adds time. */
const quickest = (openings: readonly Opening[]): Opening => ({
  firstPicture: Math.min(...openings.map(({firstPicture}) => firstPicture)),
  longestBlock: Math.min(...openings.map(({longestBlock}) => longestBlock)),
});

/** Opens the heaviest screens and sheets again and again; tells the quickest time of each. */
export const measureOpenings = async (browser: Browser, address: string): Promise<[string, Opening][]> => {
  const openings = new Map<string, Opening[]>();
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true});
  const page = await context.newPage();
  await speak(page, 'en_us');
  await page.goto(address);
  await logIn(page, 'sara', 'en_us');

  // The longest form leaves everything open: here nothing of it is.
  await page.route('**/processStartTaskParameters*', async route => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"required":false', '"required":true');
    await route.fulfill({response, body});
  });

  const visit = async ({name, button: label, shows, above = [], isInPlace}: Thing) => {
    const button = page.getByRole('button', {name: label, exact: true});
    await button.click({trial: true});
    const {x, y, width, height} = (await button.boundingBox())!;
    const opening = await measureOpening(page, {x: x + width / 2, y: y + height / 2}, shows);
    openings.set(name, [...(openings.get(name) ?? []), opening]);
    for (const thing of above) await visit(thing);
    if (isInPlace) return;
    await page.keyboard.press('Escape');
    // The first time, a word of help lies above the sorting.
    await button.click({trial: true, timeout: 5000}).catch(() => page.keyboard.press('Escape'));
  };
  for (let run = 0; run < RUNS; run++) for (const thing of FROM_HOME) await visit(thing);
  await context.close();
  return [...openings].map(([name, runs]) => [name, quickest(runs)]);
};
