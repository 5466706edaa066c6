import {storage} from '../../store/storage';
import {GlobalStore} from '../../store/GlobalStore';
import {decodeJsonString} from '../../util/texts';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** The customer's own order: card numbers, deposit numbers. The last is shown first. */
    sortedCards: string[];
    sortedDeposits: string[];
  }
}

/** Used as the key both in the global store and in the device's storage. */
type OrderKey = 'sortedCards' | 'sortedDeposits';

const put = (key: OrderKey, order: string[] | null): void => void GlobalStore.set({key, value: order});

export const saveOrder = (key: OrderKey, order: string[]): void => {
  put(key, order);
  void storage.setItem(key, JSON.stringify(order)).catch(() => undefined);
};

export const removeOrder = (key: OrderKey): void => {
  put(key, null);
  void storage.removeItem(key).catch(() => undefined);
};

const isOrder = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every(entry => typeof entry === 'string');

/**
 * Reads the stored order, and returns a function that applies it. The function does nothing if the customer has
 * changed the order meanwhile, or if the stored one can't be read.
 */
export const readOrder = async (key: OrderKey): Promise<() => void> => {
  const before = GlobalStore.get(key);
  const text = await storage.getItem(key).catch(() => '');
  const order = text === null ? null : decodeJsonString(text);
  return () => {
    if (GlobalStore.get(key) === before && (order === null || isOrder(order))) put(key, order);
  };
};

/** Sorts items by their keys in `order`. Items that aren't in it come first, as they are. */
export const applyOrder = <Item>(
  items: readonly Item[],
  order: readonly string[],
  keyOf: (item: Item) => string,
): Item[] => {
  const named = new Set(order);
  return [
    ...items.filter(item => !named.has(keyOf(item))),
    ...[...named].flatMap(key => items.find(item => keyOf(item) === key) ?? []),
  ];
};
