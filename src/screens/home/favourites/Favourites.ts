import {carryOut} from '../../../core/carryOut';
import {outcomeOf, tellOutcome} from '../../../core/tellOutcome';
import {readMenuItem} from '../../../core/configuration/readConfiguration';
import {Loadable} from '../../../core/Loadable';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {Observable} from '../../../store/Observable';
import {inTurn} from '../../../util/inTurn';
import {listOf, text} from '../../../util/readers';
import {arrangeMenu, dropUnknown, MAX_FAVOURITES, type Edit} from './favouriteList';

interface FavouritesState {
  list: readonly FavoriteLayoutItem[];
  /** True while the customer waits for the bank: nothing can be changed then. */
  busy: boolean;
  /** Why the list couldn't be loaded. */
  error?: unknown;
}

export interface HomeMenu {
  /** What the customer can open. */
  items: readonly MenuItem[];
  /**
   * All entries that the bank has for the customer, also those that this build can't open. Absent until they are
   * loaded.
   */
  offered?: readonly MenuItem[];
}

const category = 'favorite_menu';

const readFavourites = listOf((value): FavoriteLayoutItem | undefined => {
  const item = readMenuItem(value);
  return item && {...item, color: text((value as {color?: unknown}).color) ?? ''};
});

/** What the bank keeps of the customer's favourite menus. After a logout nothing of it is asked for or saved. */
export class Favourites extends Observable<FavouritesState> {
  /** As the bank has sent them. */
  private readonly loaded = new Loadable<readonly FavoriteLayoutItem[]>();
  private menu: HomeMenu = {items: []};
  private readonly oneByOne = inTurn();

  constructor() {
    super({list: [], busy: true});
  }

  readonly load = async (): Promise<void> => {
    this.change({busy: true});
    await this.loaded.load(async () => {
      const {data} = await Services.getFavorite({category});
      return requireAnswer(readFavourites(data.favoriteList)).slice(0, MAX_FAVOURITES);
    });
    const {data, error, loading} = this.loaded.state;
    // A newer request is running: its answer counts.
    if (loading) return;
    if (error === undefined) {
      this.change({list: data, busy: false, error});
      await this.dropUnknown();
    } else {
      this.change({busy: false, error});
      tellOutcome(outcomeOf(error));
    }
  };

  /** Call when the menu has changed. */
  readonly follow = (menu: HomeMenu): void => {
    this.menu = menu;
    void this.dropUnknown();
  };

  /** Saves what the customer has changed. */
  readonly save = (edit: Edit, {busy}: {busy: boolean}): Promise<void> =>
    carryOut(() => this.send(edit), {
      place: busy ? {showLoading: () => this.wait(true), hideLoading: () => this.wait(false)} : undefined,
      about: this,
      texts: 'exceptions.doneOnce',
      failed: ({isUnknown}) => {
        this.restore();
        if (isUnknown) void this.load();
      },
    });

  /** Shows the saved list again, for example after a drag that couldn't be saved. */
  readonly restore = (): void => this.change({list: [...this.state.list]});

  /**
   * Sends one change at a time: the bank replaces the whole list, so each change starts from the result of the last.
   */
  private send(edit: Edit): Promise<void> {
    return this.oneByOne(async () => {
      const layout = edit(this.state.list);
      await Services.saveAndDeleteFavorite({category, version: 1, layout});
      this.change({list: layout});
    });
  }

  private wait(busy: boolean): void {
    this.change({busy});
  }

  /**
   * Removes favourites that the bank no longer offers. Those that only this build can't open are hidden, but kept. The
   * customer hasn't asked for it, so they aren't told of a failure: it is tried again when the favourites are loaded.
   */
  private async dropUnknown(): Promise<void> {
    const {offered = []} = this.menu;
    if (!this.loaded.state.data || offered.length === 0) return;
    if (arrangeMenu(this.state.list, offered).unknown.length > 0)
      await this.send(dropUnknown(offered)).catch(() => undefined);
  }
}
