import {Component, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {NumericKeyboard} from '../../../components/inputs/NumericKeyboard';
import {eventEmitter} from '../../../store/eventEmitter';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {vibrate} from '../../../util/VibrationUtil';
import {CircleInput} from './CircleInput';

interface PinEntryProps {
  /** What to type. */
  label: string;
  length: number;
  /** Gets the digits once all are typed. If it returns false, they are cleared and the phone vibrates. */
  onComplete: (digits: string) => boolean | Promise<boolean>;
  /** Drawn between the dots and the keys. */
  children?: ReactNode;
}

interface State {
  digits: string;
  shakes: number;
}

const NO = [100, 100, 100, 100, 100, 100];

/** A number of fixed length, which is typed on the app's own keys. */
export class PinEntry extends Component<PinEntryProps, State> {
  override state: State = {digits: '', shakes: 0};
  /** The digits typed so far. State would change too late for quick taps. */
  private digits = '';
  private isChecking = false;

  override render() {
    const {label, length, children} = this.props;
    return (
      <>
        <CustomText style={styles.label}>{label}</CustomText>
        <CircleInput
          label={label}
          maxLen={length}
          length={this.state.digits.length}
          shakes={this.state.shakes}
        />
        <View style={styles.between}>{children}</View>
        <NumericKeyboard
          color={Colors.white}
          pressMode="char"
          onPress={key => void this.press(key)}
          onBackspaceLongPress={this.clear}
        />
      </>
    );
  }

  private async press(key: string) {
    if (this.isChecking) return;
    const {length, onComplete} = this.props;
    const digits = key === 'back' ? this.digits.slice(0, -1) : this.digits + key;
    if (digits.length > length) return;
    // Whoever begins again has read the notice about the last attempt. It may lie over the dots.
    if (this.digits === '') eventEmitter.emit('dismiss-notice');
    this.show(digits);
    if (digits.length < length || key === 'back') return;
    this.isChecking = true;
    try {
      if (await onComplete(digits)) return;
      vibrate(NO);
      this.setState(({shakes}) => ({shakes: shakes + 1}));
      this.show('');
    } finally {
      this.isChecking = false;
    }
  }

  private readonly clear = () => {
    if (this.isChecking) return;
    vibrate(200);
    this.show('');
  };

  private show(digits: string) {
    this.digits = digits;
    this.setState({digits});
  }
}

const styles = StyleSheet.create({
  label: {...Typography.choice, textAlign: 'center', color: Colors.white},
  between: {flexGrow: 1, justifyContent: 'center'},
});
