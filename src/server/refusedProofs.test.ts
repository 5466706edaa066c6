import {GlobalStore} from '../store/GlobalStore';
import {clearUserDataFromGlobalStore} from '../store/customerData';
import {Services} from './Services';
import {fakeServer, refuse} from './testing/fakeServer';

jest.mock('../platform/http');

const sara = {username: 'sara', password: 'mistyped'};
const keyOf = (request: Promise<unknown>) =>
  request.then(
    () => 'accepted',
    (error: Error) => error.message,
  );

const pan = '6219861012345678';

beforeEach(() => GlobalStore.reset());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['invalid_credential_error', 1],
  // It may be about something that the bank has mended meanwhile.
  ['validation_error', 2],
  ['limit_error', 2],
])('after "%s", pressing twice sends %i requests', async (key, sent) => {
  const requests = fakeServer(() => refuse(key));
  for (let press = 0; press < 2; press++) expect(await keyOf(Services.login(sara))).toBe(key);
  expect(requests).toHaveLength(sent);
});

test('a card is blocked with its details: a wrong one counts, whatever the bank calls it', async () => {
  const requests = fakeServer(() => refuse('validation_error'));
  for (let press = 0; press < 2; press++)
    expect(await keyOf(Services.revokeCard({pan, pin: '99999', cvv2: '417'}))).toBe('validation_error');
  expect(requests).toHaveLength(1);
});

const transferSigned = (digitalSignature: string) =>
  Services.depositToDepositTransfer({
    depositNumber: '0101.1.1',
    destinationDepositNumber: '0102.1.1',
    amount: 5,
    constraints: {ticket: '12345', digitalSignature},
  });

test.each([
  ['beside a code that was typed, it tells nothing', transferSigned, 1],
  ['alone, it may be accepted', (digitalSignature: string) => Services.twoFactorLogin({digitalSignature}), 2],
])('each press brings a new signature: %s', async (_, send, sent) => {
  const requests = fakeServer(() => refuse('ticket_error'));
  for (const signature of ['first', 'second']) expect(await keyOf(send(signature))).toBe('ticket_error');
  expect(requests).toHaveLength(sent);
});

const changeUnheard = () => {
  fakeServer(() => Promise.reject(new Error('connection lost')));
  return Services.resetPassword({password: 'mistyped', channelName: ''});
};
const waitAMinute = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);

test.each<[string, () => unknown]>([
  ['something else was typed', () => Services.login({...sara, password: 'another'})],
  ['another code was sent', () => Services.requestOtp({pan})],
  ['the bank has changed something', () => Services.resetPassword({password: 'mistyped', channelName: ''})],
  ['the bank may have changed something, and no answer came', changeUnheard],
  ['a minute has passed', waitAMinute],
  ['the customer has logged out', clearUserDataFromGlobalStore],
])('the bank is asked again once %s', async (_, happens) => {
  fakeServer(({url}) => (url === 'login/signin' ? refuse('invalid_credential_error') : {}));
  await keyOf(Services.login(sara));
  await Promise.resolve(happens()).catch(() => undefined);
  const requests = fakeServer(() => ({}));
  expect(await keyOf(Services.login(sara))).toBe('accepted');
  expect(requests).toHaveLength(1);
});
