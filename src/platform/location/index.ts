/*
 * Asks for permission and finds the position, on Android with the phone's own receiver as a second
 * attempt.
 */
import {getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {Linking, Platform} from 'react-native';
import {inPhoneWindow} from '../presence';
import {within} from '../within';
import type {Location} from './types';
import {locateWithoutGoogle} from './withoutGoogle';

export type {Position} from './types';

const LONGEST_WAIT = 15_000;

/** The same on phone and in the browser. */
export const location: Location = {
  mayLocate: async () => (await inPhoneWindow(requestForegroundPermissionsAsync)).granted,
  locate: async () => {
    // One limit spans both attempts. Where `locateWithoutGoogle` is undefined, `catch` passes the
    // first rejection on.
    const {coords} = await within(LONGEST_WAIT, getCurrentPositionAsync().catch(locateWithoutGoogle));
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
  openSettings: Platform.OS === 'ios' ? () => Linking.openSettings() : undefined,
};
