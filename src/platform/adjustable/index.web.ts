import type {KeyboardEvent} from 'react';
import type {Adjustable} from './types';

const STEPS: Partial<Record<string, 1 | -1>> = {ArrowUp: 1, ArrowDown: -1};

export const adjustable: Adjustable = ({label, text, value, least, most, onStep}) => ({
  role: 'spinbutton',
  tabIndex: 0,
  'aria-label': label,
  'aria-valuetext': text,
  'aria-valuenow': value,
  'aria-valuemin': least,
  'aria-valuemax': most,
  onKeyDown: (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    onStep(step);
  },
});
