import {PanResponder, type GestureResponderHandlers, type PanResponderGestureState} from 'react-native';
import {windowSize} from '../window';

const EDGE = 24;
const DISTANCE = 40;

interface Swipe {
  rtl: boolean;
  /** "in" runs from the start edge, and has to begin there; "out" runs towards it, from anywhere. */
  way: 'in' | 'out';
  onSwipe: () => void;
}

/** Answers a sideways swipe once it has gone far enough; touches that move otherwise stay with the content. */
export const swipeHandlers = ({rtl, way, onSwipe}: Swipe): GestureResponderHandlers => {
  const inwards = (distance: number) => (rtl ? -distance : distance);
  const isSwipe = ({moveX, dx, dy}: PanResponderGestureState) => {
    const begin = moveX - dx;
    const fromEdge = rtl ? windowSize.width - begin : begin;
    const distance = way === 'in' ? inwards(dx) : -inwards(dx);
    return distance > DISTANCE && distance > 2 * Math.abs(dy) && (way === 'out' || fromEdge <= EDGE);
  };
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, gesture) => isSwipe(gesture),
    onPanResponderGrant: onSwipe,
  }).panHandlers;
};
