/*
 * Checks that a number is found by its value, whatever its title or spacing, and that a removal
 * works on the contact book as it is then. The fake server lists the current contacts and records
 * other requests as saved changes.
 */
import type {Contact, ContactSaveRequest} from '../../server/services/contacts';
import {fakeServer} from '../../server/testing/fakeServer';
import {heldBy, removeFromContacts} from './heldBy';

jest.mock('../../platform/http');

test('a number leaves whoever holds it at this moment, whatever it is called there', async () => {
  const book = (...people: [id: string, title?: string][]): Contact[] =>
    people.map(([id, title]) => ({
      id,
      firstName: id,
      infoList: title === undefined ? [] : [{type: 'IBAN', title, value: 'IR 1'}],
    }));
  let contacts = book(['Ali', 'Rent'], ['Reza']);
  const saved: ContactSaveRequest[] = [];
  fakeServer(({url, body}) => {
    if (url === 'contact/list') return {body: {contacts}};
    saved.push(JSON.parse(String(body)) as ContactSaveRequest);
    return {body: {SaveAndDeleteContact: {contactId: '1'}}};
  });
  expect((await heldBy('IR1'))?.id).toBe('Ali');
  // Moves the number from Ali to Reza after heldBy has loaded the book. A removal based on that
  // earlier answer would change Ali.
  contacts = book(['Ali'], ['Reza', 'Shop']);
  await removeFromContacts('IR1');
  expect(saved).toMatchObject([{contactId: 'Reza', contactInfos: []}]);
});
