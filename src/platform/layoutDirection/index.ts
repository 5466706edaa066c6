import {I18nManager} from 'react-native';
import type {LayoutDirection} from './types';

let forced = I18nManager.isRTL;

export const forceRtl: LayoutDirection['forceRtl'] = rtl => {
  forced = rtl;
  I18nManager.allowRTL(rtl);
  I18nManager.forceRTL(rtl);
};

export const isRtl: LayoutDirection['isRtl'] = () => forced;

/** `I18nManager` takes effect only at the next start of the app; this style works at once. */
export const directionProps: LayoutDirection['directionProps'] = rtl => ({
  style: {direction: rtl ? 'rtl' : 'ltr'},
});
