import {useEffect, useState} from 'react';

/** The second of two quick taps comes within this time, in milliseconds. */
const SECOND_TAP = 300;

/**
 * False while `step` has just begun: the second of two quick taps isn't meant for the button that it brings. `time` is
 * how long that lasts, in milliseconds.
 */
export const useSettled = (step: string, time = SECOND_TAP): boolean => {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(step), time);
    return () => clearTimeout(timer);
  }, [step, time]);
  return settled === step;
};
