import {GlobalStore} from '../store/GlobalStore';
import type {CurrentScreen} from '../store/CurrentScreen';
import {Networking} from './Networking';
import {sessionHeaders} from './operation';
import type {ServerAnswer} from './ServerAnswer';
import {errorRecordOf} from './ServiceError';
import {SessionManager} from './SessionManager';
import {fakeServer, refuse, type Behaviour} from './testing/fakeServer';

jest.mock('../platform/http');

const newSession = {headers: {'set-cookie': ['id=new', 'node=1']}};
const navigateTo = jest.fn();

/** Accepts only the session that it has opened last. */
const strictServer =
  (session: ReturnType<Behaviour> = newSession): Behaviour =>
  ({url, headers}) => {
    if (url.endsWith('login/session')) return session;
    return headers.Cookie === 'id=new;node=1' ? {body: {url}} : refuse('session_expire_error', 401);
  };

const ask = (method?: (...args: never) => Promise<ServerAnswer>, ...args: unknown[]) =>
  Networking.post('ask', {}, sessionHeaders(), 'caller', method, ...args);

const outcome = (call: Promise<ServerAnswer>) => call.then(({status}) => status, errorRecordOf);
const sessionExpired = expect.objectContaining({key: 'session_expire_error'}) as unknown;
const pathsOf = (requests: {url: string}[]) => requests.map(({url}) => url.replace('https://bank.test/', ''));
const queue = () => GlobalStore.get('waitForLoginServices') ?? [];

beforeEach(() => {
  jest.clearAllMocks();
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'serverUrl', value: 'https://bank.test/'},
    {key: 'defaultLocale', value: 'en_us'},
    {key: 'sessionId', value: 'id=old'},
    {key: 'screenScope', value: {navigateTo} as unknown as CurrentScreen},
  ]);
});

describe('before login', () => {
  test('the first call is made anew in a new session, those that expire meanwhile fail', async () => {
    const requests = fakeServer(strictServer());
    const method = jest.fn(() => ask());
    const calls = [ask(method, 1, 2), ask(method)];
    expect(await Promise.all(calls.map(outcome))).toEqual([200, sessionExpired]);
    expect(method.mock.calls).toEqual([[1, 2, 'caller']]);
    expect(pathsOf(requests)).toEqual(['ask', 'ask', 'login/session', 'ask']);
    expect(queue()).toEqual([]);
  });

  test.each<[string, ReturnType<Behaviour>, string]>([
    ['brings no session', {}, 'general_unknown'],
    ['is refused', refuse('closed'), 'closed'],
    ['demands an update', {body: {update: {forceUpdate: true}}}, 'force_update_error'],
  ])('a renewal that %s fails its call and leaves the way free for the next', async (_name, session, key) => {
    fakeServer(strictServer(session));
    const method = jest.fn(() => ask());
    expect(await outcome(ask(method))).toMatchObject({key});
    expect(method).not.toHaveBeenCalled();
    expect(queue()).toEqual([]);

    fakeServer(strictServer());
    expect(await outcome(ask(method))).toBe(200);
  });

  test('a call that cannot be made anew fails, the next one has the new session', async () => {
    fakeServer(strictServer());
    expect(await outcome(ask())).toEqual(sessionExpired);
    expect(await outcome(ask())).toBe(200);
  });

  test('gives up when new sessions expire at once', async () => {
    let count = 0;
    const requests = fakeServer(({url}) =>
      url.endsWith('login/session')
        ? {headers: {'set-cookie': [`id=${++count}`]}}
        : refuse('session_expire_error'),
    );
    const askAgain = (): Promise<ServerAnswer> => ask(askAgain);
    expect(await outcome(askAgain())).toEqual(sessionExpired);
    expect(pathsOf(requests).filter(path => path === 'login/session')).toHaveLength(3);
  });

  test('never replaces the session of a login that was quicker', async () => {
    const method = jest.fn(() => ask());
    fakeServer(request => {
      if (request.url.endsWith('login/session')) SessionManager.setSession('id=customer');
      return strictServer()(request);
    });
    expect(await outcome(ask(method))).toEqual(sessionExpired);
    expect(SessionManager.getSession()).toBe('id=customer');
    expect(method).not.toHaveBeenCalled();
  });
});

describe('for a customer who is logged in', () => {
  beforeEach(() => GlobalStore.set({key: 'loginParams', value: {username: 'sara'}}));

  test('asks once for the password and sends nothing again', async () => {
    const requests = fakeServer(strictServer());
    const method = jest.fn(() => ask());
    expect(await Promise.all([ask(method), ask(method)].map(outcome))).toEqual([
      sessionExpired,
      sessionExpired,
    ]);
    await new Promise(resolve => setTimeout(resolve));
    expect(navigateTo.mock.calls).toEqual([
      ['kolva-mobileApp.LoginModal', expect.objectContaining({passProps: {sessionExpiredOnModal: true}})],
    ]);
    expect(pathsOf(requests)).toEqual(['ask', 'ask']);
    expect(method).not.toHaveBeenCalled();
  });

  test('fails without more while the login waits for its second step', async () => {
    GlobalStore.set({key: 'isTemporarySession', value: true});
    const requests = fakeServer(strictServer());
    expect(await outcome(ask(() => ask()))).toEqual(sessionExpired);
    await new Promise(resolve => setTimeout(resolve));
    expect(navigateTo).not.toHaveBeenCalled();
    expect([pathsOf(requests), queue()]).toEqual([['ask'], []]);
  });

  test('an answer to the customer before changes nothing', async () => {
    fakeServer(() => {
      SessionManager.setSession('id=next');
      return refuse('session_expire_error');
    });
    expect(await outcome(ask())).toEqual(sessionExpired);
    await new Promise(resolve => setTimeout(resolve));
    expect(navigateTo).not.toHaveBeenCalled();
  });
});
