/*
 * Lists the customer's purchased gift cards and leads to a card's details or to the filter. One
 * `Pages` object holds the rows and the query, and the list, the detail screen and the filter
 * screen all work on that same object.
 */
import {filterOf} from '../../components/lists/listFilter';
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardStatus, PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import {readPurchased} from './readGiftCards';
import {toPeriod, type GiftCardFilter} from './giftCardFilter';
import {GiftCardList} from './GiftCardList';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.IssuedGiftCardsScreen': undefined;
  }
}

/** The gift cards that the customer has bought. */
export class IssuedGiftCardsScreen extends BaseScreen {
  private readonly pages = new Pages<PurchasedGiftCard, GiftCardFilter>({
    query: {},
    // The named fields go to the bank as they are. What is left in `days` is turned into a period
    // by `toPeriod`, so a new filter field has to be named here or it ends up there.
    load: async ({length, pan, mobileNumber, title, status, ...days}) => {
      const {data} = await Services.getPurchasedGiftCardList({
        ...toPeriod(days),
        pan,
        mobileNumber,
        title,
        // The options are the bank's own codes.
        status: status as GiftCardStatus | undefined,
        length,
      });
      // They come in one answer.
      return {rows: requireAnswer(readPurchased(data.purchasedGiftCards)), hasMore: false};
    },
    // The card number identifies a row.
    keyOf: ({pan}) => pan,
    length: 50,
  });

  /**
   * Loads anew on showing.
   */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return <GiftCardList pages={this.pages} onOpen={this.open} onFilter={this.filter} />;
  }

  /**
   * The detail screen gets the list as well as the card, which lets it act on the rows shown here.
   */
  private readonly open = (card: PurchasedGiftCard) => {
    this.navigateTo('kolva-mobileApp.CardDetailScreen', {
      title: i18n('giftCard.giftCardDetails'),
      passProps: {card, list: this.pages},
    });
  };

  private readonly filter = () => {
    this.navigateTo('kolva-mobileApp.CardListFilterScreen', {
      ...filterOf(this.pages),
      title: i18n('giftCard.purchasedCardsFilterScreen'),
    });
  };
}
