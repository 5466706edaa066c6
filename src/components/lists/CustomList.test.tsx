/*
 * Renders the list and judges it by what appears on screen. One table passes props for loading,
 * filled, empty and failed lists and compares the visible texts. Another compares which rows take
 * presses before a change of data, right after it and once the timers have run. Between them, the
 * row renderer records its calls, which shows what a further render really draws.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {CustomList} from './CustomList';

const NOTHING = 'There are no cards';
const FAILED = 'The information could not be loaded';

it.each<[string, object, string[]]>([
  ['nothing before the answer', {}, []],
  ['the rows', {loading: false, data: ['Card']}, ['Card']],
  ['that there is nothing', {loading: false, emptyMessage: NOTHING}, [NOTHING]],
  ['a failure, which is not an empty list', {loading: false, hasError: true}, [FAILED, 'Try again']],
  [
    'the rows and what became of the next page',
    {loading: false, data: ['Card'], hasError: true},
    ['Card', FAILED, 'Try again'],
  ],
])('says %s', (_, props, texts) => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  const again = jest.fn();
  const failed = 'hasError' in props;
  render(
    <CustomList<string>
      renderItem={({item}) => <span>{item}</span>}
      onTrayAgainPress={failed ? again : undefined}
      {...props}
    />,
  );
  // The result follows the order of this array, so each case must list its expected texts in the
  // same order.
  const shown = ['Card', NOTHING, FAILED, 'Try again'].filter(text => screen.queryByText(text));
  expect(shown).toEqual(texts);
  if (failed) fireEvent.click(screen.getByText('Try again'));
  expect(again).toHaveBeenCalledTimes(failed ? 1 : 0);
});

it('draws only the rows that are new or have changed', () => {
  const drawn: string[] = [];
  const drawRow = ({item}: {item: {name: string}}) => {
    drawn.push(item.name);
    return <span>{item.name}</span>;
  };
  const [first, second] = [{name: 'first'}, {name: 'second'}];
  const list = (data: {name: string}[], extraData?: string) => (
    <CustomList loading={false} data={data} extraData={extraData} renderItem={drawRow} />
  );
  const {rerender} = render(list([first, second]));
  drawn.length = 0;
  // `first` is still the same object, so `memo` skips its row. The second row has a new object at
  // the same index.
  rerender(list([first, {name: 'renamed'}, {name: 'third'}]));
  expect(drawn).toEqual(['renamed', 'third']);
  drawn.length = 0;
  // The row object is unchanged, but `extraData` is a prop of the memoised row, so a new value
  // draws it again.
  rerender(list([first], 'another language'));
  expect(drawn).toEqual(['first']);
});

// The fourth column holds the rows that take a press right after the change. In the first case the
// keys differ from index 1 on, so 470 stays pressable while 472 rests. Rows added below differ
// only from index 2, the old length, and nothing rests.
it.each<[string, string[], string[], string[], boolean]>([
  ['a row has gone', ['470', '471', '472'], ['470', '472'], ['470'], false],
  ['there is a new one on top', ['471', '472'], ['470', '471', '472'], [], false],
  ['further rows came below', ['470', '471'], ['470', '471', '472'], ['470', '471', '472'], false],
  ['a row has gone, and presses only show something', ['470', '471'], ['471'], ['471'], true],
])(
  'rests only the rows that lie elsewhere, where a press could do harm: %s',
  (_, before, after, calm, onlyShows) => {
    jest.useFakeTimers();
    const list = (data: string[]) => (
      <CustomList
        loading={false}
        data={data}
        onlyShows={onlyShows}
        keyExtractor={loan => loan}
        renderItem={({item}) => <span>{item}</span>}
      />
    );
    const takesPress = (loan: string) =>
      getComputedStyle(screen.getByText(loan).parentElement!).pointerEvents !== 'none';
    const {rerender} = render(list(before));
    expect(before.filter(takesPress)).toEqual(before);
    rerender(list(after));
    expect(after.filter(takesPress)).toEqual(calm);
    act(() => jest.runAllTimers());
    expect(after.filter(takesPress)).toEqual(after);
    jest.useRealTimers();
  },
);
