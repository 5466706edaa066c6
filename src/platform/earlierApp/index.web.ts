import {storage} from '../storage';
import type {EarlierApp} from './types';

/** No earlier app has run in the browser. A test plays one: it stores here what that would have left. */
const DATA = 'earlierApp';

export const earlierApp: EarlierApp = {
  isEligibleToMigrate: async () => (await storage.getItem(DATA)) !== null,
  getData: () => storage.getItem(DATA),
  clear: () => storage.removeItem(DATA),
};
