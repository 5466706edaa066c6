import {askOnceMore} from '../../../core/askOnceMore';
import {showError, showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {ChannelLogin} from './ChannelLogin';
import {LoginByChannels} from './LoginByChannels';

/**
 * Asks in a sheet for a login to another channel, then runs `load` and passes its result to `goOn`. If `load` fails,
 * the login ends and can be tried again.
 */
export const logInByChannel = <Loaded,>(
  load: () => Promise<Loaded>,
  goOn: (loaded: Loaded) => void,
): void => {
  let flow: ChannelLogin | undefined;
  let isDone = false;
  showModal({
    title: i18n('otp.channelAuthenticationScreen.title'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    innerView: sheet => {
      flow ??= new ChannelLogin({showError}, async () => {
        const loaded = await askOnceMore(load);
        isDone = true;
        sheet.close(() => goOn(loaded));
      });
      return <LoginByChannels flow={flow} button={i18n('general.confirm')} />;
    },
    onClose: () => {
      if (!isDone) flow?.cancel();
    },
  });
};
