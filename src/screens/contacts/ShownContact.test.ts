/*
 * Checks how changes to a contact's accounts reach the bank and what the customer sees afterwards.
 * A fake bank answers from one mutable contact, which the tests alter behind the back of the
 * ShownContact to play a change made elsewhere. Most results are compared on both sides: the
 * values shown and the values kept.
 */
import {waitFor} from '@testing-library/dom';
import {toPerson} from '../../domain/contacts/contactBook';
import type {Contact, ContactInfo, ContactSaveRequest} from '../../server/services/contacts';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {ShownContact} from './ShownContact';

jest.mock('../../platform/http');
jest.mock('../../core/overlays/show');

const info = (value: string): ContactInfo => ({contactInfoType: 'LOAN', title: 'Loan', value});
const listed = (value: string) => ({type: 'LOAN', title: 'Loan', value}) as const;
const values = ({person}: ShownContact) => person.infoList.map(({value}) => value);

/** A bank that keeps exactly the accounts that it was sent last. */
const openBank = (...numbers: string[]) => {
  // The handler and the tests share this object, so a change to it shows in the next list that is
  // loaded.
  const ali: Contact = {id: 3, firstName: 'Ali', infoList: numbers.map(listed)};
  const bank = {ali, answers: true, refuses: false};
  // The order matters: a refusal comes before anything is stored, while a missing answer comes
  // after, so that the change is kept although the caller sees a failure.
  fakeServer(({url, body}) => {
    if (url === 'contact/list') return {body: {contacts: [ali]}};
    if (bank.refuses) return refuse('general_availability');
    const {contactInfos = [], mobile} = JSON.parse(String(body)) as ContactSaveRequest;
    ali.mobileNumber = mobile;
    ali.infoList = contactInfos.map(({value}) => listed(value));
    if (!bank.answers) throw new Error('No answer');
    return {body: {SaveAndDeleteContact: {contactId: 3}}};
  });
  // `kept` reads the list when it is called, not when the bank is opened.
  return {bank, contact: new ShownContact(toPerson(ali)), kept: () => ali.infoList?.map(({value}) => value)};
};

test('each change builds on the one before, and a refused one leaves everything as it was', async () => {
  const {bank, contact, kept} = openBank('1', '2', '2');
  // From 1, 2, 2 this leaves 2, 2, 4. The removal that follows takes out just one of the equal
  // entries, which gives 2, 4.
  expect(await contact.add(info('4'), info('1'))).toBe('3');
  await contact.remove(info('2'));
  bank.refuses = true;
  await expect(contact.remove(info('2'))).rejects.toThrow();
  expect([values(contact), kept()]).toEqual([
    ['2', '4'],
    ['2', '4'],
  ]);
});

test('an account that the customer does not see yet is not lost by a change', async () => {
  const {bank, contact, kept} = openBank('1', '2');
  // The contact was built with 1 and 2, so 3 can survive only if the change is applied to the
  // bank's newer list.
  bank.ali.infoList = ['1', '2', '3'].map(listed);
  await contact.add(info('4'), info('1'));
  expect([values(contact), kept()]).toEqual([
    ['2', '3', '4'],
    ['2', '3', '4'],
  ]);
});

test.each([
  ['is the one that is taken out', ['1', '2'], ['2']],
  ['stays where an equal one beside it is meant', ['1', '1', '2'], ['1', '2']],
])('an account that was renamed elsewhere %s', async (_, numbers, left) => {
  const {bank, contact, kept} = openBank(...numbers);
  // Only the first account gets the new title. In the second case the other 1 still matches in
  // full, and one of the two must remain.
  bank.ali.infoList = numbers.map((number, index) => ({...listed(number), title: index ? 'Loan' : 'New'}));
  await contact.remove(info('1'));
  expect(kept()).toEqual(left);
});

test('a mobile number that was changed elsewhere is not undone by a change of the accounts', async () => {
  const {bank, contact} = openBank('1');
  bank.ali.mobileNumber = '09120000000';
  await contact.add(info('2'));
  expect(bank.ali.mobileNumber).toBe('09120000000');
});

test('what was added without an answer shows, and is there once when it is added again', async () => {
  const {bank, contact, kept} = openBank('1');
  bank.answers = false;
  await expect(contact.add(info('2'))).rejects.toThrow();
  // The failed save starts the recheck without waiting for it, so the new value shows a little
  // later than the rejection.
  await waitFor(() => expect(values(contact)).toEqual(['1', '2']));
  bank.answers = true;
  await contact.add(info('2'));
  expect(kept()).toEqual(['1', '2']);
});
