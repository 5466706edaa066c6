/*
 * Checks, through whole requests, how a one-time code is remembered after it is sent. Each test
 * pays by `Networking.post` against a fake server, then looks at the outcome kept in `sentCodes`
 * or counts the requests that got through. That state is shared by the tests, so it is set anew
 * before each one.
 */
import {getNetworkState} from '../platform/networkState';
import {GlobalStore} from '../store/GlobalStore';
import {Networking} from './Networking';
import {outcomeOfCode, rememberCode, sentCodes} from './sentCodes';
import {fakeServer, refuse, type Behaviour} from './testing/fakeServer';

jest.mock('../platform/http');
jest.mock('../platform/networkState');

const CODE = '287082';
/**
 * The pin has Persian digits and `CODE` Latin ones: `\d` in `PROOF` matches only Latin digits, so
 * the body must be converted before `sendCodes` reads it.
 */
const pay = (cvv2 = '') =>
  Networking.post('pay', {card: {pin: '۲۸۷۰۸۲', cvv2}}, {isChange: true}).catch((error: Error) => error);

const silence: Behaviour = () => {
  throw new Error('The request timed out.');
};

beforeEach(() => {
  GlobalStore.reset();
  // `rememberCode` skips a code it already knows, so the outcome of the previous test would stay
  // without this.
  sentCodes.change({made: [], areRefused: false});
  rememberCode(CODE, 30_000);
  jest.mocked(getNetworkState).mockResolvedValue({isConnected: true, type: 'wifi'});
});

test.each<[string, Behaviour, ReturnType<typeof outcomeOfCode>, number]>([
  ['accepts the payment', () => ({}), 'used', 1],
  ['refuses it for another reason', () => refuse('insufficient_funds_error'), 'used', 1],
  ['refuses the proof: the CVV2 may be wrong', () => refuse('authentication_error'), 'wrong', 2],
  ['does not answer: the repetition is safe', silence, 'unheard', 2],
  ['has ended the session, and has not read it', () => refuse('session_expire_error'), undefined, 2],
])('a code is sent again only if the bank may still take it: it %s', async (_, behaviour, outcome, sent) => {
  GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
  const requests = fakeServer(behaviour);
  await pay();
  expect(outcomeOfCode(CODE)).toBe(outcome);
  // The same code with another CVV2: a count of 1 means that `sendCodes` threw before sending.
  await pay('123');
  expect(requests).toHaveLength(sent);
});

test('an amount with the digits of a used code is no code', async () => {
  const requests = fakeServer(() => ({}));
  await pay();
  await Networking.post('pay', {card: {pin: '111111'}, amount: CODE}, {isChange: true});
  expect(requests).toHaveLength(2);
});

test('without a network a code stays good', async () => {
  jest.mocked(getNetworkState).mockResolvedValue({isConnected: false, type: 'none'});
  fakeServer(() => ({}));
  await pay();
  expect(outcomeOfCode(CODE)).toBeUndefined();
});

// The first payment leaves "unheard", so the refusal of the second is noted as "used" and the
// third is never sent.
test('a repetition that the bank refuses shows that it had taken the first one', async () => {
  fakeServer(silence);
  await pay();
  const requests = fakeServer(() => refuse('authentication_error'));
  await pay();
  await pay();
  expect(requests).toHaveLength(1);
  expect(sentCodes.state.areRefused).toBe(false);
});
