import {BaseScreen} from '../../../core/BaseScreen';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {LoanFacts} from './LoanFacts';

interface LoanDetailProps {
  loanItem: Pick<LoanRecord, 'loanNumber' | 'beginDate' | 'endDate'>;
  /** Includes the first page of the instalments. */
  loanDetails: LoanDetails;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanDetailScreen': LoanDetailProps;
  }
}

/** One loan: its sums, its instalments, and what is due. */
export class LoanDetailScreen extends BaseScreen<LoanDetailProps> {
  override render() {
    return <LoanFacts loan={this.props.loanItem} details={this.props.loanDetails} />;
  }
}
