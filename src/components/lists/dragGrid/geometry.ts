/** Cells of equal size, counted from the start edge, row by row. */
export interface Grid {
  columns: number;
  cellWidth: number;
  cellHeight: number;
  count: number;
}

/** The distance from the start edge and from the top. */
export interface Offset {
  x: number;
  y: number;
}

export const rowsOf = ({count, columns}: Grid): number => Math.ceil(count / columns);

export const offsetOf = ({columns, cellWidth, cellHeight}: Grid, position: number): Offset => ({
  x: (position % columns) * cellWidth,
  y: Math.floor(position / columns) * cellHeight,
});

const clamp = (value: number, lowest: number, highest: number): number =>
  Math.min(Math.max(value, lowest), highest);

/** Half a cell counts as a whole one, in both directions. */
const wholeCells = (distance: number, cell: number): number =>
  Math.sign(distance) * Math.round(Math.abs(distance) / cell);

/** The position that an item would take if it were dropped so far from its own. */
export const targetOf = (grid: Grid, from: number, {x, y}: Offset): number =>
  clamp(
    from + wholeCells(x, grid.cellWidth) + wholeCells(y, grid.cellHeight) * grid.columns,
    0,
    grid.count - 1,
  );

/** The nearest offset inside the grid, which may be wider than its columns. */
export const keepInside = (grid: Grid, gridWidth: number, {x, y}: Offset): Offset => ({
  x: clamp(x, 0, gridWidth - grid.cellWidth),
  y: clamp(y, 0, (rowsOf(grid) - 1) * grid.cellHeight),
});

/** Where an item stands while the one from `from` would be dropped on `to`. */
export const makeRoom = (position: number, from: number, to: number): number => {
  if (from < position && position <= to) return position - 1;
  return to <= position && position < from ? position + 1 : position;
};

export const moveItem = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const moved = items.filter((_, position) => position !== from);
  moved.splice(to, 0, items[from]!);
  return moved;
};
