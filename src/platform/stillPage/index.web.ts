import type {KeepPageStill} from './types';

export const keepPageStill: KeepPageStill = (view, isDragging) => {
  const element = view as unknown as HTMLElement | null;
  const hold = (event: TouchEvent) => {
    if (isDragging() && event.cancelable) event.preventDefault();
  };
  // The browser asks only those who were there when the finger came down, and who may say no.
  element?.addEventListener('touchmove', hold, {passive: false});
  return () => element?.removeEventListener('touchmove', hold);
};
