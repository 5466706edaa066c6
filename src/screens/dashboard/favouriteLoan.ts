import {Loadable} from '../../core/Loadable';
import {LoanUtils} from '../../domain/loans/LoanUtils';
import {readLoans} from '../../domain/loans/readLoans';
import {Services} from '../../server/Services';
import {text} from '../../util/readers';
import type {LoanDetails, LoanRecord} from '../../server/services/loans';
import {UnsavedChoice} from './UnsavedChoice';

export interface ShownLoan {
  loan: LoanRecord;
  /** With all instalments. Absent until they are loaded: another loan can be chosen meanwhile, and if that fails. */
  details?: LoanDetails;
  /** Those among which the customer can choose. */
  loans: LoanRecord[];
}

const MOST_LOANS = 1000;

const withDetails = async (shown: ShownLoan): Promise<ShownLoan> => ({
  ...shown,
  details: await LoanUtils.getWholeLoan(shown.loan),
});

/** The active loan that the customer has chosen to see here; null for one without active loans. */
export class FavouriteLoan extends Loadable<ShownLoan | null> {
  private readonly choice = new UnsavedChoice(loanNumber => Services.saveLoanFavorite({loanNumber}));

  readonly start = (): Promise<void> => {
    this.change({data: undefined});
    return this.renew();
  };

  /** What is shown stays until the bank has answered. */
  readonly renew = (): Promise<void> => this.load(showPart => this.find(showPart));

  readonly choose = (loan: LoanRecord, loans: LoanRecord[]): Promise<void> => {
    this.change({data: {loan, loans}});
    this.choice.save(loan.loanNumber);
    return this.load(() => withDetails({loan, loans}));
  };

  private async find(showPart: (part: ShownLoan) => void): Promise<ShownLoan | null> {
    const {data} = await Services.loanList({statuses: ['ACTIVE'], offset: 0, length: MOST_LOANS});
    const loans = readLoans(data.contracts);
    const loan = await this.findFavourite(loans);
    if (!loan) return null;
    if (!this.state.data?.details) showPart({loan, loans});
    return withDetails({loan, loans});
  }

  /** If the bank's stored choice can't be loaded, the first loan is shown, but not saved as the new choice. */
  private async findFavourite(loans: LoanRecord[]): Promise<LoanRecord | undefined> {
    const unsaved = this.choice.resume();
    const chosen = loans.find(({loanNumber}) => loanNumber === unsaved);
    if (chosen) return chosen;
    try {
      const {data} = await Services.getLoanFavorite();
      const favourite = loans.find(({loanNumber}) => loanNumber === text(data.loanNumber)) ?? loans[0];
      if (favourite) this.choice.save(favourite.loanNumber);
      return favourite;
    } catch {
      return loans[0];
    }
  }
}
