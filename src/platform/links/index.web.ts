import type {Links} from './types';

export {openLink} from './openLink';

/** Links don't open a page in this way. Tests send one as the `detail` of this window event. */
const OPENED = 'appLink';

export const followLinks: Links['followLinks'] = onLink => {
  const onOpened = (event: Event) => onLink((event as CustomEvent<string>).detail);
  window.addEventListener(OPENED, onOpened);
  return {remove: () => window.removeEventListener(OPENED, onOpened)};
};
