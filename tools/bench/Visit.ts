import type {Locator, Page} from '@playwright/test';
import {DEFINE_PACE} from './pace';
import {Trace} from './trace';

/** The times are in milliseconds on a phone. */
export interface Opening {
  /** From the tap until the new content shows, without the time that the bank takes. */
  firstPicture: number;
  /** The longest time in which the app couldn't have answered a finger. */
  longestBlock: number;
  /** How many elements the page has gained. Too many mean that things are drawn twice, or far out of view. */
  elements: number;
}

const TEXT = '[dir=auto]';

/**
 * Sets three marks: at the next tap or key, when something new that matches the selector is drawn, and when the app has
 * had nothing to do for a while. A new screen may still be on its way in then, which takes no work.
 */
const watchFor = (name: string, selector: string) => `{
  ${DEFINE_PACE}
  const find = () => [...document.querySelectorAll(${JSON.stringify(selector)})];
  const mark = moment => performance.mark(${JSON.stringify(`${name} `)} + moment);
  const before = new Set(find());
  const isDrawn = element =>
    element.checkVisibility({visibilityProperty: true}) && element.getBoundingClientRect().width > 0;
  const elements = document.getElementsByTagName('*');
  const settle = (last, calm, count) =>
    setTimeout(() => {
      measurePace();
      const now = performance.now();
      if (calm === 20) mark('settled');
      else settle(now, now - last < 25 && count === elements.length ? calm + 1 : 0, elements.length);
    }, 10);
  const begin = () => {
    removeEventListener('click', begin, true);
    removeEventListener('keydown', begin, true);
    mark('begun');
    requestAnimationFrame(function watch() {
      measurePace();
      if (!find().some(element => !before.has(element) && isDrawn(element))) return requestAnimationFrame(watch);
      setTimeout(() => {
        mark('shown');
        settle(performance.now(), 0, elements.length);
      });
    });
  };
  addEventListener('click', begin, true);
  addEventListener('keydown', begin, true);
}`;

/** A customer who uses the app while the browser records it. */
export class Visit {
  private readonly opened: {name: string; elements: number}[] = [];

  private constructor(readonly page: Page) {}

  /** What was opened, in its order; the same thing may be there several times. */
  static async record(page: Page, go: (visit: Visit) => Promise<void>): Promise<[string, Opening][]> {
    const visit = new Visit(page);
    const trace = await Trace.record(page, 'end', async () => {
      await go(visit);
      await page.evaluate("performance.mark('end')");
    });
    return visit.opened.map(({name, elements}, place) => {
      const [begun, shown, settled] = ['begun', 'shown', 'settled'].map(moment => `${place} ${moment}`);
      return [
        name,
        {
          firstPicture: trace.time(begun!, shown!),
          longestBlock: trace.longestBlock(begun!, settled!),
          elements,
        },
      ];
    });
  }

  /** Taps the button as soon as it can be tapped, and measures what it opens. */
  async open(name: string, button: Locator, shows = TEXT): Promise<void> {
    await button.click({trial: true});
    const {x, y, width, height} = (await button.boundingBox())!;
    await this.measure(name, () => this.page.touchscreen.tap(x + width / 2, y + height / 2), shows);
  }

  /** Measures what a single tap or key leads to. */
  async measure(name: string, act: () => Promise<void>, shows = TEXT): Promise<void> {
    const {page} = this;
    const place = this.opened.length;
    const before = await page.locator('*').count();
    await page.evaluate(watchFor(String(place), shows));
    await act();
    await page
      .waitForFunction(mark => performance.getEntriesByName(mark).length > 0, `${place} settled`)
      .catch(() => Promise.reject(new Error(`"${name}" hasn't come, or doesn't come to rest.`)));
    this.opened.push({name, elements: (await page.locator('*').count()) - before});
  }
}
