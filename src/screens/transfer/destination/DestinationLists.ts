import {tellOutcome, outcomeOf} from '../../../core/carryOut';
import {Loadable} from '../../../core/Loadable';
import type {ContactGroups} from '../../../domain/contacts/contactBook';
import {ContactUtils} from '../../../domain/contacts/ContactUtils';
import {
  getOrCreateSortedItems,
  getSortedItems,
  loadSortedItems,
  type TransferDestinationItem,
} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';
import {rememberScreen} from '../../../store/screenInView';

interface Lists {
  items: Partial<Record<DestinationKind, readonly TransferDestinationItem[]>>;
  /** Why the contacts are missing from them. */
  failure?: unknown;
}

/** What the customer can choose from without typing. */
export class DestinationLists extends Loadable<Lists> {
  constructor(private readonly kinds: readonly DestinationKind[]) {
    super();
  }

  readonly show = (): Promise<void> =>
    this.load(async () => {
      await Promise.all(this.kinds.map(loadSortedItems));
      const {contacts, failure} = this.kinds.every(getSortedItems)
        ? {contacts: {}}
        : await this.getContacts();
      const items = this.kinds.map(kind => [kind, getOrCreateSortedItems(kind, contacts)] as const);
      return {items: Object.fromEntries(items), failure};
    });

  /** Without them there are still the customer's own accounts. */
  private async getContacts(): Promise<{contacts?: ContactGroups; failure?: unknown}> {
    const isStillThere = rememberScreen();
    try {
      return {contacts: await ContactUtils.getContactList()};
    } catch (failure) {
      if (isStillThere()) tellOutcome(outcomeOf(failure));
      return {failure};
    }
  }
}
