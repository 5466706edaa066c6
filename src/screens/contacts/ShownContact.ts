import {outcomeOf, tellOutcome} from '../../core/carryOut';
import {Loadable} from '../../core/Loadable';
import {withoutInfo, type ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import type {ContactInfo} from '../../server/services/contacts';

/** A contact whose accounts are changed one by one. The bank keeps exactly the list that it was sent last. */
export class ShownContact extends Loadable<ContactPerson> {
  constructor(private readonly first: ContactPerson) {
    super(first);
  }

  get person(): ContactPerson {
    return this.state.data ?? this.first;
  }

  /** The new entry stands at the end, also when it takes the place of another. */
  add = (info: ContactInfo, replaced?: ContactInfo): Promise<string> => {
    const {infoList} = this.person;
    return this.save([...(replaced ? withoutInfo(infoList, replaced) : infoList), info]);
  };

  remove = (info: ContactInfo): Promise<string> => this.save(withoutInfo(this.person.infoList, info));

  /** Its answer is empty when the contact has gone. */
  delete = (): Promise<string> => ContactUtils.deleteContact(this.person);

  /** What was saved elsewhere. */
  take = async (saved: ContactPerson): Promise<void> => {
    await this.keep(saved);
    await this.reload(saved.id);
  };

  /** As the bank has it at this moment. */
  reload = async (contactId: string): Promise<void> => {
    await this.read(contactId);
    const {error} = this.state;
    if (error !== undefined) tellOutcome(outcomeOf(error));
  };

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
      // The customer reads that it may have happened, and sees here whether it has.
      if (outcomeOf(error).isUnknown) void this.read(person.id);
      throw error;
    }
  }

  /** What follows builds on it, whether or not it can be loaded again. */
  private keep(saved: ContactPerson): Promise<void> {
    return this.load(() => Promise.resolve(saved));
  }
}
