import type {CardType} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isEmpty} from '../../util/texts';
import type {CardItem} from './CardItem';
import {applyOrder} from './savedOrder';

/** True for the customer's own cards. */
export const cardItemHasCif = ({cif}: Pick<CardItem, 'cif'>): boolean => !isEmpty(cif);

/** The bank may leave the status out: only a card that it calls something else is out of use. */
export const isCardInUse = ({status}: Pick<CardItem, 'status'>): boolean =>
  status === undefined || status === 'OK';

const TYPES: readonly CardType[] = ['LOAN', 'CREDIT', 'BONUS', 'DEBIT'];

/** Sorts by the order of `TYPES`. Cards of other types come first. */
const groupByType = (cards: CardItem[]): CardItem[] => {
  const rank = ({type}: CardItem) => (type ? TYPES.indexOf(type) : -1);
  return cards.sort((one, other) => rank(one) - rank(other));
};

/**
 * Sorts cards for lists that show the last one first. The customer's own order counts, with new cards at the
 * beginning. Without one: saved cards, own cards that can't be used, usable own cards.
 */
export const sortCardItems = (
  cards: readonly CardItem[],
  reverse = false,
  hideOtherOwnCards = true,
): CardItem[] => {
  const own = cards.filter(cardItemHasCif);
  const saved = cards.filter(card => !cardItemHasCif(card));
  const usable = own.filter(isCardInUse);
  const others = hideOtherOwnCards ? [] : own.filter(card => !isCardInUse(card));

  const sort = (): CardItem[] => {
    if (!SessionManager.isLogin()) return saved;
    const order = GlobalStore.get(KEYS.SORTED_CARDS);
    return order
      ? applyOrder([...usable, ...others, ...saved], order, ({pan}) => pan)
      : [...saved, ...groupByType(others), ...groupByType(usable)];
  };
  return reverse ? sort().reverse() : sort();
};
