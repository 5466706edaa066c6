/*
 * Connects the pages of bought gift cards to the general list screen, adding to each row the
 * picture that belongs to its image id. Loading and paging are left to the list and its pages.
 */
import {useCallback} from 'react';
import {ListScreen} from '../../components/lists/ListScreen';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {PurchasedGiftCard} from '../../server/services/purchasedGiftCards';
import type {GiftCardFilter} from './giftCardFilter';
import {GiftCardItem} from './GiftCardItem';
import {usePictures} from './usePictures';

interface GiftCardListProps {
  pages: Pages<PurchasedGiftCard, GiftCardFilter>;
  onOpen: (card: PurchasedGiftCard) => void;
  onFilter: () => void;
}

export const GiftCardList = ({pages, onOpen, onFilter}: GiftCardListProps) => {
  const {find} = usePictures();
  // Stays the same function until find or onOpen changes, so callers should pass a stable onOpen;
  // a new one on each render would defeat this.
  const renderRow = useCallback(
    (card: PurchasedGiftCard) => (
      <GiftCardItem card={card} picture={find(card.imageId).picture} onOpen={onOpen} />
    ),
    [find, onOpen],
  );
  return (
    <ListScreen
      pages={pages}
      renderRow={renderRow}
      emptyText={`${i18n('giftCard.noData')}\n${i18n('general.onlyLastMonth')}`}
      onFilter={onFilter}
    />
  );
};
