import {StyleSheet, type StyleProp, type TextStyle} from 'react-native';
import {isRtl} from '../../store/screenInView';

const STANDARD_SIZE = 14;

/**
 * Puts Latin letters on the middle of their line, where icons beside them are: the typeface, made for Persian, has them
 * higher. By whole units, which keeps them sharp.
 */
export const middleOfLine = (style: StyleProp<TextStyle>): TextStyle | undefined => {
  if (isRtl()) return undefined;
  const {fontSize = STANDARD_SIZE} = StyleSheet.flatten(style) ?? {};
  return {transform: [{translateY: Math.round(fontSize * 0.14)}]};
};
