/*
 * Builds the table of native modules, by name, that Expo's libraries look for on a phone. Many
 * answers are fixed; others read the phone's state when they are called, so a change made by a
 * test shows at the next call. Questions to the customer are granted at once and noted in
 * `phone.events`, as is copied text. Files, secrets, requests and choosers come from their own
 * builders and are merely placed here.
 */
import {createHash, randomBytes} from 'node:crypto';
import {choosers} from './choosers';
import {fetchModule} from './fetchModule';
import {fileSystem} from './fileSystem';
import type {PhoneState} from './phoneState';
import {secureStore} from './secureStore';
import {NativeModule, SharedObject, SharedRef} from './sharedObjects';

/**
 * The value is taken when the table is built, and each call gets the same one. What can change
 * later needs a function of its own that reads `phone`.
 */
const answer =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value);

/** Before anybody has been asked, Android says "denied" already. */
const notificationPermission = ({mayNotify}: PhoneState) => ({
  status: mayNotify ? 'granted' : 'denied',
  granted: mayNotify,
  canAskAgain: true,
});

/** What Expo's libraries find on a phone with Android 15, on the day when the app was installed. */
export const expoModules = (phone: PhoneState): Record<string, object> => {
  const modules = {
    ExponentConstants: {manifest: null, name: null, appOwnership: null, executionEnvironment: 'bare'},
    ExpoApplication: {
      applicationName: 'App',
      applicationId: 'com.kolva.mobilebank',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1000000',
      androidId: '0123456789abcdef',
    },
    ExpoDevice: {
      isDevice: true,
      brand: 'google',
      manufacturer: 'Google',
      modelId: null,
      modelName: 'Pixel 9',
      designName: 'tokay',
      productName: 'tokay',
      deviceName: 'Pixel 9',
      deviceType: 1,
      deviceYearClass: 2024,
      totalMemory: 12e9,
      supportedCpuArchitectures: ['arm64-v8a'],
      osName: 'Android',
      osVersion: '15',
      osBuildId: 'AP4A',
      osInternalBuildId: 'AP4A',
      osBuildFingerprint: 'google/tokay',
      platformApiLevel: 35,
      isRootedExperimentalAsync: answer(false),
    },
    ExpoCrypto: {
      getRandomBytes: (length: number) => randomBytes(length),
      // Node.js gets the name without its hyphen: "SHA-256" becomes "SHA256". Text is hashed as
      // UTF-8. An unknown algorithm throws at once instead of rejecting, as the hash is made
      // before the promise.
      digestStringAsync: (algorithm: string, text: string) =>
        Promise.resolve(createHash(algorithm.replace('-', '')).update(text).digest('hex')),
    },
    ExpoCryptoAES: {EncryptionKey: class extends SharedObject {}, SealedData: class extends SharedObject {}},
    ExpoFontLoader: {
      getLoadedFonts: () => ['Vazir-Regular', 'Vazir-Bold', 'Vazir-Regular-FD', 'kolvaFontIcon', 'kolvaicon'],
    },
    ExpoFontUtils: {},
    ExpoFetchModule: fetchModule(phone.toBank),
    FileSystem: fileSystem(phone),
    ExpoClipboard: {
      getStringAsync: () => Promise.resolve(''),
      setStringAsync: (text: string) => {
        // Only the event tells of the copy: the text isn't kept, and `getStringAsync` doesn't give
        // it back.
        phone.events.push(`Copied: ${text}`);
        return Promise.resolve(true);
      },
    },
    ExpoSecureStore: secureStore(phone),
    ExpoLocalAuthentication: {
      supportedAuthenticationTypesAsync: answer([1]),
      hasHardwareAsync: answer(true),
      // Read at each call, so that `Phone.setSensor` works without a restart.
      getEnrolledLevelAsync: () => Promise.resolve(phone.biometricLevel),
      cancelAuthenticate: answer(undefined),
    },
    ExpoNetwork: {getNetworkStateAsync: () => Promise.resolve(phone.network)},
    ...choosers(phone),
    ExpoContacts: {},
    ExpoContactsNext: {
      // Only an iPhone has them. They are listed because `strict` reports what isn't.
      Group: undefined,
      Container: undefined,
      Contact: class extends SharedObject {
        static readonly getAllDetails = answer([
          {id: '1', givenName: 'Ali', familyName: null, phones: [{label: 'mobile', number: '0912 345 6789'}]},
        ]);
      },
      requestPermissionsAsync: () => {
        phone.events.push('Asked: may the app read the contacts?');
        return Promise.resolve({granted: true, canAskAgain: true});
      },
    },
    ExpoCamera: {
      ViewPrototypes: {ExpoCamera: {}},
      Picture: class extends SharedRef {},
      // expo-camera asks for them, though Android has never had them.
      Type: undefined,
      FlashMode: undefined,
      isModernBarcodeScannerAvailable: true,
      toggleRecordingAsyncAvailable: true,
      getCameraPermissionsAsync: answer({status: 'undetermined', granted: false, canAskAgain: true}),
      // The grant isn't kept: `getCameraPermissionsAsync` goes on answering "undetermined", so
      // code that looks there first asks again, and each time adds an event.
      requestCameraPermissionsAsync: () => {
        phone.events.push('Asked: may the app use the camera?');
        return Promise.resolve({status: 'granted', granted: true, canAskAgain: true});
      },
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: () => {
        phone.events.push('Asked: may the app know where it is?');
        return Promise.resolve({status: 'granted', granted: true, canAskAgain: true});
      },
      getCurrentPositionAsync: answer({coords: {latitude: 35.7, longitude: 51.4}, timestamp: 0}),
    },
    ExpoIntentLauncher: {},
    ExpoQuickActions: {
      initial: phone.shortcut && {id: phone.shortcut, title: '', params: {url: phone.shortcut, offered: '1'}},
      maxCount: 4,
      isSupported: answer(true),
      setItems: answer(undefined),
    },
    ExpoPushTokenManager: {},
    ExpoNotificationsHandlerModule: {},
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => phone.opened,
      // Clears the shared state itself, so that `getLastNotificationResponse` gives null from then
      // on, until a restart brings another notification.
      clearLastNotificationResponse: () => void (phone.opened = null),
    },
    ExpoNotificationChannelManager: {setNotificationChannelAsync: answer(null)},
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: () => Promise.resolve(notificationPermission(phone)),
      requestPermissionsAsync: () => {
        phone.events.push('Asked: may the app show notifications?');
        // Must come before the answer is made, which reads it: "denied" turns into "granted".
        // Unlike the camera's, this grant stays in the phone's state, and `getPermissionsAsync`
        // sees it too.
        phone.mayNotify = true;
        return Promise.resolve(notificationPermission(phone));
      },
    },
  };
  // Each module is copied onto a `NativeModule` and so gets what that class brings. Keys that hold
  // undefined are copied as well, which the ones listed for `strict` need. A getter would be read
  // just once, here, and its value would stay.
  return Object.fromEntries(
    Object.entries(modules).map(([name, module]) => [name, Object.assign(new NativeModule(), module)]),
  );
};
