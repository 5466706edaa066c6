import type {ScrollView, ViewStyle} from 'react-native';
import type {SnapScrolling} from './types';

const SWIPE_DISTANCE = 20;

/** By itself the browser scrolls for fingers, wheels and keys only. */
const followMouse = (view: ScrollView | null, itemWidth: number): (() => void) => {
  const list = view?.getScrollableNode() as HTMLElement | undefined;
  let from: number | undefined;
  const start = ({button, clientX}: MouseEvent) => {
    from = button === 0 ? clientX : undefined;
  };
  const end = (event: MouseEvent) => {
    const distance = from === undefined ? 0 : from - event.clientX;
    if (Math.abs(distance) < SWIPE_DISTANCE) return;
    // What lies under the mouse isn't meant.
    event.stopPropagation();
    list?.scrollBy({left: Math.sign(distance) * itemWidth, behavior: 'smooth'});
  };
  list?.addEventListener('mousedown', start, true);
  list?.addEventListener('click', end, true);
  return () => {
    list?.removeEventListener('mousedown', start, true);
    list?.removeEventListener('click', end, true);
  };
};

export const snapScrolling: SnapScrolling = {
  listProps: () => ({style: {scrollSnapType: 'x mandatory'} as ViewStyle}),
  itemStyle: {scrollSnapAlign: 'center', scrollSnapStop: 'always'} as ViewStyle,
  wheelProps: () => ({style: {scrollSnapType: 'y mandatory'} as ViewStyle}),
  wheelRowStyle: {scrollSnapAlign: 'center'} as ViewStyle,
  followMouse,
};
