import {hasSessionAgain} from '../server/afterPassword';
import {getChangesUnderWay} from '../server/changesUnderWay';
import {unknownError} from '../server/errors';
import {Observable} from '../store/Observable';
import {countSent} from '../util/readers';
import {LatestOnly} from './LatestOnly';

export interface PageRequest {
  offset: number;
  length: number;
}

export interface Page<Row> {
  rows: readonly Row[];
  /** The number of rows on all pages together. */
  total?: number;
  /** Whether more pages follow. If the bank sends neither this nor `total`, a full page means that more may follow. */
  hasMore?: boolean;
}

/** "first": the first page of a new query; "again": a refresh of the rows shown; "more": the next page. */
type Load = 'first' | 'again' | 'more';

interface PagesState<Row, Query> {
  rows: readonly Row[];
  /** What was asked for last: a search, a filter. */
  query: Query;
  loading?: Load;
  /** The load that failed last, and why. */
  failed?: {load: Load; error: unknown};
}

interface PagesOptions<Row, Query> {
  query: Query;
  load: (request: Query & PageRequest) => Promise<Page<Row>>;
  /**
   * The bank's id of a row, so that a row which has moved to the next page meanwhile isn't shown twice. Without ids,
   * equal rows are all shown: they may be two charges of the same amount on one day.
   */
  keyOf?: (row: Row) => string | number | undefined;
  /** The number of rows on a page. */
  length?: number;
  /** The number of rows on the first page, where a shorter one arrives sooner. */
  firstLength?: number;
  /** Drawn until the first page has come. */
  firstRows?: readonly Row[];
  /** The request has secrets that may work only once: it isn't repeated after an expired session. */
  hasSecrets?: boolean;
}

/** A field without a value counts like one that isn't there. */
const isSame = <Query extends object>(one: Query, other: Query): boolean =>
  (Object.keys({...one, ...other}) as (keyof Query)[]).every(
    name => JSON.stringify(one[name]) === JSON.stringify(other[name]),
  );

/**
 * A list that the bank sends page by page. Only the answer to the latest question counts, and what was loaded stays
 * when a refresh or a further page fails. After an expired session it loads again as soon as the customer has entered
 * the password.
 */
export class Pages<Row, Query extends object = object> extends Observable<PagesState<Row, Query>> {
  /** The bank's id of a row, if it has one. */
  readonly idOf: (row: Row) => string | number | undefined;
  private readonly length: number;
  private nextLength: number;
  private readonly firstQuery: Query;
  private readonly questions = new LatestOnly();
  private pause?: ReturnType<typeof setTimeout>;
  /** The query that the shown rows belong to; undefined until the first page has come. */
  private answered?: Query;
  private hasMore = false;
  /** The number of entries that the bank has sent. Also those that aren't shown count for where the next page begins. */
  private sent = 0;
  /**
   * The changes in progress at the bank when the latest request began. If this has changed since, the answer may be
   * outdated.
   */
  private changes = getChangesUnderWay();

  constructor(private readonly options: PagesOptions<Row, Query>) {
    super({rows: options.firstRows ?? [], query: options.query, loading: 'first'});
    this.idOf = row => options.keyOf?.(row);
    this.length = options.length ?? 10;
    this.nextLength = options.firstLength ?? this.length;
    this.firstQuery = options.query;
  }

  /** Loads the first page, or refreshes the rows if there are any. */
  readonly show = (): Promise<void> =>
    this.fetch(this.answered && this.state.loading !== 'first' ? 'again' : 'first');

  /** Call when the customer comes back to the list: refreshes the rows, unless an up-to-date answer is on its way. */
  readonly refresh = (): void => {
    const {loading} = this.state;
    const areComing = loading === 'first' || loading === 'again';
    if (!areComing || this.changes !== getChangesUnderWay()) void this.show();
  };

  /** Loads with a new filter after a delay in ms; does nothing if these rows are already shown. */
  readonly ask = (change: Partial<Query>, pause = 0): void => {
    this.forget();
    const query = {...this.state.query, ...change};
    if (this.answered && !this.state.failed && isSame(query, this.answered)) {
      this.change({query, loading: undefined});
      return;
    }
    this.change({query, loading: 'first', failed: undefined});
    this.pause = setTimeout(() => void this.fetch('first'), pause);
  };

  /** The same for a search button: asks the bank even if these rows are already shown. */
  readonly search = (change: Partial<Query> = {}): void => {
    this.answered = undefined;
    this.ask(change);
  };

  /** Cancels a search that is still loading, and returns to the query before it. */
  readonly takeBack = (): void => {
    if (this.state.loading === 'first') this.ask(this.answered ?? this.firstQuery);
  };

  /** Call when the customer has scrolled to the end: loads the next page, if there is one. */
  readonly more = (): void => {
    const {loading, failed} = this.state;
    if (!loading && !failed && this.hasMore) void this.fetch('more');
  };

  /** Replaces a row that the customer has changed. */
  readonly put = (changed: Row): void => {
    const id = this.idOf(changed);
    if (id === undefined) return;
    this.change({rows: this.state.rows.map(row => (this.idOf(row) === id ? changed : row))});
    // A refresh begun before this change may return the old row: ask again.
    if (this.state.loading && this.state.loading !== 'more') void this.show();
  };

  /**
   * For a screen that was opened from this row: `take` gets the row as the list has it now and after each change, or
   * nothing once the bank has sent the whole list without it. A row that has moved on is looked for on the next pages.
   * Returns a function that ends this.
   */
  readonly follow = (opened: Row, take: (row?: Row) => void): (() => void) => {
    const tell = () => {
      const {rows, loading, failed} = this.state;
      const row = rows.find(other => this.idOf(other) === this.idOf(opened));
      if (row || !(loading || failed || this.hasMore)) take(row);
      else this.more();
    };
    tell();
    return this.watch(tell);
  };

  readonly retry = (): void => void this.fetch(this.state.failed?.load ?? 'first');

  /** Call when the list closes: ignores all answers still to come. */
  readonly forget = (): void => {
    clearTimeout(this.pause);
    this.questions.forget();
  };

  private async fetch(load: Load): Promise<void> {
    clearTimeout(this.pause);
    const {query, loading} = this.state;
    const offset = load === 'more' ? this.sent : 0;
    // A refresh cancels the loading of a further page, so it asks for that page too: the list won't do it again.
    const toRefresh = loading === 'more' ? this.sent + this.length : Math.max(this.sent, this.length);
    const length = load === 'again' ? toRefresh : this.nextLength;
    this.nextLength = this.length;
    this.changes = getChangesUnderWay();
    const isLatest = this.questions.ask();
    this.change({loading: load, failed: undefined});
    try {
      const page = await this.options.load({...query, offset, length});
      // A list of which nothing can be read isn't empty.
      if (load !== 'more' && page.rows.length === 0 && countSent(page.rows) > 0) throw unknownError();
      if (isLatest()) this.take(page, load, query, length);
    } catch (error) {
      if (!isLatest()) return;
      if (load === 'first') this.answered = undefined;
      this.change({loading: undefined, failed: {load, error}, ...(load === 'first' && {rows: []})});
      if (!this.options.hasSecrets && (await hasSessionAgain(error)) && isLatest()) this.retry();
    }
  }

  private take(page: Page<Row>, load: Load, query: Query, length: number): void {
    const {rows: arrived, total, hasMore} = page;
    // The rows may have changed since the request was sent: use the present ones.
    const before = load === 'more' ? this.state.rows : [];
    const rows = [...before, ...this.newOnes(page, before)];
    this.answered = query;
    const sent = countSent(arrived);
    this.sent = (load === 'more' ? this.sent : 0) + sent;
    // A bank may send no more than a page, however many rows a refresh asks for.
    const fullPage = Math.min(length, this.length);
    const mayFollow = total === undefined ? sent >= fullPage : this.sent < total;
    // Without new rows the list ends here, or it would request the same page again and again.
    this.hasMore = rows.length > before.length && (hasMore ?? mayFollow);
    this.change({rows, loading: undefined});
  }

  private newOnes({rows: arrived, total, hasMore}: Page<Row>, before: readonly Row[]): readonly Row[] {
    // A server that ignores `offset` sends the previous page again: drop it. Equal rows can also be genuine, so they
    // are kept when the page is shorter than that, when the server sends a `total`, or when it says that this is the
    // last page: of the previous one it has said that more follow.
    const isRepeated =
      total === undefined &&
      hasMore !== false &&
      arrived.length >= Math.min(before.length, this.length) &&
      JSON.stringify(before.slice(-arrived.length)) === JSON.stringify(arrived);
    if (isRepeated) return [];
    const known = new Set(before.map(this.idOf));
    known.delete(undefined);
    return arrived.filter(row => !known.has(this.idOf(row)));
  }
}
