import {errorRecordOf} from '../../server/ServiceError';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {isKnown, ownCards, savedCards, type CachedList} from './CachedList';
import type {CardItem} from './CardItem';
import {loadOwnCards} from './loadOwnCards';
import {savedCardsAfterLogin} from './savedCardsAfterLogin';
import {savedCardsBeforeLogin} from './savedCardsBeforeLogin';

export const cardSources = {
  USER: 'user',
  FAVOURITE: 'favourite',
  BEFORE_LOGIN: 'beforeLogin',
  ALL: 'all',
} as const;

/** 'user': own cards; 'favourite': cards saved at the bank; any other value: both. */
export type CardSource = (typeof cardSources)[keyof typeof cardSources];

/** The saved cards, then the own ones. */
interface AllCards {
  data: CardItem[];
  initialized: boolean;
  error: {userCardsError?: unknown; favoriteCardsError?: unknown};
}

/** The cached cards, without asking the bank. */
export function getCachedCards(source: 'user' | 'favourite'): CachedList<CardItem>;
export function getCachedCards(source?: 'beforeLogin' | 'all'): AllCards;
export function getCachedCards(source?: CardSource): CachedList<CardItem> | AllCards {
  const [own, saved] = [ownCards.state, savedCards.state];
  if (source === cardSources.USER) return own;
  if (source === cardSources.FAVOURITE) return saved;
  return {
    data: [...saved.data, ...own.data],
    initialized: saved.initialized && own.initialized,
    error: {userCardsError: own.error, favoriteCardsError: saved.error},
  };
}

/** Why some of the customer's cards are missing. */
export const missingCardsError = (): unknown => {
  const {userCardsError, favoriteCardsError} = getCachedCards().error;
  return userCardsError ?? favoriteCardsError;
};

/** The cards for a screen. `error` and `initialized` are set only where both kinds are loaded. */
export type LoadedCards = Pick<AllCards, 'data'> & Partial<AllCards>;

/**
 * Loads cards. When both kinds are asked for after login, it never rejects: the result has the cards that could be
 * loaded, and the errors of the others. `showPart` gets the known cards while the saved ones are still loading.
 */
export const loadCards = async (
  source?: CardSource,
  skipCache = false,
  showPart?: (cards: CardItem[]) => void,
): Promise<LoadedCards> => {
  if (!SessionManager.isLogin()) return {data: await savedCardsBeforeLogin.getList()};
  if (source === cardSources.USER) return {data: await loadOwnCards(skipCache), initialized: true};
  const failure: unknown = await loadOwnCards(skipCache).then(
    () => undefined,
    (error: unknown) => error,
  );
  // Whatever else is asked before the password would fail, too. After it, all are loaded again.
  if (errorRecordOf(failure).key === KEYS.SESSION_EXPIRE_ERROR) return getCachedCards();
  const {data} = getCachedCards();
  if (data.length > 0 && !isKnown(savedCards.state)) showPart?.(data);
  await savedCardsAfterLogin.load().catch(() => undefined);
  return getCachedCards();
};
