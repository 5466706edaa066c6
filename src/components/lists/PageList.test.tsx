/*
 * Renders the list over real `Pages` with faked answers, to check what stays on the screen when
 * loaded rows are replaced.
 */
import {act, render, screen} from '@testing-library/react';
import {Pages} from '../../core/Pages';
import {outdateAnswers} from '../../domain/outdated';
import {PageList} from './PageList';

const draw = ({id}: {id: string}) => <span>{id}</span>;

it('shows nothing outdated after a refresh, though the bank had sent an entry twice', async () => {
  // The first answer repeats a key. React can leave a stale child behind when siblings share one,
  // so the second answer must remove both copies.
  const answers = [['decided', 'decided', 'waiting'], ['waiting']];
  const pages = new Pages<{id: string}>({
    query: {},
    // Each load takes the next answer; once they run out, it gets an empty page.
    load: () => Promise.resolve({rows: (answers.shift() ?? []).map(id => ({id}))}),
    keyOf: ({id}) => id,
  });
  render(<PageList pages={pages} renderRow={draw} emptyText="" />);
  expect(await screen.findAllByText('decided')).toHaveLength(2);
  // The second load, as the list has already called `show` when it was mounted.
  await act(() => pages.show());
  expect(screen.queryAllByText('decided')).toHaveLength(0);
  expect(screen.getAllByText('waiting')).toHaveLength(1);
});

it.each([
  ['is loaded again', false, 2],
  ['that a card’s secrets have opened is not', true, 1],
])('a list that may be outdated %s', async (_, isAskedOnce, requests) => {
  const load = jest.fn(() => Promise.resolve({rows: [{id: 'paid'}]}));
  const pages = new Pages({query: {}, load});
  render(<PageList pages={pages} renderRow={draw} emptyText="" isAskedOnce={isAskedOnce} />);
  await screen.findByText('paid');
  await act(() => Promise.resolve(outdateAnswers()));
  // Still one row: the repeated answer replaces the first and isn't added to it.
  expect(screen.getAllByText('paid')).toHaveLength(1);
  // Two requests are the one on mounting and the refresh; with `isAskedOnce` the list doesn't
  // listen for outdated answers, which leaves one.
  expect(load).toHaveBeenCalledTimes(requests);
});
