import {expect, type Locator, type Page} from '@playwright/test';

/** Holds a row of a list that is being sorted until it has grown and can be dragged; `hover` waits until it stands still. */
export const lift = async (page: Page, row: Locator) => {
  const width = async () => (await row.boundingBox())!.width;
  await row.hover();
  const resting = await width();
  await page.mouse.down();
  await expect.poll(width).toBeCloseTo(resting * 1.04, 1);
};
