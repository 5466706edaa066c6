import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import type {RenewedCode} from './CodeRenewal';
import {GiftCardDetail} from './GiftCardDetail';
import type {GiftCardFace} from './GiftCardPreview';

interface CardDetailProps {
  card: PurchasedGiftCard;
  /** Called when the card has changed: the list must not offer its old code any more. */
  onChange: (card: PurchasedGiftCard) => void;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardDetailScreen': CardDetailProps;
  }
}

/** A gift card that was bought: sent to its receiver once more, or to another. */
export class CardDetailScreen extends BaseScreen<CardDetailProps, {card: PurchasedGiftCard}> {
  override state = {card: this.props.card};

  override render() {
    return <GiftCardDetail card={this.state.card} onCodeChange={this.changeCode} onRenew={this.renew} />;
  }

  private readonly changeCode = (code?: RenewedCode) => {
    const {card} = this.state;
    const changed = {
      ...card,
      token: code?.token,
      tokenExpirationDate: code?.tokenExpireDate,
      receiverMobile: code?.receiverMobile ?? card.receiverMobile,
    };
    this.setState({card: changed});
    this.props.onChange(changed);
  };

  private readonly renew = (face: GiftCardFace) => {
    this.navigateTo('kolva-mobileApp.UpdateCardTokenAndMobileScreen', {
      title: i18n('giftCard.updateTokenNumber'),
      isModal: true,
      passProps: {face, onCodeChange: this.changeCode},
    });
  };
}
