/*
 * Runs the contact book and the lists of transfer destinations together against a fake server that
 * answers from the mutable `bank` object. A test sets what the bank holds, calls `ContactUtils` or
 * the list functions, then checks the global store, the device's storage and the recorded
 * `requests`. Both stores outlive a single test, so they are emptied before each one and a
 * customer is logged in again.
 */
import {waitFor} from '@testing-library/react';
import {platformStorage} from '../../platform/storage';
import type {Contact, ContactInfo} from '../../server/services/contacts';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {GlobalStore} from '../../store/GlobalStore';
import type {CardItem} from '../accounts/CardItem';
import type {DepositItem} from '../accounts/DepositItem';
import {ContactUtils} from './ContactUtils';
import {
  getOrCreateSortedItems,
  getSortedItems,
  loadSortedItems,
  saveDestinationOrder,
  saveSortedItems,
} from './sortedDestinations';

jest.mock('../../platform/http');

/**
 * The id is a number here, but `toPerson` turns it into text, so tests of loaded people expect
 * '3'.
 */
const ofAli = (value: string, title = 'Rent'): Contact => ({
  id: 3,
  firstName: 'Ali',
  lastName: 'Amini',
  infoList: [{title, type: 'IBAN', value}],
});

const bank = {contacts: [] as Contact[], isDown: false, losesAnswers: false};

const logIn = () => GlobalStore.set({key: 'loginParams', value: {cif: '7', fullName: 'Sara Mohammadi'}});
const settle = () => new Promise(resolve => setTimeout(resolve, 10));

/**
 * By default a card passes the conditions for an own destination: an active debit card in the
 * default currency whose deposit can receive money. `more` overrides single fields.
 */
const card = (pan: string, more?: Partial<CardItem>): CardItem => ({
  id: pan,
  pan,
  cif: '7',
  type: 'DEBIT',
  status: 'OK',
  epaymentStatus: 'ACTIVE',
  balanceCurrency: 'IRR',
  depositCanBeSource: true,
  depositCanBeDestination: true,
  ...more,
});
/**
 * With an `error` the cards don't count as known, even though `initialized` is true.
 */
const haveCards = (data: CardItem[], error?: unknown) =>
  GlobalStore.set({key: 'userCards', value: {data, error, initialized: true}});
const haveDeposits = (...numbers: string[]) => {
  const deposit = {canBeDestination: true, currency: 'IRR'} as DepositItem;
  const data = numbers.map(depositNumber => ({...deposit, depositNumber}));
  GlobalStore.set({key: 'depositList', value: {data, initialized: true}});
};
const values = (kind: 'CARD' | 'DEPOSIT' | 'IBAN') => getSortedItems(kind)?.map(({value}) => value);

let requests: ReturnType<typeof fakeServer>;

beforeEach(async () => {
  GlobalStore.reset();
  await platformStorage.clear();
  GlobalStore.multiSet([
    {key: 'defaultLocale', value: 'en_us'},
    {key: 'defaultCurrency', value: 'IRR'},
  ]);
  logIn();
  // Changes the object in place, since the fake server reads `bank` anew at each request.
  Object.assign(bank, {contacts: [], isDown: false, losesAnswers: false});
  requests = fakeServer(({url}) => {
    if (bank.isDown) return refuse('general_availability');
    if (url === 'contact/save' && bank.losesAnswers) throw new Error('No answer');
    // An empty record still counts as an answer: the saved id becomes ''. Without the record,
    // saving a contact that has accounts would throw.
    if (url === 'contact/save') return {body: {SaveAndDeleteContact: {}}};
    return {body: {contacts: bank.contacts, totalRecordCount: bank.contacts.length}};
  });
});

test('the contact book is asked for once, and never reaches the next customer', async () => {
  bank.contacts = [ofAli('IR1'), {id: 4, firstName: 'Reza'}];
  const late = jest.fn();
  // Not awaited, because the login ends while this request is under way and `late` must never run.
  void ContactUtils.getContactList().then(late);
  clearUserDataFromGlobalStore();
  await settle();
  expect([GlobalStore.get('contacts'), GlobalStore.get('contactsGroupByPerson')]).toEqual([null, null]);

  logIn();
  expect((await ContactUtils.getContactList()).IBAN).toMatchObject([{fullName: 'Ali Amini', value: 'IR1'}]);
  await ContactUtils.getContactList();
  // One request is the abandoned one and one came after the new login; the last call was answered
  // from the store.
  expect(requests).toHaveLength(2);
  expect(GlobalStore.get('contactsGroupByPerson')).toMatchObject([
    {id: '3', infoList: [{title: 'Rent', value: 'IR1', contactInfoType: 'IBAN'}]},
    {id: '4', infoList: []},
  ]);
  expect(late).not.toHaveBeenCalled();
});

test('after a contact was saved, the lists kept on the device follow the contact book', async () => {
  // The ids are 5, 6 and 7. IR4 must keep id 7 further down, because a destination is recognised
  // by id and value together; with another id it would lose its place and be added at the end.
  const others = ['IR2', 'IR3', 'IR4'].map((iban, index) => ({...ofAli(iban), id: 5 + index}));
  bank.contacts = [ofAli('IR1'), ...others];
  const {IBAN = []} = await ContactUtils.getContactList();
  // Reverses a copy, since the contact book in the store must not be changed. The customer's order
  // is now IR4, IR3, IR2, IR1.
  saveSortedItems('IBAN', [...IBAN].reverse());
  clearUserDataFromGlobalStore();
  expect(getSortedItems('IBAN')).toBeUndefined();
  logIn();

  // One has another name, two have gone, one is new and there twice.
  const ali = {...ofAli('IR1'), lastName: 'Karimi'};
  bank.contacts = [ali, {...ofAli('IR4'), id: 7}, ofAli('IR9'), ofAli('IR9', 'The same')];
  await ContactUtils.saveAndDeleteContact({name: 'Ali', contactId: '3'});
  // Saving doesn't wait for the lists to be updated, so the result is polled.
  await waitFor(() =>
    expect(getSortedItems('IBAN')).toMatchObject([
      {value: 'IR4'},
      {value: 'IR1', fullName: 'Ali Karimi'},
      {value: 'IR9'},
    ]),
  );
  // No list of cards existed before, and a change of the contact book only updates lists that are
  // there.
  expect(getSortedItems('CARD')).toBeUndefined();
});

test('somebody without an id, or nobody at all, takes nobody else out of the book', async () => {
  bank.contacts = [null, {...ofAli('IR1'), id: undefined}, ofAli('IR2')] as Contact[];
  expect((await ContactUtils.getContactList()).IBAN).toMatchObject([{value: 'IR2'}]);
  expect(await ContactUtils.loadPeople()).toMatchObject([{id: '3'}]);
});

test('an account that was replaced without an answer is no destination any more', async () => {
  bank.contacts = [ofAli('IR1')];
  saveSortedItems('IBAN', (await ContactUtils.getContactList()).IBAN ?? []);
  Object.assign(bank, {contacts: [ofAli('IR2')], losesAnswers: true});
  // The update of the lists also runs when saving fails, and reading the contacts still works
  // here.
  await expect(ContactUtils.saveAndDeleteContact({name: 'Ali', contactId: '3'})).rejects.toThrow();
  await waitFor(() => expect(values('IBAN')).toEqual(['IR2']));
});

test('who comes or goes while the customer sorts is there, or gone, afterwards', () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(id => ({type: 'IBAN', id, value: id, fullName: id}) as const);
  saveSortedItems('IBAN', [a!, b!, c!]);
  saveSortedItems('IBAN', [a!, c!, d!]);
  // The order was made while b was there and d wasn't. Only present items are sorted: c has place
  // 0, a has 2, and d, being unknown, gets 3 and comes last.
  saveDestinationOrder('IBAN', [c!, b!, a!]);
  expect(values('IBAN')).toEqual(['c', 'a', 'd']);
});

test('what the bank has done without an answer is not done a second time', async () => {
  // The bank has stored "Rent ۲" with an ASCII digit, as it was sent.
  bank.contacts = [ofAli('IR1', 'Rent 2')];
  const infoList: ContactInfo[] = [{contactInfoType: 'IBAN', title: 'Rent ۲', value: 'IR1'}];
  const ali = await ContactUtils.addContact({firstName: 'Ali', lastName: 'Amini', email: '', infoList});
  expect(ali.id).toBe('3');
  const changed = await ContactUtils.changeContact({...ali, infoList: []}, {...ali, infoList});
  expect(changed.infoList).toHaveLength(1);
  bank.contacts = [];
  expect(await ContactUtils.deleteContact(ali)).toBe('');
  // The one request is from `changeContact`. `addContact` found an equal contact, with the missing
  // email equal to the empty one, and `deleteContact` found nobody to delete.
  expect(requests.filter(({url}) => url === 'contact/save')).toHaveLength(1);
});

test('the own accounts in a list are those of the moment, as far as the bank tells them', async () => {
  haveCards([card('1'), card('2'), card('3')]);
  haveDeposits('a', 'b');
  getOrCreateSortedItems('CARD', {});
  getOrCreateSortedItems('DEPOSIT', {});
  // A first list is the own accounts reversed, so the last card leads.
  expect(values('CARD')).toEqual(['3', '2', '1']);

  // After a failed load the empty data says nothing about which cards exist, so the list must stay
  // as it is.
  haveCards([], 'failed');
  await loadSortedItems('CARD');
  expect(values('CARD')).toEqual(['3', '2', '1']);

  haveCards([card('1'), card('2', {status: 'HOT'}), card('3'), card('4')]);
  haveDeposits('c', 'b');
  await Promise.all([loadSortedItems('CARD'), loadSortedItems('DEPOSIT')]);
  // Card 2 is dropped for its status, 3 and 1 keep their order, and the new 4 goes to the end.
  expect(values('CARD')).toEqual(['3', '1', '4']);
  expect(values('DEPOSIT')).toEqual(['b', 'c']);
});

test.each([
  ['the contact book is missing', undefined, undefined],
  ['the cards are missing', {}, 'failed'],
])('a first list is shown but not kept while %s', async (_, contacts, error) => {
  // The card is there in both cases; what is missing only decides whether the list is saved.
  haveCards([card('1')], error);
  expect(getOrCreateSortedItems('CARD', contacts)).toHaveLength(1);
  expect(getSortedItems('CARD')).toBeUndefined();
  expect(await platformStorage.getItem('sortedCardsTransfer')).toBeNull();
});

test('what is wrong with one entry of a contact takes no other with it', async () => {
  const {infoList = [], ...ali} = ofAli('IR1');
  // The first entry has no usable value and is dropped. The second only has a wrong title, which
  // is absent in a destination but '' in a person, whose entries are sent back to the bank.
  const wrong = [
    {type: 'IBAN', value: {}},
    {type: 'IBAN', value: 'IR2', title: []},
  ] as never[];
  bank.contacts = [
    {...ali, infoList: [...infoList, ...wrong]},
    {id: 4, firstName: [] as never, infoList: {} as never},
  ];
  const {IBAN = []} = await ContactUtils.getContactList();
  expect(IBAN.map(({value, title}) => [value, title])).toEqual([
    ['IR1', 'Rent'],
    ['IR2', undefined],
  ]);
  const [first, second] = await ContactUtils.loadPeople();
  expect(first?.infoList.map(({value, title}) => [value, title])).toEqual([
    ['IR1', 'Rent'],
    ['IR2', ''],
  ]);
  expect(second).toMatchObject({firstName: undefined, infoList: []});
});

test('a number that the contact book holds in groups is paid to without what is between them', async () => {
  // The Persian digits become 78, then the blank and the dash are removed.
  bank.contacts = [ofAli('IR12 3456-۷۸')];
  expect((await ContactUtils.getContactList()).IBAN).toMatchObject([{value: 'IR12345678'}]);
  // The book itself is sent back as it was.
  expect((await ContactUtils.loadPeople())[0]?.infoList).toMatchObject([{value: 'IR12 3456-۷۸'}]);
});
