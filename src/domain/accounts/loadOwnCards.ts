/*
 * Loads the customer's own cards together with their saved order, and publishes the outcome to
 * subscribers. Cached loads go through `ownCards` and are shared by callers who wait at the same
 * time; uncached ones leave the cached list alone and report only their failure to it.
 */
import {setFirstOwnCardSource} from '../../server/ownCards';
import {Services} from '../../server/Services';
import {sharedRequest} from '../../server/sharedRequest';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {isKnown, ownCards} from './CachedList';
import type {CardItem} from './CardItem';
import {readOwnCardItems} from './cardRecords';
import {readOrder} from './savedOrder';
import {requireAnswer} from '../../server/errors';

setFirstOwnCardSource(() => ownCards.state.data[0]?.pan);

const ask = () => Promise.all([Services.getAllCards(), readOrder('sortedCards')]);
const toItems = ([{data}, applySavedOrder]: Awaited<ReturnType<typeof ask>>): CardItem[] => {
  applySavedOrder();
  return requireAnswer(readOwnCardItems(data.cards));
};

const loadAll = sharedRequest(() => ownCards.load(ask, toItems));

const loadUncached = async (): Promise<CardItem[]> => {
  try {
    return toItems(await ask());
  } catch (error) {
    // Recorded so that the next ordinary load asks the bank instead of relying on the cache.
    ownCards.fail(error);
    throw error;
  }
};

/**
 * The customer's own cards, from the cache if they are there. With `skipCache` they are loaded from the bank and not
 * cached.
 */
export const loadOwnCards = async (skipCache = false): Promise<CardItem[]> => {
  const isCached = isKnown(ownCards.state) && !skipCache;
  const load = skipCache ? loadUncached : loadAll;
  // Subscribers are told an empty list, while the caller gets the error.
  const cards = await (isCached ? Promise.resolve(ownCards.state.data) : load()).catch((failure: unknown) => {
    publish([OBSERVER_TOPICS.USER_CARD_ITEMS], []);
    throw failure;
  });
  publish([OBSERVER_TOPICS.USER_CARD_ITEMS], cards);
  return cards;
};
