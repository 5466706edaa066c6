import type {MoveFocusTo, WithdrawFocus} from './types';

/** An element, followed by its ancestors from the inside out. */
type Place = readonly HTMLElement[];

/** What lies in a covered view. It becomes `inert` only a moment after it was covered. */
const COVERED = '[aria-hidden="true"]';

const isLost = (focused: Element | null): boolean =>
  !focused || focused === document.body || focused.closest(COVERED) !== null;

/** The element that had the focus last. A loader may have replaced it since. */
let lastPlace: Place = [];
/** Gets the focus as soon as nothing covers it any more. */
let awaited: Place = [];

document.addEventListener('focusin', event => {
  lastPlace = event.composedPath().filter(node => node instanceof HTMLElement);
});

/** A text field that the customer has left: focusing it would open the keyboard again. */
const isLeftField = (element: HTMLElement): boolean =>
  element.isConnected && element !== document.activeElement && element.matches('input, textarea');

/** The element itself or, if it is gone, the first control in its nearest remaining ancestor. */
const findAt = ([element, ...around]: Place): HTMLElement | null | undefined =>
  element?.isConnected
    ? element
    : around
        .find(({isConnected}) => isConnected)
        ?.querySelector<HTMLElement>('button:not([tabindex="-1"]), [tabindex="0"]');

const isCovered = (place: Place): boolean => Boolean(findAt(place)?.closest(COVERED));

export const withdrawFocus: WithdrawFocus = view => {
  const depth = lastPlace.indexOf(view as unknown as HTMLElement);
  const place = depth > 0 && !isLeftField(lastPlace[0]!) ? lastPlace.slice(0, depth) : [];
  // Typing and the enter key must not reach what is covered.
  if (depth > 0) lastPlace[0]!.blur();
  return () =>
    // Wait until everything that opens or closes at the same moment has done so.
    queueMicrotask(() => {
      const places = [place, awaited].filter(findAt);
      // What has come meanwhile, such as the question for the password, may lie upon the element that had the focus.
      const free = places.find(one => !isCovered(one));
      awaited = places.find(isCovered) ?? [];
      if (free && isLost(document.activeElement)) findAt(free)!.focus({preventScroll: true});
    });
};

export const moveFocusTo: MoveFocusTo = view => {
  const element = view as unknown as HTMLElement | null;
  if (element?.closest(COVERED)) awaited = [element];
  else if (isLost(document.activeElement)) element?.focus({preventScroll: true});
};
