/*
 * Shows the statement of one deposit. A single `pages` object links the parts: the view lists its
 * rows, the filter changes its query, and the download reads that query when pressed.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {openFilter} from './openFilter';
import {generatePDF} from './PdfUtils';
import {pagesOfDeposit} from './statementPages';
import {StatementView} from './StatementView';

interface DepositTransactionsProps {
  depositNumber: string;
  currency?: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DepositTransactionsScreen': DepositTransactionsProps;
  }
}

/** The statement of one of the customer's deposits. */
export class DepositTransactionsScreen extends BaseScreen<DepositTransactionsProps> {
  /**
   * Held in a field so that every drawing gets the same object; one made in `render` would start
   * afresh each time.
   */
  private readonly pages = pagesOfDeposit(this.props.depositNumber);

  override render() {
    // `currency` isn't drawn here; it goes to the filter and the PDF.
    const {depositNumber, currency} = this.props;
    return (
      <StatementView
        title={i18n('accountInfoScreen.depositTransactions')}
        pages={this.pages}
        number={depositNumber}
        sharedNumber={depositNumber}
        balance="always"
        depositNumber={depositNumber}
        onFilterPress={() => openFilter(this, this.pages, currency)}
        onDownloadPress={() => generatePDF({...this.pages.state.query, depositNumber}, currency)}
      />
    );
  }
}
