/**
 * The browser has no second attempt: `catch(undefined)` keeps the first rejection.
 */
export const locateWithoutGoogle = undefined;
