/*
 * Follows one draft through three forms that ask for different fields: each gets and changes only
 * what it shows.
 */
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {keepTyped, typedBefore} from './paymentDraft';

const deposit: PaymentOptions = {payIdStatus: 'OPTIONAL', showSourceComment: true};
const card: PaymentOptions = {payIdStatus: 'REQUIRED'};
const ach: PaymentOptions = {showSourceComment: true};

test('notes and payment ID wait for the next form that shows them; no other form sends them unseen', () => {
  const draft = {};
  keepTyped(deposit, draft, {payId: '17', reason: '', sourceComment: 'Rent', destinationComment: ''});
  expect(typedBefore(ach, draft)).toEqual({sourceComment: 'Rent'});
  // What a form doesn't show is empty in it.
  keepTyped(ach, draft, {payId: '', sourceComment: 'Rent for May'});
  // The empty `payId` of the form before was filtered out, so '17' is still there. The note stays
  // behind in the draft, as this form doesn't show it.
  expect(typedBefore(card, draft)).toEqual({payId: '17'});
  keepTyped(card, draft, {payId: '18'});
  expect(typedBefore(deposit, draft)).toEqual({payId: '18', sourceComment: 'Rent for May'});
});
