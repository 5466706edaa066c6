import {Observable, useObservable} from '../store/Observable';
import {getCurrentLogin} from './currentLogin';
import {ServiceError} from './ServiceError';

/**
 * The requests in progress that change something at the bank, each with its login: after a logout they no longer
 * count.
 */
const acts = new Observable<{underWay: readonly {login?: object}[]}>({underWay: []});

/**
 * Returns another array as soon as such a request has begun or ended. Compare two results with `===` to learn whether
 * data loaded in between may be outdated.
 */
export const getActsUnderWay = (): readonly object[] => acts.state.underWay;

/**
 * True while something is being changed at the bank. Don't let the customer leave the screen then: they would not see
 * the outcome.
 */
export const isActing = (): boolean => acts.state.underWay.some(({login}) => login === getCurrentLogin());

/** `isActing` as a hook. */
export const useActing = (): boolean => {
  useObservable(acts);
  return isActing();
};

/**
 * Keeps `isActing` true while `work` runs, so that the customer stays on the screen. For work of several steps that
 * changes something at the bank in one of them.
 */
export const keepingCustomer = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  const act = {login: getCurrentLogin()};
  acts.change({underWay: [...acts.state.underWay, act]});
  try {
    return await work();
  } finally {
    acts.change({underWay: acts.state.underWay.filter(other => other !== act)});
  }
};

/**
 * Sends a request that changes something at the bank. Unless the bank has refused it, the error gets
 * `isOutcomeUnknown`.
 */
export const acting = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  keepingCustomer(async () => {
    try {
      return await send();
    } catch (error) {
      if (error instanceof ServiceError) error.isOutcomeUnknown = error.isUnanswered;
      throw error;
    }
  });
