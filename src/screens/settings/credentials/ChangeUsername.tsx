import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {BaseScreen} from '../../../core/BaseScreen';
import {getBiometricIconAndTitle} from '../../../domain/biometrics/sensor';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {replaceNamedPlaceholders} from '../../../util/placeholders';
import {ChangeForm} from './ChangeForm';
import {endBiometricLogin} from './endBiometricLogin';

const REFUSALS = {
  invalid_credential_error: 'exceptions.login.invalid_old_username_error',
  duplicate_entity_error: 'exceptions.signup.duplicate_entity_error',
} as const;

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangeUsername': undefined;
  }
}

/** The name of the login. */
export class ChangeUsername extends BaseScreen {
  /** Without outer blanks: the login takes none, and keyboards add one behind a word. */
  private typed = {currentUserName: '', newUserName: ''};

  override render() {
    return (
      <ChangeForm
        accessibilityLabel={AccessibilityLabels.CHANGE_USERNAME_SCREEN}
        help={i18n('login.enterChangeUsernameInfo')}
        buttonTitle={i18n('login.changeUsername')}
        findFault={this.findFault}
        change={this.changeUsername}
        refusals={REFUSALS}
      >
        <CustomTextInput
          accessibilityLabel={AccessibilityLabels.CURRENT_USERNAME}
          placeholder={i18n('login.oldUsername')}
          icon={Icons.user}
          required
          onChangeText={name => (this.typed.currentUserName = name.trim())}
        />
        <CustomTextInput
          accessibilityLabel={AccessibilityLabels.NEW_USERNAME}
          placeholder={i18n('login.newUsername')}
          icon={Icons.user}
          required
          onChangeText={name => (this.typed.newUserName = name.trim())}
        />
      </ChangeForm>
    );
  }

  private readonly findFault = () => {
    const {currentUserName, newUserName} = this.typed;
    if (!currentUserName || !newUserName) return 'validation.fillBlankInputs';
    return currentUserName === newUserName ? 'login.newSameUsername' : undefined;
  };

  private readonly changeUsername = async (): Promise<string> => {
    const {currentUserName, newUserName} = this.typed;
    const customer = SessionManager.getLoginParams();
    await Services.changeUsername({currentUserName, newUserName});
    // Another customer may have logged in since.
    if (customer && SessionManager.getLoginParams() === customer)
      GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: {...customer, username: newUserName}});
    this.typed = {currentUserName: '', newUserName: ''};
    const success = i18n('login.changeUsernameSuccess');
    const sensor = await endBiometricLogin();
    if (!sensor) return success;
    const {biometricTitle: biometricType} = getBiometricIconAndTitle(sensor);
    const end = replaceNamedPlaceholders(i18n('exceptions.biometrics.sensorDeactivated'), {biometricType});
    return `${success}\n${end}`;
  };
}
