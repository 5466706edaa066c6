import {act, cleanup, render, screen} from '@testing-library/react';
import {AppConfiguration} from '../../core/AppConfiguration';
import {isEligibleToMigrateFromHarlune} from '../../domain/otp/earlierApp';
import {isDeviceCompromised} from '../../platform/deviceIntegrity';
import {Navigation, NavigationRoot} from '../../platform/navigation';
import {appIsOtp} from '../../store/build';
import {Splash} from './Splash';

jest.mock('../../domain/otp/earlierApp');
jest.mock('../../platform/deviceIntegrity');
jest.mock('../../store/build', () => ({
  ...jest.requireActual<object>('../../store/build'),
  appIsOtp: jest.fn(() => false),
}));

const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 50)));
const shown = () => Navigation.stack()[0]?.name.replace('kolva-mobileApp.', '');
const start = async () => {
  render(<NavigationRoot backgroundColor="white" />);
  void Navigation.setRoot({screen: {name: 'kolva-mobileApp.Splash'}});
  await settle();
};

beforeEach(() => {
  Navigation.registerScreen('kolva-mobileApp.Splash', () => Promise.resolve(Splash));
  for (const name of ['LoginScreen', 'OtpLoginScreen', 'OtpMigrationScreen'])
    Navigation.registerScreen(`kolva-mobileApp.${name}`, () => Promise.resolve(() => null));
  jest.mocked(isDeviceCompromised).mockResolvedValue(false);
});

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

it('stays until the earlier choices of the customer are in force', async () => {
  let end = () => {};
  jest
    .spyOn(AppConfiguration, 'preferencesReady')
    .mockReturnValue(new Promise<void>(resolve => (end = resolve)));
  await start();
  expect(shown()).toBe('Splash');
  end();
  await settle();
  expect(shown()).toBe('LoginScreen');
});

it('goes on when they can not be read', async () => {
  jest.spyOn(AppConfiguration, 'preferencesReady').mockRejectedValue(new Error('broken store'));
  await start();
  expect(shown()).toBe('LoginScreen');
});

it('goes no further on a compromised device, and says why', async () => {
  jest.mocked(isDeviceCompromised).mockResolvedValue(true);
  await start();
  expect(shown()).toBe('Splash');
  expect(screen.getByRole('alert').textContent).toContain('root');
});

it.each([
  ['the migration', () => Promise.resolve(true), 'OtpMigrationScreen'],
  ['the codes when there is nothing to migrate', () => Promise.resolve(false), 'OtpLoginScreen'],
  ['the codes when nobody knows', () => Promise.reject(new Error('no answer')), 'OtpLoginScreen'],
])('leads to %s', async (_, answer, expected) => {
  jest.mocked(appIsOtp).mockReturnValue(true);
  jest.mocked(isEligibleToMigrateFromHarlune).mockImplementation(answer);
  await start();
  expect(shown()).toBe(expected);
});
