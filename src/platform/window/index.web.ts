import {Dimensions} from 'react-native';
import type {WindowSize} from './types';

/** A wide window shows the app at the size of a phone; the page's style sheet holds the same limits. */
const PHONE: WindowSize = {width: 412, height: 892};

const {width, height} = Dimensions.get('window');
const isPhone = width <= 600;

export const windowSize: WindowSize = {
  width: isPhone ? width : Math.min(width, PHONE.width),
  height: isPhone ? height : Math.min(height, PHONE.height),
};

/** That of a phone: a monitor's would make the app take it for a small screen. */
export const pixelRatio: number = 3;
