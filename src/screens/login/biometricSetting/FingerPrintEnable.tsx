/*
 * Shows whether the login by fingerprint or face is on and lets the customer change it. On
 * mounting, the screen looks for stored credentials and asks about the sensor; a failure of the
 * sensor leaves the switch off, disabled and explained. Switching off shows at once and is undone
 * if the removal fails. Switching on takes the opposite order: a sheet asks for the password, the
 * bank has to accept it, the credentials are stored, and only then does the switch move.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {carryOut} from '../../../core/carryOut';
import {
  disableFingerPrint,
  enableFingerPrint,
  findBiometricUsername,
} from '../../../domain/biometrics/credentials';
import {getBiometricIconAndTitle, getBiometricInfo} from '../../../domain/biometrics/sensor';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import type {BiometricFailure} from '../../../platform/biometrics';
import type {SensorType} from '../../../platform/biometrics/types';
import {OnceSeen} from '../../../platform/reach';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {PasswordCheck} from './PasswordCheck';

interface State {
  isOn: boolean;
  /**
   * Undefined until `findOut` has finished; the texts speak of a fingerprint until then.
   */
  sensor?: SensorType;
  /** Why the sensor can't be used. */
  problem?: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FingerPrintEnable': undefined;
  }
}

/** Switches the login by fingerprint or face on and off. */
export class FingerPrintEnable extends BaseScreen<object, State> {
  /**
   * Starts as off, so a customer with stored credentials sees the switch turn on shortly after
   * mounting.
   */
  override state: State = {isOn: false};
  private readonly username = SessionManager.getLoginParams()?.username ?? '';

  override componentDidMount() {
    void this.findOut();
  }

  override render() {
    const {isOn, sensor, problem} = this.state;
    const {biometricIcon} = getBiometricIconAndTitle(sensor);
    const label = i18n(isOn ? 'login.active' : 'login.deActive');
    return (
      <ScreenView paddingHorizontal={0}>
        <View style={styles.band}>
          <CustomText style={styles.label}>{label}</CustomText>
          <OnceSeen>
            <OnOffSwitch
              accessibilityLabel={this.text('login.faceIDAuthentication', 'login.fingerprintAuthentication')}
              disabled={problem !== undefined}
              value={isOn}
              onValueChange={() => (isOn ? this.switchOff() : this.askForPassword())}
            />
          </OnceSeen>
        </View>
        <View style={styles.explanation}>
          <Icon icon={biometricIcon} size={60} color={isOn ? CustomerColors.primary : Colors.darkGray} />
          <CustomText style={styles.text}>
            {problem ?? this.text('login.faceIDInfo', 'login.fingerPrintInfo')}
          </CustomText>
        </View>
      </ScreenView>
    );
  }

  private text(forFace: TextKey, forFinger: TextKey): string {
    return i18n(this.state.sensor === 'Face ID' ? forFace : forFinger);
  }

  private async findOut(): Promise<void> {
    const isOn = (await findBiometricUsername()) !== undefined;
    try {
      const {type: sensor} = await getBiometricInfo();
      this.setState({isOn, sensor});
    } catch (failure) {
      // The name of the failure completes the key of its text: a failure named `x` on a face
      // sensor gives `exceptions.biometrics.faceID.x`. Without a known sensor the texts for
      // fingerprints are used.
      const {type: sensor, name} = failure as BiometricFailure;
      const section = sensor === 'Face ID' ? 'faceID' : 'fingerprint';
      // Off even if credentials are stored, since they are of no use without the sensor. Setting
      // `problem` also disables the switch.
      this.setState({isOn: false, sensor, problem: i18n(`exceptions.biometrics.${section}.${name}`)});
    }
  }

  private switchOff(): Promise<void> {
    // Set before the removal has ended, so that the switch reacts to the tap; `failed` sets it
    // back.
    this.setState({isOn: false});
    return carryOut(disableFingerPrint, {
      done: () => this.showSuccess('', this.text('login.faceIDDisabled', 'login.fingerPrintDisabled')),
      failed: () => this.setState({isOn: true}),
    });
  }

  private askForPassword(): void {
    // Belongs to one opening of the sheet: `activate` and `onClose` share it through their
    // closures, so a late answer for a closed sheet isn't mistaken for one to a sheet opened after
    // it.
    let isOpen = true;
    /** Does nothing more once the sheet is closed, even if the bank accepts the password. */
    const activate = async (password: string) => {
      try {
        // Serves to check the password; what the bank returns isn't used here.
        await Services.login({username: this.username, password});
        // The answer may arrive after the customer has closed the sheet. Without this check their
        // password would be stored although they had given up.
        if (!isOpen) return;
        await enableFingerPrint(this.username, password);
        this.setState({isOn: true});
      } catch (error) {
        // An open sheet shows the error through its form. After closing, nobody is waiting for it,
        // so it is dropped.
        if (isOpen) throw error;
      }
    };
    this.showModal({
      title: this.text('login.faceIDEnable', 'login.fingerPrintEnable'),
      bottomSheet: true,
      closeOnBackdropClick: false,
      innerView: sheet => <PasswordCheck username={this.username} sheet={sheet} activate={activate} />,
      onClose: () => {
        isOpen = false;
      },
    });
  }
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: Spacing.edge,
    backgroundColor: Colors.gray,
  },
  label: {fontSize: 14, color: Colors.textDark},
  explanation: {alignItems: 'center', gap: 24, padding: 40},
  text: {...Typography.text, textAlign: 'center', color: Colors.textDark2},
});
