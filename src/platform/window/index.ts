import {Dimensions} from 'react-native';
import type {WindowSize} from './types';

/** The size of the app's window when the app loads. */
export const windowSize: WindowSize = Dimensions.get('window');
