import {tellOutcome, outcomeOf} from '../../../core/tellOutcome';
import {Loadable} from '../../../core/Loadable';
import {deposits, ownCards} from '../../../domain/accounts/CachedList';
import type {ContactGroups} from '../../../domain/contacts/contactBook';
import {ContactUtils} from '../../../domain/contacts/ContactUtils';
import {
  getOrCreateSortedItems,
  getSortedItems,
  loadSortedItems,
  type TransferDestinationItem,
} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';
import {Navigation} from '../../../platform/navigation';
import {pause} from '../../../platform/pause';
import {hasSessionAgain} from '../../../server/afterPassword';
import {rememberScreen} from '../../../store/screenInView';

const OWN = {CARD: ownCards, DEPOSIT: deposits, IBAN: undefined};

interface Lists {
  items: Partial<Record<DestinationKind, readonly TransferDestinationItem[]>>;
  /** Kinds whose list lacks contacts or own accounts, because they couldn't be loaded. */
  incomplete: readonly DestinationKind[];
}

/** The destinations that the customer can choose without typing. */
export class DestinationLists extends Loadable<Lists> {
  constructor(private readonly kinds: readonly DestinationKind[]) {
    super();
  }

  readonly show = (): Promise<void> => this.ask(true);

  /** For new accounts. Unless these are the first lists, nobody has asked for them: a failure isn't told. */
  readonly renew = (): Promise<void> => this.ask(!this.state.data);

  private ask(tellsFailure: boolean): Promise<void> {
    return this.load(async () => {
      // Show what is in memory at once: if the customer has just sorted it, no row may move under their finger later.
      if (ContactUtils.isBookKnown() && this.kinds.every(getSortedItems)) {
        await Promise.all(this.kinds.map(loadSortedItems));
        return this.collect(await ContactUtils.getContactList());
      }
      // The screen that asks comes into view only after this call.
      await pause();
      const isStillThere = tellsFailure ? rememberScreen() : () => false;
      // There may be thousands of contacts: don't hold up the screen while it moves in, nor do everything at once.
      await Navigation.atRest();
      await Promise.all(this.kinds.map(loadSortedItems));
      const contacts = await this.getContacts(isStillThere);
      await pause();
      const lists = this.collect(contacts);
      await pause();
      return lists;
    });
  }

  private collect(contacts?: ContactGroups): Lists {
    // What was shown before stays.
    if (!contacts && this.state.data) return {...this.state.data, incomplete: this.kinds};
    const items = this.kinds.map(kind => [kind, getOrCreateSortedItems(kind, contacts)] as const);
    const incomplete = this.kinds.filter(kind => !contacts || OWN[kind]?.state.error);
    return {items: Object.fromEntries(items), incomplete};
  }

  /** Undefined if they can't be loaded: the lists still show the customer's own accounts. */
  private async getContacts(isStillThere: () => boolean): Promise<ContactGroups | undefined> {
    try {
      return await ContactUtils.getContactList();
    } catch (failure) {
      if (await hasSessionAgain(failure)) return this.getContacts(isStillThere);
      if (isStillThere()) tellOutcome(outcomeOf(failure));
      return undefined;
    }
  }
}
