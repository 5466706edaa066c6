import {use, useEffect, useLayoutEffect, useState, useSyncExternalStore, type ReactNode} from 'react';
import {View} from 'react-native';
import {Reach, ReachContext} from './Reach';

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
  const around = use(ReachContext);
  const [reach] = useState(() => new Reach(around));
  // Keyboards and screen readers press without a touch.
  useLayoutEffect(() => (isSeen ? undefined : reach.cover(null)), [isSeen, reach]);
  return (
    // Without `collapsable` a phone takes the content out and puts it back when it can be pressed.
    <View
      role="group"
      aria-disabled={!isSeen}
      collapsable={false}
      pointerEvents={isSeen ? undefined : 'none'}
    >
      <ReachContext value={reach}>{children}</ReachContext>
    </View>
  );
};
