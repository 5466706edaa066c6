import {BaseScreen} from '../../../core/BaseScreen';
import {RejectTransferForm, type RejectTransferProps} from './RejectTransferForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeCancelTransferScreen': RejectTransferProps;
  }
}

/** Turns down a cheque that somebody wants to pass on to the customer. */
export class PayChequeCancelTransferScreen extends BaseScreen<RejectTransferProps> {
  override render() {
    const {cheque, draft, onDone} = this.props;
    return <RejectTransferForm {...{cheque, draft, onDone}} onUnheard={this.navigationPop} />;
  }
}
