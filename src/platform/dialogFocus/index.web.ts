import type {FocusDialog} from './types';

export const focusDialog: FocusDialog = dialog => {
  const before = document.activeElement;
  (dialog as unknown as HTMLElement | null)?.focus({preventScroll: true});
  return () => {
    if (before instanceof HTMLElement && before.isConnected) before.focus({preventScroll: true});
  };
};
