import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {Form} from '../../core/Form';
import type {CardProof} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import type {CustomTextInput} from './CustomTextInput';
import {NumberParts} from './NumberParts';

/** The month and the year that are printed on a card. */
export const CardExpiry = ({form}: {form: Pick<Form<CardProof>, 'field' | 'focus'>}) => {
  const fields = useRef<(CustomTextInput | null)[]>([]);
  const month = form.field('expireMonth');
  return (
    <NumberParts
      fields={fields}
      style={styles.expiry}
      parts={[
        {
          ...month,
          // Whoever types "06" over it doesn't mean 60.
          isComplete: /^[2-9]$/.test(month.value),
          number: true,
          maxLength: 2,
          placeholder: i18n('paymentScreen.month'),
          submitBehavior: 'submit',
          onSubmitEditing: () => form.focus('expireYear'),
        },
        {
          ...form.field('expireYear'),
          number: true,
          maxLength: 2,
          takesLast: true,
          placeholder: i18n('paymentScreen.year'),
          returnKeyType: 'done',
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  // Both on one line, also when one of them has an error above it.
  expiry: {alignItems: 'flex-end', gap: 10},
});
