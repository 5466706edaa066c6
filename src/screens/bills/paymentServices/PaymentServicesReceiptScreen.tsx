/*
 * Builds the receipt of a paid service from the props at each render and shows it; closing it
 * leaves the screen.
 */
import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import {serviceReceipt, type ServiceReceiptInputs} from './serviceReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PaymentServicesReceiptScreen': ServiceReceiptInputs;
  }
}

/** The proof that an organisation was paid, now or before. */
export class PaymentServicesReceiptScreen extends BaseScreen<ServiceReceiptInputs> {
  override render() {
    return <ReceiptView receipt={serviceReceipt(this.props)} onClose={() => this.navigationPop(true)} />;
  }
}
