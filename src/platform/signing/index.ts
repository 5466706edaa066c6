import {
  DeviceEventEmitter,
  NativeEventEmitter,
  NativeModules,
  Platform,
  type NativeModule,
} from 'react-native';
import {inPhoneWindow} from '../presence';
import {SigningSdkError, type EnrollmentOutcome, type SigningSdk} from './types';

type GssModule = NativeModule & Omit<SigningSdk, 'enroll'> & {enroll(): Promise<unknown>};

const {GssModule: component} = NativeModules as {GssModule?: GssModule};

/** Only the bank's own build of the app contains the component. */
const ask = <Result>(action: (gssModule: GssModule) => Promise<Result>): Promise<Result> =>
  component ? inPhoneWindow(() => action(component)) : Promise.reject(new SigningSdkError('unavailable'));

const ENROLLED = -1;

/** `enroll` doesn't return how its screens ended: the component reports that by an event. */
const enrollWith = (gssModule: GssModule): Promise<EnrollmentOutcome> =>
  new Promise((resolve, reject) => {
    const events = Platform.OS === 'ios' ? new NativeEventEmitter(gssModule) : DeviceEventEmitter;
    const stopListening = () => listeners.forEach(listener => listener.remove());
    const end = (outcome: EnrollmentOutcome) => {
      stopListening();
      resolve(outcome);
    };
    const listeners = [
      events.addListener('onActivityResult', ({resultCode}: {resultCode: number}) =>
        end(resultCode === ENROLLED ? 'enrolled' : 'refused'),
      ),
      events.addListener('onBackPressFromGssModule', () => end('left')),
    ];
    gssModule.enroll().catch((error: Error) => {
      stopListening();
      reject(error);
    });
  });

export const signingSdk: SigningSdk = {
  certificateIsExist: () => ask(gssModule => gssModule.certificateIsExist()),
  enroll: () => ask(enrollWith),
  getUser: () => ask(gssModule => gssModule.getUser()),
  sign: (text, phoneNumber) => ask(gssModule => gssModule.sign(text, phoneNumber)),
  signPKCS7: text => ask(gssModule => gssModule.signPKCS7(text)),
  getPublicKey: () => ask(gssModule => gssModule.getPublicKey()),
  logOut: () => ask(gssModule => gssModule.logOut()),
};
