import {Platform, Vibration} from 'react-native';

/** Vibrates for some milliseconds, or by a pattern of waits and vibrations in turn; on Android only. */
export const vibrate = (pattern: number | number[]): void => {
  if (Platform.OS === 'android') Vibration.vibrate(pattern);
};

export const VibrationUtil = {vibrate};
