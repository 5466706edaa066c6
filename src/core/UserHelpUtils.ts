import {i18n} from '../i18n/i18n';
import type {USER_HELP_KEYS} from '../store/constants/app';
import {keepStored, readStored} from './configuration/storedValues';
import {showAlert} from './overlays/show';

interface Help {
  message: string;
  key: (typeof USER_HELP_KEYS)[keyof typeof USER_HELP_KEYS];
  /** The customer has asked for it. */
  forceShow?: boolean;
}

/** Shows a help once on each device, or whenever the customer asks for it. */
export const showHelpInAlert = async ({message, key, forceShow = false}: Help): Promise<void> => {
  if (!forceShow) {
    if (await readStored(key)) return;
    void keepStored(key, '1');
  }
  showAlert({
    title: i18n('general.help'),
    message,
    cancelable: true,
    buttons: [{text: i18n('general.understood'), style: 'default'}],
  });
};

export const UserHelpUtils = {showHelpInAlert};
