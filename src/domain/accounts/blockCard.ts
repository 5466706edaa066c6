import {Services} from '../../server/Services';
import {ownCards, savedCards} from './CachedList';
import {cardItemHasCif} from './cardOrder';
import type {CardItem} from './CardItem';

/** What the customer types of a card that isn't their own. */
export type TypedCardInfo = Parameters<typeof Services.revokeCard>[0];

export interface CardToBlock {
  cardItem: CardItem;
  /** Not needed for an own card. */
  cardInfo?: TypedCardInfo;
}

const blockInCache = (pan: string): CardItem[] => {
  for (const {data} of [ownCards.state, savedCards.state]) {
    const card = data.find(other => other.pan === pan);
    if (!card) continue;
    card.status = 'HOT';
    return data;
  }
  return [];
};

/** Blocks a card for good. For an own card, returns the cached list that contains it, otherwise undefined. */
export const blockCard = async ({cardItem, cardInfo}: CardToBlock): Promise<CardItem[] | undefined> => {
  if (cardInfo && !cardItemHasCif(cardItem)) {
    await Services.revokeCard(cardInfo);
    return undefined;
  }
  await ownCards.changeAtBank(Services.revokeCardWithCif({pan: cardItem.pan}));
  return blockInCache(cardItem.pan);
};
