/*
 * Runs `inquireCheque` against a fake server: what it keeps of a faulty answer, which errors mean
 * that a cheque has yet to be issued, and when it gives up early. An inquiry takes two requests,
 * the reasons first and then the cheque.
 */
import {fakeServer, refuse, type Behaviour} from '../../../server/testing/fakeServer';
import {GlobalStore} from '../../../store/GlobalStore';
import {inquireCheque} from './inquireCheque';

jest.mock('../../../platform/http');

const SAYAD_ID = '5120440077530010';
/**
 * One code is a number on purpose: it is read as the text "7", by which the cheque's `reasonCode`
 * finds "Salary".
 */
const REASONS = [
  {code: 'R1', description: 'Rent'},
  {code: 7, description: 'Salary'},
];

/**
 * Serves both requests and tells them apart by the url, so a test describes only the cheque's
 * answer unless the reasons matter to it.
 */
const answer =
  (inquiry: Behaviour, reasons: unknown = REASONS): Behaviour =>
  request =>
    request.url.includes('reasons') ? {body: {reasons}} : inquiry(request);

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
});

test('what the bank has left out or got wrong is no part of a cheque', async () => {
  const receivers = [{name: 'Sara', lastActionDate: 0}, null, {name: 'Navid', nationalId: 12}];
  // "much" is no number, and the number 0 means unknown, so those values vanish. The text "0"
  // stays, and the IBAN loses its "IR".
  const data = {
    amount: 'much',
    dueDate: 0,
    serialNumber: 0,
    seriesNumber: '0',
    reasonCode: '7',
    sourceIban: 'IR12',
    receivers,
  };
  fakeServer(answer(() => ({body: {data}})));
  const {cheque} = await inquireCheque('inquiryChequeByHolder', SAYAD_ID);
  expect(cheque).toEqual({
    sayadId: SAYAD_ID,
    seriesNumber: '0',
    reasonCode: '7',
    reason: 'Salary',
    sourceIban: '12',
    receivers: [{name: 'Sara'}, {name: 'Navid', nationalId: '12'}],
  });
});

// The key decides, not the status: `invalid_sayad_code_error` counts the same with 400 and 503.
// `illegal_request_error` doesn't match the pattern of keys and counts because it has a text under
// `exceptions.payCheque`. The last row shows that only the issuer's inquiry reads errors this way.
test.each([
  ['inquiryChequeByIssuer', 'invalid_sayad_code_error', 400, 'yet to be issued'],
  ['inquiryChequeByIssuer', 'invalid_sayad_code_error', 503, 'yet to be issued'],
  ['inquiryChequeByIssuer', 'illegal_request_error', 400, 'yet to be issued'],
  ['inquiryChequeByIssuer', 'duplicate_entity_error', 400, 'duplicate_entity_error'],
  ['inquiryChequeByIssuer', 'general_unknown', 500, 'general_unknown'],
  ['inquiryChequeByIssuer', 'service_timeout_error', 400, 'service_timeout_error'],
  ['inquiryChequeByIssuer', 'session_expire_error', 401, 'session_expire_error'],
  ['inquiryChequeTransfer', 'invalid_sayad_code_error', 400, 'invalid_sayad_code_error'],
] as const)('%s: after %s (%i) the cheque is %s', async (type, key, status, expected) => {
  fakeServer(answer(() => refuse(key, status)));
  const outcome = await inquireCheque(type, SAYAD_ID).then(
    ({cheque}) => (cheque ? 'known' : 'yet to be issued'),
    (error: Error) => error.message,
  );
  expect(outcome).toBe(expected);
});

test('without a reason to choose from, nobody asks for the cheque', async () => {
  const requests = fakeServer(answer(() => ({body: {data: {}}}), []));
  await expect(inquireCheque('inquiryChequeByIssuer', SAYAD_ID)).rejects.toThrow('general_unknown');
  // The one request is the one for the reasons; the cheque itself was not asked for.
  expect(requests).toHaveLength(1);
});
