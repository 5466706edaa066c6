/*
 * Draws a round favourite icon, its fill looked up from a palette name and its glyph from the
 * menu's icon name.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/basics/Icon';
import {menuGlyph} from '../../../components/frame/menu/menuGlyph';
import {colorOf} from './palette';

interface FavouriteCircleProps {
  icon: string;
  /** A name of the palette. */
  color: string;
  /**
   * Diameter of the circle; the glyph in it stays 30 whatever this is.
   */
  size?: number;
}

export const FavouriteCircle = ({icon, color, size = 60}: FavouriteCircleProps) => (
  <View
    style={[
      styles.circle,
      {width: size, height: size, borderRadius: size / 2, backgroundColor: colorOf(color)},
    ]}
  >
    <Icon icon={menuGlyph(icon)} size={30} color="#ffffffcc" />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 4,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
});
