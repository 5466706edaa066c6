/*
 * Pays loans through `payLoan` against a fake bank, then checks `toDestination` alone. The
 * destination and the source choose the route: the loan number 1043 takes `payOwnBank`, while an
 * IBAN paid from a deposit goes through `payTransfer`.
 */
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {fakeServer} from '../../../server/testing/fakeServer';
import {payLoan, toDestination} from './loanPayment';

jest.mock('../../../platform/http');

const order = {destination: '1043', amount: '1250000', currency: 'IRR'};

test.each<[string, PaymentInfo, string]>([
  ['a card', {paymentSource: 'CARD', pan: '9097', pin: '1', payId: ''}, '9097'],
  ['a deposit', {paymentSource: 'DEPOSIT', depositNumber: '0104', payId: ''}, '0104'],
])('paid from %s, the receipt says so however little the bank answers', async (_, payment, source) => {
  // The answer holds no amount or currency, so both can reach the receipt only through the
  // defaults that `payOwnBank` sets before it spreads the answer.
  fakeServer(() => ({body: {referenceNumber: '7'}}));
  await expect(payLoan(order, {}, payment)).resolves.toMatchObject({...order, source, referenceNumber: '7'});
});

test('a card whose expiry nobody asks for is sent without one, in so many words, and with the payment ID', async () => {
  const requests = fakeServer(() => ({}));
  await payLoan(order, {}, {paymentSource: 'CARD', pan: '9097', pin: '1', payId: '42'});
  // Expects an explicit null: an undefined field would vanish from the JSON and fail here.
  expect(JSON.parse(String(requests[0]?.body))).toMatchObject({expirationDate: null, payId: '42'});
});

const IBAN = 'IR200170000000000123456789';
// Dashes go only if the rest is an IBAN, so "1043-58/1" keeps its dash.
test.each([
  ['ir20 0170 0000 0000 0123 4567 89', IBAN],
  [`\u200e${IBAN} `, IBAN],
  ['IR20-0170-0000-0000-0123-4567-89', IBAN],
  ['1043 0058', '10430058'],
  ['1043-58/1', '1043-58/1'],
  [IBAN.slice(2), IBAN.slice(2)],
])('"%s" is meant as %s', (typed, meant) => expect(toDestination(typed)).toBe(meant));

test('the receipt names the owner whom the bank has learnt of only with the transfer', async () => {
  fakeServer(() => ({body: {referenceNumber: '7', destination: {fullName: 'Ali Amini'}}}));
  // Needs a deposit, since a card would take `payOwnBank` even for an IBAN.
  const payment: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '0104', payId: ''};
  await expect(payLoan({...order, destination: IBAN}, {}, payment)).resolves.toMatchObject({
    destinationOwnerFullName: 'Ali Amini',
  });
});
