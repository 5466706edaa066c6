/*
 * Checks that sendPayment stores a card's expiry only after the send function has resolved.
 */
import {CardUtils} from '../accounts/CardUtils';
import type {PaymentInfo} from './PaymentInfo';
import {sendPayment} from './sendPayment';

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
  // The rejection leaves sendPayment before rememberExpiry runs. With the expiry fields disabled
  // nothing would be stored either, hence the mocked true above.
  await sendPayment(card, () => Promise.reject(new Error('refused'))).catch(() => undefined);
  expect(remember).not.toHaveBeenCalled();
  await sendPayment(card, () => Promise.resolve({}));
  expect(remember).toHaveBeenCalledWith('1', '07', '11');
});
