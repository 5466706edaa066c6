/*
 * Checks the rounding of slice boundaries and the path drawn between two of them. With seven equal
 * values, 360 / 7 rounds to 51, so six slices end at 306 and the last gets 54.
 */
import {sliceBoundaries, slicePath} from './angles';

test.each<[string, number[], number[]]>([
  ['a single value', [7], [0, 360]],
  ['a single 0', [0], [0, 360]],
  ['equal values', [1, 1, 1], [0, 120, 240, 360]],
  [
    'seven values, whose last takes the rest',
    Array<number>(7).fill(1),
    [0, 51, 102, 153, 204, 255, 306, 360],
  ],
  ['a 0 before a value', [0, 5], [0, 0, 360]],
  ['a 0 after a value', [5, 0], [0, 360, 360]],
  ['nothing to share', [0, 0], [0, 0, 0]],
])('slices of %s', (_case, series, boundaries) => {
  expect(sliceBoundaries(series)).toEqual(boundaries);
});

// 360 / 239 is about 1.5 and rounds up to 2, so 238 steps would reach 476 without the cap.
test('many values that are all rounded up stay within the circle', () => {
  const boundaries = sliceBoundaries(Array<number>(239).fill(1));
  expect(Math.max(...boundaries)).toBe(360);
});

test.each([
  [0, 90, 'M50 50 L50 0 A50 50 0 0 1 100 50 Z'],
  [90, 360, 'M50 50 L100 50 A50 50 0 1 1 50 0 Z'],
])('the slice from %d to %d degrees', (start, end, path) => {
  // Sine and cosine leave tiny errors, such as 49.99999999999999 for 50.
  const rounded = slicePath(50, start, end).replace(/\d+\.\d+(e-\d+)?/g, number =>
    String(Math.round(+number)),
  );
  expect(rounded).toBe(path);
});
