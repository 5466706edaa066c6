import {act, renderHook} from '@testing-library/react';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showAlert} from '../../core/overlays/show';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {ServiceError} from '../../server/ServiceError';
import {usePaymentForm} from './usePaymentForm';

jest.mock('../../core/overlays/show');

const PAYMENT: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};

test('whose sheet has closed with the session still reads that the payment may have been made', async () => {
  const lost = new ServiceError({data: {error: {key: 'general_unknown'}}}, true);
  lost.isOutcomeUnknown = true;
  const sheet = {isClosing: () => true, showLoading: jest.fn(), hideLoading: jest.fn(), tell: jest.fn()};
  const step = {
    payment: {onDoPayment: () => Promise.reject(lost)},
    sheet: sheet as unknown as OpenModal,
  };
  const {result} = renderHook(() =>
    usePaymentForm(step, {first: {}, check: () => ({}), toPayment: () => PAYMENT}),
  );
  await act(() => result.current.form.send());
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(sheet.tell).not.toHaveBeenCalled();
});
