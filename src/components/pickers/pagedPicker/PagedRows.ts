import {LatestOnly} from '../../../core/LatestOnly';

export interface PageRequest {
  length: number;
  offset: number;
  /** Absent when every row is wanted. */
  searchValue?: string;
}

export interface Page<Row> {
  rows: readonly Row[];
  /** Of all pages together. */
  total: number;
}

interface PagedRowsOptions<Row> {
  load: (request: PageRequest) => Promise<Page<Row>>;
  /** Drawn until the first page has come. */
  firstRows?: readonly Row[];
  /** How long the customer has stopped typing before a search begins, in milliseconds. */
  searchDelay?: number;
  onChange: () => void;
}

const FIRST_PAGE = 10;
const FURTHER_PAGE = 50;

/**
 * The rows of an open list whose pages the bank sends one by one. Only the answer to the latest question counts. A
 * page that fails leaves the rows as they are, unless they answer another search.
 */
export class PagedRows<Row> {
  rows: readonly Row[];
  /** From the first moment: the list may be drawn before it begins. */
  loading = true;
  error: unknown;
  private total = 0;
  /** What the rows are being searched for, and what those that are there were. */
  private searchValue = '';
  private foundFor = '';
  /** The place of the page that failed. */
  private failedOffset = 0;
  private readonly questions = new LatestOnly();
  private pendingSearch?: ReturnType<typeof setTimeout>;
  private mayContinue = false;

  constructor(private readonly options: PagedRowsOptions<Row>) {
    this.rows = options.firstRows ?? [];
  }

  begin(searchValue: string): void {
    this.searchValue = searchValue;
    void this.load(FIRST_PAGE, 0);
  }

  /** A single character finds too much: it only takes back a search that has no answer yet. */
  search(searchValue: string): void {
    const isTooShort = searchValue.length === 1;
    if (isTooShort && this.searchValue === this.foundFor) return;
    clearTimeout(this.pendingSearch);
    this.questions.forget();
    this.searchValue = isTooShort ? this.foundFor : searchValue;
    // Those that were there before the first answer don't count.
    const rowsStay = isTooShort && this.total > 0 && this.rows.length > 0;
    this.change({loading: !rowsStay, error: undefined});
    if (rowsStay) return;
    this.pendingSearch = setTimeout(() => void this.load(FURTHER_PAGE, 0), this.options.searchDelay);
  }

  /** The customer moves the list. */
  onScroll = (): void => {
    this.mayContinue = true;
  };

  onEndReached = (): void => {
    if (!this.mayContinue || this.loading || this.rows.length >= this.total) return;
    this.mayContinue = false;
    void this.load(FURTHER_PAGE, this.rows.length);
  };

  /** Asks again for the page that failed. */
  retry = (): void => void this.load(FURTHER_PAGE, this.failedOffset);

  stopLoading(): void {
    this.change({loading: false});
  }

  /** The list closes: whatever is on its way is for nobody. */
  end(): void {
    clearTimeout(this.pendingSearch);
    this.questions.forget();
  }

  private async load(length: number, offset: number): Promise<void> {
    const {searchValue} = this;
    const isLatest = this.questions.ask();
    this.change({loading: true, error: undefined});
    try {
      const request = {length, offset, searchValue: searchValue || undefined};
      const {rows, total} = await this.options.load(request);
      if (!isLatest()) return;
      if (offset === 0) this.total = total;
      this.foundFor = searchValue;
      this.change({loading: false, rows: offset === 0 ? rows : [...this.rows, ...rows]});
    } catch (error) {
      if (!isLatest()) return;
      this.failedOffset = offset;
      this.change({loading: false, error, rows: searchValue === this.foundFor ? this.rows : []});
    }
  }

  private change(change: Partial<Pick<this, 'rows' | 'loading' | 'error'>>): void {
    Object.assign(this, change);
    this.options.onChange();
  }
}
