import {useCallback, useEffect, useRef, useState} from 'react';
import {Navigation} from '../platform/navigation';
import {eventEmitter} from '../store/eventEmitter';
import {rememberScreen} from '../store/screenInView';
import {outcomeOf, tellOutcome, type FailureTexts} from './tellOutcome';
import {LatestOnly} from './LatestOnly';
import type {OpenModal} from './overlays/modalOptions';

/**
 * Returns a function that says whether the answer is still wanted. That the screen is mounted isn't enough: it stays
 * mounted while it closes.
 */
const watch = (place: 'nextStep' | 'here' | OpenModal): (() => boolean) => {
  if (place === 'here') return () => true;
  return place === 'nextStep' ? rememberScreen() : () => !place.isClosing();
};

/**
 * Asks the bank for something, such as the preview of a payment; show a loader while `isAsking`. `place` says how long
 * the answer is wanted:
 * - 'nextStep': while this screen is the one in view. For an answer that opens the next screen.
 * - 'here': while this component is mounted. For an answer that only fills something in.
 * - an open sheet: until it begins to close.
 * Whoever opens another sheet or a search meanwhile has turned to that: only an answer for 'here' still counts. An alert
 * changes nothing, since it may open by itself.
 */
export const useInquiry = (place: 'nextStep' | 'here' | OpenModal = 'nextStep') => {
  const [questions] = useState(() => new LatestOnly());
  const [isAsking, setAsking] = useState(false);
  const stopWaiting = useRef<() => void>(undefined);

  /** Ignores the answer still to come. Call it when the customer has changed what was asked for. */
  const forget = useCallback(() => {
    questions.forget();
    stopWaiting.current?.();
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
      // Until this call has ended, the button that made it takes no other press.
      stopWaiting.current?.();
      const forgotten = new Promise<never>((_, reject) => (stopWaiting.current = reject));
      setAsking(true);
      const sheets = place === 'here' ? undefined : eventEmitter.addListener('sheet-opens', forget);
      try {
        const answer = await Promise.race([request(isAwaited), forgotten]).finally(() => sheets?.remove());
        if (isAwaited()) goOn(answer);
        // The loader stays until the next step is in view, or this one would show up again in between.
        await Promise.race([Navigation.atRest(), forgotten]);
      } catch (error) {
        if (isAwaited()) tellOutcome(outcomeOf(error, texts), typeof place === 'object' ? place : undefined);
      }
      if (isLatest()) setAsking(false);
    },
    [questions, place, forget],
  );
  return {isAsking, ask, forget};
};
