import {useEffect, useState} from 'react';

/** The second of two quick taps comes within this time, in milliseconds. */
const SECOND_TAP = 300;

/**
 * How long a button stays off that sends something final without anything to type before, in milliseconds: the customer
 * has to see first what they confirm. A sheet needs a third of it to come up.
 */
export const TIME_TO_SEE = 1000;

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
