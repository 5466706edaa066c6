/*
 * Wraps the confirmation of a priced service in a screen and leads from there to the receipt. The
 * screen's own props are the priced service, with the two drafts that the opening screen keeps
 * beside it.
 */
import type {PaymentDraft} from '../../../components/payment/paymentDraft';
import {BaseScreen} from '../../../core/BaseScreen';
import type {Draft} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import type {ReceiptChoice} from '../receiptContact/receiptContact';
import {ConfirmService} from './ConfirmService';
import type {PricedService} from './previewService';
import type {ServiceReceiptInputs} from './serviceReceipt';

interface PaymentPreviewProps extends PricedService {
  draft: Draft<ReceiptChoice>;
  paymentDraft: PaymentDraft;
}

/**
 * Merges the screen's name and props into the shared list of screens, so that the compiler knows
 * them.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PaymentPreview': PaymentPreviewProps;
  }
}

/** What the organisation asks for, before it is paid. */
export class PaymentPreview extends BaseScreen<PaymentPreviewProps> {
  override render() {
    const {draft, paymentDraft} = this.props;
    return <ConfirmService service={this.props} {...{draft, paymentDraft}} onPaid={this.showReceipt} />;
  }

  /**
   * An arrow function held in a field, because ConfirmService calls it without the screen and it
   * needs this.
   */
  private readonly showReceipt = (receipt: ServiceReceiptInputs) => {
    this.navigateTo('kolva-mobileApp.PaymentServicesReceiptScreen', {
      title: i18n('thirdPartyPayments.paymentReceipt'),
      isLastScreen: true,
      passProps: receipt,
    });
  };
}
