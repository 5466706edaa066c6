import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {deposits, ownCards} from '../accounts/CachedList';
import type {CardItem} from '../accounts/CardItem';
import {isCardInUse} from '../accounts/cardOrder';
import {CardUtils} from '../accounts/CardUtils';
import type {DepositItem} from '../accounts/DepositItem';
import {loadSourceCards, loadSourceDeposits} from '../payment/sources';
import type {DestinationKind} from './types';

interface Transfer {
  destination: string;
  destinationType: DestinationKind;
  currency: string;
}

const paysOnlyFromOwnCards = () => Boolean(GlobalStore.get(KEYS.SHOW_ONLY_USER_CARDS_IN_SOURCE));

/** The customer's own deposit behind a card number, a deposit number or an IBAN; the number itself when there is none. */
const depositBehind = (number: string): string =>
  deposits.state.data.find(({ibanNumber}) => ibanNumber === number)?.depositNumber ??
  ownCards.state.data.find(({pan}) => pan === number)?.depositNumber ??
  number;

/** Before login there are only saved cards, and some banks allow no transfer from those. */
export const needsLogin = (): boolean => !SessionManager.isLogin() && paysOnlyFromOwnCards();

const isUsable = (card: CardItem): boolean =>
  isCardInUse(card) && card.type === 'DEBIT' && card.epaymentStatus === 'ACTIVE';

/**
 * Of the cards that may pay, those from which money can be transferred to the destination. Saved cards only if the
 * bank's configuration allows them.
 */
export const filterValidSourceCards = (
  cards: readonly CardItem[],
  {destination}: Pick<Transfer, 'destination'>,
): CardItem[] => {
  const onlyOwn = paysOnlyFromOwnCards();
  const target = depositBehind(destination);
  return cards
    .filter(({pan, depositNumber}) => pan !== destination && depositNumber !== target)
    .filter(card => (CardUtils.cardItemHasCif(card) ? isUsable(card) : !onlyOwn));
};

/**
 * Of the deposits that may pay, those from which money can be transferred to the destination. For a card as
 * destination, the deposit must have a card too.
 */
export const filterValidSourceDeposits = (
  able: readonly DepositItem[],
  {destination, destinationType}: Pick<Transfer, 'destination' | 'destinationType'>,
): DepositItem[] => {
  const target = depositBehind(destination);
  const others = able.filter(({depositNumber}) => depositNumber !== target);
  if (destinationType !== 'CARD') return others;
  return [
    ...others.filter(({hasCard}) => hasCard === true),
    // The bank hasn't said whether these have a card.
    ...others.filter(({hasCard}) => hasCard === undefined),
  ];
};

/** `showPart` gets the known cards while others are still loading. */
export const loadTransferCards = async (
  transfer: Transfer,
  showPart?: (cards: CardItem[]) => void,
): Promise<CardItem[]> => {
  const cards = await loadSourceCards(transfer.currency, part => {
    const valid = filterValidSourceCards(part, transfer);
    if (valid.length > 0) showPart?.(valid);
  });
  return filterValidSourceCards(cards, transfer);
};

export const loadTransferDeposits = async (transfer: Transfer): Promise<DepositItem[]> =>
  filterValidSourceDeposits(await loadSourceDeposits(transfer.currency), transfer);
