/*
 * Shows what became of a payment of bills: the facts of the whole, then a card for each outcome
 * with a button for favourites. The favourites are local state, read once on mounting and replaced
 * by the list that comes back from adding or removing one. Each render looks them up again by bill
 * id, so a change reaches the cards without further work.
 */
import {useEffect, useState} from 'react';
import {askBefore} from '../../../../components/overlays/askBefore';
import {ReceiptFacts} from '../../../../components/receipt/ReceiptFacts';
import {ReceiptFrame} from '../../../../components/receipt/ReceiptFrame';
import {listOfPayment} from '../../../../domain/payment/seenIn';
import {i18n} from '../../../../i18n/i18n';
import {Images} from '../../../../theme/Images';
import {replacePlaceholders} from '../../../../util/placeholders';
import {showAddToFavoritesModal} from '../favorites/AddToFavoritesModal';
import {
  findFavoriteBill,
  loadFavoriteBills,
  removeFavoriteBill,
  type FavoriteBillItem,
} from '../favorites/favoriteBills';
import {batchReceipt} from './billReceipt';
import {BillReceiptItem} from './BillReceiptItem';
import {outcomesOf, type PaidBills} from './paidBills';

const questionAbout = ({title}: FavoriteBillItem): string =>
  [
    replacePlaceholders(i18n('bill.favorites.removeFromFavoritesMessagePart1'), title),
    i18n('bill.favorites.removeFromFavoritesMessagePart2'),
  ].join(' ');

/** The whole payment, then each of its bills. */
export const BillReceipt = ({paid, onClose}: {paid: PaidBills; onClose: () => void}) => {
  // Empty until the read has ended, so at first no bill shows as a favourite.
  const [favorites, setFavorites] = useState<readonly FavoriteBillItem[]>([]);
  useEffect(() => {
    // Without them the receipt says all the same what was paid.
    loadFavoriteBills().then(setFavorites, () => undefined);
  }, []);
  const askToRemove = (favorite: FavoriteBillItem) =>
    askBefore({
      picture: Images.modalImages.billRemoveFromFavourites,
      question: questionAbout(favorite),
      // The result is the list without this bill; `done` puts it into the state, and the card then
      // offers to add the bill again.
      act: () => removeFavoriteBill(favorite.billId),
      unanswered: 'asksAgain',
      done: setFavorites,
    });

  return (
    <ReceiptFrame onClose={onClose}>
      <ReceiptFacts receipt={batchReceipt(paid)} place="screen" />
      {outcomesOf(paid).map((bill, index) => {
        // Ids are compared as numbers, so a favourite saved as "0012" is found for a bill that the
        // bank calls "12".
        const favorite = findFavoriteBill(favorites, bill.billId);
        // The index is the key because one bill id may occur twice with different pay ids. That
        // works as long as the outcomes keep their order.
        return (
          <BillReceiptItem
            key={index}
            bill={bill}
            batchDate={paid.payDate}
            seenIn={listOfPayment({}, paid.paymentSource.type)}
            earlier={paid.earlier}
            favoriteTitle={favorite?.title}
            onFavoriteBill={() =>
              favorite ? askToRemove(favorite) : showAddToFavoritesModal(bill, setFavorites)
            }
          />
        );
      })}
    </ReceiptFrame>
  );
};
