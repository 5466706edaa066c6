let release: (() => void) | undefined;

/**
 * True while a screen is opening or closing. Other navigation is ignored then, so that two quick taps open one screen.
 */
export const isNavigationLocked = (): boolean => release !== undefined;

/** Call when a screen has appeared: the customer can navigate again at once. */
export const unlockNavigation = (): void => release?.();

/**
 * Locks navigation, replacing any earlier lock, and returns the function that unlocks it. It unlocks by itself after
 * `milliseconds`, so that a transition that never ends doesn't block the app.
 */
export const lockNavigation = (milliseconds: number): (() => void) => {
  release?.();
  const free = () => {
    clearTimeout(timer);
    if (release === free) release = undefined;
  };
  const timer = setTimeout(free, milliseconds);
  release = free;
  return free;
};
