/*
 * Checks the favourites against a fake bank: how a saved list is matched with the menu, and when
 * and in what order changes are sent. Tests of the model call open(), which loads a Favourites
 * from a string of names and records each save as such a string. Saves run in the background, so
 * these tests wait with pass() before they look at what was sent.
 */
import {showError} from '../../../core/overlays/show';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {fakeServer, refuse, type Behaviour} from '../../../server/testing/fakeServer';
import {clearUserDataFromGlobalStore} from '../../../store/customerData';
import {GlobalStore} from '../../../store/GlobalStore';
import {add, arrangeMenu, remove, reorder} from './favouriteList';
import {Favourites} from './Favourites';

jest.mock('../../../core/overlays/show');
jest.mock('../../../platform/http');

const entry = (name: string): MenuItem => ({name, icon: 'card', title: name});
const favourite = (name: string): FavoriteLayoutItem => ({...entry(name), color: 'blue'});
/**
 * ''.split(' ') gives [''], so the filter is what turns an empty string into an empty list.
 */
const entries = (names: string) => names.split(' ').filter(Boolean).map(entry);
const namesOf = (items: readonly MenuItem[]) => items.map(({name}) => name).join(' ');
/**
 * The bank offers just what can be opened unless `offered` says otherwise: menuOf('a', 'a b') is a
 * menu where b is offered but can't be opened.
 */
const menuOf = (names: string, offered: string | undefined = names) => ({
  items: entries(names),
  offered: entries(offered),
});
/**
 * Resolves in a later timer turn, after the promise callbacks that are already queued have run.
 */
const pass = () => new Promise(resolve => setTimeout(resolve));

/** A bank that has these favourites, and how it answers to each save. */
const open = async (names: string, onSave: Behaviour = () => ({})) => {
  const saved: string[] = [];
  fakeServer(request => {
    if (request.url === 'favorite/list') return {body: {favoriteList: names.split(' ').map(favourite)}};
    // Any request but the list counts as a save. It is recorded before the answer, so a refused or
    // unanswered save is in `saved` too.
    saved.push(namesOf((JSON.parse(request.body!) as {layout: FavoriteLayoutItem[]}).layout));
    return onSave(request);
  });
  const favourites = new Favourites();
  await favourites.load();
  return {favourites, saved};
};

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'loginParams', value: {cif: '7'}});
  jest.clearAllMocks();
});

test('asked for twice, they come with the later answer', async () => {
  // One resolver for each request, in the order they were sent, so the test picks when each is
  // answered.
  const answers: (() => void)[] = [];
  fakeServer(async () => {
    await new Promise<void>(resolve => answers.push(resolve));
    return {body: {favoriteList: [favourite('a')]}};
  });
  const favourites = new Favourites();
  const loads = [favourites.load(), favourites.load()];
  await pass();
  answers[0]!();
  await loads[0];
  // The first load has ended while the second still runs: it returned early and left the list
  // empty and busy.
  expect(favourites.state).toEqual({list: [], busy: true});
  answers[1]!();
  await loads[1];
  expect(namesOf(favourites.state.list)).toBe('a');
});

test('the menu shows each entry once, and follows its changes', async () => {
  const {favourites} = await open('a widget');
  // The widget isn't in this menu, so it is in neither list; once the menu has it, it comes back
  // among the favourites.
  const before = arrangeMenu(favourites.state.list, menuOf('a b').items);
  expect([namesOf(before.favourites), namesOf(before.others)]).toEqual(['a', 'b']);
  const after = arrangeMenu(favourites.state.list, menuOf('a b widget').items);
  expect([namesOf(after.favourites), namesOf(after.others)]).toEqual(['a widget', 'b']);
});

test('only what the bank itself has no more is dropped; what this build can’t open stays there', async () => {
  const {favourites, saved} = await open('a gone b');
  // Neither an empty offer nor an absent one proves that an entry is gone, and neither does an
  // entry that only `items` lacks.
  favourites.follow(menuOf(''));
  favourites.follow({items: entries('a b')});
  favourites.follow(menuOf('a', 'a gone b'));
  await pass();
  expect(saved).toEqual([]);
  // Now the offer itself lacks `gone`. The favourite b is kept although it can't be opened.
  favourites.follow(menuOf('a', 'a b'));
  await pass();
  expect(saved).toEqual(['a b']);
  favourites.follow(menuOf('a b c'));
  await pass();
  expect(saved).toHaveLength(1);
});

test('a widget stays a favourite though the bank keeps its name with other digits', async () => {
  const {favourites, saved} = await open('shop24');
  favourites.follow(menuOf('a shop۲۴'));
  await pass();
  expect(saved).toEqual([]);
  const {others} = arrangeMenu(favourites.state.list, entries('a shop۲۴'));
  expect(namesOf(others)).toBe('a');
});

test('a widget stays a favourite in the other language, by its name there, unless the customer has renamed it', () => {
  const widget = (name: string, clientId: string, title = name) => ({...favourite(name), clientId, title});
  const menu = [widget('موزه', 'museum'), widget('پارکینگ', 'parking'), widget('سینما', 'cinema')];
  // The first title equals its name, so the menu's title replaces it; 'Sundays' differs from its
  // name and is kept.
  const saved = [widget('Parking', 'parking'), widget('Museum', 'museum', 'Sundays')];
  const {favourites, unknown, others} = arrangeMenu(saved, menu);
  expect(favourites.map(({title}) => title)).toEqual(['پارکینگ', 'Sundays']);
  expect([unknown, others].map(namesOf)).toEqual(['', 'سینما']);
  // The arranged item bears its name in the other language, so it has to be found in the saved
  // list by its clientId.
  expect(remove(favourites[0]!)(saved)).toEqual([saved[1]]);
});

test('one of two processes with the same name can be a favourite, also when the bank has changed its id', () => {
  const process = (flowId: string) => ({...favourite('loan'), flowId});
  const menu = ['car', 'house'].map(process);
  const arrange = (list: readonly FavoriteLayoutItem[]) =>
    Object.values(arrangeMenu(list, menu)).map((items: MenuItem[]) =>
      items.map(({flowId}) => flowId).join(' '),
    );
  expect(arrange([process('house')])).toEqual(['house', '', 'car']);
  const both = add(process('car'), menu)([process('house')]);
  expect(arrange(both)).toEqual(['house car', '', '']);
  expect(arrange(remove(process('house'))(both))).toEqual(['car', '', 'house']);
  // No entry has the id 'house:2', so the favourite takes the first one of the same name, car, and
  // house is left over.
  expect(arrange([process('house:2')])).toEqual(['house:2', '', 'house']);
});

test('of more favourites than there is room for the first four count, and nothing is saved', async () => {
  const {favourites, saved} = await open('a b c d e f');
  favourites.follow(menuOf('a b c d e f'));
  await pass();
  expect([namesOf(favourites.state.list), saved]).toEqual(['a b c d', []]);
});

test('changes that overlap are saved in turn, each made from the one before', async () => {
  let answerFirst = () => {};
  const first = new Promise<void>(resolve => (answerFirst = resolve));
  const {favourites, saved} = await open('a b c', () => first.then(() => ({})));
  const changes = [
    favourites.save(reorder([favourite('c'), favourite('a'), favourite('b')]), {busy: false}),
    favourites.save(add(favourite('d'), menuOf('a b c d').items), {busy: true}),
    favourites.save(remove(favourite('a')), {busy: true}),
  ];
  await pass();
  // The other two edits wait until the first save is answered.
  expect(saved).toEqual(['c a b']);
  answerFirst();
  await Promise.all(changes);
  // Reordering gives c a b, adding d to that gives c a b d, and removing a from that gives c b d.
  // Had each started from a b c, the last save would have lost both d and the new order.
  expect(saved).toEqual(['c a b', 'c a b d', 'c b d']);
  expect(namesOf(favourites.state.list)).toBe('c b d');
});

test('a change that the bank refuses is told, and undone on the screen', async () => {
  const {favourites} = await open('a b', () => refuse('permission_error'));
  const before = favourites.state.list;
  await favourites.save(reorder([favourite('b'), favourite('a')]), {busy: false});
  expect(showError).toHaveBeenCalledTimes(1);
  expect(favourites.state.list).toEqual(before);
  // Another list: the bar puts its items back.
  expect(favourites.state.list).not.toBe(before);
});

test('what the bank can’t save isn’t sent again and again', async () => {
  const {favourites, saved} = await open('a gone', () => {
    throw new Error('No answer');
  });
  favourites.follow(menuOf('a'));
  // Long enough for repeated saves to show up: the failure leaves `gone` in the list, so another
  // check would find it again.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(saved).toEqual(['a']);
});

test('after a logout nothing that still waits is saved for the next customer', async () => {
  let answer = () => {};
  const slow = new Promise<void>(resolve => (answer = resolve));
  const {favourites, saved} = await open('a b', () => slow.then(() => ({})));
  // This save is on its way when the customer logs out; the next one waits behind it and must not
  // be sent.
  void favourites.save(remove(favourite('a')), {busy: true});
  void favourites.save(remove(favourite('b')), {busy: true});
  await pass();
  clearUserDataFromGlobalStore();
  answer();
  await pass();
  expect(saved).toEqual(['b']);
});

test('a full bar keeps what the customer sees', () => {
  // Four are saved, but `hidden` isn't in the menu: it makes room for d, and the three in sight
  // stay.
  const list = ['hidden', 'a', 'b', 'c'].map(favourite);
  expect(namesOf(add(favourite('d'), menuOf('a b c d').items)(list))).toBe('a b c d');
});
