import {act, fireEvent, render, screen} from '@testing-library/react';
import {clipboard} from '../../platform/clipboard';
import {Navigation} from '../../platform/navigation';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {OtpItem} from './OtpItem';

const SECRET = '3132333435363738393031323334353637383930';
const readSecret = jest.spyOn(KeyStoreUtils, 'get');
const copy = jest.spyOn(clipboard, 'write').mockResolvedValue();
const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('notice');
const onOtpUpdate = jest.fn();
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

const showAndPress = async () => {
  const profile = {otpGenerationPeriod: 30_000, otpLength: 6, otpTitle: 'Mobile bank'};
  const {unmount} = render(<OtpItem {...profile} otpType="BRANCH" onOtpUpdate={onOtpUpdate} />);
  await settle();
  fireEvent.click(screen.getByRole('button', {name: /Mobile bank/}));
  await settle();
  return unmount;
};

beforeEach(() => jest.useFakeTimers({now: 59_000}));
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

test('a press copies the digits of the code', async () => {
  readSecret.mockResolvedValue(SECRET);
  await showAndPress();
  expect(copy).toHaveBeenCalledWith('287082');
  expect(notice).toHaveBeenCalledTimes(1);
});

test('without a code nothing is copied, and nothing is said to be', async () => {
  readSecret.mockRejectedValue(new Error('Missing'));
  await showAndPress();
  expect(copy).not.toHaveBeenCalled();
  expect(notice).not.toHaveBeenCalled();
});

test('a card that has gone before its secret was read reports no code', async () => {
  readSecret.mockReturnValue(new Promise(resolve => setTimeout(() => resolve(SECRET), 1000)));
  const unmount = await showAndPress();
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(onOtpUpdate).not.toHaveBeenCalled();
});
