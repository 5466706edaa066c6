import {getActsUnderWay} from './acting';
import {getCurrentLogin} from './currentLogin';

/**
 * Whoever asks while an answer is under way gets that one, too. It is asked for anew when it would be another customer's,
 * or from before something was changed at the bank; `isLatest` then tells the older question that it counts no more.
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
