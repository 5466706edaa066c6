/*
 * Draws a title beside a switch and answers with the text 'true' or 'false'. The default sets only
 * the starting position; from then on the state feeds both the switch and the answer. A constant
 * field is still drawn, but disabled, so it keeps answering with its default.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import type {BpmsInputProps, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {FormField} from '../../../components/inputs/formField/FormField';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {isOn, type Definition} from '../../../components/pickers/objectPicker/definitions';
import {BPMS} from '../../../store/constants/bpms';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

interface CustomSwitchProps extends BpmsInputProps {
  defaultValue?: Definition;
}

/** A question with yes or no. It always has an answer. */
export class CustomSwitch extends FormField<BpmsInputValue, CustomSwitchProps, {isOn: boolean}> {
  /**
   * Without a default the switch starts off, so an untouched one answers 'false' rather than
   * nothing.
   */
  override state = {isOn: isOn(this.props.defaultValue)};

  getValue = (): BpmsInputValue => {
    const {id, required} = this.props;
    // As text, "off" is 'false' and not an empty value, so a required question can be answered
    // with no.
    return {id, value: String(this.state.isOn), required};
  };

  override render() {
    const {title = '', type} = this.props;
    const {error} = this.inputProps;
    return (
      <View style={styles.block}>
        <View style={styles.row}>
          <CustomText number style={styles.title}>
            {title}
          </CustomText>
          <OnOffSwitch
            accessibilityLabel={title}
            value={this.state.isOn}
            disabled={type === BPMS.CONSTANT}
            onValueChange={this.turn}
          />
        </View>
        {error && <CustomText style={styles.error}>{error}</CustomText>}
      </View>
    );
  }

  /**
   * An error is cleared on a change in either direction, since both positions are answers.
   */
  private readonly turn = (value: boolean) => {
    this.setState({isOn: value});
    this.setError(false);
  };
}

const styles = StyleSheet.create({
  block: {marginVertical: Spacing.tight},
  row: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, minHeight: Constants.touchHeight},
  title: {...Typography.text, flex: 1, color: Colors.textDark},
  error: {...Typography.caption, color: Colors.failedTextColor},
});
