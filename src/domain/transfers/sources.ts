import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {CardItem} from '../accounts/CardItem';
import {CardUtils} from '../accounts/CardUtils';
import type {DepositItem} from '../accounts/DepositItem';
import {filterSourceCards} from '../payment/sources';
import type {DestinationKind} from './types';

interface Destination {
  destination: string;
  destinationType: DestinationKind;
  currency: string;
}

const isUsable = ({status, type, epaymentStatus}: CardItem): boolean =>
  status === 'OK' && type === 'DEBIT' && epaymentStatus === 'ACTIVE';

/** The cards that money can come from; saved ones only where the bank allows that. */
export const filterValidSourceCards = (
  cards: readonly CardItem[],
  {destination, currency}: Pick<Destination, 'destination' | 'currency'>,
): CardItem[] => {
  const onlyOwn = Boolean(GlobalStore.get(KEYS.SHOW_ONLY_USER_CARDS_IN_SOURCE));
  return filterSourceCards(cards, currency).filter(
    card => card.pan !== destination && (CardUtils.cardItemHasCif(card) ? isUsable(card) : !onlyOwn),
  );
};

/** The deposits that money can come from. It reaches a card only through a deposit that has one itself. */
export const filterValidSourceDeposits = (
  deposits: readonly DepositItem[],
  {destination, destinationType, currency}: Destination,
): DepositItem[] => {
  const able = deposits.filter(
    deposit => deposit.canBeSource && deposit.currency === currency && deposit.depositNumber !== destination,
  );
  if (destinationType !== 'CARD') return able;
  return [
    ...able.filter(({hasCard}) => hasCard === true),
    // The bank hasn't said whether they have one.
    ...able.filter(({hasCard}) => hasCard === undefined),
  ];
};
