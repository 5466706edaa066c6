/*
 * Offers the text colours for a card as a row of round swatches, one of which can be chosen. It
 * keeps no state: the caller passes the chosen colour in and gets each pressed one through
 * `setTextColor`. The picture's default colour, if there is one, comes before the five fixed ones.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';

interface TextColorPickerProps {
  /**
   * Compared with the swatches as exact text, so it must be spelled as the offered colour is.
   * Otherwise no swatch is marked.
   */
  selectedColor?: string;
  /** The default text colour of the chosen picture. */
  defaultColor?: string;
  setTextColor: (color: string) => void;
}

const {color1, color2, color3, color4, color5} = Colors.giftCardTextColor;
const FIXED = [color1, color2, color3, color4, color5];

/** Along the lower edge of the card: in which colour it is written. */
export const TextColorPicker = ({selectedColor, defaultColor, setTextColor}: TextColorPickerProps) => {
  // The default is taken out of the fixed colours so that it isn't offered twice, which would also
  // repeat a React key. If it equals `color3`, the order is 3, 1, 2, 4, 5; if it is none of the
  // five, there are six swatches. The number read out for a swatch is its place in this row, not
  // the number in its theme name.
  const offered = defaultColor ? [defaultColor, ...FIXED.filter(color => color !== defaultColor)] : FIXED;
  const title = i18n('giftCard.textColor');
  return (
    <View role="radiogroup" aria-label={title} style={styles.bar}>
      <CustomText maxFontSizeMultiplier={1.2} style={styles.label}>
        {title}
      </CustomText>
      {offered.map((color, index) => (
        <Touchable
          key={color}
          accessibilityRole="radio"
          aria-checked={color === selectedColor}
          accessibilityLabel={`${title} ${localizeNumbers(index + 1)}`}
          style={styles.place}
          onPress={() => setTextColor(color)}
        >
          <View style={[styles.ring, color === selectedColor && styles.chosen]}>
            <View style={[styles.swatch, {backgroundColor: color}]} />
          </View>
        </Touchable>
      ))}
    </View>
  );
};

/**
 * The ring has its border even when not chosen, only transparent, so choosing a colour moves
 * nothing. Its radius follows from the sizes: 22 for the swatch plus twice 2 padding and twice 2
 * border makes 30, half of which is 15. Change these together to keep it round.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: Constants.touchHeight,
    backgroundColor: Colors.transparentBoldWhite,
  },
  label: {...Typography.caption, flexShrink: 1, marginEnd: Spacing.tight, color: Colors.textDark},
  place: {alignItems: 'center', justifyContent: 'center', width: 36, height: Constants.touchHeight},
  ring: {padding: 2, borderWidth: 2, borderColor: Colors.transparent, borderRadius: 15},
  chosen: {borderColor: Colors.textDark},
  swatch: {
    width: 22,
    height: 22,
    borderWidth: 1,
    borderColor: Colors.darkGray,
    borderRadius: 11,
  },
});
