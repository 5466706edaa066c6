/*
 * Turns the numbers that name the two ends of a transfer into parties: a ledger account, with what
 * is known of its bank and owner. `findSource` and `findDestination` choose the search by the kind
 * of transfer. Each search either gives a party or throws a `Refusal`, so callers needn't handle a
 * missing one. No money moves here, and no amount is looked at.
 */
import type {OwnerInfo} from '../../src/server/services/customer';
import type {Bank} from '../Bank';
import type {Deposit, Owner, PlasticCard} from '../Customer';
import {bankTitle, outsiders} from '../data/outsiders';
import type {Account} from '../ledger';
import {isIban} from '../numbers';
import {Refusal} from '../Refusal';
import type {Call} from '../route';
import {join, spoken, type Words} from '../words';
import type {TransferKind} from './kinds';

type Side = 'source' | 'destination';

/** One side of a transfer: a customer's deposit, or somebody at another bank, whose money is in the clearing account. */
export interface Party {
  /**
   * The account to book on. All outsiders share the clearing account, so it doesn't tell them
   * apart; `owner` and `card` do.
   */
  account: Account;
  bank?: Words;
  /** Absent when another bank doesn't tell whose IBAN it is. */
  owner?: Owner;
  /**
   * Set only when the party was found by its card, or is an outsider.
   */
  card?: PlasticCard;
  payIdStatus?: Deposit['payIdStatus'];
}

/**
 * An account without a holder gives a party without an owner.
 */
const ofDeposit = (bank: Bank, {number, payIdStatus}: Pick<Deposit, 'number' | 'payIdStatus'>): Party => {
  const account = bank.ledger.get(number);
  return {account, bank: bankTitle(bank.build), owner: account.holder?.customer, payIdStatus};
};

/**
 * Called without an outsider for an unknown IBAN at another bank: the money still has an account
 * to go to, but bank and owner stay undefined.
 */
const ofOutsider = ({ledger}: Bank, outsider?: (typeof outsiders)[keyof typeof outsiders]): Party => ({
  account: ledger.own.clearing.IRR,
  bank: outsider?.bank,
  owner: outsider,
  card: outsider?.card,
});

/**
 * Outsiders come first and skip the checks of type and status, which concern this bank's cards. An
 * unknown card that pays is refused with the same key as a wrong PIN; one that receives is called
 * invalid.
 */
const findCard = (bank: Bank, pan: string, side: Side): Party => {
  const outsider = Object.values(outsiders).find(({card}) => card.pan === pan);
  if (outsider) return ofOutsider(bank, outsider);
  const card = bank.customers.findCard(pan);
  if (!card)
    throw side === 'source'
      ? new Refusal('authentication_error')
      : new Refusal('invalid_card_error', {reason: side});
  if (card.type !== 'DEBIT') throw new Refusal('card_pan_error', {reason: side});
  if (card.status !== 'OK') throw new Refusal(`invalid_${side}_card_status_error`);
  // Only the number is passed on, so `payIdStatus` is undefined for a party found by its card.
  return {...ofDeposit(bank, {number: card.depositNumber}), card};
};

const findDeposit = (bank: Bank, wanted: string): Party => {
  const deposit = bank.customers.findDeposit(({number}) => number === wanted);
  if (!deposit) throw new Refusal('deposit_number_error', {reason: 'destination'});
  if (!deposit.canBeDestination) throw new Refusal('deposit_type_error', {reason: 'destination'});
  return ofDeposit(bank, deposit);
};

/**
 * The order matters: a deposit here is found first and must pass the checks of `findDeposit`; an
 * unknown IBAN with this bank's own code is then an error; what remains belongs to another bank
 * and is accepted even if nobody is known there.
 */
const findIban = (bank: Bank, wanted: string): Party => {
  if (!isIban(wanted)) throw new Refusal('invalid_iban_error');
  const deposit = bank.customers.findDeposit(({iban}) => iban === wanted);
  if (deposit) return findDeposit(bank, deposit.number);
  // Characters 4 to 6 hold the bank's code, after the country and two check digits.
  if (wanted.slice(4, 7) === bank.codes.ibanCode) throw new Refusal('deposit_iban_error');
  return ofOutsider(
    bank,
    Object.values(outsiders).find(({iban}) => iban === wanted),
  );
};

export const findDestination = (bank: Bank, type: TransferKind['destination'], number: string): Party => {
  if (type === 'CARD') return findCard(bank, number, 'destination');
  return type === 'DEPOSIT' ? findDeposit(bank, number) : findIban(bank, number);
};

/** One of the caller's own deposits; refuses one that can't pay. */
export const findOwnDeposit = (call: Call<unknown>, wanted: string): Party => {
  // Only the caller's deposits are searched, so somebody else's is refused just like one that
  // doesn't exist.
  const deposit = call.customer.deposits.find(({number}) => number === wanted);
  if (!deposit) throw new Refusal('deposit_number_error', {reason: 'source'});
  if (!deposit.canBeSource) throw new Refusal('deposit_type_error', {reason: 'source'});
  return ofDeposit(call.bank, deposit);
};

export const findPayingCard = (call: Call<unknown>, pan: string): Party => findCard(call.bank, pan, 'source');

/** A deposit can send money to a card only if it has a working card itself. */
const checkItsCards = (call: Call<unknown>, depositNumber: string): void => {
  const {cards} = call.customer;
  const itsCards = cards.filter(card => card.depositNumber === depositNumber);
  // Must come before the next check, since `every` is true for an empty list and would blame the
  // status of cards that don't exist. One working card is enough.
  if (itsCards.length === 0) throw new Refusal('deposit_has_not_eligible_card_error');
  if (itsCards.every(({status}) => status !== 'OK')) throw new Refusal('invalid_card_status_error');
};

export const findSource = (
  call: Call<unknown>,
  {source, destination}: TransferKind,
  number: string,
): Party => {
  if (source === 'CARD') return findPayingCard(call, number);
  const party = findOwnDeposit(call, number);
  // Comes after the deposit was found to be the caller's, so a foreign number is refused as such,
  // not for its cards.
  if (destination === 'CARD') checkItsCards(call, number);
  return party;
};

/** In the language that the app has asked for. */
export const namesOf = (
  {firstName, lastName}: Owner,
  {request}: Call<unknown>,
): Required<Omit<OwnerInfo, 'bankName'>> => ({
  fullName: spoken(join(firstName, lastName), request),
  firstName: spoken(firstName, request),
  lastName: spoken(lastName, request),
});
