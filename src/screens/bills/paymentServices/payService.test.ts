/*
 * Checks what becomes of a service payment for different answers of the bank, with the calls to
 * the server replaced by mocks. A thin or partly unusable answer still gives a receipt, filled up
 * from the preview. An answer that is no record leaves the outcome unknown, and a refusal as a
 * duplicate is no payment. The last test covers the preview that comes before.
 */
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {ServiceError} from '../../../server/ServiceError';
import {GlobalStore} from '../../../store/GlobalStore';
import {payService} from './payService';
import {previewService} from './previewService';
import {serviceReceipt} from './serviceReceipt';

const library = {id: 12, title: 'کتابخانه', foreignTitle: 'Library', inputParameters: []};
const service = {
  selectedPayment: library,
  confirmData: {title: 'کتابخانه', foreignTitle: 'Library', amount: 450_000, currency: 'IRR'},
  inputParameters: {},
};
/**
 * What the preview knew already, and so what a receipt has even if the bank says nothing.
 */
const known = {title: library.title, amount: 450_000, currency: 'IRR'};

const answer = (data: unknown) => Promise.resolve({data} as never);
const payment: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};
const pay = async () => (await payService(service, payment, undefined)).info;

// What one test leaves in the store must not reach the next.
beforeEach(() => GlobalStore.reset());

// In the second case the amount of 0 gives way to the 450,000 of the preview and the number 7
// becomes text. The output parameter without a value is dropped, while the one without a title
// stays.
test.each<[string, unknown, object]>([
  ['says little', {}, {...known, outputParameters: []}],
  [
    'is partly nonsense',
    {amount: 0, payDate: 0, switchResponseRRN: 7, outputParameters: [{title: 'Code'}, {value: 5}]},
    {...known, switchResponseRRN: '7', outputParameters: [{title: '', foreignTitle: '', value: '5'}]},
  ],
])('a payment whose answer %s has a receipt', async (_what, data, receipt) => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer(data));
  expect(await pay()).toEqual({...receipt, payDate: expect.any(Number) as number});
});

test('an answer that is no record says nothing of the money', async () => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer('ok'));
  // The catch turns the error into its flag. Had the payment gone through, its info would be
  // compared with true and the test would fail.
  expect(await pay().catch((error: ServiceError) => error.isOutcomeUnknown)).toBe(true);
});

test('what was paid before is no payment: it may have been somebody else', async () => {
  const refusal = new ServiceError({data: {error: {key: 'duplicate_entity_error'}}});
  jest.spyOn(Services, 'paymentServicesPayment').mockRejectedValue(refusal);
  // This refusal doesn't make payService throw: it returns without info, from which the receipt
  // gets its status of repeated.
  const paid = await payService(service, payment, undefined);
  const {status, outcome, amount} = serviceReceipt({service, earlier: 'statement', ...paid});
  expect([status, amount]).toEqual(['repeated', undefined]);
  expect(outcome).toContain(i18n('exceptions.seenIn.statement'));
});

test('a service is called what the list calls it, and isn’t paid without an amount', async () => {
  // The answer holds an amount and no title, so the titles expected below can only come from the
  // library.
  const preview = jest.spyOn(Services, 'getPaymentPreview').mockReturnValue(answer({amount: 5}));
  const {title, foreignTitle} = library;
  const confirmData = {title, foreignTitle, amount: 5, currency: ''};
  expect(await previewService(library)).toMatchObject({confirmData});
  // Now it is the other way round: there is a title but no amount, and the preview is rejected.
  preview.mockReturnValue(answer({title: 'Library'}));
  await expect(previewService(library)).rejects.toBeInstanceOf(ServiceError);
});
