/*
 * Lists a customer's deposits, gives their balances and lets the customer name them, and also
 * serves the public table of rates. What describes a deposit comes from the customer, but its
 * money is read from the ledger under the deposit's number on each call, so no balance is stored
 * twice. Both lists and the single balance share balanceOf and therefore agree.
 */
import {z} from 'zod';
import type {DepositRate, OwnDeposit} from '../../src/server/services/deposits';
import type {Bank} from '../Bank';
import {depositOf, type Customer, type Deposit} from '../Customer';
import {depositRates} from '../data/depositRates';
import {withdrawable} from '../ledger';
import {toAmount} from '../money';
import {nothing, route, type Call} from '../route';
import {spoken} from '../words';

/**
 * The ledger counts in units, so both figures are converted by the deposit's currency. They are
 * kept apart because not all of the total need be free to withdraw.
 */
const balanceOf = ({ledger}: Bank, {number, currency}: Deposit): OwnDeposit['deposit']['balance'] => ({
  withdrawable: toAmount(withdrawable(ledger.get(number)), currency),
  total: toAmount(ledger.get(number).total, currency),
});

/**
 * Joins the deposit with its ledger entry, whose held units become the blocked amount. A deposit
 * counts as having a card if one of the customer's cards names its number; otherwise hasCard is
 * undefined, which leaves the field out of the JSON answer instead of sending false.
 */
const toOwnDeposit = (deposit: Deposit, {cards}: Customer, {bank, request}: Call<unknown>): OwnDeposit => ({
  deposit: {
    depositNumber: deposit.number,
    type: deposit.type,
    status: deposit.status,
    balance: balanceOf(bank, deposit),
    ibanNumber: deposit.iban,
    nickname: deposit.nickname,
    blockedAmount: toAmount(bank.ledger.get(deposit.number).held, deposit.currency),
  },
  depositWithdrawalMethods: deposit.withdrawalMethods,
  ownerType: deposit.ownerType,
  groupType: deposit.groupType,
  currency: deposit.currency,
  branch: {code: deposit.branch.code, name: spoken(deposit.branch.name, request)},
  canBeSource: deposit.canBeSource,
  canBeDestination: deposit.canBeDestination,
  hasCard: cards.some(({depositNumber}) => depositNumber === deposit.number) || undefined,
  title: spoken(deposit.title, request),
});

/**
 * The nickname route extends this schema, so a field added here is accepted there too.
 */
const oneDeposit = z.strictObject({depositNumber: z.string()});

export const depositRoutes = [
  route(
    'customer',
    'post',
    'deposit/list',
    z.strictObject({depositWithdrawalMethods: z.array(z.string()).optional()}),
    (call): {depositList: OwnDeposit[]} => {
      const {customer} = call;
      const {depositWithdrawalMethods: wanted = []} = call.fields;
      // A deposit must offer every method asked for: one that offers just the first of two is left
      // out. If none is asked for, every deposit passes.
      const deposits = customer.deposits.filter(({withdrawalMethods}) =>
        wanted.every(method => withdrawalMethods.includes(method)),
      );
      return {depositList: deposits.map(deposit => toOwnDeposit(deposit, customer, call))};
    },
  ),
  route('customer', 'get', 'deposit/list/lite', nothing, call => ({
    depositList: call.customer.deposits.map(deposit => ({
      deposit: {depositNumber: deposit.number, balance: balanceOf(call.bank, deposit)},
    })),
  })),
  route('customer', 'post', 'deposit/balance', oneDeposit, call =>
    balanceOf(call.bank, depositOf(call.customer, call.fields.depositNumber)),
  ),
  route('customer', 'post', 'deposit/nickname', oneDeposit.extend({nickname: z.string()}), call => {
    const {depositNumber, nickname} = call.fields;
    // Writes to the deposit that the customer holds, so the next list shows the nickname. An empty
    // one is accepted.
    depositOf(call.customer, depositNumber).nickname = nickname;
  }),
  route(
    'session',
    'post',
    'deposit/depositRates',
    z.strictObject({length: z.int().positive(), offset: z.int().nonnegative()}),
    ({fields: {length, offset}, request}): {depositRates: DepositRate[]; totalRecords: number} => ({
      depositRates: depositRates
        .slice(offset, offset + length)
        .map(({name, ...rate}) => ({...rate, depositTypeName: spoken(name, request)})),
      totalRecords: depositRates.length,
    }),
  ),
];
