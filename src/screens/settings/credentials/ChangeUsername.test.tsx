/*
 * Runs the user name screen against a fake server, with the HTTP and secure storage modules
 * mocked. Each test starts with `sara` logged in and her fingerprint login on, sends the form
 * through `change`, and then decides when the bank answers. That lets a test look at the screen,
 * or swap the customer, while the request is still open.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {clearUserDataFromGlobalStore} from '../../../store/customerData';
import {enableFingerPrint, findBiometricUsername} from '../../../domain/biometrics/credentials';
import {biometrics} from '../../../platform/biometrics';
import {Navigation} from '../../../platform/navigation';
import {onceSeen} from '../../../platform/reach/testing/onceSeen';
import {fakeServer} from '../../../server/testing/fakeServer';
import {GlobalStore} from '../../../store/GlobalStore';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {ChangeUsername} from './ChangeUsername';

jest.mock('../../../platform/http');
jest.mock('../../../platform/secureStore');

jest.spyOn(biometrics, 'authenticate').mockResolvedValue();
const overlays = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
/**
 * Waits 20 ms of real time inside `act`, so that pending promises and the state updates they cause
 * can finish before the test looks.
 */
const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 20)));
const type = (field: string, value: string) =>
  fireEvent.change(screen.getByLabelText(`${field}_textInput`), {target: {value}});

/** Sends the form. The bank answers when the test calls the returned function. */
const change = async () => {
  // Does nothing until the server handler runs and puts the resolver of its promise here. The
  // function returned below therefore reads the variable only when it is called.
  let answer = () => {};
  fakeServer(() => new Promise(resolve => (answer = () => resolve({}))));
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <ChangeUsername />
    </SafeAreaInsetsContext>,
  );
  type('current_username', 'sara');
  // The space at the end must not survive: the first test expects `sara.m` in the store.
  type('new_username', 'sara.m ');
  fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'main_button'})));
  await settle();
  return async () => {
    answer();
    await settle();
  };
};

beforeEach(async () => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara', cif: '1'}},
  ]);
  await enableFingerPrint('sara', 'secret');
});

test('the customer goes by the new name, and logs in without the old credentials', async () => {
  const answer = await change();
  // The answer is still held back here, so the loader has to be visible.
  expect(screen.getByLabelText(AccessibilityLabels.LOADING)).toBeTruthy();
  await answer();
  expect(GlobalStore.get('loginParams')).toEqual({username: 'sara.m', cif: '1'});
  expect(await findBiometricUsername()).toBeUndefined();
  expect(overlays.mock.lastCall?.[0].passProps).toMatchObject({
    type: 'success',
    message: expect.stringMatching(/successfully changed\nFingerprint login has been turned off/) as string,
  });
});

test('whoever has logged in before the answer came keeps their name', async () => {
  const answer = await change();
  // Runs between the request and its answer, so the store holds another customer, one without
  // `cif`, when the answer arrives.
  clearUserDataFromGlobalStore();
  GlobalStore.set({key: 'loginParams', value: {username: 'arash'}});
  await answer();
  expect(GlobalStore.get('loginParams')).toEqual({username: 'arash'});
});
