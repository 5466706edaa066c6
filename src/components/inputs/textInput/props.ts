import type {ReactNode} from 'react';
import type {ImageSourcePropType, StyleProp, TextInputProps, TextStyle, ViewStyle} from 'react-native';
import type {EntryRules} from './entry';
import type {FieldButton} from './FieldButtons';

/** Props of the native input that the field sets itself. */
type Fixed =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'contextMenuHidden'
  | 'numberOfLines'
  | 'onBlur'
  | 'onChange'
  | 'onKeyPress'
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

/** All other props are passed on to the native input. */
export interface CustomTextInputProps
  extends
    Omit<TextInputProps, Fixed | 'onChangeText' | 'onFocus' | 'onPress' | 'placeholderTextColor' | 'value'>,
    Pick<
      EntryRules,
      'type' | 'takesLast' | 'fractionDigit' | 'hasFraction' | 'ungrouped' | 'allowSecureCharacters'
    >,
    FieldBoxProps {
  /** Pass an amount as `onChangeText` gave it, with its separators. A card number may have blanks or not. */
  value?: string;
  /** "number-pad" takes digits alone, "numeric" a point as well. */
  keyboardType?: TextInputProps['keyboardType'];
  /** Gets every accepted text; of a card number also the digits alone. */
  onChangeText?: (text: string, digits?: string) => void;
  /** The number is complete, also where there is no `maxLength`: another one typed into the field takes its place. */
  isComplete?: boolean;
  /** The customer has confirmed the text as it is. If it is masked, the next one typed takes its place. */
  isTried?: boolean;
  /** Gets a pasted text before it is checked. Returns true if it has handled the text: the field then ignores it. */
  takePasted?: (text: string) => boolean;
  /**
   * Takes a key that the customer means for the field before this one (-1), as it is empty, or for the one behind (1), as
   * it is full. `isInside` if the caret wasn't at the end of the text.
   */
  passOn?: (key: string, by: -1 | 1, isInside?: boolean) => void;
  onFocus?: () => void;
  /** What becomes of the text once the customer has left the field. */
  tidy?: (text: string) => string;
  /** Runs on a press on the field. With `editable={false}` the field is a button, such as one for a picker. */
  onPress?: () => unknown;
  placeholderTextColor?: string;
  /** The label above the text, in place of the placeholder. */
  customLabel?: string;
  displayLabel?: boolean;
  required?: boolean;
  /** The error text. The caller must remove it when the text changes. */
  error?: string;
  displayError?: boolean;
  /** Draws digits as the customer's language writes them. Fields that take only numbers always do. */
  number?: boolean;
  /** Styles of the text. Colours, border and height in them also apply to the box around it. */
  inputStyles?: StyleProp<TextStyle>;
  /** Styles of the whole field: its width and margins. */
  backgroundStyles?: StyleProp<ViewStyle>;
}
