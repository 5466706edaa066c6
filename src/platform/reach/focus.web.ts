import type {MoveFocusTo, WithdrawFocus} from './types';

const isLost = (focused: Element | null): boolean =>
  !focused || focused === document.body || focused.closest('[inert]') !== null;

export const withdrawFocus: WithdrawFocus = view => {
  const before = document.activeElement;
  if (!(before instanceof HTMLElement && (view as unknown as HTMLElement | null)?.contains(before)))
    return () => undefined;
  return () =>
    // Whatever else opens or closes at the same moment is in its place by then.
    queueMicrotask(() => {
      if (isLost(document.activeElement)) before.focus({preventScroll: true});
    });
};

export const moveFocusTo: MoveFocusTo = view => {
  if (isLost(document.activeElement)) (view as unknown as HTMLElement | null)?.focus({preventScroll: true});
};
