import {requireOptionalNativeModule} from 'expo';
import type {EarlierApp} from './types';

/** Only the bank's own build of the app contains this module. */
const migrationModule = requireOptionalNativeModule<EarlierApp>('MigrationModule');

const unavailable = () => Promise.reject(new Error('This build can not read what an earlier app has left.'));

export const earlierApp: EarlierApp = migrationModule ?? {
  isEligibleToMigrate: () => Promise.resolve(false),
  getData: unavailable,
  clear: unavailable,
};
