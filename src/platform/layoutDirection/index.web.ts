import type {ViewProps} from 'react-native';
import type {LayoutDirection} from './types';

let forced = false;

export const forceRtl: LayoutDirection['forceRtl'] = rtl => {
  forced = rtl;
};

export const isRtl: LayoutDirection['isRtl'] = () => forced;

/** In the browser, `dir` sets the direction. React Native's types don't know it. */
export const directionProps: LayoutDirection['directionProps'] = rtl =>
  ({dir: rtl ? 'rtl' : 'ltr'}) as ViewProps;
