import {use, useEffect, useState, useSyncExternalStore, type ReactNode} from 'react';
import {View} from 'react-native';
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

/** In milliseconds. Whoever presses again sooner is still tapping; who has read the button takes longer. */
const PAUSE = 500;

/** True from a press on until there was a pause. */
const useTapping = () => {
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return undefined;
    const timer = setTimeout(() => setTaps(0), PAUSE);
    return () => clearTimeout(timer);
  }, [taps]);
  return {isTapping: taps > 0, countTap: () => setTaps(count => count + 1)};
};

interface OnceSeenProps {
  /** Changes whenever something else takes the place of what was there. */
  step?: string;
  children: ReactNode;
}

/**
 * What is inside takes no press until it has been in view for a second, and again after something lay upon it: the second
 * of two taps was meant for what stood there before. Whoever goes on tapping there has to pause first.
 */
export const OnceSeen = ({step = '', children}: OnceSeenProps) => {
  const isSeen = useSeen(step);
  const {isTapping, countTap} = useTapping();
  const rests = !isSeen || isTapping;
  return (
    <View
      onStartShouldSetResponderCapture={() => {
        if (rests) countTap();
        return false;
      }}
    >
      <Resting rests={rests} role="group" aria-disabled={rests}>
        {children}
      </Resting>
    </View>
  );
};
