import type {ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

/** The person in the contact book to whom the card, deposit or IBAN belongs. */
export const heldBy = async (number: string): Promise<ContactPerson | undefined> => {
  await ContactUtils.getContactList();
  const people = GlobalStore.get(KEYS.CONTACTS_GROUP_BY_PERSON) ?? [];
  return people.findLast(({infoList}) => infoList.some(({value}) => value === number));
};

/** Takes the number away from whoever holds it at this moment. */
export const removeFromContacts = async (number: string): Promise<void> => {
  const person = await heldBy(number);
  if (!person) return;
  const infoList = person.infoList.filter(({value}) => value !== number);
  await ContactUtils.changeContact(person, {...person, infoList});
};
