import {passwordAsked, passwordGiven} from '../server/afterPassword';
import {sendChange} from '../server/changesUnderWay';
import {ServiceError} from '../server/ServiceError';
import {listOf, text} from '../util/readers';
import {Pages, type Page, type PageRequest} from './Pages';

interface Query {
  text?: string;
}
const requests: {
  request: Query & PageRequest;
  answer: (page: Page<string>) => Promise<void>;
  fail: (error?: Error) => Promise<void>;
}[] = [];
const last = () => requests[requests.length - 1]!;
const settle = () => jest.advanceTimersByTimeAsync(0);
const rowsOf = (name: string, count: number) => Array.from({length: count}, (_, index) => `${name}${index}`);

const open = async (options?: {hasSecrets: boolean}) => {
  const pages = new Pages<string, Query>({
    query: {},
    length: 10,
    keyOf: row => row.replace(' changed', ''),
    ...options,
    load: request =>
      new Promise((answer, fail) =>
        requests.push({
          request,
          answer: page => (answer(page), settle()),
          fail: (error = new Error('offline')) => (fail(error), settle()),
        }),
      ),
  });
  void pages.show();
  await last().answer({rows: rowsOf('all', 10), total: 12});
  return pages;
};

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
});
afterEach(() => jest.useRealTimers());

test('at the end of a page the next one comes, once, until all rows are there', async () => {
  const pages = await open();
  pages.more();
  pages.more();
  expect(requests).toHaveLength(2);
  expect(last().request).toEqual({offset: 10, length: 10});
  // One has moved on meanwhile: it isn't shown twice.
  await last().answer({rows: ['all9', 'more0', 'more1'], total: 12});
  expect(pages.state.rows).toEqual([...rowsOf('all', 10), 'more0', 'more1']);
  pages.more();
  expect(requests).toHaveLength(2);
});

test.each([{total: 13}, {}])(
  'an entry that can’t be read neither ends the list nor shows another one twice: %j',
  async count => {
    const pages = await open();
    pages.refresh();
    await last().answer({rows: listOf(text)([...rowsOf('all', 9), null])!, ...count});
    pages.more();
    expect(last().request).toEqual({offset: 10, length: 10});
    await last().answer({rows: listOf(text)(['more0', null, 'more1'])!, ...count});
    expect(pages.state.rows).toEqual([...rowsOf('all', 9), 'more0', 'more1']);
    const asked = requests.length;
    pages.more();
    expect(requests).toHaveLength(asked);
    // A refresh asks for it, too, or the last rows would vanish.
    pages.refresh();
    expect(last().request).toEqual({offset: 0, length: 13});
  },
);

test('a list of which nothing can be read has failed: it isn’t empty', async () => {
  const pages = await open();
  pages.search();
  await settle();
  await last().answer({rows: listOf(text)([null, null])!, total: 2});
  expect(pages.state).toMatchObject({rows: [], failed: {load: 'first'}});
});

test('without a total, a page that is not full is the last', async () => {
  const pages = await open();
  pages.more();
  await last().answer({rows: rowsOf('more', 10)});
  pages.more();
  await last().answer({rows: ['end']});
  pages.more();
  expect(requests).toHaveLength(3);
  expect(pages.state.rows).toHaveLength(21);
  // A refresh asks for all rows at once, and the bank sends no more than it does otherwise: the others follow again.
  void pages.show();
  await last().answer({rows: rowsOf('all', 10)});
  pages.more();
  expect(last().request).toEqual({offset: 10, length: 10});
});

test('a page that brings nothing new is the last, though the bank counts more rows than it shows', async () => {
  const pages = await open();
  pages.more();
  await last().answer({rows: ['all9'], total: 12});
  pages.more();
  expect(requests).toHaveLength(2);
});

test('a search with a button asks again, also for what is shown', async () => {
  const pages = await open();
  pages.search();
  expect(pages.state.loading).toBe('first');
  await settle();
  await last().answer({rows: ['new'], total: 1});
  expect(pages.state.rows).toEqual(['new']);
});

test('a row that has changed stays so when the list was being refreshed meanwhile', async () => {
  const pages = await open();
  pages.refresh();
  const before = last();
  pages.put('all1 changed');
  await before.answer({rows: rowsOf('all', 10), total: 12});
  expect(pages.state.rows[1]).toBe('all1 changed');
  await last().answer({rows: ['new'], total: 1});
  expect(pages.state.rows).toEqual(['new']);
});

test.each<[string, (pages: Pages<string, Query>) => void, object]>([
  ['a further page', pages => pages.more(), {offset: 0, length: 20}],
  ['a refresh', pages => void pages.show(), {offset: 0, length: 10}],
  ['another search', pages => pages.search({text: 'x'}), {text: 'x', offset: 0, length: 10}],
])(
  'whoever comes back after an act reads what has become of it, though %s was on its way',
  async (_, load, request) => {
    const pages = await open();
    load(pages);
    await settle();
    const before = last();
    await sendChange(() => Promise.resolve());
    pages.refresh();
    pages.refresh();
    expect(requests).toHaveLength(3);
    expect(last().request).toEqual(request);
    await last().answer({rows: ['decided'], total: 1});
    await before.answer({rows: ['waiting'], total: 1});
    expect(pages.state).toMatchObject({rows: ['decided'], loading: undefined});
  },
);

test('an opened row is followed, and counts as gone only when the whole list has come without it', async () => {
  const pages = await open();
  const take = jest.fn();
  pages.follow('all1', take);
  const renew = async (page?: Page<string>) => {
    pages.refresh();
    take.mockClear();
    await (page ? last().answer(page) : last().fail());
  };
  await renew({rows: ['all1 changed'], total: 1});
  expect(take).toHaveBeenLastCalledWith('all1 changed');
  // It may have moved to the next page, which is loaded, too.
  await renew({rows: rowsOf('new', 10), total: 12});
  expect(take).not.toHaveBeenCalled();
  await last().answer({rows: ['all0', 'all1'], total: 12});
  expect(take).toHaveBeenLastCalledWith('all1');
  await renew();
  expect(take).not.toHaveBeenCalledWith(undefined);
  await renew({rows: ['all0'], total: 1});
  expect(take).toHaveBeenLastCalledWith(undefined);
});

test('whoever comes back to a list that is being loaded asks for nothing more', async () => {
  const pages = await open();
  void pages.show();
  pages.refresh();
  expect(requests).toHaveLength(2);
});

test.each([
  [{hasSecrets: false}, 3],
  [{hasSecrets: true}, 2],
])('what an expired session kept away is asked for after the password; %j', async (options, asked) => {
  const pages = await open(options);
  pages.more();
  passwordAsked();
  await last().fail(new ServiceError({data: {error: {key: 'session_expire_error'}}}));
  expect(pages.state.failed?.load).toBe('more');
  passwordGiven();
  await settle();
  expect(requests).toHaveLength(asked);
});

test('a search begins when the customer stops typing, and one that is taken back asks nothing', async () => {
  const pages = await open();
  for (const text of ['t', 'te', 'teh']) pages.ask({text}, 300);
  await jest.advanceTimersByTimeAsync(300);
  expect(requests).toHaveLength(2);
  expect(last().request).toEqual({text: 'teh', offset: 0, length: 10});
  pages.ask({text: undefined}, 300);
  await last().answer({rows: ['late'], total: 1});
  await jest.advanceTimersByTimeAsync(300);
  expect(requests).toHaveLength(2);
  expect(pages.state).toMatchObject({rows: rowsOf('all', 10), loading: undefined});
});

test.each<[string, (pages: Pages<string, Query>) => void, string[], object]>([
  ['a further page', pages => pages.more(), rowsOf('all', 10), {offset: 10, length: 10}],
  ['a refresh', pages => void pages.show(), rowsOf('all', 10), {offset: 0, length: 10}],
  ['another search', pages => pages.ask({text: 'x'}), [], {text: 'x', offset: 0, length: 10}],
])(
  'when %s fails, what was loaded for this search stays and it can be had again',
  async (_, act, rows, request) => {
    const pages = await open();
    act(pages);
    await settle();
    await last().fail();
    expect(pages.state).toMatchObject({rows, loading: undefined, failed: {error: new Error('offline')}});
    const asked = requests.length;
    pages.more();
    expect(requests).toHaveLength(asked);
    pages.retry();
    expect(last().request).toEqual(request);
  },
);

test('whoever comes back to a search that failed waits for its answer, and reads nothing of an empty list', async () => {
  const pages = await open();
  pages.ask({text: 'x'});
  await settle();
  await last().fail();
  pages.refresh();
  expect(pages.state).toMatchObject({loading: 'first', failed: undefined});
  await last().answer({rows: ['x0'], total: 1});
  expect(pages.state.rows).toEqual(['x0']);
});

test('rows without a number of their own are all shown, equal ones too; a page that comes again isn’t', async () => {
  const charge = {date: 1, amount: 5};
  const pages = new Pages({
    query: {},
    length: 2,
    load: ({offset}) =>
      Promise.resolve({rows: offset === 0 ? [{date: 2, amount: 5}, charge] : [charge, charge]}),
  });
  await pages.show();
  for (const expected of [4, 4]) {
    pages.more();
    await settle();
    expect(pages.state.rows).toHaveLength(expected);
  }
});

test('a row that equals the one before it is shown also when it comes alone, on a page of its own', async () => {
  const pages = new Pages({
    query: {},
    length: 2,
    load: ({offset}) => Promise.resolve({rows: offset === 0 ? ['old', 'charge'] : ['charge'], total: 3}),
  });
  await pages.show();
  pages.more();
  await settle();
  expect(pages.state.rows).toEqual(['old', 'charge', 'charge']);
});

test('of the rows that the bank names, one that has moved to the next page is shown once; the others are several', async () => {
  const [named, charge] = [{id: 'a'}, {id: undefined}];
  const pages = new Pages<{id?: string}>({
    query: {},
    length: 2,
    keyOf: ({id}) => id,
    load: ({offset}) => Promise.resolve({rows: offset === 0 ? [charge, named] : [named, charge], total: 9}),
  });
  await pages.show();
  pages.more();
  await settle();
  expect(pages.state.rows).toEqual([charge, named, charge]);
});

test('equal rows that fill whole pages are all shown when the bank has counted them', async () => {
  const pages = new Pages({
    query: {},
    length: 10,
    load: ({offset, length}) =>
      Promise.resolve({rows: Array<string>(Math.min(length, 23 - offset)).fill('charge'), total: 23}),
  });
  await pages.show();
  for (const expected of [20, 23, 23]) {
    pages.more();
    await settle();
    expect(pages.state.rows).toHaveLength(expected);
  }
});

test('when something new has come to the top meanwhile, no further row is shown twice or left out', async () => {
  let held: {id?: string; amount?: number}[] = [
    {amount: 1},
    {id: 'a'},
    {amount: 2},
    {amount: 3},
    {amount: 4},
  ];
  const all = held;
  const pages = new Pages<{id?: string; amount?: number}>({
    query: {},
    length: 2,
    keyOf: ({id}) => id,
    load: ({offset, length}) =>
      Promise.resolve({rows: held.slice(offset, offset + length), total: held.length}),
  });
  await pages.show();
  held = [{id: 'new'}, ...held];
  for (let page = 2; page < 4; page++) {
    pages.more();
    await settle();
  }
  expect(pages.state.rows).toEqual(all);
});
