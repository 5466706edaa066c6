import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {Services} from '../../../server/Services';
import {ServiceError} from '../../../server/ServiceError';
import {GlobalStore} from '../../../store/GlobalStore';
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
const pay = async () => (await payService(service, payment, undefined)).info;

beforeEach(() => GlobalStore.reset());

test.each<[string, unknown, object]>([
  ['says little', {}, {...known, outputParameters: []}],
  [
    'is partly nonsense',
    {amount: 'much', payDate: 'never', switchResponseRRN: 7, outputParameters: [{title: 'Code'}, {value: 5}]},
    {...known, switchResponseRRN: '7', outputParameters: [{title: '', foreignTitle: '', value: '5'}]},
  ],
])('a payment whose answer %s has a receipt', async (_what, data, receipt) => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer(data));
  expect(await pay()).toEqual({...receipt, payDate: expect.any(Number) as number});
});

test('an answer that is no record says nothing of the money', async () => {
  jest.spyOn(Services, 'paymentServicesPayment').mockReturnValue(answer('ok'));
  expect(await pay().catch((error: ServiceError) => error.isOutcomeUnknown)).toBe(true);
});

test('what was paid before has a receipt only if an attempt without an answer may have paid it', async () => {
  const refusal = new ServiceError({data: {error: {key: 'duplicate_entity_error'}}});
  const lost = new ServiceError({data: {error: {key: 'network_error'}}}, true);
  const bank = jest.spyOn(Services, 'paymentServicesPayment').mockRejectedValue(refusal);
  const fine = {...service};
  expect(await payService(fine, payment, undefined)).toEqual({});
  bank.mockRejectedValueOnce(lost);
  await expect(payService(fine, payment, undefined)).rejects.toBe(lost);
  expect(await payService(fine, payment, undefined)).toEqual({info: known});
});

test('a service is called what the list calls it, and isn’t paid without an amount', async () => {
  const preview = jest.spyOn(Services, 'getPaymentPreview').mockReturnValue(answer({amount: 5}));
  const {title, foreignTitle} = library;
  const confirmData = {title, foreignTitle, amount: 5, currency: ''};
  expect(await previewService(library)).toMatchObject({confirmData});
  preview.mockReturnValue(answer({title: 'Library'}));
  await expect(previewService(library)).rejects.toBeInstanceOf(ServiceError);
});
