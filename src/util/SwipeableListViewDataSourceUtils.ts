const SECTION = 'Section 0';

type Row<Item> = {id: string} & Item;
type SwipeableRows<Item> = [
  rowsBySection: {[SECTION]: Record<string, Row<Item>>},
  sectionIds: string[],
  rowIdsOfSections: string[][],
];

/** Converts items to the form that the swipeable list needs. Items without an `id` get their row number as one. */
export const genDataSource = <Item extends object>(items: readonly Item[]): SwipeableRows<Item> => {
  const rows = Object.fromEntries(items.map((item, index) => [String(index), {id: String(index), ...item}]));
  return [{[SECTION]: rows}, [SECTION], [items.map((_, index) => String(index))]];
};

export const SwipeableListViewDataSourceUtils = {genDataSource};
