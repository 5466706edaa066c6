import {passwordAsked, passwordGiven} from '../server/afterPassword';
import {fakeServer, refuse} from '../server/testing/fakeServer';
import {GlobalStore} from '../store/GlobalStore';
import {onOutdated} from './outdated';

jest.mock('../platform/http');

const show = (visibility: 'hidden' | 'visible') => {
  Object.defineProperty(document, 'visibilityState', {value: visibility, configurable: true});
  document.dispatchEvent(new Event('visibilitychange'));
};

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

const leaveAndReturn = async (minutes: number) => {
  show('hidden');
  jest.setSystemTime(Date.now() + minutes * 60_000);
  show('visible');
  await pass(0.1);
};

const deposit = {depositNumber: '0104'} as never;
const askAgain = jest.fn();

beforeEach(() => {
  jest.useFakeTimers({now: new Date(2026, 4, 20, 9, 30)});
  askAgain.mockClear();
  GlobalStore.multiSet([
    {key: 'loginParams', value: {cif: '7'}},
    {key: 'currentLogin', value: {}},
    {key: 'defaultLocale', value: 'en_us'},
    {key: 'contacts', value: {}},
    {key: 'depositList', value: {data: [deposit], initialized: true}},
  ]);
});
const stopWatching = onOutdated(askAgain);
afterAll(stopWatching);

test('what the bank has said is asked for anew after a while away, but not while the password is awaited', async () => {
  fakeServer(() => ({}));
  await leaveAndReturn(0.5);
  passwordAsked();
  await leaveAndReturn(10);
  expect(askAgain).not.toHaveBeenCalled();
  expect(GlobalStore.get('contacts')).toEqual({});

  passwordGiven();
  await leaveAndReturn(10);
  expect(askAgain).toHaveBeenCalledTimes(1);
  expect(GlobalStore.get('contacts')).toBeNull();
  // Accounts stay in sight until their new ones have come.
  expect(GlobalStore.get('depositList')).toMatchObject({data: [deposit], initialized: false});
});

test('without a network nothing is asked for until the bank answers, then once, and only for who is still there', async () => {
  let isOnline = false;
  const requests = fakeServer(({url}) => {
    if (!isOnline) throw new TypeError('Network request failed');
    return url.includes('note') ? refuse('session_expire_error', 401) : {};
  });
  await leaveAndReturn(10);
  await pass(20);
  expect(GlobalStore.get('contacts')).toBeNull();
  expect(GlobalStore.get('depositList')).toMatchObject({data: [deposit], oldBalances: {}});
  // Nobody is asked while the app is out of sight again, even for a moment.
  show('hidden');
  const {length} = requests;
  isOnline = true;
  await pass(30);
  expect(requests).toHaveLength(length);
  expect(askAgain).not.toHaveBeenCalled();
  show('visible');
  await pass(60);
  expect(askAgain).toHaveBeenCalledTimes(1);

  isOnline = false;
  await leaveAndReturn(10);
  GlobalStore.set({key: 'currentLogin', value: {}});
  isOnline = true;
  await pass(60);
  expect(askAgain).toHaveBeenCalledTimes(1);
});
