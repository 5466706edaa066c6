import type {Browser, Page} from '@playwright/test';

export interface Start {
  /** Milliseconds until the browser has drawn the first text or picture. */
  firstPicture: number;
  /** Milliseconds until the page can be used. */
  usable: number;
  bytes: number;
}

const firstPicture = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise<number>(resolve =>
        new PerformanceObserver(list => {
          const entry = list.getEntriesByName('first-contentful-paint')[0];
          if (entry) resolve(entry.startTime);
        }).observe({type: 'paint', buffered: true}),
      ),
  );

/** The page itself looks at every frame: Playwright's own waiting soon looks but twice a second. */
const whenShown = async (page: Page, text: string): Promise<number> => {
  const shown = await page.waitForFunction(
    text => document.body.textContent.includes(text) && performance.now(),
    text,
  );
  return (await shown.jsonValue()) as number;
};

/** Opens the address as a first-time visitor does; the text is there as soon as the page can be used. */
export const measureStart = async (browser: Browser, address: string, text: string): Promise<Start> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}});
  const page = await context.newPage();
  const network = await context.newCDPSession(page);
  let bytes = 0;
  network.on('Network.loadingFinished', ({encodedDataLength}) => (bytes += encodedDataLength));
  await network.send('Network.enable');
  await page.goto(address);
  const usable = await whenShown(page, text);
  const start = {firstPicture: await firstPicture(page), usable, bytes};
  await context.close();
  return start;
};

export const median = (numbers: number[]): number =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;
