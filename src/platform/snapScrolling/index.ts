import {Platform, type ScrollViewProps} from 'react-native';
import type {SnapScrolling} from './types';

const isAndroid = Platform.OS === 'android';

/** Android cuts an interval to whole pixels, so that a hundred items would add up to one that rests beside its place. */
const snapTo = (size: number, count: number): ScrollViewProps => ({
  snapToOffsets: Array.from({length: count}, (_, index) => index * size),
  decelerationRate: 'fast',
});

export const snapScrolling: SnapScrolling = {
  listProps: (itemWidth, items) =>
    isAndroid
      ? {...snapTo(itemWidth, items), removeClippedSubviews: true}
      : // Only with an interval does an iPhone go no further than to the next item.
        {snapToInterval: itemWidth, decelerationRate: 'fast', disableIntervalMomentum: true},
  itemStyle: {},
  wheelProps: snapTo,
  wheelRowStyle: {},
  followMouse: () => () => undefined,
};
