import {ServiceError} from '../../server/ServiceError';
import {ACCOUNT_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type GlobalState} from '../../store/GlobalStore';
import {Observable} from '../../store/Observable';
import type {CardItem} from './CardItem';
import type {DepositItem} from './DepositItem';

/** A list of the customer's cards or deposits, as last loaded from the bank. */
export interface CachedList<Item> {
  data: Item[];
  /** Why the latest load failed. */
  error?: unknown;
  /** True after the first load, also if it failed. */
  initialized: boolean;
  /** When the bank was asked for the balances. */
  balancesOf?: Date;
  /** Set when the balances are out of date: loading newer ones has failed (`error`) or takes long. */
  oldBalances?: {error?: unknown};
  /** Deposits that the bank has left out of the latest balances, by number, and when theirs is from. */
  leftOut?: Readonly<Record<string, Date>>;
}

/** True if the cached list can be used. Otherwise load it. */
export const isKnown = ({initialized, error}: CachedList<unknown>): boolean => initialized && !error;

declare module '../../store/GlobalStore' {
  interface GlobalState {
    userCards: CachedList<CardItem>;
    favoriteSourceCards: CachedList<CardItem>;
    depositList: CachedList<DepositItem>;
  }
}

type ListKey = (typeof KEYS)[keyof typeof KEYS];

const NOTHING = {data: [], initialized: false};

/** A list kept in the global store, where a logout removes it. */
class ListCache<Item extends CardItem | DepositItem> extends Observable<CachedList<Item>> {
  private loads = 0;
  private latestSuccess = 0;
  /** Counts the changes of this list at the bank. */
  private changes = 0;

  constructor(private readonly key: ListKey) {
    super(NOTHING);
  }

  override get state(): CachedList<Item> {
    return (GlobalStore.get(this.key) as CachedList<Item> | null | undefined) ?? NOTHING;
  }

  override change(part: Partial<CachedList<Item>>): void {
    GlobalStore.set({key: this.key, value: {...this.state, ...part} as GlobalState[ListKey]});
    super.change({});
  }

  /**
   * Loads the list. If several loads overlap, the result of an older one is dropped once a newer one has succeeded;
   * its caller then gets the newer list.
   */
  async load<Answer>(ask: () => Promise<Answer>, toItems: (answer: Answer) => Item[]): Promise<Item[]> {
    const load = ++this.loads;
    const [asked, {oldBalances}] = [new Date(), this.state];
    try {
      const answer = await this.askForLatest(ask);
      if (load < this.latestSuccess) return this.state.data;
      this.change({
        data: toItems(answer),
        error: undefined,
        initialized: true,
        ...this.ageOfBalances(asked, oldBalances),
      });
      this.latestSuccess = load;
    } catch (error) {
      if (load >= this.latestSuccess) {
        this.fail(error);
        throw error;
      }
    }
    return this.state.data;
  }

  /** Call when the list at the bank may have changed: the next caller loads it again. */
  expire(): void {
    this.changes++;
    this.change({initialized: false});
  }

  /**
   * Wrap every request that changes the list at the bank in this. If its outcome is unknown, the list is loaded again
   * for the next caller.
   */
  async changeAtBank<Answer>(act: Promise<Answer>): Promise<Answer> {
    try {
      return await act;
    } catch (error) {
      if (error instanceof ServiceError && error.isOutcomeUnknown) this.expire();
      throw error;
    } finally {
      this.changes++;
    }
  }

  /** If the list was changed at the bank during the request, the answer may be outdated: ask again. */
  private async askForLatest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    const {changes} = this;
    const answer = await ask();
    return changes === this.changes ? answer : this.askForLatest(ask);
  }

  /**
   * Newer balances may have been loaded, or have failed to load, while the bank was answering: the list must not pass for
   * fresh then, for it may be from before a payment.
   */
  private ageOfBalances(asked: Date, oldBefore: CachedList<Item>['oldBalances']): Partial<CachedList<Item>> {
    const {balancesOf, oldBalances} = this.state;
    if (balancesOf && balancesOf > asked) return {};
    return {
      balancesOf: asked,
      oldBalances: oldBalances === oldBefore ? undefined : oldBalances,
      leftOut: undefined,
    };
  }

  /** What was loaded before stays: the customer may have chosen one of these accounts to pay. */
  fail(error: unknown): void {
    this.change({error, initialized: true});
  }
}

export const ownCards = new ListCache<CardItem>(KEYS.USER_CARDS);
export const savedCards = new ListCache<CardItem>(KEYS.FAVORITE_SOURCE_CARDS);
export const deposits = new ListCache<DepositItem>(KEYS.DEPOSIT_LIST);

const LISTS: Record<ListKey, {expire(): void}> = {
  userCards: ownCards,
  favoriteSourceCards: savedCards,
  depositList: deposits,
};

/** Call when the bank may know better: all accounts are loaded again for the next caller. */
export const expireAccounts = (): void => Object.values(LISTS).forEach(list => list.expire());
