import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {Services} from '../../../server/Services';
import {ServiceError} from '../../../server/ServiceError';
import {payService} from './payService';
import {previewService} from './previewService';

const library = {id: 12, title: 'کتابخانه', foreignTitle: 'Library', inputParameters: []};
const service = {
  selectedPayment: library,
  confirmData: {title: 'کتابخانه', foreignTitle: 'Library', amount: 450_000, currency: 'IRR'},
  inputParameters: {},
};
const known = {title: library.title, amount: 450_000, currency: 'IRR'};

const answer = (data: unknown) => Promise.resolve({data} as never);
const payment: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};
const pay = async (unheard?: PaymentInfo) => (await payService(service, payment, undefined, unheard)).info;

test.each<[string, unknown, object]>([
  ['says little', {}, {...known, outputParameters: []}],
  [
    'is partly nonsense',
    {amount: 'much', payDate: 'never', switchResponseRRN: 7, outputParameters: [{title: 'Code'}, {value: 5}]},
    {...known, switchResponseRRN: '7', outputParameters: [{title: '', foreignTitle: '', value: '5'}]},
  ],
])('a payment whose answer %s has a receipt', async (_what, data, receipt) => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer(data));
  expect(await pay()).toEqual(receipt);
});

test('an answer that is no record says nothing of the money', async () => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer('ok'));
  expect(await pay().catch((error: ServiceError) => error.isOutcomeUnknown)).toBe(true);
});

test('only what was paid before has no receipt of its own', async () => {
  const refusal = new ServiceError({data: {error: {key: 'duplicate_entity_error'}}});
  jest.spyOn(Services, 'paymentServicesPayment').mockRejectedValue(refusal);
  expect(await pay()).toBeUndefined();
  // The answer to the payment that did it was lost.
  expect(await pay(payment)).toEqual(known);
});

test('a service is called what the list calls it, and isn’t paid without an amount', async () => {
  const preview = jest.spyOn(Services, 'getPaymentPreview').mockReturnValue(answer({amount: 5}));
  const {title, foreignTitle} = library;
  const confirmData = {title, foreignTitle, amount: 5, currency: ''};
  expect(await previewService(library)).toMatchObject({confirmData});
  preview.mockReturnValue(answer({title: 'Library'}));
  await expect(previewService(library)).rejects.toBeInstanceOf(ServiceError);
});
