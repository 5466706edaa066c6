import type {ExpoConfig} from 'expo/config';
import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

const build = (process.env.BUILD as string | undefined) ?? 'narvan';
const file = path.join(__dirname, 'builds', `${build}.json`);
if (!existsSync(file)) throw new Error(`There is no build "${build}": ${file} is missing.`);

const {BANK_ID, APP_NAME, APP_VERSION_NAME, APP_TYPE, DEFAULT_LANGUAGE, PRIMARY_COLOR} = JSON.parse(
  readFileSync(file, 'utf8'),
) as Record<string, string>;
const pictures = `./src/Images/customer/${BANK_ID}`;

/** Names the bank's project at the push service. A build without it works, but gets no messages. */
const pushProject = (name: string): string | undefined => {
  const place = `./builds/google-services/${name}`;
  return existsSync(path.join(__dirname, place)) ? place : undefined;
};

/** Rises with every release, as Android demands: "1.2.3" gives 1002003. */
const versionCode = Number(
  APP_VERSION_NAME?.split('.')
    .map(part => part.padStart(3, '0'))
    .join(''),
);

/** The app refers to these icons by name when it sets the launcher's shortcuts. */
const shortcutIcons = Object.fromEntries(
  ['topup', 'bill', 'otp'].map(name => [
    name,
    {foregroundImage: `./src/Images/shortcuts/${name}.png`, backgroundColor: PRIMARY_COLOR},
  ]),
);

const isGenerator = APP_TYPE === 'otp';
const appId = `com.kolva.${isGenerator ? 'otp' : 'mobilebank'}.${BANK_ID}`;

/** Libraries add these permissions to every build. The generator of one-time passwords doesn't need them. */
const FOR_MOBILE_BANK = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'READ_CONTACTS',
  'READ_PHONE_STATE',
];

/** What an iPhone says when it asks the customer for a permission. */
const purposes = {fa: './tools/iosProject/fa.json', en: './tools/iosProject/en.json'};
const language = DEFAULT_LANGUAGE?.startsWith('en') ? 'en' : 'fa';
const {ios: purposesByDefault} = JSON.parse(
  readFileSync(path.join(__dirname, purposes[language]), 'utf8'),
) as {ios: Record<string, string>};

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
    googleServicesFile: pushProject(`${build}.json`),
    versionCode,
    // Sessions and certificates must not travel to another phone with a backup.
    allowBackup: false,
    permissions: isGenerator ? [] : ['android.permission.READ_PHONE_STATE'],
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_CONTACTS',
      ...(isGenerator ? FOR_MOBILE_BANK : []),
    ].map(name => `android.permission.${name}`),
  },
  ios: {
    bundleIdentifier: appId,
    googleServicesFile: pushProject(`${build}.plist`),
    infoPlist: {
      ...purposesByDefault,
      CFBundleDevelopmentRegion: language,
      CFBundleAllowMixedLocalizations: true,
    },
  },
  locales: purposes,
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    './tools/androidProject/withAndroidProject',
    './tools/iosProject/withIosProject',
    ['expo-splash-screen', {image: `${pictures}/splash-logo@3x.png`, imageWidth: 180}],
    // Must stand before the push library, which takes the icon and its colour from here.
    [
      'expo-notifications',
      {
        icon: `${pictures}/notification-icon.png`,
        color: PRIMARY_COLOR,
        // Messages without a text of their own reach the app only with it, unless it is open.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    '@react-native-firebase/messaging',
    ['expo-camera', {microphonePermission: false, recordAudioAndroid: false}],
    ['expo-image-picker', {microphonePermission: false}],
    // Leave its text about motion data: the app never asks for them, but Apple refuses an app without the text.
    ['expo-location', {locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false}],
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
