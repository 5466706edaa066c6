import type {ScrollView, ViewStyle} from 'react-native';
import type {SnapScrolling} from './types';

const SWIPE_DISTANCE = 20;

/** Lets the mouse swipe, too: by itself, the browser scrolls only for fingers, wheels and keys. */
const followMouse = (view: ScrollView | null, itemWidth: number): (() => void) => {
  const list = view?.getScrollableNode() as HTMLElement | undefined;
  let from: number | undefined;
  const start = ({button, clientX}: MouseEvent) => {
    from = button === 0 ? clientX : undefined;
  };
  const end = (event: MouseEvent) => {
    const distance = from === undefined ? 0 : from - event.clientX;
    if (Math.abs(distance) < SWIPE_DISTANCE) return;
    // The end of a swipe isn't a click on the item under the mouse.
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
