import {useEffect, useState} from 'react';
import type {UseShut} from './types';

/** In milliseconds: enough for the first pictures of whatever covers the view. */
const DELAY = 100;

/**
 * Shuts the view a moment late: that changes the styles of everything inside it, which would hold up the picture of
 * what covers it.
 */
export const useShut: UseShut = covered => {
  const [isShut, setIsShut] = useState(covered);
  if (!covered && isShut) setIsShut(false);
  useEffect(() => {
    if (!covered) return undefined;
    const timer = setTimeout(() => setIsShut(true), DELAY);
    return () => clearTimeout(timer);
  }, [covered]);
  return isShut;
};
