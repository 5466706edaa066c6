/*
 * Looks for elements that a browser lets people touch although a phone would not. watchPage is
 * sent to the page as an init script, so it can use nothing from outside its own body, and it
 * reports back through the exposed getsNoTouch. A change in the document starts a pause, then one
 * search and a second one; a fault that both find ends up in the Set.
 */
import type {Page} from '@playwright/test';

declare global {
  interface Window {
    getsNoTouch: (what: string) => void;
  }
}

/** Runs in the page. */
const watchPage = () => {
  // Taken when the script starts, so a later replacement of window.setTimeout does not affect
  // these pauses.
  const later = window.setTimeout.bind(window);
  const styleOf = (element: Element) => getComputedStyle(element);

  const isOutsideOf = (around: Element, element: Element): boolean => {
    const {x, y, width, height} = element.getBoundingClientRect();
    const {left, right, top, bottom} = around.getBoundingClientRect();
    // Only the middle counts: an element 40 wide at x 90 has it at 110, outside a view that ends
    // at 100.
    return x + width / 2 < left || x + width / 2 > right || y + height / 2 < top || y + height / 2 > bottom;
  };

  const faultOf = (element: Element): string | undefined => {
    if (element.matches('img, [dir=auto]:not(input, textarea)')) {
      const drawn = element.matches('img') ? element.parentElement! : element;
      // pointer-events is inherited, so an element whose parent has none as well is left out.
      const isLetThrough = [drawn, drawn.parentElement!].map(each => styleOf(each).pointerEvents === 'none');
      return isLetThrough[0] && !isLetThrough[1]
        ? 'takes presses on Android, whatever its pointerEvents'
        : undefined;
    }
    if (element.matches('input, textarea') && Number(styleOf(element).opacity) < 0.01)
      return 'is too transparent for touches on an iPhone';
    const outside: Element[] = [];
    for (
      let around = element.parentElement;
      around && around !== document.body;
      around = around.parentElement
    )
      if (isOutsideOf(around, element)) outside.push(around);
    // What is cut off shows only after scrolling.
    return outside.length > 0 && outside.every(around => styleOf(around).overflow === 'visible')
      ? 'gets no touch on Android: its middle lies outside a view around it'
      : undefined;
  };

  const isTouched = (element: Element): boolean =>
    element.matches('input, textarea, img, [dir=auto]') ||
    ((element.scrollHeight > element.clientHeight || element.scrollWidth > element.clientWidth) &&
      /auto|scroll/.test(styleOf(element).overflow));

  const find = () =>
    Array.from(document.querySelectorAll('#root *'))
      .filter(element => isTouched(element) && !element.closest('[inert], [aria-hidden="true"]'))
      .map(element => ({element, fault: faultOf(element)}))
      .filter(({fault}) => fault);

  const look = () => {
    const before = find();
    if (before.length === 0) return;
    // What is only passing by has gone by then.
    later(() => {
      for (const {element, fault} of find())
        if (before.some(known => known.element === element && known.fault === fault))
          window.getsNoTouch(`${fault}: ${element.outerHTML.slice(0, 300)}`);
    }, 200);
  };
  let pause = 0;
  new MutationObserver(() => {
    // Each change starts the wait anew, so the search runs once the document has been quiet for
    // 250 ms.
    window.clearTimeout(pause);
    pause = later(look, 250);
  }).observe(document, {childList: true, subtree: true, attributeFilter: ['class', 'style', 'inert']});
};

/** Finds what can be touched in a browser, but not on phones. The function that it returns gives the faults. */
export const watchTouches = async (page: Page): Promise<() => string[]> => {
  const faults = new Set<string>();
  await page.exposeFunction('getsNoTouch', (what: string) => void faults.add(what));
  // Call watchTouches before the page is opened: an init script does not run in a document that is
  // already loaded.
  await page.addInitScript(watchPage);
  return () => [...faults];
};
