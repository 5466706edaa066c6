import {requireOptionalNativeModule} from 'expo';
import type {SigningSdk} from './types';
import {unavailable} from './unavailable';

/** Only the bank's own package of the app has it. */
export const signingSdk: SigningSdk = requireOptionalNativeModule<SigningSdk>('GssModule') ?? unavailable;
