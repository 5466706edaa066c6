import type {Browser} from '@playwright/test';
import {Trace} from './trace';

/** How long the page's main thread has worked until then, in milliseconds, and how much was transferred. */
export interface Start {
  firstPicture: number;
  usable: number;
  bytes: number;
}

interface Texts {
  /** A text in the first picture that the page's code draws. */
  first: string;
  /** A text that shows as soon as the page can be used. */
  usable: string;
}

/** Sets a mark when each of the texts shows. */
const watchFor = (texts: Texts) => `{
  const texts = ${JSON.stringify(Object.entries(texts))};
  requestAnimationFrame(function watch() {
    while (texts.length > 0 && document.body?.textContent.includes(texts[0][1])) {
      const [mark] = texts.shift();
      setTimeout(() => performance.mark(mark));
    }
    if (texts.length > 0) requestAnimationFrame(watch);
  });
}`;

/** Opens the address as a first-time visitor does. */
export const measureStart = async (browser: Browser, address: string, texts: Texts): Promise<Start> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}});
  const page = await context.newPage();
  const network = await context.newCDPSession(page);
  let bytes = 0;
  network.on('Network.loadingFinished', ({encodedDataLength}) => (bytes += encodedDataLength));
  await network.send('Network.enable');
  await page.addInitScript(watchFor(texts));
  const trace = await Trace.record(page, 'usable', async () => {
    await page.goto(address);
    await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0);
  });
  await context.close();
  return {firstPicture: trace.workUntil('first'), usable: trace.workUntil('usable'), bytes};
};
