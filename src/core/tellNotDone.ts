import {i18n} from '../i18n/i18n';
import {showAlert} from './overlays/show';

/**
 * Says that the session had ended before the bank could do what the customer has confirmed last. Run it
 * `afterPassword`: whoever gives a finger or a password there may take it for the confirmation. It names nothing,
 * because somebody else may hold the phone after a logout.
 */
export const tellNotDone = (): void => {
  // Wait for the sheets that open again after the password: they must not cover it.
  setTimeout(() =>
    showAlert({
      title: i18n('messages.notDone'),
      message: i18n('messages.confirmAgain'),
      mustBeRead: true,
      buttons: [{text: i18n('general.close')}],
    }),
  );
};
