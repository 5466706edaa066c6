/*
 * Holds the list of credit lines together with their debts and leads from there to the statements,
 * the filter and the receipt. The Pages and the Debits object live as long as the screen and are
 * passed down to the list. Loading the first page also refreshes the debts, so a refresh of the
 * list on show renews both.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {readDossiers} from './readDossiers';
import type {DossierFilter} from './CreditDossierListFilter';
import {Debits} from './Debits';
import {DossierList} from './DossierList';
import type {DossierReceiptInfo} from './dossierPayment';
import {number} from '../../../util/readers';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CreditDossierManagement': undefined;
  }
}

/** The credit lines behind the customer's credit cards. */
export class CreditDossierManagement extends BaseScreen {
  private readonly debits = new Debits();
  /**
   * Starts with the active credit lines. The filter screen is opened from this same object.
   */
  private readonly pages = new Pages<CreditDossierRecord, DossierFilter>({
    query: {status: 'ACTIVE'},
    // The debts are asked for again with the first page alone: a request with offset 20, say, adds
    // rows and leaves the debts as they are.
    load: async request => {
      // At once: if the list fails, a debt that was paid must not stay either.
      if (request.offset === 0) this.debits.refresh();
      // The request goes out whole, filter and paging values together, without the conversion that
      // the statement list needs.
      const {data} = await Services.creditDossierList(request);
      return {rows: requireAnswer(readDossiers(data.dossiers)), total: number(data.totalRecordCount)};
    },
    keyOf: ({dossierNumber}) => dossierNumber,
  });

  /**
   * The debts belong to this screen, so they are dropped along with it.
   */
  override componentWillUnmount() {
    this.debits.forget();
  }

  /** Loads again: a debt may have been paid on another screen. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return (
      <DossierList
        pages={this.pages}
        debits={this.debits}
        onFilter={() => this.navigateTo('kolva-mobileApp.CreditDossierListFilter', filterOf(this.pages))}
        onBills={this.openBills}
        onPaid={this.showReceipt}
      />
    );
  }

  private readonly openBills = (creditDossierItem: CreditDossierRecord) => {
    this.navigateTo('kolva-mobileApp.BillListScreen', {
      title: i18n('creditDossier.creditDossier'),
      passProps: {creditDossierItem},
    });
  };

  /**
   * Reached once a payment has gone through, with the receipt data that the payment returned.
   */
  private readonly showReceipt = (receiptInfo: DossierReceiptInfo) => {
    this.navigateTo('kolva-mobileApp.CreditDossierReceiptScreen', {
      title: i18n('creditDossier.receipt'),
      isLastScreen: true,
      passProps: {receiptInfo},
    });
  };
}
