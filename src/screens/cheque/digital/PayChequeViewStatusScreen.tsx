import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeViewStatusScreen': undefined;
  }
}

/** Reserved for the history of a cheque. The bank has nothing to show there yet, and no menu leads to it. */
export class PayChequeViewStatusScreen extends BaseScreen {
  override render() {
    return <ScreenView hasMargin={false} />;
  }
}
