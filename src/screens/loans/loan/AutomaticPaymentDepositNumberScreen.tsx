/*
 * Connects a screen name with its props and draws `AutomaticDeposit` from them; of the loan record
 * only the number is passed on.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {AutomaticDeposit} from './AutomaticDeposit';

interface AutomaticDepositProps {
  loanItem: LoanRecord;
  loanDetails: LoanDetails;
}

/**
 * Merges into the shared `Screens` interface, so that TypeScript knows the props for this name. It
 * does nothing at run time.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanAutomaticPaymentDepositNumberScreen': AutomaticDepositProps;
  }
}

/** Chooses the deposit from which the bank collects a loan's instalments by itself. */
export class AutomaticPaymentDepositNumberScreen extends BaseScreen<AutomaticDepositProps> {
  override render() {
    const {loanItem, loanDetails} = this.props;
    return <AutomaticDeposit loanNumber={loanItem.loanNumber} details={loanDetails} />;
  }
}
