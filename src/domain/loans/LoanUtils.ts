import {Services} from '../../server/Services';
import type {LoanDetails, LoanRecord} from '../../server/services/loans';
import {readLoanDetails} from './readLoans';

/** The number of instalments on a page. */
export const PAGE_LENGTH = 10;

/** More than any loan has. */
const ALL_INSTALMENTS = 1000;

const load = async (loanNumber: string, length: number): Promise<LoanDetails> =>
  readLoanDetails((await Services.loanDetails({loanNumber, offset: 0, length})).data);

/**
 * What is owed on a loan, and what pays it, at the bank. Details aren't kept: a loan may be paid on another device, or by
 * the bank itself, and must not be paid twice.
 */
export const LoanUtils = {
  /** With the first page of its instalments. */
  getLoanDetails: (loanNumber: string): Promise<LoanDetails> => load(loanNumber, PAGE_LENGTH),
  /** With all its instalments. The bank may not say how many there are (`payCount`). */
  getWholeLoan: ({loanNumber, payCount}: LoanRecord): Promise<LoanDetails> =>
    load(loanNumber, payCount || ALL_INSTALMENTS),
  loanCardPreview: Services.loanCardPreview,
  loanDepositPreview: Services.loanDepositPreview,
  loadCardPay: Services.loanCardPay,
  loadDepositPay: Services.loanDepositPay,
};
