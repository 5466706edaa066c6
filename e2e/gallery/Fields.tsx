/*
 * Draws text inputs in many settings: plain, secret, amount, card, multiline, with an error and
 * read-only. The `Field` wrapper holds the text of each editable input, while two inputs are used
 * without it, one read-only and one with only a default value. Presses on the extra buttons and on
 * the read-only input go to one shared counter in the status line.
 */
import {useState} from 'react';
import {CustomText} from '../../src/components/basics/CustomText';
import {CustomTextInput} from '../../src/components/inputs/CustomTextInput';
import type {CustomTextInputProps} from '../../src/components/inputs/textInput/props';
import {i18n} from '../../src/i18n/i18n';
import {Icons} from '../../src/theme/Icons';

/**
 * Makes a controlled input out of plain props. `value`, `onChangeText` and `onClearButtonPress`
 * come after the spread, so they replace those of the caller: the amount field starts with
 * "12,500,000" and follows its own state from then on.
 */
const Field = (props: CustomTextInputProps) => {
  // Read on the first render only; a later change of `props.value` does not reach the text.
  const [text, setText] = useState(props.value ?? '');
  return (
    <CustomTextInput {...props} value={text} onChangeText={setText} onClearButtonPress={() => setText('')} />
  );
};

export const Fields = () => {
  const [presses, setPresses] = useState(0);
  // The updater form counts from the latest state, so two presses before a redraw turn 0 into 2.
  const press = () => setPresses(count => count + 1);
  const longText = i18n('billPaymentScreen.neverAskAgain');
  return (
    <>
      <CustomText role="status">{presses}</CustomText>
      <Field placeholder={i18n('login.username')} icon={Icons.user} required clearButton />
      <Field placeholder={i18n('login.password')} icon={Icons.lock} secureTextEntry allowSecureCharacters />
      <Field
        placeholder={i18n('transfer.amount')}
        type="amount"
        keyboardType="numeric"
        maxLength={19}
        value="12,500,000"
        postfix={i18n('currency.IRR')}
        clearButton
      />
      <Field
        placeholder={i18n('transfer.destinationCard')}
        type="card"
        keyboardType="numeric"
        maxLength={16}
        value="6037991122334455"
        buttons={[{icon: Icons.scan, onPress: press, accessibilityLabel: 'scan'}]}
        clearButton
      />
      <Field placeholder={i18n('login.nationalCode')} keyboardType="numeric" maxLength={10} required />
      <Field
        placeholder={longText}
        customLabel={longText}
        value={longText}
        clearButton
        displayError
        error={i18n('validation.fillBlankInputs')}
      />
      <Field placeholder={longText} required icon={Icons.identity} postfix={i18n('currency.IRR')} />
      <CustomTextInput
        placeholder={i18n('transfer.card')}
        value="6037991122334455"
        number
        editable={false}
        onPress={press}
        buttons={[{icon: Icons.down, onPress: press, accessibilityLabel: 'open'}]}
      />
      <CustomTextInput placeholder={i18n('general.search')} defaultValue="abc" displayLabel={false} />
      <Field
        placeholder={i18n('general.note')}
        multiline
        allowSecureCharacters
        value={`${longText} ${longText}`}
      />
    </>
  );
};
