/** @jest-environment node */
import {connect, logIn, Services} from '../testing/connect';
import type {GiftCardIssueRequest} from '../../src/server/services/giftCards';
import type {Bank} from '../Bank';
import {printedExpiry} from '../cardExpiry';
import {DEMO_CARDS} from '../data/customers/DemoCustomer';
import {SALARY} from '../data/customers/sara';
import {watchMoney} from '../testing/watchMoney';

/**
 * What both ways of paying have in common; the tests add the source of the money.
 */
const wanted = {chargeAmount: '2000000', currency: 'IRR', imageId: 1, receiverMobile: '09127306418'};
const fromDeposit: GiftCardIssueRequest = {...wanted, url: 'DEPOSIT', depositNumber: SALARY};

let bank: Bank;
// Connects and logs in anew before each test, so bank is the one that the test's requests reach.
beforeEach(async () => {
  bank = await connect();
  await logIn('sara');
});

const cardsOf = (username: string) => bank.customers.find(username)!.giftCards!;

test('a gift card takes its money from a deposit or from a card', async () => {
  const {pan, expires} = bank.customers.find('sara')!.cards[0]!;
  // The expiry is worked out from the card itself, so the test doesn't depend on a fixed date.
  const secrets = {pan, ...DEMO_CARDS, expirationDate: printedExpiry(expires)};
  // Has to start before the purchases, since it reports what has moved since then.
  const changes = watchMoney(bank.ledger);
  await Services.issueNewVirtualGiftCard(fromDeposit);
  const {data: issued} = await Services.issueNewVirtualGiftCard({...wanted, ...secrets, url: 'CARD'});
  // Two cards of 2000000 each make 4000000. The payment by card also shows up on SALARY, so that
  // card draws on this deposit.
  expect(changes()).toEqual({[SALARY]: -4_000_000, outside: 4_000_000});
  // The card issued last comes first in the list, and it isn't active yet.
  expect(cardsOf('sara')[0]).toMatchObject({pan: issued.pan, status: 'NOT_ACTIVATED', amount: 2_000_000});
});

// Each row changes one field of a request that is otherwise in order, so the refusal can come from
// that field alone. The first amount is 1 above 50000000.
test.each([
  ['more than a gift card may hold', {chargeAmount: 50_000_001}, 'amount_not_permitted_error'],
  ['a text that isn’t offered', {text: 'Buy now'}, 'invalid_parameter_value_error'],
  ['a picture that isn’t offered', {imageId: 99}, 'invalid_parameter_value_error'],
  ['somebody else’s deposit', {depositNumber: '0104-310-7306418-1'}, 'deposit_number_error'],
])('%s is refused, and nothing is paid', async (_name, change, key) => {
  const changes = watchMoney(bank.ledger);
  await expect(Services.issueNewVirtualGiftCard({...fromDeposit, ...change})).rejects.toThrow(key);
  // An empty result means that no balance changed, so the refusal came before any money moved.
  expect(changes()).toEqual({});
});

test('only whoever bought a card gets a new code for it, until it is activated', async () => {
  // Takes the first and the fourth of sara's cards.
  const [open, , , activated] = cardsOf('sara');
  // Read beforehand, because open is the bank's own object and gets the new code during the
  // request.
  const former = open!.code.token;
  // Sends another mobile number as well, which replaces the receiver's number on the card.
  const {data: renewed} = await Services.generateNewToken({pan: open!.pan, mobileNumber: '09121530200'});
  expect(renewed.token).not.toBe(former);
  expect(open).toMatchObject({receiverMobile: '09121530200', code: {token: renewed.token}});
  await expect(Services.regenerateGiftCardToken({pan: activated!.pan})).rejects.toThrow(
    'invalid_card_status_error',
  );
  // The card exists and was just renewed, but for another customer it is refused as invalid.
  await logIn('bamdad');
  await expect(Services.getGiftCardDetails({pan: open!.pan})).rejects.toThrow('invalid_card_error');
});
