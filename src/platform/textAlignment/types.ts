import type {TextStyle} from 'react-native';

/**
 * The alignment that puts a text at the start or the end of its line in the layout direction in force, whichever
 * language it is written in. Text styles know left and right only.
 */
export type AlignText = (edge: 'start' | 'end') => TextStyle['textAlign'];
