import {BaseScreen} from '../../../core/BaseScreen';
import type {ChequeFormProps} from './ChequeFormProps';
import {RejectTransferForm} from './RejectTransferForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeCancelTransferScreen': Omit<ChequeFormProps, 'reasons'>;
  }
}

/** Turns down a cheque that somebody wants to pass on to the customer. */
export class PayChequeCancelTransferScreen extends BaseScreen<Omit<ChequeFormProps, 'reasons'>> {
  override render() {
    const {sayadId, onDone} = this.props;
    return <RejectTransferForm {...{sayadId, onDone}} onUnheard={this.navigationPop} />;
  }
}
