/*
 * Draws the form that changes the user name, and carries out the change. Both names are cleaned
 * for the check and again for the request, so the two work on the same text. Once the bank has
 * accepted, `change` goes on to the stored login data and the biometric login, and builds the
 * message for the customer. The form hands that message to `tell`, which shows it as a notice and
 * keeps it as the help text while the fields are empty.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormScreen} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {sendCredentials} from '../../../components/login/sendCredentials';
import {useForm} from '../../../core/Form';
import {NEW_CREDENTIALS} from '../../../core/signIn/session';
import {endBiometricLogin} from '../../../domain/biometrics/endBiometricLogin';
import {getBiometricIconAndTitle} from '../../../domain/biometrics/sensor';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {replaceNamedPlaceholders} from '../../../util/placeholders';
import {cleanUsername} from '../../../util/texts';
import {useChangeTold} from './useChangeTold';

/**
 * Serves as the form's first values and, through `typeof`, as the type of the names.
 */
const NOTHING_TYPED = {currentUserName: '', newUserName: ''};

/**
 * Returns a new object and leaves the typed values alone, so cleaning does not alter what stands
 * in the fields. With `sara.m ` typed, the request carries `sara.m`.
 */
const clean = ({currentUserName, newUserName}: typeof NOTHING_TYPED) => ({
  currentUserName: cleanUsername(currentUserName),
  newUserName: cleanUsername(newUserName),
});

/** Resolves with the text that the customer reads after the change. */
const change = async (names: typeof NOTHING_TYPED): Promise<string> => {
  const customer = SessionManager.getLoginParams();
  // Has to come before the steps below: if the request is rejected, the login data and the
  // biometric credentials stay as they are.
  await sendCredentials(Services.changeUsername(names));
  if (customer) GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: {...customer, username: names.newUserName}});
  const success = i18n('login.changeUsernameSuccess');
  // Without a sensor in return there is nothing more to report, and the customer reads the success
  // text alone.
  const sensor = await endBiometricLogin();
  if (!sensor) return success;
  // The title is renamed because `biometricType` is the key under which it is handed to the
  // placeholders. For a fingerprint the message gets a second line, `Fingerprint login has been
  // turned off`, as the test of the screen expects.
  const {biometricTitle: biometricType} = getBiometricIconAndTitle(sensor);
  return `${success}\n${replaceNamedPlaceholders(i18n('exceptions.biometrics.sensorDeactivated'), {biometricType})}`;
};

interface UsernameFormProps {
  /** Called if nobody knows whether the user name has changed. */
  onUncertain: () => void;
}

/** Asks for the current user name and the new one. */
export const UsernameForm = ({onUncertain}: UsernameFormProps) => {
  const {tell, helpFor} = useChangeTold(i18n('login.enterChangeUsernameInfo'));
  // Two refusals are tied to a field: a wrong current name to `currentUserName`, and a new name
  // that is already taken to `newUserName`. Both names count as secrets here, as the passwords do
  // in the password form.
  const form = useForm({
    first: NOTHING_TYPED,
    secrets: ['currentUserName', 'newUserName'],
    check: typed => {
      // The comparison uses the cleaned names, so `sara` and `sara ` count as the same name.
      const {currentUserName, newUserName} = clean(typed);
      const same = currentUserName === newUserName ? i18n('login.newSameUsername') : undefined;
      // A missing name goes before an equal one. With both fields empty `same` is set too, but
      // `??` picks the fault for the blank.
      return {currentUserName: missingFault(currentUserName), newUserName: missingFault(newUserName) ?? same};
    },
    submit: typed => change(clean(typed)),
    texts: 'exceptions.credentials',
    about: NEW_CREDENTIALS,
    done: tell,
    unanswered: onUncertain,
    refusals: {
      invalid_credential_error: {
        field: 'currentUserName',
        text: 'exceptions.login.invalid_old_username_error',
      },
      duplicate_entity_error: {field: 'newUserName', text: 'exceptions.signup.duplicate_entity_error'},
    },
  });
  return (
    <FormScreen
      form={form}
      accessibilityLabel={AccessibilityLabels.CHANGE_USERNAME_SCREEN}
      help={helpFor(form.state.values)}
      button={i18n('login.changeUsername')}
      buttonLabel={AccessibilityLabels.MAIN_BUTTON}
    >
      <CustomTextInput
        {...form.field('currentUserName')}
        accessibilityLabel={AccessibilityLabels.CURRENT_USERNAME}
        placeholder={i18n('login.oldUsername')}
        icon={Icons.user}
        required
      />
      <CustomTextInput
        {...form.field('newUserName')}
        accessibilityLabel={AccessibilityLabels.NEW_USERNAME}
        placeholder={i18n('login.newUsername')}
        icon={Icons.user}
        required
      />
    </FormScreen>
  );
};
