import {requireOptionalNativeModule} from 'expo';
import {Platform} from 'react-native';
import type {SmsCapture} from './types';

interface SmsUserConsent {
  listenOTP(): Promise<{receivedOtpMessage: string}>;
  removeOTPListener(): void;
}

/** Only the bank's own build for Android contains this module. Other systems don't let apps read messages. */
const consent =
  Platform.OS === 'android' ? requireOptionalNativeModule<SmsUserConsent>('SmsUserConsent') : null;

let giveUp: ((reason: Error) => void) | undefined;

export const smsCapture: SmsCapture = {
  read: () =>
    new Promise((resolve, reject) => {
      giveUp = reject;
      if (consent) consent.listenOTP().then(({receivedOtpMessage}) => resolve(receivedOtpMessage), reject);
      else reject(new Error('No message can be read here.'));
    }),
  stop: () => {
    consent?.removeOTPListener();
    giveUp?.(new Error('Stopped.'));
  },
};
