const SECTION = 'Section 0';

type Row<Item> = {id: string} & Item;
type SwipeableRows<Item> = [
  rowsBySection: {[SECTION]: Record<string, Row<Item>>},
  sectionIds: string[],
  rowIdsOfSections: string[][],
];

/** The shape in which the list of swiped rows takes its items. An item's own id wins over its row's. */
export const genDataSource = <Item extends object>(items: readonly Item[]): SwipeableRows<Item> => {
  const rows = Object.fromEntries(items.map((item, index) => [String(index), {id: String(index), ...item}]));
  return [{[SECTION]: rows}, [SECTION], [items.map((_, index) => String(index))]];
};

export const SwipeableListViewDataSourceUtils = {genDataSource};
