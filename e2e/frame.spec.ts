/*
 * Leads one screen of the gallery through its top bar, its search, a pull and a second screen,
 * once in English and once in Persian. The screen's last status line is the witness: it shows a
 * number of presses, followed by what is searched for or chosen. Each step builds on the one
 * before, so a step can't be moved or left out without changing the texts expected later.
 */
import {expect, test, turnTo} from './fixtures';
import {written} from './steps';
import {en_us as en, fa_ir as fa} from './texts';

for (const [language, {general}] of Object.entries({en, fa})) {
  test(`a screen in its frame, in ${language}`, async ({page, open}) => {
    await open('gallery');
    await turnTo(page, `${language}/frame`);
    const button = (name: string) => page.getByRole('button', {name, exact: true});
    const field = page.getByRole('textbox', {name: general.search});
    const shows = async (text: string) => {
      await expect(page.getByRole('status').last()).toHaveText(written(text, language));
    };

    // The arrow that leads back stands where the line begins.
    const {x} = (await button(general.back).boundingBox())!;
    // Persian lines begin at the right, so there the arrow's left edge lies beyond 195; in English
    // it doesn't.
    expect(x > 195).toBe(language === 'fa');

    // Two presses here and one on 'sort' make the 3 that the status shows.
    await button(general.confirm).tap();
    await button(general.confirm).tap();
    await button('sort').tap();
    await expect(button('filter')).toBeDisabled();
    await shows('3');

    // Holds the button for 400 ms. Its name appears as a text and goes away again, and the number
    // stays 3, so a long press doesn't count as a press.
    await button(general.advanceSearch).click({delay: 400});
    await expect(page.getByText(general.advanceSearch)).toBeInViewport({ratio: 1});
    await expect(page.getByText(general.advanceSearch)).toHaveCount(0);
    await shows('3');

    await button(general.search).tap();
    await expect(field).toBeFocused();
    // Both runs type Persian digits, yet the status is expected in the digits of the run's own
    // language.
    await page.keyboard.type('۱۲');
    await shows('3 12');
    // Choosing the month empties the search, so 'month' takes the place of '12' in the status.
    await button(general.month).tap();
    await expect(field).toHaveValue('');
    await expect(button(general.month)).toBeDisabled();
    await shows('3 month');
    await page.keyboard.press('Escape');
    await expect(field).toHaveCount(0);

    // Playwright's touchscreen can only tap, so the pull is sent as raw touches: from 300 down to
    // 560, which is 260 pixels, and then an end without any touch points. It opens the search as
    // the button does.
    const touch = await page.context().newCDPSession(page);
    for (const [type, y] of [
      ['touchStart', 300],
      ['touchMove', 330],
      ['touchMove', 520],
      ['touchMove', 560],
    ] as const)
      await touch.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 195, y}]});
    await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
    await expect(field).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(field).toHaveCount(0);

    await button('List').tap();
    // Until this screen is covered, its own search can still be pressed.
    await expect(button(general.back)).toHaveCount(0);
    await button(general.search).tap();
    await field.fill('۶۰۳۷');
    await expect(page.getByText('Sara Karimi')).toBeInViewport();
    await expect(page.getByText('Reza Ahmadi')).toHaveCount(0);
    // While the search is open, its own button to close comes first. Once it is gone a single one
    // must be left, as a tap on several matches fails; that one closes the list.
    await button(general.close).first().tap();
    await expect(field).toHaveCount(0);
    await button(general.close).tap();
    // The screen below has kept its state while it was covered.
    await shows('3 month');
  });
}
