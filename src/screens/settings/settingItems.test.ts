/*
 * Checks which entries the settings list offers, what their screens are called and which of them
 * are marked. Each test starts from a reset store with `sara` logged in and every screen
 * registered, and then sets the permissions, sensor, locale or update info that it is about.
 */
import {Navigation} from '../../platform/navigation';
import {GlobalStore} from '../../store/GlobalStore';
import {getSettingItems, screenTitleOf} from './settingItems';

const isRegistered = jest.spyOn(Navigation, 'isRegistered');

const titles = () => getSettingItems().map(({title}) => title);
/**
 * An entry without a mark gives an empty array, which `flatMap` drops.
 */
const marked = () => getSettingItems().flatMap(({title, indicator}) => (indicator ? [title] : []));

beforeEach(() => {
  // Also replaces the implementation that an earlier test has put on the spy.
  isRegistered.mockReturnValue(true);
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'defaultLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara'}},
  ]);
});

test('a customer finds what they may change, and what has a screen', () => {
  // No permissions are stored yet, so only the entries that need none are left.
  expect(titles()).toEqual(['Fingerprint Activation', 'Check for updates', 'Calendar']);
  GlobalStore.multiSet([
    {key: 'private_permissions', value: ['changePassword', 'changeUserName', 'getMessagingSubscriptionInfo']},
    {key: 'biometricsType', value: 'Face ID'},
  ]);
  // `changeUserName` is granted above, so this covers the other condition of the filter: an entry
  // without a registered screen is left out.
  isRegistered.mockImplementation(name => name !== 'kolva-mobileApp.ChangeUsername');
  expect(titles()).toEqual([
    'Change Password',
    'Face ID Activation',
    'Transaction SMS',
    'Check for updates',
    'Calendar',
  ]);
});

test.each([
  ['fa_ir', 'فعال‌سازی ورود با اثر انگشت'],
  ['en_us', 'Fingerprint Activation'],
] as const)('the screen of the fingerprint says what it does, in %s', (value, title) => {
  GlobalStore.set({key: 'currentLocale', value});
  expect(getSettingItems().map(screenTitleOf)).toContain(title);
});

test('only a version that can be had is marked', () => {
  GlobalStore.set({key: 'updateInfo', value: {forceUpdate: false}});
  expect(marked()).toEqual([]);
  GlobalStore.set({key: 'updateInfo', value: {forceUpdate: false, link: 'https://bank.test/app.apk'}});
  expect(marked()).toEqual(['Check for updates']);
});
