import {showError, showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {ChannelLogin} from './ChannelLogin';
import {LoginByChannels} from './LoginByChannels';

/**
 * Asks in a sheet for the login to another channel. What `load` asks the bank for in its name comes with it, or the
 * login ends and can be tried again.
 */
export const logInByChannel = <Loaded,>(
  load: () => Promise<Loaded>,
  goOn: (loaded: Loaded) => void,
): void => {
  let isDone = false;
  const begin = (close: (callback: () => void) => void): ChannelLogin => {
    const flow: ChannelLogin = new ChannelLogin(showError, async () => {
      try {
        const loaded = await load();
        isDone = true;
        close(() => goOn(loaded));
      } catch (error) {
        flow.leave();
        showError(i18n('general.error'), ExceptionMessageResolver.getMessage(error));
      }
    });
    return flow;
  };
  let flow: ChannelLogin | undefined;
  showModal({
    title: i18n('otp.channelAuthenticationScreen.title'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    innerView: sheet => {
      flow ??= begin(callback => sheet.close(callback));
      return <LoginByChannels flow={flow} button={i18n('general.confirm')} />;
    },
    onClose: () => {
      if (!isDone) flow?.leave();
    },
  });
};
