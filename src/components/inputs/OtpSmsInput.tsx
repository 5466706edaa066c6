import {Component, createRef} from 'react';
import {waitForSmsCodes, type SmsCodes} from '../../domain/otp/smsCodes';
import {CustomTextInput} from './CustomTextInput';
import type {CustomTextInputProps} from './textInput/props';

/** A field for a code that the bank sends by SMS. Where the phone allows it, the code comes in by itself. */
export class OtpSmsInput extends Component<CustomTextInputProps> {
  private readonly field = createRef<CustomTextInput>();
  private codes?: SmsCodes;

  override componentDidMount() {
    this.codes = waitForSmsCodes(code => this.props.onChangeText?.(code));
  }

  override componentWillUnmount() {
    this.codes?.stop();
  }

  focus = () => this.field.current?.focus();

  /** Call when a code has been requested: it is filled into this field, not into another one on the screen. */
  expectSms = () => this.codes?.expect();

  override render() {
    return (
      <CustomTextInput
        keyboardType="number-pad"
        secureTextEntry
        number
        {...this.props}
        ref={this.field}
        onFocus={this.onFocus}
      />
    );
  }

  private readonly onFocus = () => {
    this.expectSms();
    this.props.onFocus?.();
  };
}
