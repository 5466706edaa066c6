import {keyAgreement} from '../platform/keyAgreement';
import {GlobalStore} from '../store/GlobalStore';
import {setFirstOwnCardSource} from './ownCards';
import {Services} from './Services';
import {errorRecordOf} from './ServiceError';
import {SessionManager} from './SessionManager';
import {fakeServer} from './testing/fakeServer';

jest.mock('../platform/http');
jest.mock('../platform/keyAgreement', () => ({
  keyAgreement: {
    getPublicKey: () => Promise.resolve('key'),
    encryptForServer: (text: string) => Promise.resolve(`<${text}>`),
  },
}));

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  SessionManager.setSession('id=1');
});

const activation = {cif: '7', type: 'BRANCH', token: 't', verificationCode: 'c'} as const;

test.each<[string, () => Promise<unknown>, string, unknown]>([
  [
    'a login by password',
    () => Services.login({username: 'sara', password: 'secret'}),
    'login/signin',
    {username: 'sara', password: 'secret', type: 'usernamePassword'},
  ],
  [
    'a login by card',
    () => Services.login({type: 'panWithNationalCode', nationalCode: '0012345678', pan: '6037991234567890'}),
    'login/signin',
    {nationalCode: '0012345678', pan: '6037991234567890', type: 'panWithNationalCode'},
  ],
  [
    'a second step',
    () => Services.twoFactorLogin({ticket: '123'}),
    'login/signin/twoFactor',
    {constraints: {ticket: '123'}},
  ],
  [
    'an owner',
    () => Services.getCustomerInfo({pan: '', ibanNumber: 'IR1'}),
    'customers/information',
    {ibanNumber: 'IR1'},
  ],
  [
    'a second password',
    () => Services.requestOtp({pan: '1', amount: 5, processDetailType: 'TEXT', processDetailValue: 'x'}),
    'otp/requestOtp',
    {pan: '1', amount: 5, processType: 'INVESTIGATE_REQUEST', detail: {type: 'TEXT', value: 'x'}},
  ],
  [
    'a second password for a payment service',
    () => Services.requestOtp({pan: '1', processType: 'PAYMENT', isPaymentService: true}),
    'otp/requestOtp',
    {pan: '1', processType: 'PAYMENT', isPaymentService: true, paymentServiceDetail: {}},
  ],
  [
    "the switch of a card's first password",
    () =>
      Services.changeCardOtpStatus({pan: '1', cardOtpStatusType: 'ACTIVE', otpType: 'CARD_FIRST_PASSWORD'}),
    'card/changeCardOtpStatus',
    {pan: '1', cardOtpStatusType: 'ACTIVE'},
  ],
  [
    "the switch of a card's second password",
    () => Services.changeCardOtpStatus({pan: '1', cardOtpStatusType: 'ACTIVE'}),
    'card/changeCardSecondOtpStatus',
    {pan: '1', cardOtpStatusType: 'ACTIVE'},
  ],
  [
    'an activation',
    () => Services.activateOtp(activation),
    'otp/activate',
    {
      username: '7',
      type: 'BRANCH',
      publicKey: 'key',
      cipherMessage: '<{"token":"t","verificationCode":"c"}>',
    },
  ],
])('%s', async (_name, call, path, body) => {
  const requests = fakeServer(() => ({}));
  await call();
  expect(requests.map(request => [request.url, JSON.parse(request.body!) as unknown])).toEqual([
    [path, body],
  ]);
});

test('an activation that cannot be encrypted is not sent', async () => {
  const requests = fakeServer(() => ({}));
  jest.spyOn(keyAgreement, 'encryptForServer').mockRejectedValueOnce(new Error('no key'));
  expect(await Services.activateOtp(activation).catch(errorRecordOf)).toMatchObject({key: 'general_unknown'});
  expect(requests).toEqual([]);
});

test("an owner is asked for in the name of the customer's first card", async () => {
  const requests = fakeServer(() => ({}));
  setFirstOwnCardSource(() => '6037');
  await Services.getCustomerInfo({depositNumber: '1'});
  setFirstOwnCardSource(() => undefined);
  expect(requests[0]!.body).toBe('{"depositNumber":"1","sourcePan":"6037"}');
});

test('a logout ends the session that the app holds', async () => {
  const requests = fakeServer(() => ({}));
  GlobalStore.set({key: 'isTemporarySession', value: true});
  const logout = Services.logout();
  expect([SessionManager.hasSession(), SessionManager.isTemporarySession()]).toEqual([false, false]);
  await logout;
  expect(requests[0]!.headers.Cookie).toBe('id=1');
});
