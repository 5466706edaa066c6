import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {getBiometricIconAndTitle, type BiometricInfo} from '../../domain/biometrics/sensor';
import {findUnlockSensor} from '../../domain/otp/biometricUnlock';
import {readPassword} from '../../domain/otp/password';
import {i18n} from '../../i18n/i18n';
import {beginProof} from '../../platform/presence';
import {CustomButton} from '../basics/CustomButton';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {UnlockPopup} from './UnlockPopup';

interface OtpUnlockProps {
  onUnlocked: () => void;
  /** Called if there is no password: the generator was never set up here, or has been reset. */
  onMissing: () => void;
}

/** Opens the generator of one-time passwords, with its own password or by fingerprint or face. */
export const OtpUnlock = ({onUnlocked, onMissing}: OtpUnlockProps) => {
  const [password, setPassword] = useState('');
  const [isTried, setTried] = useState(false);
  const [sensor, setSensor] = useState<BiometricInfo>();
  const [popupVisible, setPopupVisible] = useState(false);
  const hidePopup = () => setPopupVisible(false);
  useEffect(() => {
    void findUnlockSensor().then(found => {
      setSensor(found);
      setPopupVisible(found !== undefined);
    });
  }, []);

  const confirm = async () => {
    if (password === '') return;
    setTried(true);
    const completeProof = beginProof('generator');
    const expected = await readPassword().catch(() => undefined);
    if (!expected) onMissing();
    else if (password === expected) {
      completeProof();
      onUnlocked();
    } else showError('', i18n('paymentScreen.invalidOtpLoginPassword'));
  };

  const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(sensor?.type);
  const sensorButton = {
    icon: biometricIcon,
    accessibilityLabel: biometricTitle,
    onPress: () => setPopupVisible(true),
  };
  return (
    <View style={styles.row}>
      <CustomTextInput
        value={password}
        isTried={isTried}
        onChangeText={typed => {
          setPassword(typed);
          setTried(false);
        }}
        placeholder={i18n('paymentScreen.otpLoginPassword')}
        keyboardType="number-pad"
        secureTextEntry
        number
        maxLength={15}
        onSubmitEditing={confirm}
        buttons={sensor && [sensorButton]}
        backgroundStyles={styles.password}
      />
      <CustomButton
        secondary
        title={i18n('general.confirm')}
        onPress={confirm}
        backgroundStyles={styles.confirm}
      />
      <UnlockPopup
        visible={popupVisible}
        onUnlocked={onUnlocked}
        onDisabled={() => setSensor(undefined)}
        onClose={hidePopup}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 8},
  password: {flex: 1, minWidth: 0},
  confirm: {minWidth: 84, minHeight: 45, margin: 0},
});
