import type {ViewProps} from 'react-native';
import type {LayoutDirection} from './types';

let forced = false;

export const forceRtl: LayoutDirection['forceRtl'] = rtl => {
  forced = rtl;
};

export const isRtl: LayoutDirection['isRtl'] = () => forced;

/** In the browser a view takes `dir`, and hands it on to the styles inside it. */
export const directionProps: LayoutDirection['directionProps'] = rtl =>
  ({dir: rtl ? 'rtl' : 'ltr'}) as ViewProps;
