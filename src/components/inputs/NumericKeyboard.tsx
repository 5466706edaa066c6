import {Component} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Directed} from '../../platform/layoutDirection/Directed';
import {CustomerColors} from '../../theme/CustomerColors';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {isSmallScreen} from '../../util/ResponsiveUtils';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

const DIGIT_ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

interface NumericKeyboardProps {
  /** Receives the whole text, or in the mode "char" the pressed key: a digit, "." or "back". */
  onPress: (textOrKey: string) => void;
  pressMode?: 'string' | 'char';
  /** The longest text in the mode "string". */
  maxLength?: number;
  /** Offers the key ".". */
  decimal?: boolean;
  color?: string;
  backspaceIcon?: string;
  onBackspaceLongPress?: () => void;
  cellStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A pad of digits in place of the phone's keyboard, so that no keyboard sees the code. */
export class NumericKeyboard extends Component<NumericKeyboardProps> {
  private text = '';

  /** Forgets the text without telling anybody. */
  reset = () => {
    this.text = '';
  };

  override render() {
    const {decimal, color = 'gray', backspaceIcon = Icons.keyboardDelete, rowStyle, style} = this.props;
    return (
      // In every language the keys run from left to right.
      <Directed rtl={false} style={[styles.pad, style]}>
        {DIGIT_ROWS.map(digits => (
          <View key={digits[0]} style={[styles.row, rowStyle]}>
            {digits.map(this.renderKey)}
          </View>
        ))}
        <View style={[styles.row, rowStyle]}>
          {decimal ? this.renderKey('.') : <View style={styles.cell} />}
          {this.renderKey('0')}
          <Touchable
            accessibilityLabel={AccessibilityLabels.BACKSPACE}
            accessibilityHint={i18n('general.remove')}
            style={[styles.cell, styles.backspace]}
            onPress={() => this.press('back')}
            onLongPress={this.props.onBackspaceLongPress}
          >
            <Icon icon={backspaceIcon} size={25} color={color} />
          </Touchable>
        </View>
      </Directed>
    );
  }

  private readonly renderKey = (key: string) => {
    const {color = 'gray', cellStyle} = this.props;
    const small = isSmallScreen();
    return (
      <View key={key} style={styles.cell}>
        <View style={styles.backing} />
        <Touchable
          accessibilityLabel={key}
          activeOpacity={0.8}
          style={[styles.face, {paddingVertical: small ? 2 : 5}, cellStyle]}
          onPress={() => this.press(key)}
        >
          <CustomText style={[styles.digit, {color, fontSize: small ? 20 : 25}]}>{key}</CustomText>
        </Touchable>
      </View>
    );
  };

  private press(key: string) {
    const {onPress, pressMode = 'string', maxLength = 1000} = this.props;
    if (pressMode === 'char') {
      onPress(key);
      return;
    }
    const text = key === 'back' ? this.text.slice(0, -1) : this.text + key;
    if (text.length > maxLength) return;
    this.text = text;
    onPress(text);
  }
}

const styles = StyleSheet.create({
  pad: {marginVertical: 5, marginHorizontal: 30},
  row: {flexDirection: 'row'},
  cell: {flex: 1, minHeight: 48},
  // Shows through a pressed key, and only then: it is a little smaller.
  backing: {position: 'absolute', inset: 1, borderRadius: 5, backgroundColor: Colors.white},
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CustomerColors.primary,
  },
  digit: {textAlign: 'center'},
  backspace: {alignItems: 'center', justifyContent: 'center'},
});
