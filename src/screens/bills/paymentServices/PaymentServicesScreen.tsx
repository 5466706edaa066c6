/*
 * Opens the catalogue of services and leads on from it: to the screen of a group or of a service
 * with inputs, or straight to the preview of a priced one. It owns the drafts that the previews
 * work with, so these outlast a preview that is left.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {KeptDraft} from '../../../core/KeptDraft';
import {i18n} from '../../../i18n/i18n';
import type {PaymentServiceGroup, PaymentServiceItem} from '../../../server/services/paymentServices';
import type {ReceiptChoice} from '../receiptContact/receiptContact';
import {Catalogue} from './Catalogue';
import type {PricedService} from './previewService';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PaymentServicesScreen': undefined;
  }
}

/** The organisations that can be paid. */
export class PaymentServicesScreen extends BaseScreen {
  /** Where the receipt goes, for whoever comes back from the preview to correct something. */
  private readonly receipt = new KeptDraft<ReceiptChoice>();
  /**
   * One object for the life of this screen: each preview opened from here is given the same one.
   */
  private readonly paymentDraft = {};

  override render() {
    return <Catalogue onOpen={this.open} onPriced={this.confirm} />;
  }

  private readonly open = (item: PaymentServiceGroup | PaymentServiceItem) => {
    this.navigateTo('kolva-mobileApp.ServiceGroup', {
      title: i18n('thirdPartyPayments.paymentService'),
      passProps: {item},
    });
  };

  /**
   * The receipt draft is asked for by the id of the service, the payment draft is shared by them
   * all.
   */
  private readonly confirm = (service: PricedService) => {
    this.navigateTo('kolva-mobileApp.PaymentPreview', {
      title: i18n('thirdPartyPayments.paymentService'),
      passProps: {
        ...service,
        draft: this.receipt.about(service.selectedPayment.id.toString()),
        paymentDraft: this.paymentDraft,
      },
    });
  };
}
