import {getActsUnderWay} from './acting';
import {getCurrentLogin} from './currentLogin';

/**
 * Makes a request that simultaneous callers share. A call sends a new one if another customer has logged in, or if
 * something has been changed at the bank since the request began; for the older request `isLatest` then returns false.
 */
export const askedOnce = <Answer>(
  ask: (isLatest: () => boolean) => Promise<Answer>,
): (() => Promise<Answer>) => {
  let latest = 0;
  let underWay: {login?: object; acts: readonly object[]; answer: Promise<Answer>} | undefined;
  return () => {
    const [login, acts] = [getCurrentLogin(), getActsUnderWay()];
    if (underWay?.login === login && underWay?.acts === acts) return underWay.answer;
    const number = ++latest;
    const isLatest = () => number === latest && login === getCurrentLogin();
    const question = {login, acts, answer: ask(isLatest)};
    underWay = question;
    const end = () => {
      if (underWay === question) underWay = undefined;
    };
    question.answer.then(end, end);
    return question.answer;
  };
};
