import type {KeyboardEvent} from 'react';
import type {PressedBySpace} from './types';

/** Roles for which React Native for Web handles only the Enter key. Without this, the space key scrolls the page. */
const ROLES: readonly (string | null)[] = ['checkbox', 'radio', 'switch', 'tab'];

const onKeyDownCapture = (event: KeyboardEvent<HTMLElement>) => {
  const {key, target, currentTarget: control} = event;
  if (key !== ' ' || target !== control || !ROLES.includes(control.getAttribute('role'))) return;
  event.preventDefault();
  if (!event.repeat) control.click();
};

export const pressedBySpace: PressedBySpace = {onKeyDownCapture};
