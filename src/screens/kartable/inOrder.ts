import type {ServerDate} from '../../server/values';
import {resolveDate} from '../../util/dates';

/** The earliest first; those without a date come last. */
export const inOrder = <Item>(
  items: readonly Item[],
  dateOf: (item: Item) => ServerDate | undefined,
): Item[] => {
  const timeOf = (item: Item) => resolveDate(dateOf(item)).getTime() || Infinity;
  return [...items].sort((one, other) => (timeOf(one) === timeOf(other) ? 0 : timeOf(one) - timeOf(other)));
};
