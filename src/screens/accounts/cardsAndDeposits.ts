import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {i18n} from '../../i18n/i18n';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {replaceNamedPlaceholders} from '../../util/placeholders';

const lacksDeposit = (card: CardItem): boolean => CardUtils.cardItemHasCif(card) && !card.balanceCurrency;

/** How old the balances are that couldn't be refreshed. */
export const describeOldBalances = (): string => {
  const time = DepositUtils.getDepositsFromCache().balancesOf ?? new Date();
  const isToday = time.toDateString() === new Date().toDateString();
  const TIME = toLocaleDate(time, isToday ? Formats.simpleTime : Formats.fullDate2);
  return replaceNamedPlaceholders(i18n('accountInfoScreen.oldBalances'), {TIME});
};

/** Why cards have no balance, when that is because the deposits couldn't be loaded. */
export const missingDepositsError = (cards: readonly CardItem[]): unknown =>
  cards.some(lacksDeposit) ? DepositUtils.getDepositsFromCache().error : undefined;
