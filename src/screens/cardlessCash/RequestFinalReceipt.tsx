/*
 * Shows the receipt of an order just placed, built from the info that RequestCardlessCash passes
 * along, with the code and trace number in CashTicket as its highlight.
 */
import {ReceiptView} from '../../components/receipt/ReceiptView';
import {BaseScreen} from '../../core/BaseScreen';
import {bankNow} from '../../server/bankClock';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import {cashReceipt} from './cashReceipt';
import {CashTicket} from './CashTicket';

interface RequestFinalReceiptProps {
  info: CardlessCashInfo;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.RequestFinalReceipt': RequestFinalReceiptProps;
  }
}

/** Cash has been ordered: with the code on it, a machine pays. */
export class RequestFinalReceipt extends BaseScreen<RequestFinalReceiptProps> {
  /**
   * Built once for each screen instance, so a new render doesn't move the receipt's date.
   */
  private readonly receipt = cashReceipt(this.props.info, bankNow());

  override render() {
    return (
      <ReceiptView
        receipt={this.receipt}
        highlight={<CashTicket order={this.props.info} />}
        onClose={() => this.navigationPop(true)}
      />
    );
  }
}
