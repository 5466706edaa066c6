import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {i18n} from '../../i18n/i18n';
import {ChequeDeposits} from './ChequeDeposits';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeManagementScreen': undefined;
  }
}

/** The deposits that cheques can be drawn on. */
export class ChequeManagementScreen extends BaseScreen {
  private readonly pages = new Pages<DepositItem>({
    query: {},
    load: async () => {
      const rows = await new Promise<DepositItem[]>((resolve, reject) =>
        DepositUtils.getFullDepositList(resolve, reject, {depositWithdrawalMethods: ['CHEQUE']}, false),
      );
      return {rows, total: rows.length};
    },
    keyOf: ({depositNumber}) => depositNumber,
  });

  override render() {
    return <ChequeDeposits pages={this.pages} onOpen={this.openBooks} onNewBook={this.askForBook} />;
  }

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
