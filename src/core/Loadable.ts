import {LatestOnly} from './LatestOnly';

/**
 * Something that a screen loads and shows. It tells "still loading", "failed" and "there is nothing" apart, keeps what
 * was loaded when loading it again fails, and ignores the answers to older questions.
 */
export class Loadable<Data> {
  /** What was loaded last; nothing before the first answer. */
  data: Data | undefined;
  /** Why the latest attempt failed. */
  error: unknown;
  loading = false;
  private readonly questions = new LatestOnly();

  /** The owner draws itself again on each change. */
  constructor(private readonly onChange: () => void) {}

  async load(request: () => Promise<Data>): Promise<void> {
    const isLatest = this.questions.ask();
    this.change({loading: true, error: undefined});
    try {
      const data = await request();
      if (isLatest()) this.change({data, loading: false});
    } catch (error) {
      if (isLatest()) this.change({error, loading: false});
    }
  }

  /** For an owner that goes, or turns to something else. */
  forget(): void {
    this.questions.forget();
    this.loading = false;
  }

  private change(change: Partial<Pick<this, 'data' | 'error' | 'loading'>>): void {
    Object.assign(this, change);
    this.onChange();
  }
}
