/*
 * Draws an icon button for the top bar, which can show its tooltip below itself for a moment. A
 * long press mounts the tip and starts one animation that fades it in, waits and fades it out; the
 * end of that animation unmounts it.
 */
import {useState} from 'react';
import {Animated, StyleSheet, View, type GestureResponderEvent} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {isSmallScreen} from '../../../util/ResponsiveUtils';
import {vibrate} from '../../../util/VibrationUtil';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {glide} from '../../basics/motion';
import {Touchable} from '../../basics/Touchable';

interface TopBarButtonProps {
  /** A glyph code of `Icons`. */
  icon: string;
  color: string;
  onPress: (event: GestureResponderEvent) => unknown;
  /** What the button does, for those who can't see it. */
  label?: string;
  /** A long press shows it for a moment. */
  tooltip?: string;
  disabled?: boolean;
}

/**
 * The top bar multiplies this by the number of its buttons to reserve room, so three take 150, or
 * 120 on a small screen. The button has to be drawn with the same width.
 */
export const topBarButtonWidth = () => (isSmallScreen() ? 40 : 50);

export const TopBarButton = ({icon, color, onPress, label, tooltip, disabled}: TopBarButtonProps) => {
  const [tipIsShown, setTipIsShown] = useState(false);
  // The initialiser runs once, so all renders share one value and a redraw doesn't disturb a
  // running fade.
  const [visibility] = useState(() => new Animated.Value(0));

  const showTip = () => {
    // A second long press while the tip is up would start a rival animation on the same value.
    if (tipIsShown) return;
    vibrate(2);
    setTipIsShown(true);
    // The tip stands for 1000 ms between the fades. The callback also runs if the animation is
    // stopped early, so the tip can't stay mounted.
    Animated.sequence([glide(visibility, 1, 250), Animated.delay(1000), glide(visibility, 0, 250)]).start(
      () => setTipIsShown(false),
    );
  };

  // The tip is hidden from screen readers, because the button already carries the tooltip as its
  // label unless `label` replaces it. Without a tooltip there is no long press.
  return (
    <View>
      <Touchable
        accessibilityLabel={label ?? tooltip}
        disabled={disabled}
        style={[styles.button, {width: topBarButtonWidth()}, disabled && styles.disabled]}
        onPress={onPress}
        onLongPress={tooltip ? showTip : undefined}
        delayLongPress={250}
      >
        <Icon icon={icon} size={Constants.topBarIconSize()} color={color} />
      </Touchable>
      {tipIsShown && (
        <Animated.View aria-hidden style={[styles.tipPlace, {opacity: visibility}]}>
          <CustomText numberOfLines={1} style={styles.tip}>
            {tooltip}
          </CustomText>
        </Animated.View>
      )}
    </View>
  );
};

/**
 * The tip ignores touches, so what lies under it can still be pressed. Its line height equals its
 * height, which centres the single line.
 */
const styles = StyleSheet.create({
  button: {height: Constants.topBarHeight, alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.4},
  // Wider than the button, so that the text finds room.
  tipPlace: {
    position: 'absolute',
    top: 65,
    end: 4,
    width: 220,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  tip: {
    height: 30,
    lineHeight: 30,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 5,
    fontSize: 10,
    color: Colors.light,
    backgroundColor: '#000000aa',
  },
});
