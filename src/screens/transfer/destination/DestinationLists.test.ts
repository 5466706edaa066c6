import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import {saveSortedItems} from '../../../domain/contacts/sortedDestinations';
import {Navigation} from '../../../platform/navigation';
import {DestinationLists} from './DestinationLists';

test('sorted destinations show in their new order before the screen above has moved out', async () => {
  jest.spyOn(Navigation, 'atRest').mockReturnValue(new Promise(() => undefined));
  const lists = new DestinationLists(['CARD']);
  const items = ['1', '2'].map((id): TransferDestinationItem => ({
    type: 'CARD',
    id,
    value: id,
    fullName: id,
  }));
  for (const order of [items, [...items].reverse()]) {
    saveSortedItems('CARD', order);
    await lists.show();
    expect(lists.state.data?.items.CARD).toEqual(order);
  }
});
