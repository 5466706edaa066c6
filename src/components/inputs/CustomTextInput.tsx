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
import type {Typed} from '../../platform/caret/types';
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
import {Aim} from './textInput/Aim';
import {addedTo, followAnswer, placeCaret, textOf, withoutDigit, type Change} from './textInput/caret';
import {isFull, takeEntry, type EntryRules} from './textInput/entry';
import {FieldBox} from './textInput/FieldBox';
import {FieldPlaceholder} from './textInput/FieldPlaceholder';
import {FieldTopLine} from './textInput/FieldTopLine';
import type {CustomTextInputProps} from './textInput/props';
import {Touchable} from '../basics/Touchable';

interface State {
  /** The last accepted text. The field shows it if the caller passes no `value`. */
  accepted?: string;
}

const atEnd = (text: string): Typed => ({ahead: text, behind: ''});

/** A text field: it checks what is typed, and hands on numbers, amounts and card numbers in one form. */
export class CustomTextInput extends Component<CustomTextInputProps, State> {
  override state: State = {};
  private accepted = '';
  /** Whether the customer has typed since they came to the field. What stood there before may give way to a new text. */
  private isOwn = false;
  private last?: Change;
  /** What the field has made of the last change, until that is drawn. */
  private answered?: string;
  private readonly aim = new Aim();
  private readonly input = createRef<TextInput>();
  private readonly picker = createRef<View>();
  private readonly attention = new Animated.Value(0);

  override componentDidUpdate({isTried}: CustomTextInputProps) {
    if (this.props.isTried && !isTried) this.isOwn = false;
  }

  focus = () => (this.input.current ?? this.picker.current)?.focus();

  /**
   * Call before this field gets a text that the customer has typed elsewhere: the next key goes on from it, also if the
   * phone doesn't have it by then.
   */
  goOnFrom = (text: string): void => {
    this.isOwn = true;
    this.last = {before: '', heard: atEnd(this.shown), answer: atEnd(text)};
  };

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
        onTouchEnd={this.aim.lift}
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

  /** What the customer sees, or will see in a moment. */
  private get current(): string {
    return this.answered ?? this.shown;
  }

  private get label() {
    return this.props.customLabel || this.props.placeholder;
  }

  private get isNumeric(): boolean {
    const {keyboardType, type} = this.props;
    return keyboardType === 'numeric' || keyboardType === 'number-pad' || Boolean(type);
  }

  /** Nobody can aim where they don't see the caret. */
  private get hidesCaret(): boolean {
    return Boolean(this.props.secureTextEntry || this.props.caretHidden);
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

  private get rules(): EntryRules {
    const {secureTextEntry, keyboardType, maxLength} = this.props;
    return {
      ...this.props,
      maxLength: this.limitsItself ? maxLength : undefined,
      numeric: this.isNumeric,
      // A masked number is a PIN or a code.
      digitsOnly: secureTextEntry || keyboardType === 'number-pad',
    };
  }

  private readonly onChange = (event: TextInputChangeEvent) => {
    const heard = readChange(event);
    const {before, typed, meant} = this.understand(heard);
    const text = textOf(meant);
    const isTaken = this.props.takePasted?.(text, textOf(typed));
    const entry = isTaken ? {text} : takeEntry(text, {...this.rules, before});
    if ('refused' in entry) {
      showError(i18n('general.error'), replaceNamedPlaceholders(i18n(entry.refused), entry));
      const {current} = this;
      const place = Math.max(0, current.length - typed.behind.length);
      this.last = {before, heard, answer: {ahead: current.slice(0, place), behind: current.slice(place)}};
    } else {
      this.isOwn = true;
      this.answered = entry.text;
      this.last = {before, heard, answer: placeCaret(entry.text, meant)};
      if (!isTaken) this.accept(entry);
    }
    this.setState({}, this.onAnswer);
  };

  private readonly onKeyPress = (event: TextInputKeyPressEvent) => {
    const {onDeleteBefore} = this.props;
    if (!onDeleteBefore || event.nativeEvent.key !== 'Backspace' || this.current !== '') return;
    // A browser would delete once more in the field that gets the focus.
    event.preventDefault();
    onDeleteBefore();
  };

  private accept({text, digits}: {text: string; digits?: string}) {
    this.accepted = text;
    this.setState({accepted: text});
    this.props.onChangeText?.(text, digits);
  }

  /** What the customer means by a change. `before` is empty if the old text gives way to the new one. */
  private understand(heard: Typed): {before: string; typed: Typed; meant: Typed} {
    const {current, last, hidesCaret} = this;
    const {isSelected} = this.aim;
    const isUnheard = this.aim.type();
    // Nobody else has changed the text meanwhile.
    const goesOn = last !== undefined && textOf(last.answer) === current;
    const followed = goesOn && !isSelected ? followAnswer(heard, last) : heard;
    const typed = this.separates && !isSelected ? withoutDigit(current, followed) : followed;
    const added = isSelected ? '' : addedTo(current, typed);
    if (added === '') return {before: current, typed, meant: hidesCaret ? atEnd(textOf(typed)) : typed};
    if (!(goesOn && this.isOwn) && this.mayGiveWay) return {before: '', typed, meant: atEnd(added)};
    const isBeside = isUnheard && typed.behind === current && this.beginsInTheMiddle;
    return {before: current, typed, meant: isBeside || hidesCaret ? atEnd(current + added) : typed};
  }

  /** Whether the field puts something between digits. */
  private get separates(): boolean {
    return this.props.type === 'amount' || this.props.type === 'card';
  }

  /** Whether nothing can be added to the text in the field. */
  private get mayGiveWay(): boolean {
    const {isComplete, isTried, secureTextEntry} = this.props;
    const {current} = this;
    // Nobody can add to a secret that they haven't typed themselves, such as a code from the generator.
    const isUnknown = secureTextEntry && (isTried || current !== this.accepted);
    return Boolean(isComplete || isUnknown || isFull(current, this.rules));
  }

  /** The field shows what has become of the last change. The caller may have had a say in it. */
  private readonly onAnswer = () => {
    this.answered = undefined;
    if (!this.last) return;
    const {heard, answer} = this.last;
    const {ahead, behind} = (this.last.answer = placeCaret(this.shown, answer));
    // An input whose text is replaced puts the caret anywhere.
    if (ahead !== heard.ahead || behind !== heard.behind) putCaret(this.input.current, ahead.length);
  };

  private readonly onSelectionChange = ({nativeEvent: {selection}}: TextInputSelectionChangeEvent) => {
    const {start, end} = selection;
    const {length} = this.current;
    const isBeside = this.aim.move(selection, length) && this.beginsInTheMiddle;
    const isLost = this.hidesCaret && start === end && end < length;
    if (isBeside || isLost) putCaret(this.input.current, length);
  };

  /** From right to left, a number or a Latin text ends at the edge of the field, and has its room before it. */
  private get beginsInTheMiddle(): boolean {
    const isPersian = /(?=\p{L})\p{Script=Arabic}/u.test(this.current);
    return isRtl() && this.current !== '' && !isPersian && !this.props.multiline;
  }

  private readonly onTouch = () => {
    this.aim.touch();
    this.isOwn = false;
    return false;
  };

  private readonly onFocus = () => {
    this.turnAttention(1);
    this.isOwn = false;
    eventEmitter.emit('onTextInputFocus');
    this.props.onFocus?.();
  };

  private readonly onBlur = () => {
    this.aim.isSelected = false;
    // Android says nothing of a touch that leaves the caret before a number: the next one is to move it.
    if (this.beginsInTheMiddle) putCaret(this.input.current, this.current.length);
    this.turnAttention(0);
    // Remove leading zeros only here, not during typing: when the customer deletes the first digit of 5,000 to type
    // another one, the zeros must stay.
    const {current} = this;
    const tidy = this.props.type === 'amount' ? current.replace(/^[0,]+(?=\d)/, '') : current;
    if (tidy !== current) this.accept({text: tidy});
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
