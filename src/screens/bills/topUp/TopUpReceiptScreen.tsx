/*
 * Builds the receipt from the props that the screen was opened with, through topUpReceipt, and
 * shows it; closing the receipt pops the screen. It requests nothing from the server.
 */
import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import {topUpReceipt, type TopUpReceiptInputs} from './topUpReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TopUpReceiptScreen': TopUpReceiptInputs;
  }
}

/** The proof that a phone was charged. */
export class TopUpReceiptScreen extends BaseScreen<TopUpReceiptInputs> {
  override render() {
    return <ReceiptView receipt={topUpReceipt(this.props)} onClose={() => this.navigationPop(true)} />;
  }
}
