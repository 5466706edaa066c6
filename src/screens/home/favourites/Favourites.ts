import {Services} from '../../../server/Services';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {inTurn} from '../../../util/inTurn';
import {arrangeMenu, dropUnknown, MAX_FAVOURITES, type Edit} from './favouriteList';

interface FavouritesState {
  list: readonly FavoriteLayoutItem[];
  /** The customer waits: nothing can be changed meanwhile. */
  busy: boolean;
  /** Why the bank's list is not there. */
  error?: unknown;
}

/** The home menu as far as it is known. */
export interface HomeMenu {
  items: readonly MenuItem[];
  /** The widgets are among them, if there are any. */
  isComplete: boolean;
}

const category = 'favorite_menu';

/** What the bank keeps of the customer's favourite menus. After a logout nothing of it is asked for or saved. */
export class Favourites {
  state: FavouritesState = {list: [], busy: true};
  private isLoaded = false;
  private menu: HomeMenu = {items: [], isComplete: false};
  private readonly oneByOne = inTurn();
  private readonly listeners = new Set<() => void>();

  constructor(private readonly onFailure: (error: unknown) => void) {}

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly load = async (): Promise<void> => {
    this.change({busy: true});
    try {
      const {data} = await Services.getFavorite({category});
      this.isLoaded = true;
      const list = (data.favoriteList ?? []).slice(0, MAX_FAVOURITES);
      this.change({list, busy: false, error: undefined});
      await this.dropUnknown();
    } catch (error) {
      this.change({busy: false, error});
      this.onFailure(error);
    }
  };

  /** The menu has changed. */
  readonly follow = (menu: HomeMenu): void => {
    this.menu = menu;
    void this.dropUnknown();
  };

  /** The bank takes the whole list: each is made from what the one before it has left. */
  readonly save = async (edit: Edit, {busy}: {busy: boolean}): Promise<void> => {
    if (busy) this.change({busy});
    try {
      await this.oneByOne(async () => {
        const layout = edit(this.state.list);
        await Services.saveAndDeleteFavorite({category, version: 1, layout});
        this.change({list: layout});
      });
    } catch (error) {
      this.restore();
      this.onFailure(error);
    }
    if (busy) this.change({busy: false});
  };

  /** Shows again what the bank has, whatever the customer has dragged where. */
  readonly restore = (): void => this.change({list: [...this.state.list]});

  /** Favourites whose entries are gone for good. Until that is certain they are only hidden. */
  private async dropUnknown(): Promise<void> {
    const {items, isComplete} = this.menu;
    if (!this.isLoaded || !isComplete || items.length === 0) return;
    if (arrangeMenu(this.state.list, items).unknown.length > 0)
      await this.save(dropUnknown(items), {busy: false});
  }

  private change(change: Partial<FavouritesState>): void {
    this.state = {...this.state, ...change};
    this.listeners.forEach(listener => listener());
  }
}
