/*
 * A single animated value between 0 and 1 drives both the opacity and the slide of a floating
 * button. The owner calls `show`; when that glide ends a timer starts, which calls `hide`.
 * `isVisible` flips before each glide begins, so a repeated call in the same direction does
 * nothing.
 */
import {Component} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Icon} from '../basics/Icon';
import {glide} from '../basics/motion';
import {Touchable} from '../basics/Touchable';

/**
 * Has to exceed 85, the bottom gap of 50 plus the button's height of 35, or its top would stick
 * out while it is hidden.
 */
const HIDDEN_OFFSET = 100;
const STAY = 2000;

/** The button that leads back to the top of a long list; it goes away by itself. */
export class ListGoToUp extends Component<{onPress: () => void}> {
  private readonly visibility = new Animated.Value(0);
  private isVisible = false;
  private timer?: ReturnType<typeof setTimeout>;

  /**
   * The animated value moves the button without a render. A new `onPress` still counts, because
   * the handler reads `this.props` at the moment of the press.
   */
  override shouldComponentUpdate() {
    return false;
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  show = () => {
    // Scrolling on while the button is there doesn't lengthen its stay.
    if (this.isVisible) return;
    this.isVisible = true;
    glide(this.visibility, 1, 250).start(() => {
      clearTimeout(this.timer);
      this.timer = setTimeout(this.hide, STAY);
    });
  };

  hide = () => {
    if (!this.isVisible) return;
    this.isVisible = false;
    glide(this.visibility, 0, 250).start();
  };

  override render() {
    const translateY = this.visibility.interpolate({inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0]});
    return (
      <Animated.View
        pointerEvents="box-none"
        aria-hidden
        style={[styles.place, {opacity: this.visibility, transform: [{translateY}]}]}
      >
        <Touchable focusable={false} style={styles.button} onPress={() => this.props.onPress()}>
          <Icon icon={Icons.upSmall} size={20} color={Colors.textDark} />
        </Touchable>
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  place: {position: 'absolute', bottom: 50, alignSelf: 'center'},
  button: {
    width: 70,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)',
  },
});
