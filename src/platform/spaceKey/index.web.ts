import type {KeyboardEvent} from 'react';
import type {PressedBySpace} from './types';

/** Controls that are no buttons: there the library takes the Enter key only, and the space key scrolls the page. */
const ROLES: readonly (string | null)[] = ['checkbox', 'radio', 'switch', 'tab'];

const onKeyDownCapture = (event: KeyboardEvent<HTMLElement>) => {
  const {key, target, currentTarget: control} = event;
  if (key !== ' ' || target !== control || !ROLES.includes(control.getAttribute('role'))) return;
  event.preventDefault();
  if (!event.repeat) control.click();
};

export const pressedBySpace: PressedBySpace = {onKeyDownCapture};
