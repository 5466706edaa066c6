/*
 * Lets content follow a downward drag and fades in a hint behind it, both driven by one animated
 * offset. The pan responder writes that offset, the hint's styles are derived from it, and a
 * spring takes it back to 0. Scroll views inside get their handlers through the context, and
 * `ScrolledContent` is given the same `report` that a finished drag calls.
 */
import {Component, createContext, type ReactNode} from 'react';
import {Animated, PanResponder, StyleSheet, View} from 'react-native';
import {vibrate} from '../../../util/VibrationUtil';
import {settle} from '../../basics/motion';
import {ScrolledContent} from '../../basics/ScrolledContent';

interface PullDownViewProps {
  children?: ReactNode;
  /** Visible behind the content while that is pulled down. */
  hint?: ReactNode;
  onPullDown?: () => void;
}

const FAR_ENOUGH = 200;

/** The props for a scroll view in the content. */
export const PulledScrollContext = createContext<Partial<ScrolledContent['handlers']>>({});

/**
 * Content that can be pulled down. When it has been pulled far enough, it springs back and calls `onPullDown`, once
 * for each pull.
 */
export class PullDownView extends Component<PullDownViewProps> {
  private readonly offset = new Animated.Value(0);
  private isDone = false;
  private readonly scrolled = new ScrolledContent(() => this.report());

  private readonly panHandlers = PanResponder.create({
    // Claims only a clearly downward drag: dy 20 with dx 5 passes, but with dx 10 it doesn't, as
    // 20 isn't more than 2 * 10.
    onMoveShouldSetPanResponder: (_, {dx, dy}) =>
      dy > 8 && dy > 2 * Math.abs(dx) && !this.scrolled.isScrolling,
    onPanResponderGrant: () => {
      this.isDone = false;
    },
    onPanResponderMove: (_, {dy}) => {
      // The finger may still be down after the pull has counted. Its further moves would overwrite
      // the spring and report again.
      if (this.isDone) return;
      this.offset.setValue(Math.max(0, dy));
      if (dy < FAR_ENOUGH) return;
      this.isDone = true;
      this.comeBack();
      this.report();
    },
    onPanResponderRelease: () => this.comeBack(),
    onPanResponderTerminate: () => this.comeBack(),
  }).panHandlers;

  override render() {
    return (
      <View style={styles.fill}>
        <Animated.View style={[styles.hint, this.hintStyle]}>{this.props.hint}</Animated.View>
        <Animated.View {...this.panHandlers} style={[styles.fill, {transform: [{translateY: this.offset}]}]}>
          <PulledScrollContext value={this.scrolled.handlers}>{this.props.children}</PulledScrollContext>
        </Animated.View>
      </View>
    );
  }

  private report() {
    vibrate(5);
    this.props.onPullDown?.();
  }

  private comeBack() {
    settle(this.offset, 0).start();
  }

  /**
   * At an offset of 100, `during(-20, 0)` gives -10 and `during(0.9, 1)` gives 0.95. `hintStyle`
   * calls this while the fields are initialised, so `offset` must be declared before it.
   */
  private during(from: number, to: number) {
    return this.offset.interpolate({
      inputRange: [0, FAR_ENOUGH],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  }

  private readonly hintStyle = {
    opacity: this.during(0, 1),
    transform: [{translateY: this.during(-20, 0)}, {scale: this.during(0.9, 1)}],
  };
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  hint: {
    position: 'absolute',
    width: '100%',
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
