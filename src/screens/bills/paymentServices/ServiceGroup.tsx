/*
 * Shows a group or a single service and opens the preview once a price is known. Both ways to a
 * price, by a tap or by the form, end in confirm. The drafts belong to this screen and so are
 * still there when the customer comes back from the preview.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {KeptDraft} from '../../../core/KeptDraft';
import {i18n} from '../../../i18n/i18n';
import type {PaymentServiceGroup, PaymentServiceItem} from '../../../server/services/paymentServices';
import type {ReceiptChoice} from '../receiptContact/receiptContact';
import {GroupView} from './GroupView';
import type {PricedService} from './previewService';

interface ServiceGroupProps {
  item: PaymentServiceGroup | PaymentServiceItem;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ServiceGroup': ServiceGroupProps;
  }
}

/** The services of a group, or what one service asks for. */
export class ServiceGroup extends BaseScreen<ServiceGroupProps> {
  /** Where the receipt goes, for whoever comes back from the preview to correct something. */
  private readonly receipt = new KeptDraft<ReceiptChoice>();
  /**
   * Held in a field and not made in confirm, so that a second preview gets the same object as the
   * first.
   */
  private readonly paymentDraft = {};

  override render() {
    return <GroupView item={this.props.item} onPriced={this.confirm} onCancel={() => this.navigationPop()} />;
  }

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
