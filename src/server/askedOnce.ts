import {getActsUnderWay} from './acting';
import {getCurrentLogin} from './currentLogin';

/**
 * Whoever asks while an answer is under way gets that one, too. It is asked for anew when it would be another customer's,
 * or from before something was changed at the bank.
 */
export const askedOnce = <Answer>(ask: () => Promise<Answer>): (() => Promise<Answer>) => {
  let underWay: {login?: object; acts: readonly object[]; answer: Promise<Answer>} | undefined;
  return () => {
    const [login, acts] = [getCurrentLogin(), getActsUnderWay()];
    if (underWay?.login === login && underWay?.acts === acts) return underWay.answer;
    const question = {login, acts, answer: ask()};
    underWay = question;
    const end = () => {
      if (underWay === question) underWay = undefined;
    };
    question.answer.then(end, end);
    return question.answer;
  };
};
