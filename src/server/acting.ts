import {Observable, useObservable} from '../store/Observable';
import {ServiceError} from './ServiceError';

const acts = new Observable({underWay: 0});

/** Something is being changed at the bank. Whoever leaves now doesn't learn what came of it. */
export const isActing = (): boolean => acts.state.underWay > 0;

/** The same for what is drawn. */
export const useActing = (): boolean => useObservable(acts).underWay > 0;

/** Keeps the customer until it has ended: something is being changed, or will be before long. */
export const keepingCustomer = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  acts.change({underWay: acts.state.underWay + 1});
  try {
    return await work();
  } finally {
    acts.change({underWay: acts.state.underWay - 1});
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
