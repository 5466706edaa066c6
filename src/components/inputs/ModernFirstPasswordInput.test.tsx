/*
 * Checks the field for a security code, which the customer types from an SMS or takes from a
 * generator on the device. The setup stops the clock at 59 seconds and empties the stores, and the
 * group with a generator then adds a profile, its secret and its password. A test prepares who is
 * logged in, renders with show, and presses buttons by their English names. Codes and countdown
 * depend on the clock, so time moves only through passTime.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {Navigation} from '../../platform/navigation';
import {platformStorage} from '../../platform/storage';
import {Services} from '../../server/Services';
import {ServiceError} from '../../server/ServiceError';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {ModernFirstPasswordInput} from './ModernFirstPasswordInput';

jest.mock('../../platform/secureStore');

const SMS = 'Receive security code via SMS';
const GENERATOR = 'Get Security code via OTP generator';
const SECRET = '3132333435363738393031323334353637383930';

const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('notice');
const lastNotice = () => notice.mock.lastCall?.[0].passProps as {title: string; message: string} | undefined;
const ask = jest.spyOn(Services, 'generateCheckedTicket');
const field = () => screen.getByLabelText<HTMLInputElement>('Security code');
/**
 * Passing 0 leaves the clock where it is, but lets promises and timers that are already due finish
 * inside act. Without it, a test would look at the screen before a stored profile or an answer has
 * arrived.
 */
const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', {name}));
  await passTime(0);
};

const show = async (props: Partial<ModernFirstPasswordInput['props']> = {}) => {
  const input = createRef<ModernFirstPasswordInput>();
  const view = render(<ModernFirstPasswordInput ref={input} type="ticket" {...props} />);
  await passTime(0);
  return {input, ...view};
};

beforeEach(async () => {
  jest.useFakeTimers({now: 59_000});
  GlobalStore.reset();
  // The tests find labels, buttons and messages by their English texts, so the locale has to be
  // set again after the reset.
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'ticketLength', value: 8},
  ]);
  await platformStorage.clear();
  // Sets the answer anew, so that the rejection used in one test doesn't reach the next.
  ask.mockResolvedValue({data: {}, headers: {}, status: 200});
});

afterEach(() => jest.useRealTimers());

test('a refused code disappears when the caller empties its copy', async () => {
  const onChangeText = jest.fn();
  const {input, rerender} = await show({onChangeText, value: ''});
  fireEvent.change(field(), {target: {value: '۴۸'}});
  expect(onChangeText).toHaveBeenCalledWith('48');
  rerender(<ModernFirstPasswordInput ref={input} type="ticket" value="48" />);
  expect(input.current?.getTicketValidationErrorMessage()).toBeUndefined();
  // The caller has first taken over 48, so this is a change from 48 to empty, and the field
  // follows it.
  rerender(<ModernFirstPasswordInput ref={input} type="ticket" value="" />);
  expect(field().value).toBe('');
  expect(input.current?.getTicketValidationErrorMessage()).toBe('Enter the security code');
});

test('another ticket can be asked for a minute after the last request, typing or not', async () => {
  await show();
  await press(SMS);
  expect(ask.mock.calls[0]?.[0]).toEqual({
    serviceInfo: {source: {type: 'CHANNEL', value: 'MOBILE_SERVICES_GPRS'}, type: 'TWO_PHASE_LOGIN'},
  });
  expect(screen.getByRole('timer').textContent).toBe('01:00');
  await passTime(30_000);
  fireEvent.change(field(), {target: {value: '1'}});
  expect(screen.getByRole('timer').textContent).toBe('00:30');
  expect(screen.queryByText(SMS)).toBeNull();
  // Together with the 30 seconds before, this makes 61, just past the minute. Had typing restarted
  // the countdown, the timer would still be there.
  await passTime(31_000);
  expect(screen.queryByRole('timer')).toBeNull();
  expect(screen.getByText(SMS)).toBeTruthy();
});

test('after a request that failed another one can be made at once', async () => {
  ask.mockRejectedValue(new ServiceError({data: {error: {key: 'noConnection'}}}));
  await show();
  await press(SMS);
  expect(lastNotice()?.title).toBe('Error');
  expect(screen.getByText(SMS)).toBeTruthy();
});

describe('with a generator on the device', () => {
  // Runs after the outer setup, which would otherwise wipe these settings and the profile again.
  beforeEach(async () => {
    GlobalStore.multiSet([
      {key: 'internalOtpEnabled', value: true},
      {key: 'ticketGeneratedMethod', value: 'OTP'},
    ]);
    const profile = {otpGenerationPeriod: 30_000, otpLength: 8, cif: '1'};
    await platformStorage.setItem('activeItems', JSON.stringify({MODERN_FIRST_PASSWORD: profile}));
    // The secret is kept apart from the profile, under a key that ends in the profile's name, so
    // one can be lost while the other remains.
    await KeyStoreUtils.set('otpSecretKey_MODERN_FIRST_PASSWORD', SECRET);
    await KeyStoreUtils.set('otpLoginPassword', '1234');
  });

  test('its password gives the code, and each new one reaches the caller', async () => {
    const onChangeText = jest.fn();
    const {unmount} = await show({onChangeText});
    expect(screen.queryByText(SMS)).toBeNull();
    await press(GENERATOR);
    const password = screen.getByLabelText('OTP login password');
    fireEvent.change(password, {target: {value: '1235'}});
    await press('Confirm');
    expect(lastNotice()?.message).toBe('Password is not valid');
    expect(onChangeText).not.toHaveBeenCalled();
    fireEvent.change(password, {target: {value: '1234'}});
    await press('Confirm');
    expect(field().value).toBe('94287082');
    // A code lasts for 30 seconds, counted from zero on the clock. At 59 seconds the second period
    // is about to end, so one more second brings the next code, and the caller gets it without a
    // press.
    await passTime(1000);
    expect(onChangeText.mock.calls).toEqual([['94287082'], ['37359152']]);
    unmount();
    // Two more periods go by; a timer that outlived the field would report further codes.
    await passTime(60_000);
    expect(onChangeText).toHaveBeenCalledTimes(2);
  });

  // The profile belongs to number 1. Only a login with that number opens the generator at once; a
  // login with another number, or with none, is offered the SMS and asked for the generator's
  // password.
  test.each([
    ['whose codes it makes needs neither its password nor an SMS', '1', true],
    ['of another number needs the one or the other', '2', false],
    ['whom the bank gives no number, too', undefined, false],
  ])('a customer who is logged in and %s', async (_, cif, isOwner) => {
    GlobalStore.set({key: 'loginParams', value: {username: 'sara', cif}});
    await show();
    expect(screen.queryByText(SMS) === null).toBe(isOwner);
    await press(GENERATOR);
    expect(field().value).toBe(isOwner ? '94287082' : '');
    expect(screen.queryByLabelText('OTP login password') === null).toBe(isOwner);
  });

  test('codes whose owner an earlier installation has kept elsewhere open to nobody else either', async () => {
    // Replaces the profile from the setup with one that has no cif, so the owner can only come
    // from additionalInfo.
    const profile = {otpGenerationPeriod: 30_000, otpLength: 8};
    await platformStorage.setItem('activeItems', JSON.stringify({MODERN_FIRST_PASSWORD: profile}));
    await KeyStoreUtils.set('additionalInfo', JSON.stringify({cif: '1'}));
    GlobalStore.set({key: 'loginParams', value: {username: 'arash', cif: '2'}});
    await show();
    expect(screen.getByText(SMS)).toBeTruthy();
    await press(GENERATOR);
    expect(field().value).toBe('');
  });

  test('whoever comes back to the app has to open it again', async () => {
    await show();
    await press(GENERATOR);
    fireEvent.change(screen.getByLabelText('OTP login password'), {target: {value: '1234'}});
    await press('Confirm');
    // This finds the code as text outside the input, since getByText doesn't search what an input
    // holds.
    expect(screen.getByText(/942/)).toBeTruthy();
    // The page counts as hidden during the first event only. The second one then reports the
    // return, after which the code must be gone and the password asked for again.
    const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    fireEvent(document, new Event('visibilitychange'));
    visibility.mockRestore();
    fireEvent(document, new Event('visibilitychange'));
    await passTime(0);
    expect(screen.queryByText(/942/)).toBeNull();
    await press(GENERATOR);
    expect(screen.getByLabelText('OTP login password')).toBeTruthy();
  });

  test('a profile whose secret is lost leaves the way by SMS', async () => {
    // The profile stays, so the generator's button is still there, but pressing it can only
    // explain what is missing.
    await KeyStoreUtils.remove('otpSecretKey_MODERN_FIRST_PASSWORD');
    await show();
    expect(screen.getByText(SMS)).toBeTruthy();
    await press(GENERATOR);
    expect(screen.getByText(/the OTP generator must be active/)).toBeTruthy();
    expect(screen.getByText(SMS)).toBeTruthy();
  });
});
