import {requireOptionalNativeModule} from 'expo';
import type {EarlierApp} from './types';

/** Only the bank's own package of the app can read the data of its earlier one. */
const migrationModule = requireOptionalNativeModule<EarlierApp>('MigrationModule');

export const earlierApp: EarlierApp = migrationModule ?? {isEligibleToMigrate: () => Promise.resolve(false)};
