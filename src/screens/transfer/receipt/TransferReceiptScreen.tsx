import {ReceiptView} from '../../../components/receipt/ReceiptView';
import {BaseScreen} from '../../../core/BaseScreen';
import {SessionManager} from '../../../server/SessionManager';
import type {ReceiptInputs} from '../steps';
import {FavouriteToggle} from './FavouriteToggle';
import {transferReceipt} from './transferReceipt';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferReceiptScreen': ReceiptInputs;
  }
}

/** The proof of a transfer. */
export class TransferReceiptScreen extends BaseScreen<ReceiptInputs> {
  private readonly receipt = transferReceipt(this.props.receiptInfo, new Date());

  override render() {
    const {receiptInfo, favouriteTransfers} = this.props;
    return (
      <ReceiptView receipt={this.receipt} onClose={() => this.navigationPop(true)}>
        {SessionManager.isLogin() && <FavouriteToggle info={receiptInfo} favourites={favouriteTransfers} />}
      </ReceiptView>
    );
  }
}
