/*
 * Keeps a customer's address book in the list on the customer itself. One route gives the list,
 * and the other adds, replaces or removes a contact depending on which fields arrive. Requests use
 * other field names than stored contacts do, so saving translates them, and a contact is found
 * again by its id. An id that matches none of the customer's contacts is refused before anything
 * changes.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {Contact} from '../../src/server/services/contacts';
import {Refusal, route} from '../route';

const text = z.string();

/** Each kind of number as the app writes it. */
const contactInfo = z.discriminatedUnion('contactInfoType', [
  z.strictObject({contactInfoType: z.literal('CARD'), title: text, value: text.regex(/^\d{16}$/)}),
  z.strictObject({contactInfoType: z.literal('IBAN'), title: text, value: text.regex(/^IR\d{24}$/)}),
  z.strictObject({contactInfoType: z.literal('DEPOSIT'), title: text, value: text.min(1)}),
  z.strictObject({contactInfoType: z.literal('LOAN'), title: text, value: text.min(1)}),
]);

const contact = z.strictObject({
  name: text.min(1),
  lastName: text.optional(),
  mobile: text.optional(),
  email: text.optional(),
  contactId: text.optional(),
  contactInfos: z.array(contactInfo).optional(),
});

export const contactRoutes = [
  route(
    'customer',
    'post',
    'contact/list',
    z.strictObject({length: z.int().positive()}),
    (call): AnswerOf<'getContacts'> => {
      const {contacts = []} = call.customer;
      // The count covers all contacts, also those cut off by the length.
      return {contacts: contacts.slice(0, call.fields.length), totalRecordCount: contacts.length};
    },
  ),
  // Replaces the contact with what is sent. If that is only its name and id, removes it.
  route('customer', 'post', 'contact/save', contact, (call): AnswerOf<'saveAndDeleteContact'> => {
    const {contactId, name, lastName, mobile, email, contactInfos = []} = call.fields;
    const {customer} = call;
    // Puts a new list on the customer if there is none, so that the splices below change what is
    // stored.
    const contacts = (customer.contacts ??= []);
    const known = contacts.findIndex(({id}) => String(id) === contactId);
    if (contactId !== undefined && known < 0) throw new Refusal('entity_not_found_error');
    // The name is required, so two fields including an id can only be the name and the id. An
    // empty email would already make three, and a change.
    if (contactId !== undefined && Object.keys(call.fields).length === 2) {
      contacts.splice(known, 1);
      return {SaveAndDeleteContact: {}};
    }
    // New ids go one above the highest: 1 and 3 give 4, and an empty list gives 1.
    const id = contactId ?? String(Math.max(0, ...contacts.map(({id}) => Number(id))) + 1);
    const saved: Contact = {
      id,
      firstName: name,
      lastName,
      mobileNumber: mobile,
      email,
      infoList: contactInfos.map(({contactInfoType, ...info}) => ({...info, type: contactInfoType})),
    };
    // A known contact is replaced in its place. For a new one the index is the list's length,
    // where there is nothing to delete, so it is appended.
    contacts.splice(known < 0 ? contacts.length : known, 1, saved);
    return {SaveAndDeleteContact: {contactId: id}};
  }),
];
