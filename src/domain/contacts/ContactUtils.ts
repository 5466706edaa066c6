import {pause} from '../../platform/pause';
import {asOneChange} from '../../server/changesUnderWay';
import {whileLoggedIn} from '../../server/currentLogin';
import {Services} from '../../server/Services';
import {sharedRequest} from '../../server/sharedRequest';
import type {Contact, ContactSaveRequest} from '../../server/services/contacts';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {asSent, listOf, record, text} from '../../util/readers';
import {
  changePerson,
  isSamePerson,
  toGroups,
  toPerson,
  toSaveRequest,
  type ContactGroups,
  type ContactPerson,
  type NewContact,
} from './contactBook';
import {
  DESTINATION_KINDS,
  getOrCreateSortedItems,
  getSortedItems,
  loadSortedItems,
} from './sortedDestinations';
import {outcomeUnknownError, requireAnswer} from '../../server/errors';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    contacts: ContactGroups;
    contactsGroupByPerson: ContactPerson[];
  }
}

/** Large enough to get all contacts in one answer. */
const LENGTH = 1_000_000;

let changes = 0;

const clearContactsCache = (): void => {
  changes++;
  GlobalStore.set({key: KEYS.CONTACTS, value: null});
};

/** Leaves out contacts without an id, which could be neither changed nor removed. */
const readContacts = listOf(asSent<Contact>(record({id: text}, {})));

const askForContacts = sharedRequest(async (): Promise<Contact[]> => {
  const {data} = await Services.getContacts({length: LENGTH});
  // There may be thousands: don't read them in the same piece of work that has decoded the answer.
  await whileLoggedIn(pause());
  return requireAnswer(readContacts(data.contacts));
});

/** All contacts, always loaded from the bank. */
const loadPeople = async (): Promise<ContactPerson[]> => (await askForContacts()).map(toPerson);

const isBookKnown = (): boolean => Boolean(GlobalStore.get(KEYS.CONTACTS));

/** The customer's contact book, from memory if it has been loaded. Don't change the result. */
const getContactList = async (): Promise<ContactGroups> => {
  const known = GlobalStore.get(KEYS.CONTACTS);
  if (known) return known;
  const asked = changes;
  const contacts = await askForContacts();
  // The contact book was changed during the request: ask again.
  if (asked !== changes) return getContactList();
  const groups = toGroups(contacts);
  GlobalStore.multiSet([
    {key: KEYS.CONTACTS_GROUP_BY_PERSON, value: contacts.map(toPerson)},
    {key: KEYS.CONTACTS, value: groups},
  ]);
  return groups;
};

/** Updates the lists of transfer destinations after a change of the contact book. */
const checkSortedContact = async (): Promise<void> => {
  await Promise.all(DESTINATION_KINDS.map(loadSortedItems));
  const groups = await getContactList();
  DESTINATION_KINDS.filter(getSortedItems).forEach(kind => getOrCreateSortedItems(kind, groups));
};

const readSaved = record<{contactId?: string}>({}, {contactId: text});

/** Returns the id of the saved contact, or an empty text after a deletion. */
const saveAndDeleteContact = async (request: ContactSaveRequest): Promise<string> => {
  // Clear the cache after an error too: the bank may have made the change.
  const {data} = await Services.saveAndDeleteContact(request).finally(() => {
    clearContactsCache();
    void checkSortedContact().catch(() => undefined);
  });
  const saved = readSaved(data.SaveAndDeleteContact);
  if (!saved && request.contactInfos?.length) throw outcomeUnknownError();
  return saved?.contactId ?? '';
};

/**
 * Adds a contact, unless an equal one is there: the answer to an earlier attempt may have been lost. `people` are all
 * contacts, if they have just been loaded.
 */
const addContact = (person: NewContact, people?: readonly ContactPerson[]): Promise<ContactPerson> =>
  asOneChange(async () => {
    const known = (people ?? (await loadPeople())).find(held => isSamePerson(held, person));
    return known ?? {...person, id: await saveAndDeleteContact(toSaveRequest(person))};
  });

/** Deletes a contact if it is still there: the answer to an earlier attempt may have been lost. */
const deleteContact = ({id, firstName = ''}: ContactPerson): Promise<string> =>
  asOneChange(async () => {
    const isHeld = (await loadPeople()).some(held => held.id === id);
    return isHeld ? saveAndDeleteContact({name: firstName, contactId: id}) : '';
  });

/**
 * Saves the customer's changes of a contact and returns it as it is now at the bank; the id is empty if it has been
 * deleted. The bank replaces the whole record, so the changes are applied to a copy loaded at this moment: the one
 * that the customer saw may be outdated. `people` are all contacts, if they have just been loaded.
 */
const changeContact = (
  before: ContactPerson,
  after: ContactPerson,
  people?: readonly ContactPerson[],
): Promise<ContactPerson> =>
  asOneChange(async () => {
    const held = (people ?? (await loadPeople())).find(({id}) => id === before.id) ?? before;
    const changed = changePerson(held, before, after);
    return {...changed, id: await saveAndDeleteContact(toSaveRequest(changed))};
  });

/** The customer's contact book at the bank. */
export const ContactUtils = {
  isBookKnown,
  getContactList,
  loadPeople,
  saveAndDeleteContact,
  addContact,
  changeContact,
  deleteContact,
  clearContactsCache,
};
