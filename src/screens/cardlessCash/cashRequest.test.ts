/*
 * Checks which faults requestFaults finds in an order, with one row for each case and at most one
 * fault expected in each.
 */
import {i18n} from '../../i18n/i18n';
import {requestFaults, type CashRequest} from './cashRequest';

const complete: CashRequest = {
  title: 'taxi',
  amount: '1,230,000',
  depositNumber: '1-2',
  mobileNumber: '',
  isForOther: false,
};
const forOther = {...complete, isForOther: true, mobileNumber: '09123456789'};
const MISSING = 'cardlessCash.completeTheFormError';
const AMOUNT = 'cardlessCash.completeTheFormAmountError';
const MOBILE = 'cardlessCash.mobileNumberInvalid';

// The rows with the amount 1 show which fault goes first: while the deposit or the receiver is
// missing, only that is told, though so small an amount would otherwise be a fault too.
test.each([
  ['cash for oneself', complete, {}],
  ['the smallest note', {...complete, amount: '10,000'}, {}],
  ['cash for another', forOther, {}],
  ['no notes for the amount', {...complete, amount: '15,000'}, {amount: AMOUNT}],
  ['less than a note', {...complete, amount: '9,000'}, {amount: AMOUNT}],
  ['nothing', {...complete, amount: '0'}, {amount: AMOUNT}],
  [
    'no deposit, whatever the amount',
    {...complete, amount: '1', depositNumber: ''},
    {depositNumber: MISSING},
  ],
  ['nobody to take it', {...forOther, mobileNumber: '', amount: '1'}, {mobileNumber: MISSING}],
  ['a digit too few', {...forOther, mobileNumber: '0912345678'}, {mobileNumber: MOBILE}],
] as const)('%s', (_name, request, faults) => {
  // Entries without a fault are dropped, so a field that is named with undefined counts as
  // correct.
  const told = Object.entries(requestFaults(request, 'IRR')).filter(([, fault]) => fault);
  expect(told).toEqual(Object.entries(faults).map(([name, key]) => [name, i18n(key)]));
});
