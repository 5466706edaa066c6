import {BaseScreen} from '../../../core/BaseScreen';
import type {ChequeFormProps} from './ChequeFormProps';
import {TransferForm} from './TransferForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeTransferScreen': ChequeFormProps;
  }
}

/** Passes a cheque on to others. */
export class PayChequeTransferScreen extends BaseScreen<ChequeFormProps> {
  override render() {
    const {sayadId, reasons, onDone} = this.props;
    return <TransferForm {...{sayadId, reasons, onDone}} />;
  }
}
