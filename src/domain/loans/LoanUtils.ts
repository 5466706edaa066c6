import {getActsUnderWay} from '../../server/acting';
import {Services} from '../../server/Services';
import type {LoanDetails, LoanRecord} from '../../server/services/loans';
import {LOAN} from '../../store/constants/payments';
import {GlobalStore} from '../../store/GlobalStore';
import {readLoanDetails} from './readLoans';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** By the numbers of the loans. */
    loanObjects: Readonly<Record<string, LoanDetails | undefined>>;
  }
}

/** Of the instalments. */
export const PAGE_LENGTH = 10;

const known = () => GlobalStore.get(LOAN.LOAN_OBJECTS) ?? {};

const keep = (loanNumber: string, details?: LoanDetails): void => {
  GlobalStore.set({key: LOAN.LOAN_OBJECTS, value: {...known(), [loanNumber]: details}});
};

const load = async (loanNumber: string, length: number): Promise<LoanDetails> => {
  const acts = getActsUnderWay();
  const {data} = await Services.loanDetails({loanNumber, offset: 0, length});
  const details = readLoanDetails(data);
  // The loan may have been paid for meanwhile.
  if (acts === getActsUnderWay()) keep(loanNumber, details);
  return details;
};

/** Everything about a loan, with the first page of its instalments: asked for once, until it has changed. */
const getLoanDetails = async (loanNumber: string): Promise<LoanDetails> =>
  known()[loanNumber] ?? load(loanNumber, PAGE_LENGTH);

/** More than any loan has. */
const ALL_INSTALMENTS = 1000;

/** With every instalment, of which there are `payCount`; the bank may not tell how many. */
const getWholeLoan = async ({loanNumber, payCount}: LoanRecord): Promise<LoanDetails> => {
  const details = known()[loanNumber];
  const isWhole = details?.rows.length === (payCount ?? details?.totalRecordCount);
  return details && isWhole ? details : load(loanNumber, payCount || ALL_INSTALMENTS);
};

/** A loan whose details aren't known stays so. */
const changeAutomaticDeposit = (loanNumber: string, automaticPaymentDepositNumber: string): void => {
  const details = known()[loanNumber];
  if (details) keep(loanNumber, {...details, automaticPaymentDepositNumber});
};

/** What the app remembers of the customer's loans while they look through them. */
export const LoanUtils = {
  getLoanDetails,
  getWholeLoan,
  /** They are asked for anew the next time. */
  removeLoanObject: (loanNumber: string): void => keep(loanNumber),
  changeAutomaticDeposit,
  forgetAll: (): void => void GlobalStore.set({key: LOAN.LOAN_OBJECTS, value: {}}),
};
