/*
 * Mounts the hook alone, warns twice and unmounts it, to see that the alert waits for the leaving
 * and comes only if a warning still stands then.
 */
import {act, renderHook} from '@testing-library/react';
import {showAlert} from '../../core/overlays/show';
import {useUnheardPayment} from './useUnheardPayment';

jest.mock('../../core/overlays/show');

test.each([
  ['who leaves reads it once more', 'It may have been made.', 1],
  ['who has paid since does not', undefined, 0],
])('a payment may have been made: %s', (_name, last, alerts) => {
  // Both rows share this mock: an alert of the first would count in the second.
  jest.mocked(showAlert).mockClear();
  const {result, unmount} = renderHook(useUnheardPayment);
  act(() => result.current.warn('It may have been made.'));
  act(() => result.current.warn(last));
  expect(showAlert).not.toHaveBeenCalled();
  unmount();
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});
