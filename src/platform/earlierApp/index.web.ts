import {platformStorage} from '../storage';
import type {EarlierApp} from './types';

/** In the browser there is no earlier app. Tests store under this key what it would have left. */
const DATA = 'earlierApp';

export const earlierApp: EarlierApp = {
  isEligibleToMigrate: async () => (await platformStorage.getItem(DATA)) !== null,
  getData: () => platformStorage.getItem(DATA),
  clear: () => platformStorage.removeItem(DATA),
};
