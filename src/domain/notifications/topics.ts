import configuration from 'build/configuration';
import {device} from '../../platform/device';

/** The topics of messages to many phones: to everybody, to those with this kind of app, to those with this system. */
export const PREDEFINED_TOPICS = [
  'general',
  `general_${configuration.APP_TYPE}`,
  `general_${configuration.APP_TYPE}_${device.platformName}`,
];
