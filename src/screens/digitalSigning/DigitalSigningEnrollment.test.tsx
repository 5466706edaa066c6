/*
 * Signs somebody up through the rendered screen, with the bank, the signing component and the
 * pickers replaced by fakes. Before each test the phone has no certificate and enrolling succeeds;
 * `signUp` then fills in both forms and returns the requests that the bank received. The tests
 * vary the bank's answer and check the alerts, whether the screen is left, and the note about the
 * certificate in the phone's storage.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ComponentProps, createElement} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {SinglePicker} from '../../components/pickers/SinglePicker';
import type {AlertOptions} from '../../core/overlays/alertOptions';
import {Navigation} from '../../platform/navigation';
import {signingSdk} from '../../platform/signing';
import {platformStorage} from '../../platform/storage';
import {onceSeen} from '../../platform/reach/testing/onceSeen';
import {fakeServer, refuse, type Behaviour} from '../../server/testing/fakeServer';
import {SessionManager} from '../../server/SessionManager';
import {GlobalStore} from '../../store/GlobalStore';
import {DigitalSigningEnrollment} from './DigitalSigningEnrollment';

jest.mock('../../platform/http');
// Every access to the secure store fails, so all these tests also show that a sign-up doesn't
// depend on it. Jest moves mocks above the imports, which is why `fail` is defined inside the
// factory.
jest.mock('../../platform/secureStore', () => {
  const fail = () => Promise.reject(new Error('The store is full.'));
  return {secureStore: {get: fail, set: fail, remove: fail}};
});
jest.mock('../../platform/signing', () => ({
  signingSdk: {
    certificateIsExist: jest.fn(),
    enroll: jest.fn(),
    getUser: () => Promise.resolve({phoneNumber: '989120001122'}),
    sign: (text: string) => Promise.resolve(`signed ${text}`),
    logOut: jest.fn(),
  },
}));
jest.mock('../../components/pickers/SinglePicker', () => {
  const react = jest.requireActual<{createElement: typeof createElement}>('react');
  return {
    SinglePicker: ({title, onSinglePickerItemSelected: choose}: ComponentProps<typeof SinglePicker>) =>
      react.createElement('button', {onClick: () => choose?.({code: title, id: title})}, title),
  };
});

const alerts: AlertOptions[] = [];
// Alerts are collected instead of drawn, so a test presses their buttons by calling `onPress`
// itself.
jest.spyOn(Navigation, 'showOverlay').mockImplementation(({passProps}) => {
  alerts.push(passProps as AlertOptions);
  return Promise.resolve('');
});

const press = async (name: string) => {
  const button = await onceSeen(screen.getByRole('button', {name}));
  await act(async () => {
    fireEvent.click(button);
    // A timeout runs only after the promise callbacks that are already queued, so the state
    // changes they cause still happen inside `act`.
    await new Promise(resolve => setTimeout(resolve));
  });
};
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), {target: {value: text}});

const signUp = async (define: Behaviour) => {
  const requests = fakeServer(define);
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <DigitalSigningEnrollment />
    </SafeAreaInsetsContext>,
  );
  // The screen waits 250 ms before it looks for a certificate, so the form isn't there right after
  // rendering.
  await screen.findByRole('button', {name: 'Next step'});
  for (const name of ['Place of birth', 'Place of issue of your ID', 'Religion', 'Next step'])
    await press(name);
  // The space at the end is deliberate: the request is expected to carry `neda` without it.
  type('Username', 'neda ');
  type('Password', 'Neda+2026');
  type('Repeat password', 'Neda+2026');
  await press('Sign up');
  return requests;
};

beforeEach(async () => {
  // The array is emptied in place because the spy above keeps pushing to this same one.
  alerts.length = 0;
  await platformStorage.clear();
  jest.mocked(signingSdk.enroll).mockClear();
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'bankId', value: 'narvan'},
    {key: 'serverUrl', value: 'https://bank.example/'},
  ]);
  // The screen only looks at whether this promise succeeds: a rejection means that there is no
  // certificate, and any resolved value, even undefined, that there is one.
  jest.mocked(signingSdk.certificateIsExist).mockRejectedValue(new Error('none'));
  jest.mocked(signingSdk.enroll).mockResolvedValue('enrolled');
});

test('whom the bank has defined but not logged in logs in by themselves, whatever the phone fails to store', async () => {
  // With `isLoggedIn: false` the screen shows the success message and stops before it stores the
  // customer or loads their configuration.
  const requests = await signUp(() => ({body: {nationalCode: '1', cif: '2', isLoggedIn: false}}));
  expect(JSON.parse(String(requests[0]?.body))).toEqual({
    username: 'neda',
    password: 'Neda+2026',
    birthLocationCode: 'Place of birth',
    issueLocationCode: 'Place of issue of your ID',
    religionId: 'Religion',
    rawData: '989120001122',
    signature: 'signed 989120001122',
  });
  expect(alerts).toMatchObject([{title: 'Congratulations'}]);
  expect(SessionManager.isLogin()).toBe(false);
  expect(signingSdk.logOut).not.toHaveBeenCalled();
  expect(await platformStorage.getItem('digitalSigningCertificateType')).toBe('before_login');
});

// Both count as customers, but with different notes: a known refusal marks the certificate
// `unused`, while a broken connection leaves the outcome open and marks it `unanswered`.
test.each<[string, Behaviour, RegExp, string]>([
  ['is a customer already', () => refuse('user_already_exist_error'), /already signed up/, 'unused'],
  ['gets no answer', () => Promise.reject(new Error('broke off')), /did not arrive/, 'unanswered'],
])('whoever %s keeps the certificate and goes on to the login', async (_name, define, message, kept) => {
  const pop = jest.spyOn(Navigation, 'pop').mockResolvedValue();
  await signUp(define);
  expect(alerts).toMatchObject([{message: expect.stringMatching(message) as unknown}]);
  // For a customer, closing the error leaves the screen at once. The count of one alert below
  // shows that no warning about losing the certificate comes in between.
  alerts[0]!.buttons![0]!.onPress!();
  expect(pop).toHaveBeenCalledTimes(1);
  expect(alerts).toHaveLength(1);
  expect(signingSdk.logOut).not.toHaveBeenCalled();
  expect(await platformStorage.getItem('digitalSigningCertificateType')).toBe(kept);
  pop.mockRestore();
});

test('a sign-up without an answer can be made again with the same certificate', async () => {
  // An existing certificate would normally lead to the page for those already enrolled. Together
  // with this note, and without a login, it opens the sign-up form again, and `enroll` isn't
  // called a second time.
  await platformStorage.setItem('digitalSigningCertificateType', 'unanswered');
  jest.mocked(signingSdk.certificateIsExist).mockResolvedValue(undefined);
  const requests = await signUp(() => ({body: {nationalCode: '1', cif: '2', isLoggedIn: false}}));
  expect(requests).toHaveLength(1);
  expect(signingSdk.enroll).not.toHaveBeenCalled();
});

test('a name that is taken leads back to the first form, without the password', async () => {
  await signUp(() => refuse('duplicate_entity_error'));
  expect(alerts).toMatchObject([{title: 'Error', message: 'This username is already taken'}]);
  // This error doesn't mean an existing customer, so the screen stays open. The button belongs to
  // the first form, so finding it proves the way back.
  await press('Next step');
  expect(screen.getByLabelText<HTMLInputElement>('Password').value).toBe('');
});
