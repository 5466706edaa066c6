import {use, useEffect, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ReachContext} from './Reach';
import {Resting} from './Resting';

/** In milliseconds. A sheet needs a third of a second to come up. */
const TIME_TO_SEE = 1000;
const TIME_TO_GO_ON = 500;

/** True once this has been in view for that long, and nothing has lain upon it since. */
const useSeen = (step: string, time: number): boolean => {
  const reach = use(ReachContext);
  const inView = useSyncExternalStore(reach.watch, reach.isInView) ? step : undefined;
  const [seen, setSeen] = useState<string>();
  if (seen !== undefined && seen !== inView) setSeen(undefined);
  useEffect(() => {
    if (inView === undefined) return undefined;
    const timer = setTimeout(() => setSeen(inView), time);
    return () => clearTimeout(timer);
  }, [inView, time]);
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
  /** A press only leads on, or does nothing that couldn't be undone: half a second is enough. */
  leadsOn?: boolean;
  children: ReactNode;
}

/**
 * What is inside takes no press until it has been in view for a second, and again after something lay upon it: the second
 * of two taps was meant for what stood there before. Whoever goes on tapping there has to pause first. A press that came
 * too early is answered: everything inside fades until it can be pressed.
 */
export const OnceSeen = ({step = '', leadsOn = false, children}: OnceSeenProps) => {
  const isSeen = useSeen(step, leadsOn ? TIME_TO_GO_ON : TIME_TO_SEE);
  const {isTapping, countTap} = useTapping();
  const rests = !isSeen || isTapping;
  const [wasEarly, setEarly] = useState(false);
  if (wasEarly && !rests) setEarly(false);
  return (
    <View
      onStartShouldSetResponderCapture={() => {
        if (rests) {
          countTap();
          setEarly(true);
        }
        return false;
      }}
    >
      <Resting rests={rests} role="group" aria-disabled={rests} style={wasEarly && styles.faded}>
        {children}
      </Resting>
    </View>
  );
};

const styles = StyleSheet.create({faded: {opacity: 0.4}});
