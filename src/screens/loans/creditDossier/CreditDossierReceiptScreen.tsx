/*
 * Shows the receipt of a paid debt and closes through navigationPop. The receipt is built once,
 * from the properties that the screen was opened with, so later renders reuse the same object.
 */
import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import type {DossierReceiptInfo} from './dossierPayment';
import {dossierReceipt} from './dossierReceipt';

interface DossierReceiptProps {
  receiptInfo: DossierReceiptInfo;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CreditDossierReceiptScreen': DossierReceiptProps;
  }
}

/** The receipt of a payment for a credit line's debt. */
export class CreditDossierReceiptScreen extends BaseScreen<DossierReceiptProps> {
  private readonly receipt = dossierReceipt(this.props.receiptInfo);

  override render() {
    return <ReceiptView receipt={this.receipt} onClose={() => this.navigationPop(true)} />;
  }
}
