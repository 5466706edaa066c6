import {use, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useSettled} from '../useSettled';
import {ReachContext} from './Reach';
import {Resting} from './Resting';

/** In milliseconds. A sheet needs a third of a second to come up. */
const TIME_TO_SEE = 1000;
const TIME_TO_GO_ON = 500;

/** In milliseconds. Whoever touches the screen again sooner is still tapping; who has read the button takes longer. */
const PAUSE = 500;

interface OnceSeenProps {
  /** Changes whenever something else takes the place of what was there. */
  step?: string;
  /** A press only leads on, or does nothing that couldn't be undone: half a second is enough. */
  leadsOn?: boolean;
  /** Of the place that the content fills. */
  style?: ViewStyle;
  children: ReactNode;
}

/**
 * What is inside takes no press until it has been in view for a second, and again after something lay upon it: the second
 * of two taps was meant for what stood there before. A press that comes too early begins that time anew, so that whoever
 * just goes on pressing never gets there, and is answered: everything inside fades until it can be pressed.
 */
export const OnceSeen = ({step = '', leadsOn = false, style, children}: OnceSeenProps) => {
  const reach = use(ReachContext);
  const isInView = useSyncExternalStore(reach.watch, reach.isInView);
  const [earlyPresses, setEarlyPresses] = useState(0);
  const seen = isInView ? `${earlyPresses} ${step}` : undefined;
  const rests = !useSettled(seen, leadsOn ? TIME_TO_GO_ON : TIME_TO_SEE, PAUSE);
  const [wasEarly, setEarly] = useState(false);
  if (wasEarly && !(rests && isInView)) setEarly(false);
  return (
    <View
      style={style}
      onStartShouldSetResponderCapture={() => {
        if (rests) {
          setEarly(true);
          setEarlyPresses(earlyPresses + 1);
        }
        return false;
      }}
    >
      <Resting
        rests={rests}
        role="group"
        aria-disabled={rests}
        style={[style && styles.filling, wasEarly && styles.faded]}
      >
        {children}
      </Resting>
    </View>
  );
};

const styles = StyleSheet.create({filling: {flexGrow: 1}, faded: {opacity: 0.4}});
