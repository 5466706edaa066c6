import {use, useEffect, useState, useSyncExternalStore, type ReactNode} from 'react';
import {ReachContext} from './Reach';
import {Resting} from './Resting';

/** In milliseconds. A sheet needs a third of it to come up. */
const TIME_TO_SEE = 1000;

/** True once this has been in view for a second, and nothing has lain upon it since. */
const useSeen = (step: string): boolean => {
  const reach = use(ReachContext);
  const isOpen = useSyncExternalStore(reach.watch, reach.isOpen);
  const inView = isOpen ? step : undefined;
  const [seen, setSeen] = useState<string>();
  if (seen !== undefined && seen !== inView) setSeen(undefined);
  useEffect(() => {
    if (inView === undefined) return undefined;
    const timer = setTimeout(() => setSeen(inView), TIME_TO_SEE);
    return () => clearTimeout(timer);
  }, [inView]);
  return seen !== undefined && seen === inView;
};

interface OnceSeenProps {
  /** Changes whenever something else takes the place of what was there. */
  step?: string;
  children: ReactNode;
}

/**
 * What is inside takes no press until it has been in view for a second, and again after something lay upon it: the second
 * of two taps was meant for what stood there before.
 */
export const OnceSeen = ({step = '', children}: OnceSeenProps) => {
  const isSeen = useSeen(step);
  return (
    <Resting rests={!isSeen} role="group" aria-disabled={!isSeen}>
      {children}
    </Resting>
  );
};
