import {Platform} from 'react-native';
import {isRtl} from '../../../store/screenInView';

/**
 * Three ways to count the same cards. Their places run from left to right in every language. Positions are what
 * callers keep and give back; on Android they are the places, elsewhere they run with the language. Entries are the
 * indices of the list, which is sorted so that its best one always comes to the first place.
 */
const isAndroid = () => Platform.OS === 'android';
const turnedIf = (turned: boolean, index: number, count: number) => (turned ? count - 1 - index : index);

/** Also the position of a place. */
export const placeOf = (position: number, count: number): number =>
  turnedIf(isRtl() && !isAndroid(), position, count);

export const entryAt = (position: number, count: number): number =>
  turnedIf(isRtl() && isAndroid(), position, count);

/**
 * Where a list opens. A position of 0 counts as none, as callers keep a 0 where they have nothing to keep; so does one
 * that the list no longer has.
 */
export const startPlace = (position = 0, count: number): number =>
  position > 0 && position < count ? placeOf(position, count) : 0;
