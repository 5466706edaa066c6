import {outcomeOf, tellOutcome} from '../../core/tellOutcome';
import {Loadable} from '../../core/Loadable';
import {withoutInfo, type ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import type {ContactInfo} from '../../server/services/contacts';

/**
 * A contact whose accounts are changed one by one. Each change sends the whole list, which replaces the one at the
 * bank.
 */
export class ShownContact extends Loadable<ContactPerson> {
  constructor(private readonly first: ContactPerson) {
    super(first);
  }

  get person(): ContactPerson {
    return this.state.data ?? this.first;
  }

  /** Adds the entry at the end, even if it replaces another one. */
  add = (info: ContactInfo, replaced?: ContactInfo): Promise<string> => {
    const {infoList} = this.person;
    return this.save([...(replaced ? withoutInfo(infoList, replaced) : infoList), info]);
  };

  remove = (info: ContactInfo): Promise<string> => this.save(withoutInfo(this.person.infoList, info));

  /** Returns an empty text when the contact is deleted. */
  delete = (): Promise<string> => ContactUtils.deleteContact(this.person);

  /** Takes over the contact as it was saved on another screen. */
  take = async (saved: ContactPerson): Promise<void> => {
    await this.keep(saved);
    await this.reload(saved.id);
  };

  /** Loads the contact as the bank has it now. */
  reload = async (contactId: string): Promise<void> => {
    await this.read(contactId);
    const {error} = this.state;
    if (error !== undefined) tellOutcome(outcomeOf(error));
  };

  /** Call after an unknown outcome: the customer then sees whether the change was saved. */
  recheck = (): Promise<void> => this.read(this.person.id);

  private read(contactId: string): Promise<void> {
    return this.load(async () => {
      const people = await ContactUtils.loadPeople();
      return people.find(({id}) => id === contactId) ?? this.person;
    });
  }

  private async save(infoList: ContactInfo[]): Promise<string> {
    const {person} = this;
    try {
      const saved = await ContactUtils.changeContact(person, {...person, infoList});
      await this.keep(saved);
      return saved.id;
    } catch (error) {
      if (outcomeOf(error).isUnknown) void this.recheck();
      throw error;
    }
  }

  /** Shows what was saved before it is loaded again: later changes build on it even if that load fails. */
  private keep(saved: ContactPerson): Promise<void> {
    return this.load(() => Promise.resolve(saved));
  }
}
