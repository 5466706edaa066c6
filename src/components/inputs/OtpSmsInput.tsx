import {Component, createRef} from 'react';
import {waitForSmsCodes, type SmsCodes} from '../../domain/otp/smsCodes';
import {CustomTextInput} from './CustomTextInput';
import type {CustomTextInputProps} from './textInput/props';

interface OtpSmsInputProps extends CustomTextInputProps {
  /** How many codes another part of the screen has requested: each time, this field gets the next one. */
  requests?: number;
}

interface State {
  /** What the customer has typed since a code was requested. */
  typed?: string;
}

/**
 * A field for a code that the bank sends by SMS. Where the phone allows it, the code comes in by itself, but never over
 * something that the customer has typed since the code was requested.
 */
export class OtpSmsInput extends Component<OtpSmsInputProps, State> {
  override state: State = {};
  private readonly field = createRef<CustomTextInput>();
  private codes?: SmsCodes;

  override componentDidMount() {
    this.codes = waitForSmsCodes(code => {
      const {value, onChangeText} = this.props;
      // What has come in by itself gives way to a later code.
      if (value && value === this.state.typed) return;
      onChangeText?.(code);
    });
    if (this.props.requests) this.expectSms();
  }

  override componentDidUpdate({requests}: OtpSmsInputProps) {
    if (requests !== this.props.requests) this.expectSms();
  }

  override componentWillUnmount() {
    this.codes?.stop();
  }

  focus = () => this.field.current?.focus();

  /** Call when a code has been requested: it is filled into this field, not into another one on the screen. */
  expectSms = () => {
    this.setState({typed: undefined});
    this.codes?.expect();
  };

  override render() {
    return (
      <CustomTextInput
        keyboardType="number-pad"
        secureTextEntry
        number
        {...this.props}
        ref={this.field}
        // A code that came in by itself, or before another one was requested, gives way to what is typed.
        isTried={this.props.isTried || this.props.value !== this.state.typed}
        onChangeText={this.onType}
        onFocus={this.onFocus}
      />
    );
  }

  private readonly onFocus = () => {
    this.codes?.prefer();
    this.props.onFocus?.();
  };

  private readonly onType = (typed: string) => {
    this.setState({typed});
    this.props.onChangeText?.(typed);
  };
}
