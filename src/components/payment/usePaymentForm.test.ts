/*
 * Checks what the customer is told when paying ends in an error of the app instead of an answer:
 * the text of an unknown outcome, and no message of the sheet.
 */
import {act, renderHook, waitFor} from '@testing-library/react';
import type {OpenModal} from '../../core/overlays/modalOptions';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {i18n} from '../../i18n/i18n';
import {usePaymentForm} from './usePaymentForm';

const PAYMENT: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};

test('when the app itself fails at an answer, nobody reads that nothing was paid', async () => {
  // Just the four methods that the form hands on to the sheet; the cast below covers the rest of
  // `OpenModal`.
  const sheet = {showLoading: jest.fn(), hideLoading: jest.fn(), tell: jest.fn(), setUnread: jest.fn()};
  const warn = jest.fn();
  const step = {
    payment: {onDoPayment: () => Promise.reject(new TypeError('source is undefined'))},
    sheet: sheet as unknown as OpenModal,
    warn,
  };
  const {result} = renderHook(() =>
    usePaymentForm(step, {first: {}, check: () => ({}), toPayment: () => PAYMENT}),
  );
  // `void` drops the promise, so `act` doesn't wait for the payment; `waitFor` does.
  act(() => void result.current.send());
  await waitFor(() => expect(warn).toHaveBeenCalledWith(i18n('exceptions.outcomeUnknown')));
  expect(sheet.tell).not.toHaveBeenCalled();
});
