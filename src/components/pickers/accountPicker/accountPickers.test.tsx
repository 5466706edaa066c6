/*
 * These tests mount the card and deposit pickers, open their sheet and check which accounts it
 * offers, identified by the last four digits shown. The accounts come from a fake server, from the
 * global store or from the parent's props, depending on the test. What the user does goes through
 * the object that `open` resolves to, and the result is read from the picker's ref. Sheets are
 * opened one after another within a test, because what an earlier one leaves behind is part of
 * what is checked.
 */
import {act, render} from '@testing-library/react';
import {createRef} from 'react';
import type {DepositItem} from '../../../domain/accounts/DepositItem';
import {fakeServer, refuse} from '../../../server/testing/fakeServer';
import {GlobalStore} from '../../../store/GlobalStore';
import {publish} from '../../../store/topics';
import {CardPicker} from '../CardPicker';
import {DepositPicker} from '../DepositPicker';
import {openSheet, settle} from '../testing/openSheet';

// Jest's transform lifts this call above the imports, so modules imported there already get the
// mocked one.
jest.mock('../../../platform/http');

const open = (picker: {showPickerModal(): void} | null) => openSheet(() => picker?.showPickerModal());

/**
 * `fields` is spread last and so wins over the defaults: `{status: 'CLOSE'}` replaces 'OPEN'. The
 * cast lets a test leave out the rest of the record.
 */
const deposit = (depositNumber: string, fields: Partial<DepositItem> = {}) =>
  ({depositNumber, status: 'OPEN', balance: 0, balanceCurrency: 'IRR', ...fields}) as DepositItem;

// The store is shared by the tests: a `depositList` left from one would spare the next the request
// that it wants to see fail. The locale makes texts such as 'Try again' predictable, and the `cif`
// is the one that the cards below carry.
beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {cif: '7'}},
  ]);
});

test('cards that could not be loaded are asked for again, and found by number and nickname', async () => {
  const own = (pan: string, nickname: string) => ({
    card: {pan, depositNumber: 'd1', expirationDate: 0, type: 'DEBIT', status: 'OK', nickname},
    customer: {cif: '7'},
  });
  let isAway = true;
  fakeServer(({url}) => {
    // Requests other than the one for the cards are refused even after the server is back, so the
    // list must not depend on them.
    if (isAway || url !== 'card/list') return refuse('general_availability');
    return {body: {cards: [own('9097010000001005', ''), own('9097010000001013', 'کارت ۲')]}};
  });
  const picker = createRef<CardPicker>();
  const told = jest.fn();
  render(<CardPicker ref={picker} onSelectItem={told} />);
  const sheet = await open(picker.current);
  // A failed load must not pass for an empty list.
  expect(sheet.has('There is no item to show')).toBe(false);
  isAway = false;
  sheet.press('Try again');
  await settle();
  // The server sends 1005 first, so this also fixes the picker's own order.
  expect(sheet.offered()).toEqual(['1013', '1005']);
  // The search is typed in Persian digits, the stored number has Latin ones.
  sheet.search('۱۰۰۵');
  expect(sheet.offered()).toEqual(['1005']);
  sheet.search('کارت ۲');
  expect(sheet.offered()).toEqual(['1013']);
  sheet.press(/1013/);
  expect(picker.current?.getValue()).toEqual({value: '9097010000001013'});

  // The search from the first sheet must not narrow the second.
  const next = await open(picker.current);
  expect(next.offered()).toEqual(['1013', '1005']);
  next.press(/1013/);
  // Comparing the whole list of calls, not just the last one, makes an additional report fail the
  // test.
  expect(told.mock.calls).toEqual([[expect.objectContaining({pan: '9097010000001013'})]]);
  act(() => picker.current?.clear());
  expect(told).toHaveBeenLastCalledWith({pan: undefined});
  expect(picker.current?.getValue()).toEqual({value: ''});
});

test('deposits come from the cache without those that are left out, and follow their balances', async () => {
  // With the server refusing everything, the rows can only come from the store.
  fakeServer(() => refuse('general_availability'));
  const joint = deposit('1-1111', {ownerType: 'MOSHTARAK'});
  const data = [joint, deposit('1-2222'), deposit('1-3333', {status: 'CLOSE'}), deposit('1-4444')];
  GlobalStore.set({key: 'depositList', value: {data, initialized: true}});
  const picker = createRef<DepositPicker>();
  render(<DepositPicker ref={picker} reject={{ownerType: 'MOSHTARAK'}} />);
  const sheet = await open(picker.current);
  expect(sheet.offered()).toEqual(['4444', '2222', '3333']);
  act(() => publish(['balanceList'], [{depositNumber: '1-2222', balance: 98765, total: 98765}]));
  expect(sheet.has('98,765')).toBe(true);
  // Only the rejected 1-1111 contains this text, so an empty result shows that a search doesn't
  // bring it back.
  sheet.search('1-1');
  expect(sheet.offered()).toEqual([]);
});

test('deposits that could not be loaded are asked for again', async () => {
  let isAway = true;
  fakeServer(({url}) =>
    isAway || url !== 'deposit/list'
      ? refuse('general_availability')
      : {body: {depositList: [{deposit: {depositNumber: '1-1111', balance: {withdrawable: 1, total: 1}}}]}},
  );
  const picker = createRef<DepositPicker>();
  render(<DepositPicker ref={picker} />);
  const sheet = await open(picker.current);
  expect(sheet.has('There is no item to show')).toBe(false);
  isAway = false;
  sheet.press('Try again');
  await settle();
  expect(sheet.offered()).toEqual(['1111']);
});

test('deposits that the parent gives are offered as they are, at each opening', async () => {
  const picker = createRef<DepositPicker>();
  // The closed deposit comes first and the open one matches `reject`. If given deposits were
  // sorted or filtered like the cached ones, the expectation below would fail.
  const given = [deposit('1-1111', {status: 'CLOSE'}), deposit('1-2222')];
  render(<DepositPicker ref={picker} preDefiendDepositList={given} reject={{status: 'OPEN'}} />);
  for (const number of ['1111', '2222']) {
    const sheet = await open(picker.current);
    expect(sheet.offered()).toEqual(['1111', '2222']);
    sheet.search(number);
    expect(sheet.offered()).toEqual([number]);
    sheet.press(new RegExp(number));
    expect(picker.current?.getValue()).toEqual({value: `1-${number}`});
  }
});
