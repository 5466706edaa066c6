import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Form} from '../../core/Form';
import type {CardProof} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import {convertNumbersToEnglish} from '../../util/digits';
import {CustomTextInput} from './CustomTextInput';

/** The month and the year that are printed on a card. */
export const CardExpiry = ({form}: {form: Pick<Form<CardProof>, 'field' | 'focus'>}) => {
  const month = form.field('expireMonth');
  const year = form.field('expireYear');
  const inputs = useRef<Partial<Record<'month' | 'year', CustomTextInput | null>>>({});
  const goToYear = () => form.focus('expireYear');
  /** Quick keys still arrive in the month after its second digit. */
  const takeForYear = (text: string): boolean => {
    const [, monthDigits = '', added = ''] = /^(\d\d)(\d\d?)$/.exec(convertNumbersToEnglish(text)) ?? [];
    const yearDigits = year.value.length === 1 ? year.value + added : added;
    if (added === '' || yearDigits.length > 2) return false;
    inputs.current.year?.goOnFrom(yearDigits);
    month.onChangeText(monthDigits);
    year.onChangeText(yearDigits);
    goToYear();
    return true;
  };
  /** The cursor goes on to the year by itself, so that a mistake in the month is noticed there. */
  const deleteInMonth = () => {
    const shorter = month.value.slice(0, -1);
    inputs.current.month?.goOnFrom(shorter);
    month.onChangeText(shorter);
    form.focus('expireMonth');
  };
  return (
    <View style={styles.expiry}>
      <CustomTextInput
        {...month}
        ref={input => {
          inputs.current.month = input;
          month.ref(input);
        }}
        takePasted={takeForYear}
        // Whoever types "06" over it doesn't mean 60.
        isComplete={/^[2-9]$/.test(month.value)}
        keyboardType="number-pad"
        number
        maxLength={2}
        placeholder={i18n('paymentScreen.month')}
        onChangeText={text => {
          month.onChangeText(text);
          if (text.length === 2) goToYear();
        }}
        submitBehavior="submit"
        onSubmitEditing={goToYear}
        backgroundStyles={styles.half}
      />
      <CustomTextInput
        {...year}
        ref={input => {
          inputs.current.year = input;
          year.ref(input);
        }}
        onDeleteBefore={deleteInMonth}
        keyboardType="number-pad"
        number
        maxLength={2}
        takesLast
        placeholder={i18n('paymentScreen.year')}
        returnKeyType="done"
        backgroundStyles={styles.half}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Both on one line, also when one of them has an error above it.
  expiry: {flexDirection: 'row', alignItems: 'flex-end', gap: 10},
  half: {flex: 1, minWidth: 0},
});
