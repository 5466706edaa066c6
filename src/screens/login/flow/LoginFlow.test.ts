/*
 * Runs `LoginFlow` against a fake bank and checks who gets in, what is sent, and what the phone
 * keeps afterwards. `bank` answers by path and returns the list of requests; calling it again
 * replaces the answers for what follows. `page` stands for the login screen and records what the
 * flow tells it, while `logIn` submits a password and returns the flow for further steps. Before
 * each test the phone knows Sara as its last customer, so a test about a first login or a
 * stranger's phone has to change that entry first.
 */
import {
  disableFingerPrint,
  enableFingerPrint,
  getUsernameAndPassword,
} from '../../../domain/biometrics/credentials';
import {ownerPrompt} from '../../../domain/biometrics/sensor';
import {readPassword, setPassword} from '../../../domain/otp/password';
import {addNewOtp, readProfiles} from '../../../domain/otp/profiles';
import {SignatureSdk} from '../../../domain/signing/SignatureSdk';
import {biometrics} from '../../../platform/biometrics';
import {cookies} from '../../../platform/cookies';
import type {HttpRequest} from '../../../platform/http/types';
import {Navigation, type ScreenLoader} from '../../../platform/navigation';
import {secureStore} from '../../../platform/secureStore';
import {platformStorage} from '../../../platform/storage';
import {SessionManager} from '../../../server/SessionManager';
import {fakeServer, refuse, type Behaviour} from '../../../server/testing/fakeServer';
import {ASYNC_STORAGE_KEYS} from '../../../store/constants/asyncStorageKeys';
import {KEY_STORE_ITEMS} from '../../../store/constants/keyStoreItems';
import {GlobalStore} from '../../../store/GlobalStore';
import {KeyStoreUtils} from '../../../store/KeyStoreUtils';
import {LoginFlow, type LoginPage} from './LoginFlow';

jest.mock('../../../platform/http');
jest.mock('../../../platform/secureStore');

const ADDRESS = 'https://bank.test/';
const SARA = {username: 'sara', nationalCode: '0069514232'};
const configuration = {
  mobileBank: {
    menuList: {LoginMenus: [], DrawerMenus: [], HomeMenus: []},
    user: {languages: {available: []}, transfers: {}},
    currency: {code: 'IRR'},
    widgetStore: {clientId: '', url: ''},
  },
};

/** A bank that accepts Sara's login. `others` replaces its answers for single paths. */
const bank = (others: Record<string, ReturnType<Behaviour>> = {}): HttpRequest[] =>
  fakeServer(({url}) => {
    const path = url.replace(ADDRESS, '');
    if (path in others) return others[path]!;
    // Differs from the cookie of the sign-in, so that a test can tell the anonymous session from
    // Sara's.
    if (path === 'login/session') return {headers: {'set-cookie': ['id=nobody']}};
    if (path === 'login/signin') return {headers: {'set-cookie': ['id=sara']}, body: SARA};
    if (path === 'customers/permissions') return {body: ['getCards']};
    // Whatever isn't listed succeeds with an empty body, `logout` among it.
    return {body: path.startsWith('config/') ? configuration : {}};
  });

const registerHome = (load: ScreenLoader = () => Promise.resolve(() => null)) => {
  for (const name of ['Home', 'DrawerScreen']) Navigation.registerScreen(`kolva-mobileApp.${name}`, load);
};

/**
 * One string for each request, in the order of sending: its path and its cookie, or `-` without
 * one, as in `login/signin -`.
 */
const sent = (requests: HttpRequest[]) =>
  requests.map(({url, headers}) => `${url.replace(ADDRESS, '')} ${headers.Cookie ?? '-'}`);

const page = {
  showError: jest.fn(),
  mayRemoveCertificate: jest.fn(() => Promise.resolve(true)),
  onBiometricDisabled: jest.fn(),
  onLoggedIn: jest.fn(),
  isLeaving: jest.fn(() => false),
  onCancelled: jest.fn(),
} satisfies LoginPage;

/**
 * Gives undefined if no credentials are stored.
 */
const kept = () => getUsernameAndPassword(ownerPrompt());

/**
 * The user name is wrapped in spaces and in the invisible direction marks U+2068 and U+2069, which
 * have to go before it is sent. The spaces around the password have to stay, since they may be
 * part of it.
 */
const typed = {username: ' \u2068sara\u2069 ', password: ' secret '};
const logIn = async (flow = new LoginFlow(page)) => {
  await flow.submitPassword(typed, 'usernamePassword');
  return flow;
};
/** Stores the customer as the last one who has logged in on this phone. */
const rememberCustomer = (nationalCode: string) =>
  KeyStoreUtils.set(
    KEY_STORE_ITEMS.CUSTOMER_INFORMATION,
    JSON.stringify({MOBILE_BANK: {BANK: {cif: '1', nationalCode, username: 'sara'}}}),
  );

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(biometrics, 'authenticate').mockResolvedValue();
  // Needed before each test, because one of them registers a loader that rejects.
  registerHome();
  // `mockClear` forgets the calls but keeps the default answers given above.
  Object.values(page).forEach(mock => mock.mockClear());
  await platformStorage.clear();
  await rememberCustomer(SARA.nationalCode);
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'serverUrl', value: ADDRESS},
    {key: 'defaultLocale', value: 'en_us'},
    {key: 'biometricFeature', value: true},
    {key: 'sessionId', value: 'id=before'},
  ]);
});

test('a known customer enters with the name that they see', async () => {
  const requests = bank();
  await logIn();
  expect(JSON.parse(requests[0]!.body as string)).toEqual({
    username: 'sara',
    password: ' secret ',
    type: 'usernamePassword',
  });
  // The sign-in carries no cookie although the store holds `id=before`; the requests after it
  // carry the one that the bank has just set.
  expect(sent(requests)).toEqual([
    'login/signin -',
    'customers/permissions id=sara',
    'config/mobileBank id=sara',
  ]);
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
  expect(SessionManager.isTemporarySession()).toBe(true);
});

test('whoever closes the login just before its last answer stays outside', async () => {
  bank();
  // `enter` asks this after permissions and configuration have arrived, at the last point where
  // the login can still turn back.
  page.isLeaving.mockReturnValueOnce(true);
  await logIn();
  expect(page.onLoggedIn).not.toHaveBeenCalled();
  expect(SessionManager.isLogin()).toBe(false);
});

test('nobody logs in when the start-up has found that the app must be updated first', async () => {
  const requests = bank();
  GlobalStore.set({key: 'updateInfo', value: {forceUpdate: true}});
  await logIn();
  expect(requests).toEqual([]);
});

test('a first login offers the fingerprint, and keeps exactly what the bank has accepted', async () => {
  // Without a last customer, `isOtherCustomer` gives undefined rather than false. That is enough
  // for the offer, though there is nobody whose data has to go.
  await KeyStoreUtils.remove(KEY_STORE_ITEMS.CUSTOMER_INFORMATION);
  bank();
  const flow = await logIn();
  expect(flow.state).toMatchObject({step: 'activateBiometric', busy: false});
  await flow.submitActivation(true);
  expect(await kept()).toEqual({username: 'sara', password: ' secret '});
  expect(page.onLoggedIn).toHaveBeenCalled();
});

test('who logged in by finger before an update is offered it again, with their next password, until they decide', async () => {
  await disableFingerPrint();
  await secureStore.set('username', 'sara');
  bank();
  // A login of this type leaves `credentials` unset, so `handPhoneOver` returns before it calls
  // `endEarlierLogin`. The old entry therefore survives until a login whose password can be
  // stored.
  await new LoginFlow(page).submitPassword({username: 'sara', password: '123456'}, 'otp');
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
  const flow = await logIn();
  expect(flow.state.step).toBe('activateBiometric');
  await flow.submitActivation(false);
  await logIn();
  // One for the one-time password, one after the offer was declined, and one for the last login,
  // which enters directly because the offer isn't repeated.
  expect(page.onLoggedIn).toHaveBeenCalledTimes(3);
});

// The phone knows customer number 1 and Sara's national code. A matching number is enough if the
// answer has no national code, and an answer that names nobody removes nothing. A different
// national code counts as another customer even with the same user name.
test.each([
  ['the customer', SARA, true],
  ['the customer without a national code', {cif: '1'}, true],
  ['nobody', {}, true],
  ['another national code', {...SARA, nationalCode: '2'}, false],
  ['another customer number alone', {cif: '2'}, false],
])('when the bank names %s, what the phone keeps of the customer stays: %j', async (_, body, stays) => {
  // The order of the cards is a sample of what `resetStoredData` removes.
  await platformStorage.setItem(ASYNC_STORAGE_KEYS.SORTED_CARDS, '[]');
  bank({'login/signin': {headers: {'set-cookie': ['id=sara']}, body}});
  await logIn();
  expect((await platformStorage.getItem(ASYNC_STORAGE_KEYS.SORTED_CARDS)) !== null).toBe(stays);
});

test('what nobody can tell the owner of goes, and a broken secure store keeps nobody out', async () => {
  await platformStorage.setItem(ASYNC_STORAGE_KEYS.SORTED_CARDS, '[]');
  const broken = () => Promise.reject(new Error('broken'));
  jest.spyOn(secureStore, 'get').mockImplementation(broken);
  // With reading broken too, `handPhoneOver` takes the last customer for `perhaps` another one: it
  // removes what it can and ignores that the removal rejects.
  jest.spyOn(secureStore, 'remove').mockImplementation(broken);
  bank();
  // Declining has to get through as well, so `submitActivation` ignores the failure of
  // `disableFingerPrint`.
  await (await logIn()).submitActivation(false);
  expect(await platformStorage.getItem(ASYNC_STORAGE_KEYS.SORTED_CARDS)).toBeNull();
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
});

// A row lists the customer numbers of two codes and the one kept under `additionalInfo`; the bank
// names the customer as 1. That third number can make up for missing ones, so undefined,
// undefined, 1 stays. It can't outweigh a code of somebody else, so 2, undefined, 1 goes.
test.each([
  ['stays when all its codes are theirs', ['1', '1'], true],
  ['goes with the codes of somebody else', ['1', '2'], false],
  ['goes with codes of an unknown owner', ['1', undefined], false],
  [
    'goes with the codes of somebody else, whomever an earlier installation has kept elsewhere',
    ['2', undefined, '1'],
    false,
  ],
  [
    'stays when an earlier installation has kept elsewhere that it is theirs',
    [undefined, undefined, '1'],
    true,
  ],
])(
  'the generator that a new customer finds on this phone %s',
  async (_, [first, second, elsewhere], stays) => {
    if (elsewhere) await KeyStoreUtils.set('additionalInfo', JSON.stringify({cif: elsewhere}));
    // The entry still has customer number 1, as in the bank's answer. The different national code
    // decides, otherwise nothing would be removed in any row.
    await rememberCustomer('somebody else');
    await setPassword('1357');
    const config = {otpLength: 6, otpGenerationPeriod: 60_000, secretKey: '00'};
    await addNewOtp({...config, otpType: 'MODERN_FIRST_PASSWORD', cif: first});
    await addNewOtp({...config, otpType: 'CARD_SECOND_PASSWORD', cif: second});
    // The same customer has another number at the branches.
    await addNewOtp({...config, otpType: 'BRANCH', cif: '7001'});
    bank({'login/signin': {headers: {'set-cookie': ['id=sara']}, body: {...SARA, cif: '1'}}});
    const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
    await logIn();
    // All or nothing: the three codes stay together with their password, or both are gone.
    expect(Object.keys(await readProfiles())).toHaveLength(stays ? 3 : 0);
    expect(await readPassword()).toBe(stays ? '1357' : undefined);
    // Its owner learns that they have to activate it again.
    expect(notice).toHaveBeenCalledTimes(stays ? 0 : 1);
  },
);

test('who has chosen the finger keeps it, though their first login on somebody else’s phone failed after that', async () => {
  await rememberCustomer('somebody else');
  bank({'customers/permissions': refuse('server_busy_error')});
  const flow = await logIn();
  // The offer comes before the permissions are fetched, so the credentials are already stored when
  // `enter` fails.
  await flow.submitActivation(true);
  expect(page.onLoggedIn).not.toHaveBeenCalled();
  bank();
  // For a login by finger, `handPhoneOver` tells `resetStoredData` to spare the credentials;
  // otherwise the ones just used would be lost on a phone that has to be cleared.
  await flow.submitBiometric((await kept())!);
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
  expect(await kept()).toEqual({username: 'sara', password: ' secret '});
  // With the password they are asked again, and need only confirm.
  await logIn(flow);
  // `onIdentified` looks for the stored user name before `handPhoneOver` may clear the phone, so
  // the earlier choice is still known here.
  expect([flow.state.step, flow.wantsFinger]).toEqual(['activateBiometric', true]);
});

test('a ticket without an answer can be sent again; when the bank refuses that, the login begins anew', async () => {
  const constraints = ['ticket'];
  bank({'login/signin': {headers: {'set-cookie': ['id=sara']}, body: {...SARA, constraints}}});
  const flow = await logIn();
  // The rows share one flow, so their order matters. A plain refusal leaves room for another
  // ticket, and so does a broken connection. After that the bank may already have used up 123456,
  // so a refusal of the same ticket sends the customer back to the password.
  for (const [ticket, answer, step] of [
    ['111111', refuse('ticket_error'), 'ticket'],
    ['123456', Promise.reject(new Error('broken off')), 'ticket'],
    ['123456', refuse('ticket_error'), 'userPass'],
  ] as const) {
    bank({'login/signin/twoFactor': answer});
    await flow.submitTicket(ticket);
    expect(flow.state).toMatchObject({step, busy: false});
  }
  expect(page.showError).toHaveBeenLastCalledWith('Error', 'Please log in again');
  // The bank had accepted the password, so `takeBack` finds a login to cancel and tells the page.
  expect(page.onCancelled).toHaveBeenCalledTimes(1);
});

test.each<[string, Record<string, ReturnType<Behaviour>>]>([
  ['the home screen can’t be loaded', {}],
  ['permissions fail', {'customers/permissions': refuse('server_busy_error')}],
  ['the configuration fails', {'config/mobileBank': refuse('server_busy_error')}],
  [
    'the signature fails',
    {'login/signin': {headers: {'set-cookie': ['id=sara']}, body: {constraints: ['digitalSignature']}}},
  ],
])('when %s, the customer is logged out and reads why', async (_name, others) => {
  // Empty answers mark the row whose failure lies in loading the home screen and not at the bank.
  if (Object.keys(others).length === 0) registerHome(() => Promise.reject(new Error('offline')));
  const requests = bank(others);
  const flow = await logIn();
  expect(page.showError).toHaveBeenCalledTimes(1);
  expect([page.onLoggedIn, page.onCancelled].map(({mock}) => mock.calls.length)).toEqual([0, 1]);
  expect(flow.state).toEqual({step: 'userPass', busy: false, attempt: 1});
  // `takeBack` starts `cancelLogin` without waiting for it, so its requests need another turn of
  // the event loop.
  await new Promise(resolve => setTimeout(resolve));
  expect(sent(requests)).toEqual(expect.arrayContaining(['logout id=sara', 'login/session -']));
  expect([SessionManager.isLogin(), SessionManager.isTemporarySession()]).toEqual([false, false]);
  // What remains is the anonymous session from `login/session`, no longer Sara's.
  expect(SessionManager.getSession()).toBe('id=nobody');
});

// A customer who comes by finger has passed the sensor before `submitBiometric` is called, so
// signing must not ask a second time. After a typed password, signing is the first moment that
// needs the owner.
test.each<[string, number, (flow: LoginFlow) => Promise<void>]>([
  ['password', 1, flow => flow.submitPassword(typed, 'usernamePassword')],
  ['finger', 0, flow => flow.submitBiometric({username: 'sara', password: 'secret'})],
])('a signed login by %s asks for the owner of the phone %i times', async (_, times, submit) => {
  jest.spyOn(SignatureSdk, 'certificateIsExist').mockResolvedValue(undefined);
  jest.spyOn(SignatureSdk, 'signPKCS7').mockResolvedValue('signed');
  bank({
    'login/signin': {
      headers: {'set-cookie': ['id=sara']},
      body: {...SARA, constraints: ['digitalSignature']},
    },
    'digitalSignature/generateRawData': {body: {digitalSignatureInfo: {rawData: 'x'}}},
  });
  await submit(new LoginFlow(page));
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
  expect(biometrics.authenticate).toHaveBeenCalledTimes(times);
});

test("another customer's certificate stays when the login is declined, whose own session ends", async () => {
  await rememberCustomer('somebody else');
  // That it resolves means that there is a certificate; the value doesn't matter. Sara's data has
  // no mobile number to compare with, so `hasOthersCertificate` goes by the last customer.
  jest.spyOn(SignatureSdk, 'certificateIsExist').mockResolvedValue(undefined);
  const remove = jest.spyOn(SignatureSdk, 'logOut');
  page.mayRemoveCertificate.mockResolvedValueOnce(false);
  const requests = bank();
  await logIn();
  await new Promise(resolve => setTimeout(resolve));
  expect(remove).not.toHaveBeenCalled();
  // The complete list shows that the login stopped in `accept`: neither permissions nor
  // configuration were requested, and the session that ended is the one just opened.
  expect(sent(requests)).toEqual(['login/signin -', 'logout id=sara', 'login/session -']);
});

test('a login that is given up at its second step costs nobody on this phone anything', async () => {
  await rememberCustomer('somebody else');
  await enableFingerPrint('somebody', 'secret');
  jest.spyOn(SignatureSdk, 'certificateIsExist').mockResolvedValue(undefined);
  const remove = jest.spyOn(SignatureSdk, 'logOut').mockResolvedValue();
  bank({'login/signin': {headers: {'set-cookie': ['id=sara']}, body: {...SARA, constraints: ['ticket']}}});
  const flow = await logIn();
  // The question about the certificate comes right after the password, but the removal waits for
  // `onIdentified`, which follows the second step.
  expect([flow.state.step, page.mayRemoveCertificate.mock.calls.length]).toEqual(['ticket', 1]);
  flow.cancel();
  expect(remove).not.toHaveBeenCalled();
  expect(await kept()).toEqual({username: 'somebody', password: 'secret'});
  await logIn(flow);
  await flow.submitTicket('123456');
  // Only now has the customer passed the ticket: the certificate goes, and so do the credentials
  // stored for another user name.
  expect(remove).toHaveBeenCalledTimes(1);
  expect(await kept()).toBeUndefined();
});

// `knows` is the national code of the last customer, `owner` the mobile number in the certificate.
// In the first row that number equals the bank's, written with 0 instead of 98, so the last
// customer doesn't matter. In the others it differs and the last customer decides: the same one or
// none means no question, another one means that the customer is asked.
test.each<[string, {knows?: string; kept: string; owner: string; isAsked: boolean}]>([
  [
    'their own new one on the phone of somebody else',
    {knows: 'somebody else', kept: 'unused', owner: '09121530274', isAsked: false},
  ],
  [
    'their own, though their number has changed since',
    {knows: SARA.nationalCode, kept: 'after_login', owner: '989120001122', isAsked: false},
  ],
  [
    'one of the customer before them',
    {knows: 'somebody else', kept: 'after_login', owner: '989120001122', isAsked: true},
  ],
  [
    'one on a phone that knows no customer: only the bank can tell whose it is',
    {kept: 'after_login', owner: '989120001122', isAsked: false},
  ],
])('who finds %s: %j', async (_name, {knows, kept: type, owner, isAsked}) => {
  await KeyStoreUtils.remove(KEY_STORE_ITEMS.CUSTOMER_INFORMATION);
  if (knows) await rememberCustomer(knows);
  await platformStorage.setItem(ASYNC_STORAGE_KEYS.DIGITAL_SIGNING_CERTIFICATE_TYPE, type);
  jest.spyOn(SignatureSdk, 'certificateIsExist').mockResolvedValue(undefined);
  jest.spyOn(SignatureSdk, 'getUser').mockResolvedValue({phoneNumber: owner});
  const remove = jest.spyOn(SignatureSdk, 'logOut').mockResolvedValue();
  const body = {...SARA, mobileNumber: '989121530274'};
  bank({'login/signin': {headers: {'set-cookie': ['id=sara']}, body}});
  await logIn();
  const times = isAsked ? 1 : 0;
  // `mayRemoveCertificate` agrees by default, so each question leads to one removal.
  expect([page.mayRemoveCertificate, remove].map(({mock}) => mock.calls.length)).toEqual([times, times]);
  expect(SessionManager.isLogin()).toBe(true);
});

test('whoever closes the login before the bank has answered is let in by no late answer', async () => {
  bank();
  const flow = new LoginFlow(page);
  // Not awaited, so that `cancel` comes while the login is still under way.
  void flow.submitPassword(typed, 'usernamePassword');
  flow.cancel();
  expect(flow.state).toMatchObject({step: 'userPass', busy: false});
  await new Promise(resolve => setTimeout(resolve, 20));
  expect([page.onLoggedIn.mock.calls.length, SessionManager.isLogin()]).toEqual([0, false]);
  // Giving up must not spoil the flow: the same one can log in afterwards.
  await logIn(flow);
  expect(page.onLoggedIn).toHaveBeenCalledTimes(1);
});

test.each<[string, (flow: LoginFlow) => Promise<void>]>([
  ['password', flow => flow.submitPassword(typed, 'usernamePassword')],
  ['finger', flow => flow.submitBiometric({username: 'sara', password: 'secret'})],
])('a login by %s can be given up at every moment: nothing lets anybody in later', async (_, submit) => {
  await enableFingerPrint('sara', 'secret');
  const pause = () => new Promise<void>(resolve => setTimeout(resolve));
  const find = secureStore.get.bind(secureStore);
  // Delays each reading of the store by a turn of the event loop, as the next line does for
  // clearing the cookies, which gives `cancel` more gaps to fall into. `find` was bound before the
  // spy, or the mock would call itself.
  jest.spyOn(secureStore, 'get').mockImplementation(name => pause().then(() => find(name)));
  jest.spyOn(cookies, 'clear').mockImplementation(pause);
  let moment = 0;
  // Each round starts a new login and cancels it one turn later than the round before: after 0
  // turns, then 1, then 2. The loop ends with the first login that completes before its turn to be
  // cancelled has come.
  for (let hasEnded = false; !hasEnded; moment++) {
    bank();
    const flow = new LoginFlow(page);
    void submit(flow).then(() => (hasEnded = page.onLoggedIn.mock.calls.length > 0));
    for (let step = 0; step < moment; step++) await pause();
    if (hasEnded) break;
    flow.cancel();
    // Leaves time for whatever is still running to let somebody in by mistake.
    for (let step = 0; step < 20; step++) await pause();
    expect([moment, page.onLoggedIn.mock.calls.length, SessionManager.isLogin()]).toEqual([moment, 0, false]);
  }
  // `break` skips the increment, so this is the number of cancelled rounds: at least four, after 0
  // to 3 turns. A login that ended sooner would have tested hardly any moment.
  expect(moment).toBeGreaterThan(3);
});

test('the finger logs nobody in by a user name that the customer has changed elsewhere', async () => {
  // The last customer is Sara herself, so nothing is reset for a new owner; the credentials go
  // because their user name isn't the one that the bank has accepted.
  await enableFingerPrint('sara1370', 'secret');
  bank();
  await logIn();
  expect(page.onLoggedIn).toHaveBeenCalled();
  expect(await kept()).toBeUndefined();
});

test('credentials that the bank refuses are forgotten, when the finger brought them', async () => {
  await enableFingerPrint('sara', 'old');
  bank({'login/signin': refuse('invalid_credential_error')});
  const flow = await logIn();
  // A mistyped password says nothing about the stored one, so its refusal leaves the credentials
  // alone.
  expect(await kept()).toEqual({username: 'sara', password: 'old'});
  expect(page.onBiometricDisabled).not.toHaveBeenCalled();
  // Here the refused credentials are the stored ones, and keeping them would make the next login
  // by finger fail as well.
  await flow.submitBiometric({username: 'sara', password: 'old'});
  expect(await kept()).toBeUndefined();
  expect(page.onBiometricDisabled).toHaveBeenCalledWith(expect.stringContaining('not correct'));
});
