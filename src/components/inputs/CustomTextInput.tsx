import {Component, createRef} from 'react';
import {
  Animated,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputChangeEvent,
  type TextInputKeyPressEvent,
  type TextInputSelectionChangeEvent,
  type TextStyle,
} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {putCaret, readChange} from '../../platform/caret';
import {growingText} from '../../platform/growingText';
import {alignInput, alignText} from '../../platform/textAlignment';
import {eventEmitter} from '../../store/eventEmitter';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {Typography} from '../../theme/Typography';
import {separateCardNumberWithSpace} from '../../util/cards';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {CustomText} from '../basics/CustomText';
import {latinDrop} from '../basics/latinDrop';
import {BACKSPACE} from './textInput/caret';
import type {Entry} from './textInput/entry';
import {FieldBox} from './textInput/FieldBox';
import {FieldPlaceholder} from './textInput/FieldPlaceholder';
import {FieldTopLine} from './textInput/FieldTopLine';
import type {CustomTextInputProps} from './textInput/props';
import {Typing, type TypingRules} from './textInput/Typing';
import {Touchable} from '../basics/Touchable';

interface State {
  /** The last accepted text. The field shows it if the caller passes no `value`. */
  accepted?: string;
}

/** A text field: it checks what is typed, and hands on numbers, amounts and card numbers in one form. */
export class CustomTextInput extends Component<CustomTextInputProps, State> {
  override state: State = {};
  private accepted = '';
  private readonly typing = new Typing(this.shown, () => this.rules);
  private readonly input = createRef<TextInput>();
  private readonly picker = createRef<View>();
  private readonly attention = new Animated.Value(0);

  override componentDidUpdate({isTried}: CustomTextInputProps) {
    if (this.props.isTried && !isTried) this.typing.end();
    const caret = this.typing.draw(this.shown);
    // An input whose text is replaced puts the caret anywhere.
    if (caret !== undefined) putCaret(this.input.current, caret);
  }

  focus = () => (this.input.current ?? this.picker.current)?.focus();

  /** The cursor comes from a neighbour: what is typed here goes on with the text. */
  goOn = () => {
    this.typing.goOn();
    this.focus();
  };

  /** A key that was pressed in a neighbour, and is meant for this field. */
  type = (key: string, by: -1 | 1) => {
    const entry = this.typing.take(key, by);
    // Otherwise the key has gone on to the next field, and the cursor with it.
    if (entry) this.focus();
    this.answer(entry);
  };

  /** What stands in the field, or will in a moment. */
  get text(): string {
    return this.typing.text;
  }

  /** The last text that the customer entered; empty until then, whatever `value` says. */
  getValue = () => this.accepted;

  override render() {
    const {accessibilityLabel, placeholder, required, displayLabel = true, displayError, error} = this.props;
    const {onPress, editable = true, backgroundStyles, placeholderTextColor, buttons} = this.props;
    const isPicker = onPress !== undefined && !editable;
    const isEmpty = this.shown === '';
    const shownError = displayError && error ? error : undefined;
    return (
      <View
        aria-label={accessibilityLabel}
        onStartShouldSetResponderCapture={this.onTouch}
        onTouchEnd={this.typing.lift}
        // The finger has begun to scroll.
        onTouchCancel={this.typing.lift}
        // For test automation: a screen reader goes on to the input.
        importantForAccessibility="no"
        style={[displayLabel && styles.labelled, backgroundStyles]}
      >
        {(displayLabel || shownError) && (
          <FieldTopLine
            label={this.label}
            labelVisible={displayLabel && !isEmpty}
            error={shownError}
            errorIsHeard={!isPicker}
          />
        )}
        <Touchable
          accessible={false}
          accessibilityRole={undefined}
          focusable={false}
          activeOpacity={1}
          onPress={() => (onPress ? onPress() : editable && this.focus())}
        >
          <FieldBox
            {...this.props}
            // What does the same as the field is no second stop for keyboard and screen reader.
            buttons={
              isPicker
                ? buttons?.map(button =>
                    button.onPress === onPress ? {...button, onPress: undefined} : button,
                  )
                : buttons
            }
            attention={this.attention}
            isEmpty={isEmpty}
            isWrong={shownError !== undefined}
          >
            {isEmpty && (
              <FieldPlaceholder
                text={placeholder}
                color={placeholderTextColor}
                required={required}
                multiline={this.props.multiline}
              />
            )}
            {isPicker ? this.renderPicker(onPress, shownError) : this.renderInput()}
          </FieldBox>
        </Touchable>
      </View>
    );
  }

  private get shown(): string {
    const {type, value = this.state.accepted ?? this.props.defaultValue ?? ''} = this.props;
    return type === 'card' ? separateCardNumberWithSpace(value) : value;
  }

  private get label() {
    return this.props.customLabel || this.props.placeholder;
  }

  private get isNumeric(): boolean {
    const {keyboardType, type} = this.props;
    return keyboardType === 'numeric' || keyboardType === 'number-pad' || Boolean(type);
  }

  /**
   * A pasted number may hold blanks that are not counted, and both a number and a password may be typed in the place of
   * an old one. The phone's own limit would cut them before that.
   */
  private get limitsItself(): boolean {
    return this.isNumeric || Boolean(this.props.secureTextEntry);
  }

  private textStyle(textAlign: TextStyle['textAlign']): StyleProp<TextStyle> {
    const {number, inputStyles} = this.props;
    const rtl = isRtl();
    const ownDigits = rtl && (number || this.isNumeric);
    return [
      styles.text,
      // Groups of digits run from left to right in every language.
      rtl && this.isNumeric ? NUMBER_IN_RTL : {textAlign},
      inputStyles,
      styles.frameless,
      {fontFamily: ownDigits ? Fonts.KolvaFontRegularFarsiNumber : Fonts.KolvaFontRegular},
    ];
  }

  private renderInput() {
    const {accessibilityLabel, maxLength, multiline, onPress, required, displayError, error} = this.props;
    return (
      <TextInput
        {...this.props}
        ref={this.input}
        defaultValue={undefined}
        value={this.shown}
        maxLength={this.limitsItself ? undefined : maxLength}
        accessibilityLabel={accessibilityLabel ? `${accessibilityLabel}_textInput` : this.label}
        accessibilityHint={accessibilityLabel && this.label}
        aria-required={required}
        aria-invalid={displayError && Boolean(error)}
        autoCapitalize="none"
        autoComplete="off"
        importantForAutofill="no"
        autoCorrect={false}
        contextMenuHidden={false}
        placeholderTextColor="transparent"
        // The digits of a card or an amount are all in sight.
        maxFontSizeMultiplier={this.isNumeric ? 1.2 : undefined}
        underlineColorAndroid="transparent"
        // An iPhone's keyboard for numbers has no key that ends the typing.
        inputAccessoryViewButtonLabel={this.isNumeric ? i18n('general.close') : undefined}
        onSelectionChange={this.onSelectionChange}
        onChangeText={undefined}
        onChange={this.onChange}
        onKeyPress={this.onKeyPress}
        onPress={onPress && (() => void onPress())}
        onFocus={this.onFocus}
        onBlur={this.onBlur}
        style={[
          this.textStyle(alignInput('start')),
          /^IR\d{20}/.test(this.shown) && styles.iban,
          multiline ? [styles.multiline, growingText] : {paddingTop: 2 * latinDrop(TEXT_SIZE)},
        ]}
      />
    );
  }

  /** A field that can't be typed into and reacts to a press is a button with a text. */
  private renderPicker(onPress: () => unknown, error?: string) {
    const named = [this.label, this.shown].filter(Boolean).join(': ');
    const heard = error ? `${named}. ${error}` : named;
    const {accessibilityLabel} = this.props;
    return (
      <Touchable
        ref={this.picker}
        accessibilityLabel={accessibilityLabel ?? heard}
        accessibilityHint={accessibilityLabel && heard}
        aria-live={error ? 'polite' : 'off'}
        activeOpacity={1}
        style={styles.picker}
        onPress={() => onPress()}
      >
        <CustomText resizable={false} style={[this.textStyle(alignText('start')), styles.pickedText]}>
          {this.shown}
        </CustomText>
      </Touchable>
    );
  }

  private get rules(): TypingRules {
    const {secureTextEntry, caretHidden, keyboardType, maxLength, multiline} = this.props;
    const {isComplete, isTried} = this.props;
    // Nobody can add to a secret that they haven't typed themselves, such as a code from the generator.
    const isUnknown = secureTextEntry && (isTried || this.text !== this.accepted);
    return {
      ...this.props,
      maxLength: this.limitsItself ? maxLength : undefined,
      numeric: this.isNumeric,
      // A masked number is a PIN or a code.
      digitsOnly: secureTextEntry || keyboardType === 'number-pad',
      isComplete: isComplete || isUnknown,
      hidesCaret: secureTextEntry || caretHidden,
      fromRight: isRtl() && !multiline,
    };
  }

  private readonly onChange = (event: TextInputChangeEvent) =>
    this.answer(this.typing.hear(readChange(event)));

  private readonly onKeyPress = (event: TextInputKeyPressEvent) => {
    const {key} = event.nativeEvent;
    // A browser would delete once more in the field that gets the focus.
    if (this.typing.press(key === 'Backspace' ? BACKSPACE : key)) event.preventDefault();
  };

  private answer(entry?: Entry) {
    if (entry && 'refused' in entry)
      showError(i18n('general.error'), replaceNamedPlaceholders(i18n(entry.refused), entry));
    else if (entry) this.accept(entry);
    // The phone gets the text again, also if it has stayed as it was.
    this.setState({});
  }

  private accept({text, digits}: {text: string; digits?: string}) {
    this.accepted = text;
    this.setState({accepted: text});
    this.props.onChangeText?.(text, digits);
  }

  private readonly onSelectionChange = ({nativeEvent: {selection}}: TextInputSelectionChangeEvent) => {
    if (this.typing.moveCaret(selection)) putCaret(this.input.current, this.text.length);
  };

  private readonly onTouch = () => {
    this.typing.touch();
    return false;
  };

  private readonly onFocus = () => {
    this.turnAttention(1);
    eventEmitter.emit('onTextInputFocus');
    this.props.onFocus?.();
  };

  private readonly onBlur = () => {
    this.typing.end();
    // Android says nothing of a touch that leaves the caret before a number: the next one is to move it.
    if (this.typing.hasRoomAhead) putCaret(this.input.current, this.text.length);
    this.turnAttention(0);
    // Remove leading zeros only here, not during typing: when the customer deletes the first digit of 5,000 to type
    // another one, the zeros must stay.
    const {type, tidy = typed => (type === 'amount' ? typed.replace(/^[0,]+(?=\d)/, '') : typed)} =
      this.props;
    const text = tidy(this.text);
    if (text !== this.text) this.accept({text});
  };

  private turnAttention(toValue: 0 | 1) {
    // The phone's own driver can't animate colours.
    Animated.timing(this.attention, {toValue, duration: 150, useNativeDriver: false}).start();
  }
}

const TEXT_SIZE = 16;

const NUMBER_IN_RTL: TextStyle = {direction: 'ltr', textAlign: 'right'};

const styles = StyleSheet.create({
  labelled: {marginTop: 5},
  text: {paddingVertical: 0, paddingHorizontal: 6, fontSize: TEXT_SIZE, color: Colors.textDark},
  /** All of its digits are in sight on a narrow phone, too. */
  iban: {fontSize: Typography.choice.fontSize},
  /** The box around the text draws these. */
  frameless: {
    flexGrow: 1,
    minWidth: 0,
    borderWidth: 0,
    backgroundColor: Colors.transparent,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: {maxHeight: 240, paddingVertical: 9, lineHeight: 25},
  /** What doesn't fit into one line goes on below: nothing is cut. */
  picker: {flexGrow: 1, justifyContent: 'center', paddingVertical: 5},
  pickedText: {flexGrow: 0},
});
