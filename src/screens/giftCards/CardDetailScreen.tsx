import {BaseScreen} from '../../core/BaseScreen';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {isChangeUnderWay} from '../../server/changesUnderWay';
import type {PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import type {RenewedCode} from './CodeRenewal';
import {GiftCardDetail} from './GiftCardDetail';
import type {GiftCardFilter} from './giftCardFilter';
import type {GiftCardFace} from './GiftCardPreview';

interface CardDetailProps {
  card: PurchasedGiftCard;
  /** The list that it was opened from. */
  list: Pages<PurchasedGiftCard, GiftCardFilter>;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardDetailScreen': CardDetailProps;
  }
}

/** A gift card that was bought: sent to its receiver once more, or to another. */
export class CardDetailScreen extends BaseScreen<CardDetailProps, {card: PurchasedGiftCard}> {
  override state = {card: this.props.card};
  private isChangedHere = false;
  private stopFollowing?: () => void;

  override componentDidMount() {
    this.stopFollowing = this.props.list.follow(this.props.card, this.take);
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  override render() {
    return <GiftCardDetail card={this.state.card} onCodeChange={this.changeCode} onRenew={this.renew} />;
  }

  /** On another phone the card may have got a new code, or have been given to somebody whom the filter leaves out. */
  private readonly take = (card?: PurchasedGiftCard) => {
    if (card) this.setState({card});
    // Whoever has done so here still needs the new code.
    else if (!this.isChangedHere && !isChangeUnderWay() && Navigation.isInReach(this.currentComponentId))
      this.navigationPop();
  };

  private readonly changeCode = (code?: RenewedCode) => {
    const {card} = this.state;
    const changed = {
      ...card,
      token: code?.token,
      tokenExpirationDate: code?.tokenExpireDate,
      receiverMobile: code?.receiverMobile ?? card.receiverMobile,
    };
    this.isChangedHere = true;
    this.setState({card: changed});
    this.props.list.put(changed);
  };

  private readonly renew = (face: GiftCardFace) => {
    this.navigateTo('kolva-mobileApp.UpdateCardTokenAndMobileScreen', {
      title: i18n('giftCard.updateTokenNumber'),
      isModal: true,
      passProps: {face, onCodeChange: this.changeCode},
    });
  };
}
