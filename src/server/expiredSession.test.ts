import {GlobalStore} from '../store/GlobalStore';
import type {CurrentScreen} from '../store/CurrentScreen';
import {hasSessionAgain, isAwaitingPassword} from './afterPassword';
import {isChangeUnderWay, sendChange} from './changesUnderWay';
import {Networking} from './Networking';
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

const ask = () => Networking.post('ask', {});

const outcome = (call: Promise<ServerAnswer>) => call.then(({status}) => status, errorRecordOf);
const sessionExpired = expect.objectContaining({key: 'session_expire_error'}) as unknown;
const pathsOf = (requests: {url: string}[]) => requests.map(({url}) => url.replace('https://bank.test/', ''));
const pass = () => new Promise(resolve => setTimeout(resolve));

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
  test('all calls that met the end of a session are made again in one new session', async () => {
    const requests = fakeServer(strictServer());
    expect(await Promise.all([ask(), ask()].map(outcome))).toEqual([200, 200]);
    expect(pathsOf(requests)).toEqual(['ask', 'ask', 'login/session', 'ask', 'ask']);
  });

  test.each<[string, ReturnType<Behaviour>, string]>([
    ['brings no session', {}, 'general_unknown'],
    ['is refused', refuse('closed'), 'closed'],
    ['demands an update', {body: {update: {forceUpdate: true}}}, 'force_update_error'],
  ])('a renewal that %s fails its call and leaves the way free for the next', async (_name, session, key) => {
    const requests = fakeServer(strictServer(session));
    expect(await outcome(ask())).toMatchObject({key});
    expect(pathsOf(requests)).toEqual(['ask', 'login/session']);

    fakeServer(strictServer());
    expect(await outcome(ask())).toBe(200);
  });

  test.each([true, false])(
    'a request with isChange %j is one also while its session is renewed',
    async isChange => {
      const seen: boolean[] = [];
      fakeServer(request => {
        seen.push(isChangeUnderWay());
        return strictServer()(request);
      });
      await Networking.post('pay', {}, {isChange, isRepeatable: true});
      expect([...seen, isChangeUnderWay()]).toEqual([isChange, isChange, isChange, false]);
    },
  );

  test('a payment that was refused has not been made, though no new session comes', async () => {
    fakeServer(({url}) => {
      if (url.endsWith('login/session')) throw new Error('lost');
      return refuse('session_expire_error');
    });
    const payment = sendChange(() => Networking.post('pay', {}, {isChange: true, isRepeatable: true}));
    await expect(payment).rejects.toMatchObject({isOutcomeUnknown: false});
  });

  test('gives up when the new session expires at once', async () => {
    const requests = fakeServer(({url}) =>
      url.endsWith('login/session') ? newSession : refuse('session_expire_error'),
    );
    expect(await outcome(ask())).toEqual(sessionExpired);
    expect(pathsOf(requests)).toEqual(['ask', 'login/session', 'ask']);
  });

  test('neither replaces the session of a login that was quicker nor asks in the name of that customer', async () => {
    const requests = fakeServer(request => {
      if (request.url.endsWith('login/session')) {
        SessionManager.setSession('id=customer');
        GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
      }
      return strictServer()(request);
    });
    expect(await outcome(ask())).toEqual(sessionExpired);
    expect(SessionManager.getSession()).toBe('id=customer');
    expect(pathsOf(requests)).toEqual(['ask', 'login/session']);
  });
});

describe('for a customer who is logged in', () => {
  beforeEach(() => GlobalStore.set({key: 'loginParams', value: {username: 'sara'}}));

  test('asks once for the password and sends nothing again', async () => {
    const requests = fakeServer(strictServer());
    expect(await Promise.all([ask(), ask()].map(outcome))).toEqual([sessionExpired, sessionExpired]);
    await pass();
    expect(navigateTo.mock.calls).toEqual([
      ['kolva-mobileApp.LoginModal', expect.objectContaining({passProps: {sessionExpiredOnModal: true}})],
    ]);
    expect(pathsOf(requests)).toEqual(['ask', 'ask']);
  });

  test('is still asked for it when the bank demands an update meanwhile: anybody may hold the phone', async () => {
    fakeServer(strictServer());
    await outcome(ask());
    await pass();
    fakeServer(() => ({body: {update: {forceUpdate: true}}}));
    expect(await outcome(ask())).toMatchObject({key: 'force_update_error'});
    expect(isAwaitingPassword()).toBe(true);
  });

  test('fails without more while the login waits for its second step', async () => {
    GlobalStore.set({key: 'isTemporarySession', value: true});
    const requests = fakeServer(strictServer());
    expect(await outcome(ask())).toEqual(sessionExpired);
    await pass();
    expect(navigateTo).not.toHaveBeenCalled();
    expect(pathsOf(requests)).toEqual(['ask']);
  });

  test.each([
    ['comes for the same login when the session was renewed meanwhile', false, [200, sessionExpired]],
    ['reaches nobody after a logout, whoever has logged in then', true, []],
  ])('an answer %s', async (_name, withLogout, expected) => {
    let answer = () => {};
    const slow = new Promise<void>(resolve => (answer = resolve));
    fakeServer(({url}) => slow.then(() => (url.endsWith('good') ? {} : refuse('session_expire_error'))));
    const outcomes: unknown[] = [];
    for (const path of ['good', 'expired'])
      void outcome(Networking.get(path)).then(result => outcomes.push(result));

    if (withLogout) SessionManager.clearSessionData();
    GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
    SessionManager.setSession('id=next');
    answer();
    await pass();
    expect(outcomes).toEqual(expected);
    // What expired was the session before.
    expect(navigateTo).not.toHaveBeenCalled();
  });

  test('a payment from a card that is refused only after the logout is not sent again without them', async () => {
    let refuseIt = () => {};
    const slow = new Promise<void>(resolve => (refuseIt = resolve));
    const requests = fakeServer(async request => {
      if (request.headers.Cookie === 'id=old') await slow;
      return strictServer()(request);
    });
    void Networking.post('pay', {}, {isChange: true, isRepeatable: true});
    await pass();
    SessionManager.clearSessionData();
    SessionManager.setSession('id=new;node=1');
    refuseIt();
    await pass();
    expect(pathsOf(requests)).toEqual(['pay']);
  });

  test('a list whose refusal comes after the password is asked for again, one that is refused anew isn’t', async () => {
    let answer = () => {};
    const slow = new Promise<void>(resolve => (answer = resolve));
    fakeServer(() => slow.then(() => refuse('session_expire_error')));
    const late = ask().catch(hasSessionAgain);
    SessionManager.setSession('id=next');
    answer();
    expect(await late).toBe(true);

    GlobalStore.set({key: 'isTemporarySession', value: true});
    expect(await ask().catch(hasSessionAgain)).toBe(false);
  });
});
