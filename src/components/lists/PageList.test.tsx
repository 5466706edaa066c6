import {act, render, screen} from '@testing-library/react';
import {Pages} from '../../core/Pages';
import {PageList} from './PageList';

const draw = ({id}: {id: string}) => <span>{id}</span>;

it('shows nothing outdated after a refresh, though the bank had sent an entry twice', async () => {
  const answers = [['decided', 'decided', 'waiting'], ['waiting']];
  const pages = new Pages<{id: string}>({
    query: {},
    load: () => Promise.resolve({rows: (answers.shift() ?? []).map(id => ({id}))}),
    keyOf: ({id}) => id,
  });
  render(<PageList pages={pages} renderRow={draw} emptyText="" />);
  expect(await screen.findAllByText('decided')).toHaveLength(2);
  await act(() => pages.show());
  expect(screen.queryAllByText('decided')).toHaveLength(0);
  expect(screen.getAllByText('waiting')).toHaveLength(1);
});
