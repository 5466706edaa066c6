/*
 * Checks that a chosen loan survives leaving and coming back while the bank still holds the older
 * one. The fake bank keeps its favourite in `saved`, which changes only when a save request gets
 * through. These tests run on real timers, so they wait a few milliseconds for saves that go on in
 * the background.
 */
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {FavouriteLoan} from './favouriteLoan';

jest.mock('../../platform/http');

beforeEach(() => GlobalStore.set({key: 'defaultLocale', value: 'en_us'}));

test('whoever comes back before their choice is saved finds it, and the one before isn’t saved again', async () => {
  const loans = [{loanNumber: '1'}, {loanNumber: '2'}];
  let saved = '1';
  fakeServer(async ({url, body}) => {
    if (url === 'loan/list') return {body: {contracts: loans}};
    if (url === 'loan/favorite') return {body: {loanNumber: saved}};
    if (url !== 'loan/favorite/save') return {body: {}};
    await new Promise(resolve => setTimeout(resolve, 20));
    saved = (JSON.parse(String(body)) as {loanNumber: string}).loanNumber;
    return {};
  });
  const favourite = new FavouriteLoan();
  await favourite.choose(loans[1]!, loans);
  favourite.forget();
  // The bank may still answer `1` here. `start` has to take the unsaved choice first, since a
  // favourite read from the bank is itself passed on to be saved.
  await favourite.start();
  expect(favourite.state.data?.loan.loanNumber).toBe('2');
  // 100 ms leave room for further saves of 20 ms each, so a late one that puts `1` back would be
  // noticed.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(saved).toBe('2');
});

test('a choice that can’t be saved stays, and is saved with the next visit', async () => {
  const loans = [{loanNumber: '1'}, {loanNumber: '2'}];
  let saved = '1';
  let isOffline = true;
  fakeServer(({url, body}) => {
    if (url === 'loan/list') return {body: {contracts: loans}};
    if (url === 'loan/favorite') return {body: {loanNumber: saved}};
    if (url !== 'loan/favorite/save') return {body: {}};
    if (isOffline) return refuse('general_availability');
    saved = (JSON.parse(String(body)) as {loanNumber: string}).loanNumber;
    return {};
  });
  const favourite = new FavouriteLoan();
  await favourite.choose(loans[1]!, loans);
  favourite.forget();
  // The save made by `choose` has been refused by now. The bank can be reached again before
  // `start`, which takes up the choice that is still pending.
  isOffline = false;
  await favourite.start();
  expect(favourite.state.data?.loan.loanNumber).toBe('2');
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(saved).toBe('2');
});
