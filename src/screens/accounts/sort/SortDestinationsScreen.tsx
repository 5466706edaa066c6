/*
 * Lets SortScreen put transfer destinations of one kind in order. The list is read once when the
 * screen is created, while isKept reads the stored order again at each comparison.
 */
import {describeDestination} from '../../../components/accounts/describeAccount';
import {
  getSortedItems,
  keyOfDestination as keyOf,
  saveDestinationOrder,
  type TransferDestinationItem,
} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';
import {SortScreen} from './SortScreen';

interface Props {
  activeTab: DestinationKind;
  /** Called when a new order was saved. */
  onSubmit: () => unknown;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SortDepositOrCardOrIban': Props;
  }
}

/** The cards, deposits or IBANs that transfers offer as destinations. */
export class SortDestinationsScreen extends SortScreen<TransferDestinationItem, Props> {
  /**
   * Without a stored list there is nothing to sort, and the screen shows an empty one.
   */
  protected readonly items = getSortedItems(this.props.activeTab) ?? [];

  protected readonly keyOf = keyOf;
  protected readonly describe = describeDestination;

  protected isKept(items: readonly TransferDestinationItem[]) {
    // Compares keys in order: "a,b" differs from "b,a". Without a stored list the right side is
    // undefined, so no order counts as kept.
    return items.map(keyOf).join() === getSortedItems(this.props.activeTab)?.map(keyOf).join();
  }

  /**
   * Saves before calling onSubmit, so that the callback finds the new order.
   */
  protected keep(items: readonly TransferDestinationItem[]) {
    saveDestinationOrder(this.props.activeTab, items);
    this.props.onSubmit();
  }
}
