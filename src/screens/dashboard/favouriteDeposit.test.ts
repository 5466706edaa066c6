/*
 * Plays visits to the dashboard's favourite deposit against a fake bank, on Jest's fake clock.
 * `open` prepares the bank, the store and the deposit list, then starts a visit; `wait` moves the
 * clock, and `shown` tells which deposit is visible at that moment. The tests are about order in
 * time: the first deposit as a stopgap, the bank's late answer, and choices that are still being
 * saved.
 */
import {deposits} from '../../domain/accounts/CachedList';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {FavouriteDeposit} from './favouriteDeposit';

jest.mock('../../platform/http');

const items = ['first', 'rent', 'car'].map(depositNumber => ({depositNumber}) as DepositItem);

/** The bank says which one it is after so many milliseconds, or fails. */
const open = (answer?: {after: number; depositNumber: string}) => {
  fakeServer(async ({url}) => {
    if (url !== 'deposit/favorite') return {body: {depositList: []}};
    if (!answer) return refuse('general_availability');
    await new Promise(resolve => setTimeout(resolve, answer.after));
    return {body: {depositNumber: answer.depositNumber}};
  });
  GlobalStore.multiSet([
    {key: 'loginParams', value: {cif: '7'}},
    {key: 'defaultLocale', value: 'en_us'},
  ]);
  // The list must be in the cache before `start`, because the favourite is looked up among these
  // deposits by its number.
  deposits.change({data: items, initialized: true});
  const favourite = new FavouriteDeposit();
  favourite.start();
  return {favourite, shown: () => favourite.state.data?.depositNumber};
};

/**
 * The async variant also lets promise callbacks run between the timers; the answers of the fake
 * bank arrive through promises.
 */
const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('on a slow line another deposit shows only until the bank has said which one was chosen', async () => {
  const {favourite, shown} = open({after: 5000, depositNumber: 'rent'});
  // 500 ms is less than the patience of 1000 ms, so nothing shows yet. At 1500 ms the stopgap is
  // there, and at 6500 ms the answer that took 5000.
  await wait(500);
  expect(shown()).toBeUndefined();
  await wait(1000);
  expect(shown()).toBe('first');
  await wait(5000);
  expect(shown()).toBe('rent');

  // The bank is silent at the next visit.
  favourite.stop();
  open();
  favourite.start();
  await wait(100);
  // The same object starts again and still holds the number `rent`; a refused request leaves that
  // number as it was.
  expect(shown()).toBe('rent');
  favourite.stop();
});

test('what the customer chooses meanwhile stays', async () => {
  const {favourite, shown} = open({after: 5000, depositNumber: 'rent'});
  await wait(1500);
  // The bank's answer `rent` is still on its way here and must not replace this choice when it
  // arrives.
  favourite.choose(items[2]!);
  await wait(5000);
  expect(shown()).toBe('car');
  favourite.stop();
});

test('whoever comes back before their choice is saved finds it, not the one before', async () => {
  let saved = 'rent';
  const {favourite, shown} = open();
  fakeServer(async ({url, body}) => {
    if (url === 'deposit/favorite') return {body: {depositNumber: saved}};
    if (url !== 'deposit/favorite/save') return {body: {depositList: []}};
    const {depositNumber} = JSON.parse(String(body)) as {depositNumber: string};
    // The first request is the slower one.
    await new Promise(resolve => setTimeout(resolve, depositNumber === 'first' ? 2000 : 500));
    // If both saves ran side by side, `car` would be stored after 500 ms and `first` would
    // overwrite it after 2000 ms.
    saved = depositNumber;
    return {};
  });
  favourite.choose(items[0]!);
  favourite.choose(items[2]!);
  favourite.stop();
  favourite.start();
  // The bank may still hold `rent` at this moment, so the visit has to rely on the unsaved choice
  // instead of asking.
  await wait(1000);
  expect(shown()).toBe('car');
  await wait(5000);
  expect(shown()).toBe('car');
  favourite.stop();
});
