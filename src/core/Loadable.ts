import {Observable} from '../store/Observable';
import {LatestOnly} from './LatestOnly';

export interface LoadableState<Data> {
  /** What was loaded last; nothing before the first answer. */
  data?: Data;
  /** Why the latest attempt failed. */
  error?: unknown;
  loading: boolean;
}

/**
 * Something that a screen loads and shows. It tells "still loading", "failed" and "there is nothing" apart, keeps what
 * was loaded when loading it again fails, and ignores the answers to older questions.
 */
export class Loadable<Data> extends Observable<LoadableState<Data>> {
  private readonly questions = new LatestOnly();

  constructor(data?: Data) {
    super({data, loading: false});
  }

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

  /** For an owner that goes. */
  forget(): void {
    this.questions.forget();
  }
}
