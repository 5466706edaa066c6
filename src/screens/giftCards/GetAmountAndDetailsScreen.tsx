/*
 * Shows the purchase form for a designed card and decides where the customer goes next. A
 * completed purchase leads to its receipt, an unknown outcome to the list of issued cards. Picking
 * a contact opens a separate screen, to which the form's own take callback is passed so that the
 * choice gets back to the field.
 */
import {contactsFor} from '../../components/contacts/contactsFor';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {BoughtGiftCard} from './buyGiftCard';
import {GiftCardPurchase, type GiftCardPurchaseProps} from './GiftCardPurchase';

/**
 * Picked from the form's props so that render can spread them unchanged.
 */
type GetAmountAndDetailsProps = Pick<GiftCardPurchaseProps, 'config' | 'design' | 'draft' | 'paymentDraft'>;

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.GetAmountAndDetailsScreen': GetAmountAndDetailsProps;
  }
}

/** Buys the gift card that was designed. */
export class GetAmountAndDetailsScreen extends BaseScreen<GetAmountAndDetailsProps> {
  override render() {
    return (
      <GiftCardPurchase
        {...this.props}
        onContacts={take =>
          this.navigateTo('kolva-mobileApp.ContactsListModal', contactsFor('general.contactsList', take))
        }
        onBought={this.showReceipt}
        onUnheard={this.showBought}
      />
    );
  }

  /**
   * An arrow function, as it is passed on as a bare callback and still needs this screen as its
   * "this".
   */
  private readonly showReceipt = (passProps: BoughtGiftCard) => {
    this.navigateTo('kolva-mobileApp.GiftCardReceiptScreen', {
      title: i18n('giftCard.issueNewGiftCardReceipt'),
      isLastScreen: true,
      passProps,
    });
  };

  /** Call after an unknown outcome: the list shows whether the card was issued. */
  private readonly showBought = () => {
    this.navigateTo('kolva-mobileApp.IssuedGiftCardsScreen', {
      title: i18n('giftCard.myGifts'),
      isLastScreen: true,
    });
  };
}
