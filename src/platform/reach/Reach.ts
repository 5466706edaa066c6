import {createContext} from 'react';
import type {HostInstance} from 'react-native';
import {withdrawFocus} from './focus';

/** Whether presses count in a part of the screen. */
export class Reach {
  private covered = false;
  private lastPressed?: HostInstance;

  constructor(private readonly around?: Reach) {}

  /** The result uncovers it again, and gives the focus back to the view, if there is one. */
  cover(view: HostInstance | null): () => void {
    this.covered = true;
    const returnFocus = withdrawFocus(view, view ? this.lastPressed : undefined);
    return () => {
      this.covered = false;
      returnFocus();
    };
  }

  /** Tells whether a press counts: a phone's keyboard also presses what lies under something else. */
  takesPress(pressed: HostInstance): boolean {
    if (this.covered || this.around?.takesPress(pressed) === false) return false;
    this.lastPressed = pressed;
    return true;
  }
}

export const ReachContext = createContext(new Reach());
