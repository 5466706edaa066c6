/*
 * Hosts the form that pays for any loan and opens the receipt once the payment is made.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../../core/navigation/statusBar';
import {i18n} from '../../../i18n/i18n';
import type {LoanReceiptInfo} from './loanPayment';
import {PayAnyLoan} from './PayAnyLoan';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanPayScreen': undefined;
  }
}

/** Pays for any loan, also for one of somebody else. */
export class PayScreen extends BaseScreen {
  override render() {
    return <PayAnyLoan onPaid={this.showReceipt} />;
  }

  /**
   * Keeps `this` as an arrow function, since the form calls it after the payment. The receipt
   * opens as a modal here, unlike the one from the list of loans.
   */
  private readonly showReceipt = (receiptInfo: LoanReceiptInfo) => {
    this.navigateTo('kolva-mobileApp.LoanReceiptScreen', {
      title: i18n('loan.payLoan'),
      isModal: true,
      isLastScreen: true,
      statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
      passProps: {receiptInfo},
    });
  };
}
