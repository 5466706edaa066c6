import {platformStorage} from '../storage';
import type {IsDeviceCompromised} from './types';

/** A test plays a rooted phone by storing "true" under this key before the app starts. */
const KEY = 'deviceIsCompromised';

export const isDeviceCompromised: IsDeviceCompromised = async () =>
  (await platformStorage.getItem(KEY)) === 'true';
