/*
 * Checks the arithmetic of dragging on plain numbers, without drawing anything.
 */
import {makeRoom, moveItem, offsetOf, rowsOf, targetOf} from './geometry';

/** Two rows, the second with two free cells. */
const grid = {columns: 4, cellWidth: 100, cellHeight: 120, count: 6};

test('cells are counted along the rows', () => {
  expect(rowsOf(grid)).toBe(2);
  // Position 5 is column 5 % 4 = 1 of row 1.
  expect(offsetOf(grid, 5)).toEqual({x: 100, y: 120});
});

// Down from 3 gives 3 + 4 = 7, which is limited to the last position, 5. Far above, 500 / 120
// rounds to 4 rows, so 1 - 16 is limited to 0.
test.each([
  ['less than half a cell', 1, 49, 0, 1],
  ['half a cell towards the end', 1, 50, 0, 2],
  ['half a cell towards the start', 1, -50, 0, 0],
  ['past the end of the row', 3, 100, 0, 4],
  ['down into the free cells', 3, 0, 120, 5],
  ['far above', 1, 0, -500, 0],
])('an item that is dragged %s', (_name, from, x, y, target) => {
  expect(targetOf(grid, from, {x, y})).toBe(target);
});

test.each([
  [1, 4, [0, 2, 3, 4, 1, 5]],
  [4, 1, [0, 4, 1, 2, 3, 5]],
])('from %i to %i the others make room just as they will stand after the drop', (from, to, order) => {
  const items = [0, 1, 2, 3, 4, 5];
  expect(moveItem(items, from, to)).toEqual(order);
  // Each item equals its starting position, so it can be passed as one. The dragged item is left
  // out, since `makeRoom` answers only for the others.
  for (const item of items.filter(other => other !== from))
    expect(makeRoom(item, from, to)).toBe(order.indexOf(item));
});
