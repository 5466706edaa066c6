import type {Page} from '@playwright/test';
import axe, {type RunOptions} from 'axe-core';

/** What holds for an app too, not for web pages alone. The colours are the theme's business. */
const RULES: RunOptions = {
  runOnly: ['cat.aria', 'cat.forms', 'cat.name-role-value', 'cat.structure', 'cat.text-alternatives'],
  rules: {'document-title': {enabled: false}, 'nested-interactive': {enabled: true}},
  resultTypes: ['violations'],
  selectors: false,
  preload: false,
};

declare global {
  interface Window {
    axe: typeof axe;
    /** Runs in the page: something new stands still. */
    standsStill: (kind: string) => void;
    liesUnderLoader: (what: string) => void;
    /** Doesn't wait until it stands still. */
    lookNow: () => void;
  }
}

/** Runs in the page. */
const watchPage = () => {
  const QUIET = 300;
  const PRESSABLE =
    '[role="button"], [role="tab"], [role="switch"], [role="checkbox"], button, input, textarea';
  const later = window.setTimeout.bind(window);
  const all = (selector: string) => Array.from(document.querySelectorAll(selector));
  const outOfReach = (element: Element) => element.closest('[inert], [aria-hidden="true"]') !== null;

  /** The same for screens that are built alike: what the rules look at, without the texts. */
  const kindOf = () => {
    const parts = all('[role], [aria-label], [tabindex], h1, img, input, textarea')
      .filter(element => !outOfReach(element))
      .map(element => {
        const isNamed = element.hasAttribute('aria-label') || Boolean(element.textContent);
        const around = element.parentElement?.closest('[role]')?.getAttribute('role');
        const aria = element.getAttributeNames().filter(name => /^(aria-|tabindex)/.test(name));
        return [around, element.localName, element.getAttribute('role'), isNamed, ...aria].join(' ');
      });
    return [...new Set(parts)].sort().join('\n');
  };

  const isCutOff = (element: Element, x: number, y: number) => {
    for (let around = element.parentElement; around; around = around.parentElement) {
      if (getComputedStyle(around).overflow === 'visible') continue;
      const {left, right, top, bottom} = around.getBoundingClientRect();
      if (x < left || x > right || y < top || y > bottom) return true;
    }
    return false;
  };

  const findUnderLoaders = () => {
    const loaders = all('[role="progressbar"]').filter(loader => !outOfReach(loader));
    if (loaders.length === 0) return;
    for (const control of all(PRESSABLE)) {
      if (outOfReach(control)) continue;
      const {x, y, width, height} = control.getBoundingClientRect();
      const centre = [x + width / 2, y + height / 2] as const;
      const above = document.elementFromPoint(...centre);
      if (!above || control.contains(above) || above.contains(control) || isCutOff(control, ...centre))
        continue;
      if (loaders.some(loader => above.contains(loader) || loader.contains(above)))
        window.liesUnderLoader(control.getAttribute('aria-label') ?? control.textContent);
    }
  };

  window.lookNow = () => window.standsStill(kindOf());
  let pause = 0;
  new MutationObserver(() => {
    findUnderLoaders();
    window.clearTimeout(pause);
    pause = later(window.lookNow, QUIET);
  }).observe(document, {childList: true, subtree: true});
};

/** What is built alike is looked at once. */
const seen = new Set<string>();

/**
 * Looks at each screen and sheet that the journey comes to, as a screen reader would, while the journey goes on. The
 * result tells what is wrong with them.
 */
export const watchAccess = async (page: Page): Promise<() => Promise<string[]>> => {
  const faults = new Set<string>();
  let looking = Promise.resolve();

  const look = async () => {
    if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
    const found = await page.evaluate(async rules => {
      // A window of the library's that is closing has no role any more.
      const leaving = '[inert], [aria-modal]:not([role])';
      const {violations} = await window.axe.run({exclude: leaving}, rules);
      return violations.flatMap(({help, nodes}) => nodes.map(({html}) => `${help}: ${html.slice(0, 300)}`));
    }, RULES);
    found.forEach(fault => faults.add(fault));
  };
  await page.exposeFunction('standsStill', (kind: string) => {
    if (seen.has(kind)) return;
    seen.add(kind);
    // The journey may have left the page meanwhile: then the next one looks.
    looking = looking.then(look).catch(() => void seen.delete(kind));
  });
  await page.exposeFunction('liesUnderLoader', (what: string) => {
    faults.add(`Can be pressed under a loader: ${what}`);
  });
  await page.addInitScript(watchPage);

  return async () => {
    if (!page.isClosed()) await page.evaluate(() => window.lookNow()).catch(() => undefined);
    await looking;
    return [...faults];
  };
};
