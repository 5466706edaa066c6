import {useEffect, useState} from 'react';
import {timeSinceTouch} from './presence';

/** The second of two quick taps comes within this time, in milliseconds. */
const SECOND_TAP = 300;

/**
 * False while `step` has just begun: the second of two quick taps isn't meant for the button that it brings. `time` is
 * how long that lasts, and `pause` how long the screen must not have been touched by then, in milliseconds. Whoever has
 * touched it so soon after the beginning can't have seen what came: then `time` counts from that touch. Without a step
 * nothing is settled.
 */
export const useSettled = (step: string | undefined, time = SECOND_TAP, pause = 0): boolean => {
  const [settled, setSettled] = useState<string>();
  if (settled !== undefined && settled !== step) setSettled(undefined);
  useEffect(() => {
    if (step === undefined) return undefined;
    const end = () => {
      const rest = pause - timeSinceTouch();
      if (rest > 0) timer = setTimeout(end, rest);
      else setSettled(step);
    };
    const lookForEarlyTouch = () => {
      // On a busy phone this may come late, and what came be drawn only now: count no more than the pause.
      const rest = time - Math.min(timeSinceTouch(), pause);
      if (rest > 0) timer = setTimeout(end, rest);
      else end();
    };
    let timer = setTimeout(lookForEarlyTouch, pause);
    return () => clearTimeout(timer);
  }, [step, time, pause]);
  return settled !== undefined && settled === step;
};
