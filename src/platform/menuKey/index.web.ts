/*
 * Lets the menu key or Shift+F10 call `open`.
 */
import type {KeyboardEvent} from 'react';
import type {OnMenuKey} from './types';

export const onMenuKey: OnMenuKey = open => ({
  'aria-keyshortcuts': 'Shift+F10',
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== 'ContextMenu' && !(event.key === 'F10' && event.shiftKey)) return;
    // Otherwise the browser's own context menu could open too.
    event.preventDefault();
    open();
  },
});
