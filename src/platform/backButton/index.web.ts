import {addHandler, pressBack} from './handlers';
import type {BackButton} from './types';

/** Marks the entry of the browser's history that a press of its back button uses up. */
const SPARE = 'back-button';

const addSpareEntry = () => {
  if (window.history.state !== SPARE) window.history.pushState(SPARE, '');
};

let listening = false;

const listen = () => {
  if (listening) return;
  listening = true;
  addSpareEntry();
  window.addEventListener('popstate', () => {
    if (pressBack()) addSpareEntry();
    else window.history.back();
  });
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat && !event.isComposing && pressBack()) event.preventDefault();
  };
  // On the way in: text fields let no key out.
  window.addEventListener('keydown', onKeyDown, {capture: true});
};

export const addBackHandler: BackButton['addBackHandler'] = handler => {
  listen();
  return addHandler(handler);
};
export {pressBack};
