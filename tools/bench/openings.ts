import {expect, type Browser} from '@playwright/test';
import {DrawerMenus, HomeMenus} from '../../bank/data/configuration';
import {logIn, speak} from '../../e2e/logIn';
import {en_us} from '../../e2e/texts';
import {measureOpening, type Opening} from './work';

const RUNS = 3;

interface Thing {
  name: string;
  /** What opens it. */
  button: string;
  /** Where that button is, unless it is in view. */
  behind?: string;
  /** What makes its first picture, unless any text does. */
  shows?: string;
  /** What is opened while it stands there. */
  above?: Thing[];
  /** Nothing has opened that could be closed. */
  isInPlace?: boolean;
}

const TEXT = '[dir=auto]';
const SHEET = '[role=dialog]';
const ACCOUNT = '[role=listitem]';
const {accountInfoScreen, drawer, general, share} = en_us;

/** The heaviest of what is opened from the screens of the menus. */
const ABOVE: Record<string, Pick<Thing, 'shows' | 'above'>> = {
  Deposits: {
    shows: ACCOUNT,
    above: [{name: 'Sorting', button: general.sort}],
  },
  Cards: {
    shows: ACCOUNT,
    above: [
      {name: 'Nickname', button: accountInfoScreen.nickname, shows: SHEET},
      {name: 'Sharing', button: share.share, shows: SHEET},
    ],
  },
  // A form of 60 fields.
  'Yearly questionnaire': {
    shows: 'textarea, input',
    above: [
      {name: 'All of them empty', button: general.confirm, shows: '[aria-invalid=true]', isInPlace: true},
    ],
  },
};

/** What a phone has of its own and the browser plays: a certificate's questions and the drawing of maps. */
const PLAYED = ['DigitalSigningEnrollment', 'MapScreen'];

const entries = (menu: typeof HomeMenus, behind?: string) =>
  menu
    .filter(({name}) => !PLAYED.includes(name))
    .map(({title: {en_us: name}}): Thing => ({name, button: name, behind, ...ABOVE[name]}));

const FROM_HOME: Thing[] = [
  {name: 'An empty sheet', button: 'Empty sheet', shows: SHEET},
  ...entries(HomeMenus),
  ...entries(DrawerMenus, general.more),
  {name: 'Settings', button: drawer.setting, behind: general.more},
];

/** Whatever else the machine does only adds time. */
const quickest = (openings: readonly Opening[]): Opening => ({
  firstPicture: Math.min(...openings.map(({firstPicture}) => firstPicture)),
  longestBlock: Math.min(...openings.map(({longestBlock}) => longestBlock)),
});

/** Opens every screen of the menus, and the heaviest sheets, again and again; tells the quickest time of each. */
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

  /** An entry may bear the number of what waits there. */
  const find = (name: string) =>
    page
      .getByRole('button', {name: new RegExp(`^\\d* *${name}$`)})
      .filter({visible: true})
      .last();
  const visit = async ({name, button: label, behind, shows = TEXT, above = [], isInPlace}: Thing) => {
    if (behind) await find(behind).click();
    const button = find(label);
    await button.click({trial: true});
    const {x, y, width, height} = (await button.boundingBox())!;
    const opening = await measureOpening(page, {x: x + width / 2, y: y + height / 2}, shows);
    openings.set(name, [...(openings.get(name) ?? []), opening]);
    for (const thing of above) await visit(thing);
    if (isInPlace) return;
    // Some have a word of help above them at first, or ask before they go.
    await expect(async () => {
      await page.keyboard.press('Escape');
      await find(behind ?? label).click({trial: true, timeout: 3000});
    }).toPass({timeout: 30_000});
  };
  for (let run = 0; run < RUNS; run++) for (const thing of FROM_HOME) await visit(thing);
  await context.close();
  return [...openings].map(([name, runs]) => [name, quickest(runs)]);
};
