import {useCallback, useEffect, useState} from 'react';
import {rememberScreen} from '../store/screenInView';
import {outcomeOf, tellOutcome, type FailureTexts} from './carryOut';
import {LatestOnly} from './LatestOnly';
import type {OpenModal} from './overlays/modalOptions';

/** Whether the customer is still where the answer is wanted. A screen on its way out is still drawn. */
const watch = (place: 'nextStep' | 'here' | OpenModal): (() => boolean) => {
  if (place === 'here') return () => true;
  return place === 'nextStep' ? rememberScreen() : () => !place.isClosing();
};

/**
 * Asks the bank for what the next step needs, such as a preview. The answer counts only while the customer is still on
 * this screen; until it comes, the screen shows a loader. What only fills something in `here` does so also while
 * another screen lies upon this one. In a sheet, give that: the answer counts until it begins to close.
 */
export const useInquiry = (place: 'nextStep' | 'here' | OpenModal = 'nextStep') => {
  const [questions] = useState(() => new LatestOnly());
  const [isAsking, setAsking] = useState(false);

  /** The customer wants something else now. */
  const forget = useCallback(() => {
    questions.forget();
    setAsking(false);
  }, [questions]);
  useEffect(() => forget, [forget]);

  const ask = useCallback(
    async <Answer>(
      request: (isAwaited: () => boolean) => Promise<Answer>,
      goOn: (answer: Answer) => unknown,
      texts?: FailureTexts,
    ): Promise<void> => {
      const isLatest = questions.ask();
      const isInView = watch(place);
      const isAwaited = () => isLatest() && isInView();
      setAsking(true);
      try {
        const answer = await request(isAwaited);
        if (isAwaited()) goOn(answer);
      } catch (error) {
        if (isAwaited()) tellOutcome(outcomeOf(error, texts), typeof place === 'object' ? place : undefined);
      }
      if (isLatest()) setAsking(false);
    },
    [questions, place],
  );
  return {isAsking, ask, forget};
};
