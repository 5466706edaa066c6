import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import type {Mode} from './steps';

export interface Channel {
  name: string;
  title: string;
}

export const textOf = (mode: Mode): string => i18n(`login.${mode}`);

/** The store holds the mode as its translated text. */
export const getMode = (): Mode =>
  GlobalStore.get(KEYS.MOBILE_BANK_SIGNUP_RESET_PASSWORD) === textOf('signUp') ? 'signUp' : 'forgetPassword';

export const setMode = (mode: Mode): void => {
  GlobalStore.set({key: KEYS.MOBILE_BANK_SIGNUP_RESET_PASSWORD, value: textOf(mode)});
};

/** The channel for which the customer wants a login. */
export const getChannel = (): Channel => ({
  name: GlobalStore.get(KEYS.SELECTED_CHANNEL) ?? MOBILE_BANK_CHANNEL,
  title: GlobalStore.get(KEYS.SELECTED_CHANNEL_TITLE) ?? '',
});

export const setChannel = ({name, title}: Channel): void => {
  GlobalStore.multiSet([
    {key: KEYS.SELECTED_CHANNEL, value: name},
    {key: KEYS.SELECTED_CHANNEL_TITLE, value: title},
  ]);
};

/** The title of every step. */
export const wizardTitle = (): string =>
  replaceNamedPlaceholders(i18n('login.wizardTitle'), {
    ACTION: textOf(getMode()),
    CHANNEL_NAME: getChannel().title,
  });
