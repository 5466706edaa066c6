import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {GiftCardToken, PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import {GiftCardDetail} from './GiftCardDetail';
import type {GiftCardFace} from './GiftCardPreview';

interface CardDetailProps {
  card: PurchasedGiftCard;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardDetailScreen': CardDetailProps;
  }
}

/** A gift card that was bought: sent to its receiver once more, or to another. */
export class CardDetailScreen extends BaseScreen<CardDetailProps> {
  override render() {
    return <GiftCardDetail card={this.props.card} onRenew={this.renew} />;
  }

  private readonly renew = (face: GiftCardFace, onCodeChange: (code?: GiftCardToken) => void) => {
    this.navigateTo('kolva-mobileApp.UpdateCardTokenAndMobileScreen', {
      title: i18n('giftCard.updateTokenNumber'),
      isModal: true,
      passProps: {face, onCodeChange},
    });
  };
}
