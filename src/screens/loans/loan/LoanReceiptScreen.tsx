/*
 * Shows the receipt of a loan payment and, after a transfer to an IBAN, offers to keep the
 * destination as a contact.
 */
import {FavoriteContact} from '../../../components/contacts/FavoriteContact';
import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import type {LoanReceiptInfo} from './loanPayment';
import {loanReceipt} from './loanReceipt';

interface LoanReceiptProps {
  receiptInfo: LoanReceiptInfo;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanReceiptScreen': LoanReceiptProps;
  }
}

/** The receipt of a payment for a loan. */
export class LoanReceiptScreen extends BaseScreen<LoanReceiptProps> {
  /**
   * Built once with the screen, so rendering again doesn't make a new receipt.
   */
  private readonly receipt = loanReceipt(this.props.receiptInfo);

  override render() {
    const {loanTransferType, destination, destinationOwnerFullName: owner = ''} = this.props.receiptInfo;
    // The contact is saved with kind IBAN, so a plain loan number must not get here; the
    // permission for contacts is needed as well. A missing owner name is passed as an empty
    // string.
    const mayKeep =
      loanTransferType === 'depositToIban' &&
      PermissionUtils.componentCanBeDisplayed(ComponentNames.saveAndDeleteContact);
    return (
      <ReceiptView receipt={this.receipt} onClose={() => this.navigationPop(true)}>
        {mayKeep && <FavoriteContact number={destination} kind="IBAN" owner={owner} />}
      </ReceiptView>
    );
  }
}
