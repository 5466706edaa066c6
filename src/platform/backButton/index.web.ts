import {addHandler, pressBack} from './handlers';
import type {BackButton} from './types';

/** Marks an extra entry in the browser's history: the back button uses it up instead of leaving the page. */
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
  // In the capture phase, because text fields stop key events from bubbling up to the window.
  window.addEventListener('keydown', onKeyDown, {capture: true});
};

export const addBackHandler: BackButton['addBackHandler'] = handler => {
  listen();
  return addHandler(handler);
};
export {pressBack};
