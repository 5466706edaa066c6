/*
 * Looks for bank branches on a map and in a list, in a browser. The map is a drawing without
 * elements to find by name, so `pressInTheMiddle` presses the centre of the window and `callOut`
 * tells which branch was hit. That a branch is still in the middle thus also proves that the map
 * hasn't moved. What a page is to meet, such as a replaced map style or a late position, is set up
 * before it opens.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const WORDS = {
  fa_ir: {
    list: 'شعبه‌ها',
    map: 'نقشه شعبه‌ها',
    search: 'ونک',
    branch: 'میدان ونک',
    address: /ملاصدرا/,
    inTheMiddle: 'میدان انقلاب',
  },
  en_us: {
    list: 'Branches',
    map: 'Branch map',
    search: 'Vanak',
    branch: 'Vanak Square',
    address: /Mollasadra/,
    inTheMiddle: 'Enghelab Square',
  },
};

/**
 * The name becomes a pattern that matches any part of the label, so a name with characters like
 * "(" or "." would have to be escaped.
 */
const callOut = (page: Page, name: string) => page.getByRole('group', {name: new RegExp(name)});

/** Presses until the call-out opens: the map shows this place at once, but its pins only when they have loaded. */
const pressInTheMiddle = async (page: Page, name: string) => {
  const {width, height} = page.viewportSize()!;
  // `toPass` repeats the whole block until it succeeds, within the time of the test. The short
  // wait inside matters: with a long one, a press that came before the pins would use up that time
  // instead of being repeated.
  await expect(async () => {
    await page.mouse.click(width / 2, height / 2);
    await expect(callOut(page, name)).toBeVisible({timeout: 1000});
  }).toPass();
};

// A map in flight keeps a machine without a graphics card busy, and a second press would miss the branch.
test.use({contextOptions: {reducedMotion: 'reduce'}});

test('the branches can be pressed although the map has no drawing', async ({page, open}) => {
  // An empty style leaves the map without a drawing, yet the pins must still answer. The route has
  // to stand before the page asks for the style.
  await page.route(/map\/style/, route => route.fulfill({json: {}}));
  await open('narvan', 'en_us');
  await button(page, WORDS.en_us.map).click();
  await pressInTheMiddle(page, WORDS.en_us.inTheMiddle);
});

test('whoever has moved the map stays there when the phone finds them late', async ({
  page,
  open,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  // Runs before the page's own scripts, so the app gets this replacement. It holds the position
  // back until the test sends `found`.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = found =>
      window.addEventListener('found', () =>
        found({coords: {latitude: 29.6, longitude: 52.5}, timestamp: 0} as GeolocationPosition),
      );
  });
  await open('narvan', 'en_us');
  await button(page, WORDS.en_us.map).click();
  await pressInTheMiddle(page, WORDS.en_us.inTheMiddle);
  await button(page, en_us.map.currentLocation).click();
  // A push to the side and back.
  const {width, height} = page.viewportSize()!;
  // The map ends where it began, 60 pixels to the right and back, so the same branch is in the
  // middle again. What counts is that it was moved by hand. The steps make the mouse travel like a
  // real drag instead of jumping.
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  await page.mouse.move(width / 2 + 60, height / 2, {steps: 10});
  await page.mouse.move(width / 2, height / 2, {steps: 10});
  await page.mouse.up();
  // The position arrives now, after the drag. If the map still followed it, the last press would
  // miss the branch in the middle.
  await page.evaluate(() => window.dispatchEvent(new Event('found')));
  await button(page, en_us.general.close).click();
  await pressInTheMiddle(page, WORDS.en_us.inTheMiddle);
});

for (const language of ['fa_ir', 'en_us'] as const) {
  const {branch, exceptions, general, map} = TEXTS[language];
  const words = WORDS[language];

  test(`${language}: a branch is searched in the list, also after the bank was out of reach`, async ({
    page,
    open,
    order,
  }) => {
    await open('narvan', language);
    await button(page, words.list).click();
    const row = page.getByRole('button', {name: new RegExp(words.branch)});
    await expect(row).toBeVisible();

    await button(page, general.search).click();
    const search = page.getByRole('search').getByRole('textbox');
    await search.fill('nowhere');
    await expect(page.getByText(branch.emptyBranchList)).toBeVisible();
    // Ordered after the empty result has shown, so that the failure meets the next search and not
    // the one for "nowhere".
    await order({next: {call: 'branch/list', outcome: {key: 'general_error'}}});
    await search.fill(words.search);
    await expect(page.getByText(exceptions.general_error)).toBeVisible();
    // The search words aren't typed again: trying again must repeat the search that failed.
    await button(page, general.tryAgain).click();
    await row.click();
    await expect(page.getByText(words.address)).toBeVisible();
    await button(page, general.close).click();
    // Closing the details leads back to the list with its result still there.
    await expect(row).toBeVisible();
  });
  test(`${language}: a branch is pressed on the map, another one found by its name, and called`, async ({
    page,
    open,
  }) => {
    await open('narvan', language);
    await button(page, words.map).click();
    await pressInTheMiddle(page, words.inTheMiddle);
    await page.getByRole('tab', {name: map.atm}).click();
    // Changing to the other tab must also close the call-out of a branch that is no longer on
    // show.
    await expect(button(page, general.search)).toHaveCount(0);
    await expect(callOut(page, words.inTheMiddle)).toHaveCount(0);
    await button(page, general.back).click();
    await expect(button(page, words.map)).toBeVisible();

    await button(page, words.map).click();
    await button(page, general.search).click();
    // The map has a button of the same name, which is in view until the list has come.
    await expect(page.getByRole('heading', {name: branch.branches})).toBeVisible();
    await button(page, general.search).click();
    await page.getByRole('search').getByRole('textbox').fill(words.search);
    await page.getByRole('button', {name: new RegExp(words.branch)}).click();
    // A `tel:` link opens no page that could be checked, so the test listens to Chromium itself
    // for the navigation it requests. Without `Page.enable` these events wouldn't come.
    const browser = await page.context().newCDPSession(page);
    await browser.send('Page.enable');
    // Listens before the link is pressed, or the event could pass unheard.
    const called = new Promise(resolve =>
      browser.on('Page.frameRequestedNavigation', ({url}) => resolve(url)),
    );
    // Choosing a branch in the list leads back to the map, with its call-out open.
    await callOut(page, words.branch).getByRole('link').click();
    expect(await called).toBe('tel:02188784412');
  });
}
