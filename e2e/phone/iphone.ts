import type {PhoneState} from './phoneState';

type Modules = Record<string, object>;

const nothing = () => undefined;
const events = {addListener: nothing, removeListeners: nothing};

/** What an iPhone has in place of an Android phone's part, or beyond it. */
const like = (part: object | null | undefined, own: object): object =>
  Object.assign(Object.create(part ?? null) as object, own);

/** What React Native and its libraries find on an iPhone. */
export const iphoneModules = (android: Record<string, object | null>, phone: PhoneState): Modules => ({
  ...(android as Modules),
  PlatformConstants: {
    getConstants: () => ({
      osVersion: '18.5',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      forceTouchAvailable: false,
      isTesting: false,
      reactNativeVersion: {major: 0, minor: 86, patch: 3},
    }),
  },
  AccessibilityManager: {setAccessibilityFocus: nothing, ...events},
  LinkingManager: {getInitialURL: () => Promise.resolve(phone.link), ...events},
  StatusBarManager: like(android.StatusBarManager, {
    getConstants: () => ({HEIGHT: 47}),
    setNetworkActivityIndicatorVisible: nothing,
  }),
  NativeAnimatedTurboModule: like(android.NativeAnimatedModule, events),
});

/** The same for Expo's libraries. */
export const iphoneExpoModules = (android: Modules, {sensor}: PhoneState): Modules => ({
  ...android,
  ExpoApplication: like(android.ExpoApplication, {
    androidId: undefined,
    getIosIdForVendorAsync: () => Promise.resolve('6F9619FF-8B86-D011-B42D-00C04FC964FF'),
  }),
  ExpoClipboard: like(android.ExpoClipboard, {isPasteButtonAvailable: true}),
  ExpoContactsNext: like(android.ExpoContactsNext, {
    ContactNext: (android.ExpoContactsNext as {Contact: unknown}).Contact,
  }),
  ExpoContactAccessButton: {ViewPrototypes: {}},
  ExpoDevice: like(android.ExpoDevice, {
    brand: 'Apple',
    manufacturer: 'Apple',
    modelName: 'iPhone 16',
    osName: 'iOS',
    osVersion: '18.5',
  }),
  ExpoLocalAuthentication: like(android.ExpoLocalAuthentication, {
    isEnrolledAsync: () => Promise.resolve(true),
    authenticateAsync: ({promptMessage}: {promptMessage: string}) =>
      sensor.ask(promptMessage).then(
        () => ({success: true}),
        () => ({success: false, error: 'user_cancel'}),
      ),
  }),
});
