import type {ReactNode} from 'react';
import type {ImageSourcePropType, StyleProp, TextInputProps, TextStyle, ViewStyle} from 'react-native';
import type {EntryRules} from './entry';
import type {FieldButton} from './FieldButtons';

/** The field decides these itself. */
type Fixed =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'contextMenuHidden'
  | 'numberOfLines'
  | 'onBlur'
  | 'onChange'
  | 'onSelectionChange'
  | 'selection'
  | 'style'
  | 'underlineColorAndroid';

/** Around the text. Start and end change places with the direction of writing. */
export interface FieldBoxProps {
  /** A glyph code of `Icons`. */
  icon?: string;
  iconColor?: string;
  iconSize?: number;
  /** Drawn in the place of the icon. */
  view?: () => ReactNode;
  buttons?: readonly FieldButton[];
  /** Behind the text, such as the name of the currency. */
  postfix?: string;
  hasImageSource?: boolean;
  imageSource?: ImageSourcePropType;
  imageClickAction?: () => unknown;
  clearButton?: boolean;
  /** The field does not clear itself. */
  onClearButtonPress?: () => unknown;
}

/** What the native input knows and isn't named here goes to it unchanged. */
export interface CustomTextInputProps
  extends
    Omit<TextInputProps, Fixed | 'onChangeText' | 'onFocus' | 'onPress' | 'placeholderTextColor' | 'value'>,
    Pick<EntryRules, 'type' | 'fractionDigit' | 'allowSecureCharacters'>,
    FieldBoxProps {
  /** An amount comes back as it was handed on: grouped. A card number may come with or without its blanks. */
  value?: string;
  /** "number-pad" takes digits alone, "numeric" a point as well. */
  keyboardType?: TextInputProps['keyboardType'];
  /** Gets every accepted text; of a card number also the digits alone. */
  onChangeText?: (text: string, digits?: string) => void;
  /** Looks first at what the field would hold, unchecked; answers whether it has dealt with it. */
  takePasted?: (text: string) => boolean;
  onFocus?: () => void;
  /** Runs on a press on the field. With `editable={false}` the field is a button, such as one for a picker. */
  onPress?: () => unknown;
  placeholderTextColor?: string;
  /** The label above the text, in place of the placeholder. */
  customLabel?: string;
  displayLabel?: boolean;
  required?: boolean;
  /** What is wrong with the text. Whoever gives it takes it back when the text changes. */
  error?: string;
  displayError?: boolean;
  /** Draws digits as the customer's language writes them. Fields that take only numbers always do. */
  number?: boolean;
  /** Of the text, and of the box around it where they name its colours, border or height. */
  inputStyles?: StyleProp<TextStyle>;
  /** Of the whole field: its width and margins. */
  backgroundStyles?: StyleProp<ViewStyle>;
}
