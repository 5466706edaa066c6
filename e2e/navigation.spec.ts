/*
 * Walks through a workbench of numbered screens in a real browser and checks after each move which
 * heading is exposed. The workbench is opened anew before every test, so each one starts on Screen
 * 1 and shares nothing with the others. A typical step is a tap followed by a check of the
 * heading; as Playwright retries that check, it also serves as the wait before the next step.
 * Where a screen has to be missed or hit in the middle of its animation, the tests leave out the
 * wait or repeat the step until it works.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';

/**
 * Without an exact name, 'Push' would also match 'Push as modal' and 'Push as last', and
 * Playwright refuses to click where several elements match.
 */
const tap = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();
/**
 * The array compares the whole list of headings: exactly one may be exposed. A covered screen
 * whose heading is still accessible fails this check, even if the right one is there too.
 */
const expectScreen = (page: Page, name: string) => expect(page.getByRole('heading')).toHaveText([name]);

/** Swipes 145 units to the left, beginning at this distance from the right edge, where lines begin in Persian. */
const swipeInFrom = async (page: Page, distance: number) => {
  // Touches go through the DevTools protocol, which only Chromium speaks; the page gets them as
  // input of the browser and not as events made by a script.
  const touch = await page.context().newCDPSession(page);
  // The right edge is at x = 390, so a distance of 5 moves the finger from 385 over 340 to 240.
  const begin = 390 - distance;
  for (const [type, x] of [
    ['touchStart', begin],
    ['touchMove', begin - 45],
    ['touchMove', begin - 145],
  ] as const)
    await touch.send('Input.dispatchTouchEvent', {type, touchPoints: [{x, y: 700}]});
  await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
};

test.beforeEach(async ({page, open}) => {
  await open('workbench');
  await expectScreen(page, 'Screen 1');
});

test('the ways back: button, Escape and a swipe from the start edge', async ({page}) => {
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
  await page.goBack();
  await expectScreen(page, 'Screen 1');
  await expect(page.getByText('Shown 2 times')).toBeVisible();

  await tap(page, 'Push');
  // The key is pressed inside the text field, so the focus there mustn't keep Escape from leading
  // back.
  await page.getByRole('textbox', {name: 'Note'}).press('Escape');
  await expectScreen(page, 'Screen 1');

  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
  // Waits until the screen stands still, without clicking.
  await page.getByRole('button', {name: 'Push', exact: true}).click({trial: true});
  await swipeInFrom(page, 5);
  await expectScreen(page, 'Screen 1');
});

test('two taps at once open one screen; the last one of a flow leads back to the first', async ({page}) => {
  // If the second click counted too, the heading would go past Screen 2.
  await page.getByRole('button', {name: 'Push as modal'}).dblclick();
  await expectScreen(page, 'Screen 2');
  await tap(page, 'Push as last');
  await expectScreen(page, 'Screen 3');
  await page.keyboard.press('Escape');
  // Back from Screen 3 skips Screen 2, because the last screen of a flow takes the flow's place.
  await expectScreen(page, 'Screen 1');
});

test('two taps at once close one screen', async ({page}) => {
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 3');
  await page.getByRole('button', {name: 'Pop'}).dblclick();
  await expectScreen(page, 'Screen 2');
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 3');
});

test('a screen that is left while it slides in is gone', async ({page}) => {
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
  await page.keyboard.press('Escape');
  await expectScreen(page, 'Screen 1');
  // Counts hidden headings as well, so a screen that is left but still mounted would make two.
  await expect(page.getByRole('heading', {includeHidden: true})).toHaveCount(1);
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
});

test('under a question nothing reacts, beside a notice everything does', async ({page}) => {
  // The button has to be found even while the question hides it from the accessibility tree, or
  // its focus couldn't be checked.
  const push = page.getByRole('button', {name: 'Push', exact: true, includeHidden: true});
  await push.focus();
  await tap(page, 'Alert');
  await expect(page.getByRole('alertdialog')).toBeFocused();
  await expect(push).not.toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('alertdialog').getByRole('button').first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await tap(page, 'Notice');
  await expect(page.getByText('A notice')).toBeVisible();
  await tap(page, 'Push');
  await expectScreen(page, 'Screen 2');
});

test('the drawer opens by its button and by a swipe, and closes beside it', async ({page}) => {
  await tap(page, 'Reset');
  await expectScreen(page, 'Screen 2');
  await tap(page, 'Open drawer');
  await expectScreen(page, 'Drawer');
  // While the drawer slides in, a tap beside it is ignored: tap until it closes.
  await expect(async () => {
    await page.mouse.click(20, 400);
    await expect(page.getByRole('heading')).toHaveText(['Screen 2'], {timeout: 500});
  }).toPass();
  // The outermost edge belongs to Android's back gesture. Right after it was closed, the drawer still takes touches.
  await expect(async () => {
    await swipeInFrom(page, 60);
    await expect(page.getByRole('heading')).toHaveText(['Drawer'], {timeout: 500});
  }).toPass();
  await tap(page, 'Push from drawer');
  await expectScreen(page, 'Screen 1');
  await page.keyboard.press('Escape');
  // Back leads to Screen 2 and not to the drawer: pushing from the drawer has closed it.
  await expectScreen(page, 'Screen 2');
});

test('the closed app shows nothing of the customer', async ({page}) => {
  await tap(page, 'Exit');
  await tap(page, 'Exit');
  await expect(page.getByText('The app is closed.')).toBeVisible();
  await page.getByRole('link').click();
  await expectScreen(page, 'Screen 1');
});
