/*
 * Tests buying a card against a faked server, and the two amount helpers by themselves.
 */
import type {GiftCardConfig} from '../../server/services/giftCards';
import {fakeServer} from '../../server/testing/fakeServer';
import {buyGiftCard, findAmountFault, toChargeAmount} from './buyGiftCard';

// Jest lifts this call above the imports, so the modules under test already load with the mocked
// `http`.
jest.mock('../../platform/http');

const order = {
  design: {imageId: 7},
  amount: 2_000_000,
  currency: 'IRR',
  receiverMobile: '09127306418',
  title: '',
};
const payment = {paymentSource: 'DEPOSIT', depositNumber: '1-2', payId: ''} as const;

test('a card that was paid for has its receipt, whatever else the answer leaves out', async () => {
  fakeServer(() => ({body: {pan: '9097010000000001', cvv2: '', token: null}}));
  const {face, code} = await buyGiftCard(order, payment);
  expect(face).toMatchObject({pan: '9097010000000001', amount: 2_000_000});
  expect(code).toBeUndefined();
  // Without a card number there is no receipt to show, yet the payment may have gone through. The
  // error must therefore say that the outcome is unknown, not that buying failed.
  fakeServer(() => ({body: {}}));
  await expect(buyGiftCard(order, payment)).rejects.toMatchObject({isOutcomeUnknown: true});
});

test.each([
  ['0,500,000', '500000'],
  [2_000_000, 2_000_000],
])('%j is paid as %j', (typed, paid) => expect(toChargeAmount(typed, 'IRR')).toBe(paid));

// Both limits count as allowed: 500,000 and 5,000,000 pass, while one less or one more does not.
test.each([
  ['499,999', false],
  ['500,000', true],
  [5_000_000, true],
  ['5,000,001', false],
])('a card for %j: %s', (amount, isPossible) => {
  const sum = (limit: number) => ({amount: limit, currency: 'IRR'});
  // The cast lets the config consist of just the two limits, which is all that `findAmountFault`
  // reads.
  const config = {minChargeAmount: sum(500_000), maxChargeAmount: sum(5_000_000)} as GiftCardConfig;
  expect(findAmountFault(amount, config) === undefined).toBe(isPossible);
});
