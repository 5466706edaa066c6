/*
 * Checks which actions a card offers, and when its statement needs the card's details. Each case
 * varies the card or the permissions, while the bank, the customer and the one known deposit are
 * set anew before each test.
 */
import type {CardItem} from '../../domain/accounts/CardItem';
import {registerScreen} from '../../platform/navigation/screens';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {CARD_PAYMENTS, cardActionsFor, needsCardInfo} from './cardActions';

/**
 * With the bank set below, LOCAL counts as one of its own cards and FOREIGN as a card of another
 * bank.
 */
const LOCAL = '9097011045820141';
const FOREIGN = '6037997120483566';
const ALL = ['ePayment.AccountStatement', 'getBillStatement', 'setCardAliasName', 'ePayment.ChangePin'];

/**
 * The cif equals that of the logged-in customer, which makes the card their own, and depositNumber
 * "1" leads to the stored deposit and its IBAN.
 */
const own = (fields: Partial<CardItem> = {}): CardItem => ({
  id: LOCAL,
  pan: LOCAL,
  cif: '7',
  status: 'OK',
  type: 'DEBIT',
  depositNumber: '1',
  ...fields,
});
/**
 * Has no cif, so it is never the customer's own.
 */
const saved = (pan: string): CardItem => ({id: 1, pan});

// The reset keeps permissions of one case from reaching the next. CARD_PAYMENTS is registered with
// a loader that rejects, as only the registration matters here.
beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'bankId', value: 'narvan'});
  GlobalStore.set({key: 'loginParams', value: {cif: '7'}});
  const deposit = {depositNumber: '1', ibanNumber: 'IR1'} as never;
  GlobalStore.set({key: 'depositList', value: {data: [deposit], initialized: true}});
  registerScreen(CARD_PAYMENTS, () => Promise.reject(new Error(CARD_PAYMENTS)));
});

// The names are compared as one string, so their order counts too. Deposit "2" isn't in the store,
// which is why that card has no copyIban.
test.each([
  ['an own card', own(), ALL, 'transactions copyIban nickname revoke secondPassword share'],
  ['a blocked own card', own({status: 'HOT'}), ALL, 'transactions copyIban nickname share'],
  ['a bonus card', own({type: 'BONUS'}), ALL, 'copyIban nickname revoke secondPassword share'],
  ['an own card whose deposit is unknown', own({depositNumber: '2'}), [], 'revoke share'],
  ['an own card of another bank', own({pan: FOREIGN}), ALL, 'nickname share'],
  ['a saved card', saved(LOCAL), ALL, 'transactions nickname remove revoke share'],
  ['a saved card, statements by deposit', saved(LOCAL), ['getBillStatement'], 'nickname remove revoke share'],
  ['a saved card of another bank', saved(FOREIGN), ALL, 'nickname remove share'],
])('%s offers what can be done with it', (_, card, permissions, offered) => {
  GlobalStore.set({key: KEYS.PRIVATE_PERMISSIONS, value: permissions});
  expect(cardActionsFor(card).join(' ')).toBe(offered);
});

// With both permissions an own card is read through its deposit and needs no details; a saved card
// needs them even then.
test.each([
  [own(), ALL, false],
  [own(), ['getBillStatement'], false],
  [own(), ['ePayment.AccountStatement'], true],
  [saved(LOCAL), ALL, true],
])('the statement of %j with %j asks for the secrets of the card: %s', (card, permissions, needed) => {
  GlobalStore.set({key: KEYS.PRIVATE_PERMISSIONS, value: permissions});
  expect(needsCardInfo(card)).toBe(needed);
});
