import {Animated, StyleSheet, type ImageStyle, type StyleProp} from 'react-native';
import {Images} from '../../theme/Images';

interface FadeProps {
  /** Where it is opaque. */
  edge: 'top' | 'bottom';
  height: number | `${number}%`;
  color?: string;
  style?: StyleProp<ImageStyle> | Animated.WithAnimatedValue<ImageStyle>;
}

/** A colour that grows weaker away from its edge, so that what lies above it can be read. */
export const Fade = ({edge, height, color, style}: FadeProps) => (
  <Animated.Image
    source={Images.background.gradient}
    resizeMode="stretch"
    tintColor={color}
    style={[styles.fade, {height, [edge]: 0}, edge === 'top' && styles.turned, style]}
  />
);

const styles = StyleSheet.create({
  fade: {position: 'absolute', width: '100%', pointerEvents: 'none'},
  turned: {transform: [{rotate: '180deg'}]},
});
