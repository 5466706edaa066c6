import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {knownDeposits, loadDeposits} from '../../domain/accounts/loadDeposits';
import {i18n} from '../../i18n/i18n';
import {ChequeDeposits} from './ChequeDeposits';

interface ChequeManagementProps {
  /** True to look for cheques from others, false for the customer's own cheque books. */
  forTransferred?: boolean;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeManagementScreen': ChequeManagementProps;
  }
}

/** The deposits that cheques can be drawn on, or all into which they can be paid. */
export class ChequeManagementScreen extends BaseScreen<ChequeManagementProps> {
  private isFirstLoad = true;
  private readonly pages = new Pages<DepositItem>({
    query: {},
    load: async () => {
      const rows = this.props.forTransferred
        ? await this.allDeposits()
        : await loadDeposits({depositWithdrawalMethods: ['CHEQUE']}, false);
      return {rows, total: rows.length};
    },
    keyOf: ({depositNumber}) => depositNumber,
  });

  override render() {
    return this.props.forTransferred ? (
      <ChequeDeposits pages={this.pages} onOpen={this.openTransferred} />
    ) : (
      <ChequeDeposits pages={this.pages} onOpen={this.openBooks} onNewBook={this.askForBook} />
    );
  }

  /** Whoever loads the list again wants the present balances, not those in memory. */
  private allDeposits(): Promise<DepositItem[]> {
    const isFirst = this.isFirstLoad;
    this.isFirstLoad = false;
    return isFirst ? knownDeposits() : loadDeposits({}, true);
  }

  private readonly openTransferred = ({depositNumber}: DepositItem) => {
    this.navigateTo('kolva-mobileApp.TransferredSheetsToDeposit', {
      title: i18n('cheque.transferredCheques'),
      passProps: {depositNumber},
    });
  };

  private readonly openBooks = ({depositNumber}: DepositItem) => {
    this.navigateTo('kolva-mobileApp.ChequeBooks', {
      title: i18n('cheque.chequeManagement'),
      passProps: {depositNumber},
    });
  };

  private readonly askForBook = () => {
    this.navigateTo('kolva-mobileApp.RegisterNewBook', {
      title: i18n('cheque.RegisterNewBook'),
      passProps: {deposits: [...this.pages.state.rows]},
    });
  };
}
