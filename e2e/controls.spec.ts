/*
 * Tries the app's single controls in a gallery, by touch, keyboard and mouse, in both languages.
 * Before each test in a language the gallery is opened; show then turns to one of its screens.
 * Those screens report what has happened in a status element, which many checks read instead of
 * looking inside the control. The last test stands apart: it changes the language itself and
 * watches the layout turn round.
 */
import type {Locator, Page} from '@playwright/test';
import {expect, test, turnTo} from './fixtures';
import {written} from './steps';
import {en_us as en, fa_ir as fa} from './texts';

const status = (page: Page) => page.getByRole('status').first();
/** Where the middle of a control lies, from 0 at the left edge of the page to 1 at the right one. */
const place = async (control: Locator) => {
  const box = (await control.boundingBox())!;
  // A control 40 wide at x = 300 on a page 400 wide gives (300 + 20) / 400 = 0.8.
  return (box.x + box.width / 2) / control.page().viewportSize()!.width;
};

// The keys "en" and "fa" are more than titles: they are part of the gallery's paths, choose the
// digits in written, and decide directions further down.
for (const [language, texts] of Object.entries({en, fa})) {
  test.describe(`in ${language}`, () => {
    // Waits for the status element, so that a test starts only when the new screen is there.
    const show = async (page: Page, name: string) => {
      await turnTo(page, `${language}/${name}`);
      await expect(status(page)).toBeAttached();
    };
    const digits = (text: string) => written(text, language);

    test.beforeEach(({open}) => open('gallery'));

    test('typing into fields, on a narrow phone too', async ({page}) => {
      await page.setViewportSize({width: 320, height: 700});
      await show(page, 'fields');
      const amount = page.getByRole('textbox', {name: texts.transfer.amount});
      await amount.tap();
      await page.keyboard.press('End');
      // One digit each in Persian, Arabic and Latin script. Together they must be read as 789 and
      // follow the 12,500,000 already in the field.
      await page.keyboard.type('۷٨9');
      await expect(amount).toHaveValue('12,500,000,789');
      await page.keyboard.press('Home');
      // Digits put in front shift the grouping of the whole number: 34 before 12500000789 gives
      // 3,412,500,000,789.
      await page.keyboard.type('34');
      await expect(amount).toHaveValue('3,412,500,000,789');

      await page.keyboard.type('-');
      await expect(page.getByText(texts.exceptions.invalidInputValueError)).toBeVisible();
      await expect(amount).toHaveValue('3,412,500,000,789');

      await page.getByRole('button', {name: texts.general.erase}).first().press('Enter');
      await expect(amount).toHaveValue('');
    });

    test('a field that opens a picker is a button', async ({page}) => {
      await show(page, 'fields');
      const picker = page.getByRole('button', {name: texts.transfer.card});
      await picker.tap();
      await expect(status(page)).toHaveText(digits('1'));
      await picker.press('Enter');
      await expect(status(page)).toHaveText(digits('2'));
    });

    test('a press counts once until its request has ended', async ({page}) => {
      await show(page, 'buttons');
      await page.getByRole('button', {name: texts.general.continue}).dblclick();
      // Playwright would wait for a disabled button to become enabled before tapping. With "force"
      // the tap comes at once, while earlier requests may still be running.
      await page.getByRole('button', {name: texts.general.save, exact: true}).tap({force: true});
      await page.getByRole('button', {name: texts.general.confirm, exact: true}).first().press('Enter');
      await expect(status(page)).toHaveText(digits('1 / 1'));
    });

    test('choosing by touch and by keyboard', async ({page}) => {
      await show(page, 'choices');
      const gregorian = page.getByRole('radio', {name: texts.login.gregorian}).first();
      await gregorian.tap();
      await expect(gregorian).toBeChecked();
      await expect(status(page)).toHaveText('gregorian');
      const jalali = page.getByRole('radio', {name: texts.login.jalali}).first();
      await jalali.press('Enter');
      await expect(gregorian).not.toBeChecked();
      // Jalali was chosen in between so that gregorian is free to be chosen again, this time with
      // the space bar.
      await gregorian.press('Space');
      await expect(gregorian).toBeChecked();

      const box = page.getByRole('checkbox', {name: texts.general.confirm});
      await box.tap();
      await expect(box).toBeChecked();
      await box.press('Enter');
      await expect(box).not.toBeChecked();
    });

    test('turning pages', async ({page}) => {
      await show(page, 'choices');
      const {cards, deposits} = texts.accountInfoScreen;
      const tabs = page.getByRole('tablist').last();
      const field = (name: string) => page.getByRole('textbox', {name});
      await expect(tabs.getByRole('tab', {name: deposits})).toHaveAttribute('aria-selected', 'true');
      await expect(field(deposits)).toBeInViewport();
      // Searching by role passes over hidden elements, so a count of 0 means that the other page
      // can't be reached, even if it is still in the document.
      await expect(field(cards)).toHaveCount(0);

      await tabs.getByRole('tab', {name: cards}).tap();
      await expect(field(cards)).toBeInViewport({ratio: 1});
      await expect(field(deposits)).toHaveCount(0);
      await expect(status(page)).toHaveText(digits('0'));

      const {y} = (await field(cards).boundingBox())!;
      // Playwright's own touchscreen can only tap. A swipe needs single touch events, sent through
      // the DevTools protocol of Chromium.
      const touch = await page.context().newCDPSession(page);
      for (const [type, distance] of [
        ['touchStart', 0],
        ['touchMove', 30],
        ['touchMove', 120],
      ] as const) {
        // The finger goes from 195 to 225 and 315 in Persian, and to 165 and 75 in English,
        // because the pages are turned in the direction of the script.
        const x = language === 'fa' ? 195 + distance : 195 - distance;
        await touch.send('Input.dispatchTouchEvent', {type, touchPoints: [{x, y}]});
      }
      // The protocol demands an empty list of points when the touch ends.
      await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
      await expect(field(deposits)).toBeInViewport({ratio: 1});
      await expect(tabs.getByRole('tab', {name: deposits})).toHaveAttribute('aria-selected', 'true');
    });

    test('searching in the header of a sheet, and confirming', async ({page}) => {
      await show(page, 'headers');
      await page.getByRole('button', {name: texts.general.search}).first().tap();
      const field = page.getByRole('textbox', {name: texts.general.search}).first();
      await expect(field).toBeFocused();
      // The "$" is refused while the letters around it are kept, so the search receives "abc".
      await page.keyboard.type('ab$c');
      await expect(status(page)).toHaveText('abc');
      // The message about the "$" covers the field: tap it away.
      await page.getByRole('alert').tap();
      await expect(page.getByRole('alert')).toHaveCount(0);
      const erase = page.getByRole('button', {name: texts.general.erase});
      // The button to erase lies in the right half in English and in the left half in Persian, so
      // the comparison must be true for "en" only.
      expect((await place(erase)) > 0.5).toBe(language === 'en');
      await erase.tap();
      await expect(field).toHaveValue('');

      await page.getByRole('button', {name: texts.general.remove, exact: true}).press('Enter');
      await page.getByRole('button', {name: texts.general.yes, exact: true}).tap();
      // The dialog stays open and shows progress after the confirmation.
      await expect(page.getByRole('dialog').getByRole('progressbar')).toBeVisible();
    });
  });
}

test('another language starts the app anew in its direction', async ({page, open}) => {
  await open('gallery');
  await turnTo(page, '/languages');
  const button = page.getByRole('button', {name: 'language_settings_button'});
  // The app starts in Persian, with this button on the left. After the change to English it must
  // be on the right, which is polled because the app first has to start again.
  expect(await place(button)).toBeLessThan(0.5);
  await button.tap();
  await expect(page.getByRole('button', {name: 'فارسی'})).toBeDisabled();
  await page.getByRole('button', {name: 'English'}).tap();
  await expect.poll(() => place(button)).toBeGreaterThan(0.5);
});
