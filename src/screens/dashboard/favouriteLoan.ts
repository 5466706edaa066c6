import {LoanUtils} from '../../domain/loans/LoanUtils';
import {readLoans} from '../../domain/loans/readLoans';
import {Services} from '../../server/Services';
import {text} from '../../util/readers';
import type {LoanDetails, LoanRecord} from '../../server/services/loans';

export interface ShownLoan {
  loan: LoanRecord;
  /** With all instalments. */
  details: LoanDetails;
  /** Those among which the customer can choose. */
  loans: LoanRecord[];
}

const MOST_LOANS = 1000;

const saveFavourite = ({loanNumber}: LoanRecord): void =>
  void Services.saveLoanFavorite({loanNumber}).catch(() => undefined);

const withDetails = async (loan: LoanRecord, loans: LoanRecord[]): Promise<ShownLoan> => ({
  loan,
  loans,
  details: await LoanUtils.getWholeLoan(loan),
});

/** If the bank's stored choice can't be loaded, the first loan is shown, but not saved as the new choice. */
const findFavourite = async (loans: LoanRecord[]): Promise<LoanRecord | undefined> => {
  try {
    const {data} = await Services.getLoanFavorite();
    const favourite = loans.find(({loanNumber}) => loanNumber === text(data.loanNumber)) ?? loans[0];
    if (favourite) saveFavourite(favourite);
    return favourite;
  } catch {
    return loans[0];
  }
};

/** The active loan that the customer has chosen to see here; nothing for one without active loans. */
export const loadFavouriteLoan = async (): Promise<ShownLoan | null> => {
  const {data} = await Services.loanList({statuses: ['ACTIVE'], offset: 0, length: MOST_LOANS});
  const loans = readLoans(data.contracts);
  const loan = await findFavourite(loans);
  return loan ? withDetails(loan, loans) : null;
};

export const chooseLoan = (loan: LoanRecord, loans: LoanRecord[]): Promise<ShownLoan> => {
  saveFavourite(loan);
  return withDetails(loan, loans);
};
