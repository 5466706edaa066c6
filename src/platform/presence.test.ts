import {AppState, type AppStateStatus} from 'react-native';
import type * as Presence from './presence';

jest.useFakeTimers({now: new Date(2026, 2, 5, 20, 0)});

const listen = jest.spyOn(AppState, 'addEventListener');

// It listens as soon as it is loaded.
const presence = jest.requireActual<typeof Presence>('./presence');
const [, turn] = listen.mock.lastCall as unknown as [string, (state: AppStateStatus) => void];
const returned = jest.fn();

const MINUTE = 60_000;

const beAway = (time: number) => {
  turn('background');
  jest.setSystemTime(Date.now() + time);
  turn('active');
};

presence.onReturn(returned);

beforeEach(() => {
  returned.mockClear();
  presence.beginProof('login')();
});

test('whoever comes back has to prove who they are, however soon', () => {
  expect(presence.isOwnerHere()).toBe(true);
  turn('inactive');
  turn('active');
  expect(presence.isOwnerHere()).toBe(true);
  beAway(1000);
  expect(presence.isOwnerHere()).toBe(false);
  presence.beginProof('login')();
  expect(presence.isOwnerHere()).toBe(true);
});

test('a proof that the bank accepts after the app was left says nothing of whoever came back', () => {
  const completeProof = presence.beginProof('login');
  beAway(1000);
  completeProof();
  expect(presence.isOwnerHere()).toBe(false);
});

test('a phone that lies untouched for five minutes counts as left', () => {
  jest.advanceTimersByTime(4 * MINUTE);
  presence.noteTouch();
  jest.advanceTimersByTime(4 * MINUTE);
  expect(presence.isOwnerHere()).toBe(true);
  jest.advanceTimersByTime(MINUTE);
  expect(presence.isOwnerHere()).toBe(false);
});

test('a window of the phone’s own sends nobody away, unless it stays open for long', async () => {
  await presence.inPhoneWindow(() => Promise.resolve(beAway(MINUTE - 1)));
  expect(presence.isOwnerHere()).toBe(true);
  await presence.inPhoneWindow(() => Promise.resolve(beAway(MINUTE)));
  expect(presence.isOwnerHere()).toBe(false);
});

test.each([
  ['a moment', 5000, 0],
  ['a minute', MINUTE, 1],
  ['a clock that was set back by an hour', -60 * MINUTE, 1],
])('after %s away, what is shown counts as old or not', (_, time, times) => {
  beAway(time);
  expect(returned).toHaveBeenCalledTimes(times);
});

test('a few seconds count on another day', () => {
  jest.setSystemTime(new Date(2026, 2, 5, 23, 59, 58));
  beAway(5000);
  expect(returned).toHaveBeenCalledTimes(1);
});
