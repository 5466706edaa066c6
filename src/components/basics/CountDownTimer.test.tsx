/*
 * Checks the countdown against a fake clock, where the interval and the system time can move
 * apart. `pass` moves both, while `sleep` moves the time alone and then reports the app as active
 * again.
 */
import {act, cleanup, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {CountDownTimer} from './CountDownTimer';

/**
 * Filled by the mock below once the timer mounts and subscribes.
 */
let changeAppState: (state: AppStateStatus) => void;
const timer = createRef<CountDownTimer>();
const onFinish = jest.fn();
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
/** The phone runs no timers of an app in the background. */
const sleep = (seconds: number) => {
  changeAppState('background');
  jest.setSystemTime(Date.now() + seconds * 1000);
  act(() => changeAppState('active'));
};

beforeEach(() => {
  jest.useFakeTimers();
  onFinish.mockClear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return {remove: () => {}};
  });
  render(<CountDownTimer ref={timer} seconds={60} onFinish={onFinish} />);
});

// Unmounting comes first, so that the interval is cleared in the fake timers that made it.
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

it('shows 00:00 and then ends, once', () => {
  act(() => timer.current?.start());
  // The tick at 60 seconds shows 00:00, and the one at 61 ends the countdown.
  pass(60);
  expect(screen.getByRole('timer').textContent).toBe('00:00');
  expect(onFinish).not.toHaveBeenCalled();
  pass(10);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

it('goes on in the background', () => {
  act(() => timer.current?.start());
  pass(10);
  sleep(20);
  expect(screen.getByRole('timer').textContent).toBe('00:30');
  sleep(30);
  expect(onFinish).toHaveBeenCalledTimes(1);
  pass(5);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

it('takes no longer when the clock is set back', () => {
  act(() => timer.current?.start());
  pass(10);
  // The clock goes back an hour, but 11 seconds have been counted, which leaves 49.
  sleep(-3600);
  pass(1);
  expect(screen.getByRole('timer').textContent).toBe('00:49');
  pass(50);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

it('has nothing to end while it does not count', () => {
  sleep(100);
  act(() => timer.current?.start());
  pass(10);
  act(() => timer.current?.stop());
  sleep(100);
  expect(screen.getByRole('timer').textContent).toBe('01:00');
  act(() => timer.current?.start());
  // Unmounting during a countdown must end it without a call to onFinish.
  cleanup();
  pass(100);
  expect(onFinish).not.toHaveBeenCalled();
});
