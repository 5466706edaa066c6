import {hasSessionAgain} from '../server/afterPassword';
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
 * was loaded when loading it again fails, and ignores outdated answers. After an expired session it loads again as
 * soon as the customer has entered the password.
 */
export class Loadable<Data> extends Observable<LoadableState<Data>> {
  private readonly questions = new LatestOnly();

  constructor(data?: Data) {
    super({data, loading: false});
  }

  /** The request can call `showPart` to show a part of the data while the rest is still loading. */
  async load(request: (showPart: (part: Data) => void) => Promise<Data>): Promise<void> {
    const isLatest = this.questions.ask();
    this.change({loading: true, error: undefined});
    try {
      const data = await request(part => isLatest() && this.change({data: part}));
      if (isLatest()) this.change({data, loading: false});
    } catch (error) {
      if (!isLatest()) return;
      this.change({error, loading: false});
      if ((await hasSessionAgain(error)) && isLatest()) await this.load(request);
    }
  }

  /** Call on unmount: answers that come later are ignored. */
  forget(): void {
    this.questions.forget();
  }
}
