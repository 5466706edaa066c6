import {keepingCustomer} from '../../server/acting';
import {Services} from '../../server/Services';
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
  getSortedItems,
  loadSortedItems,
  saveSortedItems,
  withContacts,
} from './sortedDestinations';
import {requireAnswer} from '../../server/errors';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    contacts: ContactGroups;
    contactsGroupByPerson: ContactPerson[];
  }
}

/** All of them in one answer. */
const LENGTH = 1_000_000;

let changes = 0;

const clearContactsCache = (): void => {
  changes++;
  GlobalStore.set({key: KEYS.CONTACTS, value: null});
};

/** One without an id could be neither changed nor removed. */
const readContacts = listOf(asSent<Contact>(record({id: text}, {})));

const askForContacts = async (): Promise<Contact[]> => {
  const {data} = await Services.getContacts({length: LENGTH});
  return requireAnswer(readContacts(data.contacts));
};

/** Everybody in the contact book, as the bank has it at this moment. */
const loadPeople = async (): Promise<ContactPerson[]> => (await askForContacts()).map(toPerson);

/** The customer's contact book, from memory where it has been loaded. Whoever gets it only reads it. */
const getContactList = async (): Promise<ContactGroups> => {
  const known = GlobalStore.get(KEYS.CONTACTS);
  if (known && Object.keys(known).length > 0) return known;
  const asked = changes;
  const contacts = await askForContacts();
  // It was changed while its answer was on the way.
  if (asked !== changes) return getContactList();
  const groups = toGroups(contacts);
  GlobalStore.multiSet([
    {key: KEYS.CONTACTS_GROUP_BY_PERSON, value: contacts.map(toPerson)},
    {key: KEYS.CONTACTS, value: groups},
  ]);
  return groups;
};

/** Brings the lists that transfers choose from in line with the contact book. */
const checkSortedContact = async (): Promise<void> => {
  await Promise.all(DESTINATION_KINDS.map(loadSortedItems));
  const groups = await getContactList();
  for (const kind of DESTINATION_KINDS) {
    const list = getSortedItems(kind);
    if (list) saveSortedItems(kind, withContacts(list, groups[kind]));
  }
};

const readSaved = record<{contactId?: string}>({}, {contactId: text});

/** Gives the id of the saved contact; it is empty after a deletion. */
const saveAndDeleteContact = async (request: ContactSaveRequest): Promise<string> => {
  // Without an answer the bank may have changed it all the same.
  const {data} = await Services.saveAndDeleteContact(request).finally(() => {
    clearContactsCache();
    void checkSortedContact().catch(() => undefined);
  });
  return readSaved(data.SaveAndDeleteContact)?.contactId ?? '';
};

/** Adds somebody once, also when the answer to an earlier attempt was lost. */
const addContact = (person: NewContact): Promise<ContactPerson> =>
  keepingCustomer(async () => {
    const known = (await loadPeople()).find(held => isSamePerson(held, person));
    return known ?? {...person, id: await saveAndDeleteContact(toSaveRequest(person))};
  });

/** Whoever has gone already, as after an attempt without an answer, needs no second deletion. */
const deleteContact = ({id, firstName = ''}: ContactPerson): Promise<string> =>
  keepingCustomer(async () => {
    const isHeld = (await loadPeople()).some(held => held.id === id);
    return isHeld ? saveAndDeleteContact({name: firstName, contactId: id}) : '';
  });

/**
 * Saves what the customer has made of a contact, and gives it as the bank keeps it now; its id is empty when it has
 * gone. The bank forgets whatever isn't sent back, so this begins with what it has at this moment: what the customer
 * saw may be older.
 */
const changeContact = (before: ContactPerson, after: ContactPerson): Promise<ContactPerson> =>
  keepingCustomer(async () => {
    const held = (await loadPeople()).find(({id}) => id === before.id) ?? before;
    const changed = changePerson(held, before, after);
    return {...changed, id: await saveAndDeleteContact(toSaveRequest(changed))};
  });

/** The customer's contact book at the bank. */
export const ContactUtils = {
  getContactList,
  loadPeople,
  saveAndDeleteContact,
  addContact,
  changeContact,
  deleteContact,
  clearContactsCache,
};
