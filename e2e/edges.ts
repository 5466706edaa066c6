import type {Page} from '@playwright/test';

interface Edges {
  /** The status bar, and the notch if there is one. */
  top: number;
  /** The home indicator, or the phone's own buttons. */
  bottom: number;
}

/** What the system's bars take of the screen. The app goes on behind them. */
export const EDGES = {
  iPhone: {top: 59, bottom: 34},
  Android: {top: 24, bottom: 48},
} satisfies Record<string, Edges>;

/** Gives the page the edges of a phone, which a browser doesn't have. When it loads anew, it has lost them. */
export const giveEdges = async (page: Page, {top, bottom}: Edges): Promise<void> => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', {insets: {top, bottom}});
};

/** The colours at the side of the screen, from top to bottom. */
const readSide = async (page: Page): Promise<number[][]> => {
  const picture = (await page.screenshot({scale: 'css'})).toString('base64');
  return page.evaluate(async source => {
    const image = new Image();
    image.src = `data:image/png;base64,${source}`;
    await image.decode();
    const canvas = new OffscreenCanvas(1, image.height).getContext('2d')!;
    canvas.drawImage(image, -2, 0);
    const {data} = canvas.getImageData(0, 0, 1, image.height);
    return Array.from({length: image.height}, (_, y) => [...data.slice(4 * y, 4 * y + 3)]);
  }, picture);
};

/** Where one colour ends and another begins at the side of the screen, from top to bottom. */
export const findBorders = async (page: Page): Promise<number[]> => {
  const side = await readSide(page);
  const isBorder = (y: number) =>
    (side[y] ?? []).some((part, index) => Math.abs(part - (side[y - 1]?.[index] ?? part)) > 8);
  // A round corner is one.
  return [...side.keys()].filter(y => isBorder(y) && !isBorder(y - 1));
};

/** A black clock can be read there. */
export const isBrightAtTop = async (page: Page): Promise<boolean> =>
  (await readSide(page))[0]!.every(part => part > 150);
