/*
 * Checks which cards and deposits are offered as the source of a transfer. The filters get their
 * candidates as arguments, but look up the deposit behind the destination in the shared account
 * lists and read the bank's setting from the global store, so a test fills those before it
 * filters. The expected arrays also fix the order of the offer.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {deposits, ownCards} from '../accounts/CachedList';
import type {CardItem} from '../accounts/CardItem';
import type {DepositItem} from '../accounts/DepositItem';
import {filterValidSourceCards, filterValidSourceDeposits} from './sources';

const own = (pan: string, change: Partial<CardItem> = {}): CardItem => ({
  id: pan,
  pan,
  cif: '7',
  status: 'OK',
  type: 'DEBIT',
  epaymentStatus: 'ACTIVE',
  ...change,
});
/**
 * Has no `cif`, so it counts as a saved card: status, type and e-payment status aren't asked of
 * it, only the setting decides.
 */
const saved: CardItem = {id: 9, pan: '9'};
const pansOf = (cards: CardItem[]) => cards.map(({pan}) => pan);

test('money comes from own cards in use and from saved ones, never from where it goes', () => {
  const cards = [
    own('1'),
    own('2', {status: 'BLOCKED'}),
    own('3', {type: 'CREDIT'}),
    own('4'),
    own('5', {epaymentStatus: 'INACTIVE'}),
    saved,
  ];
  // 2, 3 and 5 each fail one condition of use, and 4 is the destination itself.
  expect(pansOf(filterValidSourceCards(cards, {destination: '4'}))).toEqual(['1', '9']);
  GlobalStore.set({key: 'showOnlyUserCardsInSource', value: true});
  expect(pansOf(filterValidSourceCards(cards, {destination: ''}))).toEqual(['1', '4']);
});

test('nor from the deposit behind a card or an IBAN', () => {
  const [salary, savings] = [{depositNumber: 'salary', ibanNumber: 'IR1'}, {depositNumber: 'savings'}];
  const cards = [own('1', {depositNumber: 'salary'}), own('2', {depositNumber: 'savings'})];
  deposits.change({data: [salary, savings] as DepositItem[]});
  ownCards.change({data: cards});
  // Three names of one deposit: IR1 leads to it through the deposit list, card 1 through its
  // `depositNumber`, and "salary" is found by neither lookup and stands for itself.
  for (const [destinationType, destination] of [
    ['IBAN', 'IR1'],
    ['CARD', '1'],
    ['DEPOSIT', 'salary'],
  ] as const) {
    // Both have a card, so that with a card as destination only the salary deposit's being the
    // target can exclude it.
    const able = [
      {...salary, hasCard: true},
      {...savings, hasCard: true},
    ] as DepositItem[];
    expect(filterValidSourceDeposits(able, {destinationType, destination})).toEqual([able[1]]);
    expect(pansOf(filterValidSourceCards(cards, {destination}))).toEqual(['2']);
  }
});

test('to a card it comes from deposits that have one, then from those of which that is not known', () => {
  const able = [
    {depositNumber: 'x'},
    {depositNumber: 'no', hasCard: false},
    {depositNumber: 'has', hasCard: true},
  ];
  const to = (destinationType: 'CARD' | 'IBAN', destination = '') =>
    filterValidSourceDeposits(able as DepositItem[], {destinationType, destination}).map(
      ({depositNumber}) => depositNumber,
    );
  // The known card owner moves ahead of "x", though "x" comes first in the input.
  expect(to('CARD')).toEqual(['has', 'x']);
  expect(to('IBAN', 'x')).toEqual(['no', 'has']);
});
