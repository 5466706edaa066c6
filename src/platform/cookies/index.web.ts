import type {Cookies} from './types';

/** Requests from a page go out without the browser's cookies, so there is nothing to clear. */
export const cookies: Cookies = {clear: () => Promise.resolve()};
