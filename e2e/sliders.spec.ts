/*
 * Tests the sliders of cards and deposits, and the sharing of receipts, on pages of a gallery in
 * English and Persian. Each test in the loop opens one gallery page by way of `show`, acts by
 * touch or keyboard, and mostly reads the status element, which names the item now in the middle
 * or chosen. The last test leaves the gallery for the app itself, to see that a shared picture
 * does not outlast a logout or a restart.
 */
import type {Page} from '@playwright/test';
import {expect, test, turnTo} from './fixtures';
import {button, swipe, written} from './steps';
import {en_us as en, fa_ir as fa} from './texts';

/**
 * The three cards in the order of the slider, so swiping on from BEST leads to SECOND and then to
 * LAST.
 */
const BEST = '9097010000001013';
const SECOND = '9097010000001005';
const LAST = '6037991122334455';

// The keys `en` and `fa` are more than titles: they choose the digits in `written` and form the
// first part of the gallery's path.
for (const [language, texts] of Object.entries({en, fa})) {
  const {general, accountInfoScreen, share, transfer} = texts;

  test.describe(`in ${language}`, () => {
    const digits = (text: string) => written(text, language);
    const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

    // The tests read the clipboard from within the page, which the browser refuses without this
    // permission.
    test.beforeEach(async ({context, open}) => {
      await context.grantPermissions(['clipboard-read', 'clipboard-write']);
      await open('gallery');
    });
    const show = async (page: Page, name: string) => {
      await turnTo(page, `${language}/${name}`);
    };

    test('looking after cards by touch', async ({page}) => {
      await show(page, 'sliders');
      const inTheMiddle = page.getByRole('status').first();
      const cards = page.getByRole('list').first();
      const back = cards.getByRole('button', {name: general.back});
      await expect(inTheMiddle).toHaveText(digits(BEST));

      // A tap on the card in the middle turns it over. Its back is known by the button that leads
      // back; as long as that has no box, the width counts as 0 and the poll goes on.
      await page.touchscreen.tap(195, 60);
      // Wait until the card has turned: it is narrower meanwhile, and Playwright would scroll the list.
      await expect.poll(async () => Math.round((await back.boundingBox())?.width ?? 0)).toBe(337);
      await cards.getByRole('button', {name: `${general.copy} ${accountInfoScreen.iban}`}).tap();
      await expect.poll(() => copied(page)).toBe('IR620540102680020817909002');
      await expect(page.getByText(general.dataCopied.replace('%NUMBER_TYPE%', transfer.iban))).toBeVisible();
      await expect(back).toBeVisible();

      // Moving on must also turn the first card over again, hence the count of zero for its back.
      // Both languages use the same coordinates and expect the same order.
      await swipe(page, 300, 100, 150);
      await expect(inTheMiddle).toHaveText(digits(SECOND));
      await expect(back).toHaveCount(0);
      await page.touchscreen.tap(380, 150);
      await expect(inTheMiddle).toHaveText(digits(LAST));
      // The left edge leads to the very first card, not to the previous one: from LAST it goes to
      // BEST and passes over SECOND.
      await page.touchscreen.tap(10, 150);
      await expect(inTheMiddle).toHaveText(digits(BEST));
    });

    test('moving from card to card by keyboard', async ({page}) => {
      await show(page, 'sliders');
      const inTheMiddle = page.getByRole('status').first();
      await expect(inTheMiddle).toHaveText(digits(BEST));
      // Focus alone moves the slider: the third Tab reaches the second card and brings it to the
      // middle. The counter hides the imported `button` within this loop.
      for (let button = 0; button < 3; button++) await page.keyboard.press('Tab');
      await expect(inTheMiddle).toHaveText(digits(SECOND));
      await page.keyboard.press('Enter');
      await expect(page.getByRole('button', {name: general.back})).toBeVisible();
    });

    test('the edges lead to the ends of a long list', async ({page}) => {
      await show(page, 'manyCards');
      const inTheMiddle = page.getByRole('status');
      // Finds a card by its number as printed, in groups of four: 6037991122330039 becomes 6037,
      // 9911, 2233 and 0039 with spaces between, then takes the digits of the language.
      const face = (pan: string) =>
        page.getByRole('listitem').filter({hasText: digits(pan.match(/.{4}/g)!.join('   '))});
      const first = '6037991122330039';
      const last = '6037991122330000';
      await expect(inTheMiddle).toHaveText(digits(first));
      for (const [edge, pan] of [
        [380, last],
        [10, first],
      ] as const) {
        await page.touchscreen.tap(edge, 150);
        // The status could change before the list has finished scrolling, so the card itself must
        // be in view in full.
        await expect(face(pan)).toBeInViewport({ratio: 1});
        await expect(inTheMiddle).toHaveText(digits(pan));
      }
    });

    test('a removed card makes way for the next one', async ({page}) => {
      await show(page, 'sliders');
      await page.getByRole('button', {name: general.remove}).tap();
      await expect(page.getByRole('status').first()).toHaveText(digits(SECOND));
      await expect(page.getByRole('list').first().getByRole('listitem')).toHaveCount(2);
    });

    test('paying from a card or a deposit', async ({page}) => {
      await show(page, 'paymentSliders');
      // Takes the list by its position on the page, 0 for cards and 1 for deposits, and presses
      // the button of its first item.
      const payFrom = (list: number) =>
        page.getByRole('list').nth(list).getByRole('button', {name: general.continue}).first().tap();
      await payFrom(0);
      await expect(page.getByRole('status').first()).toHaveText(digits(BEST));
      await payFrom(1);
      await expect(page.getByRole('status').first()).toHaveText(digits('1001-20-300400-1'));
    });

    test('sharing a receipt as a picture or as a text', async ({page}) => {
      await show(page, 'receipts');
      const sheet = page.getByRole('dialog', {name: share.shareWith});
      const storedPictures = () =>
        page.evaluate(async () => (await (await caches.open('files')).keys()).map(({url}) => url));
      await page.getByRole('button', {name: 'Share receipt'}).tap();

      // The second round shows that pictures do not pile up: the cache must hold one again, not
      // two. An image has a natural width of 0 until it has loaded, so polling for 400 waits for
      // it.
      for (const attempt of ['first', 'second'])
        await test.step(attempt, async () => {
          await page.getByRole('button', {name: share.image, exact: true}).tap();
          const width = () => sheet.locator('img').evaluate((image: HTMLImageElement) => image.naturalWidth);
          await expect.poll(width).toBe(400);
          expect(await storedPictures()).toHaveLength(1);
          await sheet.getByRole('button', {name: 'close'}).tap();
        });
      await page.getByRole('button', {name: share.text, exact: true}).tap();
      await sheet.getByRole('button', {name: 'copy'}).tap();
      await expect.poll(() => copied(page)).toContain('1,250,000');
    });
  });
}

test('a shared picture is gone when the customer logs out, and when the app starts again', async ({
  page,
  openAs,
}) => {
  const {general, drawer} = en;
  // `caches.match` searches every cache of the origin, so the picture may not linger under another
  // cache name either.
  const isThere = () => page.evaluate(async () => Boolean(await caches.match('/files/shared/1.jpg')));
  const logOut = async () => {
    await button(page, general.more).click();
    await button(page, drawer.logout).click();
  };
  await openAs('sara', 'en_us');
  for (const end of [logOut, () => page.reload()]) {
    // Stored anew in each round, since the round before has removed it. The check that follows
    // makes sure there is something to remove; otherwise the final one would prove nothing.
    await page.evaluate(async () =>
      (await caches.open('files')).put('/files/shared/1.jpg', new Response('x')),
    );
    expect(await isThere()).toBe(true);
    await end();
    await expect.poll(isThere).toBe(false);
  }
});
