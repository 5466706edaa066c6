/*
 * Drives the handling of push messages through a mocked phone. `init` runs once, when the module
 * loads, and gives its handlers to the mock; the tests then call these as the phone would when a
 * message arrives or is opened. The effects are read from `phone.show` for arriving messages, from
 * `shown` for opened ones, and from the mocked `deactivateDigitalSignature`. `hasScreen` decides
 * whether an opened message finds a screen.
 */
import {push} from '../../platform/push';
import type {PushMessage} from '../../platform/push/types';
import {platformStorage} from '../../platform/storage';
import {changeCustomerInformation} from '../../server/customerInformation';
import {deactivateDigitalSignature} from '../signing/pushed/deactivateDigitalSignature';
import type {NotificationModel} from './NotificationModel';
import {PushNotificationManager} from './PushNotificationManager';

jest.mock('../../platform/push');
jest.mock('../../platform/secureStore');
jest.mock('../signing/pushed/deactivateDigitalSignature', () => ({deactivateDigitalSignature: jest.fn()}));

const phone = jest.mocked(push);
const notification = {title: 'Title', body: 'Body'};
const SIGN = 'modern_aaserver_requestSign';
const DEACTIVATE = 'MODERN_AASERVER_DEACTIVATESIGN';

let hasScreen: boolean;
const shown: NotificationModel[] = [];

PushNotificationManager.init(message => {
  if (hasScreen) shown.push(message);
  return hasScreen;
});
/**
 * Taken while the module loads, because `clearAllMocks` in `beforeEach` empties the recorded calls
 * and `init` isn't called again.
 */
const receive = phone.onReceived.mock.calls[0]![0];
const open = phone.onOpened.mock.calls[0]![0];

beforeEach(async () => {
  jest.clearAllMocks();
  // `receive` chains a `catch` to the result, so this must return a promise.
  phone.show.mockResolvedValue();
  phone.takeLaunchMessage.mockResolvedValue(undefined);
  // Forgets which messages were opened: the id '1' is used by more than one test.
  await platformStorage.clear();
  hasScreen = true;
  shown.length = 0;
});

test.each<[string, PushMessage, string | undefined]>([
  ['without a channel', {notification}, 'general'],
  ['for customers', {notification: {...notification, android: {channelId: 'user_channel'}}}, 'user_channel'],
  ['of an unknown channel', {notification: {...notification, android: {channelId: 'news'}}}, 'general'],
  ['without a text', {notification: {title: 'Title'}}, undefined],
])(
  'a message %s shows up in the right channel while the customer uses the app',
  async (_, message, channel) => {
    await receive(message, true);
    expect(phone.show.mock.calls).toEqual(channel ? [[message, channel]] : []);
  },
);

test('a certificate is deactivated on arrival, also unseen; what the phone has shown isn’t shown again', async () => {
  await receive({notification, data: {eventType: DEACTIVATE, content: '{"key":"valid"}'}}, false);
  expect(deactivateDigitalSignature).toHaveBeenCalledWith('valid');
  expect(phone.show.mock.calls).toEqual([]);
});

test('a certificate stays when the message may be for the customer before', async () => {
  const [BANK, RECEIVER] = [{cif: '2'}, {cif: '1'}];
  await changeCustomerInformation(() => ({MOBILE_BANK: {BANK, RECEIVER}}));
  await receive({notification, data: {eventType: DEACTIVATE, content: '{"key":"valid"}'}}, false);
  expect(deactivateDigitalSignature).not.toHaveBeenCalled();
  // The clearing in `beforeEach` is for `platformStorage`; this record is kept elsewhere and has
  // to be emptied by hand.
  await changeCustomerInformation(() => ({}));
});

// Event types match in any case, as SIGN shows. Content that isn't a record, such as '["x"]',
// leaves the request without content, but it stays a request.
test.each<[string, Record<string, string> | undefined, object | undefined]>([
  ['nothing', undefined, undefined],
  ['a request', {eventType: SIGN, content: '{"amount":5}'}, {content: {amount: '5'}}],
  ['a request without content', {eventType: SIGN}, {content: undefined}],
  ['a damaged request', {eventType: SIGN, content: '["x"]'}, {content: undefined}],
  [
    'a request of nonsense',
    {eventType: SIGN, content: '{"sourceType":{},"sourceValue":{},"date":[],"amount":{}}'},
    {content: {source: undefined, date: undefined, amount: '0'}},
  ],
  ['something new', {eventType: 'toString'}, {type: 'UNKNOWN'}],
])('an opened message that asks for %s', async (_, data, event) => {
  await open({notification, data});
  expect(shown).toMatchObject([notification]);
  if (event) expect(shown[0]?.event).toMatchObject(event);
  else expect(shown[0]?.event).toBeUndefined();
});

test('what is opened too early waits for the first screen; the latest counts, and opens once', async () => {
  hasScreen = false;
  await open({messageId: '1', notification});
  await open({messageId: '2', notification: {...notification, title: 'Later'}});
  // Without a title and a text this one can't be shown, so it doesn't push 'Later' out of its
  // waiting place.
  await open({messageId: '3'});
  expect(await PushNotificationManager.interactOnQuitState()).toBe(true);
  hasScreen = true;
  PushNotificationManager.handlePendingNotification();
  // The first call has shown the message and emptied the waiting place, so this one adds nothing.
  PushNotificationManager.handlePendingNotification();
  expect(shown.map(({title}) => title)).toEqual(['Later']);
  expect(await PushNotificationManager.interactOnQuitState()).toBe(false);
});

test('a phone that hands on an opened message again opens nothing', async () => {
  const message = {messageId: '1', notification};
  phone.takeLaunchMessage.mockResolvedValue(message);
  expect(await PushNotificationManager.interactOnQuitState()).toBe(true);
  expect(await PushNotificationManager.interactOnQuitState()).toBe(false);
  // Both calls find the id that the first `interactOnQuitState` stored, so `shown` keeps its
  // single entry.
  await Promise.all([open(message), open(message)]);
  expect(shown).toHaveLength(1);
});
