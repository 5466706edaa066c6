import {Animated, Image, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {Images} from '../../theme/Images';

interface FadeProps {
  /** Where it is opaque. */
  edge: 'top' | 'bottom';
  height: number | `${number}%`;
  color?: string;
  style?: StyleProp<ViewStyle> | Animated.WithAnimatedValue<ViewStyle>;
}

/** A colour that grows weaker away from its edge, so that what lies above it can be read. */
export const Fade = ({edge, height, color, style}: FadeProps) => (
  // On a phone, only a view lets touches through: a picture would take them.
  <Animated.View style={[styles.fade, {height, [edge]: 0}, edge === 'top' && styles.turned, style]}>
    <Image
      source={Images.background.gradient}
      resizeMode="stretch"
      tintColor={color}
      style={styles.picture}
    />
  </Animated.View>
);

const styles = StyleSheet.create({
  fade: {position: 'absolute', width: '100%', pointerEvents: 'none'},
  turned: {transform: [{rotate: '180deg'}]},
  picture: {width: '100%', height: '100%'},
});
