import {i18n} from '../i18n/i18n';
import {showAlert} from './overlays/show';

/** Asks before somebody leaves a screen where they have gathered or typed what nothing keeps. */
export const askToLeave = (leave: () => void): void =>
  showAlert({
    title: i18n('general.alert'),
    message: i18n('bpms.leaveConfirmation'),
    cancelable: true,
    buttons: [{text: i18n('general.yes'), style: 'danger', onPress: leave}, {text: i18n('general.no')}],
  });
