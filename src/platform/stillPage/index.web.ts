import type {KeepPageStill} from './types';

export const keepPageStill: KeepPageStill = (view, isDragging) => {
  const element = view as unknown as HTMLElement | null;
  const hold = (event: TouchEvent) => {
    if (isDragging() && event.cancelable) event.preventDefault();
  };
  // Add the listener before the touch begins, and not as a passive one: otherwise it can't stop the scrolling.
  element?.addEventListener('touchmove', hold, {passive: false});
  return () => element?.removeEventListener('touchmove', hold);
};
