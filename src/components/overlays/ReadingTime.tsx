import {use, useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';
import {ReachContext} from '../../platform/reach';

/** In milliseconds. */
const TICK = 250;

/**
 * Calls back when what it stands in could be read for `time` milliseconds. They pass only while nothing lies upon it and
 * the app is in sight.
 */
export const ReadingTime = ({time, onEnd}: {time: number; onEnd: () => void}) => {
  const reach = use(ReachContext);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    let left = time;
    const timer = setInterval(() => {
      if (!reach.isInView() || AppState.currentState === 'background') return;
      left -= TICK;
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, TICK);
    return () => clearInterval(timer);
  }, [time, reach]);
  return null;
};
