/** @jest-environment node */
import {connect, logIn, Services} from '../testing/connect';

import type {Bank} from '../Bank';
import {DAY} from '../days';
import {SALARY, TRAVEL} from '../data/customers/sara';
import {watchMoney} from '../testing/watchMoney';

let bank: Bank;
// The tests below count orders and messages exactly, so they rely on being connected and logged in
// anew each time.
beforeEach(async () => {
  bank = await connect();
  await logIn('sara');
});

/**
 * 1,230,000 is a multiple of 10,000 and below the limit of 20,000,000, so the refusals tested
 * below come from the changed field alone.
 */
const wanted = {title: 'نان', depositNumber: SALARY, amount: '1230000', requestForOwner: true};
const forOther = {...wanted, requestForOwner: false, mobileNumber: '09123456789'};
/**
 * The day added to toDate leaves room for orders registered after this line has run.
 */
const everything = {fromDate: 0, toDate: Date.now() + DAY, length: 50};

test('an order keeps its money back until it is cancelled, which is possible once', async () => {
  // Tells how the held money has changed since this call, so what Sara's earlier order holds
  // doesn't show.
  const kept = watchMoney(bank.ledger, 'held');
  const {data: order} = await Services.registerCardlessCash(wanted);
  // The zeros stand where a receiver's number would be, as the customer collects this cash in
  // person.
  expect(order).toMatchObject({amount: 1_230_000, receiverMobileNumber: '0000000000'});
  expect(kept()).toEqual({[SALARY]: 1_230_000});
  await Services.cancelCardlessCash(order.referenceId);
  expect(kept()).toEqual({});
  await expect(Services.cancelCardlessCash(order.referenceId)).rejects.toThrow(
    'invalid_cardless_cash_status_error',
  );
  // The refused second cancellation must not release the money again.
  expect(kept()).toEqual({});
});

test('one that nobody has used in time gives its money back', async () => {
  // Ends Sara's earlier order, which would otherwise expire below and give its money back, too.
  bank.cashOrders.expire(Infinity);
  // Watching starts after the earlier order has ended, or its release would be counted here.
  const kept = watchMoney(bank.ledger, 'held');
  const {data: order} = await Services.registerCardlessCash(wanted);
  // Tries both sides of the limit: one millisecond before, the order stands; at the very
  // expirationDate it is over.
  bank.cashOrders.expire(order.expirationDate - 1);
  expect(kept()).toEqual({[SALARY]: 1_230_000});
  bank.cashOrders.expire(order.expirationDate);
  expect(kept()).toEqual({});
  // The report puts the newest order first, so index 0 is the one registered above.
  const {infos = []} = (await Services.getCardlessCashReport(everything)).data;
  expect(infos[0]).toMatchObject({referenceId: order.referenceId, status: 'EXPIRED'});
});

test('whoever takes the cash for the customer gets the code, and again when asked', async () => {
  const {data: order} = await Services.registerCardlessCash(forOther);
  await Services.resendCardlessCashMessage(order.referenceId);
  const message = {to: '09123456789', text: expect.stringContaining(order.password) as string};
  // Compares the whole list, so both messages must carry the same code and no other may have been
  // sent.
  expect(bank.sentMessages).toEqual([message, message]);
});

test('orders are found by each of their facts', async () => {
  const find = async (filter: object) => {
    const {data} = await Services.getCardlessCashReport({...everything, ...filter});
    return data.infos?.map(({status}) => status);
  };
  // This test registers nothing: the six orders come with the bank's data.
  expect(await find({})).toHaveLength(6);
  expect(await find({status: 'CANCELED'})).toEqual(['CANCELED']);
  // Written with the prefix 98, which the report leaves out of the comparison, as it does a
  // leading 0.
  expect(await find({receiverMobileNumber: '989127306418'})).toEqual(['REGISTERED']);
  // Both amounts are given as text, and the newer order is expected first.
  expect(await find({fromAmount: '1500000', toAmount: '2000000'})).toEqual(['REGISTERED', 'SUCCESSFUL']);
  expect(await find({fromDate: Date.now() - 2 * DAY})).toEqual(['REGISTERED']);
});

// 15,000 leaves 5,000 over after one note of 10,000. 20,010,000 does consist of whole notes but
// exceeds the limit by one of them.
test.each([
  ['an amount that no notes make', {amount: '15000'}, 'amount_not_permitted_error'],
  ['more than a machine pays', {amount: '20010000'}, 'amount_not_permitted_error'],
  ['euros', {depositNumber: TRAVEL}, 'invalid_currency_error'],
  ['somebody else’s deposit', {depositNumber: '0104-201-9100147-1'}, 'deposit_number_error'],
  ['half a phone number', {...forOther, mobileNumber: '0912'}, 'invalid_parameter_value_error'],
])('%s is refused', async (_name, change, key) => {
  const kept = watchMoney(bank.ledger, 'held');
  await expect(Services.registerCardlessCash({...wanted, ...change})).rejects.toThrow(key);
  // A refusal has to come before any money is held.
  expect(kept()).toEqual({});
});
