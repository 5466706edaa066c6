import {getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {Linking, Platform} from 'react-native';
import type {Location} from './types';

export type {Position} from './types';

const LONGEST_WAIT = 15_000;

const after = (time: number): Promise<never> =>
  new Promise((_resolve, reject) =>
    setTimeout(() => reject(new Error('The phone finds no position.')), time),
  );

/** The same on phone and in the browser. */
export const location: Location = {
  mayLocate: async () => (await requestForegroundPermissionsAsync()).granted,
  locate: async () => {
    const {coords} = await Promise.race([getCurrentPositionAsync(), after(LONGEST_WAIT)]);
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
  openSettings: Platform.OS === 'ios' ? () => Linking.openSettings() : undefined,
};
