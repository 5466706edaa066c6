import {i18n} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Services} from '../../server/Services';
import type {CardStatus, CardType} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isEmpty} from '../../util/texts';
import {cardSources, getCachedCards, loadCards, type CardSource, type LoadedCards} from './allCards';
import {patchCache, type BalanceEntry} from './balances';
import {bankOfCard} from './bankOfNumber';
import {ownCards, savedCards} from './CachedList';
import type {CardItem} from './CardItem';
import {cardItemHasCif, sortCardItems} from './cardOrder';
import {bankByCardPrefix, codeByCardPrefix} from './cardPrefixes';
import {DepositUtils} from './DepositUtils';
import {matching} from './matching';
import {blockCard, type CardToBlock} from './blockCard';
import {savedCardsAfterLogin} from './savedCardsAfterLogin';
import {savedCardsBeforeLogin} from './savedCardsBeforeLogin';
import {removeOrder, saveOrder} from './savedOrder';

const cardStatus = {
  OK: 'OK',
  HOT: 'HOT',
  WARM: 'WARM',
  BLOCKED: 'BLOCKED',
  CAPTURED: 'CAPTURED',
  EXPIRED: 'EXPIRED',
  INACTIVE: 'INACTIVE',
  SETTLEMENT: 'SETTLEMENT',
  CLOSED: 'CLOSED',
  DISABLE: 'DISABLE',
} as const satisfies {[Status in CardStatus]: Status};

const cardTypes = {
  DEBIT: 'DEBIT',
  BONUS: 'BONUS',
  CREDIT: 'CREDIT',
  LOAN: 'LOAN',
} as const satisfies {[Type in CardType]: Type};

type OnFailure = (error: unknown) => void;
const ignore = (): void => undefined;

const getCardItemByPan = (pan: string, cards?: readonly CardItem[]): CardItem | undefined => {
  const known = SessionManager.isLogin() ? getCachedCards().data : (GlobalStore.get(KEYS.CARD_ITEMS) ?? []);
  return (cards ?? known).find(card => card.pan === pan);
};

/** Whether the bank that the app is made for has issued the card. */
const isLocalCard = (pan: string): boolean => {
  const bank = bankOfCard(pan)?.bankName;
  return Boolean(bank) && bank?.toLowerCase() === GlobalStore.get(KEYS.BANK_ID)?.toLowerCase();
};

/**
 * Adds the cards whose deposit isn't known to those that passed a filter by deposit: if the deposits can't be loaded,
 * the customer must still see their cards.
 */
const filterCardsIfDepositsFailed = (filtered: readonly CardItem[], all: readonly CardItem[]): CardItem[] => {
  const cards = [
    ...filtered,
    ...all.filter(card => isEmpty(card.balanceCurrency)),
    ...all.filter(card => isEmpty(card.depositCanBeSource)),
  ];
  return cards.filter((card, index) => cards.findIndex(({pan}) => pan === card.pan) === index);
};

const cacheOf = (source: 'user' | 'favourite') => (source === cardSources.USER ? ownCards : savedCards);

const updateCardPropertyInCache = <Field extends keyof CardItem>(
  pan: string,
  field: Field,
  value: CardItem[Field],
  source: 'user' | 'favourite',
): CardItem[] => {
  const {data} = cacheOf(source).state;
  const card = data.find(other => other.pan === pan);
  if (card) card[field] = value;
  return data;
};

const savedCardsNow = () => (SessionManager.isLogin() ? savedCardsAfterLogin : savedCardsBeforeLogin);

/** The customer has the card already. */
class KnownCard extends Error {}

const saveCard = async (pan: string, ownerName: string): Promise<CardItem> => {
  const card = await savedCardsNow().save(pan, ownerName);
  if (!card) throw new KnownCard();
  return card;
};

/** Why `saveCard` has failed, as the customer reads it. */
const whyNotSaved = (error: unknown): string =>
  error instanceof KnownCard
    ? i18n('paymentScreen.duplicateCard')
    : ExceptionMessageResolver.getMessage(error, 'exceptions.doneOnce');

/** The customer's own cards and those they have saved: lists, order, and what is done to them. */
export const CardUtils = {
  cardStatus,
  cardTypes,
  cardSources,

  getUserCardsAndSavedCards: (
    onSuccess: (cards: LoadedCards) => void,
    onFailure: OnFailure = ignore,
    source?: CardSource,
    skipCache = false,
  ): void => void loadCards(source, skipCache).then(onSuccess, onFailure),

  getAfterLoginCardsFromCache: getCachedCards,
  getCardItemByPan,
  filterCards: matching<CardItem>,
  filterCardsIfDepositsFailed,
  cardItemHasCif,
  isLocalCard,

  /** The IBAN of the deposit that the card draws on, where it is known. */
  getIbanNumber: ({depositNumber}: CardItem): string | null | undefined =>
    depositNumber ? DepositUtils.getDepositObjectByDepositNumber(depositNumber)?.ibanNumber : null,

  getBaseInfo: bankOfCard,
  getBanksIIN: (): string[] => [...bankByCardPrefix.keys(), ...codeByCardPrefix.keys()],

  sortCardItems,
  saveSortedCardItems: (pans: string[]): void => saveOrder('sortedCards', pans),
  removeSortCardItems: (): void => removeOrder('sortedCards'),

  /** Stores the balances in the deposits. Cards read them from there, so the list stays the same. */
  updateCardListWithNewBalanceList: (cards: CardItem[], balances: readonly BalanceEntry[]): CardItem[] => {
    patchCache(balances);
    return cards;
  },

  updateCardPropertyInCache,

  /** Whether payments by card ask for CVV2 and expiry. */
  cvv2AndExpDateIsEnable: (): boolean => {
    const rules = GlobalStore.get(KEYS.CARD_PAYMENT_CONFIGS)?.cvv2AndExp;
    return (SessionManager.isLogin() ? rules?.private : rules?.public)?.show === true;
  },

  changeCardSecondPassword: (
    request: Parameters<typeof Services.changeCardSecondPassword>[0],
    onSuccess: () => void,
    onFailure: OnFailure,
  ): void => void Services.changeCardSecondPassword(request).then(() => onSuccess(), onFailure),

  saveCard,
  whyNotSaved,
  /** `onFailure` is given the text to show. */
  saveNewCard: (
    pan: string,
    ownerName: string,
    onSuccess: (card: CardItem) => void,
    onFailure: (message: string) => void,
  ): Promise<void> =>
    saveCard(pan, ownerName).then(onSuccess, (error: unknown) => onFailure(whyNotSaved(error))),

  /** Returns all cards, including the renamed one. */
  updateCardNickname: (card: CardItem, nickname: string): Promise<CardItem[]> =>
    savedCardsNow().rename(card, nickname),

  /** Stores the expiry that was typed for a payment, if the card is a saved one. */
  updateSavedCardExpireDate: (pan: string, expireYear: string, expireMonth: string): void =>
    void savedCardsNow().setExpiry(pan, {year: expireYear, month: expireMonth}).catch(ignore),

  /** Removes a saved card at the bank. Does nothing before login, when cards are saved on the device only. */
  removeCardItem: (id: CardItem['id'], pan: string): void => {
    if (SessionManager.isLogin()) void savedCardsAfterLogin.removeAtBank(id, pan).catch(ignore);
  },

  /** Removes a saved card from the app's lists, and passes on the cards that are left. */
  removeItemFromUserSavedListCard: (pan: string, onRemoved: (cards: CardItem[]) => void): void =>
    void Promise.resolve(savedCardsNow().remove(pan)).then(onRemoved, ignore),

  revokeCardItem: (card: CardToBlock, onSuccess: (cards?: CardItem[]) => void, onFailure: OnFailure): void =>
    void blockCard(card).then(onSuccess, onFailure),
};
