import {getNetworkState} from '../platform/networkState';
import type {NetworkState} from '../platform/networkState/types';
import {cookies} from '../platform/cookies';
import {GlobalStore} from '../store/GlobalStore';
import {subscribe} from '../store/topics';
import {DeviceInfo} from './DeviceInfo';
import {Networking} from './Networking';
import type {ServiceError} from './ServiceError';
import {fakeServer, refuse, type Behaviour} from './testing/fakeServer';
import {bankNow} from './bankClock';

jest.mock('../platform/http');
jest.mock('../platform/networkState');

const online: NetworkState = {isConnected: true, type: 'wifi'};
const offline: NetworkState = {isConnected: false, type: 'none'};

const failureOf = async (call: Promise<unknown>): Promise<ServiceError> => {
  try {
    await call;
  } catch (error) {
    return error as ServiceError;
  }
  throw new Error('The call has succeeded.');
};

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'serverUrl', value: 'https://bank.test/'});
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  jest.mocked(getNetworkState).mockResolvedValue(online);
});

test('sends ASCII digits at every depth and leaves out what has no value', async () => {
  const requests = fakeServer(() => ({}));
  await Networking.post('pay', {pin: '۱۲۳', cards: [{pan: '٤٥٦٧'}], note: undefined});
  await Networking.get('list', {name: '۷ سین', page: 0, hash: undefined});
  await Networking.get('plain');
  expect(requests.map(({url, body}) => [url, body])).toEqual([
    ['https://bank.test/pay', '{"pin":"123","cards":[{"pan":"4567"}]}'],
    [`https://bank.test/list?name=${encodeURIComponent('7 سین').replace('%20', '+')}&page=0`, undefined],
    ['https://bank.test/plain', undefined],
  ]);
});

test("lays the caller's headers over the common ones and leaves out those without a value", async () => {
  const requests = fakeServer(() => ({}));
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  await Networking.get('x', undefined, {headers: {'Content-Type': 'text/plain', Cookie: undefined}});
  const {headers} = requests[0]!;
  expect(headers).toMatchObject({
    Accept: 'application/json',
    'Content-Type': 'text/plain',
    lang: 'fa_ir',
    platform: 'android',
    appType: 'mobileBank',
  });
  expect(headers['Device-Dna']).toBeTruthy();
  expect(headers).not.toHaveProperty('Cookie');
});

test.each([
  [undefined, 60_000],
  [30, 60_000],
  [90, 90_000],
])(
  'with a time-out of %p seconds in the configuration it gives up after %p ms',
  async (seconds, expected) => {
    const requests = fakeServer(() => ({}));
    GlobalStore.set({key: 'requestTimeout', value: seconds});
    await Networking.post('x', {});
    expect(requests[0]!.timeout).toBe(expected);
  },
);

const noAnswer = (description: string) => () => {
  throw new Error(description);
};

test.each<[string, Behaviour, NetworkState, {key: string; status?: number; unknown: boolean}]>([
  ['a refusal', () => refuse('limit_error'), online, {key: 'limit_error', status: 400, unknown: false}],
  [
    'a bank that got no answer itself',
    () => refuse('card_issuer_not_response'),
    online,
    {key: 'card_issuer_not_response', status: 400, unknown: true},
  ],
  [
    'a refusal of a server that calls everything its own fault',
    () => refuse('insufficient_funds_error', 500),
    online,
    {key: 'insufficient_funds_error', status: 500, unknown: false},
  ],
  [
    'one that depends on a reason',
    () => refuse('policy_violated_error', 500),
    online,
    {key: 'policy_violated_error', status: 500, unknown: false},
  ],
  [
    'an error without a cause',
    () => refuse('general_error'),
    online,
    {key: 'general_error', status: 400, unknown: true},
  ],
  [
    'a fault inside the server',
    () => refuse('NullPointerException', 500),
    online,
    {key: 'NullPointerException', status: 500, unknown: true},
  ],
  [
    'a refusal to a device that has just gone offline',
    () => refuse('limit_error'),
    offline,
    {key: 'limit_error', status: 400, unknown: false},
  ],
  [
    'a page of a gateway',
    () => ({status: 504, body: '<html>'}),
    online,
    {key: 'general_unknown', status: 504, unknown: true},
  ],
  [
    'an answer without a body',
    () => ({status: 304, body: ''}),
    online,
    {key: 'general_unknown', status: 304, unknown: true},
  ],
  ['a page in place of an answer', () => ({body: '<html>'}), online, {key: 'general_unknown', unknown: true}],
  ['no answer', noAnswer('The request timed out.'), online, {key: 'general_unknown', unknown: true}],
  ['no answer, offline', noAnswer('Network request failed'), offline, {key: 'noConnection', unknown: true}],
  [
    'no answer, in an unknown network',
    noAnswer(''),
    {isConnected: true, type: 'unknown'},
    {key: 'noConnection', unknown: true},
  ],
  ['no way to the server', noAnswer('Network is unreachable'), online, {key: 'noConnection', unknown: true}],
  [
    'a demand to update',
    () => ({body: {update: {forceUpdate: true}}}),
    online,
    {key: 'force_update_error', unknown: true},
  ],
])('fails by %s', async (_name, behaviour, network, {key, status, unknown}) => {
  fakeServer(behaviour);
  // The device had a network when the payment was sent.
  jest.mocked(getNetworkState).mockResolvedValueOnce(online).mockResolvedValue(network);
  const error = await failureOf(Networking.post('pay', {}, {isChange: true}));
  expect(error.response.data.error.key).toBe(key);
  expect(error.response.status).toBe(status);
  expect(error.isOutcomeUnknown).toBe(unknown);
});

test('sends nothing while it doesn’t know the device', async () => {
  const requests = fakeServer(() => ({}));
  const identify = jest.spyOn(DeviceInfo, 'getUniqueId').mockRejectedValueOnce(new Error('locked'));
  const error = await failureOf(Networking.post('pay', {}));
  identify.mockRestore();
  expect(error.response.data.error.key).toBe('general_unknown');
  expect(error.isOutcomeUnknown).toBe(false);
  expect(requests).toEqual([]);
});

test('a request leaves the cookies of the system alone: on Android they keep a login to the widget store', async () => {
  fakeServer(() => ({}));
  const clear = jest.spyOn(cookies, 'clear');
  await Networking.get('list', {});
  expect(clear).not.toHaveBeenCalled();
});

test('without a network no payment is sent, so its outcome is known', async () => {
  const requests = fakeServer(() => ({}));
  jest.mocked(getNetworkState).mockResolvedValue(offline);
  const error = await failureOf(Networking.post('pay', {}, {isChange: true}));
  expect([error.message, error.isOutcomeUnknown, requests.length]).toEqual(['noConnection', false, 0]);
});

test('the phone is told which requests it must never repeat by itself', async () => {
  const requests = fakeServer(() => ({}));
  await Networking.get('order', {}, {isChange: true});
  await Networking.post('pay', {}, {isChange: true});
  await Networking.get('list');
  expect(requests.map(({isChange}) => Boolean(isChange))).toEqual([true, true, false]);
});

test('tells the payment sheet of a wrong one-time password', async () => {
  fakeServer(() => refuse('otp_authentication_error'));
  const heard = jest.fn();
  const subscription = subscribe(['otp_authentication_error'], heard);
  const error = await failureOf(Networking.post('pay', {}));
  subscription.unsubscribe();
  expect(error.response.data.error.key).toBe('otp_authentication_error');
  expect(heard).toHaveBeenCalledTimes(1);
});

describe('upload', () => {
  const part = {name: 'report', filename: 'a "b".txt', type: 'file', data: 'Error\n--form-part\n۱۲'};
  const upload = () => Networking.upload('reports', [part]);

  test('sends the file unchanged, between boundaries that do not occur in it, and waits for as long as it takes', async () => {
    const requests = fakeServer(() => ({body: 'taken'}));
    expect((await upload()).data).toBe('taken');
    const {headers, body, timeout} = requests[0]!;
    const boundary = headers['Content-Type']!.replace('multipart/form-data; boundary=', '');
    expect(body!.split(`--${boundary}`)).toEqual([
      '',
      `\r\nContent-Disposition: form-data; name="report"; filename="a %22b%22.txt"\r\nContent-Type: file\r\n\r\n${part.data}\r\n`,
      '--\r\n',
    ]);
    expect(timeout).toBeUndefined();
  });

  test('fails with any status but 200', async () => {
    fakeServer(() => ({status: 201, body: {error: {key: 'full'}}}));
    expect((await failureOf(upload())).response).toMatchObject({status: 201, data: {error: {key: 'full'}}});
  });
});

test('the latest entries stand in a list up to now, also on a phone whose clock is slow', async () => {
  const anHourAhead = Date.now() + 3_600_000;
  fakeServer(() => ({headers: {date: new Date(anHourAhead).toUTCString()}}));
  await Networking.get('x');
  expect(bankNow().getTime()).toBeGreaterThanOrEqual(anHourAhead);
  expect(bankNow().getTime()).toBeLessThan(anHourAhead + 5000);
});
