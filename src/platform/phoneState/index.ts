import {Linking, PermissionsAndroid, Platform} from 'react-native';
import {inPhoneWindow} from '../presence';
import type {PhoneState} from './types';

const {PERMISSIONS, RESULTS} = PermissionsAndroid;
const isAndroid = Platform.OS === 'android';

export const phoneState: PhoneState = {
  askToRead: async () =>
    !isAndroid ||
    (await inPhoneWindow(() => PermissionsAndroid.request(PERMISSIONS.READ_PHONE_STATE))) === RESULTS.GRANTED,
  mayRead: async () => !isAndroid || PermissionsAndroid.check(PERMISSIONS.READ_PHONE_STATE),
  openSettings: () => Linking.openSettings(),
};
