/*
 * Shows a customer's own cards, keeps the list of saved cards and changes, blocks or reads single
 * cards. Two ways lead to a card: through the logged-in customer, with its number, or through the
 * card's secrets, which also work in a session without a customer. Both give the stored card
 * itself, so assigning to it is what saves a new nickname, status or password.
 */
import {z} from 'zod';
import type {OwnCard, SavedCard} from '../../src/server/services/cards';
import type {StatementEntry} from '../../src/server/services/statements';
import {cardSecrets, openCard, pan} from '../cardSecrets';
import {cardOf, type Card, type Customer} from '../Customer';
import {withdrawable} from '../ledger';
import {toAmount} from '../money';
import {nothing, route, type Call} from '../route';
import {hashSecret} from '../secrets';
import {toEntry} from '../statement';
import {spoken} from '../words';

/**
 * Undefined counts as inactive, which covers cards without a oneTime record.
 */
const status = (isActive: boolean | undefined) => (isActive ? 'ACTIVE' : 'INACTIVE');

/**
 * Dates go out in milliseconds. Electronic payment follows the card's status, so a card set to HOT
 * by the routes below shows it as INACTIVE.
 */
const toOwnCard = (card: Card, customer: Customer, {request}: Call<unknown>): OwnCard => ({
  card: {
    pan: card.pan,
    nickname: card.nickname,
    depositNumber: card.depositNumber,
    expirationDate: card.expires.getTime(),
    type: card.type,
    status: card.status,
    EPaymentInformation: {
      EPaymentStatus: status(card.status === 'OK'),
      secondOtpStatus: status(card.oneTime?.second),
    },
    otpCardStatus: status(card.oneTime?.first),
    revivalExpireDate: card.renewals?.until.getTime(),
    revivalExpireDateCount: card.renewals?.count,
  },
  customer: {
    firstName: spoken(customer.firstName, request),
    lastName: spoken(customer.lastName, request),
    cif: customer.cif,
  },
});

/** Saving a known card again updates it. */
const saveCard = (saved: SavedCard[], fields: Omit<SavedCard, 'id'>): SavedCard['id'] => {
  const known = saved.find(card => card.pan === fields.pan);
  // Copies the given fields over the known entry and keeps its id, so ids held by the phone stay
  // valid.
  if (known) return Object.assign(known, fields).id;
  // One above the highest id: 1 and 4 lead to 5. The 0 makes an empty list start at 1, where
  // Math.max of nothing would give -Infinity. Removing the highest entry frees its id for the next
  // card.
  const id = Math.max(0, ...saved.map(card => Number(card.id))) + 1;
  saved.push({...fields, id});
  return id;
};

const LINES_BY_CARD = 10;

export const cardRoutes = [
  route('customer', 'get', 'card/list', nothing, (call): {cards: OwnCard[]} => {
    const {customer} = call;
    return {cards: customer.cards.map(card => toOwnCard(card, customer, call))};
  }),

  route(
    'customer',
    'post',
    'card/favorite/v2/list',
    z.strictObject({pans: z.array(pan)}),
    (call): SavedCard[] => {
      const {pans} = call.fields;
      const {savedCards} = call.customer;
      // An empty list of numbers means no filter and gives all saved cards.
      return pans.length > 0 ? savedCards.filter(card => pans.includes(card.pan)) : savedCards;
    },
  ),
  route(
    'customer',
    'post',
    'card/favorite/v2/save',
    z.strictObject({
      pan,
      nickName: z.string().optional(),
      ownerName: z.string().optional(),
      expireYear: z.string().optional(),
      expireMonth: z.string().optional(),
    }),
    (call): Pick<SavedCard, 'id'> => ({
      id: saveCard(call.customer.savedCards, call.fields),
    }),
  ),
  route('customer', 'post', 'card/favorite/v2/remove', z.strictObject({id: z.string()}), call => {
    const {customer} = call;
    // Compared as text, since the request brings the id as a string. An unknown id changes
    // nothing. The list is replaced, not altered, so an array taken from the customer before still
    // has the removed card.
    customer.savedCards = customer.savedCards.filter(card => String(card.id) !== call.fields.id);
  }),

  route('customer', 'post', 'card/nickname', z.strictObject({pan, nickname: z.string()}), call => {
    cardOf(call.customer, call.fields.pan).nickname = call.fields.nickname;
  }),
  route('customer', 'post', 'card/depositBalance', z.strictObject({pan}), call => {
    const {customer} = call;
    const {depositNumber} = cardOf(customer, call.fields.pan);
    const account = call.bank.ledger.get(depositNumber);
    // Gives what can be withdrawn from the deposit behind the card, converted from the ledger's
    // units to an amount in the account's currency.
    return {balance: toAmount(withdrawable(account), account.currency), currency: account.currency};
  }),

  // Whoever knows a card's secrets may see its last movements and block it; only its owner changes its password.
  route(
    'session',
    'post',
    'card/transactionList',
    z.strictObject(cardSecrets),
    ({bank, fields, request}): {transactionList: StatementEntry[]} => {
      const account = bank.ledger.get(openCard(bank, fields).depositNumber);
      // Counts on the movements being stored oldest first: of 25, this takes numbers 16 to 25 and
      // turns them round. The slice is a copy, so reversing it doesn't disturb the ledger.
      const latest = account.movements.slice(-LINES_BY_CARD).reverse();
      return {transactionList: latest.map(movement => toEntry(movement, account.currency, request))};
    },
  ),
  route('session', 'post', 'card/revoke', z.strictObject(cardSecrets), ({bank, fields}) => {
    // The second route to HOT, easyRevoke, asks for no secrets because there the card must belong
    // to the logged-in customer.
    openCard(bank, fields, {wrong: 'validation_error'}).status = 'HOT';
  }),
  route('customer', 'post', 'card/easyRevoke', z.strictObject({pan}), call => {
    cardOf(call.customer, call.fields.pan).status = 'HOT';
  }),
  route(
    'customer',
    'post',
    'card/changeSecondPassword',
    z.strictObject({...cardSecrets, newPin: cardSecrets.pin}),
    call => {
      // Separates the new password, so that openCard gets just the secrets that prove the present
      // one.
      const {newPin, ...known} = call.fields;
      // Called for its refusal alone: knowing the secrets of somebody else's card is not enough
      // here. It must stay ahead of the assignment below.
      cardOf(call.customer, known.pan);
      // What is stored is a hash, so the new password cannot be read back from the card.
      openCard(call.bank, known, {wrong: 'invalid_credential_error'}).pin = hashSecret(newPin);
    },
  ),
];
