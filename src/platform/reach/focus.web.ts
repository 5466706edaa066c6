import type {MoveFocusTo, WithdrawFocus} from './types';

/** An element, and then what is around it, from the inside out. */
type Place = readonly HTMLElement[];

const isLost = (focused: Element | null): boolean =>
  !focused || focused === document.body || focused.closest('[inert]') !== null;

/** Where the focus has been last, also when that has made way for a loader since. */
let lastPlace: Place = [];
/** Is to have the focus again as soon as nothing lies upon it any more. */
let awaited: Place = [];

document.addEventListener('focusin', event => {
  lastPlace = event.composedPath().filter(node => node instanceof HTMLElement);
});

/** Whoever has put away the keyboard of a field doesn't want it back. */
const isLeftField = (element: HTMLElement): boolean =>
  element.isConnected && element !== document.activeElement && element.matches('input, textarea');

/** What has been there or, after the loader, stands there anew. */
const findAt = ([element, ...around]: Place): HTMLElement | null | undefined =>
  element?.isConnected
    ? element
    : around
        .find(({isConnected}) => isConnected)
        ?.querySelector<HTMLElement>('button:not([tabindex="-1"]), [tabindex="0"]');

export const withdrawFocus: WithdrawFocus = view => {
  const depth = lastPlace.indexOf(view as unknown as HTMLElement);
  const place = depth > 0 && !isLeftField(lastPlace[0]!) ? lastPlace.slice(0, depth) : [];
  return () =>
    // Whatever else opens or closes at the same moment is in its place by then.
    queueMicrotask(() => {
      const before = findAt(place) ? place : awaited;
      const element = findAt(before);
      if (element?.closest('[inert]')) {
        awaited = before;
        return;
      }
      if (before === awaited) awaited = [];
      if (isLost(document.activeElement)) element?.focus({preventScroll: true});
    });
};

export const moveFocusTo: MoveFocusTo = view => {
  const element = view as unknown as HTMLElement | null;
  if (element?.closest('[inert]')) awaited = [element];
  else if (isLost(document.activeElement)) element?.focus({preventScroll: true});
};
