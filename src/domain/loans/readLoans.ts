import type {LoanDetails, LoanRecord} from '../../server/services/loans';
import {filled} from '../../util/readers';

/** A loan without a number can be neither paid nor asked about: it takes no other with it. */
export const readLoans = (loans: readonly LoanRecord[]): LoanRecord[] =>
  loans
    .filter(({loanNumber}) => filled(loanNumber) !== undefined)
    .map(loan => ({...loan, currency: filled(loan.currency)}));

/** The bank leaves out the instalments of a loan that has none. */
export const readLoanDetails = (details: LoanDetails): LoanDetails => ({
  ...details,
  currency: filled(details.currency),
  rows: Array.isArray(details.rows) ? details.rows : [],
});
