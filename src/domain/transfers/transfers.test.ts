/*
 * Follows transfers from the choice of a rail to the message about a refusal. Rules about amounts,
 * ownership and destinations are called directly on state that the tests put into the global store
 * and the account lists. Tests of sending and loading let a fake server answer, then check the
 * body that went out or what was read from the answer. The store is emptied before each test, so a
 * test that depends on permissions, bounds or English texts must call `logIn` first.
 */
import {fakeServer} from '../../server/testing/fakeServer';
import {refusalError} from '../../server/errors';
import {GlobalStore} from '../../store/GlobalStore';
import {deposits, ownCards} from '../accounts/CachedList';
import type {CardItem} from '../accounts/CardItem';
import type {DepositItem} from '../accounts/DepositItem';
import type {CardPaymentInfo, DepositPaymentInfo} from '../payment/PaymentInfo';
import {Permissions} from '../permissions/Permissions';
import {PkcsUtils} from '../signing/PkcsUtils';
import {getDestinationFault} from './destinations';
import {getPreviewMessage, getTransferMessage} from './failures';
import {loadFavouriteTransfers} from './favourites';
import {ownerOf, payTransfer} from './payTransfer';
import {detectTransferType, getAllowableDestinations, getAllowableSources} from './rails';
import {isToOwnTransfer} from './rules';
import {TransferUtils, type TransferRequest} from './TransferUtils';
import type {TransferType} from './types';

// Jest hoists this above the imports, so modules that load the HTTP layer get the mock from the
// start.
jest.mock('../../platform/http');

const RAILS = [Permissions.POL_TRANSFER, Permissions.ACH_TRANSFER, Permissions.RTGS_TRANSFER];

/**
 * The bounds overlap on purpose: from 80 to 100 all three rails are open, below 80 RTGS is closed,
 * above 100 POL is, and above 500 only RTGS is left. English is set because later tests compare
 * whole messages.
 */
const logIn = (permissions: readonly string[]) =>
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara'}},
    {key: 'private_permissions', value: [...permissions]},
    {key: 'POL_MAX', value: 100},
    {key: 'ACH_MAX', value: 500},
    {key: 'RTGS_MIN', value: 80},
  ]);

beforeEach(() => GlobalStore.reset());

// Bounds are inclusive: 80 already opens RTGS, 100 still allows POL and 500 still allows ACH. The
// amount may be text too, as '100' shows. One open rail gives its own type, several give an
// ambiguous one, none gives undefined.
test.each([
  [79, RAILS, 'ambiguousPolOrAch'],
  [80, RAILS, 'ambiguousPolOrAchOrRtgs'],
  ['100', RAILS, 'ambiguousPolOrAchOrRtgs'],
  [101, RAILS, 'ambiguousAchOrRtgs'],
  [501, RAILS, 'depositToIbanRtgs'],
  [90, [Permissions.POL_TRANSFER, Permissions.RTGS_TRANSFER], 'ambiguousPolOrRtgs'],
  [500, [Permissions.ACH_TRANSFER], 'depositToIbanAch'],
  [501, [Permissions.ACH_TRANSFER], undefined],
] as const)('%s to an IBAN goes by the rails that are open', (amount, permissions, type) => {
  logIn(permissions);
  expect(detectTransferType('DEPOSIT', amount, 'IBAN')).toBe(type);
  // Without an open rail there is nothing to offer. With one, IBAN is the only destination, as the
  // permissions granted here are all for transfers from a deposit to an IBAN.
  expect(getAllowableSources('IBAN', amount)).toEqual(type ? ['DEPOSIT'] : []);
  expect(getAllowableDestinations(amount)).toEqual(type ? ['IBAN'] : []);
});

test('a rail whose bound the bank has not sent is closed', () => {
  logIn(RAILS);
  // A missing bound doesn't mean "no limit". 50 would fit POL and is too little for RTGS, so ACH
  // alone remains.
  GlobalStore.set({key: 'POL_MAX', value: undefined});
  expect(detectTransferType('DEPOSIT', 50, 'IBAN')).toBe('depositToIbanAch');
});

test('before login money comes from cards alone', () => {
  expect(getAllowableSources('DEPOSIT', 1)).toEqual(['CARD']);
});

test('money stays with the customer only on accounts of their own', () => {
  ownCards.change({data: [{pan: '1', cif: '7'} as CardItem]});
  deposits.change({data: [{depositNumber: '2', ibanNumber: 'IR3'} as DepositItem]});
  // The source must be a deposit here, because from a card the answer is true for whatever
  // destination.
  const isOwn = (kind: 'CARD' | 'DEPOSIT' | 'IBAN', number: string) =>
    isToOwnTransfer('DEPOSIT', kind, number);
  expect([isOwn('CARD', '1'), isOwn('DEPOSIT', '2'), isOwn('IBAN', 'IR3')]).toEqual([true, true, true]);
  // A number counts only in the field of its own kind: 2 is an own deposit but no own card, and 1
  // the other way round.
  expect([isOwn('CARD', '2'), isOwn('DEPOSIT', '1'), isOwn('IBAN', 'IR1')]).toEqual([false, false, false]);
});

// A number that isn't in the customer's lists gives no fault, as nothing is known against it.
test.each([
  ['DEPOSIT', 'rial', undefined],
  ['DEPOSIT', 'of somebody else', undefined],
  ['DEPOSIT', 'closed', 'transfer.validation.depositCanNotBeDestination'],
  ['DEPOSIT', 'euro', 'transfer.validation.destinationDepositCurrencyIsNotValid'],
  ['CARD', 'rial', undefined],
  ['CARD', 'credit', 'transfer.validation.cardCanNotBeDestination'],
  ['CARD', 'euro', 'transfer.validation.destinationCardCurrencyIsNotValid'],
] as const)('rials for the %s "%s": %s', (kind, number, fault) => {
  logIn([]);
  // Each account below differs from these sound ones in one field, so a fault can have only one
  // cause.
  const deposit = {canBeDestination: true, currency: 'IRR'};
  const own = {type: 'DEBIT', balanceCurrency: 'IRR', depositCanBeDestination: true};
  deposits.change({
    data: [
      {...deposit, depositNumber: 'rial'},
      {...deposit, depositNumber: 'closed', canBeDestination: false},
      {...deposit, depositNumber: 'euro', currency: 'EUR'},
    ] as DepositItem[],
  });
  ownCards.change({
    data: [
      {...own, pan: 'rial'},
      {...own, pan: 'credit', type: 'CREDIT'},
      {...own, pan: 'euro', balanceCurrency: 'EUR'},
    ] as CardItem[],
  });
  expect(getDestinationFault(kind, number, 'IRR')).toBe(fault);
});

const card: CardPaymentInfo = {paymentSource: 'CARD', pan: '1', pin: '2', amount: 5, payId: ''};
/**
 * Carries more than any single request uses, so that the bodies below also show what is left out:
 * the reason for a transfer to a card, the two-phase code for RTGS.
 */
const deposit: DepositPaymentInfo = {
  paymentSource: 'DEPOSIT',
  depositNumber: '1',
  amount: 5,
  payId: '9',
  twoPhaseReferenceCode: 'ref',
  sourceComment: 'mine',
  reason: {description: 'rent'},
};
/**
 * The payment details must fit the source, and the kind of source is taken from the start of the
 * type's name.
 */
const request = (transferType: TransferType): TransferRequest => ({
  transferType,
  paymentInfo: transferType.startsWith('card') ? card : deposit,
  source: '1',
  destination: 'to',
  destinationOwnerFullName: 'A B',
  destinationOwnerFirstName: 'A',
  destinationOwnerLastName: 'B',
});

// The amount goes as text for cardToCard and RTGS, but as a number for depositToCard. A card
// without an expiration date sends null rather than no field.
test.each<[TransferType, object]>([
  ['cardToCard', {pan: '1', pin: '2', expirationDate: null, amount: '5', destinationPan: 'to'}],
  [
    'depositToCard',
    {
      depositNumber: '1',
      destinationPan: 'to',
      amount: 5,
      payId: '9',
      twoPhaseReferenceCode: 'ref',
      sourceComment: 'mine',
    },
  ],
  [
    'depositToIbanRtgs',
    {
      depositNumber: '1',
      destinationIbanNumber: 'to',
      firstName: 'A',
      lastName: 'B',
      amount: '5',
      payId: '9',
      sourceComment: 'mine',
      reason: {description: 'rent'},
    },
  ],
])('%s sends what the bank expects of it', (type, body) => {
  // Going through JSON compares the body as it would travel: fields that are undefined vanish,
  // null stays.
  expect(JSON.parse(JSON.stringify(TransferUtils.createTransferRequestData(request(type))))).toEqual(body);
});

// The bank's answer wins over the saved name. A full name is split into first and last, and two
// parts are joined into a full one; "Unknown" fills all three when neither side names anybody.
test.each([
  [{fullName: 'Mina Karimi'}, 'Somebody', ['Mina', 'Karimi', 'Mina Karimi']],
  [{firstName: 'Mina', lastName: 'Karimi'}, undefined, ['Mina', 'Karimi', 'Mina Karimi']],
  [undefined, 'Mina Karimi', ['Mina', 'Karimi', 'Mina Karimi']],
  [{}, '', ['Unknown', 'Unknown', 'Unknown']],
])('of %j, saved as %j, the receiver is %j', (destination, savedName, [firstName, lastName, fullName]) => {
  logIn([]);
  expect(ownerOf({destination}, savedName)).toEqual({firstName, lastName, fullName});
});

test('the customer signs what is sent', async () => {
  logIn([]);
  // No real key is needed: the spy gives a fixed signature and records what it was asked to sign.
  const sign = jest.spyOn(PkcsUtils, 'doActionWithDigitalSignature').mockResolvedValue('signed');
  const sent: unknown[] = [];
  fakeServer(({body}) => {
    sent.push(JSON.parse(String(body)));
    return {body: {referenceNumber: '1'}};
  });
  const receipt = await payTransfer(
    {transferType: 'depositToIbanRtgs', source: '1', destination: 'to', amount: '5', currency: 'IRR'},
    {constraints: ['digitalSignature']},
    {firstName: 'A', lastName: 'B', fullName: 'A B'},
    deposit,
  );
  // If nothing was signed, the empty object lets the expectations below fail instead of the
  // destructuring.
  const {serviceName, serviceInfo} = sign.mock.lastCall?.[0].requestBody ?? {};
  expect(serviceName).toBe('RTGS_TRANSFER');
  expect(serviceInfo).toMatchObject({firstName: 'A', lastName: 'B'});
  // The body sent must be the signed one with nothing but the signature added; a field changed
  // after signing would no longer match it. The single element also proves that the transfer is
  // sent once.
  expect(sent).toEqual([
    {...JSON.parse(JSON.stringify(serviceInfo)), constraints: {digitalSignature: 'signed'}},
  ]);
  // The bank's answer holds only a reference number, so these come from the payment details.
  expect(receipt).toMatchObject({payId: '9', reason: {description: 'rent'}});
});

// The time is taken from the answer's `date` header. Months count from zero in `Date.UTC`, so 11
// is December.
test('a transfer is as old as the bank says, whatever the phone thinks', async () => {
  logIn([]);
  const date = 'Wed, 23 Dec 2026 12:30:00 GMT';
  fakeServer(() => ({headers: {date}, body: {referenceNumber: '1'}}));
  expect(await TransferUtils.doTransfer(request('cardToCard'))).toEqual({
    referenceNumber: '1',
    date: Date.UTC(2026, 11, 23, 12, 30),
  });
});

test('an answer that names no reference does not say that the money has gone', async () => {
  logIn([]);
  fakeServer(() => ({body: {amount: 5}}));
  // Turns the rejection into a value, so that its message can be examined.
  const error = (await TransferUtils.doTransfer(request('cardToCard')).catch(
    (failure: unknown) => failure,
  )) as Error;
  // `readResult` can't do without a reference number. The customer must not read this as a plain
  // failure, since the money may have gone and a second try would pay twice.
  expect(getTransferMessage(error, 'cardToCard')).toMatch(/result is not known/);
});

test('a preview keeps what can be read of it', async () => {
  logIn([]);
  // The reference code is a number on purpose: it is accepted as text but kept as sent, so 7 must
  // not become '7'.
  const sound = {
    twoPhaseReferenceCode: 7,
    destination: {fullName: 'Ali'},
    currency: 'IRR',
    constraints: ['ticket'],
  };
  // A commission that isn't a record and an unheard-of status are both optional fields: they are
  // dropped, and the rest of the preview survives.
  fakeServer(() => ({body: {...sound, commissionInfo: 5, payIdStatus: 'NEW'}}));
  const ends = {source: '1', destination: '2', amount: '5'};
  expect(await TransferUtils.loadTransferPreview({transferType: 'cardToCard', ...ends})).toEqual(sound);
});

test('one odd favourite takes no other with it', async () => {
  logIn([]);
  // The `uniqueId` is source, destination and amount joined: 1, 2 and 5 make 125.
  const good = {
    id: 4,
    title: 'Rent',
    type: 'NORMAL_TRANSFER',
    source: '1',
    destination: '2',
    currency: 'IRR',
    amount: '5',
    destinationName: 'Ali',
    uniqueId: '125',
  };
  // The first lacks its source and destination, the second has a type the app doesn't know. Only
  // the last is left, and its NORMAL_TRANSFER becomes depositToDeposit.
  const favorites = [{id: 1, title: 'No ends', type: good.type}, {...good, type: 'NEW'}, good];
  fakeServer(() => ({body: {favorites}}));
  expect(await loadFavouriteTransfers()).toMatchObject([{id: 4, transferType: 'depositToDeposit'}]);
});

/**
 * Builds the error from an HTTP 400 answer, with the key and reason where the bank puts them.
 */
const refusal = (key: string, reason?: string) =>
  refusalError({data: {error: {key, reason}}, headers: {}, status: 400});

// The key chooses the message and the reason refines it. A reason the app doesn't know, such as
// "unheardOf", falls back to a general text for the key, and some keys need no reason.
test.each<[TransferType, string, string | undefined, string]>([
  ['cardToCard', 'invalid_card_error', 'source', 'The source card number is not valid'],
  ['depositToCard', 'card_pan_error', 'source', 'Access to destination card is not allowed'],
  ['depositToDeposit', 'deposit_type_error', 'destination', 'Funds cannot be transferred to this deposit'],
  [
    'depositToIbanRtgs',
    'rtgs_policy_violated_error',
    'minAmountPolicy',
    'The requested fund transfer amount is less than the transfer limit',
  ],
  ['depositToIbanRtgs', 'rtgs_policy_violated_error', 'unheardOf', 'Entered amount is not allowed'],
  [
    'cardToDeposit',
    'transfer_max_daily_amount_error',
    undefined,
    'The requested fund transfer amount exceeds the daily transfer limit',
  ],
])('%s refused with %s, %s', (type, key, reason, message) => {
  logIn([]);
  expect(getTransferMessage(refusal(key, reason), type)).toBe(message);
});

test('a preview of a transfer to a card speaks of the card that belongs to the deposit', () => {
  logIn([]);
  const text = 'It is not possible to make this transaction with this deposit. Please select another deposit';
  // The customer chose a deposit and may not think of its card, so the advice is to pick another
  // deposit. From a card the same key must read differently.
  expect(getPreviewMessage(refusal('invalid_card_status_error'), 'depositToCard')).toBe(text);
  expect(getPreviewMessage(refusal('invalid_card_status_error'), 'cardToCard')).not.toBe(text);
});
