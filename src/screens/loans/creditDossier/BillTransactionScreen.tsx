import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {Pages} from '../../../core/Pages';
import {Services} from '../../../server/Services';
import type {CreditBillRecord, CreditTransactionRecord} from '../../../server/services/creditBills';
import {sentAmount} from '../../../util/amounts';
import {transactionsIn} from './readDossiers';
import {firstMomentOf, lastMomentOf} from './billFilter';
import {BillTransactions} from './BillTransactions';
import type {TransactionFilter} from './TransactionListFilter';
import {number} from '../../../util/readers';
import {requireAnswer} from '../../../server/errors';

interface BillTransactionProps {
  billItem: CreditBillRecord;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillTransactionScreen': BillTransactionProps;
  }
}

/** The transactions of one statement of a credit card. */
export class BillTransactionScreen extends BaseScreen<BillTransactionProps> {
  private readonly pages = new Pages<CreditTransactionRecord, TransactionFilter>({
    query: {},
    load: async ({offset, length, fromDate, toDate, fromAmount, toAmount}) => {
      const {billId, currency} = this.props.billItem;
      const {data} = await Services.billTransactionList({
        offset,
        length,
        billId,
        fromDate: firstMomentOf(fromDate),
        toDate: lastMomentOf(toDate),
        fromAmount: sentAmount(fromAmount),
        toAmount: sentAmount(toAmount),
      });
      const rows = requireAnswer(transactionsIn(currency)(data.transactions));
      return {rows, total: number(data.totalRecord)};
    },
  });

  override render() {
    return (
      <BillTransactions
        bill={this.props.billItem}
        pages={this.pages}
        onFilter={() => this.navigateTo('kolva-mobileApp.TransactionListFilter', filterOf(this.pages))}
      />
    );
  }
}
