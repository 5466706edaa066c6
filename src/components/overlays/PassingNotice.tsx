import {Component, type ReactNode} from 'react';
import {Animated, PanResponder, Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {announceLive} from '../../platform/announce';
import {glide, settle} from '../basics/motion';
import {ReadingTime} from './ReadingTime';

interface PassingNoticeProps {
  /** The edge from which the notice comes. It can be swiped back there or to either side. */
  edge: 'top' | 'bottom';
  /** How long it can be read, in milliseconds; without one it stays until it is tapped or swiped away. */
  duration?: number;
  /** The texts in it, as a screen reader says them. */
  heard: readonly string[];
  /** Interrupts a screen reader. */
  urgent: boolean;
  /** Called once, when the notice has moved out. */
  onGone: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * How far the text grows of one that stays until it is tapped: it is long, and with the largest text of a small phone its
 * end would lie below the edge.
 */
export const LARGEST_LASTING = 1.3;

/**
 * How long one that stays takes no tap and no swipe, in milliseconds: it comes where a button was, and the second of two
 * taps on that would take it away unread.
 */
const TIME_TO_READ = 2000;

const HIDDEN_OFFSET = 60;
const SWIPE_DISTANCE = 60;

/** A message that comes, can be read, and goes by itself, by a tap or by a swipe. */
export class PassingNotice extends Component<PassingNoticeProps> {
  private readonly presence = new Animated.Value(0);
  private readonly swipe = {x: new Animated.Value(0), y: new Animated.Value(0)};
  private isLeaving = false;
  private mustBeRead = this.props.duration === undefined;

  private readonly touches = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, {dx, dy}) => Math.abs(dx) > 6 || this.towardsEdge(dy) > 6,
    onPanResponderMove: (_, {dx, dy}) => {
      this.swipe.x.setValue(dx);
      this.swipe.y.setValue(this.towardsEdge(dy) > 0 ? dy : 0);
    },
    onPanResponderRelease: (_, {dx, dy, vx, vy}) => {
      const distance = Math.max(Math.abs(dx + 100 * vx), this.towardsEdge(dy + 100 * vy));
      if (distance > SWIPE_DISTANCE && !this.mustBeRead) this.dismiss();
      else this.comeBack();
    },
    onPanResponderTerminate: () => this.comeBack(),
  });

  override componentDidMount() {
    announceLive(this.props.heard.filter(Boolean).join('\n'));
    glide(this.presence, 1, 250).start();
  }

  dismiss = () => {
    if (this.isLeaving) return;
    this.isLeaving = true;
    glide(this.presence, 0, 200).start(() => this.props.onGone());
  };

  override render() {
    const {edge, duration, urgent, style, children} = this.props;
    const hiddenOffset = edge === 'top' ? -HIDDEN_OFFSET : HIDDEN_OFFSET;
    const approach = this.presence.interpolate({inputRange: [0, 1], outputRange: [hiddenOffset, 0]});
    return (
      <Animated.View
        {...this.touches.panHandlers}
        role={urgent ? 'alert' : 'status'}
        aria-live={urgent ? 'assertive' : 'polite'}
        style={{
          opacity: this.presence,
          transform: [{translateX: this.swipe.x}, {translateY: Animated.add(approach, this.swipe.y)}],
        }}
      >
        <ReadingTime time={duration ?? TIME_TO_READ} onEnd={this.onRead} />
        <Pressable onPress={this.onPress} tabIndex={-1} style={[styles.notice, style]}>
          {children}
        </Pressable>
      </Animated.View>
    );
  }

  private readonly onPress = () => {
    if (!this.mustBeRead) this.dismiss();
  };

  private readonly onRead = () => {
    if (this.mustBeRead) this.mustBeRead = false;
    else this.dismiss();
  };

  private towardsEdge(distance: number): number {
    return this.props.edge === 'top' ? -distance : distance;
  }

  private comeBack() {
    settle(this.swipe.x, 0).start();
    settle(this.swipe.y, 0).start();
  }
}

const styles = StyleSheet.create({
  notice: {
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
});
