import {BaseScreen} from '../../../core/BaseScreen';
import {TransferForm, type TransferFormProps} from './TransferForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeTransferScreen': TransferFormProps;
  }
}

/** Passes a cheque on to others. */
export class PayChequeTransferScreen extends BaseScreen<TransferFormProps> {
  override render() {
    const {sayadId, reasons, draft, onDone} = this.props;
    return <TransferForm {...{sayadId, reasons, draft, onDone}} />;
  }
}
