import {useEffect, useState, type ReactNode} from 'react';

/** Time for the picture of what is drawn already, in milliseconds. */
const PAUSE = 16;

const waiting = new Set<() => void>();

const drawNext = () => {
  const [next] = waiting;
  if (!next) return;
  waiting.delete(next);
  next();
  setTimeout(drawNext, PAUSE);
};

/** Draws what isn't in sight yet after the picture of what is: one such content after the other, so that none holds up a finger. */
export const Later = ({children}: {children: ReactNode}) => {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const draw = () => setIsDrawn(true);
    if (waiting.size === 0) setTimeout(drawNext, PAUSE);
    waiting.add(draw);
    return () => void waiting.delete(draw);
  }, []);
  return isDrawn && children;
};
