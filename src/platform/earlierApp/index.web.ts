import type {EarlierApp} from './types';

/** No earlier app has run in the browser. */
export const earlierApp: EarlierApp = {isEligibleToMigrate: () => Promise.resolve(false)};
