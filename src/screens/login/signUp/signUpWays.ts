/*
 * Turns each way into a navigation on the given screen. The mobile bank ways and the other
 * channels first leave in the global store what the customer is about to do; the way to the bank's
 * own sign-up stores nothing.
 */
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL} from '../../../store/constants/login';
import type {CurrentScreen} from '../../../store/CurrentScreen';
import {GlobalStore} from '../../../store/GlobalStore';

declare module '../../../store/GlobalStore' {
  interface GlobalState {
    /** The text of "login.signUp" or of "login.forgetPassword": what the customer is about to do. */
    mobileBankSingupOrResetPass: string;
    selectedChannel: string;
    selectedChannelTitle: string;
  }
}

/**
 * Signing up and replacing a password open the same screen, so the stored mode is what tells them
 * apart. It is stored before navigating, so the form finds it when it opens.
 */
const openMobileBankForm = (screen: CurrentScreen, mode: string): void => {
  GlobalStore.multiSet([
    {key: KEYS.MOBILE_BANK_SIGNUP_RESET_PASSWORD, value: mode},
    {key: KEYS.SELECTED_CHANNEL, value: MOBILE_BANK_CHANNEL},
    {key: KEYS.SELECTED_CHANNEL_TITLE, value: i18n('login.submitOrForgetPassword')},
  ]);
  screen.navigateTo('kolva-mobileApp.PersonalIdAndCardNumberForm');
};

/** Opens the screens for customers who have no login yet or have lost it. */
export const signUpWays = (screen: CurrentScreen) => ({
  toBank: () => screen.navigateTo('kolva-mobileApp.DigitalSigningEnrollment'),
  toMobileBank: () => openMobileBankForm(screen, i18n('login.signUp')),
  toNewPassword: () => openMobileBankForm(screen, i18n('login.forgetPassword')),
  toOtherChannels: () => {
    // Sets the mode alone: the channel is still to be chosen on the next screen.
    GlobalStore.set({key: KEYS.MOBILE_BANK_SIGNUP_RESET_PASSWORD, value: i18n('login.signUp')});
    screen.navigateTo('kolva-mobileApp.ChooseChannel', {
      title: i18n('login.otherChannelsSignUpForgetPassText'),
    });
  },
});
