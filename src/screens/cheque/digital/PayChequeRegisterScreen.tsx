import {BaseScreen} from '../../../core/BaseScreen';
import {IssueForm, type IssueFormProps} from './IssueForm';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeRegisterScreen': IssueFormProps;
  }
}

/** Issues a cheque that is written on paper in the register of the whole country. */
export class PayChequeRegisterScreen extends BaseScreen<IssueFormProps> {
  override render() {
    const {sayadId, reasons, draft, onDone, onUnheard} = this.props;
    return <IssueForm {...{sayadId, reasons, draft, onDone, onUnheard}} />;
  }
}
