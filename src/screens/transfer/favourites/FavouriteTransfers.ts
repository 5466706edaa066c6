import {outcomeOf} from '../../../core/carryOut';
import {Loadable} from '../../../core/Loadable';
import {loadFavouriteTransfers, type FavouriteTransferItem} from '../../../domain/transfers/favourites';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';

/** The transfers that the customer has saved. */
export class FavouriteTransfers extends Loadable<readonly FavouriteTransferItem[]> {
  readonly show = (): Promise<void> => this.load(loadFavouriteTransfers);

  readonly remove = async ({id}: FavouriteTransferItem): Promise<void> => {
    try {
      await TransferUtils.removeFavouriteTransfer(id);
    } catch (error) {
      // The customer reads that it may have happened, and sees here whether it has.
      if (outcomeOf(error).isUnknown) void this.show();
      throw error;
    }
    this.change({data: this.state.data?.filter(favourite => favourite.id !== id)});
  };
}
