import {BaseScreen} from '../../../core/BaseScreen';
import type {ChequeFormProps} from './ChequeFormProps';
import {IssueForm} from './IssueForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeRegisterScreen': ChequeFormProps;
  }
}

/** Issues a cheque that is written on paper in the register of the whole country. */
export class PayChequeRegisterScreen extends BaseScreen<ChequeFormProps> {
  override render() {
    const {sayadId, reasons, onDone} = this.props;
    return <IssueForm {...{sayadId, reasons, onDone}} />;
  }
}
