import {LocationManager, type GeolocationPosition} from '@maplibre/maplibre-react-native';
import {hasServicesEnabledAsync} from 'expo-location';
import {Platform} from 'react-native';
import {within} from '../within';

const LONGEST_WAIT = 15_000;

const askReceiver = async (): Promise<GeolocationPosition> => {
  if (!(await hasServicesEnabledAsync())) throw new Error('The customer has switched the location off.');
  let stop: (() => void) | undefined;
  const next = new Promise<GeolocationPosition>(resolve => {
    let isNew = false;
    const hear = (position: GeolocationPosition) => isNew && resolve(position);
    // Calls back at once with the position of the last time.
    LocationManager.addListener(hear);
    isNew = true;
    stop = () => LocationManager.removeListener(hear);
  });
  return within(LONGEST_WAIT, next).finally(stop);
};

/** On Android, `expo-location` needs Google's services, which not every phone has. The phone's own receiver will do. */
export const locateWithoutGoogle = Platform.OS === 'android' ? askReceiver : undefined;
