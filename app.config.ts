import type {ExpoConfig} from 'expo/config';
import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

const build = (process.env.BUILD as string | undefined) ?? 'narvan';
const file = path.join(__dirname, 'builds', `${build}.json`);
if (!existsSync(file)) throw new Error(`There is no build "${build}": ${file} is missing.`);

const {BANK_ID, APP_NAME, APP_VERSION_NAME, APP_TYPE, PRIMARY_COLOR} = JSON.parse(
  readFileSync(file, 'utf8'),
) as Record<string, string>;
const pictures = `./src/Images/customer/${BANK_ID}`;

/** Names the bank's project at the push service. A build without it works, but gets no messages. */
const pushProject = `./builds/google-services/${build}.json`;

/** Rises with every release, as Android demands: "1.2.3" gives 1002003. */
const versionCode = Number(
  APP_VERSION_NAME?.split('.')
    .map(part => part.padStart(3, '0'))
    .join(''),
);

/** The launcher's shortcuts name them. */
const shortcutIcons = Object.fromEntries(
  ['topup', 'bill', 'otp'].map(name => [
    name,
    {foregroundImage: `./src/Images/shortcuts/${name}.png`, backgroundColor: PRIMARY_COLOR},
  ]),
);

const appId = `com.kolva.${APP_TYPE === 'otp' ? 'otp' : 'mobilebank'}.${BANK_ID}`;
const CAMERA_PURPOSE = 'The camera reads the numbers of cards, barcodes, and papers for the bank.';

const config: ExpoConfig = {
  name: APP_NAME ?? build,
  slug: build,
  version: APP_VERSION_NAME,
  orientation: 'portrait',
  // For the links in the bank's SMS messages, such as "com.kolva.otp.baran://activate?token=123456".
  scheme: appId,
  icon: `${pictures}/app-icon.png`,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: appId,
    adaptiveIcon: {foregroundImage: `${pictures}/adaptive-icon.png`, backgroundColor: PRIMARY_COLOR},
    googleServicesFile: existsSync(path.join(__dirname, pushProject)) ? pushProject : undefined,
    versionCode,
    // Sessions and certificates must not travel to another phone with a backup.
    allowBackup: false,
    permissions: ['android.permission.READ_PHONE_STATE'],
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'WRITE_CONTACTS',
    ].map(name => `android.permission.${name}`),
  },
  ios: {bundleIdentifier: appId},
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    './tools/androidProject/withAndroidProject',
    ['expo-splash-screen', {image: `${pictures}/splash-logo@3x.png`, imageWidth: 180}],
    // The push library takes the icon and its colour over from the one before it.
    ['expo-notifications', {icon: `${pictures}/notification-icon.png`, color: PRIMARY_COLOR}],
    '@react-native-firebase/messaging',
    [
      'expo-camera',
      {
        cameraPermission: CAMERA_PURPOSE,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: CAMERA_PURPOSE,
        photosPermission: 'Pictures can be sent to the bank with a form.',
        microphonePermission: false,
      },
    ],
    ['expo-contacts', {contactsPermission: 'Phone numbers can be chosen from the contacts.'}],
    [
      'expo-location',
      {locationWhenInUsePermission: 'The map shows which branches and cash machines are near you.'},
    ],
    '@maplibre/maplibre-react-native',
    ['expo-quick-actions', {androidIcons: shortcutIcons}],
    [
      'expo-font',
      {
        fonts: ['Vazir-Regular', 'Vazir-Bold', 'Vazir-Regular-FD', 'kolvaFontIcon', 'kolvaicon'].map(
          font => `./src/theme/fonts/${font}.ttf`,
        ),
      },
    ],
  ],
};

export default config;
