import {BaseScreen} from '../../../core/BaseScreen';
import {DecisionForm} from './DecisionForm';

interface ApproveOrDenyProps {
  sayadId: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeApproveOrDenyScreen': ApproveOrDenyProps;
  }
}

/** Accepts a cheque of which only the number is known, or doesn't. */
export class PayChequeApproveOrDenyScreen extends BaseScreen<ApproveOrDenyProps> {
  override render() {
    return <DecisionForm sayadId={this.props.sayadId} onDone={this.returnToOpener} />;
  }
}
