/*
 * Renders the switch for the biometric login over a mocked secure store and checks that it shows
 * the truth after a failed removal and after a password sheet that closes too early. `open` stores
 * the user name before rendering, because the screen reads it when it mounts. The screen only
 * requests its sheet as an overlay, so the test takes the options from the spied call and renders
 * `innerView` itself.
 */
import {act, fireEvent, render, screen, within} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {ModalOptions, OpenModal} from '../../../core/overlays/modalOptions';
import {Navigation} from '../../../platform/navigation';
import {secureStore} from '../../../platform/secureStore';
import {onceSeen} from '../../../platform/reach/testing/onceSeen';
import {fakeServer} from '../../../server/testing/fakeServer';
import {GlobalStore} from '../../../store/GlobalStore';
import {FingerPrintEnable} from './FingerPrintEnable';

jest.mock('../../../platform/http');
jest.mock('../../../platform/secureStore');

const overlays = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
const lastOverlay = () => overlays.mock.lastCall?.[0].passProps;
/**
 * Waits in real time for the promises that the screen starts without handing them out; `act` has
 * React apply what they set.
 */
const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 20)));
const control = () => screen.getByRole<HTMLInputElement>('switch');

/** `kept` is the stored user name; an empty one means that there is none. */
const open = async (kept: string) => {
  await secureStore.set('ownerUsername', kept);
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <FingerPrintEnable />
    </SafeAreaInsetsContext>,
  );
  await settle();
};

beforeEach(() => {
  jest.clearAllMocks();
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara'}},
  ]);
});

test('credentials that could not be removed leave the switch on', async () => {
  await open('something');
  expect(control().checked).toBe(true);
  const remove = jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('locked'));
  fireEvent.click(control());
  await settle();
  // The click has switched it off at once; the rejected removal has to bring it back.
  expect(control().checked).toBe(true);
  expect(lastOverlay()).toMatchObject({type: 'error'});
  // `clearAllMocks` forgets calls but keeps implementations, so the rejection would reach the next
  // test.
  remove.mockRestore();
});

test('nothing is sent without a password, and nothing kept when the sheet has gone before the bank has answered', async () => {
  await open('');
  let answer = () => {};
  const requests = fakeServer(
    () => new Promise(resolve => (answer = () => resolve({headers: {'set-cookie': ['id=1']}}))),
  );
  fireEvent.click(control());
  const {innerView, onClose} = lastOverlay() as ModalOptions;
  const sheet = {close: jest.fn(), showLoading: jest.fn(), hideLoading: jest.fn()} as unknown as OpenModal;
  const {container} = render(innerView?.(sheet));
  fireEvent.click(await onceSeen(within(container).getByRole('button', {name: 'Activate'})));
  await settle();
  // The form's own check stops an empty password before `activate` is called.
  expect(requests).toEqual([]);
  fireEvent.change(within(container).getByLabelText('Password'), {target: {value: 'secret'}});
  fireEvent.click(await onceSeen(within(container).getByRole('button', {name: 'Activate'})));
  await settle();
  // Closing comes before the answer, so `activate` finds the sheet closed although the bank
  // accepts the password.
  onClose?.();
  answer();
  await settle();
  expect(await secureStore.get('ownerUsername')).toBe('');
  expect(control().checked).toBe(false);
});
