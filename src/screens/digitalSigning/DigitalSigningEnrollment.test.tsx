import {act, fireEvent, render, screen} from '@testing-library/react';
import type {Component} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {AlertOptions} from '../../core/overlays/alertOptions';
import {Navigation} from '../../platform/navigation';
import {signingSdk} from '../../platform/signing';
import {storage} from '../../platform/storage';
import {fakeServer, refuse, type Behaviour} from '../../server/testing/fakeServer';
import {SessionManager} from '../../server/SessionManager';
import {GlobalStore} from '../../store/GlobalStore';
import {DigitalSigningEnrollment} from './DigitalSigningEnrollment';

jest.mock('../../platform/http');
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
jest.mock('./OriginForm', () => {
  const {Component: Base} = jest.requireActual<{Component: typeof Component}>('react');
  return {
    OriginForm: class extends Base {
      getOrigin = () => ({birthLocationCode: '1', issueLocationCode: '2', religionId: '3'});
      override render = () => null;
    },
  };
});

const alerts: AlertOptions[] = [];
jest.spyOn(Navigation, 'showOverlay').mockImplementation(({passProps}) => {
  alerts.push(passProps as AlertOptions);
  return Promise.resolve('');
});

const press = (name: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole('button', {name}));
    await new Promise(resolve => setTimeout(resolve));
  });
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), {target: {value: text}});

const signUp = async (define: Behaviour) => {
  const requests = fakeServer(define);
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <DigitalSigningEnrollment />
    </SafeAreaInsetsContext>,
  );
  await screen.findByRole('button', {name: 'Next step'});
  await press('Next step');
  type('Username', 'neda ');
  type('Password', 'Neda+2026');
  type('Repeat password', 'Neda+2026');
  await press('Sign up');
  return requests;
};

beforeEach(() => {
  alerts.length = 0;
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'bankId', value: 'narvan'},
    {key: 'serverUrl', value: 'https://bank.example/'},
  ]);
  jest.mocked(signingSdk.certificateIsExist).mockRejectedValue(new Error('none'));
  jest.mocked(signingSdk.enroll).mockResolvedValue('enrolled');
});

test('whom the bank has defined but not logged in logs in by themselves, whatever the phone fails to store', async () => {
  const requests = await signUp(() => ({body: {nationalCode: '1', cif: '2', isLoggedIn: false}}));
  expect(JSON.parse(String(requests[0]?.body))).toEqual({
    username: 'neda',
    password: 'Neda+2026',
    birthLocationCode: '1',
    issueLocationCode: '2',
    religionId: '3',
    rawData: '989120001122',
    signature: 'signed 989120001122',
  });
  expect(alerts).toMatchObject([{title: 'Congratulations'}]);
  expect(SessionManager.isLogin()).toBe(false);
  expect(signingSdk.logOut).not.toHaveBeenCalled();
  expect(await storage.getItem('digitalSigningCertificateType')).toBe('before_login');
});

test('a name that is taken leads back to the first form, without the password', async () => {
  await signUp(() => refuse('duplicate_entity_error'));
  expect(alerts).toMatchObject([{title: 'Error', message: 'Username is duplicated'}]);
  await press('Next step');
  expect(screen.getByLabelText<HTMLInputElement>('Password').value).toBe('');
});
