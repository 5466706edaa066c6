import type {Links} from './types';

export {openLink} from './openLink';

/** No link opens a page in this way. A test plays one: this event of the window brings it, as its `detail`. */
const OPENED = 'appLink';

export const followLinks: Links['followLinks'] = onLink => {
  const onOpened = (event: Event) => onLink((event as CustomEvent<string>).detail);
  window.addEventListener(OPENED, onOpened);
  return {remove: () => window.removeEventListener(OPENED, onOpened)};
};
