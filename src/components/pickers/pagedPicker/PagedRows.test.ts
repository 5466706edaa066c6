/*
 * Tests the paging and searching of PagedRows without drawing a list. Each load is parked until
 * the test answers or fails it, and fake timers stand in for the customer's pauses, so the order
 * of answers, keys and scrolling is exact.
 */
import {PagedRows, type Page, type PageRequest} from './PagedRows';

/**
 * Shared by all tests and filled by load in open; the newest request is at the end.
 */
const requests: {request: PageRequest; answer: (page: Page<string>) => void; fail: (error: Error) => void}[] =
  [];
const last = () => requests[requests.length - 1];
/**
 * Advancing by nothing still runs timers that are due, such as a search without delay, and lets
 * settled promises reach their handlers.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const rowsOf = (name: string, count: number) => Array.from({length: count}, (_, index) => `${name}${index}`);

/**
 * Returns a list that has its first 10 of 57 rows, with one request on record.
 */
const open = async (searchDelay?: number) => {
  const load = (request: PageRequest) =>
    new Promise<Page<string>>((answer, fail) => requests.push({request, answer, fail}));
  const pages = new PagedRows<string>({load, searchDelay, onChange: jest.fn()});
  pages.begin('');
  last()?.answer({rows: rowsOf('all', 10), total: 57});
  await settle();
  return pages;
};

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
});
afterEach(() => jest.useRealTimers());

test('the customer who scrolls on gets the next page, until all rows are there', async () => {
  const pages = await open();
  // Nobody has scrolled yet, so reaching the end asks for nothing.
  pages.onEndReached();
  expect(requests).toHaveLength(1);
  pages.onScroll();
  pages.onEndReached();
  // One scroll is good for one page: the second call finds the flag used up and a page loading.
  pages.onEndReached();
  expect(requests).toHaveLength(2);
  expect(last()?.request).toEqual({length: 50, offset: 10, searchValue: undefined});
  last()?.answer({rows: rowsOf('more', 47), total: 57});
  await settle();
  expect(pages.rows).toHaveLength(57);
  // All 57 rows are there, so even after a scroll no request follows.
  pages.onScroll();
  pages.onEndReached();
  expect(requests).toHaveLength(2);
});

test('a search begins when the customer has stopped typing; an emptied box brings every row back', async () => {
  const pages = await open(1000);
  // Each key restarts the wait, so one request goes out for teh, 1000 ms after the last key.
  for (const text of ['t', 'te', 'teh']) pages.search(text);
  await jest.advanceTimersByTimeAsync(999);
  expect(requests).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(last()?.request).toEqual({length: 50, offset: 0, searchValue: 'teh'});
  pages.search('');
  await jest.advanceTimersByTimeAsync(1000);
  expect(last()?.request).toEqual({length: 50, offset: 0, searchValue: undefined});
  expect(requests).toHaveLength(3);
});

test('only the answer to the present search of the open list counts', async () => {
  const pages = await open();
  pages.search('old');
  await settle();
  const old = last();
  // The old question is dropped at once, before the new request is even sent, so its answer
  // changes neither rows nor loading.
  pages.search('new');
  old?.answer({rows: ['old'], total: 1});
  await settle();
  expect(pages).toMatchObject({loading: true, rows: rowsOf('all', 10)});
  last()?.answer({rows: ['new'], total: 1});
  await settle();
  expect(pages).toMatchObject({loading: false, rows: ['new']});
  pages.search('late');
  await settle();
  pages.end();
  last()?.answer({rows: ['late'], total: 1});
  await settle();
  expect(pages.rows).toEqual(['new']);
});

test('a search that is taken back changes nothing', async () => {
  const pages = await open();
  pages.search('te');
  await settle();
  // A single character goes back to the search that the rows answer, here none, so paging
  // continues from offset 10 without a searchValue.
  pages.search('t');
  last()?.answer({rows: ['te'], total: 1});
  await settle();
  expect(pages).toMatchObject({loading: false, rows: rowsOf('all', 10)});
  pages.onScroll();
  pages.onEndReached();
  expect(last()?.request).toEqual({length: 50, offset: 10, searchValue: undefined});
});

test('a page that fails leaves the rows, and the customer can get it again', async () => {
  const pages = await open();
  pages.onScroll();
  pages.onEndReached();
  last()?.fail(new Error());
  await settle();
  // The rows stay because the failed page belonged to the same search as they do.
  expect(pages).toMatchObject({loading: false, rows: rowsOf('all', 10)});
  expect(pages.error).toBeDefined();
  pages.onScroll();
  pages.onEndReached();
  expect(last()?.request.offset).toBe(10);
  last()?.fail(new Error());
  await settle();
  // Retry needs no scroll and repeats the offset that failed.
  pages.retry();
  expect(last()?.request.offset).toBe(10);
});

test('a search that fails leaves no rows of another one', async () => {
  const pages = await open();
  pages.search('teh');
  await settle();
  last()?.fail(new Error());
  await settle();
  // The rows were found for the empty search, not for teh, so the failure empties the list.
  expect(pages).toMatchObject({loading: false, rows: []});
  pages.retry();
  expect(last()?.request).toEqual({length: 50, offset: 0, searchValue: 'teh'});
});
