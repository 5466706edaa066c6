import {BaseScreen} from '../../../../core/BaseScreen';
import {BillReceipt} from './BillReceipt';
import type {PaidBills} from './paidBills';

declare module '../../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ReceiptScreen': PaidBills;
  }
}

/** What has become of the bills that were paid together. */
export class BillReceiptScreen extends BaseScreen<PaidBills> {
  override render() {
    return <BillReceipt paid={this.props} onClose={() => this.navigationPop(true)} />;
  }
}
