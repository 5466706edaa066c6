/*
 * Draws a search input that keeps no text of its own: each change is converted and handed to the
 * owner, who passes the new `value` back.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {toSearchText} from '../../util/texts';
import {CustomTextInput} from '../inputs/CustomTextInput';

interface SearchBarProps {
  /**
   * Belongs to the owner, who should store what `changeText` delivers.
   */
  value?: string;
  placeHolderText?: string;
  /** Gets the text with Persian letters and ASCII digits, whatever the keyboard typed. */
  changeText?: (text: string) => void;
  /**
   * Colours the icon alone; the text and the placeholder stay white.
   */
  iconColor?: string;
}

/** A search field for a coloured background. */
export const SearchBar = ({value, placeHolderText, changeText, iconColor = Colors.white}: SearchBarProps) => (
  <CustomTextInput
    displayLabel={false}
    number
    placeholder={placeHolderText}
    placeholderTextColor={Colors.white}
    value={value}
    icon={Icons.search}
    iconSize={16}
    iconColor={iconColor}
    onChangeText={text => changeText?.(toSearchText(text))}
    inputStyles={styles.input}
  />
);

/**
 * The radius is half the height, which makes the ends fully round. Change them together.
 */
const styles = StyleSheet.create({
  input: {
    height: 40,
    minHeight: 40,
    borderWidth: 0,
    borderRadius: 20,
    backgroundColor: CustomerColors.modalCustomHeader.inputBackground,
    color: Colors.white,
  },
});
