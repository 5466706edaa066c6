import {plainNumber, type ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import {asOneChange} from '../../server/changesUnderWay';
import type {ContactInfo} from '../../server/services/contacts';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

const isNumber =
  (number: string) =>
  ({value, contactInfoType: kind}: ContactInfo): boolean =>
    plainNumber(value, kind) === plainNumber(number, kind);

const findHolder = (people: readonly ContactPerson[], number: string): ContactPerson | undefined =>
  people.findLast(({infoList}) => infoList.some(isNumber(number)));

/** The person in the contact book to whom the card, deposit or IBAN belongs. */
export const heldBy = async (number: string): Promise<ContactPerson | undefined> => {
  await ContactUtils.getContactList();
  return findHolder(GlobalStore.get(KEYS.CONTACTS_GROUP_BY_PERSON) ?? [], number);
};

/** Removes the number from the contact that has it now. The contact book is loaded again before. */
export const removeFromContacts = (number: string): Promise<void> =>
  asOneChange(async () => {
    const person = findHolder(await ContactUtils.loadPeople(), number);
    if (!person) return;
    const infoList = person.infoList.filter(info => !isNumber(number)(info));
    await ContactUtils.changeContact(person, {...person, infoList});
  });
