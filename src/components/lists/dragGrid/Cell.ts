import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '../../../platform/animation';
import type {Offset} from './geometry';

const rounded = ({x, y}: Offset): Offset => ({x: Math.round(x), y: Math.round(y)});

/** One item of the grid and where it is drawn. Of thousands, only those that are drawn get animated values. */
export class Cell<Item> {
  private drawnAt?: Animated.ValueXY;
  private drawnScale?: Animated.Value;
  private place: Offset;

  constructor(
    readonly item: Item,
    readonly key: string,
    place: Offset,
  ) {
    this.place = rounded(place);
  }

  get position(): Animated.ValueXY {
    return (this.drawnAt ??= new Animated.ValueXY(this.place));
  }

  get scale(): Animated.Value {
    return (this.drawnScale ??= new Animated.Value(1));
  }

  /** Moves the item, at once or in `duration` milliseconds. */
  moveTo(place: Offset, duration = 0): void {
    const to = rounded(place);
    if (duration > 0 && to.x === this.place.x && to.y === this.place.y) return;
    this.place = to;
    if (!this.drawnAt) return;
    if (duration === 0) this.drawnAt.setValue(to);
    else
      Animated.timing(this.drawnAt, {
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
