/** Runs the step for one item after the other; the first that fails ends the walk and fails the result. */
export const asyncForEach = async <Item>(
  list: readonly Item[],
  step: (item: Item, index: number, list: readonly Item[]) => unknown,
): Promise<void> => {
  for (const [index, item] of list.entries()) await step(item, index, list);
};
