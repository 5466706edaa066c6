/*
 * Binds one style to three animated values, so that a view can move and fade without being
 * rendered again. `play` runs the targets of a step in parallel; a value that the step doesn't
 * mention stays where it is.
 */
import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '../animation';
import type {TransitionStep} from './types';

/** The animated position and opacity of a screen that moves in or out. */
export class Motion {
  private readonly x: Animated.Value;
  private readonly y: Animated.Value;
  private readonly opacity: Animated.Value;
  readonly style;

  constructor(first: TransitionStep | undefined) {
    // The view stands at the start of its way in before anything plays: `from: 300` puts it at
    // 300.
    this.x = new Animated.Value(first?.translateX?.from ?? 0);
    this.y = new Animated.Value(first?.translateY?.from ?? 0);
    this.opacity = new Animated.Value(first?.opacity?.from ?? 1);
    this.style = {
      opacity: this.opacity,
      transform: [{translateX: this.x}, {translateY: this.y}],
    };
  }

  /** Starts from the current position. If the animation is stopped, `onEnd` isn't called. */
  play(step: TransitionStep | undefined, onEnd: () => void): {stop(): void} {
    const move = (value: Animated.Value, to: number | undefined) =>
      to === undefined
        ? []
        : [
            Animated.timing(value, {
              toValue: to,
              duration: step?.duration ?? 0,
              easing: Easing.out(Easing.cubic),
              useNativeDriver,
            }),
          ];
    const animation = Animated.parallel([
      ...move(this.x, step?.translateX?.to),
      ...move(this.y, step?.translateY?.to),
      ...move(this.opacity, step?.opacity?.to),
    ]);
    // Without targets the parallel animation is empty and finishes at once, so `onEnd` runs for
    // screens without animations too.
    animation.start(({finished}) => finished && onEnd());
    return animation;
  }
}
