/*
 * Checks the rules that decide what a payment may be made from, which proofs it demands and what
 * is sent to the bank. Most tests hand plain objects to one function and compare its result; the
 * deposit test goes through the stored login and the cached list instead. Both the store and the
 * locale are set anew before each test.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {deposits} from '../accounts/CachedList';
import type {CardItem} from '../accounts/CardItem';
import type {DepositItem} from '../accounts/DepositItem';
import {firstCardAnswers} from './cardPayment';
import {demandsOf, firstAnswers, getConstraintsValues, readDemands} from './demands';
import {
  findMissingDepositAnswers,
  firstDepositAnswers,
  reasonsToChoose,
  toDepositPayment,
} from './depositPayment';
import {filterSourceCards, loadSourceDeposits} from './sources';
import {getTicketRequestData} from './ticketRequest';

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
});

/**
 * A card that meets each condition of filterSourceCards for IRR, so that a test spoils just the
 * property it names.
 */
const own = (pan: string, differences: Partial<CardItem> = {}): CardItem => ({
  id: pan,
  pan,
  cif: '7',
  type: 'DEBIT',
  status: 'OK',
  epaymentStatus: 'ACTIVE',
  balanceCurrency: 'IRR',
  depositCanBeSource: true,
  ...differences,
});

test('cards pay that are able to, and those whose deposit is not known; an own card wins over its saved copy', () => {
  // The saved "both" and "locked" are dropped because own cards have the same pan. The own
  // "locked" then fails on its deposit, so its saved copy can't bring it back. "unknown deposit"
  // fails the currency check too, but returns through filterCardsIfDepositsFailed, as does
  // "saved".
  const cards = [
    {id: 1, pan: 'both'},
    {id: 2, pan: 'saved'},
    {id: 3, pan: 'locked'},
    own('euro', {balanceCurrency: 'EUR'}),
    own('bonus', {type: 'BONUS'}),
    own('stolen', {status: 'HOT'}),
    own('not for payments', {epaymentStatus: 'INACTIVE'}),
    own('locked', {depositCanBeSource: false}),
    own('unknown deposit', {balanceCurrency: '', depositCanBeSource: undefined}),
    own('both'),
  ];
  const found = filterSourceCards(cards, 'IRR');
  expect(found.map(({pan}) => pan)).toEqual(['both', 'unknown deposit', 'saved']);
  expect(found[0]?.cif).toBe('7');
});

test('deposits pay in their own currency, if the bank lets them', async () => {
  const able = {depositNumber: 'able', canBeSource: true, currency: 'IRR'};
  const data = [
    {...able, depositNumber: 'saves', canBeSource: false},
    {...able, depositNumber: 'euro', currency: 'EUR'},
    able,
  ] as DepositItem[];
  GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
  deposits.change({data, initialized: true});
  expect(await loadSourceDeposits('IRR')).toEqual([able]);
});

// A missing list means no demands, but a malformed one gives undefined, so that unreadable demands
// can't pass for none.
test.each([
  [{}, []],
  [{constraints: ['ticket']}, ['ticket']],
  [{constraints: 'ticket'}, undefined],
  [{constraints: {ticket: true}}, undefined],
])('of the preview %j these demands are known: %j', (preview, demands) =>
  expect(readDemands(preview)?.constraints).toEqual(demands),
);

// The second argument says that the money stays with the customer. The demands ending in
// "ToOthers" lose that ending if it is false and vanish if it is true, while a plain
// secondPassword stays in both cases. digitalSignature is left out either way.
test('money that stays with the customer needs no proof that is meant for others', () => {
  const constraints = ['secondPasswordToOthers', 'ticketToOthers', 'otpCounter', 'digitalSignature'] as const;
  expect(demandsOf(constraints, false)).toEqual(['secondPassword', 'ticket', 'otpCounter']);
  expect(demandsOf(constraints, true)).toEqual(['otpCounter']);
  expect(demandsOf(['secondPassword'], true)).toEqual(['secondPassword']);
});

test('of two kinds of one-time passwords only the chosen one is needed and sent', () => {
  const demands = ['otpCounter', 'otpChallenge'] as const;
  // The counter password is empty and only the challenge has a value. Nothing is sent at first,
  // which shows that the filled-in challenge isn't the initial choice; once otpOption names it, it
  // alone is sent.
  const answers = {...firstAnswers(demands), otpCounter: '', otpChallenge: '2'};
  expect(getConstraintsValues(demands, answers)).toEqual({});
  expect(getConstraintsValues(demands, {...answers, otpOption: 'otpChallenge'})).toEqual({otpChallenge: '2'});
  // The spread order matters: the answers above must override the initial deposit answers.
  const missing = findMissingDepositAnswers(demands, {...firstDepositAnswers(demands), ...answers}, {});
  expect(Object.keys(missing)).toEqual(['otpCounter']);
});

// A month stored as "5" comes back as "05".
test('the expiry that is remembered of a card stands in its own fields', () => {
  const {expireMonth, expireYear} = firstCardAnswers({pan: '1', expireMonth: '5', expireYear: '07'});
  expect([expireMonth, expireYear]).toEqual(['05', '07']);
});

test('the note that the payer keeps does not reach the receiver, nor the other way round', () => {
  const comments = {sourceComment: 'mine', destinationComment: 'yours'};
  expect(toDepositPayment('1', {demands: []}, {...firstDepositAnswers([]), ...comments}, {})).toMatchObject(
    comments,
  );
});

test('without a list of reasons nobody is asked for one', () => {
  const transferReasons = [{description: 'Rent'}];
  expect(reasonsToChoose({transactionType: 'depositToIbanPol', transferReasons})).toEqual(transferReasons);
  expect(reasonsToChoose({transactionType: 'depositToIbanPol'})).toEqual([]);
  // A list that comes with an ACH transfer is ignored.
  expect(reasonsToChoose({transactionType: 'depositToIbanAch', transferReasons})).toEqual([]);
});

test('a ticket is good for what is paid, and nothing else', () => {
  const service = {paymentServiceId: 8, paymentServiceName: 'Parking'};
  // The amount of 5 is left out because this subject has hasNoAmount, and the numeric id 8 becomes
  // the string "8". toEqual passes over properties that are undefined.
  expect(
    getTicketRequestData('1-2', {
      transactionType: 'depositThirdPartyPayment',
      amount: 5,
      paymentServiceDetail: service,
    })?.serviceInfo,
  ).toEqual({
    type: 'DEPOSIT_THIRD_PARTY_PAYMENT',
    source: {type: 'DEPOSIT', value: '1-2'},
    destination: {type: 'PAYMENT_SERVICE_ID', value: '8', name: 'Parking'},
  });
  // A batch has no single receiver, so its subject defines no destination and the amount is sent
  // instead.
  const bills = {transactionType: 'depositBatchBillPayment', amount: 5, billList: [{billId: 1}]} as const;
  expect(getTicketRequestData('1-2', bills)?.serviceInfo).toEqual({
    type: 'DEPOSIT_BATCH_BILL_PAYMENT',
    source: {type: 'DEPOSIT', value: '1-2'},
    amount: 5,
  });
  expect(getTicketRequestData('1-2', {amount: 5})).toBeUndefined();
});
