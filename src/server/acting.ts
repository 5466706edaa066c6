import {Observable, useObservable} from '../store/Observable';
import {getCurrentLogin} from './currentLogin';
import {ServiceError} from './ServiceError';

/** Each stands for one act, with the login that it belongs to: after a logout nobody waits for it any more. */
const acts = new Observable<{underWay: readonly {login?: object}[]}>({underWay: []});

/** Another one whenever an act has begun or ended. */
export const getActsUnderWay = (): readonly object[] => acts.state.underWay;

/** Something is being changed at the bank. Whoever leaves now doesn't learn what came of it. */
export const isActing = (): boolean => acts.state.underWay.some(({login}) => login === getCurrentLogin());

/** The same for what is drawn. */
export const useActing = (): boolean => {
  useObservable(acts);
  return isActing();
};

/** Keeps the customer until it has ended: something is being changed, or will be before long. */
export const keepingCustomer = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  const act = {login: getCurrentLogin()};
  acts.change({underWay: [...acts.state.underWay, act]});
  try {
    return await work();
  } finally {
    acts.change({underWay: acts.state.underWay.filter(other => other !== act)});
  }
};

/** Sends what changes something. Unless the bank itself has refused it, it may have happened. */
export const acting = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  keepingCustomer(async () => {
    try {
      return await send();
    } catch (error) {
      if (error instanceof ServiceError) error.isOutcomeUnknown = error.isUnanswered;
      throw error;
    }
  });
