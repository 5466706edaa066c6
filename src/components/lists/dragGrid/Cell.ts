import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '../../../platform/animation';
import type {Offset} from './geometry';

const rounded = ({x, y}: Offset): Offset => ({x: Math.round(x), y: Math.round(y)});

/** One item of the grid and where it is drawn. */
export class Cell<Item> {
  readonly position: Animated.ValueXY;
  readonly scale = new Animated.Value(1);
  private place: Offset;

  constructor(
    readonly item: Item,
    readonly key: string,
    place: Offset,
  ) {
    this.place = rounded(place);
    this.position = new Animated.ValueXY(this.place);
  }

  /** Moves the item, at once or in `duration` milliseconds. */
  moveTo(place: Offset, duration = 0): void {
    const to = rounded(place);
    if (duration > 0 && to.x === this.place.x && to.y === this.place.y) return;
    this.place = to;
    if (duration === 0) this.position.setValue(to);
    else
      Animated.timing(this.position, {
        toValue: to,
        duration,
        easing: Easing.out(Easing.quad),
        useNativeDriver,
      }).start();
  }

  grow(toValue: number, duration: number, onEnd: () => void): void {
    Animated.timing(this.scale, {toValue, duration, useNativeDriver}).start(onEnd);
  }
}
