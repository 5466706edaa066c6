/*
 * First step of buying a gift card: the customer designs it, and the design goes on to the amount
 * screen with the configuration that this screen was given.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {GiftCardConfig} from '../../server/services/giftCards';
import {GiftCardDesigner, type GiftCardDesign} from './GiftCardDesigner';

interface GetImageAndTextProps {
  config: GiftCardConfig;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.GetImageAndTextScreen': GetImageAndTextProps;
  }
}

/** How a new gift card is to look. */
export class GetImageAndTextScreen extends BaseScreen<GetImageAndTextProps> {
  /** For whoever comes back to change the design. */
  private readonly details = {};
  /**
   * As with the details, the same object is passed on each time, so what is kept in it outlasts
   * the amount screen.
   */
  private readonly paymentDraft = {};

  override render() {
    return <GiftCardDesigner onDesigned={this.goOn} />;
  }

  private readonly goOn = (design: GiftCardDesign) => {
    this.navigateTo('kolva-mobileApp.GetAmountAndDetailsScreen', {
      title: i18n('giftCard.issueNewGiftCard'),
      passProps: {config: this.props.config, design, draft: this.details, paymentDraft: this.paymentDraft},
    });
  };
}
