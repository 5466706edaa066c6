/*
 * Draws a tick box with an optional title and keeps the checked state itself. A press anywhere on
 * the row flips that state, redraws the tick and then tells the parent, which can also ask for the
 * value through getValue on a ref.
 */
import {Component} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface CustomCheckBoxProps {
  /**
   * Read once, when the component is created. A later change of this prop doesn't move the tick; a
   * new key would.
   */
  defaultValue?: boolean;
  title?: string;
  fontColor?: string;
  tickColor?: string;
  /** The box and its tick grow with the title. */
  fontSize?: number;
  backgroundStyle?: StyleProp<ViewStyle>;
  onChangeCheckBoxValue?: (checked: boolean) => void;
}

export class CustomCheckBox extends Component<CustomCheckBoxProps, {checkValue: boolean}> {
  override state = {checkValue: this.props.defaultValue ?? false};

  getValue = () => this.state.checkValue;
  getType = () => 'input' as const;

  override render() {
    const {
      title,
      fontColor = CustomerColors.primary,
      tickColor = CustomerColors.switchAndRadioButtonColor,
      fontSize,
      backgroundStyle,
    } = this.props;
    const {checkValue} = this.state;
    // Without a fontSize the tick measures 18 and the title 12. With fontSize 20 both are 20, and
    // the box is 22: the two extra units make room for its border of 1 on either side.
    const tickSize = fontSize ?? 18;
    const box = {width: tickSize + 2, height: tickSize + 2};
    return (
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={checkValue}
        activeOpacity={1}
        style={[styles.row, backgroundStyle]}
        onPress={this.toggle}
      >
        <View style={[styles.box, box]}>
          {checkValue && <Icon icon={Icons.tick} size={tickSize} color={tickColor} resizable={false} />}
        </View>
        {Boolean(title) && (
          <CustomText style={[styles.title, {color: fontColor, fontSize: fontSize ?? 12}]}>
            {title}
          </CustomText>
        )}
      </Touchable>
    );
  }

  /**
   * The new value is computed from the state at the time of the update, so two quick presses
   * cancel out. The parent is told in the callback, after the update; read right after setState,
   * this.state could still hold the old value.
   */
  private readonly toggle = () =>
    this.setState(
      ({checkValue}) => ({checkValue: !checkValue}),
      () => this.props.onChangeCheckBoxValue?.(this.state.checkValue),
    );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.buttonGrayBorder,
    backgroundColor: Colors.white,
  },
  title: {flexShrink: 1, marginStart: 5},
});
