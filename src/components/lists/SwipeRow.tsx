import {Component, type ReactNode} from 'react';
import {Animated, PanResponder, StyleSheet, View} from 'react-native';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Icon} from '../basics/Icon';
import {glide} from '../basics/motion';
import {Touchable} from '../basics/Touchable';

export interface SwipeAction {
  /** A glyph code of `Icons`. */
  icon: string;
  color: string;
  /** What it does, for those who can't see it. */
  label: string;
  onPress: () => unknown;
}

interface SwipeRowProps {
  /** The buttons behind the row, from its end. */
  actions: readonly SwipeAction[];
  /** The width of each action. */
  actionWidth?: number;
  /** The colour behind the whole row. */
  backdrop?: string;
  /** The row moves a little when it is first drawn, to tell that there is something behind it. */
  hints?: boolean;
  children: ReactNode;
}

const DURATION = 250;

/** A row that a finger pushes aside to get at what can be done with it. */
export class SwipeRow extends Component<SwipeRowProps, {isAside: boolean}> {
  /** Only one row can be open at a time. */
  private static openRow?: SwipeRow;
  /** While the row is pushed aside, a press on it only brings it back. */
  override state = {isAside: false};
  /** How far the row has been pushed towards its start. */
  private readonly shift = new Animated.Value(0);

  private readonly touches = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onStartShouldSetPanResponder: () => this.isOpen(),
    onPanResponderGrant: () => this.setState({isAside: true}),
    onPanResponderMove: (_, {dx}) => this.shift.setValue(this.pushedBy(dx)),
    onPanResponderRelease: (_, {dx}) =>
      Math.abs(dx) > 10 && this.pushedBy(dx) > this.width() / 2 ? this.open() : this.close(),
    onPanResponderTerminate: () => this.close(),
    onPanResponderTerminationRequest: () => false,
  });

  override componentDidMount() {
    if (this.props.hints)
      Animated.sequence([
        Animated.delay(DURATION),
        glide(this.shift, this.actionWidth() / 2, DURATION),
        glide(this.shift, 0, DURATION),
      ]).start();
  }

  override componentWillUnmount() {
    if (this.isOpen()) SwipeRow.openRow = undefined;
  }

  override render() {
    const translateX = Animated.multiply(this.shift, isRtl() ? 1 : -1);
    return (
      <View testID="swipe-row" style={[styles.place, {backgroundColor: this.props.backdrop}]}>
        <View style={styles.actions}>
          {this.props.actions.map(({icon, color, label, onPress}) => (
            <Touchable
              key={label}
              accessibilityLabel={label}
              style={[styles.action, {width: this.actionWidth(), backgroundColor: color}]}
              // Open the row when the keyboard focus reaches an action, so that the action is visible.
              onFocus={this.open}
              onBlur={this.close}
              onPress={() => {
                this.close();
                return onPress();
              }}
            >
              <Icon icon={icon} size={20} color={Colors.white} />
            </Touchable>
          ))}
        </View>
        <Animated.View {...this.touches.panHandlers} style={[styles.row, {transform: [{translateX}]}]}>
          {/* Without `collapsable` a phone takes the row out and puts it back under the finger that pushes it. */}
          <View collapsable={false} pointerEvents={this.state.isAside ? 'none' : undefined}>
            {this.props.children}
          </View>
        </Animated.View>
      </View>
    );
  }

  private readonly open = () => {
    if (!this.isOpen()) SwipeRow.openRow?.close();
    SwipeRow.openRow = this;
    this.setState({isAside: true});
    glide(this.shift, this.width(), DURATION).start();
  };

  private readonly close = () => {
    if (this.isOpen()) SwipeRow.openRow = undefined;
    this.setState({isAside: false});
    glide(this.shift, 0, DURATION).start();
  };

  private isOpen(): boolean {
    return SwipeRow.openRow === this;
  }

  private width(): number {
    return this.props.actions.length * this.actionWidth();
  }

  private actionWidth(): number {
    return this.props.actionWidth ?? 50;
  }

  /** The position of the row for a movement of the finger, limited to the width of the actions. */
  private pushedBy(dx: number): number {
    const before = this.isOpen() ? this.width() : 0;
    return Math.min(this.width(), Math.max(0, before + (isRtl() ? dx : -dx)));
  }
}

const styles = StyleSheet.create({
  place: {overflow: 'hidden'},
  actions: {position: 'absolute', top: 0, bottom: 0, end: 0, flexDirection: 'row'},
  action: {alignItems: 'center', justifyContent: 'center'},
  row: {backgroundColor: Colors.white},
});
