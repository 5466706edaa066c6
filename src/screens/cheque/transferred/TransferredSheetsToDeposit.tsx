/*
 * Lists the cheques transferred to one deposit and opens the screen that filters them. `pages`
 * holds the query and turns it into a request, while `banks` is loaded when the screen shows. The
 * two meet in the request: the query holds a bank's name, and the whole entry for it is looked up
 * in `banks`. The filter screen receives the same `banks` object, so it can follow a load that is
 * still running.
 */
import {filterOf} from '../../../components/lists/listFilter';
import {BaseScreen} from '../../../core/BaseScreen';
import {Loadable} from '../../../core/Loadable';
import {Pages} from '../../../core/Pages';
import {loadSystemBanks} from '../../../domain/accounts/systemBanks';
import {i18n} from '../../../i18n/i18n';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {BankEntry, TransferredSheet} from '../../../server/services/transferredCheques';
import {sentAmount} from '../../../util/amounts';
import {readTransferredSheets} from '../readCheques';
import type {TransferredSheetFilter} from './FilterTransferredSheetsScreen';
import {TransferredSheetList} from './TransferredSheetList';

interface TransferredSheetsProps {
  depositNumber: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferredSheetsToDeposit': TransferredSheetsProps;
  }
}

/** The cheques of others that the customer has paid into a deposit. */
export class TransferredSheetsToDeposit extends BaseScreen<TransferredSheetsProps> {
  /** The banks that the filter offers. */
  private readonly banks = new Loadable<readonly BankEntry[]>();
  private readonly pages = new Pages<TransferredSheet, TransferredSheetFilter>({
    query: {},
    // `depositNumber` comes after the spread, so nothing in the filter can replace it. The bank
    // stays undefined while the banks haven't loaded or when no entry has that name.
    load: async ({status, includedBank, fromBalance, toBalance, ...filter}) => {
      const {data} = await Services.getTransferChequeList({
        ...filter,
        depositNumber: this.props.depositNumber,
        statuses: status,
        includedBank: this.banks.state.data?.find(({name}) => name === includedBank),
        fromBalance: sentAmount(fromBalance),
        toBalance: sentAmount(toBalance),
      });
      // The total is the length of this answer: 30 cheques give a total of 30.
      const rows = requireAnswer(readTransferredSheets(data.sheets));
      return {rows, total: rows.length};
    },
    // The bank sends at most 100 cheques and has no further pages.
    length: 100,
  });

  /**
   * The load is not awaited, so showing the screen doesn't depend on the banks.
   */
  override onShow() {
    void this.banks.load(loadSystemBanks);
  }

  override render() {
    return (
      <TransferredSheetList
        depositNumber={this.props.depositNumber}
        pages={this.pages}
        onFilter={this.openFilter}
      />
    );
  }

  /**
   * An arrow property keeps `this` when the list calls it. The `passProps` of the filter are
   * spread first, and `banks` is added to them.
   */
  private readonly openFilter = () => {
    const {passProps, ...filter} = filterOf(this.pages);
    return this.navigateTo('kolva-mobileApp.FilterTransferredSheetsScreen', {
      ...filter,
      title: i18n('cheque.sheetsFilter'),
      passProps: {...passProps, banks: this.banks},
    });
  };
}
