import type {Browser, Page} from '@playwright/test';

/** So much slower than a developer's machine is a mid-range phone. */
const SLOWDOWN = 4;

/** In microseconds; `tdur` is what the thread itself has worked, whatever else the machine had to do meanwhile. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  tdur?: number;
}

/** In milliseconds. */
interface Task {
  start: number;
  end: number;
  /** What the page had to do, without the time in which the machine was busy with something else. */
  work: number;
}

/** The tasks of the page's own thread during the action, and when it set its marks. */
const trace = async (page: Page, action: () => Promise<void>) => {
  const browser = page.context().browser()!;
  const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];
  await browser.startTracing(page, {categories});
  await page.evaluate("performance.mark('begin')");
  await action();
  const {traceEvents} = JSON.parse((await browser.stopTracing()).toString()) as {traceEvents: TraceEvent[]};
  const markedAt = (mark: string) => {
    const event = traceEvents.find(({name}) => name === mark);
    if (!event) throw new Error(`The page never came to "${mark}".`);
    return event;
  };
  const {pid, tid} = markedAt('begin');
  const tasks = traceEvents
    .filter(event => event.name === 'RunTask' && event.pid === pid && event.tid === tid)
    .map(({ts, dur = 0, tdur = 0}): Task => ({start: ts / 1000, end: (ts + dur) / 1000, work: tdur / 1000}));
  return {tasks, timeOf: (mark: string) => markedAt(mark).ts / 1000};
};

const longest = (tasks: readonly Task[]): number => Math.max(0, ...tasks.map(({work}) => work));

/** Marks the next tap, and the first picture in which something new that fits the selector is in the window. */
const watchFor = (selector: string) => `
  const find = () => [...document.querySelectorAll(${JSON.stringify(selector)})];
  const before = new Set(find());
  addEventListener('click', () => performance.mark('tapped'), {capture: true, once: true});
  requestAnimationFrame(function watch() {
    const isInView = element => {
      const {width, left, right, top, bottom} = element.getBoundingClientRect();
      return width > 0 && right > 0 && left < innerWidth && bottom > 0 && top < innerHeight;
    };
    if (find().some(element => !before.has(element) && isInView(element)))
      setTimeout(() => performance.mark('shown'));
    else requestAnimationFrame(watch);
  });
`;

/** In milliseconds, as on a phone. */
export interface Opening {
  /** From the tap until what was asked for can be seen. */
  firstPicture: number;
  /** The longest time in which the app couldn't have answered a finger. */
  longestBlock: number;
}

const SETTLED = 1500;

/** Taps, and waits until nothing moves any more. */
export const measureOpening = async (
  page: Page,
  place: {x: number; y: number},
  selector: string,
): Promise<Opening> => {
  const processor = await page.context().newCDPSession(page);
  const {tasks, timeOf} = await trace(page, async () => {
    await page.evaluate(watchFor(selector));
    await processor.send('Emulation.setCPUThrottlingRate', {rate: SLOWDOWN});
    await page.touchscreen.tap(place.x, place.y);
    await page.waitForTimeout(SETTLED);
    await processor.send('Emulation.setCPUThrottlingRate', {rate: 1});
  });
  await processor.detach();
  const tapped = timeOf('tapped');
  return {
    firstPicture: timeOf('shown') - tapped,
    longestBlock: longest(tasks.filter(({end}) => end > tapped)),
  };
};

const STEPS = 250;
const STEP = 100;

/** The longest work between two pictures, in milliseconds, while a finger throws a long list. */
export const measureScrolling = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({viewport: {width: 390, height: 844}});
  const page = await context.newPage();
  await page.goto(address);
  await page.getByText('Transfer 5', {exact: true}).hover();
  await page.evaluate("addEventListener('scroll', ({target}) => (reached = target.scrollTop), true)");
  const {tasks} = await trace(page, async () => {
    for (let step = 0; step < STEPS; step++) {
      await page.mouse.wheel(0, STEP);
      await page.evaluate('new Promise(requestAnimationFrame)');
    }
  });
  const reached = await page.evaluate<number>('reached');
  // Rows that are measured as they come may hold the finger up for a moment.
  if (reached < 0.9 * STEPS * STEP)
    throw new Error(`The list has moved by ${reached}, not by ${STEPS * STEP}.`);
  await context.close();
  return longest(tasks);
};
