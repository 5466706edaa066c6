import type {Page} from '@playwright/test';
import type {Statement} from '../../src/server/services/statements';
import {en_us} from '../../e2e/texts';
import {DEFINE_PACE} from './pace';
import {Trace} from './trace';

/** The longest statement that a customer comes to. */
const LINES = 5000;
const STEPS = 150;
const STEP = 100;

/** Every statement has this many lines, all in one answer. */
export const lengthenStatements = (page: Page, lines: number) =>
  page.route('**/deposit/transactions', async route => {
    const response = await route.fetch();
    const {billStatements = [], ...rest} = (await response.json()) as Statement;
    const entries = Array.from({length: lines}, (_, id) => ({
      ...billStatements[id % billStatements.length],
      id,
    }));
    await route.fulfill({response, json: {...rest, billStatements: entries, hasMoreItem: false}});
  });

/** The longest work between two pictures, in milliseconds on a phone, while a finger throws a long list. */
export const measureScrolling = async (page: Page): Promise<number> => {
  await lengthenStatements(page, LINES);
  await page.getByRole('button', {name: 'Deposits', exact: true}).click();
  await page.getByRole('button', {name: en_us.accountInfoScreen.transactions, exact: true}).first().click();
  await page.locator('[role=button][aria-expanded]').nth(2).hover();
  await page.evaluate("addEventListener('scroll', ({target}) => (reached = target.scrollTop), true)");
  await page.evaluate(DEFINE_PACE);
  const trace = await Trace.record(page, 'end', async () => {
    await page.evaluate("performance.mark('begin')");
    for (let step = 0; step < STEPS; step++) {
      await page.mouse.wheel(0, STEP);
      await page.evaluate('new Promise(requestAnimationFrame).then(measurePace)');
    }
    await page.evaluate("performance.mark('end')");
  });
  const reached = await page.evaluate<number>('reached');
  // Rows that are measured as they come may hold the finger up for a moment.
  if (reached < 0.9 * STEPS * STEP)
    throw new Error(`The list has moved by ${reached}, not by ${STEPS * STEP}.`);
  return trace.longestBlock('begin', 'end');
};
