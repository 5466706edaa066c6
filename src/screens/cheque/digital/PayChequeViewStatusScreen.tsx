import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeViewStatusScreen': undefined;
  }
}

/** The place that the bank keeps for the way of a cheque. It has nothing to show there yet, and no menu leads to it. */
export class PayChequeViewStatusScreen extends BaseScreen {
  override render() {
    return <ScreenView hasMargin={false} />;
  }
}
