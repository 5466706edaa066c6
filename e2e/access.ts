import type {Page} from '@playwright/test';
import axe, {type RunOptions} from 'axe-core';
import {Colors} from '../src/theme/Colors';

/** The accessibility rules that make sense for an app, too, not only for web pages. */
const RULES: RunOptions = {
  runOnly: ['cat.aria', 'cat.forms', 'cat.name-role-value', 'cat.structure', 'cat.text-alternatives'],
  rules: {'document-title': {enabled: false}, 'nested-interactive': {enabled: true}},
  resultTypes: ['violations'],
  selectors: false,
  preload: false,
};

const {success, info, warning, danger} = Colors.alertButtonColors;
/** Colours that the design gives to some texts, although they stand out too little. Every other text is easy to read. */
const GIVEN_COLORS = [
  ...[success, info, warning, danger],
  Colors.textSemiDark,
  Colors.lightGray,
  Colors.failedTextColor,
  Colors.succeedTextColor,
  Colors.creditDossier.availableFund,
  Colors.dashboard.incomeText,
  Colors.dashboard.expenseText,
  ...Object.values(Colors.kartabl.status),
  // Half-transparent white on the bank's colour, and a group of the dashboard without money in it.
  '#9e9fcf',
  '#b4b4b4',
  '#11D132',
  '#b1b1b1',
  '#65727C',
  // Of the plain buttons on pages that only tests open.
  '#2196f3',
].map(color => color.toLowerCase());

declare global {
  interface Window {
    axe: typeof axe;
    /** The page calls it when the screen has stopped changing, with what the screen consists of. */
    standsStill: (parts: string[]) => void;
    liesUnderLoader: (what: string) => void;
    /** Checks at once, without waiting until the screen stands still. */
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

  const groundOf = (element: Element | null): string => {
    if (!element) return '';
    const {backgroundColor} = getComputedStyle(element);
    return backgroundColor === 'rgba(0, 0, 0, 0)' ? groundOf(element.parentElement) : backgroundColor;
  };

  /** In which colours texts are written. */
  const inks = () => {
    const found = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const element = texts.currentNode.parentElement;
      if (element && !outOfReach(element))
        found.add(`${getComputedStyle(element).color} on ${groundOf(element)}`);
    }
    return found;
  };

  /** Describes the screen by the elements that the rules look at, without their texts. */
  const partsInReach = () => {
    const parts = all('[role], [aria-label], [tabindex], h1, img, input, textarea')
      .filter(element => !outOfReach(element))
      .map(element => {
        const isNamed = element.hasAttribute('aria-label') || Boolean(element.textContent);
        const around = element.parentElement?.closest('[role]')?.getAttribute('role');
        const aria = element.getAttributeNames().filter(name => /^(aria-|tabindex)/.test(name));
        return [around, element.localName, element.getAttribute('role'), isNamed, ...aria].join(' ');
      });
    return [...new Set(parts), ...inks()];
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
      // A row may wait with its actions behind it: the keyboard focus opens it, and they stay usable.
      const row = control.closest('[data-testid="swipe-row"]');
      const covers = (loader: Element) => above.contains(loader) || loader.contains(above);
      if (loaders.some(loader => covers(loader) && !row?.contains(loader)))
        window.liesUnderLoader(control.getAttribute('aria-label') ?? control.textContent);
    }
  };

  window.lookNow = () => window.standsStill(partsInReach());
  let pause = 0;
  new MutationObserver(() => {
    findUnderLoaders();
    window.clearTimeout(pause);
    pause = later(window.lookNow, QUIET);
  }).observe(document, {childList: true, subtree: true});
};

/** What was checked already. A screen that consists of nothing else isn't checked again. */
const known = new Set<string>();

/**
 * Checks each screen and sheet for accessibility faults while the journey goes on. The function that it returns gives
 * the faults. `addTime` gets the milliseconds that a check took, so that they don't count as the journey's.
 */
export const watchAccess = async (
  page: Page,
  addTime: (spent: number) => void,
): Promise<() => Promise<string[]>> => {
  const faults = new Set<string>();
  let looking = Promise.resolve();

  const look = async () => {
    const begin = Date.now();
    if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
    const found = await page.evaluate(
      async ([rules, givenColors]) => {
        // A window of the library's that is closing has no role any more.
        const leaving = '[inert], [aria-modal]:not([role])';
        const {violations} = await window.axe.run({exclude: leaving}, {...rules, elementRef: true});
        // What has just been covered or left is out of reach only a moment later.
        if (violations.length > 0) await new Promise(resolve => setTimeout(resolve, 200));
        const isOutOfReach = ({element}: axe.NodeResult) =>
          element && (!element.isConnected || element.closest('[inert]'));

        const findPale = async (where: axe.ElementContext) => {
          const options: axe.RunOptions = {runOnly: ['color-contrast'], elementRef: true, preload: false};
          const {violations: [pale] = []} = await window.axe.run(where, options);
          return (pale?.nodes ?? []).filter(({any: [check]}) => {
            const {fgColor, bgColor} = check?.data as Record<'fgColor' | 'bgColor', string>;
            return !givenColors.includes(fgColor) && !givenColors.includes(bgColor);
          });
        };
        let pale = await findPale({exclude: leaving});
        // A text that fades in or out is pale for a moment: look again before reporting it.
        for (let look = 0; look < 3 && pale.length > 0; look++) {
          await new Promise(resolve => setTimeout(resolve, 400));
          const stillThere = pale.map(({element}) => element!).filter(element => element.isConnected);
          pale = stillThere.length > 0 ? await findPale(stillThere) : [];
        }
        return [
          ...violations.flatMap(({help, nodes}) =>
            nodes.filter(node => !isOutOfReach(node)).map(({html}) => `${help}: ${html.slice(0, 300)}`),
          ),
          ...pale.map(({html, any: [check]}) => `${check?.message}: ${html.slice(0, 300)}`),
        ];
      },
      [RULES, GIVEN_COLORS] as const,
    );
    found.forEach(fault => faults.add(fault));
    addTime(Date.now() - begin);
  };
  await page.exposeFunction('standsStill', (parts: string[]) => {
    const unknown = parts.filter(part => !known.has(part));
    if (unknown.length === 0) return;
    unknown.forEach(part => known.add(part));
    // If the journey leaves the page during the check, these parts are checked the next time.
    looking = looking.then(look).catch(() => unknown.forEach(part => known.delete(part)));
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
