import {Component, createRef} from 'react';
import {
  Animated,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputSelectionChangeEvent,
  type TextStyle,
} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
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
import {addAtEnd, placeCaret, type Change} from './textInput/caret';
import {isFull, takeEntry, type EntryRules} from './textInput/entry';
import {FieldBox} from './textInput/FieldBox';
import {FieldPlaceholder} from './textInput/FieldPlaceholder';
import {FieldTopLine} from './textInput/FieldTopLine';
import {OldText} from './textInput/OldText';
import type {CustomTextInputProps} from './textInput/props';
import {Touchable} from '../basics/Touchable';

interface State {
  /** The last accepted text. The field shows it if the caller passes no `value`. */
  accepted?: string;
  /** The place for the caret, set only while the field changes its own text. */
  selection?: {start: number; end: number};
}

const caretAt = (place: number) => ({start: place, end: place});

/** A text field: it checks what is typed, and hands on numbers, amounts and card numbers in one form. */
export class CustomTextInput extends Component<CustomTextInputProps, State> {
  override state: State = {};
  private accepted = '';
  /** The place of the caret. Absent until the customer has moved it: then it is at the end. */
  private caret?: number;
  private isSelected = false;
  /** When the customer has touched the field, not to put the caret into a certain place. */
  private touchedAt = 0;
  /** Tells what the customer types from what stood in the field before. */
  private readonly old = new OldText();
  private readonly input = createRef<TextInput>();
  private readonly picker = createRef<View>();
  private readonly attention = new Animated.Value(0);

  focus = () => (this.input.current ?? this.picker.current)?.focus();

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
        selection={this.state.selection}
        onSelectionChange={this.onSelectionChange}
        onChangeText={this.onChangeText}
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

  private readonly onChangeText = (typed: string) => {
    const {secureTextEntry, keyboardType, maxLength, onChangeText, takePasted} = this.props;
    const rules: EntryRules = {
      ...this.props,
      maxLength: this.limitsItself ? maxLength : undefined,
      numeric: this.isNumeric,
      // A masked number is a PIN or a code.
      digitsOnly: secureTextEntry || keyboardType === 'number-pad',
    };
    this.touchedAt = 0;
    const change = this.leaveOutOld(typed, rules);
    if (takePasted?.(change.typed, typed)) {
      this.old.take();
      return;
    }
    const entry = takeEntry(change.typed, {...rules, before: change.before});
    if ('refused' in entry) {
      showError(i18n('general.error'), replaceNamedPlaceholders(i18n(entry.refused), entry));
      this.setState({selection: caretAt(this.caret ?? this.shown.length)});
      return;
    }
    const {text, digits} = entry;
    this.accepted = text;
    this.old.keep(text, change.before);
    this.caret = placeCaret(change, text);
    // An input whose text is replaced puts the caret at its end.
    this.setState({accepted: text, selection: text === typed ? undefined : caretAt(this.caret)});
    onChangeText?.(text, digits);
  };

  private leaveOutOld(typed: string, rules: EntryRules): Change {
    const {isComplete = false, isTried = false, secureTextEntry = false} = this.props;
    const before = this.shown;
    // Nobody can add to a secret that they haven't typed themselves, such as a code from the generator.
    const isUnknown = isTried || before !== this.accepted;
    const givesWay = isComplete || isFull(before, rules) || (secureTextEntry && isUnknown);
    const change = this.old.leaveOut(
      {before, caret: this.caret ?? before.length, isSelected: this.isSelected, typed},
      {isTried, givesWay},
    );
    return secureTextEntry ? addAtEnd(change) : change;
  }

  private readonly onSelectionChange = ({nativeEvent}: TextInputSelectionChangeEvent) => {
    const {start, end} = nativeEvent.selection;
    const isBeside = end === 0 && Date.now() - this.touchedAt < TOUCH && this.beginsInTheMiddle;
    this.caret = isBeside ? this.shown.length : end;
    this.isSelected = start !== end;
    // Whoever touches the room beside a text means its end.
    if (isBeside) this.setState({selection: caretAt(this.caret)});
    else if (this.state.selection) this.setState({selection: undefined});
  };

  /** From right to left, a number or a Latin text ends at the edge of the field, and has its room before it. */
  private get beginsInTheMiddle(): boolean {
    const isPersian = /(?=\p{L})\p{Script=Arabic}/u.test(this.shown);
    return isRtl() && this.shown !== '' && !isPersian && !this.props.multiline;
  }

  private readonly onTouch = () => {
    // Where they see the caret among the characters, a second touch puts it where they want it.
    const isExact = !this.props.secureTextEntry && this.input.current?.isFocused();
    this.touchedAt = isExact ? 0 : Date.now();
    this.old.begin();
    return false;
  };

  private readonly onFocus = () => {
    this.turnAttention(1);
    this.old.begin();
    eventEmitter.emit('onTextInputFocus');
    this.props.onFocus?.();
  };

  private readonly onBlur = () => {
    this.turnAttention(0);
    // Remove leading zeros only here, not during typing: when the customer deletes the first digit of 5,000 to type
    // another one, the zeros must stay.
    const tidy = this.props.type === 'amount' ? this.shown.replace(/^[0,]+(?=\d)/, '') : this.shown;
    if (tidy !== this.shown) this.onChangeText(tidy);
  };

  private turnAttention(toValue: 0 | 1) {
    // The phone's own driver can't animate colours.
    Animated.timing(this.attention, {toValue, duration: 150, useNativeDriver: false}).start();
  }
}

const TEXT_SIZE = 16;

/** In milliseconds: so long after a touch, the caret may still follow it. */
const TOUCH = 500;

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
