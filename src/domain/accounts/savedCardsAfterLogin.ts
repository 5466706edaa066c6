import {Services} from '../../server/Services';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {DeviceList, withoutFirst} from '../../util/DeviceList';
import {text, listOf, record} from '../../util/readers';
import {isKnown, ownCards, savedCards} from './CachedList';
import type {CardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {readSavedCardItems} from './cardRecords';
import {requireAnswer} from '../../server/errors';

/** Cards that the customer has removed, but the bank hasn't, or not yet: they are hidden on this device. */
const removedCards = new DeviceList(
  STORED.REMOVED_FAVORITE_SOURCE_CARDS,
  listOf(record<{pan: string}>({pan: text}, {})),
);

const withPan =
  (pan: string) =>
  (card: {pan: string}): boolean =>
    card.pan === pan;

/** Saved cards first, then the customer's own. */
const allCards = (): CardItem[] => [...savedCards.state.data, ...ownCards.state.data];

const load = async (): Promise<CardItem[]> => {
  if (isKnown(savedCards.state)) return savedCards.state.data;
  const ask = async () => {
    const {data} = await Services.cardFavoriteList({pans: []});
    // Read last: the customer may have removed a card while the bank was answering.
    return {data, removed: await removedCards.read().catch(() => [])};
  };
  return savedCards.load(ask, ({data, removed}) =>
    removed.reduce(
      (cards, {pan}) => withoutFirst(cards, withPan(pan)),
      requireAnswer(readSavedCardItems(data)),
    ),
  );
};

/** Changes a saved card by saving it again, which replaces it at the bank. */
const saveAgain = async (card: CardItem, changes: Partial<CardItem>): Promise<void> => {
  const {pan, nickname, ownerName, expireYear, expireMonth} = {...card, ...changes};
  await savedCards.changeAtBank(
    Services.saveCardFavorite({pan, nickName: nickname, ownerName, expireYear, expireMonth}),
  );
  Object.assign(savedCards.state.data.find(withPan(pan)) ?? {}, changes);
};

export const savedCardsAfterLogin = {
  load,

  /** Returns undefined if the customer has the card already. */
  save: async (pan: string, ownerName: string): Promise<CardItem | undefined> => {
    if (allCards().some(withPan(pan))) return undefined;
    // If the answer to an attempt was lost, this one or an earlier one, the bank's list tells whether it has the card.
    const findSaved = async () => (await load().catch(() => [])).find(withPan(pan));
    const known = await findSaved();
    if (known) return known;
    void removedCards.change(list => withoutFirst(list, withPan(pan))).catch(() => undefined);
    const request = Services.saveCardFavorite({pan, nickName: '', ownerName});
    const {data} = await savedCards.changeAtBank(request).catch(async (error: unknown) => {
      const saved = await findSaved();
      if (!saved) throw error;
      return {data: saved};
    });
    const id = text(data.id);
    if (!id) {
      savedCards.expire();
      return (await load()).find(withPan(pan));
    }
    const card: CardItem = {id, pan, ownerName};
    savedCards.change({data: [...withoutFirst(savedCards.state.data, withPan(pan)), card]});
    return card;
  },

  rename: async (card: CardItem, nickname: string): Promise<CardItem[]> => {
    const own = ownCards.state.data.find(withPan(card.pan));
    if (own) {
      await ownCards.changeAtBank(Services.setCardNickname({pan: card.pan, nickname}));
      Object.assign(ownCards.state.data.find(withPan(card.pan)) ?? {}, {nickname});
    } else await saveAgain(card, {nickname});
    return allCards();
  },

  setExpiry: async (pan: string, {year, month}: CardExpiry): Promise<void> => {
    const card = savedCards.state.data.find(withPan(pan));
    if (!card || (card.expireYear === year && card.expireMonth === month)) return;
    await saveAgain(card, {expireYear: year, expireMonth: month});
  },

  /**
   * Removes the card at the bank. Until that has succeeded, the card is hidden on this device, unless the customer saves
   * it again.
   */
  removeAtBank: async (id: CardItem['id'], pan: string): Promise<void> => {
    await removedCards.change(list => [...list, {pan}]).catch(() => undefined);
    await savedCards.changeAtBank(Services.removeCardFavorite({id}));
    await removedCards.change(list => withoutFirst(list, withPan(pan)));
  },

  /** Removes the card from the app's lists only. */
  remove: (pan: string): CardItem[] => {
    savedCards.change({data: withoutFirst(savedCards.state.data, withPan(pan))});
    return allCards();
  },
};
