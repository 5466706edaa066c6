import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {ServerAddressForm} from './ServerAddressForm';

const TAPS = 10;

/** Returns the handler for taps on a page's header. The tenth tap opens the form for the server's address. */
export const serverAddressTaps = (onOtherServer: () => unknown): (() => void) => {
  let taps = 0;
  return () => {
    taps = (taps + 1) % TAPS;
    if (taps !== 0) return;
    showModal({
      title: i18n('homeScreen.serverInfo'),
      bottomSheet: true,
      closeOnBackdropClick: false,
      handleHardwareBackButton: false,
      innerView: sheet => (
        <ServerAddressForm
          sheet={sheet}
          onSaved={isOtherServer => {
            sheet.close();
            if (isOtherServer) onOtherServer();
          }}
        />
      ),
    });
  };
};
