import {waitFor} from '@testing-library/dom';
import {secureStore} from '../../platform/secureStore';
import {GlobalStore} from '../../store/GlobalStore';
import {doubtAbout, loadDoubts, rememberDoubt} from './doubts';

jest.mock('../../platform/secureStore');

const TOP_UP = {transactionType: 'depositTopupPayment', mobileNumber: '09351112233', amount: 22_000} as const;

const logIn = (cif: string) => GlobalStore.set({key: 'loginParams', value: {cif}});

/** Nothing is left but what lies in the phone's store. */
const restart = () => {
  GlobalStore.reset();
  GlobalStore.set({key: 'countryCode', value: '98'});
  return loadDoubts();
};

beforeEach(async () => {
  await secureStore.remove('doubts');
  await restart();
});
afterEach(() => jest.restoreAllMocks());

test('whoever may have paid from a card before login is warned after it, too', async () => {
  await rememberDoubt(TOP_UP, 'cardStatement');
  expect(doubtAbout(TOP_UP)?.seenIn).toBe('cardStatement');
  logIn('7');
  expect(doubtAbout({...TOP_UP, mobileNumber: '+98 935 111 2233'})?.seenIn).toBe('cardStatement');
});

test('a payment during which the app was ended warns the same customer, and tells nobody else of it', async () => {
  logIn('7');
  await rememberDoubt(TOP_UP, 'statement');
  await rememberDoubt({...TOP_UP, amount: 5}, 'statement');
  await restart();
  expect(doubtAbout(TOP_UP)).toBeUndefined();
  logIn('8');
  expect(doubtAbout(TOP_UP)).toBeUndefined();
  logIn('7');
  expect([22_000, 5, 6].map(amount => doubtAbout({...TOP_UP, amount})?.seenIn)).toEqual([
    'statement',
    'statement',
    undefined,
  ]);
  expect(await secureStore.get('doubts')).not.toContain('0935');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 8 * 24 * 60 * 60 * 1000);
  expect(doubtAbout(TOP_UP)).toBeUndefined();
});

test('a doubt goes when the payment was made, and a refusal takes none but its own', async () => {
  const refused = await rememberDoubt(TOP_UP, 'statement');
  refused(false);
  expect(doubtAbout(TOP_UP)).toBeUndefined();
  await rememberDoubt(TOP_UP, 'achReport');
  const refusedAgain = await rememberDoubt(TOP_UP, 'statement');
  refusedAgain(false);
  expect(doubtAbout(TOP_UP)?.seenIn).toBe('achReport');
  logIn('7');
  const made = await rememberDoubt(TOP_UP, 'statement');
  made(true);
  await waitFor(async () => expect(await secureStore.get('doubts')).toBe('{}'));
  await restart();
  expect(doubtAbout(TOP_UP)).toBeUndefined();
});

test('a store that is broken or never answers stops no payment, and no later doubt', async () => {
  jest.useFakeTimers();
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('full'));
  await rememberDoubt(TOP_UP, 'statement');
  jest.spyOn(secureStore, 'set').mockReturnValueOnce(new Promise(() => undefined));
  const waiting = rememberDoubt(TOP_UP, 'statement');
  await jest.advanceTimersByTimeAsync(1000);
  await waiting;
  jest.useRealTimers();
  expect(doubtAbout(TOP_UP)?.seenIn).toBe('statement');
  await rememberDoubt({...TOP_UP, amount: 5}, 'statement');
  await restart();
  expect(doubtAbout({...TOP_UP, amount: 5})?.seenIn).toBe('statement');
});
