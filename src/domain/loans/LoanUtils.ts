import {getChangesUnderWay} from '../../server/changesUnderWay';
import {Services} from '../../server/Services';
import type {LoanDetails, LoanRecord} from '../../server/services/loans';
import {LOAN} from '../../store/constants/payments';
import {GlobalStore} from '../../store/GlobalStore';
import {readLoanDetails} from './readLoans';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** The details of loans, by loan number. */
    loanObjects: Readonly<Record<string, LoanDetails | undefined>>;
  }
}

/** The number of instalments on a page. */
export const PAGE_LENGTH = 10;

const known = () => GlobalStore.get(LOAN.LOAN_OBJECTS) ?? {};

const keep = (loanNumber: string, details?: LoanDetails): void => {
  GlobalStore.set({key: LOAN.LOAN_OBJECTS, value: {...known(), [loanNumber]: details}});
};

const load = async (loanNumber: string, length: number): Promise<LoanDetails> => {
  const changes = getChangesUnderWay();
  const {data} = await Services.loanDetails({loanNumber, offset: 0, length});
  const details = readLoanDetails(data);
  // If something was changed at the bank during the request, the details may be outdated: don't cache them.
  if (changes === getChangesUnderWay()) keep(loanNumber, details);
  return details;
};

/** The details of a loan with the first page of its instalments, from the cache if they are there. */
const getLoanDetails = async (loanNumber: string): Promise<LoanDetails> =>
  known()[loanNumber] ?? load(loanNumber, PAGE_LENGTH);

/** More than any loan has. */
const ALL_INSTALMENTS = 1000;

/** The details of a loan with all its instalments. The bank may not say how many there are (`payCount`). */
const getWholeLoan = async ({loanNumber, payCount}: LoanRecord): Promise<LoanDetails> => {
  const details = known()[loanNumber];
  const isWhole = details?.rows.length === (payCount ?? details?.totalRecordCount);
  return details && isWhole ? details : load(loanNumber, payCount || ALL_INSTALMENTS);
};

/** Updates the cached details, if there are any. */
const changeAutomaticDeposit = (loanNumber: string, automaticPaymentDepositNumber: string): void => {
  const details = known()[loanNumber];
  if (details) keep(loanNumber, {...details, automaticPaymentDepositNumber});
};

/** The cached details of the customer's loans, and what pays them at the bank. */
export const LoanUtils = {
  getLoanDetails,
  getWholeLoan,
  /** Call when the loan has changed: its details are loaded again next time. */
  removeLoanObject: (loanNumber: string): void => keep(loanNumber),
  changeAutomaticDeposit,
  forgetAll: (): void => void GlobalStore.set({key: LOAN.LOAN_OBJECTS, value: {}}),
  loanCardPreview: Services.loanCardPreview,
  loanDepositPreview: Services.loanDepositPreview,
  loadCardPay: Services.loanCardPay,
  loadDepositPay: Services.loanDepositPay,
};
