import {tellOutcome, outcomeOf} from '../../../core/carryOut';
import {Loadable} from '../../../core/Loadable';
import {ContactUtils} from '../../../domain/contacts/ContactUtils';
import {
  getOrCreateSortedItems,
  getSortedItems,
  loadSortedItems,
  type TransferDestinationItem,
} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';

type Lists = Partial<Record<DestinationKind, readonly TransferDestinationItem[]>>;

/** What the customer can choose from without typing. */
export class DestinationLists extends Loadable<Lists> {
  constructor(private readonly kinds: readonly DestinationKind[]) {
    super();
  }

  readonly show = (): Promise<void> =>
    this.load(async () => {
      await Promise.all(this.kinds.map(loadSortedItems));
      const contacts = this.kinds.every(getSortedItems) ? {} : await this.getContacts();
      return Object.fromEntries(this.kinds.map(kind => [kind, getOrCreateSortedItems(kind, contacts)]));
    });

  /** Without them there are still the customer's own accounts. */
  private async getContacts() {
    try {
      return await ContactUtils.getContactList();
    } catch (error) {
      tellOutcome(outcomeOf(error));
      return undefined;
    }
  }
}
