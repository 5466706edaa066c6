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

const pan = '6219861012345678';
const waitAMinute = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);

test.each<[string, () => unknown]>([
  ['something else was typed', () => Services.login({...sara, password: 'another'})],
  ['another code was sent', () => Services.requestOtp({pan})],
  ['the bank has changed something', () => Services.resetPassword({password: 'mistyped', channelName: ''})],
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
