/** Runs the step for one item after the other. Stops at the first failure and rejects with it. */
export const asyncForEach = async <Item>(
  list: readonly Item[],
  step: (item: Item, index: number, list: readonly Item[]) => unknown,
): Promise<void> => {
  for (const [index, item] of list.entries()) await step(item, index, list);
};
