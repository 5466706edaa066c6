/*
 * Shows how forgiving the reading of loan details is: an unreadable optional field such as 'much'
 * is dropped, a missing list becomes empty, and an unreadable list throws.
 */
import {readLoanDetails} from './readLoans';

test('an instalment or a sum that lacks something is there all the same', () => {
  const details = {rows: [{unpaid: 5}, {payDate: 1, unpaid: 'much'}], maturedUnpaid: {totalAmount: 7}};
  expect(readLoanDetails(details)).toEqual({
    rows: [{unpaid: 5}, {payDate: 1}],
    maturedUnpaid: {totalAmount: 7},
  });
});

test('instalments that can’t be read are a failure, those that aren’t there are none', () => {
  expect(readLoanDetails({penalty: 3})).toEqual({rows: [], penalty: 3});
  expect(() => readLoanDetails({rows: 'none'})).toThrow();
});
