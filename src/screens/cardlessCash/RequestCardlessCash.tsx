import {contactsFor} from '../../components/contacts/contactsFor';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import {CashRequestForm} from './CashRequestForm';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.RequestCardlessCash': undefined;
  }
}

/** Orders cash that a machine pays without a card, to the customer or to somebody else. */
export class RequestCardlessCash extends BaseScreen {
  override render() {
    return (
      <CashRequestForm
        onContacts={take =>
          this.navigateTo('kolva-mobileApp.ContactsList', contactsFor('topUp.contactsList', take))
        }
        onOrders={this.showOrders}
        onOrdered={this.showReceipt}
        onUnheard={this.leaveToOrders}
      />
    );
  }

  private readonly showOrders = () => {
    this.navigateTo('kolva-mobileApp.CardlessCashReport', {title: i18n('cardlessCash.requestsReport')});
  };

  /**
   * Call after an unknown outcome. "Back" doesn't return to the form then, where the customer could order the cash
   * twice.
   */
  private readonly leaveToOrders = () => {
    this.navigateTo('kolva-mobileApp.CardlessCashReport', {
      title: i18n('cardlessCash.requestsReport'),
      isLastScreen: true,
    });
  };

  private readonly showReceipt = (info: CardlessCashInfo) => {
    this.navigateTo('kolva-mobileApp.RequestFinalReceipt', {
      title: i18n('cardlessCash.registerNewRequestReceipt'),
      isLastScreen: true,
      passProps: {info},
    });
  };
}
