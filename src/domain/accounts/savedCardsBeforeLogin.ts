import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {DeviceList, withoutFirst} from '../../util/DeviceList';
import {asSent, text, listOf, record} from '../../util/readers';
import type {CardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';

/** Before login, saved cards are stored on the device. The global store has a copy of the list. */
const cards = new DeviceList(STORED.CARD_ITEMS, listOf(asSent<CardItem>(record({pan: text}, {}))));

const change = async (toChanged: (list: CardItem[]) => CardItem[]): Promise<CardItem[]> => {
  const changed = await cards.change(toChanged);
  GlobalStore.set({key: KEYS.CARD_ITEMS, value: changed});
  return changed;
};

const changeCard = (pan: string, fields: Partial<CardItem>): Promise<CardItem[]> =>
  change(list => list.map(card => (card.pan === pan ? {...card, ...fields} : card)));

export const savedCardsBeforeLogin = {
  getList: async (): Promise<CardItem[]> => {
    const held = GlobalStore.get(KEYS.CARD_ITEMS);
    return held?.length ? held : cards.read();
  },

  /** Returns undefined if the card is saved already. */
  save: async (pan: string, ownerName: string): Promise<CardItem | undefined> => {
    const card: CardItem = {id: new Date().toISOString(), pan, ownerName};
    const list = await change(saved => (saved.some(other => other.pan === pan) ? saved : [...saved, card]));
    return list.includes(card) ? card : undefined;
  },

  rename: ({pan}: CardItem, nickname: string): Promise<CardItem[]> => changeCard(pan, {nickname}),

  setExpiry: async (pan: string, {year, month}: CardExpiry): Promise<void> => {
    await changeCard(pan, {expireYear: year, expireMonth: month});
  },

  /** Returns the cards that are left, or all of them if the device can't store the change. */
  remove: (pan: string): Promise<CardItem[]> =>
    change(list => withoutFirst(list, card => card.pan === pan)).catch(
      () => GlobalStore.get(KEYS.CARD_ITEMS) ?? [],
    ),
};
