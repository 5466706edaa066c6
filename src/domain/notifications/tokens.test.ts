/*
 * Follows the push token from the phone to the bank, across logins, changes of customer and
 * failures. `onTokenReceived` plays the push service and `logIn` a customer, while `serve` answers
 * for the bank and lists what it was asked. Tokens and customer records live in `mockSecrets`, so
 * a test can also plant a state there. The queues inside the managers outlast a single test, so
 * background work has to finish before the next one begins.
 */
import {push} from '../../platform/push';
import {fakeServer, refuse, type Behaviour} from '../../server/testing/fakeServer';
import type {KnownCustomer} from '../../server/customerInformation';
import {GlobalStore} from '../../store/GlobalStore';
import {CustomerInformationManager} from './CustomerInformationManager';
import {onTokenReceived} from './deviceToken';

jest.mock('../../platform/http');
jest.mock('../../platform/push');
/**
 * Jest moves `jest.mock` calls to the top of the module and lets their factories use outer
 * variables only if the names start with "mock".
 */
const mockSecrets = new Map<string, string>();
jest.mock('../../platform/secureStore', () => ({
  secureStore: {
    get: (name: string) => Promise.resolve(mockSecrets.get(name) ?? null),
    set: (name: string, text: string) => Promise.resolve(void mockSecrets.set(name, text)),
    remove: (name: string) => Promise.resolve(void mockSecrets.delete(name)),
  },
}));

const phone = jest.mocked(push);
const SARA = {cif: '1', nationalCode: '11'};
const ARASH = {cif: '2', nationalCode: '22'};

/** What the bank is asked, as "registerToken T1" or "refreshToken T1>T2". */
const serve = (answer: () => ReturnType<Behaviour> = () => ({})) => {
  // A new list for each call of `serve`: what was asked before the latest call isn't in it, so
  // tests call it again to ignore their preparations.
  const asked: string[] = [];
  fakeServer(({url, body}) => {
    const {token, oldToken, newToken} = JSON.parse(String(body)) as Record<string, string>;
    asked.push(`${url.split('/').at(-1)} ${token ?? `${oldToken}>${newToken}`}`);
    return answer();
  });
  return asked;
};

const logIn = async (customer: KnownCustomer) => {
  // Comes first, because a token is registered only within a full session.
  GlobalStore.set({key: 'loginParams', value: customer});
  await CustomerInformationManager.rememberCustomer(customer);
  // The push service is told meanwhile.
  await new Promise(resolve => setTimeout(resolve, 20));
};
const logOut = () => GlobalStore.set({key: 'loginParams', value: null});
const known = async () => (await CustomerInformationManager.getInfo()).MOBILE_BANK?.BANK;

beforeEach(() => {
  mockSecrets.clear();
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'serverUrl', value: 'https://bank.test/'},
    {key: 'sessionId', value: 'id=1'},
  ]);
  phone.deleteToken.mockResolvedValue();
  // The token that the phone gets after giving up T1.
  phone.getToken.mockResolvedValue('T2');
});

test('a record that names nobody doesn’t replace the customer whom the phone knows', async () => {
  serve();
  await logIn(SARA);
  await expect(CustomerInformationManager.rememberCustomer({})).rejects.toThrow();
  expect(await known()).toMatchObject(SARA);
});

test('a token reaches the bank with the first login, and once', async () => {
  const asked = serve();
  await onTokenReceived('T1');
  expect(asked).toEqual([]);
  // Both want to send T1. They take turns: the first marks it as sent, and the second then finds
  // nothing to do.
  await Promise.all([logIn(SARA), onTokenReceived('T1')]);
  logOut();
  await logIn(SARA);
  expect(asked).toEqual(['registerToken T1']);
});

test('another customer is known before anything waits for the bank, and gets another token', async () => {
  const atEachRequest: unknown[] = [];
  await onTokenReceived('T1');
  serve();
  await logIn(SARA);
  const asked = serve(async () => {
    atEachRequest.push(await known());
    return {};
  });
  await logIn(ARASH);
  expect(asked).toEqual(['unregisterToken T1', 'registerToken T2']);
  // The record already names ARASH at the first request, since `rememberCustomer` stores it before
  // the token is moved in the background.
  expect(atEachRequest).toEqual([ARASH, ARASH]);
});

test('nobody waits for a bank that is slow to take the token', async () => {
  let answer = () => {};
  await onTokenReceived('T1');
  serve(() => new Promise(resolve => (answer = () => resolve({}))));
  await logIn(SARA);
  expect(await known()).toEqual(SARA);
  // Lets the waiting request end; left open, it would hold up the token changes of later tests.
  answer();
});

test('a token that was still to be replaced when the app was closed is replaced at the next login', async () => {
  serve();
  await onTokenReceived('T1');
  await logIn(SARA);
  // The state after a stop half-way: ARASH is stored as the customer, but messages still go to
  // SARA. The first login below moves the token, the second finds both the same and asks nothing.
  mockSecrets.set('CUSTOMER_INFORMATION', JSON.stringify({MOBILE_BANK: {BANK: ARASH, RECEIVER: SARA}}));
  const asked = serve();
  await logIn(ARASH);
  await logIn(ARASH);
  expect(asked).toEqual(['unregisterToken T1', 'registerToken T2']);
});

// The failed move leaves an empty RECEIVER, which matches nobody, so even SARA's return starts
// another move. T1 was stored again as unsent, hence the bank is asked only to register T2, not to
// remove T1.
test.each([
  ['the new customer', ARASH],
  ['the one before', SARA],
])('a token that could not be given back is replaced when %s logs in', async (_, next) => {
  serve();
  await onTokenReceived('T1');
  await logIn(SARA);
  phone.deleteToken.mockRejectedValue(new Error('offline'));
  phone.getToken.mockResolvedValue('T1');
  serve(() => Promise.reject(new Error('offline')));
  await logIn(ARASH);
  const deleteOld = jest.fn(() => Promise.resolve());
  phone.deleteToken.mockImplementation(deleteOld);
  phone.getToken.mockResolvedValue('T2');
  const asked = serve();
  await logIn(next);
  await logIn(next);
  expect(deleteOld).toHaveBeenCalledTimes(1);
  expect(asked).toEqual(['registerToken T2']);
});

test('a customer with a new national code stays the same one, and the code is kept', async () => {
  await onTokenReceived('T1');
  serve();
  await logIn(SARA);
  const asked = serve();
  // The equal `cif` is compared first and settles it, so the differing national code doesn't cause
  // a change of token.
  await logIn({...SARA, nationalCode: '33'});
  expect(asked).toEqual([]);
  expect(await known()).toEqual({cif: '1', nationalCode: '33'});
});

test('a customer whom the bank names in part stays the same one, and nothing of what is known is lost', async () => {
  const sara = {...SARA, username: 'sara'};
  serve();
  await logIn(sara);
  // {username: 'Sara'} has only the username in common with the record and matches despite its
  // capital. That spelling is then stored, which is why only the fields of SARA are checked.
  for (const answer of [{cif: '1'}, {username: 'Sara'}, {nationalCode: '11', username: 'sara'}]) {
    await logIn(answer);
    expect(await known()).toMatchObject(SARA);
  }
  await logIn({username: 'arash'});
  // Another username means another customer, so the numbers of SARA aren't carried over.
  expect(await known()).toEqual({username: 'arash'});
});

describe('a token that the push service replaces', () => {
  beforeEach(async () => {
    serve();
    await onTokenReceived('T1');
    await logIn(SARA);
    logOut();
  });

  // T2 never reached the bank, so when T3 comes, T1 is still kept as the old token and the bank is
  // asked for T1>T3. That success makes T3 the known one, hence T3>T4. No session is needed to
  // replace a token.
  test('is replaced at the bank, logged in or not; a failure is made good from the last token it knows', async () => {
    let asked = serve(() => Promise.reject(new Error('offline')));
    await onTokenReceived('T2');
    expect(asked).toEqual(['refreshToken T1>T2']);
    asked = serve();
    await onTokenReceived('T3');
    await onTokenReceived('T4');
    expect(asked).toEqual(['refreshToken T1>T3', 'refreshToken T3>T4']);
  });

  test('is registered by the next login when the bank has forgotten the old one', async () => {
    const refusing = serve(() => refuse('invalid_push_token_error'));
    await onTokenReceived('T2');
    // The refusal drops T1 as the old token. Registering T2 must wait, because nobody is logged in
    // here.
    expect(refusing).toEqual(['refreshToken T1>T2']);
    const asked = serve();
    await logIn(SARA);
    expect(asked).toEqual(['registerToken T2']);
  });
});

test.each(['', 'no JSON', 'null'])('damaged customer information (%j) is none', async text => {
  mockSecrets.set('CUSTOMER_INFORMATION', text);
  expect(await CustomerInformationManager.getInfo()).toEqual({});
});
