import {useEffect, useState} from 'react';
import {i18n} from '../i18n/i18n';
import {ExceptionMessageResolver} from '../server/ExceptionMessageResolver';
import {LatestOnly} from './LatestOnly';
import {showError} from './overlays/show';

/**
 * Asks the bank for what the next step needs, such as a preview. The answer counts only while the customer is still
 * here; until it comes, the screen shows a loader.
 */
export const useInquiry = () => {
  const [questions] = useState(() => new LatestOnly());
  const [isAsking, setAsking] = useState(false);
  useEffect(() => () => questions.forget(), [questions]);

  const ask = async <Answer>(
    request: () => Promise<Answer>,
    goOn: (answer: Answer) => unknown,
  ): Promise<void> => {
    const isLatest = questions.ask();
    setAsking(true);
    try {
      const answer = await request();
      if (isLatest()) goOn(answer);
    } catch (error) {
      if (isLatest()) showError(i18n('general.error'), ExceptionMessageResolver.getMessage(error));
    }
    if (isLatest()) setAsking(false);
  };
  return {isAsking, ask};
};
