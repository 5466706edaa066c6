import type {MoveFocusTo, WithdrawFocus} from './types';

const isLost = (focused: Element | null): boolean =>
  !focused || focused === document.body || focused.closest('[inert]') !== null;

/** It is to have the focus again as soon as nothing lies upon it any more. */
let awaited: HTMLElement | null = null;

export const withdrawFocus: WithdrawFocus = view => {
  const focused = document.activeElement as HTMLElement | null;
  const wasInside = (view as unknown as HTMLElement | null)?.contains(focused);
  return () =>
    // Whatever else opens or closes at the same moment is in its place by then.
    queueMicrotask(() => {
      const before = wasInside ? focused : awaited;
      if (before?.closest('[inert]')) {
        awaited = before;
        return;
      }
      if (!wasInside) awaited = null;
      if (isLost(document.activeElement)) before?.focus({preventScroll: true});
    });
};

export const moveFocusTo: MoveFocusTo = view => {
  if (isLost(document.activeElement)) (view as unknown as HTMLElement | null)?.focus({preventScroll: true});
};
