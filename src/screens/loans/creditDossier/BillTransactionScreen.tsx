/*
 * Shows one statement with its transactions and keeps the statement in step with the list behind
 * it. Two sources feed the screen: its own Pages object loads the transactions, while the list
 * that it was opened from reports the statement anew. The following starts on mount and stops on
 * unmount.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {Pages} from '../../../core/Pages';
import {Navigation} from '../../../platform/navigation';
import {Services} from '../../../server/Services';
import type {CreditBillRecord, CreditTransactionRecord} from '../../../server/services/creditBills';
import {updateModal} from '../../../store/eventEmitter';
import {sentAmount} from '../../../util/amounts';
import {transactionsIn} from './readDossiers';
import {firstMomentOf, lastMomentOf, type BillFilter} from './billFilter';
import {BillTransactions} from './BillTransactions';
import {showTotalBill} from './totalBill';
import type {TransactionFilter} from './TransactionListFilter';
import {number} from '../../../util/readers';
import {requireAnswer} from '../../../server/errors';

interface BillTransactionProps {
  billItem: CreditBillRecord;
  /** The list that it was opened from. */
  list: Pages<CreditBillRecord, BillFilter>;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillTransactionScreen': BillTransactionProps;
  }
}

/** The transactions of one statement of a credit card. */
export class BillTransactionScreen extends BaseScreen<BillTransactionProps, {bill: CreditBillRecord}> {
  /**
   * Starts with the statement that was passed in and is replaced by take. The load below keeps to
   * the props, for the identifier and the currency of the statement.
   */
  override state = {bill: this.props.billItem};
  private stopFollowing?: () => void;
  private readonly pages = new Pages<CreditTransactionRecord, TransactionFilter>({
    query: {},
    // The filter holds days and typed amounts, so both are converted here. The range runs from the
    // first moment of fromDate to the last moment of toDate; with the same day in both, the whole
    // of that day is covered.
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

  override componentDidMount() {
    this.stopFollowing = this.props.list.follow(this.props.billItem, this.take);
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  /**
   * The total gets a function instead of the statement, so that it can read the newest state while
   * it is open.
   */
  override render() {
    return (
      <BillTransactions
        bill={this.state.bill}
        pages={this.pages}
        onTotal={() => showTotalBill(() => this.state.bill)}
        onFilter={() => this.navigateTo('kolva-mobileApp.TransactionListFilter', filterOf(this.pages))}
      />
    );
  }

  /**
   * Called by the list with the newest statement, or with none. Then the screen closes itself,
   * provided that its component is still in reach.
   */
  private readonly take = (bill?: CreditBillRecord) => {
    // updateModal is the callback of setState and so runs once the state holds the new statement.
    // Called directly after setState, it could still meet the old one.
    if (bill) this.setState({bill}, updateModal);
    else if (Navigation.isInReach(this.currentComponentId)) this.navigationPop();
  };
}
