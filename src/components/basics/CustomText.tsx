import {Children, isValidElement, type ReactNode} from 'react';
import {StyleSheet, Text, type StyleProp, type TextProps, type TextStyle} from 'react-native';
import {showAlert} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {alignText} from '../../platform/textAlignment';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {localizeNumbers} from '../../util/digits';
import {fixPersianString} from '../../util/texts';
import {latinDrop} from './latinDrop';

export interface CustomTextProps extends TextProps {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** The content is a number: in Persian the font draws every digit as a Persian one. */
  number?: boolean;
  /** A longer text is cut, and a press shows the whole of it. */
  maxLength?: number;
  fontWeight?: 'normal' | 'bold';
  /** The title above the whole text. */
  fullTextAlertTitle?: string;
  /** Grows with the text size that the customer has set on the phone. */
  resizable?: boolean;
}

/** The font size of a text that sets none. */
const STANDARD_SIZE = 14;

const TOUCH_MARGIN = {top: 10, bottom: 10, left: 10, right: 10};

/** The bank may send another value instead of a text. React crashes the app if it has to draw a record. */
const isReadable = (part: ReactNode): boolean =>
  typeof part !== 'object' || part === null || Array.isArray(part) || isValidElement(part);

const convert = (part: ReactNode): ReactNode =>
  typeof part === 'string' || typeof part === 'number' ? fixPersianString(localizeNumbers(part)) : part;

const showWholeText = (text: ReactNode, title?: string): void => {
  if (typeof text !== 'string' && typeof text !== 'number') return;
  showAlert({
    title,
    message: String(text),
    cancelable: false,
    buttons: [{text: i18n('general.close'), style: 'default'}],
  });
};

/** A text in the app's font, with the digits and letters of the customer's language. */
export const CustomText = ({
  children,
  style,
  number,
  maxLength = Infinity,
  fontWeight,
  fullTextAlertTitle,
  resizable = true,
  ...textProps
}: CustomTextProps) => {
  const content: ReactNode = Array.isArray(children)
    ? Children.map((children as ReactNode[]).filter(isReadable), convert)
    : isReadable(children) && convert(children);
  const isCut = typeof content === 'string' && content.length > maxLength;
  const isPersian = GlobalStore.get(KEYS.CURRENT_LOCALE) === 'fa_ir';
  const drop = latinDrop(StyleSheet.flatten(style)?.fontSize ?? STANDARD_SIZE);
  const press = {
    role: 'button',
    hitSlop: TOUCH_MARGIN,
    onPress: () => showWholeText(children, fullTextAlertTitle),
  } as const;
  return (
    <Text
      {...textProps}
      {...(isCut && press)}
      allowFontScaling={resizable}
      style={[
        // Without a colour a phone in dark mode draws white on white.
        {fontFamily: Fonts.KolvaFontRegular, textAlign: alignText('start'), color: Colors.textDark},
        drop !== 0 && {transform: [{translateY: drop}]},
        style,
        number && isPersian && {fontFamily: Fonts.KolvaFontRegularFarsiNumber},
        fontWeight === 'bold' && {fontFamily: Fonts.KolvaFontBold},
      ]}
    >
      {isCut ? `${content.slice(0, maxLength)} …` : content}
    </Text>
  );
};
