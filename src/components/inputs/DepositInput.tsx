import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {
  getDepositNumberFault,
  getDepositNumberParts,
  isDepositNumberReady,
  splitDepositNumber,
} from '../../util/depositNumber';
import {convertNumbersToEnglish, localizeNumbers} from '../../util/digits';
import {CustomTextInput} from './CustomTextInput';
import {NumberParts} from './NumberParts';
import {FieldTopLine} from './textInput/FieldTopLine';

export interface DepositField {
  focus(): void;
  getValue(): string;
  /** Returns false, and shows an error, if the number isn't valid. */
  isValid(): boolean;
}

/** The number consists of its parts joined by "-"; it is empty if nothing is typed. */
interface DepositInputProps {
  /** If absent, the field keeps the number itself. */
  value?: string;
  /** The initial number of a field without `value`. */
  initialValue?: string;
  onChangeText?: (number: string) => void;
  /** Called when the number is complete: the caller can load the owner. */
  onDepositNumberCompleted?: (number: string) => void;
  /** Called while the number isn't complete: the caller must remove the owner that it has loaded before. */
  setDepositInfo?: (info: undefined, ownerName: '') => void;
  placeholder?: string;
  error?: string;
  displayError?: boolean;
  ref?: Ref<DepositField>;
}

const LONGEST = 25;

/** A deposit number, with a field for each of its parts. */
export const DepositInput = ({
  value: given,
  initialValue = '',
  onChangeText,
  onDepositNumberCompleted,
  setDepositInfo,
  placeholder = i18n('transfer.depositNumber'),
  error,
  displayError,
  ref,
}: DepositInputProps) => {
  const [kept, keep] = useState(initialValue);
  const value = given ?? kept;
  const fields = useRef<(CustomTextInput | null)[]>([]);
  const lengths = getDepositNumberParts();
  const typed = value.split('-');
  const firstMissing = lengths.findIndex((length, index) => (typed[index] ?? '').length < length);
  useImperativeHandle(ref, () => ({
    focus: () => fields.current[Math.max(0, firstMissing)]?.focus(),
    getValue: () => value,
    isValid: () => {
      const fault = getDepositNumberFault(value);
      if (fault) showError(i18n('general.error'), i18n(fault));
      return fault === undefined;
    },
  }));
  const take = (number: string) => {
    keep(number);
    onChangeText?.(number);
    if (isDepositNumberReady(number)) onDepositNumberCompleted?.(number);
    else setDepositInfo?.(undefined, '');
  };

  if (lengths.length === 0)
    return (
      <CustomTextInput
        ref={field => void (fields.current[0] = field)}
        {...{value, placeholder, error, displayError}}
        number
        maxLength={LONGEST}
        onChangeText={text => take(convertNumbersToEnglish(text).replace(/\D/g, ''))}
      />
    );

  const change = (index: number, text: string) => {
    // Of several quick keys, only the last is drawn.
    const texts = fields.current.slice(0, lengths.length).map(field => field?.text ?? '');
    take(texts.some(Boolean) ? texts.join('-') : '');
    if (text === '') fields.current[index - 1]?.goOn();
    else if (index === lengths.length - 1 && text.length === lengths[index]) Keyboard.dismiss();
  };
  /** The whole number may be pasted into any of its fields. */
  const takeWhole = (text: string): boolean => {
    const whole = lengths.length > 1 && splitDepositNumber(text);
    if (!whole) return false;
    take(whole.join('-'));
    Keyboard.dismiss();
    return true;
  };
  const fault = displayError && error ? error : undefined;
  return (
    <View style={styles.field}>
      <FieldTopLine label={placeholder} labelVisible error={fault} />
      <NumberParts
        fields={fields}
        dash="-"
        style={styles.row}
        parts={lengths.map((length, index) => ({
          displayLabel: false,
          customLabel: `${placeholder} ${localizeNumbers(index + 1)}`,
          maxLength: length,
          value: typed[index] ?? '',
          takePasted: takeWhole,
          onChangeText: text => change(index, text),
          inputStyles: [styles.digits, fault !== undefined && styles.wrong],
        }))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: {marginTop: Spacing.tight},
  /** A number runs from left to right in every language. */
  row: {direction: 'ltr'},
  wrong: {borderColor: Colors.failedTextColor},
  digits: {textAlign: 'center', paddingHorizontal: 0},
});
