import {afterPassword, isAwaitingPassword} from '../server/afterPassword';
import {errorRecordOf} from '../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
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
 * Whether a reading failed only for want of a session that is there again now: while the customer is asked for the
 * password, the answer waits.
 */
export const hasSessionAgain = async (error: unknown): Promise<boolean> =>
  isAwaitingPassword() &&
  errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR &&
  (await new Promise<boolean>(afterPassword));

/**
 * Something that a screen loads and shows. It tells "still loading", "failed" and "there is nothing" apart, keeps what
 * was loaded when loading it again fails, and ignores the answers to older questions. What failed for want of a session
 * is loaded as soon as the customer has logged in again.
 */
export class Loadable<Data> extends Observable<LoadableState<Data>> {
  private readonly questions = new LatestOnly();

  constructor(data?: Data) {
    super({data, loading: false});
  }

  /** The request may show a part of the data while the rest is still to come. */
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

  /** For an owner that goes. */
  forget(): void {
    this.questions.forget();
  }
}
