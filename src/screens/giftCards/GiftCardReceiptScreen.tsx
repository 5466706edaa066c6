import {BaseScreen} from '../../core/BaseScreen';
import type {BoughtGiftCard} from './buyGiftCard';
import {GiftCardReceipt} from './GiftCardReceipt';
import {giftCardText} from './giftCardText';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.GiftCardReceiptScreen': BoughtGiftCard;
  }
}

/** The gift card that was bought, to be sent to whom it is for. */
export class GiftCardReceiptScreen extends BaseScreen<BoughtGiftCard> {
  override render() {
    const {face, code, receiverMobile} = this.props;
    return (
      <GiftCardReceipt
        {...{face, code, receiverMobile}}
        isNew
        text={known => giftCardText({...face, ...known})}
        onClose={() => this.navigationPop(true)}
      />
    );
  }
}
