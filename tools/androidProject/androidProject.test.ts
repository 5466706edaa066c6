/** @jest-environment node */
import {execFileSync} from 'node:child_process';
import pushLibrary from '@react-native-firebase/app/package.json';
import {existsSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import path from 'node:path';
import {dependencies} from '../../package.json';
import {generateProject, root} from '../generateProject';

/** The permissions of every build. Before you add one, be ready to explain it to customers. */
const PERMISSIONS = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_EXTERNAL_STORAGE',
];

const FOR_MOBILE_BANK = [
  // The map shows the customer where they are.
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'READ_CONTACTS',
  // The map asks for it before it shows.
  'READ_PHONE_STATE',
];

/** What it shows outside its own screens: notifications, the splash screen, the launcher and its shortcuts. */
const ICONS = ['bill', 'ic_launcher', 'notification_icon', 'otp', 'splashscreen_logo', 'topup'];

const folders: Record<string, string> = {};
const inApp = (name: string, build = 'narvan') => path.join(folders[build]!, 'android/app', name);
const manifestOf = (build: string) => readFileSync(inApp('src/main/AndroidManifest.xml', build), 'utf8');

beforeAll(() => {
  for (const build of ['narvan', 'baran']) folders[build] = generateProject(build, 'android');
}, 120_000);

afterAll(() => Object.values(folders).forEach(folder => rmSync(folder, {recursive: true})));

test.each([
  ['narvan', [...PERMISSIONS, ...FOR_MOBILE_BANK].sort()],
  ['baran', PERMISSIONS],
])('%s asks for no permission that is not on its list', (build, permissions) => {
  const libraries = Object.keys(dependencies)
    .map(name => path.join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .map(file => readFileSync(file, 'utf8'));
  const asked = [manifestOf(build), ...libraries].flatMap(manifest => [
    ...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)/g),
  ]);
  const removed = asked.filter(([, , more]) => more?.includes('tools:node="remove"')).map(([, name]) => name);
  const names = new Set(asked.map(([, name]) => name).filter(name => !removed.includes(name)));
  expect([...names].sort()).toEqual(permissions);
});

test('the permission that taking a photo needs up to Android 9 goes no further', () => {
  const [storage, ...others] = manifestOf('narvan').match(/<[^>]+WRITE_EXTERNAL_STORAGE[^>]+>/g)!;
  expect(storage).toContain('android:maxSdkVersion="28" tools:replace="android:maxSdkVersion"');
  expect(others).toEqual([]);
});

test('the push library comes with a Firebase that React Native’s Kotlin compiler can read', () => {
  const toml = readFileSync(path.join(root, 'node_modules/react-native/gradle/libs.versions.toml'), 'utf8');
  const [, major, minor] = toml.match(/^kotlin = "(\d+)\.(\d+)/m)!.map(Number);
  // Since 35, which version 27 of the push library brings, Firebase needs Kotlin 2.4. Until React Native has that, the
  // build would stop: keep both push packages at 26.
  const newest = major! > 2 || minor! >= 4 ? Infinity : 34;
  expect(parseInt(pushLibrary.sdkVersions.android.firebase)).toBeLessThanOrEqual(newest);
});

test('no other app can put a page of its own into the bank’s task', () => {
  expect(manifestOf('narvan')).toMatch(
    /<activity android:name="\.MainActivity"[^>]* android:taskAffinity=""/,
  );
});

test('what signs a release has the last word in the build file', () => {
  expect(readFileSync(inApp('build.gradle'), 'utf8')).toMatch(/\napply from: 'bank\.gradle'\n$/);
});

test('the icons on the list are the bank’s own, not those that Expo begins with', () => {
  execFileSync('tar', ['-xzf', path.join(root, 'node_modules/expo/template.tgz'), '-C', folders.narvan!]);
  const template = path.join(folders.narvan!, 'package/android/app/src/main/res');
  const resources = inApp('src/main/res');
  const pictures = ['drawable-xxhdpi', 'mipmap-xxhdpi'].flatMap(density =>
    readdirSync(path.join(resources, density)).map(name => path.join(density, name)),
  );
  const isExpos = (picture: string) =>
    existsSync(path.join(template, picture)) &&
    readFileSync(path.join(template, picture)).equals(readFileSync(path.join(resources, picture)));
  expect(pictures.filter(isExpos)).toEqual([]);
  const names = pictures.map(picture => path.parse(picture).name.replace(/_(foreground|round)$/, ''));
  expect([...new Set(names)].sort()).toEqual(ICONS);
});

test('the colour of notifications, which the push library sets too, is the bank’s', () => {
  expect(manifestOf('narvan')).toMatch(
    /default_notification_color" android:resource="[^"]+" tools:replace="android:resource"/,
  );
});
