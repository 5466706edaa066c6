import {useEffect, useState} from 'react';

/** The second of two quick taps comes within this time, in milliseconds. */
const SECOND_TAP = 300;

/** False while `step` has just begun: the second of two quick taps isn't meant for the button that it brings. */
export const useSettled = (step: string): boolean => {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(step), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return settled === step;
};
