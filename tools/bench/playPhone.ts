import type {CDPSession, Page} from '@playwright/test';

/** How long a mid-range phone takes for the work below, in milliseconds. */
const ON_PHONE = 17;

/** Does a fixed piece of work several times, of the kind that an app does, and returns how long it usually takes. */
const WORK = `(() => {
  const work = () => {
    const rows = Array.from({length: 5000}, (_, index) => ({index, name: String((index * 7919) % 5000)}));
    rows.sort((one, other) => (one.name < other.name ? -1 : 1));
    const box = document.createElement('div');
    for (const {name} of rows.slice(0, 500)) box.append(Object.assign(document.createElement('span'), {textContent: name}));
    document.body.append(box);
    box.getBoundingClientRect();
    box.remove();
  };
  const times = Array.from({length: 15}, () => {
    const begun = performance.now();
    work();
    return performance.now() - begun;
  });
  // The first ones are slower, since the browser has yet to translate the code.
  return times.slice(6).sort((one, other) => one - other)[4];
})()`;

/** Makes the page as slow as on a mid-range phone, however quick this machine is at the moment. */
export const playPhone = async (page: Page, processor: CDPSession): Promise<void> => {
  const rate = Math.max(1, ON_PHONE / (await page.evaluate<number>(WORK)));
  await processor.send('Emulation.setCPUThrottlingRate', {rate});
};
