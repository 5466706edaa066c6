/*
 * Lets the customer change the generator's password and switch biometric unlock on or off. After
 * mounting, the sensor and the stored setting are read together into the state, and the biometric
 * row is drawn from it. A change of the switch goes to enableBiometricUnlock first and reaches the
 * state only when that has succeeded. The password row hands over to askForNewPassword and touches
 * no state here.
 */
import configuration from 'build/configuration';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {OnOffSwitch} from '../../components/inputs/OnOffSwitch';
import {BaseScreen} from '../../core/BaseScreen';
import {showError, showInfo} from '../../core/overlays/show';
import {
  appHasBiometricFeature,
  biometricOffer,
  getBiometricIconAndTitle,
  getBiometricInfo,
  textOfFailure,
  type BiometricInfo,
} from '../../domain/biometrics/sensor';
import {enableBiometricUnlock, isBiometricUnlockEnabled} from '../../domain/otp/biometricUnlock';
import {getOtpName} from '../../domain/otp/names';
import {i18n} from '../../i18n/i18n';
import {OnceSeen} from '../../platform/reach';
import {appIsOtp} from '../../store/build';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {listRow} from '../../theme/listRow';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {replacePlaceholders} from '../../util/placeholders';
import {OptionButton, OptionIcon} from './activation/OptionButton';
import {askForNewPassword} from './settings/askForNewPassword';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpSettingsScreen': undefined;
  }
}

interface State {
  /** Absent if the phone has no usable sensor. */
  sensor?: BiometricInfo;
  /**
   * The value the switch shows: first the stored setting, then the last change that succeeded.
   */
  isBiometricLoginEnable: boolean;
}

/** Changes the generator's password, and whether fingerprint or face open it. */
export class OtpSettingsScreen extends BaseScreen<object, State> {
  override state: State = {isBiometricLoginEnable: false};

  override componentDidMount() {
    // Not awaited, so the screen appears at once without the biometric row, which follows when the
    // answers are in.
    void this.initBiometric();
  }

  override render() {
    // Used twice: as the text of the row and as the title passed to askForNewPassword.
    const title = replacePlaceholders(i18n('otp.settingsScreen.changeOtpLoginPassword'), getOtpName());
    return (
      <ScreenView
        subTitle={i18n('otp.settingsScreen.subTitle')}
        subTitleIcon={Icons.setting}
        hasMargin={false}
        paddingHorizontal={0}
      >
        <OptionButton icon={Icons.lock} title={title} onPress={() => askForNewPassword(title)} />
        {this.renderBiometric()}
        {appIsOtp() && (
          <CustomText style={styles.version}>
            {`${i18n('general.appVersion')} ${localizeNumbers(configuration.APP_VERSION_NAME)}`}
          </CustomText>
        )}
      </ScreenView>
    );
  }

  private renderBiometric() {
    const {sensor, isBiometricLoginEnable} = this.state;
    // The sensor is absent while the reading runs and stays so if it fails, so the row is missing
    // in both cases. An app without the biometric feature never shows it.
    if (!sensor || !appHasBiometricFeature()) return null;
    const label = biometricOffer(sensor.title);
    return (
      <View style={styles.row}>
        <OptionIcon icon={getBiometricIconAndTitle(sensor.type).biometricIcon} />
        <CustomText fontWeight="bold" style={styles.label}>
          {label}
        </CustomText>
        <OnceSeen>
          <OnOffSwitch
            accessibilityLabel={label}
            value={isBiometricLoginEnable}
            onValueChange={this.onBiometricValueChange}
          />
        </OnceSeen>
      </View>
    );
  }

  /**
   * Each question has its own fallback: a failed search for the sensor hides the row, while a
   * failed reading of the setting shows the switch as off. Both results are set in one step, so
   * the row doesn't appear with the initial false before the stored setting is known.
   */
  private async initBiometric(): Promise<void> {
    const sensor = await getBiometricInfo().catch(() => undefined);
    const isBiometricLoginEnable = await isBiometricUnlockEnabled().catch(() => false);
    this.setState({sensor, isBiometricLoginEnable});
  }

  /**
   * The order matters: if the unlock can't be changed, setState is skipped. Turning the switch on
   * from false and failing leaves the value at false, with the reason shown as an error.
   */
  private readonly onBiometricValueChange = async (isWanted: boolean): Promise<void> => {
    try {
      await enableBiometricUnlock(isWanted);
      this.setState({isBiometricLoginEnable: isWanted});
      showInfo('', i18n('otp.settingsScreen.settingChanges'));
    } catch (failure) {
      showError(i18n('general.error'), textOfFailure(failure));
    }
  };
}

const styles = StyleSheet.create({
  row: listRow,
  label: {...Typography.choice, flex: 1, color: Colors.textDark},
  version: {...Typography.caption, padding: Spacing.edge, textAlign: 'center', color: Colors.textDark2},
});
