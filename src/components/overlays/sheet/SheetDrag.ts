import {Animated, PanResponder} from 'react-native';
import {settle} from '../../basics/motion';

/** Dragged this far, the sheet counts as gone. Let go beyond half of it, the sheet closes; before that, it returns. */
const AWAY = 500;
/** How long a flick carries on after the finger has left, in milliseconds. */
const CARRY = 400;

interface SheetDragOptions {
  /** Whether the sheet may also be dragged up; it then falls back. */
  lifts: boolean;
  /** Asked at the beginning of each drag. */
  mayDrag: () => boolean;
  onDraggedAway: () => void;
}

/** Lets a finger pull the sheet down until it closes. */
export class SheetDrag {
  readonly offset = new Animated.Value(0);
  /** 1 while the sheet is in its place, 0 when it has been dragged away: the backdrop fades with it. */
  readonly closeness = this.offset.interpolate({
    inputRange: [0, AWAY],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  /** For the view by which the finger drags the sheet. */
  readonly handlers;

  constructor({lifts, mayDrag, onDraggedAway}: SheetDragOptions) {
    const comeBack = () => settle(this.offset, 0).start();
    this.handlers = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {dx, dy}) => dy > 6 && dy > 2 * Math.abs(dx) && mayDrag(),
      onPanResponderMove: (_, {dy}) => this.offset.setValue(lifts ? dy : Math.max(0, dy)),
      onPanResponderRelease: (_, {dy, vy}) => {
        if (dy + CARRY * vy > AWAY / 2) onDraggedAway();
        else comeBack();
      },
      onPanResponderTerminate: comeBack,
    }).panHandlers;
  }
}
