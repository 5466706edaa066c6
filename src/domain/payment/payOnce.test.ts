/*
 * Checks how payOnce settles a payment whose earlier attempt got no answer. Each test sends
 * attempts for one order object, using senders that reject at once, then looks at whether a later
 * "paid before" error becomes a result or is rethrown. The outcome hangs on what the earlier
 * attempts left behind for that same object, so their order matters.
 */
import {refusalError} from '../../server/errors';
import {GlobalStore} from '../../store/GlobalStore';
import {CardUtils} from '../accounts/CardUtils';
import type {PaymentInfo} from './PaymentInfo';
import {payOnce} from './payOnce';

const from = (depositNumber: string): PaymentInfo => ({paymentSource: 'DEPOSIT', depositNumber, payId: ''});
const refuse = (key: string) => () =>
  Promise.reject(refusalError({data: {error: {key}}, headers: {}, status: 400}));
/**
 * A TypeError is no refusal, so payOnce keeps the attempt as one with an unknown outcome.
 */
const lose = () => Promise.reject(new TypeError('no answer'));

const logIn = () =>
  GlobalStore.multiSet([
    {key: 'loginParams', value: {cif: '7'}},
    {key: 'currentLogin', value: {}},
  ]);

// Open attempts aren't in this store but are kept by order object, so each test also makes its own
// order.
beforeEach(() => GlobalStore.reset());

test.each([
  ['one attempt without an answer it was that one', ['1'], {source: '1', hasDate: true}],
  ['two from one deposit nobody knows which it was', ['1', '1'], {source: '1', hasDate: false}],
  ['two from different deposits nobody knows from where', ['1', '2'], {source: undefined, hasDate: false}],
])('when the bank has carried out the preview before, after %s', async (_, sources, known) => {
  const order = {};
  for (const source of sources) await expect(payOnce(order, from(source), lose)).rejects.toThrow();
  const paid = await payOnce(order, from('3'), refuse('DuplicateTransactionException'));
  expect(paid.answer).toBeUndefined();
  expect({source: paid.source?.value, hasDate: paid.date !== undefined}).toEqual(known);
});

test('an attempt that the bank has refused is not the one that has paid', async () => {
  const order = {};
  await expect(payOnce(order, from('1'), refuse('insufficient_funds'))).rejects.toThrow();
  await expect(payOnce(order, from('1'), refuse('DuplicateTransactionException'))).rejects.toThrow();
});

test('that somebody has paid the same does not make an attempt without an answer successful', async () => {
  const order = {};
  await expect(payOnce(order, from('1'), lose)).rejects.toThrow();
  await expect(payOnce(order, from('1'), refuse('duplicate_entity_error'))).rejects.toThrow();
});

test('whoever logs in next learns nothing of an attempt that was made before', async () => {
  const order = {};
  await expect(payOnce(order, from('1'), lose)).rejects.toThrow();
  // Attempts count only for the login that made them, so the second call finds none and rethrows,
  // although the order is the same.
  logIn();
  await expect(payOnce(order, from('2'), refuse('DuplicateTransactionException'))).rejects.toThrow();
});

test('the expiry of a card is at hand next time only if the bank has taken it', async () => {
  const remember = jest.spyOn(CardUtils, 'updateSavedCardExpireDate').mockReturnValue(undefined);
  jest.spyOn(CardUtils, 'cvv2AndExpDateIsEnable').mockReturnValue(true);
  const card: PaymentInfo = {
    paymentSource: 'CARD',
    pan: '1',
    pin: '2',
    payId: '',
    expireYear: '07',
    expireMonth: '11',
  };
  const order = {};
  await payOnce(order, card, lose).catch(() => undefined);
  // Resolves without an answer because of the lost attempt before it, so the expiry isn't stored.
  // It also clears the open attempts.
  await payOnce(order, card, refuse('DuplicateTransactionException'));
  await payOnce(order, card, refuse('duplicate_entity_error')).catch(() => undefined);
  expect(remember).not.toHaveBeenCalled();
  await payOnce(order, card, () => Promise.resolve({}));
  expect(remember).toHaveBeenCalledWith('1', '07', '11');
});
