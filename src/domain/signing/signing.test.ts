/*
 * Covers signing from the request to the stored state: making a signature, counting refusals,
 * replacing or removing the certificate, and reading a pushed operation. The signing component is
 * a mock, the bank is a fake server, and the code between them is real. Refusals and the
 * certificate type live in the platform storage, which outlasts a single test, so the cases that
 * depend on it first clear it or write their own value.
 */
import {biometrics, BiometricFailure} from '../../platform/biometrics';
import {signingSdk} from '../../platform/signing';
import {device} from '../../platform/device';
import {platformStorage} from '../../platform/storage';
import {sendChange} from '../../server/changesUnderWay';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {ServiceError} from '../../server/ServiceError';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {GlobalStore} from '../../store/GlobalStore';
import {PkcsUtils, type SigningRequest} from './PkcsUtils';
import {deactivateDigitalSignature} from './pushed/deactivateDigitalSignature';
import {RequestDigitalSignatureModel} from './pushed/RequestDigitalSignatureModel';
import {heedRefusal, isCertificateRefused} from './refusals';
import {SignatureSdk} from './SignatureSdk';
import {getSigningMessage} from './SigningFailure';

jest.mock('../../platform/http');
// `SignatureSdk` copies these functions into itself when it is loaded. Change their behaviour
// through the mock functions; putting a new function on `signingSdk` later wouldn't reach the
// copies.
jest.mock('../../platform/signing', () => ({
  signingSdk: {
    certificateIsExist: jest.fn(),
    enroll: jest.fn(),
    signPKCS7: jest.fn(),
    getPublicKey: jest.fn(),
    logOut: jest.fn(),
  },
}));

const sdk = jest.mocked(signingSdk);
const authenticate = jest.spyOn(biometrics, 'authenticate');

beforeEach(() => {
  // The two languages differ, so a text that falls back to the default language can be told from
  // one in the current language.
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'defaultLocale', value: 'fa_ir'},
  ]);
  // Resetting also clears the recorded calls, which later tests count for `logOut` and
  // `authenticate`.
  sdk.certificateIsExist.mockReset().mockResolvedValue(true);
  sdk.signPKCS7.mockReset().mockImplementation(text => Promise.resolve(`signed ${text}`));
  sdk.getPublicKey.mockResolvedValue('own key');
  sdk.logOut.mockReset().mockResolvedValue(true);
  authenticate.mockReset().mockResolvedValue();
  // Signing is refused on iOS before anything else happens. Setting the platform for each test
  // also undoes the one case that switches it.
  jest.replaceProperty(device, 'platformName', 'android');
});

describe('signing an operation', () => {
  const login = {requestBody: {serviceName: 'LOGIN'}} as const;
  const serve = () => fakeServer(() => ({body: {digitalSignatureInfo: {rawData: 'from the bank'}}}));

  // The last two columns are the expected numbers of requests to the bank and of prompts to the
  // owner. The first row has both a request body and raw data: the data wins, so the bank isn't
  // asked.
  it.each<[string, SigningRequest, string, number, number]>([
    ['given data, and asks the bank nothing', {...login, rawData: 'given'}, 'signed given', 0, 0],
    ['the data of the bank', login, 'signed from the bank', 1, 0],
    ['for its owner only', {rawData: 'given', useDeviceCredential: true}, 'signed given', 0, 1],
  ])('signs %s', async (_, request, signature, asked, prompts) => {
    const requests = serve();
    await expect(PkcsUtils.doActionWithDigitalSignature(request)).resolves.toBe(signature);
    expect([requests.length, authenticate.mock.calls.length]).toEqual([asked, prompts]);
  });

  const fail = () => Promise.reject(new Error('no'));
  // The name of the failure decides the code: "FingerprintScannerNotEnrolled" means a phone
  // without a lock and gives `deviceCredentialFailed`, while "UserCancel" gives
  // `authenticationFailed`.
  const refuseOwner = (name: BiometricFailure['name']) => () =>
    authenticate.mockRejectedValue(new BiometricFailure(name, 'Fingerprint'));

  // The empty request in the first row has neither data nor a body to send, so it ends in the same
  // code as a refusal by the bank or an answer without signature data.
  it.each<[string, () => unknown, SigningRequest]>([
    ['generateRawDataServiceError', () => undefined, {}],
    ['generateRawDataServiceError', () => fakeServer(() => refuse('permission_error')), login],
    ['generateRawDataServiceError', () => fakeServer(() => ({body: {}})), login],
    ['noCertificate', () => sdk.certificateIsExist.mockImplementation(fail), {rawData: 'x'}],
    ['deviceCredentialFailed', refuseOwner('FingerprintScannerNotEnrolled'), {rawData: 'x'}],
    ['authenticationFailed', refuseOwner('UserCancel'), {rawData: 'x'}],
    ['unavailable', () => jest.replaceProperty(device, 'platformName', 'ios'), login],
    ['signError', () => sdk.signPKCS7.mockImplementation(fail), {rawData: 'x'}],
  ])('fails with %s', async (code, arrange, request) => {
    // The working server comes first, since a row may put a failing one in its place.
    serve();
    arrange();
    // Every row asks for the owner's proof, so that the check below can show which failures come
    // before the prompt.
    const signing = PkcsUtils.doActionWithDigitalSignature({...request, useDeviceCredential: true});
    await expect(signing).rejects.toMatchObject({code});
    if (['noCertificate', 'unavailable'].includes(code)) expect(authenticate).not.toHaveBeenCalled();
  });

  // The session error has to leave the signing code unchanged. Turned into a `SigningFailure` like
  // the other errors, it would no longer say that the session had ended.
  test('for a payment that the end of the session has kept from the bank, it was not made', async () => {
    GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
    fakeServer(() => refuse('session_expire_error'));
    const payment = sendChange(() => PkcsUtils.doActionWithDigitalSignature(login));
    await expect(payment).rejects.toMatchObject({isNotDone: true});
    // The setup before each test doesn't remove the login, so it is cleared here.
    clearUserDataFromGlobalStore();
  });

  test('a code of the component that no text knows gets the general one', () => {
    // Without an error there is no code to look up, which leads to the general text.
    const general = getSigningMessage(undefined);
    expect(general).toContain('contact support');
    expect(getSigningMessage({code: 'E_17'})).toBe(general);
    expect(getSigningMessage({code: 'noCertificate'})).not.toBe(general);
  });
});

const REFUSED = 'digital_signature_error';

// Each pair is one answer of the bank, in order; an empty key stands for an accepted signature.
// Two different operations reach the limit of 2. The same operation twice stays at 1, because the
// names are kept as a set, and an acceptance between "a" and "c" empties the list, which leaves 1
// as well.
it.each<[string, [key: string, operation: string][], boolean]>([
  ['has refused once', [[REFUSED, 'a']], false],
  [
    'has refused twice',
    [
      [REFUSED, 'a'],
      [REFUSED, 'b'],
    ],
    true,
  ],
  [
    'has refused twice for the same operation',
    [
      [REFUSED, 'a'],
      [REFUSED, 'a'],
    ],
    false,
  ],
  [
    'has accepted in between',
    [
      [REFUSED, 'a'],
      ['', 'b'],
      [REFUSED, 'c'],
    ],
    false,
  ],
  [
    'has not judged',
    [
      ['general_unknown', 'a'],
      ['general_unknown', 'b'],
    ],
    false,
  ],
])('a certificate that the bank %s: %j; has to be replaced: %s', async (_, answers, isRefused) => {
  await platformStorage.clear();
  for (const [key, operation] of answers) {
    const error = new ServiceError({data: {error: {key}}});
    // `heedRefusal` passes every failure on, so it is swallowed here; what counts is the stored
    // list. The answers go one after another because each refusal adds to the list left by the one
    // before.
    await heedRefusal(key ? Promise.reject(error) : Promise.resolve(), operation).catch(() => undefined);
  }
  expect(await isCertificateRefused()).toBe(isRefused);
  // Enrolling forgets the refusals, which were about the earlier certificate.
  await SignatureSdk.enroll(true);
  expect(await isCertificateRefused()).toBe(false);
});

it.each([
  ['logged in', true, 'after_login'],
  ['new', false, null],
])('while somebody %s gets a certificate, the phone may end the app', async (_, isLogin, stored) => {
  // Left over from an earlier certificate: it must be gone by the time the new one is requested.
  await SignatureSdk.keepCertificate('unused');
  let known: unknown;
  // Reads the storage while the component's screens would be open, which is what the app would
  // find if the phone ended it there.
  sdk.enroll.mockImplementationOnce(async () => {
    known = await platformStorage.getItem('digitalSigningCertificateType');
    return 'enrolled';
  });
  await SignatureSdk.enroll(isLogin);
  expect(known).toBe(stored);
});

it.each<[string, unknown, boolean]>([
  ['with another key', 'new key', true],
  ['with the valid key', 'own key', false],
  ['when the bank names no key', '', false],
  ['when the message is damaged', undefined, false],
])('a certificate %s goes: %s -> %s', async (_, key, goes) => {
  // The stored type shows afterwards whether the certificate was kept. An empty or missing key
  // returns before any comparison, so a damaged message can't remove a certificate.
  await SignatureSdk.keepCertificate('after_login');
  await expect(deactivateDigitalSignature(key)).resolves.toBe(goes);
  expect(sdk.logOut).toHaveBeenCalledTimes(goes ? 1 : 0);
  expect(await platformStorage.getItem('digitalSigningCertificateType')).toBe(goes ? null : 'after_login');
});

// The owner's name has no English text, so the default language supplies "fa". The bank's
// "bill_payment_id" becomes `BILL_ID` whatever its case. The last two entries have no key and say
// nothing apart from a type, so they are dropped and the operation stays readable.
test('a pushed operation in the words of the app and the language of the customer', () => {
  expect(
    RequestDigitalSignatureModel.create({
      serviceType: 'SATNA',
      sourceType: 'bill_payment_id',
      sourceValue: '12',
      destinationType: 'IBAN',
      destinationValue: null,
      destinationName: {AR_SA: 'ar', FA_IR: 'fa'},
      additionalData: [
        {key: {EN_US: 'Note', fa_ir: 'شرح'}, value: 'Rent', type: ''},
        {key: 'To', value: 'Ali', type: null},
        {key: 'without a value', type: 'TEXT'},
        {key: null, value: '', type: 'TEXT'},
        null,
      ],
    }),
  ).toMatchObject({
    type: 'RTGS_TRANSFER',
    source: {type: 'BILL_ID', value: '12'},
    destination: {name: 'fa'},
    amount: '0',
    additionalData: [
      {key: 'Note', value: 'Rent', type: undefined},
      {key: 'To', value: 'Ali', type: undefined},
      {key: 'without a value', value: '', type: 'TEXT'},
    ],
    isReadable: true,
  });
  // Unlike the types of details, the type of the operation isn't recognised in lower case.
  expect(RequestDigitalSignatureModel.create({serviceType: 'satna', additionalData: 'x'})).toMatchObject({
    type: undefined,
    additionalData: [],
  });
});

// An operation is readable if it says something and nothing in it is lost. "12,500,000" is a
// number, but "12,5" is kept as it came and fails as one. An amount sent as a record falls back to
// "0", yet still makes the operation unreadable, because its content can't be shown. An empty
// record in place of the lines hides nothing, so it does no harm.
test.each([
  ['the kind of the operation alone', {serviceType: 'LOGIN'}, true],
  ['a deposit without its kind', {sourceValue: '0101'}, true],
  ['nothing', {amount: 0, serviceType: 'brand_new'}, false],
  ['an amount of another kind', {sourceValue: '0101', amount: {value: 5}}, false],
  ['an amount that is no number', {sourceValue: '0101', amount: 'much'}, false],
  ['an amount with its thousands separated', {sourceValue: '0101', amount: '12,500,000'}, true],
  ['an amount in Persian digits', {sourceValue: '0101', amount: '۱۲٬۵۰۰٬۰۰۰'}, true],
  ['nothing, in Persian digits', {amount: '۰'}, false],
  ['an amount with a comma elsewhere', {sourceValue: '0101', amount: '12,5'}, false],
  ['a line that the app cannot show', {additionalData: [{key: 'To', value: {name: {first: 'Ali'}}}]}, false],
  ['a line without a label', {serviceType: 'SATNA', additionalData: [{key: null, value: 'To Ali'}]}, false],
  ['a text in the place of a line', {serviceType: 'SATNA', additionalData: ['To Ali: 99,000,000']}, false],
  [
    'one record in the place of the lines',
    {serviceType: 'SATNA', additionalData: {key: 'To', value: 1}},
    false,
  ],
  ['an empty record in the place of the lines', {serviceType: 'SATNA', additionalData: {}}, true],
])('a pushed operation that says %s can be signed: %j -> %s', (_, content, isReadable) => {
  expect(RequestDigitalSignatureModel.create(content)).toMatchObject({isReadable});
});
