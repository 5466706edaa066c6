let release: (() => void) | undefined;

/** While one movement is under way others are dropped, so that two quick taps open one screen. */
export const isNavigationLocked = (): boolean => release !== undefined;

/** A screen has opened: from there the customer may go on, or back, at once. */
export const unlockNavigation = (): void => release?.();

/**
 * Takes the lock, also from whoever holds it, and gives what frees it again. It frees itself after so many
 * milliseconds: a movement that never ends doesn't hold up the app.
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
