import {i18n} from '../../i18n/i18n';
import {storage} from '../../store/storage';
import {whileLoggedIn} from '../../server/currentLogin';
import type {CardType} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isRecord} from '../../util/readers';
import {decodeJsonString, isString} from '../../util/texts';
import {deposits, isKnown, ownCards} from '../accounts/CachedList';
import {isCardInUse} from '../accounts/cardOrder';
import {CardUtils} from '../accounts/CardUtils';
import {DepositUtils} from '../accounts/DepositUtils';
import type {DestinationKind} from '../transfers/types';
import type {ContactGroups, ContactItem} from './contactBook';

/**
 * A destination for transfers: an account of a contact, with the contact's id, or one of the customer's own accounts.
 */
export interface TransferDestinationItem
  extends Pick<ContactItem, 'type' | 'value' | 'fullName'>, Partial<Omit<ContactItem, 'type' | 'value'>> {
  fullName: string;
  isOwn?: boolean;
  cardType?: CardType;
  /** The product group of a deposit, and the colour that the bank gives it. */
  depositType?: string;
  color?: string;
}

/** Several contacts may hold the same account. */
export const keyOfDestination = ({id, value}: TransferDestinationItem): string => `${id ?? ''} ${value}`;

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** In the customer's own order, from the first shown to the last. */
    sortedCardsTransfer: TransferDestinationItem[];
    sortedDepositsTransfer: TransferDestinationItem[];
    sortedIbansTransfer: TransferDestinationItem[];
  }
}

export const DESTINATION_KINDS = ['CARD', 'DEPOSIT', 'IBAN'] as const satisfies DestinationKind[];

/** Used as the keys both in the global store and in the device's storage. */
const KEY_OF = {
  CARD: KEYS.SORTED_CARDS_TRANSFER,
  DEPOSIT: KEYS.SORTED_DEPOSITS_TRANSFER,
  IBAN: KEYS.SORTED_IBANS_TRANSFER,
} as const;

const ownCardItems = (): TransferDestinationItem[] => {
  const cards = ownCards.state.data;
  const balanceCurrency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? undefined;
  const able = CardUtils.filterCards(cards, {balanceCurrency, depositCanBeDestination: true});
  const usable = CardUtils.filterCards(CardUtils.filterCardsIfDepositsFailed(able, cards), {
    type: 'DEBIT',
    epaymentStatus: 'ACTIVE',
  }).filter(isCardInUse);
  const fullName = SessionManager.getLoginParams()?.fullName || i18n('transfer.myCard');
  return usable.map(({pan, type}) => ({type: 'CARD', isOwn: true, value: pan, fullName, cardType: type}));
};

const ownDepositItems = (): TransferDestinationItem[] => {
  const currency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? undefined;
  const able = DepositUtils.filterDeposits(deposits.state.data, {canBeDestination: true, currency});
  const fullName = SessionManager.getLoginParams()?.fullName || i18n('transfer.myDeposit');
  return able.map(({depositNumber, groupType, color}) => ({
    type: 'DEPOSIT',
    isOwn: true,
    value: depositNumber,
    fullName,
    depositType: groupType,
    color,
  }));
};

/** The customer's own accounts that can receive money, and whether all of them have been loaded. */
const OWN = {
  CARD: {items: ownCardItems, areKnown: () => isKnown(ownCards.state)},
  DEPOSIT: {items: ownDepositItems, areKnown: () => isKnown(deposits.state)},
  IBAN: {items: () => [], areKnown: () => true},
} satisfies Record<DestinationKind, {items: () => TransferDestinationItem[]; areKnown: () => boolean}>;

/** Updates the own accounts in the list: removes those that no longer exist, and adds new ones at the end. */
const withOwn = (
  list: readonly TransferDestinationItem[],
  own: readonly TransferDestinationItem[],
): TransferDestinationItem[] => {
  const left = new Map(own.map(item => [item.value, item]));
  const take = ({value}: TransferDestinationItem) => {
    const item = left.get(value);
    left.delete(value);
    return item ?? [];
  };
  const kept = list.flatMap(item => (item.id === undefined ? take(item) : item));
  return [...kept, ...left.values()];
};

/**
 * Updates the contacts' accounts in the list: removes those that aren't in the contact book any more, and adds new
 * ones at the end.
 */
const withContacts = (
  list: readonly TransferDestinationItem[],
  contacts: readonly ContactItem[] = [],
): TransferDestinationItem[] => {
  // A contact may have the same account twice: use the first.
  const held = new Map([...contacts].reverse().map(contact => [keyOfDestination(contact), contact]));
  const kept = list.flatMap(item =>
    item.id === undefined ? item : (held.get(keyOfDestination(item)) ?? []),
  );
  const known = new Set(kept.map(keyOfDestination));
  return [
    ...kept,
    ...contacts.filter(contact => {
      const key = keyOfDestination(contact);
      return held.get(key) === contact && !known.has(key);
    }),
  ];
};

export const getSortedItems = (kind: DestinationKind): TransferDestinationItem[] | undefined =>
  GlobalStore.get(KEY_OF[kind]) ?? undefined;

const put = (kind: DestinationKind, value: TransferDestinationItem[]): void =>
  void GlobalStore.set({key: KEY_OF[kind], value});

export const saveSortedItems = (kind: DestinationKind, list: TransferDestinationItem[]): void => {
  put(kind, list);
  void storage.setItem(KEY_OF[kind], JSON.stringify([...list].reverse())).catch(() => undefined);
};

/** Saves the customer's new order. Destinations may have come or gone while they were sorting; new ones stay last. */
export const saveDestinationOrder = (
  kind: DestinationKind,
  order: readonly TransferDestinationItem[],
): void => {
  const places = new Map(order.map((item, place) => [keyOfDestination(item), place]));
  const placeOf = (item: TransferDestinationItem) => places.get(keyOfDestination(item)) ?? order.length;
  const present = getSortedItems(kind) ?? [];
  saveSortedItems(
    kind,
    [...present].sort((one, other) => placeOf(one) - placeOf(other)),
  );
};

const isItem = (entry: unknown): entry is TransferDestinationItem =>
  isRecord(entry) && isString(entry.value) && isString(entry.fullName);

/** On the device the lists are stored in reverse order. */
const readSortedItems = async (kind: DestinationKind): Promise<TransferDestinationItem[] | undefined> => {
  const list = decodeJsonString(await storage.getItem(KEY_OF[kind]).catch(() => null));
  return Array.isArray(list) ? list.filter(isItem).reverse() : undefined;
};

/** Loads the customer's list into the global store, if there is one, and updates their own accounts in it. */
export const loadSortedItems = async (kind: DestinationKind): Promise<void> => {
  const stored = getSortedItems(kind) ?? (await whileLoggedIn(readSortedItems(kind)));
  const list = getSortedItems(kind) ?? stored;
  if (list) put(kind, OWN[kind].areKnown() ? withOwn(list, OWN[kind].items()) : list);
};

const isSameList = (
  one: readonly TransferDestinationItem[] = [],
  other: readonly TransferDestinationItem[],
): boolean => one.length === other.length && one.every((item, place) => item === other[place]);

/**
 * The customer's list, with the contacts as they are now. If there is none, it is made from the contacts and then the own
 * accounts, the newest first. It is stored only if everything could be loaded: otherwise the missing contacts would be
 * left out for good.
 */
export const getOrCreateSortedItems = (
  kind: DestinationKind,
  contacts?: ContactGroups,
): TransferDestinationItem[] => {
  const sorted = getSortedItems(kind);
  const list = sorted
    ? withContacts(sorted, contacts?.[kind])
    : withContacts(OWN[kind].items(), contacts?.[kind]).reverse();
  const isComplete = contacts && (sorted ?? OWN[kind].areKnown());
  if (isComplete && !isSameList(sorted, list)) saveSortedItems(kind, list);
  return list;
};
