import {use, useEffect, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {timeSinceTouch} from '../presence';
import {ReachContext} from './Reach';
import {Resting} from './Resting';

/** In milliseconds. A sheet needs a third of a second to come up. */
const TIME_TO_SEE = 1000;
const TIME_TO_GO_ON = 500;

/** In milliseconds. Whoever touches the screen again sooner is still tapping; who has read the button takes longer. */
const PAUSE = 500;

/** True once what is in view has been there for that long, with a pause since the last touch anywhere. */
const useSeen = (inView: string | undefined, time: number): boolean => {
  const [seen, setSeen] = useState<string>();
  if (seen !== undefined && seen !== inView) setSeen(undefined);
  useEffect(() => {
    if (inView === undefined) return undefined;
    const end = () => {
      const rest = PAUSE - timeSinceTouch();
      if (rest > 0) timer = setTimeout(end, rest);
      else setSeen(inView);
    };
    let timer = setTimeout(end, time);
    return () => clearTimeout(timer);
  }, [inView, time]);
  return seen !== undefined && seen === inView;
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
  const reach = use(ReachContext);
  const isInView = useSyncExternalStore(reach.watch, reach.isInView);
  const rests = !useSeen(isInView ? step : undefined, leadsOn ? TIME_TO_GO_ON : TIME_TO_SEE);
  const [wasEarly, setEarly] = useState(false);
  if (wasEarly && !(rests && isInView)) setEarly(false);
  return (
    <View
      onStartShouldSetResponderCapture={() => {
        if (rests) setEarly(true);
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
