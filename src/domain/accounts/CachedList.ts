import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type GlobalState} from '../../store/GlobalStore';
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
}

declare module '../../store/GlobalStore' {
  interface GlobalState {
    userCards: CachedList<CardItem>;
    favoriteSourceCards: CachedList<CardItem>;
    depositList: CachedList<DepositItem>;
  }
}

type ListKey = 'userCards' | 'favoriteSourceCards' | 'depositList';

/** Keeps one list in the global store, where a logout empties it. */
export class ListCache<Item extends CardItem | DepositItem> {
  private loads = 0;
  private latestSuccess = 0;

  constructor(
    private readonly key: ListKey,
    private readonly options: {keepsListOnFailure: boolean},
  ) {}

  read(): CachedList<Item> {
    const list = GlobalStore.get(this.key) as CachedList<Item> | null | undefined;
    return list ?? {data: [], initialized: false};
  }

  /** Changes what the list holds, never whether it counts as loaded or failed. */
  change(data: Item[]): void {
    this.open().data = data;
  }

  /**
   * Fills the list. Where loads overlap, an outcome counts unless a later load has succeeded before it; who asked
   * then gets the later list.
   */
  async load<Answer>(request: Promise<Answer>, toItems: (answer: Answer) => Item[]): Promise<Item[]> {
    const load = ++this.loads;
    const list = this.open();
    try {
      const answer = await request;
      if (load < this.latestSuccess) return list.data;
      Object.assign(list, {
        data: toItems(answer),
        error: undefined,
        initialized: true,
        balancesOf: new Date(),
      });
      this.latestSuccess = load;
      return list.data;
    } catch (error) {
      if (load < this.latestSuccess) return list.data;
      this.fail(error);
      throw error;
    }
  }

  /** The bank may hold something else by now: whoever asks next gets what it says then. */
  expire(): void {
    this.open().initialized = false;
  }

  fail(error: unknown): void {
    const list = this.open();
    Object.assign(list, {data: this.options.keepsListOnFailure ? list.data : [], error, initialized: true});
  }

  private open(): CachedList<Item> {
    const list = this.read();
    GlobalStore.set({key: this.key, value: list as GlobalState[ListKey]});
    return list;
  }
}

export const ownCards = new ListCache<CardItem>(KEYS.USER_CARDS, {keepsListOnFailure: true});
export const savedCards = new ListCache<CardItem>(KEYS.FAVORITE_SOURCE_CARDS, {keepsListOnFailure: false});
export const deposits = new ListCache<DepositItem>(KEYS.DEPOSIT_LIST, {keepsListOnFailure: false});
