import type {SmsCapture} from './types';

let stopReading: (() => void) | undefined;

const stop = () => {
  stopReading?.();
  stopReading = undefined;
};

/** A test plays the phone: `window.dispatchEvent(new CustomEvent('sms', {detail: text}))`. */
export const smsCapture: SmsCapture = {
  read: () =>
    new Promise((resolve, reject) => {
      stop();
      const onSms = (event: Event) => resolve((event as CustomEvent<string>).detail);
      window.addEventListener('sms', onSms, {once: true});
      stopReading = () => {
        window.removeEventListener('sms', onSms);
        reject(new Error('Stopped.'));
      };
    }),
  stop,
};
