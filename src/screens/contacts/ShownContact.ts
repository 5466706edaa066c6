import {outcomeOf, tellOutcome} from '../../core/carryOut';
import {Loadable} from '../../core/Loadable';
import {toSaveRequest, type ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import type {ContactInfo} from '../../server/services/contacts';

const isSame = (a: ContactInfo, b: ContactInfo): boolean =>
  a.contactInfoType === b.contactInfoType && a.value === b.value && a.title === b.title;

/** Without the entry; one that has an equal beside it leaves that there. */
const without = (infoList: readonly ContactInfo[], gone?: ContactInfo): ContactInfo[] => {
  const place = gone ? infoList.findIndex(info => isSame(info, gone)) : -1;
  return infoList.filter((_, index) => index !== place);
};

/** A contact whose accounts are changed one by one. The bank keeps exactly the list that it was sent last. */
export class ShownContact extends Loadable<ContactPerson> {
  constructor(private readonly first: ContactPerson) {
    super(first);
  }

  get person(): ContactPerson {
    return this.state.data ?? this.first;
  }

  /** The new entry stands at the end, also when it takes the place of another. */
  add = (info: ContactInfo, replaced?: ContactInfo): Promise<string> =>
    this.save([...without(this.person.infoList, replaced), info]);

  remove = (info: ContactInfo): Promise<string> => this.save(without(this.person.infoList, info));

  /** Its answer is empty when the contact has gone. */
  delete = (): Promise<string> => {
    const {id, firstName = ''} = this.person;
    return ContactUtils.saveAndDeleteContact({name: firstName, contactId: id});
  };

  /** What was saved elsewhere. */
  take = async (saved: ContactPerson): Promise<void> => {
    await this.keep(saved);
    await this.reload(saved.id);
  };

  /** As the bank has it at this moment. */
  reload = async (contactId: string): Promise<void> => {
    await this.load(async () => {
      const people = await ContactUtils.loadPeople();
      return people.find(({id}) => id === contactId) ?? this.person;
    });
    const {error} = this.state;
    if (error !== undefined) tellOutcome(outcomeOf(error));
  };

  private async save(infoList: ContactInfo[]): Promise<string> {
    const changed = {...this.person, infoList};
    const contactId = await ContactUtils.saveAndDeleteContact(toSaveRequest(changed));
    await this.keep(changed);
    return contactId;
  }

  /** What follows builds on it, whether or not it can be loaded again. */
  private keep(saved: ContactPerson): Promise<void> {
    return this.load(() => Promise.resolve(saved));
  }
}
