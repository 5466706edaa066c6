/*
 * Checks that lists already in memory are shown without waiting for the screen's movement to end,
 * and that a new order replaces the one shown before.
 */
import type {ContactItem} from '../../../domain/contacts/contactBook';
import {saveSortedItems} from '../../../domain/contacts/sortedDestinations';
import {Navigation} from '../../../platform/navigation';
import {GlobalStore} from '../../../store/GlobalStore';
import {DestinationLists} from './DestinationLists';

test('sorted destinations show in their new order before the screen above has moved out', async () => {
  // This promise never settles: if show() waited for it, the test would run into its time limit.
  jest.spyOn(Navigation, 'atRest').mockReturnValue(new Promise(() => undefined));
  const items = ['1', '2'].map((id): ContactItem => ({
    type: 'CARD',
    id,
    value: id,
    fullName: id,
  }));
  GlobalStore.set({key: 'contacts', value: {CARD: items}});
  const lists = new DestinationLists(['CARD']);
  for (const order of [items, [...items].reverse()]) {
    saveSortedItems('CARD', order);
    await lists.show();
    expect(lists.state.data?.items.CARD).toEqual(order);
  }
});
