/*
 * Holds the answer to the typed kinds of parameter and translates between the text on the screen
 * and the one that is sent. The state has the text as shown, with separators in an amount; `plain`
 * removes what isn't part of the answer before a text is judged or sent. Typing goes through
 * `type`, which may refuse a change, and sending through `getValue`, which may mark the field as
 * faulty. A read-only field takes none of these paths and only displays the text.
 */
import {Touchable} from '../../../components/basics/Touchable';
import {Icon} from '../../../components/basics/Icon';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {BpmsInputProps, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {FormField} from '../../../components/inputs/formField/FormField';
import {ReadOnlyField} from '../../../components/inputs/formField/ReadOnlyField';
import {isFullNumber, type TextRules} from '../../../components/inputs/formField/rules';
import {isUnclear} from '../../../components/inputs/textInput/entry';
import type {CustomTextInputProps} from '../../../components/inputs/textInput/props';
import {i18n} from '../../../i18n/i18n';
import {BPMS} from '../../../store/constants/bpms';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {getCurrencyName, hasLooseComma, plainAmount, separateNumberWithCommas} from '../../../util/amounts';
import {Currencies} from '../../../util/Currencies';
import {withoutMarks} from '../../../util/texts';

type Kind = 'string' | 'long' | 'amount' | 'description' | 'password';

interface CustomBpmsTextInputProps extends BpmsInputProps, TextRules {
  bpmsType: Kind;
  placeholder?: string;
  defaultValue?: string | null;
  /** For an amount only. */
  currency?: string;
}

interface State {
  text: string;
  /** Whether the customer has made a read-only password visible. */
  isRevealed: boolean;
  /** Whether the form was sent with this text. */
  isTried?: boolean;
}

const LOOKS: Record<Kind, CustomTextInputProps> = {
  string: {number: true},
  long: {keyboardType: 'numeric', allowSecureCharacters: true},
  amount: {type: 'amount', keyboardType: 'numeric'},
  description: {number: true, multiline: true, inputStyles: {height: 150, textAlignVertical: 'top'}},
  password: {secureTextEntry: true, allowSecureCharacters: true},
};

/** A text, a number, an amount or a password, as a form of the bank asks for it. */
export class CustomBpmsTextInput extends FormField<BpmsInputValue, CustomBpmsTextInputProps, State> {
  /**
   * Only the bank's value needs `toShown`: an amount of "1234567" begins as "1,234,567". Later
   * texts come from the input as they are.
   */
  override state: State = {text: this.toShown(this.props.defaultValue ?? ''), isRevealed: false};

  /**
   * This is more than a read: it can set the field's error and change the state, so it belongs to
   * sending the form and not to rendering.
   */
  getValue = (): BpmsInputValue => {
    const {id, required, bpmsType} = this.props;
    const {text} = this.state;
    const answer = this.toAnswer(this.plain(text), this.props);
    // "12,5" may be meant as 12.5 or as 125. With a point, its commas stand between groups.
    const isAmbiguous =
      bpmsType === 'long' && (isUnclear(text) || (hasLooseComma(text) && !text.includes('.')));
    // Neither reading of an unclear number is sent: the answer becomes '' and the error points to
    // the field, while the typed text stays there to be corrected.
    if (isAmbiguous) this.setError(true, BPMS.VALIDATION_PATTERN);
    // An empty password isn't marked as tried. The next accepted change takes the mark away again.
    if (bpmsType === 'password' && text !== '') this.setState({isTried: true});
    return {id, required, value: isAmbiguous ? '' : answer, isSecure: bpmsType === 'password'};
  };

  override render() {
    const {type, bpmsType, placeholder, required, currency} = this.props;
    if (type === BPMS.CONSTANT) return this.renderReadOnly();
    // The order of the props matters: the look of the kind comes first and `inputProps` last, so
    // the latter win where both set the same one. Completeness is judged by the plain text,
    // without separators.
    return (
      <CustomTextInput
        {...LOOKS[bpmsType]}
        value={this.state.text}
        isComplete={isFullNumber(this.plain(this.state.text), this.props)}
        isTried={this.state.isTried}
        placeholder={placeholder}
        required={required}
        onChangeText={this.type}
        {...(bpmsType === 'amount' && {
          fractionDigit: Currencies[currency ?? ''],
          postfix: getCurrencyName(currency),
        })}
        {...this.inputProps}
      />
    );
  }

  private renderReadOnly() {
    const {bpmsType, placeholder, currency} = this.props;
    const {text, isRevealed} = this.state;
    // An empty amount falls through to the next line, so that no currency name stands there alone.
    if (bpmsType === 'amount' && text)
      return <ReadOnlyField label={placeholder} value={`${text} ${getCurrencyName(currency)}`} />;
    if (bpmsType !== 'password' || !text) return <ReadOnlyField label={placeholder} value={text} />;
    // The number of dots is fixed, so that it doesn't tell the length of the password.
    return (
      <ReadOnlyField label={placeholder} value={isRevealed ? text : '•'.repeat(8)}>
        <Touchable
          accessibilityLabel={i18n('general.more')}
          aria-expanded={isRevealed}
          hitSlop={12}
          onPress={() => this.setState({isRevealed: !isRevealed})}
        >
          <Icon icon={isRevealed ? Icons.openLock : Icons.lock} size={20} color={Colors.textDark} />
        </Touchable>
      </ReadOnlyField>
    );
  }

  /** The bank sends amounts as plain numbers: add the separators. */
  private toShown(text: string): string {
    return this.props.bpmsType === 'amount' ? separateNumberWithCommas(text) : text;
  }

  /** As it is sent: without the separators of a number, or what keyboards and copied texts add to other answers. */
  private plain(text: string): string {
    const {bpmsType} = this.props;
    // Spaces and marks may be part of a password, so it is neither trimmed nor changed.
    if (bpmsType === 'password') return text;
    // The amount "1,234,567" becomes "1234567". Texts and descriptions lose their marks and the
    // spaces at both ends, but keep those between words.
    return bpmsType === 'amount' || bpmsType === 'long' ? plainAmount(text) : withoutMarks(text).trim();
  }

  /**
   * Both texts are compared in their plain form, so separators don't count as typed characters. If
   * the change is refused, the state stays as it was and the input goes on showing the old text.
   */
  private readonly type = (text: string) => {
    if (this.mayStand(this.plain(text), this.plain(this.state.text), this.props))
      this.setState({text, isTried: false});
  };
}
