/*
 * Draws the frame around a text input, which comes in as `children`, and lines up what belongs
 * beside it: icon, clear button, status image, postfix and side buttons. The remaining props are
 * handed on whole to the small components above it, which each pick what they need. The frame
 * holds no state: `attention` drives its colors, and `isWrong` overrides the border color.
 */
import type {ReactNode} from 'react';
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';
import {FieldButtons} from './FieldButtons';
import type {FieldBoxProps} from './props';

/**
 * `view` wins over `icon`. Only the plain icon ignores touches; a custom view can take them.
 */
const FieldIcon = ({view, icon, iconColor = Colors.textDark, iconSize = 25}: FieldBoxProps) => {
  if (view) return <View style={styles.icon}>{view()}</View>;
  if (!icon) return null;
  return (
    <View style={styles.icon} pointerEvents="none">
      <Icon icon={icon} color={iconColor} size={iconSize} />
    </View>
  );
};

/**
 * Without an action the image stands in a plain view of the same width, so the layout is the same
 * in both cases.
 */
const StatusImage = ({imageSource, imageClickAction}: FieldBoxProps) => {
  const image = <Image source={imageSource} style={styles.image} resizeMode="contain" />;
  if (!imageClickAction) return <View style={styles.slot}>{image}</View>;
  return (
    <Touchable
      accessibilityLabel={i18n('general.error')}
      style={styles.slot}
      onPress={() => imageClickAction()}
    >
      {image}
    </Touchable>
  );
};

const ClearButton = ({onClearButtonPress}: FieldBoxProps) => (
  <Touchable
    accessibilityLabel={i18n('general.erase')}
    style={styles.slot}
    onPress={() => onClearButtonPress?.()}
  >
    <Icon icon={Icons.clear} size={15} color={Colors.darkGray} />
  </Touchable>
);

/**
 * The keys of a text style that belong to the frame. Any other key has no effect on the box.
 */
const FRAME = [
  'backgroundColor',
  'borderColor',
  'borderRadius',
  'borderWidth',
  'height',
  'minHeight',
] as const;

/**
 * Picks only the keys that are present, so an absent one doesn't overwrite a default with
 * undefined. A style with `color` and `height: 60` gives just `height: 60`.
 */
const frameOf = (inputStyles: StyleProp<TextStyle>): ViewStyle => {
  const look = StyleSheet.flatten(inputStyles) ?? {};
  return Object.fromEntries(FRAME.filter(key => key in look).map(key => [key, look[key]]));
};

interface Props extends FieldBoxProps {
  /** Goes to 1 when the field gets the focus, and back to 0 when it loses it. */
  attention: Animated.Value;
  isEmpty: boolean;
  isWrong: boolean;
  inputStyles?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** The border of the field that has the focus. */
const FOCUS_COLOR = '#29B6F6';

/** The bordered box around a text. Its side buttons stand on the left in both directions of writing. */
export const FieldBox = ({attention, isEmpty, isWrong, inputStyles, children, ...field}: Props) => {
  const {buttons, clearButton, hasImageSource, postfix} = field;
  // A row is mirrored in a right-to-left layout, so the buttons come first in one direction and
  // last in the other to stay on the left.
  const rtl = isRtl();
  const sideButtons = buttons && buttons.length > 0 && <FieldButtons buttons={buttons} />;
  // Blends two colors with the focus: 0 gives `from`, 1 gives `to`, and values between give a mix.
  const toggled = (from: string, to: string) =>
    attention.interpolate({inputRange: [0, 1], outputRange: [from, to]});
  // `frameOf` stands last in the style list, so its values win over the defaults. While the field
  // is empty, a blank slot holds the place of the clear button, so the text keeps its width when
  // the first character is typed.
  return (
    <Animated.View
      style={[
        styles.box,
        {
          backgroundColor: toggled('#fcfcfc', '#ffffff'),
          // What is wrong stays marked while it is being corrected.
          borderColor: isWrong ? Colors.failedTextColor : toggled(Colors.divider, FOCUS_COLOR),
        },
        frameOf(inputStyles),
      ]}
    >
      {!rtl && sideButtons}
      <FieldIcon {...field} />
      <View style={styles.text}>{children}</View>
      {clearButton && (isEmpty ? <View style={styles.slot} /> : <ClearButton {...field} />)}
      {hasImageSource && <StatusImage {...field} />}
      {Boolean(postfix) && (
        <View style={styles.postfix} pointerEvents="none">
          <CustomText resizable={false} numberOfLines={1} style={styles.postfixText}>
            {postfix}
          </CustomText>
        </View>
      )}
      {rtl && sideButtons}
    </Animated.View>
  );
};

/**
 * `minWidth: 0` with `flex: 1` lets the text shrink, so a long one doesn't push the buttons out of
 * the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    minHeight: 45,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  text: {flex: 1, minWidth: 0, justifyContent: 'center'},
  icon: {width: 40, alignItems: 'center', justifyContent: 'center'},
  slot: {width: 44, alignItems: 'center', justifyContent: 'center'},
  image: {width: 25, height: 25},
  postfix: {minWidth: 40, paddingEnd: 6, alignItems: 'center', justifyContent: 'center'},
  postfixText: {fontSize: 13, color: Colors.textSemiDark},
});
