import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {ConfirmService} from './ConfirmService';
import type {PricedService} from './previewService';
import type {ServiceReceiptInputs} from './serviceReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PaymentPreview': PricedService;
  }
}

/** What the organisation asks for, before it is paid. */
export class PaymentPreview extends BaseScreen<PricedService> {
  override render() {
    return <ConfirmService service={this.props} onPaid={this.showReceipt} />;
  }

  private readonly showReceipt = (receipt: ServiceReceiptInputs) => {
    this.navigateTo('kolva-mobileApp.PaymentServicesReceiptScreen', {
      title: i18n('thirdPartyPayments.paymentReceipt'),
      isLastScreen: true,
      passProps: receipt,
    });
  };
}
