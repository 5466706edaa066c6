/*
 * Keeps the list of saved transfers, loading it on demand and taking out a removed one without
 * loading the rest again.
 */
import {Loadable} from '../../../core/Loadable';
import {loadFavouriteTransfers, type FavouriteTransferItem} from '../../../domain/transfers/favourites';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';

/** The transfers that the customer has saved. */
export class FavouriteTransfers extends Loadable<readonly FavouriteTransferItem[]> {
  readonly show = (): Promise<void> => this.load(loadFavouriteTransfers);

  readonly remove = async ({id}: FavouriteTransferItem): Promise<void> => {
    // Comes first: if the removal fails, the error goes to the caller and the list stays
    // unchanged.
    await TransferUtils.removeFavouriteTransfer(id);
    this.change({data: this.state.data?.filter(favourite => favourite.id !== id)});
  };
}
