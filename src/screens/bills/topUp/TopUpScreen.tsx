/*
 * Hosts the top-up form and does the navigation for it: TopUp reports what it needs through two
 * callbacks, and the screen opens the contacts list or the receipt, both as modals.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import type {ContactsListProps} from './ContactsListModal';
import {TopUp} from './TopUp';
import type {TopUpReceiptInputs} from './topUpReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TopUpInputScreen': undefined;
  }
}

/** Charges a phone, the customer's own or another. */
export class TopUpScreen extends BaseScreen {
  override render() {
    return <TopUp onContacts={this.openContacts} onPaid={this.showReceipt} />;
  }

  /**
   * An arrow property, like showReceipt, so that `this` is still the screen when TopUp calls it as
   * a plain function.
   */
  private readonly openContacts = (passProps: ContactsListProps) => {
    this.navigateTo('kolva-mobileApp.ContactsListModal', {
      title: i18n('topUp.contactsList'),
      isModal: true,
      passProps,
    });
  };

  private readonly showReceipt = (receipt: TopUpReceiptInputs) => {
    this.navigateTo('kolva-mobileApp.TopUpReceiptScreen', {
      title: i18n('topUp.topUpReceiptScreen'),
      isModal: true,
      isLastScreen: true,
      passProps: receipt,
    });
  };
}
