import {getChangesUnderWay} from './changesUnderWay';
import {getCurrentLogin} from './currentLogin';

/**
 * Makes a request that simultaneous callers share. A call sends a new one if since the request began another customer has
 * logged in, something has been changed at the bank, or the customer has come back after a while; for the older request
 * `isLatest` then returns false.
 */
export const sharedRequest = <Answer>(
  ask: (isLatest: () => boolean) => Promise<Answer>,
): (() => Promise<Answer>) => {
  let latest = 0;
  let underWay: {login?: object; changes: readonly object[]; answer: Promise<Answer>} | undefined;
  return () => {
    const [login, changes] = [getCurrentLogin(), getChangesUnderWay()];
    if (underWay?.login === login && underWay?.changes === changes) return underWay.answer;
    const number = ++latest;
    const isLatest = () => number === latest && login === getCurrentLogin();
    const question = {login, changes, answer: ask(isLatest)};
    underWay = question;
    const end = () => {
      if (underWay === question) underWay = undefined;
    };
    question.answer.then(end, end);
    return question.answer;
  };
};
