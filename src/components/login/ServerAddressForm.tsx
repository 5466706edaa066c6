/*
 * Shows a form with one field for the server's address, filled with the stored one. `read` turns
 * the typed text into an address for both the check and the submission, so both judge the same
 * value.
 */
import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {changeServer, toServerAddress} from '../../core/serverAddress';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {FormSheet} from '../forms/FormScreen';
import {CustomTextInput} from '../inputs/CustomTextInput';

interface ServerAddressFormProps {
  sheet: OpenModal;
  onSaved: (isOtherServer: boolean) => void;
}

/** An empty address stands for the server of the build. */
const read = (typed: string) => (typed.trim() === '' ? '' : toServerAddress(typed.trim()));

/** Lets testers connect the app to another server of the bank. */
export const ServerAddressForm = ({sheet, onSaved}: ServerAddressFormProps) => {
  const form = useForm({
    first: {address: GlobalStore.get(KEYS.SERVER_URL) ?? ''},
    // `read` returns undefined for an address that it refuses. Blanks alone become an empty
    // string, which passes.
    check: ({address}) => ({
      address: read(address) === undefined ? i18n('homeScreen.serverAddressNotSafe') : undefined,
    }),
    // Relies on the check before it: a refused address would become the empty one here, and so
    // switch to the build's own server.
    submit: ({address}) => changeServer(read(address) ?? ''),
    done: onSaved,
    sheet,
  });
  return (
    <FormSheet
      form={form}
      button={i18n('billPaymentScreen.saveInformation')}
      buttonLabel={AccessibilityLabels.CONFIRM_BUTTON}
    >
      <CustomTextInput
        {...form.field('address')}
        accessibilityLabel={AccessibilityLabels.CHANGE_SERVER_TEXT_INPUT}
        placeholder={i18n('homeScreen.serverAddress')}
        allowSecureCharacters
        keyboardType="url"
      />
    </FormSheet>
  );
};
