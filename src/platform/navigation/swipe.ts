import type {GestureResponderHandlers} from 'react-native';
import {windowSize} from '../window';

const DISTANCE = 40;

interface Swipe {
  rtl: boolean;
  /** "in" runs from the start edge, and has to begin near it; "out" runs towards it, from anywhere. */
  way: 'in' | 'out';
  /** How far from the edge a swipe "in" may begin. */
  reach?: number;
  onSwipe: () => void;
}

/** Answers a sideways swipe once it has gone far enough; touches that move otherwise stay with the content. */
export const swipeHandlers = ({rtl, way, reach = 24, onSwipe}: Swipe): GestureResponderHandlers => {
  let begin = {x: 0, y: 0};
  const fromStartEdge = (x: number) => (rtl ? windowSize.width - x : x);
  const isSwipe = (x: number, y: number) => {
    const inwards = fromStartEdge(x) - fromStartEdge(begin.x);
    const distance = way === 'in' ? inwards : -inwards;
    const mayBegin = way === 'out' || fromStartEdge(begin.x) <= reach;
    return mayBegin && distance > DISTANCE && distance > 2 * Math.abs(y - begin.y);
  };
  return {
    onStartShouldSetResponderCapture: ({nativeEvent}) => {
      begin = {x: nativeEvent.pageX, y: nativeEvent.pageY};
      return false;
    },
    onMoveShouldSetResponderCapture: ({nativeEvent}) => isSwipe(nativeEvent.pageX, nativeEvent.pageY),
    onResponderGrant: onSwipe,
  };
};
