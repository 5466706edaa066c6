import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {
  getDepositNumberFault,
  getDepositNumberParts,
  isDepositNumberReady,
  splitDepositNumber,
} from '../../util/depositNumber';
import {convertNumbersToEnglish, localizeNumbers} from '../../util/digits';
import {CustomText} from '../basics/CustomText';
import {CustomTextInput} from './CustomTextInput';
import {insertedText, isOneKey} from './textInput/caret';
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
const DIGIT_WIDTH = 20;
const LEAST_WIDTH = 44;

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
  /** The part that the customer has just emptied. */
  const emptied = useRef<number>(undefined);
  const lengths = getDepositNumberParts();
  const typed = value.split('-');
  const parts = lengths.map((_, index) => typed[index] ?? '');
  const firstMissing = parts.findIndex((part, index) => part.length < (lengths[index] ?? 0));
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

  /** Sets a part, and perhaps those behind it. The cursor goes on from the last one. */
  const change = (index: number, ...texts: string[]) => {
    const set = texts.map(text => convertNumbersToEnglish(text).replace(/\D/g, ''));
    const changed = parts.map((other, place) => set[place - index] ?? other);
    take(changed.some(Boolean) ? changed.join('-') : '');
    const last = index + set.length - 1;
    const part = changed[last] ?? '';
    emptied.current = part === '' ? last : undefined;
    if (part === '') fields.current[last - 1]?.focus();
    else if (part.length < (lengths[last] ?? 0)) fields.current[last]?.focus();
    else if (last < lengths.length - 1) fields.current[last + 1]?.focus();
    else Keyboard.dismiss();
  };
  /** The whole number may be pasted into any of its fields. */
  const takeWhole = (text: string): boolean => {
    const whole = lengths.length > 1 && splitDepositNumber(text);
    if (!whole) return false;
    take(whole.join('-'));
    Keyboard.dismiss();
    return true;
  };
  /**
   * Once a part is emptied, the cursor stands in the one before it; and quick keys still arrive in a part that they have
   * completed. Both mean the next part.
   */
  const takeForNext = (index: number, text: string, whole: string): boolean => {
    const [part = '', next = ''] = parts.slice(index);
    const [length = 0, nextLength = 0] = lengths.slice(index);
    const isQuick = text.startsWith(part) && text.length > length;
    const isBack = emptied.current === index + 1 && isOneKey(part, whole);
    const added = isQuick ? text.slice(length) : isBack ? insertedText(part, whole) : '';
    const longer = next.length < nextLength ? next + added : added;
    if (added === '' || longer.length > nextLength) return false;
    if (isQuick) fields.current[index + 1]?.goOnFrom(longer);
    change(index, isQuick ? text.slice(0, length) : part, longer);
    return true;
  };
  /** The cursor goes on by itself, so that a mistake in the last digit of a part is noticed in the next. */
  const deleteBefore = (index: number) => {
    const shorter = parts[index - 1]?.slice(0, -1);
    if (shorter === undefined) return;
    fields.current[index - 1]?.goOnFrom(shorter);
    change(index - 1, shorter);
  };
  const fault = displayError && error ? error : undefined;
  return (
    <View style={styles.field}>
      <FieldTopLine label={placeholder} labelVisible error={fault} />
      <View
        style={styles.row}
        onStartShouldSetResponderCapture={() => {
          emptied.current = undefined;
          return false;
        }}
      >
        {lengths.map((length, index) => (
          <View
            key={index}
            style={[styles.part, {flexGrow: length, flexBasis: Math.max(length * DIGIT_WIDTH, LEAST_WIDTH)}]}
          >
            {index > 0 && <CustomText style={styles.dash}>-</CustomText>}
            <CustomTextInput
              ref={field => void (fields.current[index] = field)}
              keyboardType="number-pad"
              displayLabel={false}
              customLabel={`${placeholder} ${localizeNumbers(index + 1)}`}
              maxLength={length}
              value={parts[index]}
              takePasted={(text, whole) => takeWhole(text) || takeForNext(index, text, whole)}
              onChangeText={text => change(index, text)}
              onDeleteBefore={() => deleteBefore(index)}
              backgroundStyles={styles.digitsBox}
              inputStyles={[styles.digits, fault !== undefined && styles.wrong]}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: {marginTop: Spacing.tight},
  /** A number runs from left to right in every language. */
  row: {direction: 'ltr', flexDirection: 'row'},
  part: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: LEAST_WIDTH},
  dash: {...Typography.title, width: 12, textAlign: 'center'},
  digitsBox: {flex: 1, minWidth: 0},
  wrong: {borderColor: Colors.failedTextColor},
  digits: {textAlign: 'center', paddingHorizontal: 0},
});
