/*
 * Counts how often `askOnceMore` calls a question that fails each time: twice if the answer merely
 * gets lost, once if something speaks against asking again.
 */
import {setUpdateInfo} from '../domain/update/knownUpdate';
import {appError, unansweredError} from '../server/errors';
import {clearUserDataFromGlobalStore} from '../store/customerData';
import {GlobalStore} from '../store/GlobalStore';
import {askOnceMore} from './askOnceMore';

beforeEach(() => {
  jest.useFakeTimers();
  GlobalStore.reset();
  GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
});
afterEach(() => jest.useRealTimers());

const lose = async () => {
  throw await unansweredError();
};

test.each<[string, () => Promise<never>, number]>([
  ['an answer gets lost', lose, 2],
  ['the bank refuses', () => Promise.reject(appError('invalid_amount_error')), 1],
  [
    'the customer has waited for long',
    () => {
      // Eleven seconds use up the ten of patience while the first question is still open.
      jest.advanceTimersByTime(11_000);
      return lose();
    },
    1,
  ],
  [
    'the app must be updated first',
    () => {
      setUpdateInfo({forceUpdate: true});
      return lose();
    },
    1,
  ],
  [
    'the customer leaves before the second question',
    () => {
      // Half a second falls within the pause of one second, so the login ends before the second
      // question is due.
      setTimeout(clearUserDataFromGlobalStore, 500);
      return lose();
    },
    1,
  ],
])('when %s, the bank is asked as often as that helps', async (_, answer, times) => {
  const ask = jest.fn(answer);
  askOnceMore(ask).catch(() => undefined);
  // Outlasts the pause, so a second question would have been counted by now.
  await jest.advanceTimersByTimeAsync(3000);
  expect(ask).toHaveBeenCalledTimes(times);
});
