import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {Observable, useObservable} from '../store/Observable';
import {getCurrentLogin} from './currentLogin';
import {errorRecordOf, ServiceError} from './ServiceError';

/**
 * The requests in progress that change something at the bank, each with its login: after a logout they no longer
 * count.
 */
const changes = new Observable<{underWay: readonly {login?: object}[]}>({underWay: []});

/**
 * Returns another array as soon as such a request has begun or ended, and when the customer comes back after a while.
 * Compare two results with `===` to learn whether data loaded in between may be outdated.
 */
export const getChangesUnderWay = (): readonly object[] => changes.state.underWay;

/** Call when the bank may know better, whoever has changed it: an answer to a request in progress may be outdated, too. */
export const outdateRequests = (): void => changes.change({underWay: [...changes.state.underWay]});

/**
 * True while something is being changed at the bank. Don't let the customer leave the screen then: they would not see
 * the outcome.
 */
export const isChangeUnderWay = (): boolean =>
  changes.state.underWay.some(({login}) => login === getCurrentLogin());

/** Runs the action once nothing is being changed at the bank, at once if nothing is. */
export const afterChanges = (action: () => void): void => {
  if (!isChangeUnderWay()) return action();
  const stop = changes.watch(() => {
    if (isChangeUnderWay()) return;
    stop();
    action();
  });
};

/** `isChangeUnderWay` as a hook. */
export const useChangeUnderWay = (): boolean => {
  useObservable(changes);
  return isChangeUnderWay();
};

/**
 * Reads what a change needs that the customer has confirmed: if the session ends, the error gets `isNotDone`. They can
 * leave meanwhile.
 */
export const beforeChange = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  const login = getCurrentLogin();
  try {
    return await work();
  } catch (error) {
    if (error instanceof ServiceError && errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR)
      error.isNotDone = login !== undefined;
    throw error;
  }
};

/**
 * Keeps `isChangeUnderWay` true while `work` runs, so that the customer stays on the screen. For work of several steps
 * that changes something at the bank in the last of them: if the session ends before, the error gets `isNotDone`.
 */
export const asOneChange = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  const change = {login: getCurrentLogin()};
  changes.change({underWay: [...changes.state.underWay, change]});
  try {
    return await beforeChange(work);
  } finally {
    changes.change({underWay: changes.state.underWay.filter(other => other !== change)});
  }
};

/**
 * Sends a request that changes something at the bank. Unless the bank has refused it, the error gets
 * `isOutcomeUnknown`.
 */
export const sendChange = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  asOneChange(async () => {
    try {
      return await send();
    } catch (error) {
      if (error instanceof ServiceError) error.isOutcomeUnknown = error.isUnanswered;
      throw error;
    }
  });
