/*
 * Owns the paged list of the customer's loans and does the navigation for it. `pages` holds the
 * query and the loaded rows; `LoanList` draws them and reports presses, and the filter screen gets
 * its props from the same object through `filterOf`. Each time the screen is shown the list loads
 * again.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../../core/navigation/statusBar';
import {Pages} from '../../../core/Pages';
import {readLoans} from '../../../domain/loans/readLoans';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {LoanDetails, LoanRecord} from '../../../server/services/loans';
import {LoanList} from './LoanList';
import type {LoanFilter} from './LoanListFilter';
import type {LoanReceiptInfo} from './loanPayment';
import {number} from '../../../util/readers';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanManagement': undefined;
  }
}

/** The customer's loans. */
export class LoanManagement extends BaseScreen {
  /**
   * Belongs to the screen instance, so the filter in use survives a visit to another screen on top
   * of this one. It starts with active loans.
   */
  private readonly pages = new Pages<LoanRecord, LoanFilter>({
    query: {status: 'ACTIVE'},
    // The service takes a list of statuses where the filter has one: 'ACTIVE' is sent as
    // ['ACTIVE'], and without a status `statuses` is undefined. The rest of the request, such as
    // the type, passes unchanged.
    load: async ({status, ...request}) => {
      const {data} = await Services.loanList({...request, statuses: status && [status]});
      return {rows: readLoans(data.contracts), total: number(data.totalRecordCount)};
    },
    // The loan number identifies a row, so it must be unique within the list.
    keyOf: ({loanNumber}) => loanNumber,
  });

  /** Loads again: a loan may have been paid on another screen. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return (
      <LoanList
        pages={this.pages}
        onPayOther={() =>
          this.navigateTo('kolva-mobileApp.LoanPayScreen', {title: i18n('loan.payLoanScreen')})
        }
        onFilter={() => this.navigateTo('kolva-mobileApp.LoanListFilter', filterOf(this.pages))}
        onDetails={this.openDetails}
        onSetAutomaticDeposit={this.openAutomaticDeposit}
        onPaid={this.showReceipt}
      />
    );
  }

  /**
   * An arrow function in a field keeps `this` when `LoanList` calls it later; the same holds for
   * the two below. The details were fetched just before and travel along as a prop.
   */
  private readonly openDetails = (loanItem: LoanRecord, loanDetails: LoanDetails) => {
    this.navigateTo('kolva-mobileApp.LoanDetailScreen', {
      title: i18n('loan.loanDetail'),
      passProps: {loanItem, loanDetails},
    });
  };

  private readonly openAutomaticDeposit = (loanItem: LoanRecord, loanDetails: LoanDetails) => {
    this.navigateTo('kolva-mobileApp.LoanAutomaticPaymentDepositNumberScreen', {
      title: i18n('loan.setAutomaticPaymentDepositNumber'),
      passProps: {loanItem, loanDetails},
    });
  };

  private readonly showReceipt = (receiptInfo: LoanReceiptInfo) => {
    this.navigateTo('kolva-mobileApp.LoanReceiptScreen', {
      title: i18n('loan.payLoan'),
      statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
      passProps: {receiptInfo},
    });
  };
}
