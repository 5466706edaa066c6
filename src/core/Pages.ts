import {getActsUnderWay} from '../server/acting';
import {Observable} from '../store/Observable';
import {LatestOnly} from './LatestOnly';

export interface PageRequest {
  offset: number;
  length: number;
}

export interface Page<Row> {
  rows: readonly Row[];
  /** Of all pages together. */
  total?: number;
  /** Further ones follow. Where the bank tells neither this nor the total, a full page means that more may follow. */
  hasMore?: boolean;
}

/** "first": nothing that is there answers the query; "again": the rows are being refreshed; "more": further ones. */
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
   * The number by which the bank knows a row: one that has moved to the next page meanwhile isn't shown twice. Without
   * it equal rows are several, such as two charges of the same amount on one day.
   */
  keyOf?: (row: Row) => string | number | undefined;
  /** Of one page. */
  length?: number;
  /** Of the first, where a short one is there sooner. */
  firstLength?: number;
  /** Drawn until the first page has come. */
  firstRows?: readonly Row[];
}

/** A field without a value counts like one that isn't there. */
const isSame = <Query extends object>(one: Query, other: Query): boolean =>
  (Object.keys({...one, ...other}) as (keyof Query)[]).every(
    name => JSON.stringify(one[name]) === JSON.stringify(other[name]),
  );

/**
 * A list that the bank sends page by page. Only the answer to the latest question counts, and what was loaded stays
 * when a refresh or a further page fails.
 */
export class Pages<Row, Query extends object = object> extends Observable<PagesState<Row, Query>> {
  /** For the list that draws them. */
  readonly keyOf: (row: Row, index?: number) => string;
  private readonly length: number;
  private nextLength: number;
  private readonly firstQuery: Query;
  private readonly questions = new LatestOnly();
  private pause?: ReturnType<typeof setTimeout>;
  /** What the rows answer; nothing until the first page has come. */
  private answered?: Query;
  private hasMore = false;
  /** When the latest question was asked: an act since then makes its answer old. */
  private acts = getActsUnderWay();

  constructor(private readonly options: PagesOptions<Row, Query>) {
    super({rows: options.firstRows ?? [], query: options.query, loading: 'first'});
    this.keyOf = (row, index) => String(options.keyOf?.(row) ?? index);
    this.length = options.length ?? 10;
    this.nextLength = options.firstLength ?? this.length;
    this.firstQuery = options.query;
  }

  /** The customer sees less than everything. */
  get isFiltered(): boolean {
    return !isSame(this.state.query, this.firstQuery);
  }

  /** The first page; where rows are there already, the same rows anew. */
  readonly show = (): Promise<void> =>
    this.fetch(this.answered && this.state.loading !== 'first' ? 'again' : 'first');

  /** The same rows anew, when the customer comes back to a list that has been there, unless they are coming already. */
  readonly refresh = (): void => {
    const {loading} = this.state;
    const areComing = loading === 'first' || loading === 'again';
    if (!areComing || this.acts !== getActsUnderWay()) void this.show();
  };

  /** What failed for want of a session can be had when the customer has logged in again. */
  readonly resume = (): void => {
    if (this.state.failed) this.retry();
  };

  /** Another search or filter, asked after so many milliseconds; back to what is shown, it asks nothing. */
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

  /** The same for a button: whoever presses it again wants to know whether there is something new. */
  readonly search = (change: Partial<Query> = {}): void => {
    this.answered = undefined;
    this.ask(change);
  };

  /** Forgets a question that has no answer yet. */
  readonly takeBack = (): void => {
    if (this.state.loading === 'first') this.ask(this.answered ?? this.firstQuery);
  };

  /** The customer has come to the end of what is there. */
  readonly more = (): void => {
    const {loading, failed} = this.state;
    if (!loading && !failed && this.hasMore) void this.fetch('more');
  };

  /** What the customer has changed in a row shows in the list. */
  readonly put = (changed: Row): void => {
    const {keyOf} = this.options;
    const key = keyOf?.(changed);
    if (!keyOf || key === undefined) return;
    this.change({rows: this.state.rows.map(row => (keyOf(row) === key ? changed : row))});
    // What is on its way may show the row as it was.
    if (this.state.loading && this.state.loading !== 'more') void this.show();
  };

  readonly retry = (): void => void this.fetch(this.state.failed?.load ?? 'first');

  /** Whatever is on its way is for nobody: the list has closed. */
  readonly forget = (): void => {
    clearTimeout(this.pause);
    this.questions.forget();
  };

  private async fetch(load: Load): Promise<void> {
    clearTimeout(this.pause);
    const {query, rows, loading} = this.state;
    const offset = load === 'more' ? rows.length : 0;
    // A further page that was on its way comes with them: the list won't ask for it again.
    const toRefresh = loading === 'more' ? rows.length + this.length : Math.max(rows.length, this.length);
    const length = load === 'again' ? toRefresh : this.nextLength;
    this.nextLength = this.length;
    this.acts = getActsUnderWay();
    const isLatest = this.questions.ask();
    this.change({loading: load, failed: undefined});
    try {
      const page = await this.options.load({...query, offset, length});
      if (isLatest()) this.take(page, load, query, length);
    } catch (error) {
      if (!isLatest()) return;
      if (load === 'first') this.answered = undefined;
      this.change({loading: undefined, failed: {load, error}, ...(load === 'first' && {rows: []})});
    }
  }

  private take({rows: arrived, total, hasMore}: Page<Row>, load: Load, query: Query, length: number): void {
    // Rows may have been changed or removed since the question.
    const before = load === 'more' ? this.state.rows : [];
    const rows = [...before, ...this.newOnes(arrived, before, total)];
    this.answered = query;
    const mayFollow = total === undefined ? arrived.length >= length : rows.length < total;
    // Where nothing new has come, the same page would be asked for again and again.
    this.hasMore = rows.length > before.length && (hasMore ?? mayFollow);
    this.change({rows, loading: undefined});
  }

  private newOnes(arrived: readonly Row[], before: readonly Row[], total?: number): readonly Row[] {
    // A bank that doesn't know the offset sends the page before again. A shorter page may just go on with an equal row,
    // and so may any page until all that the bank has counted are there.
    const isRepeated =
      total === undefined &&
      arrived.length >= Math.min(before.length, this.length) &&
      JSON.stringify(before.slice(-arrived.length)) === JSON.stringify(arrived);
    if (isRepeated) return [];
    const nameOf = (row: Row) => this.options.keyOf?.(row);
    const known = new Set(before.map(nameOf));
    known.delete(undefined);
    return arrived.filter(row => !known.has(nameOf(row)));
  }
}
