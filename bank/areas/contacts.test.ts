/** @jest-environment node */
import {connect, logIn, Services} from '../testing/connect';

import {outsiders} from '../data/outsiders';
import {ibanOf} from '../numbers';

/**
 * The as const keeps contactInfoType the literal 'CARD' rather than any string, which the
 * request's type needs.
 */
const card = {contactInfoType: 'CARD', title: 'Card', value: outsiders.ali.card.pan} as const;

/**
 * The length is far above what the test saves, so the answer holds the whole list.
 */
const listed = async () => (await Services.getContacts({length: 1_000_000})).data.contacts;

test('a contact is saved, changed to what is sent, and removed by its name and id alone', async () => {
  await connect();
  await logIn('arash');
  // Gives back the contact's id, or undefined after a removal, whose answer carries none.
  const save = async (request: Parameters<typeof Services.saveAndDeleteContact>[0]) =>
    (await Services.saveAndDeleteContact(request)).data.SaveAndDeleteContact.contactId;
  const contactId = await save({name: 'Ali', lastName: 'Amini', contactInfos: [card]});
  expect(await listed()).toMatchObject([{id: contactId, firstName: 'Ali', infoList: [{type: 'CARD'}]}]);
  // This sends four fields, so it counts as a change and not a removal, though the email and the
  // list are empty. The id stays the same.
  expect(await save({name: 'Ali', email: '', contactId, contactInfos: []})).toBe(contactId);
  // The last name is gone because it wasn't sent: saving replaces the contact instead of merging
  // into it.
  expect(await listed()).toEqual([{id: contactId, firstName: 'Ali', email: '', infoList: []}]);
  expect(await save({name: 'Ali', contactId})).toBeUndefined();
  expect(await listed()).toEqual([]);
  // The id no longer exists, so even a removal is refused.
  await expect(save({name: 'Ali', contactId})).rejects.toThrow('entity_not_found_error');
});

test('the owner of a number is told, but for IBANs of other banks', async () => {
  const bank = await connect();
  await logIn('sara');
  const {iban} = bank.customers.find('bamdad')!.deposits[0]!;
  expect((await Services.getCustomerInfo({ibanNumber: iban})).data).toEqual({
    fullName: 'Bamdad Computing Co.',
    firstName: 'Bamdad',
    lastName: 'Computing Co.',
    bankName: 'Narvan',
  });
  // The card belongs to another bank, yet its owner is found and that bank is named.
  expect((await Services.getCustomerInfo({pan: card.value})).data).toMatchObject({bankName: 'Melli'});
  await expect(Services.getCustomerInfo({ibanNumber: ibanOf('017', '1')})).rejects.toThrow(
    'iban_info_not_available_error',
  );
});
