import {ServiceError} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type GlobalState} from '../../store/GlobalStore';
import {Observable} from '../../store/Observable';
import type {CardItem} from './CardItem';
import type {DepositItem} from './DepositItem';

/** A list of the customer's things as the bank has given it. */
export interface CachedList<Item> {
  data: Item[];
  /** Why the latest load failed. */
  error?: unknown;
  /** A load has ended, well or not. */
  initialized: boolean;
  /** When the bank last told the balances. */
  balancesOf?: Date;
  /** They should be newer: the bank has failed, or keeps the app waiting. */
  oldBalances?: {error?: unknown};
}

/** Otherwise the bank is to be asked. */
export const isKnown = ({initialized, error}: CachedList<unknown>): boolean => initialized && !error;

declare module '../../store/GlobalStore' {
  interface GlobalState {
    userCards: CachedList<CardItem>;
    favoriteSourceCards: CachedList<CardItem>;
    depositList: CachedList<DepositItem>;
  }
}

type ListKey = 'userCards' | 'favoriteSourceCards' | 'depositList';

const NOTHING = {data: [], initialized: false};

/** One list, which lies in the global store, where a logout empties it. */
class ListCache<Item extends CardItem | DepositItem> extends Observable<CachedList<Item>> {
  private loads = 0;
  private latestSuccess = 0;
  /** How often it has been changed at the bank. */
  private changes = 0;

  constructor(
    private readonly key: ListKey,
    private readonly options: {keepsListOnFailure: boolean},
  ) {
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
   * Fills the list. Where loads overlap, an outcome counts unless a later load has succeeded before it; who asked
   * then gets the later list.
   */
  async load<Answer>(ask: () => Promise<Answer>, toItems: (answer: Answer) => Item[]): Promise<Item[]> {
    const load = ++this.loads;
    try {
      const answer = await this.askForLatest(ask);
      if (load < this.latestSuccess) return this.state.data;
      this.change({
        data: toItems(answer),
        error: undefined,
        initialized: true,
        balancesOf: new Date(),
        oldBalances: undefined,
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

  /** The bank may hold something else by now: whoever asks next gets what it says then. */
  expire(): void {
    this.change({initialized: false});
  }

  /** Waits for a change of the list at the bank. After a lost answer nobody knows whether it has happened. */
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

  /** An answer that was asked for before a change may lack it. */
  private async askForLatest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    const {changes} = this;
    const answer = await ask();
    return changes === this.changes ? answer : this.askForLatest(ask);
  }

  fail(error: unknown): void {
    this.change({data: this.options.keepsListOnFailure ? this.state.data : [], error, initialized: true});
  }
}

export const ownCards = new ListCache<CardItem>(KEYS.USER_CARDS, {keepsListOnFailure: true});
export const savedCards = new ListCache<CardItem>(KEYS.FAVORITE_SOURCE_CARDS, {keepsListOnFailure: false});
export const deposits = new ListCache<DepositItem>(KEYS.DEPOSIT_LIST, {keepsListOnFailure: false});
