import {fakeServer, refuse} from '../../server/testing/fakeServer';
import type {ContactInfo} from '../../server/services/contacts';
import {ShownContact} from './ShownContact';

jest.mock('../../platform/http');
jest.mock('../../core/overlays/show');

const info = (value: string): ContactInfo => ({contactInfoType: 'LOAN', title: 'Loan', value});
const values = ({person}: ShownContact) => person.infoList.map(({value}) => value);

test('each change builds on what the bank has kept, also when the book cannot be read again', async () => {
  const bank = {isDown: false};
  fakeServer(({url}) => {
    if (url !== 'contact/save' || bank.isDown) return refuse('general_availability');
    return {body: {SaveAndDeleteContact: {contactId: '3'}}};
  });
  const contact = new ShownContact({id: '3', firstName: 'Ali', infoList: [info('1'), info('2'), info('2')]});

  await contact.add(info('4'), info('1'));
  await contact.reload('3');
  await contact.remove(info('2'));
  expect(values(contact)).toEqual(['2', '4']);

  bank.isDown = true;
  await expect(contact.remove(info('2'))).rejects.toThrow();
  expect(values(contact)).toEqual(['2', '4']);

  bank.isDown = false;
  await contact.take({...contact.person, infoList: [info('5')]});
  await contact.add(info('6'));
  expect(values(contact)).toEqual(['5', '6']);
});
