/*
 * Lays out a finished transfer as a receipt, with two extras: a toggle that saves the transfer and
 * an entry that keeps the receiver as a contact. The receipt is built once, while login and
 * permission are read at each render.
 */
import {FavoriteContact} from '../../../components/contacts/FavoriteContact';
import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptInputs} from '../steps';
import {FavouriteToggle} from './FavouriteToggle';
import {transferReceipt} from './transferReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferReceiptScreen': ReceiptInputs;
  }
}

/** The receipt of a transfer. */
export class TransferReceiptScreen extends BaseScreen<ReceiptInputs> {
  /**
   * Field initialisers run after the base constructor, so the props are there. Later props don't
   * rebuild the receipt.
   */
  private readonly receipt = transferReceipt(this.props.receiptInfo);

  override render() {
    const {receiptInfo, favouriteTransfers, isOwn} = this.props;
    const {destination: number, destinationType: kind, destinationOwnerFullName: owner} = receiptInfo;
    const isLogin = SessionManager.isLogin();
    // The contact needs this permission, a login and a transfer not marked as own; the toggle
    // needs only the login.
    const mayKeep = PermissionUtils.componentCanBeDisplayed(ComponentNames.saveAndDeleteContact);
    return (
      <ReceiptView
        receipt={this.receipt}
        onClose={() => this.navigationPop(true)}
        foot={isLogin && <FavouriteToggle info={receiptInfo} favourites={favouriteTransfers} />}
      >
        {isLogin && mayKeep && !isOwn && <FavoriteContact number={number} kind={kind} owner={owner} />}
      </ReceiptView>
    );
  }
}
