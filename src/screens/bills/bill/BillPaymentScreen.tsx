/*
 * Owns the list of bills for as long as the screen exists and turns the callbacks of BillPayment
 * into navigation to the favourites and the receipt. Going back is intercepted to ask first.
 */
import {askToLeave} from '../../../core/askToLeave';
import {BaseScreen, type ScreenProps} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {BillList} from './BillList';
import {BillPayment} from './BillPayment';
import type {PaidBills} from './receipt/paidBills';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillPaymentScreen': undefined;
  }
}

/** Pays bills, several at once. */
export class BillPaymentScreen extends BaseScreen {
  private readonly list = new BillList();

  constructor(props: ScreenProps) {
    super(props);
    // Taken before the field is replaced; read later, it would be the new handler calling itself.
    const leave = this.onBackPress;
    this.onBackPress = () => {
      // An empty list passes too, so the screen then closes without a question. A bill that is
      // loading or has failed lacks isPaid and makes it ask.
      if (this.list.state.bills.every(({isPaid}) => isPaid)) leave();
      else askToLeave(leave);
    };
  }

  override render() {
    return <BillPayment list={this.list} onFavorites={this.openFavorites} onPaid={this.showReceipt} />;
  }

  private readonly openFavorites = (getBillIdFromModal: (billId: string) => void) => {
    this.navigateTo('kolva-mobileApp.FavoriteBillsScreen', {
      title: i18n('bill.favorites.favoriteListTitle'),
      isModal: true,
      passProps: {getBillIdFromModal},
    });
  };

  private readonly showReceipt = (paid: PaidBills) => {
    this.navigateTo('kolva-mobileApp.ReceiptScreen', {
      title: i18n('billPaymentScreen.navigateToReceiptScreenTitle'),
      isLastScreen: true,
      passProps: paid,
    });
  };
}
