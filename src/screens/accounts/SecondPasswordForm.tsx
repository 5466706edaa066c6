/*
 * Changes a card's second password in a sheet with two steps that share one form. The isChoosing
 * state decides which fields and buttons are shown, what is checked and whether confirming sends
 * anything. The first step collects the card's details and sends nothing; the second adds the new
 * password and sends both together. Faults in the details, found here or by the bank, lead back to
 * the first step with the input kept.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {FormSheet} from '../../components/forms/FormScreen';
import {CardInfo} from '../../components/inputs/CardInfo';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {useForm, type Faults} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showSuccess} from '../../core/overlays/show';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {findProofFault, knownProof, toSentProof, type CardProof} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {Services} from '../../server/Services';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {formatCardNumber} from '../../util/cards';

/**
 * The input of both steps: the card's details, and the new password with its repetition.
 */
interface Typed extends CardProof {
  newPin: string;
  repeated: string;
}

/**
 * Returns one fault at a time, in the order of the fields: an empty new password, an empty
 * repetition, then a difference between them. "1234" and "1235" put the fault on the repetition.
 * Length isn't judged here.
 */
const findFault = ({newPin, repeated}: Typed): Faults<Typed> | undefined => {
  if (newPin === '') return {newPin: i18n('validation.fillBlankInputs')};
  if (repeated === '') return {repeated: i18n('validation.fillBlankInputs')};
  return newPin === repeated ? undefined : {repeated: i18n('exceptions.login.invalid_repNewPassword_error')};
};

/**
 * Takes newPin out of the input and passes the rest through toSentProof before sending. The
 * repetition is still in that rest, but isn't among the fields picked for the request.
 */
const change = (pan: string, {newPin, ...proof}: Typed) => {
  const {pin, cvv2, expireMonth, expireYear} = toSentProof(proof);
  // The year comes first: "27" and "04" give "2704". If either is empty or absent, the result is
  // that empty value instead of half a date.
  const expireDate = expireYear && expireMonth && expireYear + expireMonth;
  return Services.changeCardSecondPassword({pan, pin, cvv2, expireDate, newPin});
};

/**
 * Asks first for the card's current password and details, then for the new password, twice. Closing the sheet discards
 * the input.
 */
export const SecondPasswordForm = ({card, sheet}: {card: CardItem; sheet: OpenModal}) => {
  // False while the card's details are asked for, true while the new password is chosen.
  const {pan} = card;
  const [isChoosing, setChoosing] = useState(false);
  const form = useForm({
    first: {...knownProof(card), newPin: '', repeated: ''},
    newPassword: ['newPin', 'repeated'],
    // In the second step the new password is checked first, and a fault there returns before the
    // details are looked at. The details are checked in both steps, with mayBeEmpty true in the
    // first and false in the second, so the second check can find a fault that the first let pass.
    check: typed => {
      const fault = isChoosing ? findFault(typed) : undefined;
      if (fault) return fault;
      const unproven = findProofFault(typed, {mayBeEmpty: !isChoosing});
      // Go back to the first step, where the wrong field is.
      if (Object.keys(unproven).length > 0) setChoosing(false);
      return unproven;
    },
    submit: isChoosing ? typed => change(pan, typed) : undefined,
    texts: 'exceptions.credentials',
    about: `second password ${pan}`,
    // Without a submit function, confirming the first step only moves on to the second. After the
    // second, the sheet is closed before the success message is shown.
    done: () => {
      if (!isChoosing) return setChoosing(true);
      sheet.close();
      showSuccess('', i18n('changeSecondPassword.changeSecondPasswordSuccess'));
    },
    failed: ({key}) => {
      // Back to the current one: whoever confirmed the new one again would have the card blocked.
      if (key === 'invalid_credential_error') setChoosing(false);
    },
    // If the password has changed, a second try would be made with a wrong one.
    unanswered: () => sheet.close(),
    refusals: {
      // The bank doesn't say which of the two, and only it knows how long they have to be.
      validation_error: {text: 'changeSecondPassword.refusedPassword'},
      invalid_credential_error: {
        field: 'pin',
        // The bank doesn't say which of the details is wrong.
        text: CardUtils.cvv2AndExpDateIsEnable()
          ? 'exceptions.cardProof.validation_error'
          : 'exceptions.login.invalid_old_password_error',
      },
    },
    sheet,
  });

  // Builds either of the two password inputs. The field name ties the input to its value in the
  // form, so the names must match those in Typed.
  const newPassword = (field: 'newPin' | 'repeated', label: TextKey) => (
    <CustomTextInput
      {...form.field(field)}
      keyboardType="number-pad"
      secureTextEntry
      number
      maxLength={12}
      placeholder={i18n(label)}
    />
  );

  // The second button goes back in the second step and closes the sheet in the first. Going back
  // changes only the step, so whatever was typed is still in the form.
  return (
    <FormSheet
      leadsOn={!isChoosing}
      form={form}
      button={isChoosing ? undefined : i18n('general.continue')}
      buttonLabel={AccessibilityLabels.MAIN_BUTTON}
      other={
        isChoosing
          ? {title: i18n('general.back'), onPress: () => setChoosing(false)}
          : {title: i18n('general.cancel'), onPress: () => sheet.close()}
      }
    >
      <View style={styles.card}>
        <Icon icon={Icons.cardSecondPassword} size={25} color={CustomerColors.primary} />
        <CustomText fontWeight="bold" style={styles.number}>
          {Constants.LTR_CHAR + formatCardNumber(pan)}
        </CustomText>
      </View>
      {isChoosing ? (
        <>
          {newPassword('newPin', 'changeSecondPassword.newPassword')}
          {newPassword('repeated', 'changeSecondPassword.retypeNewPassword')}
        </>
      ) : (
        <CardInfo form={form} pan={pan} onlyStaticPin />
      )}
    </FormSheet>
  );
};

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10},
  number: {flexShrink: 1},
});
