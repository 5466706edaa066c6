/*
 * Edits the stored server address and hands it to changeServer, whose answer goes on to onSaved. A
 * refused address or a failed change shows an error and leaves the typed text in place for another
 * try.
 */
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {changeServer, toServerAddress} from './serverAddress';

/** For those who test the app against another server of the bank. */
export class ServerAddressForm extends BaseComponent<{onSaved: (isOtherServer: boolean) => void}> {
  override state = {address: GlobalStore.get(KEYS.SERVER_URL) ?? ''};

  override render() {
    return (
      <>
        <CustomTextInput
          accessibilityLabel={AccessibilityLabels.CHANGE_SERVER_TEXT_INPUT}
          placeholder={i18n('homeScreen.serverAddress')}
          value={this.state.address}
          onChangeText={address => this.setState({address})}
          allowSecureCharacters
          keyboardType="url"
        />
        <ActionButtons
          title={i18n('billPaymentScreen.saveInformation')}
          accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON}
          onPress={this.save}
        />
      </>
    );
  }

  private readonly save = async (): Promise<void> => {
    const typed = this.state.address.trim();
    const address = typed === '' ? '' : toServerAddress(typed);
    // Compares with undefined on purpose: that marks a refused address, while a blank input skips
    // toServerAddress and must still reach changeServer. A plain test for falsy values would
    // refuse it too.
    if (address === undefined)
      return this.showError(i18n('general.error'), i18n('homeScreen.serverAddressNotSafe'));
    try {
      // Awaiting inside the try matters: returned without await, a rejected change would slip past
      // the catch.
      this.props.onSaved(await changeServer(address));
    } catch {
      this.showError(i18n('general.error'), i18n('exceptions.general_unknown'));
    }
  };
}
