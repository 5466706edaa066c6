import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';

const lacksDeposit = (card: CardItem): boolean => CardUtils.cardItemHasCif(card) && !card.balanceCurrency;

/** Gives cards that came before their deposits what only those tell, the balance above all. */
export const completeCards = (cards: readonly CardItem[]): void => {
  for (const card of cards.filter(lacksDeposit)) {
    const deposit = DepositUtils.getDepositObjectByDepositNumber(card.depositNumber);
    if (!deposit) continue;
    card.balance = deposit.balance;
    card.balanceCurrency = deposit.balanceCurrency;
    card.depositCanBeSource = deposit.canBeSource;
    card.depositCanBeDestination = deposit.canBeDestination;
  }
};

/** Why cards have no balance, when that is because the deposits couldn't be loaded. */
export const missingDepositsError = (cards: readonly CardItem[]): unknown =>
  cards.some(lacksDeposit) ? DepositUtils.getDepositsFromCache().error : undefined;
