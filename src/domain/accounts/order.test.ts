import type {LoginParams} from '../../server/LoginParams';
import {GlobalStore} from '../../store/GlobalStore';
import type {CardItem} from './CardItem';
import {CardUtils} from './CardUtils';
import type {DepositItem} from './DepositItem';
import {DepositUtils} from './DepositUtils';

const own = (pan: string, fields: Partial<CardItem>): CardItem => ({
  id: pan,
  pan,
  cif: '7',
  status: 'OK',
  ...fields,
});

const cards: CardItem[] = [
  own('debit', {type: 'DEBIT'}),
  own('blocked', {type: 'DEBIT', status: 'HOT'}),
  {id: 1, pan: 'saved'},
  own('gift', {type: 'GIFT' as CardItem['type']}),
  own('loan', {type: 'LOAN'}),
];
const login = (loginParams: LoginParams | null) => GlobalStore.set({key: 'loginParams', value: loginParams});
const pans = (list: CardItem[]) => list.map(({pan}) => pan).join(' ');

beforeEach(() => {
  GlobalStore.reset();
  login({cif: '7'});
});

test.each<[string, string[] | null, [boolean?, boolean?], string]>([
  ['no order', null, [], 'saved gift loan debit'],
  ['no order, all cards', null, [false, false], 'saved blocked gift loan debit'],
  ['no order, reversed', null, [true], 'debit loan gift saved'],
  ['an order', ['loan', 'gone', 'saved', 'loan'], [], 'debit gift loan saved'],
  ['an empty order', [], [false, false], 'debit gift loan blocked saved'],
])('cards with %s', (_case, order, options, expected) => {
  GlobalStore.set({key: 'sortedCards', value: order});
  expect(pans(CardUtils.sortCardItems(cards, ...options))).toBe(expected);
});

test('before login nobody’s own cards appear', () => {
  login(null);
  expect(pans(CardUtils.sortCardItems(cards, false, false))).toBe('saved');
});

test.each<[string[] | null, boolean, string]>([
  [null, false, 'BACD'],
  [null, true, 'DCAB'],
  [['C', 'A'], false, 'BDCA'],
  [['C', 'A', 'X', 'C'], true, 'ACDB'],
  [[], false, 'ABCD'],
])('deposits in the order %j, reversed: %s', (order, reverse, expected) => {
  GlobalStore.set({key: 'sortedDeposits', value: order});
  const deposits = [...'ABCD'].map(
    depositNumber => ({depositNumber, status: depositNumber === 'B' ? 'CLOSE' : 'OPEN'}) as DepositItem,
  );
  const sorted = DepositUtils.sortDepositItems(deposits, reverse);
  expect(sorted.map(({depositNumber}) => depositNumber).join('')).toBe(expected);
});

test('a card whose deposit isn’t known stays among those to pay from', () => {
  const [known, unknown, other] = [
    own('known', {balanceCurrency: 'IRR', depositCanBeSource: true}),
    own('unknown', {balanceCurrency: ''}),
    own('other', {balanceCurrency: 'EUR', depositCanBeSource: true}),
  ];
  const all = [known, unknown, other];
  const filtered = CardUtils.filterCards(all, {balanceCurrency: 'IRR'});
  expect(pans(CardUtils.filterCardsIfDepositsFailed(filtered, all))).toBe('known unknown');
});
