import {Dimensions, PixelRatio} from 'react-native';
import type {WindowSize} from './types';

/** The size of the app's window when the app loads. */
export const windowSize: WindowSize = Dimensions.get('window');

/** How many of the screen's pixels make a layout unit. */
export const pixelRatio: number = PixelRatio.get();
