import {useEffect, useState, type ReactNode} from 'react';
import {Navigation} from '../../platform/navigation';

interface Props {
  /** The content is visible now: draw it at once. */
  now?: boolean;
  /** The content is completely hidden until a tap. Draw it after contents of which an edge is visible. */
  behind?: boolean;
  children: ReactNode;
}

/** A pause in which the screen can draw what is ready, in milliseconds. */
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
 * Delays drawing content that isn't visible yet. All such contents are drawn one after another with pauses, so that
 * the app keeps reacting to touches.
 */
export const Later = ({now = false, behind = false, children}: Props) => {
  const [isDrawn, setIsDrawn] = useState(now);
  if (now && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    if (isDrawn) return undefined;
    const queue = behind ? behindOthers : atEdges;
    const draw = () => setIsDrawn(true);
    let isWanted = true;
    const join = () => {
      if (!isWanted) return;
      if (atEdges.size + behindOthers.size === 0) setTimeout(drawNext, PAUSE);
      queue.add(draw);
    };
    // Nobody sees it yet, so it mustn't hold up a screen that is moving in.
    if (behind) void Navigation.atRest().then(join);
    else join();
    return () => {
      isWanted = false;
      queue.delete(draw);
    };
  }, [isDrawn, behind]);

  return isDrawn && children;
};
