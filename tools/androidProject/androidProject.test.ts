/** @jest-environment node */
import {execFileSync} from 'node:child_process';
import {cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {dependencies} from '../../package.json';

/** What the installed app may do. Whoever adds to this list tells customers why. */
const PERMISSIONS = [
  // The map shows the customer where they are.
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CONTACTS',
  // The map asks for it before it shows.
  'READ_PHONE_STATE',
  'RECEIVE_BOOT_COMPLETED',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
];

/** What it shows outside its own screens: notifications, the splash screen, the launcher and its shortcuts. */
const ICONS = ['bill', 'ic_launcher', 'notification_icon', 'otp', 'splashscreen_logo', 'topup'];

const root = path.resolve(__dirname, '../..');
const folder = mkdtempSync(path.join(tmpdir(), 'android-project-'));
const manifest = () => readFileSync(path.join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');

beforeAll(() => {
  for (const name of ['node_modules', 'src', 'builds', 'tools'])
    symlinkSync(path.join(root, name), path.join(folder, name));
  for (const name of ['app.config.ts', 'package.json'])
    cpSync(path.join(root, name), path.join(folder, name));
  const cli = path.join(root, 'node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'prebuild', '--platform', 'android', '--no-install'], {
    cwd: folder,
    env: {...process.env, BUILD: 'narvan', CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
    stdio: 'pipe',
  });
}, 120_000);

afterAll(() => rmSync(folder, {recursive: true}));

test('the app asks for no permission that is not on the list', () => {
  const libraries = Object.keys(dependencies)
    .map(name => path.join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .map(file => readFileSync(file, 'utf8'));
  const asked = [manifest(), ...libraries].flatMap(manifest => [
    ...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)/g),
  ]);
  const removed = asked.filter(([, , more]) => more?.includes('tools:node="remove"')).map(([, name]) => name);
  const names = new Set(asked.map(([, name]) => name).filter(name => !removed.includes(name)));
  expect([...names].sort()).toEqual(PERMISSIONS);
});

test('the icons on the list are the bank’s own, not those that Expo begins with', () => {
  execFileSync('tar', ['-xzf', path.join(root, 'node_modules/expo/template.tgz'), '-C', folder]);
  const template = path.join(folder, 'package/android/app/src/main/res');
  const resources = path.join(folder, 'android/app/src/main/res');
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
  expect(manifest()).toMatch(
    /default_notification_color" android:resource="[^"]+" tools:replace="android:resource"/,
  );
});
