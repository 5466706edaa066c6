import configuration from 'build/configuration';
import {device} from '../../platform/device';

/** What the bank sends to many at once: to everybody, to those with this kind of app, to those on this system. */
export const PREDEFINED_TOPICS = [
  'general',
  `general_${configuration.APP_TYPE}`,
  `general_${configuration.APP_TYPE}_${device.platformName}`,
];
