import {Text, type ColorValue, type StyleProp, type TextProps, type TextStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';

const SECOND_FONT = 'V2_';

/** With large text an icon grows only as far as the room that buttons, fields and rows have for it. */
const LARGEST_GROWTH = 1.3;

export interface IconProps extends Omit<TextProps, 'children'> {
  /** A glyph code of `Icons`. */
  icon?: string;
  color?: ColorValue;
  size?: number;
  style?: StyleProp<TextStyle>;
  resizable?: boolean;
}

/**
 * One glyph. Screen readers skip it unless it has an `accessibilityLabel`: its meaning must be in a text next to it,
 * or in the label of its parent.
 */
export const Icon = ({icon = '', color, size, style, resizable = true, ...textProps}: IconProps) => {
  const isInSecondFont = icon.startsWith(SECOND_FONT);
  const codePoint = Number.parseInt(isInSecondFont ? icon.slice(SECOND_FONT.length) : icon, 16) || 0;
  return (
    <Text
      aria-hidden={textProps.accessibilityLabel === undefined}
      selectable={false}
      maxFontSizeMultiplier={LARGEST_GROWTH}
      {...textProps}
      allowFontScaling={resizable}
      style={[
        {color: Colors.textDark},
        style,
        {fontFamily: isInSecondFont ? Fonts.KolvaIconFontV2 : Fonts.KolvaIconFontV1},
        color !== undefined && {color},
        // As high as the glyph: a line of the font's own height would have it below the middle.
        size !== undefined && {fontSize: size, lineHeight: size},
      ]}
    >
      {String.fromCodePoint(codePoint)}
    </Text>
  );
};
