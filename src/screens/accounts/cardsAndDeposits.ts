import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';

const lacksDeposit = (card: CardItem): boolean => CardUtils.cardItemHasCif(card) && !card.balanceCurrency;

/** Why cards have no balance, when that is because the deposits couldn't be loaded. */
export const missingDepositsError = (cards: readonly CardItem[]): unknown =>
  cards.some(lacksDeposit) ? DepositUtils.getDepositsFromCache().error : undefined;
