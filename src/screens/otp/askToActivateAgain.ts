import {showAlert, showError} from '../../core/overlays/show';
import {getOtpName} from '../../domain/otp/names';
import {resetAllOtpConfigs} from '../../domain/otp/resetAllOtpConfigs';
import {i18n} from '../../i18n/i18n';
import {replacePlaceholders} from '../../util/placeholders';
import {endChannelLogin} from './activation/ChannelLogin';
import {proveOwner} from './proveOwner';

/** For customers who have forgotten the password: once they confirm, deletes all that the generator holds. */
export const askToActivateAgain = (onReset: () => unknown): void => {
  const reset = async () => {
    // Nobody needs it any more, and whoever asks for the deletion may be somebody else.
    endChannelLogin();
    try {
      await proveOwner();
      await resetAllOtpConfigs();
    } catch {
      return showError(i18n('general.error'), i18n('exceptions.general_unknown'));
    }
    onReset();
  };
  showAlert({
    title: replacePlaceholders(i18n('otp.authenticationScreen.login.resetOtpConfirm'), getOtpName()),
    message: i18n('otp.authenticationScreen.login.resetOtpDescription'),
    buttons: [
      {text: i18n('general.confirm'), style: 'warning', onPress: () => void reset()},
      {text: i18n('general.cancel')},
    ],
  });
};
