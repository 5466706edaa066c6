import type {TextStyle} from 'react-native';

/** The style with which an input of several lines grows with its text. */
export type GrowingText = TextStyle;
