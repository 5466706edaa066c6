import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CardInfo} from '../../components/inputs/CardInfo';
import {CustomText} from '../../components/basics/CustomText';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {Icon} from '../../components/basics/Icon';
import {Notification} from '../../components/overlays/Notification';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {formatCardNumber} from '../../util/cards';

export type SecondPasswordChange = Parameters<typeof CardUtils.changeCardSecondPassword>[0];

interface SecondPasswordFormProps {
  pan: string;
  /** Further presses do nothing until the promise that it returns has ended. */
  onConfirm: (change: SecondPasswordChange) => unknown;
  onCancel: () => void;
}

const NOTHING = {pin: '', cvv2: '', expireMonth: '', expireYear: '', newPin: '', repeated: ''};

/** First what the owner of the card knows, then the new password, twice. What is typed lives as long as the form. */
export const SecondPasswordForm = ({pan, onConfirm, onCancel}: SecondPasswordFormProps) => {
  const [typed, setTyped] = useState(NOTHING);
  const [isChoosing, setChoosing] = useState(false);
  const cardInfo = useRef<CardInfo>(null);
  const notice = useRef<Notification>(null);
  const set = (field: keyof typeof NOTHING) => (value: string) =>
    setTyped(current => ({...current, [field]: value}));

  const goOn = () => {
    const info = cardInfo.current?.read({mayBeEmpty: true});
    if (!info) return;
    if ('fault' in info) return notice.current?.show('error', info.fault);
    setTyped(current => ({...current, ...info}));
    setChoosing(true);
  };

  const confirm = () => {
    const {pin, cvv2, expireMonth, expireYear, newPin, repeated} = typed;
    const hasPrinted = CardUtils.cvv2AndExpDateIsEnable();
    const needed = [pin, newPin, repeated, ...(hasPrinted ? [cvv2, expireMonth, expireYear] : [])];
    if (!needed.every(Boolean)) notice.current?.show('error', i18n('validation.fillBlankInputs'));
    else if (newPin !== repeated)
      notice.current?.show('error', i18n('exceptions.login.invalid_repNewPassword_error'));
    else
      return onConfirm({pan, pin, newPin, ...(hasPrinted && {cvv2, expireDate: expireYear + expireMonth})});
  };

  const newPassword = (field: 'newPin' | 'repeated', label: TextKey) => (
    <CustomTextInput
      keyboardType="numeric"
      secureTextEntry
      number
      maxLength={12}
      placeholder={i18n(label)}
      value={typed[field]}
      onChangeText={set(field)}
    />
  );

  return (
    <View style={styles.form}>
      <View style={styles.card}>
        <Icon icon={Icons.cardSecondPassword} size={25} color={CustomerColors.primary} />
        <CustomText fontWeight="bold">{Constants.LTR_CHAR + formatCardNumber(pan)}</CustomText>
      </View>
      {isChoosing ? (
        <>
          {newPassword('newPin', 'changeSecondPassword.newPassword')}
          {newPassword('repeated', 'changeSecondPassword.retypeNewPassword')}
        </>
      ) : (
        <CardInfo
          ref={cardInfo}
          pan={pan}
          {...typed}
          onlyStaticPin
          onPinChange={set('pin')}
          onCvv2Change={set('cvv2')}
          onExpireMonthChange={set('expireMonth')}
          onExpireYearChange={set('expireYear')}
        />
      )}
      {isChoosing ? (
        <ActionButtons
          accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
          onPress={confirm}
          other={{title: i18n('general.back'), onPress: () => setChoosing(false)}}
        />
      ) : (
        <ActionButtons
          title={i18n('general.continue')}
          accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
          onPress={goOn}
          other={{title: i18n('general.cancel'), onPress: onCancel}}
        />
      )}
      <Notification ref={notice} />
    </View>
  );
};

const styles = StyleSheet.create({
  form: {padding: 15},
  card: {flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10},
});
