import {Platform} from 'react-native';
import {isRtl} from '../../../store/screenInView';

/**
 * The same cards are counted in three ways. Places run from left to right in every language. Positions are what callers
 * get and pass back: on Android they equal the places, elsewhere they follow the direction of the language. Entries are
 * the indices of the slider's list, which is sorted so that the account to show first has place 0.
 */
const isAndroid = () => Platform.OS === 'android';
const turnedIf = (turned: boolean, index: number, count: number) => (turned ? count - 1 - index : index);

/** Converts a position to a place, and a place to a position. */
export const placeOf = (position: number, count: number): number =>
  turnedIf(isRtl() && !isAndroid(), position, count);

export const entryAt = (position: number, count: number): number =>
  turnedIf(isRtl() && isAndroid(), position, count);

/**
 * The place where a list opens. Position 0 counts as none, because callers keep a 0 when they have no position; so does
 * a position beyond the end of the list.
 */
export const startPlace = (position = 0, count: number): number =>
  position > 0 && position < count ? placeOf(position, count) : 0;
