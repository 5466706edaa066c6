import type {ReactNode} from 'react';
import {Resting} from '../../platform/reach';
import {useSettled} from '../../platform/useSettled';

interface SettlingProps {
  /** Changes whenever something else to press takes the place of what was there. */
  step: string | number;
  children: ReactNode;
}

/** Takes no press for a moment after each change: the second of two quick taps isn't meant for what has just come. */
export const Settling = ({step, children}: SettlingProps) => (
  <Resting rests={!useSettled(String(step))}>{children}</Resting>
);
