import {asyncForEach} from './asyncForEach';
import {Currencies} from './Currencies';
import {genDataSource} from './SwipeableListViewDataSourceUtils';

test('rows are numbered, but an item keeps its own id', () => {
  expect(genDataSource([{title: 'gas'}, {id: 'w7', title: 'water'}])).toEqual([
    {'Section 0': {0: {id: '0', title: 'gas'}, 1: {id: 'w7', title: 'water'}}},
    ['Section 0'],
    [['0', '1']],
  ]);
});

test('steps run one after the other, and the first failure ends them', async () => {
  const seen: string[] = [];
  const step = async (item: number) => {
    seen.push(`start ${item}`);
    await Promise.resolve();
    if (item === 2) throw new Error('second');
    seen.push(`end ${item}`);
  };
  await expect(asyncForEach([1, 2, 3], step)).rejects.toThrow('second');
  expect(seen).toEqual(['start 1', 'end 1', 'start 2']);
});

test.each([
  ['IRR', 0],
  ['IRT', 0],
  ['USD', 2],
  ['KWD', 3],
  ['XXX', undefined],
])('amounts in %s have %p fraction digits', (code, digits) => expect(Currencies[code]).toBe(digits));
