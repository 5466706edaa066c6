/*
 * Shows the statements of the credit line that it was opened with, page by page. One Pages object
 * holds the rows and the filter, and the list, the filter screen and the statement screen all work
 * on it. Rows come from the bank through load; a press on a row opens its transactions, and a loan
 * opens the loan screen with the days of the statement.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../../core/navigation/statusBar';
import {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import type {LoanDetails} from '../../../server/services/loans';
import {billsIn} from './readDossiers';
import {BillList} from './BillList';
import {toSentFilter, type BillFilter} from './billFilter';
import {number} from '../../../util/readers';
import {requireAnswer} from '../../../server/errors';

interface BillListProps {
  creditDossierItem: CreditDossierRecord;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillListScreen': BillListProps;
  }
}

/** The statements of a credit line, one for each cycle. */
export class BillListScreen extends BaseScreen<BillListProps> {
  private readonly pages = new Pages<CreditBillRecord, BillFilter>({
    query: {},
    // Splits the paging values from the filter, so that toSentFilter converts the filter's own
    // fields alone. The paging values and the dossier number are spread after its result and would
    // win over a field of the same name.
    load: async ({offset, length, ...filter}) => {
      const {dossierNumber, currency} = this.props.creditDossierItem;
      const request = {...toSentFilter(filter), offset, length, dossierNumber};
      const {data} = await Services.creditDossierBillList(request);
      return {rows: requireAnswer(billsIn(currency)(data.bills)), total: number(data.totalRecordCount)};
    },
    keyOf: ({billId}) => billId,
  });

  override render() {
    return (
      <BillList
        dossier={this.props.creditDossierItem}
        pages={this.pages}
        onFilter={() => this.navigateTo('kolva-mobileApp.BillListFilter', filterOf(this.pages))}
        onOpen={this.openBill}
        onLoan={this.openLoan}
      />
    );
  }

  /**
   * Hands over the Pages object with the row, because the opened screen follows this statement in
   * the list and has to learn of its changes.
   */
  private readonly openBill = (billItem: CreditBillRecord) => {
    this.navigateTo('kolva-mobileApp.BillTransactionScreen', {
      title: i18n('creditDossier.billDetail'),
      passProps: {billItem, list: this.pages},
    });
  };

  /**
   * The loan has no days of its own here: the first and last day of the statement's cycle become
   * its beginDate and endDate.
   */
  private readonly openLoan = (bill: CreditBillRecord, loanNumber: string, loanDetails: LoanDetails) => {
    this.navigateTo('kolva-mobileApp.LoanDetailScreen', {
      title: i18n('loan.loanDetail'),
      statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
      passProps: {
        loanItem: {loanNumber, beginDate: bill.startCycleDate, endDate: bill.endCycleDate},
        loanDetails,
      },
    });
  };
}
