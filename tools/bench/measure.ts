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

/** Opens the address as a first-time visitor does. */
export const measureStart = async (
  browser: Browser,
  address: string,
  untilUsable: (page: Page) => Promise<void>,
): Promise<Start> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}});
  const page = await context.newPage();
  const network = await context.newCDPSession(page);
  let bytes = 0;
  network.on('Network.loadingFinished', ({encodedDataLength}) => (bytes += encodedDataLength));
  await network.send('Network.enable');
  const started = Date.now();
  await page.goto(address);
  await untilUsable(page);
  const usable = Date.now() - started;
  const start = {firstPicture: await firstPicture(page), usable, bytes};
  await context.close();
  return start;
};

const WATCH_FRAMES = `
  longestFrame = 0;
  let last = performance.now();
  requestAnimationFrame(function watch(now) {
    longestFrame = Math.max(longestFrame, now - last);
    last = now;
    requestAnimationFrame(watch);
  });
`;

/** The longest time between two pictures, in milliseconds, while a finger throws the list up and down. */
export const measureLongestFrame = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true});
  const page = await context.newPage();
  await page.goto(address);
  await page.getByText('Transfer 5', {exact: true}).waitFor();
  await page.evaluate(WATCH_FRAMES);
  const touch = await context.newCDPSession(page);
  for (const yDistance of [-6000, -6000, 4000, -6000])
    await touch.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 420,
      yDistance,
      speed: 6000,
      gestureSourceType: 'touch',
    });
  const longest = await page.evaluate<number>('longestFrame');
  await context.close();
  return longest;
};

export const median = (numbers: number[]): number =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;
