import {BaseScreen} from '../../core/BaseScreen';
import type {IssuedGiftCard} from '../../server/services/giftCards';
import type {GiftCardOrder} from './buyGiftCard';
import {GiftCardReceipt} from './GiftCardReceipt';

interface ReceiptProps {
  issued: IssuedGiftCard;
  order: GiftCardOrder;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.GiftCardReceiptScreen': ReceiptProps;
  }
}

/** The gift card that was bought, to be sent to whom it is for. */
export class ReceiptScreen extends BaseScreen<ReceiptProps> {
  override render() {
    const {issued, order} = this.props;
    return <GiftCardReceipt issued={issued} order={order} onClose={() => this.navigationPop(true)} />;
  }
}
