import {SessionManager} from '../../server/SessionManager';
import {loadCards, missingCardsError} from '../accounts/allCards';
import type {CardItem} from '../accounts/CardItem';
import {isCardInUse} from '../accounts/cardOrder';
import {CardUtils} from '../accounts/CardUtils';
import type {DepositItem} from '../accounts/DepositItem';
import {DepositUtils} from '../accounts/DepositUtils';
import {knownDeposits} from '../accounts/loadDeposits';

/** The deposits that may pay in the currency. */
export const loadSourceDeposits = async (currency?: string): Promise<DepositItem[]> =>
  DepositUtils.filterDeposits(await knownDeposits(), {canBeSource: true, currency});

/**
 * The cards that may pay in the currency: own cards whose deposits allow it, and saved cards. A card that is both
 * counts as an own card.
 */
export const filterSourceCards = (cards: readonly CardItem[], currency?: string): CardItem[] => {
  const own = cards.filter(CardUtils.cardItemHasCif);
  const saved = cards.filter(({pan}) => !own.some(card => card.pan === pan));
  const able = own.filter(
    card =>
      (card.type === 'DEBIT' || card.type === 'CREDIT') &&
      isCardInUse(card) &&
      card.epaymentStatus === 'ACTIVE' &&
      card.balanceCurrency === currency &&
      card.depositCanBeSource,
  );
  return CardUtils.filterCardsIfDepositsFailed(able, [...own, ...saved]);
};

/** `showPart` gets the known cards while others are still loading. */
export const loadSourceCards = async (
  currency?: string,
  showPart?: (cards: CardItem[]) => void,
): Promise<CardItem[]> => {
  // Load the deposits first: the currency of a card is that of its deposit.
  if (SessionManager.isLogin()) await knownDeposits().catch(() => undefined);
  const {data} = await loadCards('all', false, part => {
    const able = filterSourceCards(part, currency);
    if (able.length > 0) showPart?.(able);
  });
  const cards = filterSourceCards(data, currency);
  const error = missingCardsError();
  if (cards.length === 0 && SessionManager.isLogin() && error) throw error as Error;
  return cards;
};
