/*
 * Shows the gift card home and leads on from it, either to designing a new card or to the cards
 * bought earlier.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {GiftCardConfig} from '../../server/services/giftCards';
import {GiftCardHome} from './GiftCardHome';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.VirtualGiftCardScreen': undefined;
  }
}

/** Where gift cards are bought, and those that were bought are found again. */
export class GiftCardsScreen extends BaseScreen {
  override render() {
    return <GiftCardHome onNew={this.design} onBought={this.showBought} />;
  }

  /**
   * An arrow field, so `this` still holds when `GiftCardHome` calls it. The config travels along
   * as a prop of the next screen.
   */
  private readonly design = (config: GiftCardConfig) => {
    this.navigateTo('kolva-mobileApp.GetImageAndTextScreen', {
      title: i18n('giftCard.issueNewGiftCard'),
      passProps: {config},
    });
  };

  private readonly showBought = () => {
    this.navigateTo('kolva-mobileApp.IssuedGiftCardsScreen', {title: i18n('giftCard.myGifts')});
  };
}
