import {Platform} from 'react-native';
import type {SnapScrolling} from './types';

const isAndroid = Platform.OS === 'android';

export const snapScrolling: SnapScrolling = {
  listProps: itemWidth => ({
    snapToInterval: itemWidth,
    decelerationRate: 'fast',
    disableIntervalMomentum: !isAndroid,
    removeClippedSubviews: isAndroid,
  }),
  itemStyle: {},
  wheelProps: rowHeight => ({snapToInterval: rowHeight, decelerationRate: 'fast'}),
  wheelRowStyle: {},
  followMouse: () => () => undefined,
};
