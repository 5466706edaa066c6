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
const LOADER = '[role=progressbar]';

/**
 * In milliseconds. More is drawn when a screen or sheet has moved in, which takes up to 350: that counts as well.
 */
const REST = 450;

/**
 * Sets three marks: at the next tap or key, when something new is drawn, and when the app has had nothing to do for a
 * while. A new screen may still be on its way in at the second mark. What has to be new matches the selector; without
 * one it is any text, once nothing new says that it is still loading.
 */
const watchFor = (name: string, selector?: string) => `{
  ${DEFINE_PACE}
  const mark = moment => performance.mark(${JSON.stringify(`${name} `)} + moment);
  const elements = document.getElementsByTagName('*');
  const before = new Set(document.querySelectorAll(${JSON.stringify(selector ?? `${TEXT}, ${LOADER}`)}));
  const isDrawn = element =>
    element.checkVisibility({visibilityProperty: true}) && element.getBoundingClientRect().width > 0;
  const hasNew = selector =>
    [...document.querySelectorAll(selector)].some(element => !before.has(element) && isDrawn(element));
  const isShown = () => ${selector ? `hasNew(${JSON.stringify(selector)})` : `hasNew('${TEXT}') && !hasNew('${LOADER}')`};
  const settle = (calmSince, last, count) =>
    setTimeout(() => {
      measurePace();
      const now = performance.now();
      if (now - last > 50 || count !== elements.length) calmSince = now;
      if (now - calmSince > ${REST}) mark('settled');
      else settle(calmSince, now, elements.length);
    }, 10);
  const begin = () => {
    removeEventListener('click', begin, true);
    removeEventListener('keydown', begin, true);
    mark('begun');
    requestAnimationFrame(function watch() {
      measurePace();
      if (!isShown()) return requestAnimationFrame(watch);
      setTimeout(() => {
        mark('shown');
        const now = performance.now();
        settle(now, now, elements.length);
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
  async open(name: string, button: Locator, shows?: string): Promise<void> {
    await button.click({trial: true});
    const {x, y, width, height} = (await button.boundingBox())!;
    await this.measure(name, () => this.page.touchscreen.tap(x + width / 2, y + height / 2), shows);
  }

  /** Measures what a single tap or key leads to. */
  async measure(name: string, act: () => Promise<void>, shows?: string): Promise<void> {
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
