import type {Page} from '@playwright/test';
import {expect, test, turnTo} from './fixtures';
import {en_us as en, fa_ir as fa} from './texts';

/** A finger pulls down; a mouse would select the text under it. */
const drag = async (page: Page, fromY: number, toY: number) => {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 195, y}]});
  await touch('touchStart', fromY);
  for (let step = 1; step <= 10; step++) await touch('touchMove', fromY + ((toY - fromY) * step) / 10);
  // Pause before letting go, so that the distance decides, not the speed.
  await page.waitForTimeout(150);
  await touch('touchMove', toY + 1);
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
};

for (const [language, texts] of Object.entries({en, fa})) {
  test(`in ${language} a sheet and an alert go by the back button, a sheet also by dragging`, async ({
    page,
    open,
  }) => {
    await open('gallery');
    await turnTo(page, `${language}/overlays`);
    const sheet = page.getByRole('dialog', {name: texts.general.quickSearch});
    const openSheet = page.getByRole('button', {name: 'Bottom sheet'});

    // The second of two quick taps doesn't close what the first has opened.
    await openSheet.dblclick();
    await expect(sheet).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(sheet).toHaveCount(0);

    await openSheet.click();
    await expect(sheet).toBeInViewport({ratio: 0.99});
    const top = (await sheet.boundingBox())!.y + 30;
    await drag(page, top, top + 60);
    await expect(sheet).toBeInViewport({ratio: 0.99});
    await drag(page, top, top + 330);
    await expect(sheet).toHaveCount(0);

    // An error is shown in view, however far the sheet was scrolled.
    await page.getByRole('button', {name: 'Long sheet'}).click();
    await sheet.getByRole('button', {name: 'Fail'}).click();
    await expect(sheet.getByRole('alert')).toBeInViewport({ratio: 1});
    await page.keyboard.press('Escape');
    await expect(sheet).toHaveCount(0);

    const openAlert = page.getByRole('button', {name: 'Alert', exact: true});
    await openAlert.click();
    await expect(page.getByRole('alertdialog')).toContainText(texts.login.exitAppAlertTitle);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await expect(openAlert).toBeFocused();
  });
}
