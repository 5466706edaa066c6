import {StyleSheet, View} from 'react-native';
import {BaseComponent} from '../../core/BaseComponent';
import {BiometricUtils} from '../../domain/biometrics/BiometricUtils';
import {getBiometricIconAndTitle, type BiometricInfo} from '../../domain/biometrics/sensor';
import {i18n} from '../../i18n/i18n';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {CustomButton} from '../basics/CustomButton';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {FingerprintPopup} from './FingerprintPopup';

interface OtpUnlockProps {
  onUnlocked: () => void;
  /** There is no password: the generator was never set up here, or has been reset. */
  onMissing: () => void;
}

interface State {
  password: string;
  /** Present when the generator may be opened with it. */
  sensor?: BiometricInfo;
  popupVisible: boolean;
}

/** Opens the generator of one-time passwords, with its own password or by fingerprint or face. */
export class OtpUnlock extends BaseComponent<OtpUnlockProps, State> {
  override state: State = {password: '', popupVisible: false};

  override componentDidMount() {
    void this.offerSensor();
  }

  override render() {
    const {password, sensor, popupVisible} = this.state;
    const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(sensor?.type);
    const sensorButton = {icon: biometricIcon, accessibilityLabel: biometricTitle, onPress: this.showPopup};
    return (
      <View style={styles.row}>
        <CustomTextInput
          value={password}
          onChangeText={text => this.setState({password: text})}
          placeholder={i18n('paymentScreen.otpLoginPassword')}
          keyboardType="numeric"
          secureTextEntry
          number
          maxLength={15}
          onSubmitEditing={this.confirm}
          buttons={sensor && [sensorButton]}
          backgroundStyles={styles.password}
        />
        <CustomButton
          secondary
          title={i18n('general.confirm')}
          onPress={this.confirm}
          backgroundStyles={styles.confirm}
        />
        <FingerprintPopup
          visible={popupVisible}
          onAuthenticateSuccess={this.props.onUnlocked}
          onAttemptFailure={this.hidePopup}
          handlePopupDismissed={this.hidePopup}
        />
      </View>
    );
  }

  private readonly showPopup = () => this.setState({popupVisible: true});
  private readonly hidePopup = () => this.setState({popupVisible: false});

  private async offerSensor() {
    try {
      const sensor = await BiometricUtils.getBiometricInfo();
      const isEnabled = await storage.getItem(ASYNC_STORAGE_KEYS.OTP.BIOMETRIC_LOGIN_ENABLE);
      if (isEnabled === 'true') this.setState({sensor, popupVisible: true});
    } catch {
      // Without a sensor the password opens it.
    }
  }

  private readonly confirm = async () => {
    const {password} = this.state;
    if (password === '') return;
    const expected = await KeyStoreUtils.get(KEY_STORE_ITEMS.OTP_LOGIN_PASSWORD).catch(() => undefined);
    if (!expected) this.props.onMissing();
    else if (password === expected) this.props.onUnlocked();
    else this.showError('', i18n('paymentScreen.invalidOtpLoginPassword'));
  };
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 8},
  password: {flex: 1, minWidth: 0},
  confirm: {minWidth: 84, minHeight: 45, margin: 0},
});
