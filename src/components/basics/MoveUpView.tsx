/*
 * Slides a panel between two positions and shows a blurred overlay behind it while it is up. The
 * owner holds a ref and calls `togglePosition`, which switches the overlay, tells the owner and
 * then starts the movement.
 */
import {createRef, PureComponent, type ReactNode} from 'react';
import {Animated, Keyboard, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {BlurOverlay} from './BlurOverlay';
import {settle} from './motion';

interface MoveUpViewProps {
  visibleItem?: () => ReactNode;
  hiddenItem?: () => ReactNode;
  hiddenAreaHeight: number;
  onMoveUp?: () => void;
  onMoveDown?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A panel at the lower edge that keeps a part of itself below the edge until it is moved up. */
export class MoveUpView extends PureComponent<MoveUpViewProps> {
  /**
   * Not React state: a toggle moves the animated value and draws nothing anew.
   */
  private isUp = false;
  /** How far the panel has moved down from its upper position. */
  private readonly position = new Animated.Value(this.props.hiddenAreaHeight);
  private readonly veil = createRef<BlurOverlay>();

  /**
   * An arrow function, so it can be handed on as a press handler without losing `this`. The
   * callbacks run before the movement starts, not after it.
   */
  togglePosition = () => {
    this.isUp = !this.isUp;
    if (this.isUp) {
      this.veil.current?.show();
      this.props.onMoveUp?.();
    } else {
      Keyboard.dismiss();
      this.veil.current?.hide();
      this.props.onMoveDown?.();
    }
    // With a hidden area of 300, the panel moves to 0 when up and to 300 when down.
    settle(this.position, this.isUp ? 0 : this.props.hiddenAreaHeight).start();
  };

  override render() {
    const {visibleItem, hiddenItem, hiddenAreaHeight, containerStyle} = this.props;
    return (
      <>
        <BlurOverlay ref={this.veil} />
        <Animated.View style={[styles.panel, {transform: [{translateY: this.position}]}]}>
          <View style={containerStyle}>
            {visibleItem?.()}
            <View style={[styles.hidden, {height: hiddenAreaHeight}]}>{hiddenItem?.()}</View>
          </View>
        </Animated.View>
      </>
    );
  }
}

const styles = StyleSheet.create({
  panel: {position: 'absolute', bottom: 0, width: '100%', zIndex: 101},
  hidden: {overflow: 'hidden'},
});
