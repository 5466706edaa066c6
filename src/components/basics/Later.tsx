import {useEffect, useState, type ReactNode} from 'react';

interface Props {
  /** It has come into sight, and waits no longer. */
  now?: boolean;
  /** Nothing of it shows before a tap: it lets go first what shows at an edge. */
  behind?: boolean;
  children: ReactNode;
}

/** Time for the picture of what is drawn already, in milliseconds. */
const PAUSE = 16;

const atEdges = new Set<() => void>();
const behindOthers = new Set<() => void>();

const drawNext = () => {
  const queue = atEdges.size > 0 ? atEdges : behindOthers;
  const [draw] = queue;
  if (!draw) return;
  queue.delete(draw);
  draw();
  setTimeout(drawNext, PAUSE);
};

/**
 * Draws what isn't in sight yet after the picture of what is: one such content after the other, so that none holds up
 * a finger.
 */
export const Later = ({now = false, behind = false, children}: Props) => {
  const [isDrawn, setIsDrawn] = useState(now);
  if (now && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    if (isDrawn) return undefined;
    const queue = behind ? behindOthers : atEdges;
    const draw = () => setIsDrawn(true);
    if (atEdges.size + behindOthers.size === 0) setTimeout(drawNext, PAUSE);
    queue.add(draw);
    return () => void queue.delete(draw);
  }, [isDrawn, behind]);

  return isDrawn && children;
};
