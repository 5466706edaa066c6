import {BaseScreen} from '../../core/BaseScreen';
import type {BoughtGiftCard} from './buyGiftCard';
import {GiftCardReceipt} from './GiftCardReceipt';
import {giftCardText} from './giftCardText';

interface PurchasedGiftCardReceiptProps extends BoughtGiftCard {
  issuerName: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PurchasedGiftCardReceiptScreen': PurchasedGiftCardReceiptProps;
  }
}

/** A gift card that was bought earlier. Only its code is sent: its receiver has the card. */
export class PurchasedGiftCardReceiptScreen extends BaseScreen<PurchasedGiftCardReceiptProps> {
  override render() {
    const {face, code, receiverMobile, issuerName} = this.props;
    return (
      <GiftCardReceipt
        {...{face, code, receiverMobile}}
        text={known => giftCardText({issuerName, ...known})}
        onClose={() => this.navigationPop()}
      />
    );
  }
}
